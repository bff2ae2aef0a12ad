/*
 * Tests the cart from its parsers and sums up to the whole model, which runs against a test shop
 * with a clock that can be set and faults that can be queued for an operation. Tests of the model
 * start with openCart, act on the model, and then look at its store, the shop's own cart or the
 * recorded navigation. Work that goes on in the background is awaited by polling. Shop, store and
 * feature switches are shared by the tests, so openCart logs in and refills the cart, and tests
 * that change switches put them back.
 */
import { AppState } from 'react-native';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { deviceNow } from '@/base/clockTime';
import { giftKey } from '@/base/giftKey';
import type { MainRoutes } from '@/base/navigation';
import { pause } from '@/base/pause';
import { payments } from '@/base/payments';
import type { LoginScreenParams } from '@/base/routes/loginAndPlace';
import { runValues } from '@/base/runValues';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import { FeatureControl } from '@/config/featureControl';
import { GiftDrafts } from '@/store/drafts';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { type CartWish, fillCart } from '../../../scripts/fillCart';
import { setTime } from '../../../scripts/testClock';
import { testNavigation } from '../../../scripts/testNavigation';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { CartDetailsParser } from './cartDetailsParser';
import { CartModel } from './cartModel';
import { addRupees, calculateVLRcash, wholeRupees } from './costs/amounts';
import { arrivalText } from './deliveryTexts';
import { MyOrderParser } from './myOrderParser';

/**
 * A Wednesday in India. The expected dates count from here: the cake, one day on, is due on 13
 * May, and the plant, four days on, on 16 May.
 */
const MORNING = '2027-05-12T10:30:00+05:30';
const shop = testShop(MORNING);

const cake: CartWish = {
  productId: known.cakeOfThreeChoices,
  place: '560038',
  placeName: 'Indiranagar',
  inDays: 1,
};
const plant: CartWish = {
  productId: known.plantByCourier,
  place: '110001',
  placeName: 'New Delhi',
  inDays: 4,
};

const openCart = async (...wishes: CartWish[]) => {
  await shop.logInAsha();
  // The shop outlives each test, so what an earlier one left in the cart has to go before the
  // wishes are filled in.
  shop.asha().cart = [];
  fillCart(shop, shop.asha(), wishes);
  const { navigation, went } = testNavigation();
  const cart = new CartModel({ fromScreen: 'home' }, navigation);
  // Noted before the first read, so that afterEach closes the model even when the test fails
  // later.
  open.push(cart);
  cart.focus();
  await cart.makeApiCallGiftList();
  // Both helpers read the state at the moment of the call; a value kept from before an action
  // would show the old cart.
  const shown = () => cart.store.getState();
  const line = (group = 0, place = 0) => {
    const item = shown().cart?.cartItems[group]?.items[place];
    if (!item) throw new Error('There is no such line.');
    return item;
  };
  return { cart, shown, line, went, navigation };
};
const open: CartModel[] = [];
afterEach(() => {
  hideToast();
  // Taking the models out with splice empties the list, so none is closed a second time after the
  // next test.
  for (const cart of open.splice(0)) {
    cart.blur();
    cart.close();
  }
  setTime(MORNING);
});

/**
 * Has no limit of its own: a condition that never comes true ends in Jest's timeout. It checks
 * before it waits, so something left from an earlier step would satisfy it at once.
 */
const until = async (isSo: () => boolean): Promise<void> => {
  while (!isSo()) await pause(5);
};

const toast = () => toastLayer.getState().toast?.text1;

