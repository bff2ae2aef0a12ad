/*
 * Drives the model of the delivery page against a pretended shop, and checks the state on show,
 * the requests that reach the shop and the screens that navigation was asked for. `openPage` logs
 * Asha in, fills her cart and waits for a reading; after that a test may change her record behind
 * the page's back or add faults to the shop before it acts. Shop, clock, preferences and feature
 * switches are shared by the tests, so whoever changes one beyond what `openPage` and `afterEach`
 * set back has to restore it.
 */
import type { DAProductDetail } from '@/base/deliveryGroups';
import { pause } from '@/base/pause';
import type { SendersInfoPopUpParams } from '@/base/routes/deliveryDetails';
import type { PaymentPageParams } from '@/base/routes/payment';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { logout } from '@/network/operations/account';
import { journal } from '@/platform/journal';
import { type CartWish, fillCart } from '../../../../scripts/fillCart';
import { setTime } from '../../../../scripts/testClock';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { makeAddon } from '../../../../shop/cart';
import { addons } from '../../../../shop/catalogue';
import { known } from '../../../../shop/catalogue/known';
import type { AddonLine } from '../../../../shop/orderTypes';
import type { Person } from '../../../../shop/people';
import { unsentSender } from '../sender/unsentSender';
import { DeliveryDetailsModel } from './deliveryDetailsModel';

const MORNING = '2027-05-12T10:30:00+05:30';
const shop = testShop(MORNING);

// Nobody whom Asha knows lives at these places.
const cake: CartWish = {
  productId: known.cakeOfThreeChoices,
  place: '560001',
  placeName: 'M G Road',
  inDays: 1,
};
const plant: CartWish = { productId: known.plantByCourier, place: '400001', placeName: 'Fort', inDays: 4 };

/**
 * Pages of the running test. `openPage` adds to the list, so a test that opens two has both
 * closed.
 */
const open: DeliveryDetailsModel[] = [];
afterEach(() => {
  hideToast();
  // `splice(0)` empties the list while handing the pages over, so a later test does not close them
  // again.
  for (const page of open.splice(0)) {
    page.blur();
    page.close();
  }
  setTime(MORNING);
});

/** The last gift stands first. Each has an address unless `isAddressed` is false. */
const openPage = async (wishes: CartWish[], { params = {}, isAddressed = true } = {}) => {
  await shop.logInAsha();
  await Preferences.setItem(Preferences.USER_ID, '100234');
  const asha = shop.asha();
  // Asha's record outlives a test, so her cart, coupon, donation, bag and sender start afresh
  // here. Her addresses do not: a test that takes them away must put them back.
  Object.assign(asha, { cart: [], couponCode: '', donates: false, takesCarryBag: false, sender: undefined });
  fillCart(shop, asha, wishes);
  if (isAddressed) for (const line of asha.cart) line.addressId = asha.addresses[0]?.id ?? '';
  const { navigation, went } = testNavigation();
  const page = new DeliveryDetailsModel(params, navigation);
  open.push(page);
  page.focus();
  // The model starts a reading of its own when it opens, but nothing hands out its promise. This
  // one can be awaited, so the test goes on with a cart on show.
  await page.getCartDetails();
  const shown = () => page.store.getState();
  // Looks the gift up in the state of the moment, because a group kept from before a change would
  // still show the old values. The index matches the one in `asha.cart`, where the last wish
  // stands first as well.
  const gift = (index = 0) => {
    const group = shown().cart?.productDetails[index];
    if (!group) throw new Error('There is no such gift.');
    return group;
  };
  return { page, shown, gift, went, asha };
};

/**
 * Looks again every 5 ms and has no limit of its own: a condition that never comes true ends with
 * the time limit of the test runner.
 */
const until = async (isSo: () => boolean): Promise<void> => {
  while (!isSo()) await new Promise((resolve) => setTimeout(resolve, 5));
};
/** Keeps back what is sent to an operation, until the function that it gives is called. */
const hold = (operation: string): (() => void) => {
  // Taken before the spy is set, since the mock would otherwise call itself.
  const { fetch } = globalThis;
  let letThrough = (): void => undefined;
  const held = new Promise<void>((resolve) => {
    // A promise runs its executor at once, so `letThrough` is the real function before `hold`
    // returns.
    letThrough = resolve;
  });
  const road = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    if (`${address}`.includes(operation)) await held;
    return fetch(address, init);
  });
  return () => {
    // The spy goes first, so requests made from now on pass straight through, while the held ones
    // go on with the `fetch` kept above.
    road.mockRestore();
    letThrough();
  };
};
const toast = () => toastLayer.getState().toast?.text1;
const sent = (operation: string) => shop.sent.filter((request) => request.operation === operation);
/**
 * Reads the form of the last such request, which is the piece after the first space: from `x
 * a=1&b=2` comes `{ a: '1', b: '2' }`. If nothing was sent, the result is an empty object.
 */
