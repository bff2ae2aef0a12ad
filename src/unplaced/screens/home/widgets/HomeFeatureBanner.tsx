/*
 * Shows the widget's category name as a centred heading over a three-column grid, with captions of
 * up to two lines taken unchanged from the entries. A tap goes through reportEntry and then
 * leadTo.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useHome } from '@/screens/home/homeContext';
import { PictureGrid } from '@/screens/home/widgets/PictureGrid';
import { reportEntry, type WidgetProps } from '@/screens/home/widgets/widgetTaps';
import { homeStyles } from '@/theme/homeStyles';
import { textStyle } from '@/theme/textStyle';

export const HomeFeatureBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { category_Name, list } = props.widget;
  return (
    <View style={homeStyles.homeBannersSeparator}>
      <Text role="heading" style={[textStyle.xlBlackBold, styles.title]}>
        {category_Name}
      </Text>
      <PictureGrid
        entries={list}
        columns={3}
        captionOf={(entry) => entry.category_Name ?? ''}
        captionLines={2}
        onPress={(entry, index) => {
          // Reported before leaving for the entry; the third picture reports index 2 and gets the
          // tag app_top_banner_feature_pos_3.
          reportEntry(props, entry, index);
          leadTo.banner(entry, `app_top_banner_feature_pos_${index + 1}`);
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ title: { paddingBottom: 12, textAlign: 'center' } });
