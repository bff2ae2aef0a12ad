/*
 * Draws gifts as cards that scroll sideways, or three blank outlines while there are none to draw.
 * Both forms share the same minimum height and side padding. A tap goes back to the parent with
 * the gift and its index; the row itself loads nothing.
 */
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { asText, type LooseRecord } from '@/base/records';
import { GiftItemHorizontal } from '@/components/gifts/GiftItemHorizontal';
import { appWindow } from '@/platform/window';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { centred } from '@/theme/layout';

interface GiftRowProps {
  /** Nothing until they are there. */
  gifts?: LooseRecord[];
  /**
   * Puts a spinner over the outlines; it has no effect once `gifts` is there.
   */
  isLoading?: boolean;
  /**
   * The index counts from 0.
   */
  onPress: (gift: LooseRecord, index: number) => void;
}

/** Gifts in a row that scrolls sideways. It is as high while it loads, so that nothing below it jumps. */
export const GiftRow = ({ gifts, isLoading = false, onPress }: GiftRowProps) => {
  // Read above the early return, so that the hook runs in both forms.
  const productAttrs = useAppSelector(({ recentlyViewed }) => recentlyViewed.productAttrs);
  // Only a missing list counts as not loaded. An empty one passes on to a scroll view without
  // cards that still takes the full height, so a parent that wants no gap must leave the row out.
  if (!gifts) {
    return (
      <View style={[styles.room, styles.row, styles.outlines]}>
        {['first', 'second', 'third'].map((key) => (
          <View key={key} style={giftStyle.giftItemHorizontalMainContainer}>
            <View style={[giftStyle.giftItemHorizontalImage, styles.outline]} />
            <View style={[styles.line, styles.outline]} />
          </View>
        ))}
        {isLoading && (
          <View style={[StyleSheet.absoluteFill, centred]}>
            <ActivityIndicator size="large" color={Color.PRIMARY_GREEN} accessibilityLabel="Loading gifts" />
          </View>
        )}
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.room}
      contentContainerStyle={styles.row}
    >
      {gifts.map((gift, index) => (
        <GiftItemHorizontal
          key={asText(gift.productId)}
          listItem={gift}
          productAttrs={productAttrs}
          onClick={() => onPress(gift, index)}
        />
      ))}
    </ScrollView>
  );
};

/**
 * The height is worked out once, when the module loads: a window 390 wide gives (390 - 48) / 2.2 +
 * 120, about 275. It is a minimum, so taller cards can still stretch the row.
 */
const styles = StyleSheet.create({
  room: { minHeight: (appWindow.width - 48) / 2.2 + 120 },
  row: { paddingHorizontal: 8 },
  outlines: { flexDirection: 'row', overflow: 'hidden' },
  outline: { backgroundColor: Color.WHITE, borderRadius: 8, opacity: 0.7 },
  line: { width: '80%', height: 14, marginTop: 10 },
});
