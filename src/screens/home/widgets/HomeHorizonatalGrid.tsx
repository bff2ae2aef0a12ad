/*
 * Draws a heading over a row of tall pictures. A tap is reported as an entry and as a picture
 * click before it leads on with the entry's campaign and a tag that ends in its name.
 */
import { View } from 'react-native';
import { appWindow } from '@/platform/window';
import { homeStyles } from '@/theme/homeStyles';
import { getInternalCampaign } from '@/utils/queries';
import { useHome } from '../homeContext';
import { PictureRow } from './PictureRow';
import { WidgetHeading } from './WidgetHeading';
import { reportEntry, reportPictureClick, type WidgetProps } from './widgetTaps';

/** Upright pictures in a row, of which two and a half show. */
export const HomeHorizonatalGrid = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { widget } = props;
  // In a window 390 wide a picture is (390 - 23) * 0.42, about 154 wide, and at a ratio of 0.77
  // about 200 high. Changing the width therefore changes the height of the row too.
  return (
    <View style={homeStyles.homeBannersSeparator}>
      <WidgetHeading title={widget.category_Name} />
      <PictureRow
        entries={widget.list}
        width={(appWindow.width - 23) * 0.42}
        aspectRatio={0.77}
        onPress={(entry, index) => {
          reportEntry(props, entry, index);
          reportPictureClick(widget, entry, index);
          leadTo.banner(
            entry,
            getInternalCampaign(entry.category_link),
            `app_hp_ideas_pos_${entry.category_Name ?? ''}`,
          );
        }}
      />
    </View>
  );
};
