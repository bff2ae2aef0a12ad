/*
 * Sets the struck price, the selling price and the discount side by side, in that order, leaving
 * out each one whose text is empty.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { giftStyle } from '@/theme/giftStyle';
import { textStyle } from '@/theme/textStyle';
import { DiscountContainer } from './DiscountContainer';
import type { GiftPrices } from './giftPrices';
import { StruckPrice } from './StruckPrice';

interface PriceRowProps extends GiftPrices {
  /**
   * The size and colour of the selling price differ between tiles; the other two texts look the
   * same everywhere.
   */
  sellingStyle: StyleProp<TextStyle>;
}

/** The prices under the name of a gift. */
export const PriceRow = ({ selling, struck, discount, sellingStyle }: PriceRowProps) => (
  <View style={[giftStyle.priceContainer, styles.wrapping]}>
    {struck !== '' && (
      <StruckPrice price={struck} style={[textStyle.mGrey5, giftStyle.giftItemDiscountPrice]} />
    )}
    {selling !== '' && <Text style={[sellingStyle, giftStyle.giftItemProductPrice]}>{selling}</Text>}
    {discount !== '' && (
      <DiscountContainer>
        <Text style={textStyle.sGreenMedium}>{discount}</Text>
      </DiscountContainer>
    )}
  </View>
);

/**
 * On a narrow tile the parts that do not fit move to the next line.
 */
const styles = StyleSheet.create({ wrapping: { flexWrap: 'wrap' } });
