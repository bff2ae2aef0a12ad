/*
 * Shows a home widget as a heading, a grid of pictures in three columns and a label that leads to
 * the whole list. Both kinds of tap end in `leadTo.banner`, with the pressed entry or with the
 * widget itself.
 */
import { StyleSheet, View } from 'react-native';
import { runValues } from '@/base/runValues';
import { String } from '@/config/texts';
import { useHome } from '@/screens/home/homeContext';
import { Label } from '@/screens/home/widgets/Label';
import { PictureGrid } from '@/screens/home/widgets/PictureGrid';
import { WidgetHeading } from '@/screens/home/widgets/WidgetHeading';
import { reportEntry, type WidgetProps } from '@/screens/home/widgets/widgetTaps';
import { homeStyles } from '@/theme/homeStyles';

export const AllCategoryBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { widget } = props;
  // Has to stay below `useHome`, since React needs the same hooks on every render, hidden or not.
  if (widget.isHideSection) return null;
  return (
    <View style={homeStyles.homeBannersSeparator}>
      <WidgetHeading title={widget.category_Name} subtitle={widget.varities} />
      <PictureGrid
        entries={widget.list}
        columns={3}
        aspectRatio={0.7}
        onPress={(entry, index) => {
          reportEntry(props, entry, index);
          leadTo.banner(entry);
        }}
      />
      <Label
        value={String.view_all}
        onPress={() => {
          // Shared across the app, so it is set before leading on; a widget without a name clears
          // the previous one.
          runValues.widgetClicked = widget.category_Name ?? '';
          leadTo.banner(widget);
        }}
        style={styles.all}
      />
    </View>
  );
};

const styles = StyleSheet.create({ all: { margin: 16 } });
