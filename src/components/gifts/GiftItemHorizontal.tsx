/*
 * Draws one product entry as a narrow tile for a sideways strip: picture, name, prices, then badge
 * and rating. It reads one fixed set of field names, with the review count and the rating directly
 * on the entry rather than in a nested record. A tap is first noted through `rememberTile` and
 * then handed to the owner of the strip.
 */
import { StyleSheet, Text, TouchableWithoutFeedback, View } from 'react-native';
import { asNumber, asRecord, asText, type LooseRecord } from '@/base/records';
import { Picture } from '@/components/gifts/Picture';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { textStyle } from '@/theme/textStyle';
import { inRupees, readPrices } from './giftPrices';
import { PriceRow } from './PriceRow';
import { ProductAttributes } from './ProductAttributes';
import { bareRating, MANY_REVIEWS, RatingAndReview } from './RatingAndReview';
import { rememberTile } from './rememberTile';

interface GiftItemHorizontalProps {
  /** An entry of a product list. */
  listItem: LooseRecord;
  /** How the badge of each product attribute looks. */
  productAttrs?: LooseRecord;
  /**
   * Optional; without it a tap is still remembered.
   */
  onClick?: (listItem: LooseRecord) => void;
}

/** A gift in a strip that scrolls sideways. */
export const GiftItemHorizontal = ({ listItem, productAttrs, onClick }: GiftItemHorizontalProps) => {
  // This holds a selling text too, but the row below gets `selling` after the spread, and the
  // later prop wins. Swapping the two would bring back the text from `readPrices`.
  const prices = readPrices(listItem, 'price', 'listPrice');
  // Unlike in the grid, a gift may cost nothing here.
  const selling = inRupees(asRecord(listItem.price).price);
  // Compared with `MANY_REVIEWS` below: 99 reviews leave the rating out, 100 show it.
  const reviewCount = asNumber(listItem.reviewCount);

  // Names the same two price fields as `readPrices` above; change them together.
  const open = () => {
    rememberTile(listItem, 'price', 'listPrice');
    onClick?.(listItem);
  };
  return (
    <TouchableWithoutFeedback onPress={open}>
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
        <PriceRow {...prices} selling={selling} sellingStyle={textStyle.mPrimaryBlackBold} />
        <View style={[giftStyle.giftHorizontalRatingView, styles.facts]}>
          <ProductAttributes listItem={listItem} productAttrs={productAttrs} />
          {reviewCount >= MANY_REVIEWS && (
            <RatingAndReview
              ratingValue={asNumber(listItem.ratingValue)}
              reviewCount={reviewCount}
              ratingViewStyle={bareRating}
            />
          )}
        </View>
      </View>
    </TouchableWithoutFeedback>
  );
};

const styles = StyleSheet.create({
  picture: { backgroundColor: Color.GREY_1 },
  facts: { gap: 4, marginTop: 4 },
});
