/*
 * Draws a heading with a subtitle over a row of pictures, and on a tap reports the entry and then
 * leads to it, passing no campaign or tag of its own.
 */
import { View } from 'react-native';
import { appWindow } from '@/platform/window';
import { homeStyles } from '@/theme/homeStyles';
import { useHome } from '../homeContext';
import { PictureRow } from './PictureRow';
import { WidgetHeading } from './WidgetHeading';
import { reportEntry, type WidgetProps } from './widgetTaps';

export const HomeMerchandiseBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { category_Name, category_Sub_Name, list } = props.widget;
  // The width is a third of the window less 23: about 122 when the window is 390 wide.
  return (
    <View style={homeStyles.homeBannersSeparator}>
      <WidgetHeading title={category_Name} subtitle={category_Sub_Name} />
      <PictureRow
        entries={list}
        width={(appWindow.width - 23) / 3}
        onPress={(entry, index) => {
          reportEntry(props, entry, index);
          leadTo.banner(entry);
        }}
      />
    </View>
  );
};