const formOf = (operation: string) =>
  Object.fromEntries(new URLSearchParams(sent(operation).at(-1)?.text.split(' ')[1]));

test('everything is there: the order goes out as the shop knows the cart, and the payment asks for whole rupees', async () => {
  const { page, went, asha } = await openPage([plant, { ...cake, addons: [addons[0]?.id ?? ''] }]);
  // Prices count in hundredths of a rupee. Two gifts with 33 more each add 66 hundredths to the
  // sum, so that rounding down makes a visible difference.
  for (const line of asha.cart) line.price += 33;
  // Without credit nothing is taken off, so the amount to pay can be compared with the grand total
  // directly.
  Object.assign(asha, { credit: 0 });
  asha.details.salutation = 'Mrs.';
  // This is the word as a text, not a missing value. The loop at the end checks that no request
  // carries it on to the shop.
  asha.sender = { primaryCountryCode: 'undefined' };
  await page.getCartDetails();
  await until(() => page.store.getState().senderInfo.salutationValue === 'Mrs.');
  await page.order.proceedToPay();

  const [way, screen, params] = went.at(-1) ?? [];
  expect([way, screen]).toEqual(['push', 'PaymentPage']);
  const { total, orderGrandTotal, cartDetails, vlrUsedAmount } = params as PaymentPageParams;
  expect([total, vlrUsedAmount, cartDetails?.length]).toEqual([Math.floor(orderGrandTotal ?? 0), 0, 2]);
  // If the grand total were whole, the check above would hold without any rounding.
  expect(orderGrandTotal).not.toBe(total);
  // The numbers count lines, not gifts: the cake has 0, its add-on 1, and so the plant has 2.
  expect(formOf('updateCartAndGetNext')).toMatchObject({
    selectedContactMechId_0: asha.addresses[0]?.id,
    selectedContactMechId_2: asha.addresses[0]?.id,
    cakeMsg_0: '',
    cardMsg_0: '',
    wish_card_2: '',
    bill_party_id: '100234',
    salutation: 'MRS',
    makeProfileCity: 'Y',
  });
  for (const { text } of shop.sent) expect(text).not.toContain('undefined');
});

test('what an order lacks is marked, and the last gift that lacks something comes into view', async () => {
  const { page, gift, shown, asha } = await openPage([cake, plant, cake]);
  const [first, second] = asha.cart;
  // Gift 0 loses its slot and gift 1 its address. Both get their mark, but the page moves to gift
  // 1, the later of the two.
  Object.assign(first ?? {}, { booking: undefined });
  Object.assign(second ?? {}, { addressId: '' });
  await page.getCartItem();
  await page.order.proceedToPay();
  expect([0, 1, 2].map((index) => gift(index).deliveryDetails.isDateNotAdded)).toEqual([true, false, false]);
  expect([0, 1, 2].map((index) => gift(index).addressDetails.noAddress)).toEqual([false, true, false]);
  expect([toast(), shown().place]).toEqual(['Please add delivery address', { cartIndex: 1 }]);

  const { senderDetails } = shown();
  // `place` is cleared so that a new one would show. The gifts still lack their slot and address,
  // yet the missing number is asked for first and no gift comes into view.
  page.store.setState({ senderDetails: { ...senderDetails, primaryContactNumber: '' }, place: undefined });
  await page.order.proceedToPay();
  expect([shown().visibleMobileNumber, shown().place]).toEqual([true, undefined]);
  expect(sent('updateCartAndGetNext')).toEqual([]);
});

