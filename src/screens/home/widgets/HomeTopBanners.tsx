/*
 * Splits one list into two rows of captioned icons inside a single sideways scroller. Both rows
 * share one press handler, which works on the entry's index in the whole list, so reports count
 * positions across the rows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { appWindow } from '@/platform/window';
import { homeStyles } from '@/theme/homeStyles';
import { getInternalCampaign } from '@/utils/queries';
import { useHome } from '../homeContext';
import type { HomeWidgetItem } from '../homeWidget';
import { EntryPicture } from './EntryPicture';
import { reportPictureClick, type WidgetProps } from './widgetTaps';

const { HOME, CDP_HOME } = AppConstant;

/** Icons of the first wishes, in two rows that scroll sideways together. */
export const HomeTopBanners = ({ widget }: WidgetProps) => {
  const { leadTo } = useHome();
  const { list = [] } = widget;
  // Rounded up, so an odd entry goes to the upper row: 7 entries make 4 above and 3 below.
  const columns = Math.ceil(list.length / 2);

  const press = (entry: HomeWidgetItem, index: number): void => {
    const { category_id = '', category_Name = '' } = entry;
    // Set on a shared object before the reports and the navigation, so that code reading it along
    // the way finds the new value.
    runValues.widgetClicked = 'occasion';
    CDPAnalyticsTracker.cdp_occMenu(
      HOME,
      `plp~${category_id}`,
      'occasion',
      '',
      category_Name,
      index + 1,
      CDP_HOME,
    );
    // With 4 columns, index 3 is still in row 1 and index 4 starts row 2.
    reportPictureClick(widget, entry, index, index < columns ? 1 : 2);
    if (category_id === 'Same Day') leadTo.sameDayGiftsNearby();
    else leadTo.banner(entry, getInternalCampaign(entry.category_link), `app_top_icon_pos_${category_Name}`);
  };

  // The index handed to press undoes the split: the second icon of the lower row, with 4 columns,
  // is 1 * 4 + 1 = 5.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={homeStyles.homeBannersSeparator}
      contentContainerStyle={styles.rows}
    >
      {[list.slice(0, columns), list.slice(columns)].map((entries, row) => (
        <View key={row ? 'lower' : 'upper'} style={styles.row}>
          {entries.map((entry, column) => (
            <EntryPicture
              key={`${entry.category_Name} ${entry.banner_image_url}`}
              entry={entry}
              onPress={() => press(entry, row * columns + column)}
              caption={entry.category_Name}
              captionLines={2}
              style={styles.cell}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
};

/**
 * A window 390 wide gives cells of about 88, so four show whole and a fifth in part.
 */
const styles = StyleSheet.create({
  rows: { flexDirection: 'column', rowGap: 14, paddingHorizontal: 10 },
  row: { flexDirection: 'row' },
  cell: { width: (appWindow.width - 10) / 4.3, paddingHorizontal: 6 },
});
