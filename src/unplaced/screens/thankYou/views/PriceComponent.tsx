/*
 * Lists the costs of an order inside a delivery's card, but only while `pricesOpenAt` in the
 * thank-you state equals the card's index. As that state holds a single place, opening one card
 * closes the other. Discount and donation are left out when they are 0, whereas subtotal, shipping
 * and total stay.
 */
import { StyleSheet, View } from 'react-native';
import { RowItem } from '@/screens/orders/tracking/views/RowItem';
import type { OrderPrices } from '@/screens/thankYou/orderDetail';
import { useThankYouState } from '@/screens/thankYou/thankYouContext';
import { myAccountStyle } from '@/theme/myAccountStyle';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';

const Price = ({ of, amount }: { of: string; amount: number }) => (
  <RowItem heading={of} value={priceText(amount)} />
);

interface PriceComponentProps {
  prices: OrderPrices;
  /** Place of the delivery on whose card it stands. */
  index: number;
}

/** What the order has cost, for the card of a delivery; `showPriceComponent` opens and closes it. */
export const PriceComponent = ({ prices, index }: PriceComponentProps) => {
  const isOpen = useThankYouState(({ pricesOpenAt }) => pricesOpenAt === index);
  const donationText = useThankYouState((state) => state.donationText);
  // Must stay below both state hooks, as React needs them to run in the same order on each render.
  if (!isOpen) return null;
  // Discount and total keep their decimals while the other amounts are rounded down, so the rows
  // need not add up: 1499.6 and 49.5 read 1499 and 49 above a total of 1549.1.
  const { orderDiscount, donationAmount, orderTotal } = prices;
  return (
    <View style={[myAccountStyle.priceComponentView, styles.rows]}>
      <Price of="Subtotal" amount={Math.floor(prices.orderSubTotal)} />
      {orderDiscount !== 0 && <Price of="Discount" amount={orderDiscount} />}
      <Price of="Shipping" amount={Math.floor(prices.orderShippingCharge)} />
      {prices.additionalPromoAdjustment.map(({ promoText, additionalAmount }) => (
        <Price key={promoText} of={promoText} amount={Math.floor(additionalAmount)} />
      ))}
      {donationAmount !== 0 && <Price of={donationText} amount={Math.floor(donationAmount)} />}
      <RowItem heading="Total Price" value={priceText(orderTotal)} textStyles={textStyle.mPrimaryBlackBold} />
    </View>
  );
};

const styles = StyleSheet.create({ rows: { gap: 12 } });