test('the flat list becomes groups: each gift with what follows it, numbered throughout', () => {
  const gift = { addon: 'N', productId: 'CAKE', pincode: '560038', deliveryDate: 'Fri, Dec 18' };
  // Shared by the whole program, so it is put to false first; the true at the end then proves that
  // the parser set it.
  runValues.isShipTimeSlotChanged = false;
  const { cartItems, shipChangedProductIs } = CartDetailsParser.parseCartDetails([
    { addon: 'Y', productId: 'LOST' },
    { ...gift, shippingDetails: { shippingPrice: 149.5 }, timeSlotChangeMsg: 'moved' },
    { addon: 'Y', productId: 'CANDLE', productImage: 'candle.jpg', quantity: '2' },
    'damaged',
    { ...gift, productId: 'ROSE', deliveryDate: undefined, deliveryDateToShow: '' },
  ]);
  // An add-on with no gift before it gets a group of its own. The damaged entry is dropped but
  // keeps its number, which is why ROSE has 4 and not 3.
  expect(cartItems.map(({ items }) => items.map(({ index, productId }) => [index, productId]))).toEqual([
    [[0, 'LOST']],
    [
      [1, 'CAKE'],
      [2, 'CANDLE'],
    ],
    [[4, 'ROSE']],
  ]);
  // The shipping price of 149.5 is cut to 149, and the quantity '2' becomes a number.
  expect(cartItems[1]).toMatchObject({
    shippingPrice: 149,
    isDateAvailable: true,
    items: [{}, { quantity: 2 }],
  });
  expect(cartItems[2]).toMatchObject({ shippingPrice: 0, isDateAvailable: false, pincode: '560038' });
  expect([shipChangedProductIs, runValues.isShipTimeSlotChanged]).toEqual([['CAKE'], true]);
  expect(CartDetailsParser.parseCartDetails(undefined).cartItems).toEqual([]);
});

test('of the orders only those that can still be paid are left, one entry for each product', () => {
  const part = {
    orderId: '1',
    subOrderStatus: 'Waiting',
    productList: [{ productId: 'A' }, { productId: 'B' }],
  };
  // The second order waits but is listed as expired, and the third is delivered. The third shares
  // its id with the first, so it must be the status that keeps it out. The first gives two
  // entries, the second of them marked as an add-on.
  const subOrdersList = [part, { ...part, orderId: '2' }, { ...part, subOrderStatus: 'Delivered' }];
  const found = MyOrderParser.parseMyOrders({ subOrdersList, expiredOrders: ['2'] });
  expect(found.map(({ orderId, productId, isAddon }) => [orderId, productId, isAddon])).toEqual([
    ['1', 'A', 'N'],
    ['1', 'B', 'Y'],
  ]);
});

// The expected values are what is left to pay, the credit used and the credit that remains. In the
// second row 200 of 500 may be used on 900, which leaves 700 to pay and 300 in credit; in the
// first the total caps it at 900 of 1200.
test.each([
  [900, true, 1200, 1000, [0, 900, 300]],
  [900, true, 500, 200, [700, 200, 300]],
  [900, true, 0, 0, [900, 0, 0]],
  [900, false, 500, 200, [900, 0, 500]],
  // In binary fractions 499.99999999999994 would be left, and one rupee too little asked for.
  [600.3, true, 100.3, 100.3, [500, 100.3, 0]],
])('of ₹%s store credit (%s; %s, usable %s) leaves %j', (total, isOn, balance, usableBalance, expected) => {
  const split = calculateVLRcash(total, isOn, { balance, usableBalance });
  expect([split.totalAmount, split.usedAmount, split.availableBal]).toEqual(expected);
  // Whatever the split, both parts must add up to the total in whole rupees: 500 and 100.3 make
  // 600.3, and so 600.
  expect(wholeRupees(addRupees(split.totalAmount, split.usedAmount))).toBe(Math.floor(total));
});

// The dates come without a year and the hours in two notations, or not at all; the text is to be
// the same in style for each.
test.each([
  ['Thu, May 13', '13:00:00-17:00:00', 'Tomorrow, 01:00 pm - 05:00 pm'],
  ['Wed, May 12', '', 'Today'],
  // Next year's, so that no day of this one fits.
  ['Sat, Jan 1', '09:00 - 13:00 Hrs', 'Sat, Jan 1, 09:00 am - 01:00 pm'],
])('a group for %s, "%s", arrives %s', (deliveryDate, deliveryTime, text) => {
  const group = { items: [], shippingPrice: 0, isDateAvailable: true, deliveryDate, deliveryTime };
  expect(arrivalText(group, deviceNow())).toBe(text);
});