test('a gift that came into the cart elsewhere is not ordered unseen', async () => {
  const { page, gift, shown, asha, went } = await openPage([cake]);
  // The shop refuses to save the message, so the typed words exist on the page alone and the next
  // reading could wipe them out.
  shop.faults.add({ operation: 'setItemAttributeForOrderItem', kind: 'fail', reply: { status: 400 } });
  page.people.changeCakeMessage(0, '');
  page.people.saveCakeMessage('Happy birthday Amma');
  await page.getCartItem();
  // The new cake comes in front and without an address. The first one moves from 0 to 1, and its
  // message has to move along, although both are the same product.
  fillCart(shop, asha, [cake]);
  await page.order.proceedToPay();
  expect([shown().cart?.productDetails.length, gift(0).addressDetails.noAddress]).toEqual([2, true]);
  // What was typed for the first cake stays with it.
  expect([0, 1].map((index) => gift(index).messageDetails.cakeMsg)).toEqual(['', 'Happy birthday Amma']);
  expect(went).toEqual([]);
});

// Each row changes Asha's cart in the shop itself, so the page can learn of it only from the
// reading that the press brings about.
test.each<[string, (asha: Person) => void]>([
  [
    'the same cake for somebody else',
    ({ cart: [line], addresses: [, other] }) => Object.assign(line ?? {}, { addressId: other?.id }),
  ],
  ['one cake more', ({ cart: [line] }) => Object.assign(line ?? {}, { quantity: 2 })],
  ['a candle', ({ cart: [line] }) => line?.addons.push(makeAddon(addons[0]?.id ?? '') as AddonLine)],
  ['a dearer cake', ({ cart: [line] }) => Object.assign(line ?? {}, { price: 999_00 })],
])('nor is %s, which came with another phone', async (_, change) => {
  const { page, asha, went } = await openPage([cake, plant]);
  change(asha);
  await page.order.proceedToPay();
  expect([toast(), went]).toEqual(['Your cart has changed meanwhile. Please look at it again.', []]);
  // The first press has put the changed cart on show. Now the page and the shop agree, and the
  // same press goes through.
  await page.order.proceedToPay();
  expect(went.at(-1)?.[1]).toBe('PaymentPage');
});

test('of a shopper who has logged out meanwhile, as another tab may do, nothing reaches the next session', async () => {
  const { page, went } = await openPage([cake]);
  const { fetch } = globalThis;
  // Holds the answer with the cart until the shopper has logged out and in again, so that it
  // arrives in a session that did not ask for it.
  const road = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const reply = await fetch(address, init);
    if (!`${address}`.includes('getCartItems')) return reply;
    // Restored before the logout, so the requests of the new login are not caught by this mock in
    // their turn.
    road.mockRestore();
    await logout();
    await shop.logInAsha();
    return reply;
  });
  await page.order.proceedToPay();
  expect([went, sent('updateCartAndGetNext'), toast()]).toEqual([[], [], expect.any(String)]);
});

test('what the shopper has changed right before the press is ordered at once', async () => {
  const { page, gift, asha, went } = await openPage([cake, plant]);
  const line = gift().products[0] as DAProductDetail;
  await page.gifts.updateQty(0, 0, 1, 'add');
  shop.faults.add({ operation: 'updateBaseProductQuantity', kind: 'late', ms: 50 });
  // Not awaited on purpose: the change is still 50 ms from its answer when the order is pressed,
  // and the order has to wait for it.
  page.gifts.updateBaseProductQuantity(line, 2);
  await page.order.proceedToPay();
  expect([asha.cart[0]?.quantity, went.at(-1)?.[1]]).toEqual([2, 'PaymentPage']);
});

/** The shop refuses more of a gift. */
const askInVain = ({ gifts }: DeliveryDetailsModel, line: DAProductDetail) => {
  const reply = { status: 400, errorMessage: 'Only one is left.' };
  shop.faults.add({ operation: 'updateBaseProductQuantity', kind: 'fail', reply });
  return gifts.updateBaseProductQuantity(line, 2);
};

test('when the shop refuses what was changed right before the press, nothing is ordered until the next press', async () => {
  const { page, gift, went } = await openPage([cake, plant]);
  askInVain(page, gift().products[0] as DAProductDetail);
  await page.order.proceedToPay();
  // The toast has to be the shop's own reason, not a general one about the order.
  expect([went, sent('updateCartAndGetNext'), toast()]).toEqual([[], [], 'Only one is left.']);
  await page.order.proceedToPay();
  expect(went.at(-1)?.[1]).toBe('PaymentPage');
});

