/*
 * Fills the page with grey shapes while the first gifts are awaited: a strip for the categories
 * and below it three rows of two gifts. The strip gives way to the real banners as soon as the
 * list state has them, even though the gifts are still missing. The gift outlines borrow the
 * container, image and content styles from the gift theme.
 */
import { StyleSheet, View } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { useGiftListState } from '../giftListContext';
import { isAbroad } from '../places';
import { TopBanners } from './ListHeader';

const ROWS = ['first', 'second', 'third'];
/**
 * Five shapes at a width of 1/4.3 of the window are wider than the window, so the last one is cut
 * off at the edge like a strip that can be scrolled.
 */
const CATEGORIES = [...ROWS, 'fourth', 'fifth'];

const Outline = () => (
  <View style={giftStyle.giftItemContainer}>
    <View style={[giftStyle.giftItemImage, styles.shape]} />
    <View style={[giftStyle.giftItemContent, styles.lines]}>
      <View style={[styles.line, styles.shape]} />
      <View style={[styles.line, styles.short, styles.shape]} />
    </View>
  </View>
);

/** The categories above the gifts, which often come before them. Neither a search nor a list abroad has them. */
const Categories = () => {
  // Only an empty array counts as awaited. With any other value, or in a search or abroad, the
  // real banners are drawn at once and no place is held.
  const isAwaited = useGiftListState(
    ({ topBanners, searchString, catalogId }) =>
      Array.isArray(topBanners) && !topBanners.length && !searchString && !isAbroad(catalogId),
  );
  if (!isAwaited) return <TopBanners />;
  return (
    <View style={styles.categories}>
      {CATEGORIES.map((key) => (
        <View key={key} style={styles.category}>
          <View style={[giftStyle.capsuleImage, styles.shape]} />
        </View>
      ))}
    </View>
  );
};

/** The outlines of gifts that are on their way, where they will stand. */
export const LoadingGrid = () => (
  <View style={styles.page}>
    <Categories />
    <View accessible role="progressbar" aria-label="Loading" style={styles.grid}>
      {ROWS.map((key) => (
        <View key={key} style={styles.row}>
          <Outline />
          <Outline />
        </View>
      ))}
    </View>
  </View>
);

/**
 * A window 430 wide gives 100 for each category, and the strip is then 116 high.
 */
const CATEGORY_WIDTH = appWindow.width / 4.3;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  categories: { flexDirection: 'row', height: CATEGORY_WIDTH + 16, paddingHorizontal: 8, paddingTop: 4 },
  category: { alignItems: 'center', width: CATEGORY_WIDTH },
  grid: { paddingHorizontal: 8 },
  row: { flexDirection: 'row' },
  shape: { backgroundColor: Color.GREY_1 },
  lines: { gap: 8 },
  line: { height: 12, borderRadius: 4 },
  short: { width: '60%' },
});