test('a cart that cannot be read offers another try; one that is there stays, and says that it may be old', async () => {
  // The four failures are used up by the time openCart returns, so the read that follows succeeds.
  shop.faults.add({ operation: 'viewCart', kind: 'fail', times: 4 });
  const { cart, shown } = await openCart(cake);
  expect(shown().hasFailed && !shown().cart).toBe(true);
  await cart.makeApiCallGiftList();
  expect(shown()).toMatchObject({ hasFailed: false, cart: { cartItems: [{}] } });
  // This reply has status 200 but no data: it must count as a failure and still leave the earlier
  // cart in place.
  shop.faults.add({ operation: 'viewCart', kind: 'fail', reply: { status: 200 } });
  await cart.makeApiCallGiftList();
  expect(shown()).toMatchObject({ hasFailed: true, cart: { cartItems: [{}] } });
});

test('what the shop refuses is told in its words, and the cart stays', async () => {
  const { cart, shown, line } = await openCart(cake);
  shop.faults.add({
    operation: 'updateBaseProductQuantity',
    kind: 'fail',
    reply: { status: 400, errorMessage: 'Only one is left.' },
  });
  await cart.updateBaseProductQuantity(line(), 2);
  // The line is fetched again after the refusal, so the 1 is the model's current quantity and not
  // that of an old object.
  expect([toast(), line().quantity, shown().cart?.cartItems.length]).toEqual(['Only one is left.', 1, 1]);
});

test('a changed quantity shows on the icon of the cart, too', async () => {
  const { cart, line } = await openCart(cake);
  await cart.updateBaseProductQuantity(line(), 3);
  // The count arrives in the background, after the update itself has resolved.
  await until(() => store.getState().cartCount.count === 3);
  // Another phone has taken two of them out.
  Object.assign(shop.asha().cart[0] ?? {}, { quantity: 1 });
  await cart.makeApiCallGiftList();
  await until(() => store.getState().cartCount.count === 1);
});

test('another day: by hand as chosen, by courier with the hours of that day', async () => {
  // The last wish stands in front, so group 0 is the cake and group 1 the plant.
  const { cart, shown, went } = await openCart(plant, cake);
  const openCalendar = async (index: number) => {
    cart.dates.changeDeliveryDate(index);
    await until(() => went.length > 0);
    // Taking the entry out leaves the record empty, so the next call waits for a new page and does
    // not find this one.
    const [, screen, params] = went.pop() ?? [];
    expect(screen).toBe('DaCalenderView');
    return params as MainRoutes['DaCalenderView'];
  };
  const toCake = await openCalendar(0);
  expect(toCake.data).toMatchObject({
    selectedDate: '2027-05-13',
    isCourier: false,
    countryGeoId: 'india',
    productDetails: { quantity: 1, hasAddon: false },
  });
  const choice = {
    selectedDate: '15-05-2027',
    shippingMethodKey: 'FIXED_TIME',
    shippingMethodName: 'Fixed Time Delivery',
    shippingPrice: 99,
    selectedTimeSlotId: '23',
    selectedTimeSlot: '14:00 - 15:00',
    productPrimaryCategoryId: 'CAKE',
    multiOrderDateRange: [],
  };
  // The cart is read again all the same.
  shop.faults.add({ operation: 'getDeliveryDateAndGeoPrice', kind: 'hang' });
  toCake.returnData(choice, undefined);
  await until(() => toast() !== undefined);
  expect(toast()).toBe('Date & time slot successfully selected');
  // The new 99 for the cake and 49 for the plant make 148, although the request for delivery
  // prices never gets an answer.
  expect(shown().cart).toMatchObject({
    cartPrice: { totalShipping: 148 },
    cartItems: [{ shippingPrice: 99 }, {}],
  });

  const toPlant = await openCalendar(1);
  // The shopper taps one day, then another; the first answer is late.
  shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'late', ms: 60 });
  hideToast();
  toPlant.returnData({ selectedDate: '18-05-2027' }, 'COURIER');
  toPlant.returnData({ selectedDate: '19-05-2027' }, 'COURIER');
  await until(() => toast() !== undefined && !shown().showLoader);
  // Longer than the 60 ms of delay, so the first answer has arrived by now and would have put the
  // 18th back if it still counted.
  await pause(100);
  expect(shop.asha().cart.map(({ booking }) => [booking?.day, booking?.methodId])).toEqual([
    ['15-05-2027', 'FIXED_TIME'],
    ['19-05-2027', 'COURIER'],
  ]);

  // The earlier toast has to go first, or the wait below would end at once on the old text.
  hideToast();
  shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'fail', times: 4 });
  toPlant.returnData({ selectedDate: '20-05-2027' }, 'COURIER');
  await until(() => toast() !== undefined);
  expect(toast()).toBe('Please try after sometime');
});

