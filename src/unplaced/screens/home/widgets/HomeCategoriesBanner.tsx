/*
 * Draws the widget's entries as a three-column grid of captioned pictures, under a heading if the
 * widget has a title. Captions are category names put into start case, and a missing name gives an
 * empty caption. A tap is first reported with the widget's props and then followed through leadTo.
 */
import { View } from 'react-native';
import { useHome } from '@/screens/home/homeContext';
import { PictureGrid } from '@/screens/home/widgets/PictureGrid';
import { WidgetHeading } from '@/screens/home/widgets/WidgetHeading';
import { reportEntry, type WidgetProps } from '@/screens/home/widgets/widgetTaps';
import { homeStyles } from '@/theme/homeStyles';

/** "photo-mugs", "photoMugs" and "photo mugs" as "Photo Mugs". */
const startCase = (text: string): string =>
  (text.match(/\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+|\p{N}+/gu) ?? [])
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

export const HomeCategoriesBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { title, list } = props.widget;
  return (
    <View style={homeStyles.homeBannersSeparator}>
      {title && <WidgetHeading title={title} />}
      <PictureGrid
        entries={list}
        columns={3}
        captionOf={(entry) => startCase(entry.category_Name ?? '')}
        onPress={(entry, index) => {
          // The report takes the index from 0, the tag below counts from 1: the first picture
          // reports 0 and leads on with app_top_banner_explore_pos_1.
          reportEntry(props, entry, index);
          leadTo.banner(entry, `app_top_banner_explore_pos_${index + 1}`);
        }}
      />
    </View>
  );
};
