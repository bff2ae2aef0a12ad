/*
 * Draws a headed row of campaign pictures, in two variants that differ in topic, width and shape.
 * Both hand their props to CampaignRow, where a tap is reported twice and then leads to the
 * entry's target.
 */
import { View } from 'react-native';
import { appWindow } from '@/platform/window';
import { homeStyles } from '@/theme/homeStyles';
import { getInternalCampaign } from '@/utils/queries';
import { useHome } from '../homeContext';
import { PictureRow } from './PictureRow';
import { WidgetHeading } from './WidgetHeading';
import { reportEntry, reportPictureClick, type WidgetProps } from './widgetTaps';

const WIDTH = appWindow.width - 23;

interface CampaignRowProps extends WidgetProps {
  /** Stands in the campaign's name. */
  topic: string;
  width: number;
  aspectRatio?: number;
}

/**
 * The row's own settings are split off, so that props keeps just the widget props that reportEntry
 * takes.
 */
const CampaignRow = ({ topic, width, aspectRatio, ...props }: CampaignRowProps) => {
  const { leadTo } = useHome();
  const { widget } = props;
  return (
    <View style={homeStyles.homeBannersSeparator}>
      <WidgetHeading title={widget.category_Name} />
      <PictureRow
        entries={widget.list}
        width={width}
        aspectRatio={aspectRatio}
        onPress={(entry, index) => {
          reportEntry(props, entry, index);
          reportPictureClick(widget, entry, index);
          // The topic ends up in the campaign's name: "ideas" with an entry named "Cakes" gives
          // "app_hp_ideas_pos_Cakes".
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

/** Upright pictures in a row, of which two and a half show. */
export const HomeHorizonatalGrid = (props: WidgetProps) => (
  <CampaignRow {...props} topic="ideas" width={WIDTH * 0.42} aspectRatio={0.77} />
);

/** Small pictures in a row: whom the gift is for, or what that person likes. */
export const HomeHorizonatalCategory = (props: WidgetProps) => {
  // The title is compared letter by letter, so a widget with any other title, or none, counts as
  // "interest".
  const topic = props.widget.category_Name === 'For Every Relationship' ? 'relation' : 'interest';
  return <CampaignRow {...props} topic={topic} width={WIDTH / 3.3} />;
};
