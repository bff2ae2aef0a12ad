import { pause } from '@/base/pause';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import { type CartWish, fillCart } from '../../../scripts/fillCart';
import { testNavigation } from '../../../scripts/testNavigation';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { CartModel } from './cartModel';

const shop = testShop('2027-05-12T10:30:00+05:30');
const cake: CartWish = { productId: known.cakeOfThreeChoices, place: '560038', placeName: '', inDays: 1 };

/** The cart with three cakes that are all the same. */
const openCart = async () => {
  await shop.logInAsha();
  shop.asha().cart = [];
  fillCart(shop, shop.asha(), [cake, cake, cake]);
  const cart = new CartModel({}, testNavigation().navigation);
  cart.focus();
  await cart.makeApiCallGiftList();
  const groups = () => cart.store.getState().cart?.cartItems ?? [];
  const takeOutFirst = () => {
    const [group] = groups();
    const [line] = group?.items ?? [];
    if (group && line) cart.onDelete(line, group);
    return cart.removeLine();
  };
  const counts = () => [groups().length, shop.asha().cart.length];
  const leave = () => {
    cart.blur();
    cart.close();
  };
  return { takeOutFirst, counts, leave };
};

test.each([
  ['while the shop is still at work', 3],
  ['when it has done so', 2],
])('of gifts that are all the same one is taken out, also by who presses again %s', async (_, left) => {
  const { takeOutFirst, counts, leave } = await openCart();
  shop.faults.add({ operation: 'deleteCartItem', kind: 'cut', ms: 1000, times: 4 });
  await takeOutFirst();
  expect(counts()).toEqual([3, 3]);
  while (shop.asha().cart.length > left) await pause(5);
  await takeOutFirst();
  expect(counts()).toEqual([2, 2]);
  await takeOutFirst();
  expect(counts()).toEqual([1, 1]);
  leave();
});

test('what the cart shows to be done has not failed, though no answer came', async () => {
  const { takeOutFirst, counts, leave } = await openCart();
  hideToast();
  shop.faults.add({ operation: 'deleteCartItem', kind: 'cut', ms: 0, times: 4 });
  await takeOutFirst();
  expect([counts(), toastLayer.getState().toast]).toEqual([[2, 2], undefined]);
  leave();
});
