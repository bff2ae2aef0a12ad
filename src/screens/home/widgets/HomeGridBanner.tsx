/*
 * Shows a widget's entries as a grid of two columns under a heading with a subtitle. A tap is
 * reported first and then leads to the entry.
 */
import { View } from 'react-native';
import { homeStyles } from '@/theme/homeStyles';
import { useHome } from '../homeContext';
import { PictureGrid } from './PictureGrid';
import { WidgetHeading } from './WidgetHeading';
import { reportEntry, type WidgetProps } from './widgetTaps';

export const HomeGridBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { category_Name, varities, list } = props.widget;
  return (
    <View style={homeStyles.homeBannersSeparator}>
      <WidgetHeading title={category_Name} subtitle={varities} />
      <PictureGrid
        entries={list}
        columns={2}
        aspectRatio={1.4}
        onPress={(entry, index) => {
          reportEntry(props, entry, index, 'doubleBanner');
          // The tag counts from 1 while the index counts from 0, so the first picture leads on
          // with '1'.
          leadTo.banner(entry, `${index + 1}`);
        }}
      />
    </View>
  );
};
