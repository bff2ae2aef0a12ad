import { StyleSheet } from 'react-native';
import { asText, type LooseRecord } from '@/base/records';
import { TextIcon } from '@/components/texts/TextIcon';
import { useFeature } from '@/config/useFeature';
import type { AddedProduct } from '@/store/cartCount';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { textStyle } from '@/theme/textStyle';

interface AddToCartButtonProps {
  /** An entry of a product list. */
  listItem: LooseRecord;
  addedProductIds?: AddedProduct[];
  onPress?: (listItem: LooseRecord) => void;
}

/** Rakhis go by courier on any day, so they can be bought without opening their page. */
export const isSoldFromTile = ({
  primaryCategoryId,
  isRakhiProduct,
  isPersonalizedProduct,
}: LooseRecord): boolean =>
  primaryCategoryId === 'COURIER' && isRakhiProduct === true && isPersonalizedProduct !== true;

/** Puts the gift of a tile into the cart, or tells that it is there. */
export const AddToCartButton = ({ listItem, addedProductIds = [], onPress }: AddToCartButtonProps) => {
  const isSwitchedOn = useFeature(({ plpAddToCartEnable }) => plpAddToCartEnable);
  if (!isSwitchedOn) return null;

  const isInCart = addedProductIds.some(({ productId }) => productId === listItem.productId);
  const status = isInCart ? 'In Your Cart' : 'ADD TO CART';
  return (
    <TextIcon
      label={`${status}: ${asText(listItem.productName)}`}
      materialIconName="MaterialIcons"
      iconName="add-shopping-cart"
      iconSize={15}
      iconStyle={styles.glyph}
      color={isInCart ? Color.VLR_GREEN_NEW : Color.WHITE}
      status={status}
      textStyle={isInCart ? textStyle.sLightGreenNewMedium : textStyle.sWhiteMedium}
      viewStyle={[giftStyle.addTocartView, isInCart && giftStyle.inYourCart]}
      disabled={isInCart}
      handlePress={() => onPress?.(listItem)}
    />
  );
};

const styles = StyleSheet.create({ glyph: { marginRight: 5 } });