test.each<[string, (page: DeliveryDetailsModel, line: DAProductDetail) => unknown]>([
  ['changes the cart', ({ gifts }, line) => gifts.updateBaseProductQuantity(line, 2)],
  ['asks for more than there is', askInVain],
  ['opens a sheet', ({ people }) => people.changeCakeMessage(0, '')],
])('whoever %s right after the press is not done yet', async (_, act) => {
  const { page, gift, went } = await openPage([cake, plant]);
  // The late answer opens a gap between the request for the order and the step to the payment.
  // `until` makes sure that the shopper acts within that gap.
  shop.faults.add({ operation: 'updateCartAndGetNext', kind: 'late', ms: 50 });
  const ordering = page.order.proceedToPay();
  await until(() => sent('updateCartAndGetNext').length === 1);
  act(page, gift().products[0] as DAProductDetail);
  await ordering;
  // The shop has already received the order here; what must not happen is that the payment page
  // covers what the shopper has just begun.
  expect(went).toEqual([]);
});

test('the payment does not wait for the messages on the cakes; the next change does', async () => {
  const { page, gift, went } = await openPage([cake, plant]);
  // Keeps the messages on their way for as long as the test likes. If the payment waited for them,
  // the press below would never end.
  const letThrough = hold('setItemAttributeForOrderItem');
  await page.order.proceedToPay();
  expect(went.at(-1)?.[1]).toBe('PaymentPage');
  const change = page.gifts.updateBaseProductQuantity(gift().products[0] as DAProductDetail, 2);
  // Gives the change time to overtake the held messages, which it would do if it did not queue
  // behind them.
  await pause(50);
  letThrough();
  await change;
  // Within this test the name stands for the list of operations in the order in which the shop
  // received them, and hides the helper above.
  const sent = shop.sent.map(({ operation }) => operation);
  expect(sent.indexOf('updateBaseProductQuantity')).toBeGreaterThan(
    sent.indexOf('setItemAttributeForOrderItem'),
  );
});

// Names are filled in only when the card has neither: `{}` gives both lines, while "Amma" alone
// leaves the sender's line empty. With `dontShowSName` the receiver is still filled in, but the
// sender is not.
test.each([
  [{}, ['Dear Asha Rao', 'From Asha Rao']],
  [{ dontShowSName: 'Y' }, ['Dear Asha Rao', '']],
  [{ recipientname_card: 'Amma' }, ['Amma', '']],
  [{ sendername_card: 'Your Asha' }, ['', 'Your Asha']],
])('a card with a message and the names %j goes out as its editor shows it', async (names, expected) => {
  const { page, asha } = await openPage([cake]);
  Object.assign(asha.cart[0]?.fields ?? {}, { cardMsg: 'Happy birthday!', ...names });
  await page.getCartItem();
  await page.order.proceedToPay();
  const { recipientname_card, sendername_card } = asha.cart[0]?.fields ?? {};
  expect([recipientname_card, sendername_card]).toEqual(expected);
});

test('the form for the only address opens with the cart, never beneath a sheet and never late', async () => {
  const { page, shown, went } = await openPage([cake], { isAddressed: false });
  const forms = () => went.filter(([, screen]) => screen === 'UpdateAddressScreen').length;
  // Starts a reading whose sender is held back, and returns the function that lets it finish.
  // Between the two calls the cart can be there while the reading is still going on.
  const readAgain = () => {
    went.length = 0;
    const bringSender = hold('getCurrentSenderInfo');
    const reading = page.getCartDetails();
    return () => {
      bringSender();
      return reading;
    };
  };
  const finish = readAgain();
  // The sender is still held at this point, so the form can only have come with the cart. The
  // count after `finish` shows that it does not come a second time.
  await until(() => forms() === 1);
  await finish();
  expect(forms()).toBe(1);

  const before = shown().cart;
  const finishBeneath = readAgain();
  page.coupons.applyAndRemoveCoupon(true, '');
  // A reading puts a new cart object into the state, so a changed identity tells that the cart has
  // arrived beneath the sheet.
  await until(() => shown().cart !== before);
  // The sheet is gone before the reading ends. A form that had merely been put off would open now,
  // in the middle of something else.
  page.sheets.close('coupon');
  await finishBeneath();
  expect(forms()).toBe(0);
});

test('a slot that moves just before the order is shown first', async () => {
  const { page, went, asha } = await openPage([cake, plant]);
  // Changes the shop's record after the page has read it, so the page meets the moved slot only
  // when the order is pressed.
  Object.assign(asha.cart[1] ?? {}, { missedSlot: { start: '09:00:00', end: '11:00:00' } });
  await page.order.proceedToPay();
  expect([page.sheets.opened?.name, went]).toEqual(['movedSlots', []]);
  // From the open sheet the order goes on without a second `proceedToPay`, and the slot is not
  // shown again.
  await page.order.updateCartAndGetNext();
  expect(went.at(-1)?.[1]).toBe('PaymentPage');
});

