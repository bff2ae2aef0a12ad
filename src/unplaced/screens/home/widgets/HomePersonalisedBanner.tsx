/*
 * Lays the widget's pictures out as a mosaic of square and tall cells, with a heading whose link
 * can be hidden. The number of entries decides which cells are tall and how high the mosaic is,
 * and that height is what breaks the cells into two columns.
 */
import { StyleSheet, View } from 'react-native';
import { runValues } from '@/base/runValues';
import { appWindow } from '@/platform/window';
import { useHome } from '@/screens/home/homeContext';
import { EntryPicture } from '@/screens/home/widgets/EntryPicture';
import { WidgetHeading } from '@/screens/home/widgets/WidgetHeading';
import { reportEntry, type WidgetProps } from '@/screens/home/widgets/widgetTaps';
import { homeStyles } from '@/theme/homeStyles';

/**
 * Read once as the module loads; the cell width and the mosaic height both derive from it and so
 * stay in proportion.
 */
const WIDTH = appWindow.width - 23;

/** Pictures of two heights in two columns, filled from top to bottom. */
export const HomePersonalisedBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { widget } = props;
  const { category_Name, list = [], isHideButton } = widget;
  const isSmall = list.length === 4;
  // Chosen so that both columns end level. Padding aside, a square is 0.5 of WIDTH high and a tall
  // cell 0.75. Four entries give 0.5 + 0.75 and 0.75 + 0.5, both 1.25; six give 0.5 + 0.75 + 0.5
  // and 0.75 + 0.5 + 0.5, both 1.75.
  const tall = [1, isSmall ? 2 : 3];
  return (
    <View style={homeStyles.homeBannersSeparator}>
      <WidgetHeading
        title={category_Name}
        link={isHideButton ? undefined : 'View All'}
        onPressLink={() => {
          runValues.widgetClicked = category_Name ?? '';
          leadTo.banner(widget);
        }}
      />
      <View style={[styles.mosaic, { height: WIDTH * (isSmall ? 1.25 : 1.75) }]}>
        {list.map((entry, index) => (
          <EntryPicture
            key={`${entry.category_Name} ${entry.banner_image_url}`}
            entry={entry}
            onPress={() => {
              reportEntry(props, entry, index);
              leadTo.banner(entry);
            }}
            aspectRatio={tall.includes(index) ? 2 / 3 : 1}
            style={styles.cell}
          />
        ))}
      </View>
    </View>
  );
};

/**
 * The direction stays React Native's default, column, so wrapping starts a new column once the
 * fixed height is used up.
 */
const styles = StyleSheet.create({
  mosaic: { flexWrap: 'wrap', alignContent: 'center' },
  cell: { width: WIDTH / 2, padding: 4 },
});
