/*
 * Tests the cart model against a test shop whose answers can be cut off or delayed, mainly with
 * gifts that are hard to tell apart. Each test fills a shopper's cart, opens a model on it, acts
 * through the model and compares the shop's cart with what the page shows. The tests share one
 * shop, so openCart empties the cart before filling it, and leave closes the model at the end.
 */
import { pause } from '@/base/pause';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import { logout } from '@/network/operations/account';
import { type CartWish, fillCart } from '../../../scripts/fillCart';
import { testNavigation } from '../../../scripts/testNavigation';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { CartModel } from './cartModel';
import { CART_HAS_CHANGED } from './cartServer';

const shop = testShop('2027-05-12T10:30:00+05:30');
const cake: CartWish = { productId: known.cakeOfThreeChoices, place: '560038', placeName: '', inDays: 1 };

/** The cart with three cakes that are all the same, or with other gifts. */
const openCart = async (gifts = [cake, cake, cake]) => {
  await shop.logInAsha();
  shop.asha().cart = [];
  fillCart(shop, shop.asha(), gifts);
  const cart = new CartModel({}, testNavigation().navigation);
  cart.focus();
  await cart.makeApiCallGiftList();
  // A function, because every reply replaces the groups and a stored list would go stale.
  const groups = () => cart.store.getState().cart?.cartItems ?? [];
  const takeOutFirst = () => {
    const [group] = groups();
    const [line] = group?.items ?? [];
    if (group && line) cart.onDelete(line, group);
    return cart.removeLine();
  };
  // First what the page shows, then what the shop holds: [3, 2] would mean that the page lags
  // behind by one removal.
  const counts = () => [groups().length, shop.asha().cart.length];
  const leave = () => {
    cart.blur();
    cart.close();
  };
  return { cart, groups, takeOutFirst, counts, leave };
};

test.each([
  ['while the shop is still at work', 3],
  ['when it has done so', 2],
])('of gifts that are all the same one is taken out, also by who presses again %s', async (_, left) => {
  const { takeOutFirst, counts, leave } = await openCart();
  shop.faults.add({ operation: 'deleteCartItem', kind: 'cut', ms: 1000, times: 4 });
  await takeOutFirst();
  expect(counts()).toEqual([3, 3]);
  // With 3 left the loop ends at once and the second press comes while the shop still has all the
  // cakes. With 2 it waits until the first removal has landed.
  while (shop.asha().cart.length > left) await pause(5);
  await takeOutFirst();
  // Two presses have cost one cake in both cases, from 3 to 2. Only the third press takes out the
  // next.
  expect(counts()).toEqual([2, 2]);
  await takeOutFirst();
  expect(counts()).toEqual([1, 1]);
  leave();
});

test('what the cart shows to be done has not failed, though no answer came', async () => {
  const { takeOutFirst, counts, leave } = await openCart();
  // The toast layer is shared between tests, so a toast left from an earlier one would spoil the
  // check for none.
  hideToast();
  shop.faults.add({ operation: 'deleteCartItem', kind: 'cut', ms: 0, times: 4 });
  await takeOutFirst();
  expect([counts(), toastLayer.getState().toast]).toEqual([[2, 2], undefined]);
  leave();
});

test('of two gifts that are the same the one stays when the other phone has taken out the other', async () => {
  const { takeOutFirst, counts, leave } = await openCart([cake, cake]);
  // Changes the shop's cart directly, so the page still shows two gifts when it asks for the
  // removal.
  shop.asha().cart.pop();
  await takeOutFirst();
  expect([counts(), toastLayer.getState().toast?.text1]).toEqual([[1, 1], CART_HAS_CHANGED]);
  leave();
});

test.each([
  ['another one', [cake, { ...cake, productId: known.cakeFromTomorrow }, cake], [1, 1]],
  [
    'the same one for somebody else',
    ['560038', '110001', '400050'].map((place) => ({ ...cake, place })),
    [2, 1],
  ],
])('more of a gift is not more of %s, whatever the other phone has taken out', async (_, gifts, left) => {
  const { cart, groups, leave } = await openCart(gifts);
  const second = groups()[1]?.items[0];
  // The second gift moves to index 0 in the shop while the page still has it at 1, where the third
  // now stands. That one must keep its quantity of 1 in both cases.
  shop.asha().cart.shift();
  if (second) await cart.updateBaseProductQuantity(second, 2);
  expect(shop.asha().cart.map(({ quantity }) => quantity)).toEqual(left);
  expect(groups()).toHaveLength(2);
  leave();
});

test('whoever takes a gift out and at once wants more of the next one gets more of that one', async () => {
  const plants = [known.plantByHand, known.plantByCourier].map((productId) => ({
    ...cake,
    productId,
    inDays: 3,
  }));
  const { cart, groups, takeOutFirst, leave } = await openCart([...plants, cake]);
  // Noted before the removal, while the two gifts that should remain are still at positions 1 and
  // 2.
  const [next, last] = shop.asha().cart.slice(1);
  const line = groups()[1]?.items[0];
  // Deliberately not awaited, so that the larger quantity is asked for while the removal is still
  // under way.
  const removal = takeOutFirst();
  if (line) await cart.updateBaseProductQuantity(line, 2);
  await removal;
  // toMatchObject also compares the length of an array, so this shows as well that the first gift
  // is gone.
  expect(shop.asha().cart).toMatchObject([
    { productId: next?.productId, quantity: 2 },
    { productId: last?.productId, quantity: 1 },
  ]);
  leave();
});

test('what waits for its turn does not change the cart of the next shopper', async () => {
  const { cart, groups, leave } = await openCart([cake]);
  const vikram = shop.visitors.people.find('vikram.shah@example.com') ?? shop.asha();
  fillCart(shop, vikram, [cake]);
  const operation = 'updateBaseProductQuantity';
  shop.faults.add({ operation, kind: 'late', ms: 200 });
  // Both changes start without waiting for each other: the first is held up by the late answer,
  // and the second is asked for meanwhile.
  const changes = [2, 3].map((quantity) =>
    groups().map(({ items: [line] }) => line && cart.updateBaseProductQuantity(line, quantity)),
  );
  // The logout must come after the first request has gone out, or nothing would be under way when
  // the shopper changes.
  while (!shop.sent.some((request) => request.operation === operation)) await pause(5);
  await logout();
  await shop.logIn(vikram);
  // Both changes have to be settled before the check, or a late one could still alter the cart
  // after it.
  await Promise.all(changes.flat());
  expect(vikram.cart).toMatchObject([{ quantity: 1 }]);
  leave();
});
