/*
 * Checks the texts of the price card and of the status line as a customer would read them. Prices
 * pass through the real `readOrderDetail` and the card listens to a real `ThankYouModel`, so the
 * tests also cover how these work together.
 */
import { render, screen } from '@testing-library/react-native';
import { type OrderPrices, readOrderDetail } from '@/screens/thankYou/orderDetail';
import { ThankYouContext } from '@/screens/thankYou/thankYouContext';
import { ThankYouModel } from '@/screens/thankYou/thankYouModel';
import { Color } from '@/theme/color';
import { PriceComponent } from '@/unplaced/screens/thankYou/views/PriceComponent';
import { TextMyOrder } from '@/unplaced/screens/thankYou/views/TextMyOrder';
import { testNavigation } from '../../../../../scripts/testNavigation';

/**
 * Children may be a string or an array of pieces, so they are flattened and joined into one string
 * per text.
 */
const textsOf = (): string[] =>
  screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));

/**
 * Takes only the fields that a test cares about and leaves the rest to the reader; the throw also
 * rules out an empty result for the type checker.
 */
const pricesOf = (order: object): OrderPrices => {
  const read = readOrderDetail({ isPaymentReceived: true, ...order });
  if (!read) throw new Error('no order');
  return read.prices;
};

test('the card that was opened last tells what the order has cost, without what it has not', () => {
  const params = { orderId: '1', total: 1, VLRCashView: false };
  const model = new ThankYouModel(params, testNavigation().navigation);
  model.store.setState({ donationText: 'For a school' });
  const textsFor = (order: object): string[] => {
    const { unmount } = render(
      <ThankYouContext value={model}>
        <PriceComponent prices={pricesOf(order)} index={1} />
      </ThankYouContext>,
    );
    const texts = textsOf();
    unmount();
    return texts;
  };
  const plain = { orderSubTotal: 1499.6, orderShippingCharge: 49.5, orderTotal: 1549.1 };
  // Nothing has been opened yet, so the card is empty.
  expect(textsFor(plain)).toEqual([]);

  // Two calls in a row show that the later one wins: place 0 gives way to place 1, where the card
  // stands.
  model.showPriceComponent(0);
  model.showPriceComponent(1);
  expect(textsFor(plain)).toEqual(['Subtotal', '₹1499', 'Shipping', '₹49', 'Total Price', '₹1549.1']);

  // Rounded down, 9.9 reads ₹9 below, while the discount of 10.5 keeps its half.
  const fee = { promoText: 'Convenience fee', additionalAmount: 9.9 };
  const others = { orderDiscount: 10.5, donationAmount: 5, additionalPromoAdjustment: [fee] };
  expect(textsFor({ ...plain, ...others }).join()).toBe(
    'Subtotal,₹1499,Discount,₹10.5,Shipping,₹49,Convenience fee,₹9,For a school,₹5,Total Price,₹1549.1',
  );
  // A second call for the open place closes it again.
  model.showPriceComponent(1);
  expect(model.store.getState().pricesOpenAt).toBeUndefined();
});

test.each([
  ['Waiting', ' Waiting', Color.GP_RED],
  ['Confirmed', ' Order Confirmed', Color.VLR_GREEN_NEW],
  ['Held', ' Held', Color.BLACK],
])('a status "%s" reads "%s"', (secondName, text, color) => {
  render(<TextMyOrder firstName="Status" secondName={secondName} />);
  expect(textsOf()).toEqual(['Status', ':', text]);
  // The query trims the rendered text before comparing, so the leading space has to go from the
  // expected one as well.
  expect(screen.getByText(text.trim())).toHaveStyle({ color });
});
