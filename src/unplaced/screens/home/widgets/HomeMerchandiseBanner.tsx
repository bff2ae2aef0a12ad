/*
 * Shows the widget's entries in a row of pictures under a heading with a subtitle. The width
 * passed for a picture is a third of the window less 23, so a window 383 wide gives 120. A tap is
 * reported and then followed, without a tag of its own.
 */
import { View } from 'react-native';
import { appWindow } from '@/platform/window';
import { useHome } from '@/screens/home/homeContext';
import { PictureRow } from '@/screens/home/widgets/PictureRow';
import { WidgetHeading } from '@/screens/home/widgets/WidgetHeading';
import { reportEntry, type WidgetProps } from '@/screens/home/widgets/widgetTaps';
import { homeStyles } from '@/theme/homeStyles';

export const HomeMerchandiseBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { category_Name, category_Sub_Name, list } = props.widget;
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
