/*
 * Draws one entry of a product list as a card: picture, name, prices with a discount ticket, then
 * badges and rating. The entry is a loose record, so its fields pass through readers such as
 * `asText` and `asNumber`, and `readPrices` turns its price fields into texts. The card keeps no
 * state; a tap hands the entry back to the caller.
 */
import { StyleSheet, Text, TouchableWithoutFeedback, View } from 'react-native';
import { asNumber, asRecord, asText, type LooseRecord } from '@/base/records';
import { Picture } from '@/platform/picture';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { textStyle } from '@/theme/textStyle';
import { DiscountContainer } from './DiscountContainer';
import { readPrices } from './giftPrices';
import { ProductAttributes } from './ProductAttributes';
import { MANY_REVIEWS, RatingAndReview } from './RatingAndReview';

interface GiftItemHorizontalProps {
  /** An entry of a product list. */
  listItem: LooseRecord;
  /** How the badge of each product attribute looks. */
  productAttrs?: LooseRecord;
  /**
   * Gets the very record that came in as `listItem`; without it a tap does nothing.
   */
  onClick?: (listItem: LooseRecord) => void;
}

/** A gift in a strip that scrolls sideways. */
export const GiftItemHorizontal = ({ listItem, productAttrs, onClick }: GiftItemHorizontalProps) => {
  // An empty text leaves its part of the price row out. The selling price gets a space in front
  // only when a struck one stands before it: struck "599" and selling "499" give "599" and " 499",
  // while a selling price alone stays "499".
  const { selling, struck, discount } = readPrices(listItem, 'price', 'listPrice');
  // Both the test and the rating use this number. A count equal to `MANY_REVIEWS` already shows
  // the rating.
  const reviewCount = asNumber(listItem.reviewCount);

  return (
    <TouchableWithoutFeedback onPress={() => onClick?.(listItem)}>
      <View role="button" style={giftStyle.giftItemHorizontalMainContainer}>
        <View style={giftStyle.giftHorizontalView}>
          <Picture
            uri={asText(asRecord(listItem.productImage).path)}
            style={[giftStyle.giftItemHorizontalImage, styles.picture]}
          />
        </View>
        <Text numberOfLines={2} style={textStyle.sPrimaryBalckMedium}>
          {asText(listItem.productName)}
        </Text>
        <View style={[giftStyle.priceContainer, styles.wrapping]}>
          {struck !== '' && <Text style={[textStyle.mGrey5, giftStyle.giftItemDiscountPrice]}>{struck}</Text>}
          {selling !== '' && (
            <Text style={[textStyle.mPrimaryBlackBold, giftStyle.giftItemProductPrice]}>
              {struck ? ` ${selling}` : selling}
            </Text>
          )}
          {discount !== '' && (
            <DiscountContainer>
              <Text style={textStyle.sGreenMedium}>{discount}</Text>
            </DiscountContainer>
          )}
        </View>
        <View style={giftStyle.giftHorizontalRatingView}>
          <ProductAttributes listItem={listItem} productAttrs={productAttrs} />
          {reviewCount >= MANY_REVIEWS && (
            <RatingAndReview
              ratingValue={asNumber(listItem.ratingValue)}
              reviewCount={reviewCount}
              ratingViewStyle={styles.rating}
            />
          )}
        </View>
      </View>
    </TouchableWithoutFeedback>
  );
};

/**
 * `picture` and `wrapping` stand after the shared `giftStyle` entries and win over them. Wrapping
 * lets the discount ticket move to a new line when the prices leave it no room.
 */
const styles = StyleSheet.create({
  picture: { backgroundColor: Color.GREY_1 },
  wrapping: { flexWrap: 'wrap' },
  // The page is white, so that of the pill only the room around the text would be seen.
  rating: { paddingHorizontal: 0, borderWidth: 0 },
});
