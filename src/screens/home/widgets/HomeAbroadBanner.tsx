/*
 * Shows countries in a captioned grid on a gradient, under a heading that may carry a link to all
 * of them. A tap on a picture is first reported twice, with the widget's props and as a picture
 * click, and then leads on with the entry's campaign and a tag made from its name.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { runValues } from '@/base/runValues';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { getInternalCampaign } from '@/utils/queries';
import { useHome } from '../homeContext';
import { PictureGrid } from './PictureGrid';
import { WidgetHeading } from './WidgetHeading';
import { reportEntry, reportPictureClick, type WidgetProps } from './widgetTaps';

/**
 * Sets the grid and also the row number reported for a tap, so the two stay in step.
 */
const COLUMNS = 4;
const ALL = 'app_hp_abroad_pos_va';

/** Countries abroad that gifts can be sent to. */
export const HomeAbroadBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { widget } = props;
  return (
    <LinearGradient
      colors={[Color.WHITE, Color.LIGHTEST_BLUE, Color.BLUE_GRADIENT_3]}
      style={[homeStyles.homeBannersSeparator, styles.section]}
    >
      <WidgetHeading
        title={widget.category_Name}
        link={widget.isHideButton ? undefined : String.All_Countries}
        onPressLink={() => {
          // Noted before the page is left; a widget without a name is noted as empty text.
          runValues.widgetClicked = widget.category_Name ?? '';
          // The widget itself is the target here, not one of its entries.
          leadTo.banner(widget, ALL, ALL);
        }}
      />
      <PictureGrid
        entries={widget.list}
        columns={COLUMNS}
        captionOf={({ category_Name = '' }) => category_Name}
        captionLines={2}
        onPress={(entry, index) => {
          reportEntry(props, entry, index);
          // Indexes 0 to 3 are reported as row 1, and those from 4 on as row 2.
          reportPictureClick(widget, entry, index, index < COLUMNS ? 1 : 2);
          leadTo.banner(
            entry,
            getInternalCampaign(entry.category_link),
            `app_hp_abroad_pos_${entry.category_Name ?? ''}`,
          );
        }}
      />
    </LinearGradient>
  );
};

const styles = StyleSheet.create({ section: { paddingVertical: 20 } });