test('a slot abroad is read on the 24-hour clock also before the cart has been read again', async () => {
  const { cart, shown } = await openCart(cake);
  const seen = { cart: shown().cart ?? { cartItems: [], cartPrice: {}, data: {} }, index: 0 };
  shop.faults.add({ operation: 'viewCart', kind: 'late', ms: 1 });
  shop.faults.add({ operation: 'viewCart', kind: 'fail', times: 4 });
  // The last argument is the place in timeSlotsList: 1 picks the slot from 13:00 to 17:00, not the
  // empty one before it.
  await cart.dates.takeFromAbroad(
    seen,
    {
      selectedDate: '14-05-2027',
      intlShipping: {
        shippingMethodId: 'STANDARD',
        price: 0,
        timeSlotsList: [{}, { timeSlotId: '12', startTime: '13:00:00', endTime: '17:00:00' }],
      },
    },
    1,
  );
  const [group] = shown().cart?.cartItems ?? [];
  expect(group && arrivalText(group, deviceNow())).toBe('14th May, 01:00 pm - 05:00 pm');
});

test('a coupon that cannot be combined with store credit switches it off', async () => {
  const wasAllowed = FeatureControl.vlrcashwithgiftcoupon;
  Object.assign(FeatureControl, { vlrcashwithgiftcoupon: false });
  const { cart, shown } = await openCart(cake);
  cart.handleVLRWallets(true);
  await cart.makeApiCallGiftList();
  // Shows that credit was on, so that the false further down can only come from the discounted
  // cart.
  expect(shown().VLRCashView).toBe(true);
  shop.faults.add({
    operation: 'viewCart',
    kind: 'fail',
    reply: { status: 200, data: { discount: -50, items: [{ addon: 'N' }] } },
  });
  await cart.makeApiCallGiftList();
  expect(shown().VLRCashView).toBe(false);
  Object.assign(FeatureControl, { vlrcashwithgiftcoupon: wasAllowed });
});

// BANK15 keeps credit off even where coupons may be combined with it; for SAVE10 the switch
// decides.
test.each([
  ['BANK15', true, false],
  ['SAVE10', false, false],
  ['SAVE10', true, true],
])(
  'beside %s (others go with credit: %s) credit is %s, also when its rules come after the cart',
  async (code, mayCombine, isOn) => {
    const { vlrcashswitch, vlrcashwithgiftcoupon, vlrWalletSelected } = FeatureControl;
    FeatureControl.change({ vlrcashswitch: false, vlrcashwithgiftcoupon: true, vlrWalletSelected: '' });
    const { cart, shown } = await openCart(cake);
    shop.asha().couponCode = code;
    await cart.makeApiCallGiftList();
    // The kind of coupon is unknown until this is set. Changing the switches only afterwards makes
    // the rules arrive later than the cart, which is the order under test.
    await until(() => shown().isBankCoupon !== undefined);
    FeatureControl.change({
      vlrcashswitch: true,
      vlrcashwithgiftcoupon: mayCombine,
      vlrWalletSelected: 'Y',
    });
    expect(shown().VLRCashView).toBe(isOn);
    // On the delivery page the shopper gives the coupon up for it.
    shop.asha().couponCode = '';
    cart.handleVLRWallets(true);
    await cart.makeApiCallGiftList();
    expect(shown().VLRCashView).toBe(true);
    FeatureControl.change({ vlrcashswitch, vlrcashwithgiftcoupon, vlrWalletSelected });
  },
);

