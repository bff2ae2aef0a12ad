/*
 * Takes a cart with one gift and two add-ons through the rendered screen until it is empty. Both
 * answers to the question are tried, and the cart in the test shop is checked as well as the text
 * on the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { fillCart } from '../../../scripts/fillCart';
import { renderScreen } from '../../../scripts/renderScreen';
import { testShop } from '../../../scripts/testShop';
import { addons } from '../../../shop/catalogue';
import { known } from '../../../shop/catalogue/known';
import { CartScreen } from './CartScreen';

const shop = testShop('2027-05-12T10:30:00+05:30');

test('the last gift is asked about before it goes, and an empty cart says so, also after a login that was given up', async () => {
  await shop.logInAsha();
  const where = { place: '560038', placeName: 'Indiranagar', inDays: 1 };
  fillCart(shop, shop.asha(), [
    { productId: known.cakeOfThreeChoices, ...where, addons: addons.slice(0, 2).map(({ id }) => id) },
  ]);
  // With this lookup failing there are no unpaid orders to list, so the screen can settle on the
  // text of an empty cart.
  shop.faults.add({ operation: 'getMySubOrders', kind: 'fail', reply: { status: 404 } });
  // Leaves the target of an earlier login in the store, which must not keep the empty cart from
  // showing.
  store.dispatch(LoginAction.setToValue(1, 'DeliveryDetailsScreen'));
  renderScreen(CartScreen, 'CartScreen', {});
  fireEvent.press(await screen.findByRole('button', { name: 'Remove Cake Of Your Choice' }));
  await screen.findByText('(including 2 add-ons)');
  fireEvent.press(screen.getByRole('button', { name: 'NO' }));
  // "NO" has to leave the gift in the shop's cart too, not just close the question.
  expect(shop.asha().cart).toHaveLength(1);

  fireEvent.press(await screen.findByRole('button', { name: 'Remove Cake Of Your Choice' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Yes, Remove' }));
  await screen.findByText('Your cart is empty');
  // queryByRole gives null for a missing button, where getByRole would throw.
  expect(screen.queryByRole('button', { name: 'Proceed' })).toBeNull();
  expect(shop.asha().cart).toHaveLength(0);
});