test('one that has moved to hours that are over, too, is chosen anew', async () => {
  const { page, shown, asha } = await openPage([cake, plant]);
  Object.assign(asha.cart[1] ?? {}, { missedSlot: { start: '09:00:00', end: '11:00:00' } });
  await page.getCartItem();
  // The cake is item 1, since the plant before it has no add-ons. With 0 seconds left its slot is
  // over, and that outranks the sheet for moved slots: agreeing to such a slot would be of no use.
  page.cart.changeExpiryDetails({ nearToExpiry: true, expiryInSec: 0, cartItemIndex: 1 });
  await page.order.proceedToPay();
  expect([page.sheets.opened, shown().place]).toEqual([undefined, { cartIndex: 1, part: 'delivery' }]);
});

test('no order goes out without a sender because their details did not arrive', async () => {
  // Enough failures for the page's reading and for the attempt that the press makes itself.
  shop.faults.add({ operation: 'getCurrentSenderInfo', kind: 'fail', times: 99 });
  const { page, shown, went } = await openPage([cake]);
  await page.order.proceedToPay();
  // The number counts as unknown, not as missing, so the shopper is not asked to type it in.
  expect([shown().visibleMobileNumber, toast(), went]).toEqual([false, 'Please try after sometime', []]);
  shop.faults.clear();
  // No reading lies between the two presses, so it is the press that fetches the sender.
  await page.order.proceedToPay();
  expect([went.at(-1)?.[1], formOf('updateCartAndGetNext').sname]).toEqual(['PaymentPage', 'Asha Rao']);
});

test.each([
  [{ status: 400, errorMessage: 'The slot has passed.' }, 'The slot has passed.'],
  [{ status: 400 }, 'Please try after sometime'],
  // The shop has understood, but something else comes next.
  [{ status: 200, nextPage: 'deliveryaddress' }, undefined],
])('the shop answers the order with %j: the page stays', async (reply, text) => {
  const { page, went } = await openPage([cake, plant]);
  // The kind `fail` puts the given reply in place of the usual one, which may also be a 200, as in
  // the last row.
  shop.faults.add({ operation: 'updateCartAndGetNext', kind: 'fail', reply });
  await page.order.proceedToPay();
  expect([went, toast()]).toEqual([[], text]);
});

test('an offered add-on moves the numbers behind it without a new cart; one that is there already is counted by the shop', async () => {
  const [candle, other] = addons.map(({ id }) => id);
  const { page, gift, shown, asha } = await openPage([plant, { ...cake, addons: [candle ?? ''] }]);
  // Gives the position among the offered add-ons, which is what `updateQty` expects, and not the
  // number in the cart.
  const place = (id = '') => gift().filteredAddons.findIndex(({ productId }) => productId === id);
  // Emptied so that the check for `getCartItems` covers the two add-on changes and not the reading
  // that opened the page.
  shop.sent = [];
  await page.gifts.updateQty(0, place(other), 1, '');
  await page.gifts.updateQty(0, place(other), 2, 'add');
  expect(sent('getCartItems')).toEqual([]);
  // The cake is 0, the candle 1 and the new add-on 2, so the plant moves from 2 to 3. The page has
  // to count this itself, and both places that hold the number must agree.
  expect([gift(1).cartItemIndex, gift(1).products[0]?.cartItemIndex]).toEqual([3, 3]);
  expect(gift().addonsInfo).toMatchObject({ addonsIndex: 1, addonsQty: 2 });
  expect(formOf('updateAddonQuantity')).toMatchObject({ productId_quantity: `${other}_2`, qty: '2' });

  // The candle already has one piece in the cart, so asking for one more makes two.
  await page.gifts.updateQty(0, place(candle), 1, '');
  expect(gift().products.map(({ productId, quantity }) => [productId, quantity])).toEqual([
    [cake.productId, 1],
    [candle, 2],
    [other, 2],
  ]);
  await page.gifts.changeQuantityOfAddOn(0, 1, 5);
  // As a gift, it stands there with the price of all pieces.
  const price = (addons[0]?.price ?? 0) / 100;
  // The catalogue counts in hundredths, the page in rupees, and five pieces cost five times the
  // price of one.
  expect(gift().products[1]).toMatchObject({ quantity: 5, productPrice: 5 * price });
  // The arguments are the gift and the product within it. Product 0 is the gift itself, so the
  // whole gift goes; further down, product 1 is the candle alone.
  page.gifts.showDeleteDialog(1, 0);
  await page.gifts.deleteCartItem();
  expect([asha.cart.length, shown().cart?.productDetails.length]).toEqual([1, 1]);
  page.gifts.showDeleteDialog(0, 1);
  await page.gifts.deleteCartItem();
  const told = () => journal.of('engagement').at(-1)?.details;
  // The report may come after the removal has ended, so the test waits for it to appear.
  await until(() => told()?.[0] === 'Addon Removed');
  expect(told()).toMatchObject([{}, { addon_price: 5 * price }]);
});