test('a guest logs in on the way to the delivery details', async () => {
  const { cart, went } = await openCart(cake);
  // Has to follow openCart, which logs the shopper in.
  store.dispatch(UserAction.setLoginStatus(false));
  await cart.makeApiCallGiftList();
  cart.onClickContinue();
  const [, screen, params] = went.at(-1) ?? [];
  expect(screen).toBe('LoginScreen');
  // Nobody needs its answer.
  shop.faults.add({ operation: 'updateCartAndGetNext', kind: 'hang' });
  // Calls what the cart handed to the login page, in place of a real login. The next page must
  // open although the request behind it hangs.
  (params as LoginScreenParams).updateCartAndGetNext?.();
  await until(() => went.length > 1);
  expect(went.at(-1)).toMatchObject(['navigate', 'DeliveryAddress', { fromScreen: 'CART' }]);
});

test('what was typed for a gift goes with it, also when it is ordered anew', async () => {
  const cards = new GiftDrafts<string>();
  // The numbers follow the order of the wishes: the cake has 00001 and the plant 00002.
  const keys = [cake, plant].map(({ productId }, index) =>
    giftKey({ orderItemSeqId: `0000${index + 1}`, productId }),
  );
  for (const key of keys) cards.keep(key, 'typed');
  const { cart, shown } = await openCart(cake, plant);
  const [group] = shown().cart?.cartItems ?? [];
  // Cleared after the cart has opened, so that only reports caused by the removal are counted.
  const tell = jest.spyOn(CDPAnalyticsTracker, 'cdp_cartDetail').mockClear();
  // Group 0 is the plant, the last wish. Naming the line and taking it out are two steps, and the
  // plant's draft must be gone after the second while the cake's stays.
  if (group?.items[0]) cart.onDelete(group.items[0], group);
  await cart.removeLine();
  expect(keys.map((key) => cards.find(key))).toEqual(['typed', undefined]);
  // Leaves time for a surplus report to show up before the count is checked.
  await pause(20);
  expect(tell).toHaveBeenCalledTimes(1);
});

test('a guest who gave the login up leaves the cart with one step back', async () => {
  const { cart, went } = await openCart(cake);
  store.dispatch(UserAction.setLoginStatus(false));
  await cart.makeApiCallGiftList();
  cart.onClickContinue();
  cart.back();
  // The one goBack must take the shopper off the cart, and the login value has to be 0 again so
  // that it does not steer a later page.
  expect(went.map(([way]) => way)).toEqual(['navigate', 'goBack']);
  expect(store.getState().login.toValue).toBe(0);
});

test('it gets too late for today while the cart is open: the gift says so', async () => {
  // 700 ms before four in the afternoon: the gift is still in time when the cart opens, and the
  // hour passes while the test waits.
  setTime('2027-05-12T15:59:59.300+05:30');
  const { shown } = await openCart({ ...cake, inDays: 0 });
  expect(shown().expiredItem).toBeUndefined();
  await until(() => shown().expiredItem !== undefined);
  // The entry names the line by its index and product id, and the gift itself stays in the cart.
  expect(shown()).toMatchObject({ expiredItem: `0 ${known.cakeOfThreeChoices}`, cart: { cartItems: [{}] } });
});

