/*
 * Makes a picture of each entry, then splits them: the first fills the left column and the rest
 * share the right one.
 */
import { StyleSheet, View } from 'react-native';
import { homeStyles } from '@/theme/homeStyles';
import { useHome } from '../homeContext';
import { EntryPicture } from './EntryPicture';
import { reportEntry, type WidgetProps } from './widgetTaps';

/** One large picture beside two small ones. */
export const HomeThreeBanners = (props: WidgetProps) => {
  const { leadTo } = useHome();
  // The columns are equally wide. At a width of 173 the large picture is about 225 high and two
  // small ones 108 each, and the remaining 9 or so become the gap between them.
  const [large, ...small] = (props.widget.list ?? []).map((entry, index) => (
    <EntryPicture
      key={`${entry.category_Name} ${entry.banner_image_url}`}
      entry={entry}
      onPress={() => {
        reportEntry(props, entry, index, 'herobanner');
        leadTo.banner(entry, `${index + 1}`);
      }}
      aspectRatio={index ? 1.6 : 0.77}
    />
  ));
  return (
    <View style={[homeStyles.homeBannersSeparator, styles.row]}>
      <View style={styles.column}>{large}</View>
      <View style={[styles.column, styles.small]}>{small}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 12, paddingHorizontal: 16 },
  column: { flex: 1 },
  small: { justifyContent: 'space-between' },
});
