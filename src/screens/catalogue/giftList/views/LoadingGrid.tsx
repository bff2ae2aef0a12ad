import { StyleSheet, View } from 'react-native';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';

const ROWS = ['first', 'second', 'third'];

const Outline = () => (
  <View style={giftStyle.giftItemContainer}>
    <View style={[giftStyle.giftItemImage, styles.shape]} />
    <View style={[giftStyle.giftItemContent, styles.lines]}>
      <View style={[styles.line, styles.shape]} />
      <View style={[styles.line, styles.short, styles.shape]} />
    </View>
  </View>
);

/** The outlines of gifts that are on their way, where they will stand. */
export const LoadingGrid = () => (
  <View style={styles.page}>
    <View aria-hidden style={styles.grid}>
      {ROWS.map((key) => (
        <View key={key} style={styles.row}>
          <Outline />
          <Outline />
        </View>
      ))}
    </View>
    <LoaderCenter />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  grid: { position: 'absolute', top: 4, right: 0, left: 0, paddingHorizontal: 8 },
  row: { flexDirection: 'row' },
  shape: { backgroundColor: Color.GREY_1 },
  lines: { gap: 8 },
  line: { height: 12, borderRadius: 4 },
  short: { width: '60%' },
});
