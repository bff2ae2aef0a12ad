/*
 * Draws the summary with one set of amounts and checks the texts, then presses both checkboxes to
 * see which callback answers. A second drawing takes the bag's price away.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { FeatureControl } from '@/config/featureControl';
import store from '@/store/store';
import { CartSummary } from './CartSummary';

test('the delivery page sums up: signs, whole rupees, and what may be added', () => {
  Object.assign(FeatureControl, { vlrcashswitch: true });
  const add = jest.fn();
  const remove = jest.fn();
  const others = { showTermsCondition: jest.fn(), getCarryBagMessage: jest.fn() };
  const props: ComponentProps<typeof CartSummary> = {
    ...others,
    cartAmountDetails: {
      priceSummary: { orderTotalMRP: 1598.9, discountOnMRP: 0.4, totalPromoDiscountAmount: 120.75 },
      orderShippingTotal: 49.5,
      donationAmount: 10,
      carryBagAmmount: 0,
    },
    total: 1234.5,
    usedAmount: 250.9,
    labelVlr: 'Store Cash',
    enableDonationStrip: 'Y',
    donationStrip: 'Plant a tree',
    addDonationAmount: add,
    removeDonationAmount: remove,
    carryBagEligibleFlag: true,
    carryBagAmount: 20,
    carryBagWithAdd: 'Carry bag added',
    carryBagWithoutAdd: 'Add a carry bag for',
    addCarryBagAmount: add,
    removeCarryBagAmount: remove,
  };
  const draw = (changes = {}) => (
    <Provider store={store}>
      <CartSummary {...props} {...changes} />
    </Provider>
  );
  const { rerender } = render(draw());
  // Rows lose their fraction instead of being rounded: 1598.9 shows as 1598 and 49.5 as 49. The
  // sum to pay keeps its own, 1234.5.
  for (const text of ['₹1598', '- ₹120', '₹49', '- ₹250', '₹ 1234.5', 'Add a carry bag for ₹20'])
    screen.getByText(text);
  // A discount of 0.4 leaves no whole rupee, so its row is missing.
  expect(screen.queryByText('Discount On MRP')).toBeNull();
  fireEvent.press(screen.getByRole('checkbox', { name: 'Plant a tree', checked: true }));
  // `add` serves both extras, so the 0 proves that pressing a donation already taken only removes
  // it.
  expect([add.mock.calls.length, remove.mock.calls.length]).toEqual([0, 1]);
  // The bag's amount in the cart is 0, so it is unticked and a press adds it.
  fireEvent.press(screen.getByRole('checkbox', { name: /carry bag/, checked: false }));
  expect(add).toHaveBeenCalledTimes(1);

  // Its price has not come yet: nobody may take it for a present.
  rerender(draw({ carryBagAmount: 0 }));
  // The checkbox that remains is the donation.
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
});
