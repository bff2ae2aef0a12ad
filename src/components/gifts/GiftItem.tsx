/*
 * Turns one product entry into a grid tile: picture, name, prices, badge and rating, with a cart
 * button below on some pages. The names of the price fields are picked once and serve both the
 * drawing and the note that a tap leaves through `rememberTile`. The badge and the prices decide
 * for themselves whether they have something to show, while the tile itself decides about the
 * rating and the button.
 */
import { memo } from 'react';
import { StyleSheet, Text, TouchableWithoutFeedback, View } from 'react-native';
import { asNumber, asRecord, asText, type LooseRecord } from '@/base/records';
import { Picture } from '@/components/gifts/Picture';
import type { AddedProduct } from '@/store/cartCount';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { textStyle } from '@/theme/textStyle';
import { AddToCartButton, isSoldFromTile } from './AddToCartButton';
import { readPrices } from './giftPrices';
import { PriceRow } from './PriceRow';
import { ProductAttributes } from './ProductAttributes';
import { bareRating, MANY_REVIEWS, RatingAndReview } from './RatingAndReview';
import { rememberTile } from './rememberTile';

interface GiftItemProps {
  /** An entry of a product list. */
  listItem: LooseRecord;
  /** How the badge of each product attribute looks. */
  productAttrs?: LooseRecord;
  /**
   * Given the same entry that the tile was drawn from, after `rememberTile` has been called.
   */
  onClick?: (listItem: LooseRecord) => void;
  /** The entry comes from the content platform, which has other names for prices and ratings. */
  isR2?: boolean;
  onClickAddToCart?: (listItem: LooseRecord) => void;
  /**
   * The tile is memoized and compares props by identity, so this has to be a new array when a gift
   * is added; pushing into the old one would not redraw the button.
   */
  addedProductIds?: AddedProduct[];
  /** The page that the tile stands on; only "plp" sells from its tiles. */
  isFrom?: string;
}

/** A gift in a grid of two columns. */
export const GiftItem = memo(
  ({
    listItem,
    productAttrs,
    onClick,
    isR2 = false,
    onClickAddToCart,
    addedProductIds,
    isFrom,
  }: GiftItemProps) => {
    // "listPrice" is the price to pay in one source and the struck one in the other, so the two
    // names must change together.
    const [selling, struck] = isR2 ? (['listPrice', 'mrp'] as const) : (['price', 'listPrice'] as const);
    const prices = readPrices(listItem, selling, struck);
    // Uses the pair of names from above, so that what is remembered matches the prices on the
    // tile.
    const open = () => {
      rememberTile(listItem, selling, struck);
      onClick?.(listItem);
    };
    // The count has its own name in each source, but `ratingValue` is called the same in both.
    // With 99 ratings the tile shows none, with 100 it does.
    const rating = asRecord(isR2 ? listItem.rating : listItem.review);
    const ratingCount = asNumber(isR2 ? rating.ratingCount : rating.reviewCount);

    // The cart button stands outside the touchable, so a tap on it does not also open the gift.
    return (
      <View style={giftStyle.giftItemContainer}>
        <TouchableWithoutFeedback onPress={open}>
          <View role="button" style={giftStyle.giftItemSubContainer}>
            <Picture
              uri={asText(asRecord(listItem.productImage).path)}
              style={[giftStyle.giftItemImage, styles.picture]}
            />
            <View style={giftStyle.giftItemContent}>
              <Text numberOfLines={2} style={textStyle.sPrimaryBlackMedium}>
                {asText(listItem.brandName) || asText(listItem.productName)}
              </Text>
              <PriceRow {...prices} sellingStyle={textStyle.mBlackBold} />
              <View style={giftStyle.giftItemRatingRootContainer}>
                <ProductAttributes listItem={listItem} productAttrs={productAttrs} />
                {ratingCount >= MANY_REVIEWS && (
                  <RatingAndReview
                    ratingValue={asNumber(rating.ratingValue)}
                    reviewCount={ratingCount}
                    ratingViewStyle={bareRating}
                  />
                )}
              </View>
            </View>
          </View>
        </TouchableWithoutFeedback>
        {isFrom === 'plp' && isSoldFromTile(listItem) && (
          <AddToCartButton listItem={listItem} addedProductIds={addedProductIds} onPress={onClickAddToCart} />
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  picture: { backgroundColor: Color.GREY_1 },
});
