/*
 * Draws a heading and a row of pictures, and on a tap reports the entry, reports the picture click
 * and then leads to the entry with a tag that names the topic.
 */
import { View } from 'react-native';
import { appWindow } from '@/platform/window';
import { homeStyles } from '@/theme/homeStyles';
import { getInternalCampaign } from '@/utils/queries';
import { useHome } from '../homeContext';
import { PictureRow } from './PictureRow';
import { WidgetHeading } from './WidgetHeading';
import { reportEntry, reportPictureClick, type WidgetProps } from './widgetTaps';

/** Small pictures in a row: whom the gift is for, or what that person likes. */
export const HomeHorizonatalCategory = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { widget } = props;
  // Rests on the exact heading: any other wording, or none, counts as 'interest'. An entry named
  // Mother under the relationship heading gets the tag `app_hp_relation_pos_Mother`.
  const topic = widget.category_Name === 'For Every Relationship' ? 'relation' : 'interest';
  // A window 390 wide gives pictures (390 - 23) / 3.3, about 111 wide.
  return (
    <View style={homeStyles.homeBannersSeparator}>
      <WidgetHeading title={widget.category_Name} />
      <PictureRow
        entries={widget.list}
        width={(appWindow.width - 23) / 3.3}
        onPress={(entry, index) => {
          reportEntry(props, entry, index);
          reportPictureClick(widget, entry, index);
          leadTo.banner(
            entry,
            getInternalCampaign(entry.category_link),
            `app_hp_${topic}_pos_${entry.category_Name ?? ''}`,
          );
        }}
      />
    </View>
  );
};