test('of a chosen kind the add-on that is tapped is the one that comes', async () => {
  const { page, gift, asha } = await openPage([cake, plant]);
  const { orderItemSeqId } = gift();
  page.gifts.onPressCapsule('Cards', orderItemSeqId);
  const { filteredAddons, addons: all } = gift();
  // If the chosen kind left the list as long as before, a position in one list would be the same
  // in the other and the test would show nothing.
  expect(filteredAddons.length).toBeLessThan(all.length);
  // The last position of the short list. Looked up in the full list, it would put a different
  // add-on into the cart.
  await page.gifts.updateQty(0, filteredAddons.length - 1, 1, '');
  expect(asha.cart[0]?.addons).toMatchObject([{ productId: filteredAddons.at(-1)?.productId }]);
  expect(gift().filteredAddons.at(-1)?.productQty).toBe(1);
});

test('a removal that fails keeps the gifts; the last one leaves an empty cart', async () => {
  const { page, shown } = await openPage([cake]);
  // A fault without `times` is used up by one request, which is why the second attempt below
  // succeeds.
  shop.faults.add({ operation: 'deleteCartItem', kind: 'fail', reply: { status: 404 } });
  page.gifts.showDeleteDialog(0, 0);
  await page.gifts.deleteCartItem();
  expect([shown().cart?.productDetails.length, toast()]).toEqual([1, 'Please try after sometime']);
  page.gifts.showDeleteDialog(0, 0);
  await page.gifts.deleteCartItem();
  // An emptied cart is an empty list and not `undefined`. The model tells the two apart when it
  // chooses where to go on leaving.
  expect(shown().cart?.productDetails).toEqual([]);
});

test('more of a gift stays with whom it is for when the other phone has taken out the same one for somebody else', async () => {
  // Three equal cakes that differ in their place alone, so the product does not tell which one is
  // meant.
  const { page, gift, asha } = await openPage(
    ['560038', '110001', '400050'].map((place) => ({ ...cake, place })),
  );
  const second = gift(1).products[0] as DAProductDetail;
  // The cake in the middle had number 1 and now has 0. The change must follow it there, instead of
  // raising the one that has taken its old number.
  asha.cart.shift();
  await page.gifts.updateBaseProductQuantity(second, 2);
  expect(asha.cart.map(({ quantity }) => quantity)).toEqual([2, 1]);
});

test('a donation counts although the amounts cannot be read at once', async () => {
  const { page, shown } = await openPage([cake, plant]);
  const before = shown().cart?.cartAmountDetails.orderGrandTotal ?? 0;
  // The donation itself succeeds and only the reading after it fails, so the page adds the 10 to
  // the old total by itself.
  shop.faults.add({ operation: 'getCartItems', kind: 'fail', reply: { status: 404 } });
  await page.extras.addDonationAmount();
  expect(shown().cart?.cartAmountDetails).toMatchObject({ donationAmount: 10, orderGrandTotal: before + 10 });
  // With two failures the removal cannot be shown: the old amounts stay, still with the 10, and
  // the page is marked as failed.
  shop.faults.add({ operation: 'getCartItems', kind: 'fail', reply: { status: 404 }, times: 2 });
  await page.extras.removeDonationAmount();
  expect(shown()).toMatchObject({ hasFailed: true, cart: { cartAmountDetails: { donationAmount: 10 } } });
});