test('a minute after midnight in India the cart in front is read again, but not beside a payment', async () => {
  // Has to be in place before the cart opens, because reads calls the listeners that are
  // registered from here on.
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  setTime('2027-05-12T23:30:00+05:30');
  await openCart(cake);
  // Moves the clock, plays the app's return to the front and counts the cart reads that this sets
  // off within 50 ms.
  const reads = async (time: string): Promise<number> => {
    setTime(time);
    shop.sent = [];
    for (const [, hear] of listen.mock.calls) hear('active');
    await pause(50);
    return shop.sent.filter(({ operation }) => operation === 'viewCart').length;
  };
  expect(await reads('2027-05-12T23:59:59+05:30')).toBe(0);
  // The new day has begun, but its first minute has not passed, so nothing is read yet.
  expect(await reads('2027-05-13T00:00:30+05:30')).toBe(0);
  // At 00:01 the read is due but held back by the payment. It is not lost: once the payment ends
  // it comes at 00:02, and then not again that day.
  const end = payments.begin();
  expect(await reads('2027-05-13T00:01:00+05:30')).toBe(0);
  end();
  expect(await reads('2027-05-13T00:02:00+05:30')).toBe(1);
  expect(await reads('2027-05-13T20:00:00+05:30')).toBe(0);
});

test('an order that was paid meanwhile is gone when the cart is found empty again', async () => {
  const waiting = (...orderIds: string[]) => ({
    status: 200,
    data: {
      completeSize: 11,
      subOrdersList: orderIds.map((orderId) => ({ orderId, subOrderStatus: 'Waiting', productList: [{}] })),
    },
  });
  const found = () => shown().subOrders.map(({ orderId }) => orderId);
  const settled = () => until(() => shown().isOrderFetched);
  // Each call queues one reply, so the order of the calls decides which read gets which orders.
  const answer = (...orderIds: string[]) =>
    shop.faults.add({ operation: 'getMySubOrders', kind: 'fail', reply: waiting(...orderIds) });

  answer('1', '2');
  answer('3');
  const { cart, shown, went, navigation } = await openCart();
  await settled();
  await cart.unpaid.fetchPNCOrders();
  // The first reply came with the opening and the second with the further fetch, which adds to the
  // list.
  expect(found()).toEqual(['1', '2', '3']);
  answer('2');
  await cart.makeApiCallGiftList();
  await settled();
  // A new read of the empty cart starts the list afresh, so 1 and 3 are gone and not merely joined
  // by 2.
  expect(found()).toEqual(['2']);

  // Kept as an object, so it can be submitted again below after the list has moved on to order 4.
  const [order] = shown().subOrders;
  const refusal = { status: 400, errorMessage: 'This order is paid already.' };
  shop.faults.add({ operation: 'getRetryOrderInfo', kind: 'fail', reply: refusal });
  answer('4');
  if (order) cart.unpaid.onSubmitClick(order);
  // The refusal makes the model read the orders again, which is what brings in the queued order 4.
  await until(() => found()[0] === '4');

  const retry = { isValidRetry: true, orderId: '2R', amount: 599 };
  shop.faults.add({ operation: 'getRetryOrderInfo', kind: 'fail', reply: { status: 200, data: retry } });
  if (order) cart.unpaid.onSubmitClick(order);
  await until(() => went.length > 0);
  // The payment keeps the first order's id and carries the new one beside it as retryOrderId; the
  // amount of the retry becomes the total.
  expect(went[0]).toMatchObject(['push', 'PaymentPage', { orderId: '2', retryOrderId: '2R', total: 599 }]);

  // What store credit pays there is settled for that order.
  Object.assign(navigation, { isFocused: () => false });
  // Emptied so that the check sees only what this read sends while the page is not in front.
  shop.sent = [];
  await cart.makeApiCallGiftList();
  await pause(20);
  expect(shop.sent.map(({ operation }) => operation)).not.toContain('gwb');
});
