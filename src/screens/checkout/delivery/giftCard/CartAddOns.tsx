/*
 * Draws one tile for an add-on: picture, name, prices and a control for the quantity. The tile
 * keeps no state. A press becomes a call of updateQty with both places, the wanted quantity and an
 * action.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { DAAddonsDetail } from '@/base/deliveryGroups';
import { Picture } from '@/components/gifts/Picture';
import { StruckPrice } from '@/components/gifts/StruckPrice';
import { Color } from '@/theme/color';
import { outline, row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getListPriceCondition, priceText } from '@/utils/prices';
import { AddedQuantity } from '../../../cart/views/AddedQuantity';

interface CartAddOnsProps {
  product: DAAddonsDetail;
  /** Place of the gift in the cart, and of the add-on in the gift's strip. */
  cartIndex: number;
  productIndex: number;
  /** The action is "" for the first one. */
  updateQty: (
    cartIndex: number,
    productIndex: number,
    quantity: number,
    action: '' | 'add' | 'remove',
    product?: DAAddonsDetail,
  ) => void;
}

/** A tile of the add-ons beside a gift. It shows the new quantity when it gets the changed record. */
export const CartAddOns = ({ product, cartIndex, productIndex, updateQty }: CartAddOnsProps) => {
  const { productName, productImage = '', productQty, priceDetails } = product;
  const change = (quantity: number) => {
    // The control hands over the new total, not a step, so the action follows from comparing it
    // with productQty: from 2 to 3 is 'add', from 2 to 1 is 'remove', and so is going down to 0.
    // The record goes along only with 'remove'.
    if (quantity > productQty) updateQty(cartIndex, productIndex, quantity, 'add');
    else updateQty(cartIndex, productIndex, quantity, 'remove', product);
  };
  // A missing price becomes NaN, which is not above 0, so it is left out just as a price of 0 is.
  return (
    <View style={styles.tile}>
      <Picture uri={productImage} style={styles.picture} />
      <Text numberOfLines={1} style={textStyle.sPrimaryBlackMedium}>
        {productName}
      </Text>
      <View style={styles.prices}>
        {getListPriceCondition(priceDetails) && (
          <StruckPrice price={priceText(priceDetails?.listPrice)} style={textStyle.xsGrey5} />
        )}
        {Number(priceDetails?.price) > 0 && (
          <Text style={textStyle.sPrimaryBlackMedium}>{priceText(priceDetails?.price)}</Text>
        )}
      </View>
      <AddedQuantity
        name={productName}
        quantity={productQty}
        onAdd={() => updateQty(cartIndex, productIndex, 1, '')}
        onChange={change}
        hasBin
      />
    </View>
  );
};

/**
 * Shared by tile and picture, which makes the picture a square as wide as its tile.
 */
const WIDTH = 112;

/**
 * The row of prices keeps a height of 18 even when it is empty, so the control below doesn't move
 * up.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', rowGap: 4, width: WIDTH },
  picture: { ...outline(Color.GREY_2), width: WIDTH, height: WIDTH, borderRadius: 8 },
  prices: { ...row, columnGap: 4, minHeight: 18 },
});