test('the time for today runs out while the page is open: the order waits for another slot', async () => {
  setTime('2027-05-12T15:50:00+05:30');
  const { page, shown, gift } = await openPage([{ ...cake, inDays: 0 }, plant]);
  const areExpired = () => [0, 1].map((index) => gift(index).deliveryDetails.expiredTime);
  // No gift has the number 7, so nothing may expire.
  page.cart.changeExpiryDetails({ nearToExpiry: true, expiryInSec: 0, cartItemIndex: 7 });
  expect(areExpired()).toEqual([false, false]);

  // The countdown knows the number that the cake had when it began; an add-on of the plant has moved it.
  await page.getCartItem();
  await page.gifts.updateQty(0, 0, 1, '');
  // The add-on has moved the cake from item 1 to item 2, while the countdown still names 1. The
  // cake has to expire all the same, and not the plant. The index in `place` counts gifts, so it
  // is still 1.
  page.cart.changeExpiryDetails({ ...shown().cart?.cartExpiryDetails, expiryInSec: 0 });
  expect([areExpired(), shown().place]).toEqual([[false, true], { cartIndex: 1, part: 'delivery' }]);
  await page.order.proceedToPay();
  expect(sent('updateCartAndGetNext')).toEqual([]);
});

test('a login that has run out is asked for on the page; without one there is nothing to stay for', async () => {
  const { page, shown, went } = await openPage([cake, plant]);
  // Enough refusals to outlast repeated requests, so a new attempt does not hide the lost login.
  const loseLogin = () =>
    shop.faults.add({ operation: 'getCartItems', kind: 'fail', reply: { status: 401 }, times: 9 });
  await Preferences.setItem(Preferences.IS_LOGIN, 'false');
  loseLogin();
  await page.order.proceedToPay();
  // The gifts stay beneath the login, and no toast speaks of an error.
  expect([shown().showLogin, toast(), shown().cart?.productDetails.length]).toEqual([true, undefined, 2]);
  page.closeLogin();
  expect([shown().showLogin, went]).toEqual([false, []]);

  // Without a cart its length is `undefined` and not 0, so closing the login leads back to where
  // the shopper came from, and not to the home page.
  page.store.setState({ cart: undefined });
  await page.getCartItem();
  page.closeLogin();
  expect(went).toEqual([['goBack']]);
});

test('somebody without a city lives where the first gift goes, as long as the shop says so', async () => {
  const asha = shop.asha();
  const { addresses } = asha;
  const { shown } = await openPage([plant, cake]);
  expect(shown().senderDetails.senderCity).toBe(addresses[0]?.city);
  Object.assign(asha, { addresses: [] });
  const without = await openPage([plant, cake], { isAddressed: false });
  // Put back before the check, so that a failure here does not leave the following tests without
  // addresses.
  Object.assign(asha, { addresses });
  // The last wish stands first, so it is the cake's place that counts, not that of the plant.
  expect(without.shown().senderDetails.senderCity).toBe('Bengaluru, IND');
});

test('a changed sender stays changed, also when the shopper goes back to the cart, until the order brings it', async () => {
  const first = await openPage([cake]);
  await first.page.people.showSenderPopUp();
  // The pop-up hands its result back through a function among its route parameters, so the test
  // calls that function in place of the pop-up.
  const [, , params] = first.went.at(-1) ?? [];
  const { updateSenderDetails } = params as SendersInfoPopUpParams;
  const { senderInfo, senderDetails } = first.shown();
  updateSenderDetails(senderInfo, { ...senderDetails, senderName: 'Asha and Ravi' });

  // `openPage` has wiped the sender from the shop's record, so the changed name can only have been
  // kept on this side.
  const again = await openPage([cake]);
  expect(again.shown().senderDetails.senderName).toBe('Asha and Ravi');

  // A login that runs out is no farewell.
  shop.faults.add({ operation: 'getCartItems', kind: 'fail', reply: { status: 401 }, times: 9 });
  await again.page.getCartItem();
  expect(again.shown().showLogin).toBe(true);
  shop.faults.clear();
  // The same shopper logs in again, which must not count as a change of shopper that would drop
  // what was typed.
  await shop.logInAsha();
  await again.page.getCartDetails();
  expect(again.shown().senderDetails.senderName).toBe('Asha and Ravi');
  await again.page.order.proceedToPay();
  expect(again.asha.sender?.senderName).toBe('Asha and Ravi');
  // The order has used up the kept sender, so the page shows again what the shop knows.
  expect((await openPage([cake])).shown().senderDetails.senderName).toBe('Asha Rao');
});

