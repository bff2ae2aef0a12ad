/*
 * Connects one item of the cart to `ProductLine`, and picks the cart's action by whether it is a
 * gift or an add-on.
 */
import { Text } from 'react-native';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import { useCart } from '../cartContext';
import type { MyCartData, MyCartList } from '../records';
import { ProductLine } from './ProductLine';

interface CartProductProps {
  product: MyCartList;
  /** Its group. */
  item: MyCartData;
}

/** A gift or an add-on in the cart. */
export const CartProduct = ({ product, item }: CartProductProps) => {
  const cart = useCart();
  const { productName, price, quantity, imagePath } = product;
  const isGift = product.addOn === 'N';
  // A gift's quantity is changed with the product alone, an add-on's needs its group as well;
  // removal takes both in either case. Add-ons get no `onPress`, which makes `ProductLine` draw a
  // plain picture instead of a link.
  return (
    <ProductLine
      name={productName}
      image={imagePath}
      isGift={isGift}
      quantity={quantity}
      onPress={isGift ? () => cart.onItemClick(product) : undefined}
      onChange={(next) =>
        isGift ? cart.updateBaseProductQuantity(product, next) : cart.updateQty(product, next, item)
      }
      onRemove={() => cart.onDelete(product, item)}
    >
      <Text style={textStyle.mPrimaryBlackBold}>{priceText(price)}</Text>
    </ProductLine>
  );
};
