/*
 * Writes the price row shared by the grid tile and the details sheet. Each amount has its own
 * condition: a missing price becomes NaN, which is not above 0, so nothing is written.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { PriceRecord } from '@/base/product';
import { StruckPrice } from '@/components/gifts/StruckPrice';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getListPriceCondition, priceText } from '@/utils/prices';

/** What an add-on costs, and what it usually costs when that is more. */
export const AddOnPrice = ({ price }: { price?: PriceRecord }) => (
  <View style={styles.prices}>
    {Number(price?.price) > 0 && (
      <Text style={textStyle.mPrimaryBlackBold}>{priceText(price?.price, ' ')}</Text>
    )}
    {getListPriceCondition(price) && (
      <StruckPrice price={priceText(price?.listPrice, ' ')} style={textStyle.sGrey5} />
    )}
  </View>
);

/**
 * The minimum height keeps the row's place when no amount is shown, so that what stands below does
 * not move up.
 */
const styles = StyleSheet.create({
  prices: { ...row, columnGap: 6, minHeight: 20, marginTop: 4, marginBottom: 8 },
});