test('so does one that is changed while the shop is still asked where they live', async () => {
  const asha = shop.asha();
  const { addresses } = asha;
  Object.assign(asha, { addresses: [] });
  const { page, shown } = await openPage([plant, cake], { isAddressed: false });
  const { senderInfo, senderDetails } = shown();
  shop.sent = [];
  // The shop is asked for the city only when no address gives one, and the late answer leaves time
  // to change the sender in between.
  shop.faults.add({ operation: 'getSystemProperty', kind: 'late', ms: 50 });
  const reading = page.getCartDetails();
  await until(() => sent('getSystemProperty').length > 0);
  page.people.saveMobileNumber(senderInfo, { ...senderDetails, primaryContactNumber: '9876512345' });
  await reading;
  expect(shown().senderDetails.primaryContactNumber).toBe('9876512345');
  Object.assign(asha, { addresses });
  // The unsent sender is kept per shopper and outlives the page, so without this the next test
  // would start with the changed number.
  unsentSender.drop(asha.email);
});

test('what a carry bag is opens over nothing that was opened meanwhile', async () => {
  const { page } = await openPage([cake, plant]);
  shop.faults.add({ operation: 'getJsonFromContentId', kind: 'late', ms: 50 });
  const asking = page.extras.getCarryBagMessage();
  // The coupon sheet opens while the text about the bag is still on its way. The late answer must
  // not replace it.
  page.coupons.applyAndRemoveCoupon(true, '');
  await asking;
  expect(page.sheets.opened?.name).toBe('coupon');
  page.sheets.close('coupon');
  await page.extras.getCarryBagMessage();
  expect(page.sheets.opened?.name).toBe('carryBag');
});

test('back asks before savings are given up, and tells the cart about store credit', async () => {
  const updateVLRCash = jest.fn();
  const makeApiCallGiftList = jest.fn();
  const { page, went, asha } = await openPage([cake, plant], {
    params: { updateVLRCash, makeApiCallGiftList, VLRCashView: true },
  });
  // Each gift now costs 100 rupees less than its list price. These savings are what makes the page
  // ask before leaving.
  for (const line of asha.cart) line.listPrice = line.price + 100_00;
  await page.getCartItem();
  page.back();
  expect([page.sheets.opened?.name, went]).toEqual(['leave', []]);
  page.back();
  expect([page.sheets.opened, went]).toEqual([undefined, [['goBack']]]);
  // This opens the question again, as the savings are still there, and `goBack` then answers it.
  // Only `back` calls for the gift list, so its count stays at 1 while the page is left a second
  // time.
  page.back();
  page.goBack();
  expect([went.length, makeApiCallGiftList.mock.calls.length]).toEqual([2, 1]);

  for (const line of asha.cart) line.listPrice = line.price;
  await page.getCartItem();
  page.back();
  expect([went.length, makeApiCallGiftList.mock.calls.length]).toEqual([3, 2]);
  // The cart hears about store credit when the page closes, not each time it is left: three
  // departures, one call.
  page.close();
  expect(updateVLRCash.mock.calls).toEqual([[page.store.getState().VLRCashView]]);
});

// The columns are the switch, the choice handed over, the usual setting and the result. The switch
// outranks both others, and a given `false` outranks a usual "Y"; the usual setting counts only
// where nothing was given.
test.each([
  [true, true, 'N', true],
  [true, undefined, 'Y', true],
  [true, false, 'Y', false],
  [false, true, 'Y', false],
])('store credit starts as it was (switch %s, given %s, usual %s)', async (isThere, given, usual, isOn) => {
  const { vlrcashswitch, vlrWalletSelected } = FeatureControl;
  FeatureControl.change({ vlrcashswitch: isThere, vlrWalletSelected: usual });
  const { shown } = await openPage([cake, plant], { params: { VLRCashView: given } });
  expect(shown().VLRCashView).toBe(isOn);
  // The switches belong to the whole app, so later tests would otherwise start with the ones from
  // this row.
  FeatureControl.change({ vlrcashswitch, vlrWalletSelected });
});

test('nor does it start beside the coupon of a bank when its rules come late', async () => {
  const { vlrcashswitch, vlrWalletSelected } = FeatureControl;
  FeatureControl.change({ vlrcashswitch: false, vlrWalletSelected: '' });
  const { page, shown, asha } = await openPage([cake, plant]);
  // This coupon does not go with store credit. When the switch is turned on below, the page has to
  // look at the coupon it holds by then.
  asha.couponCode = 'BANK15';
  await page.getCartItem();
  FeatureControl.change({ vlrcashswitch: true, vlrWalletSelected: 'Y' });
  expect(shown().VLRCashView).toBe(false);
  FeatureControl.change({ vlrcashswitch, vlrWalletSelected });
});
