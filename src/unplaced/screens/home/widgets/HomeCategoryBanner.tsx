/*
 * Shows a category as a heading with an optional "View All" link over a three-column picture grid.
 * Flags of the widget decide whether the section, the link and the captions appear and which shape
 * the pictures have. The link leads to the widget itself, a picture to its own entry.
 */
import { View } from 'react-native';
import { runValues } from '@/base/runValues';
import { useHome } from '@/screens/home/homeContext';
import type { HomeWidgetItem } from '@/screens/home/homeWidget';
import { PictureGrid } from '@/screens/home/widgets/PictureGrid';
import { WidgetHeading } from '@/screens/home/widgets/WidgetHeading';
import { reportEntry, type WidgetProps } from '@/screens/home/widgets/widgetTaps';
import { homeStyles } from '@/theme/homeStyles';

/**
 * With a description the caption takes two lines, "Mugs" over "For tea"; without one, the name
 * stands alone.
 */
const nameAndDescription = ({ category_Name = '', category_Description }: HomeWidgetItem): string =>
  category_Description ? `${category_Name}\n${category_Description}` : category_Name;

export const HomeCategoryBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { widget, widgetPosition } = props;
  const { category_Name = '', list, isHideSection, isHideButton, isShowTitle, isRectangular } = widget;
  // Stands after useHome, because React needs the same hooks to run on every render.
  if (isHideSection) return null;
  return (
    <View style={homeStyles.homeBannersSeparator}>
      <WidgetHeading
        title={category_Name}
        link={isHideButton ? undefined : 'View All'}
        onPressLink={() => {
          runValues.widgetClicked = category_Name;
          // Rows count from 1 in the tag: position 0 and the name "Mugs" give
          // app_hp_row1_Mugs_view all.
          leadTo.banner(widget, `app_hp_row${widgetPosition + 1}_${category_Name}_view all`);
        }}
      />
      <PictureGrid
        entries={list}
        columns={3}
        aspectRatio={isRectangular ? 26 / 35 : 1}
        captionOf={isShowTitle ? nameAndDescription : undefined}
        captionLines={2}
        onPress={(entry, index) => {
          reportEntry(props, entry, index);
          leadTo.banner(entry);
        }}
      />
    </View>
  );
};
