/*
 * Takes gifts through the whole shop over HTTP: cart, coupon, delivery slots, payment, tracking
 * and invoice. One shop serves all tests, but before each of them its visitors are cleared, the
 * clock is set to 10:00 on 1 March 2027, and the session is dropped. `ask` and `post` send the
 * shared `session` and take over the one that a reply names, so requests have to be awaited one
 * after another. To let hours pass, a test sets the clock; to pay, it charges the gateway directly
 * and then, where that matters, reports the payment to the shop.
 */
import { known, orderedName } from './catalogue';
import { bookedOutPincode } from './delivery';
import { type Shop, startShop } from './server';

/** A clock in India on the first days of March 2027. */
const march = (day: number, time: string): number => Date.parse(`2027-03-0${day}T${time}:00+05:30`);

let shop: Shop;
let session: string;

beforeAll(async () => {
  shop = await startShop();
});
beforeEach(() => {
  shop.visitors.clear();
  shop.clock.set(march(1, '10:00'));
  session = '';
});
afterAll(() => shop.close());

const ask = async (operation: string, form = '', method = 'GET') => {
  const isPost = method === 'POST';
  // The same `form` text serves both ways: behind the address for a GET, as the body for a POST.
  const reply = await fetch(`${shop.origin}/api/v1.3/${operation}${isPost ? '' : `?${form}`}`, {
    method,
    headers: {
      Cookie: `JSESSIONID=${session}`,
      ...(isPost ? { 'Content-Type': 'application/x-www-form-urlencoded' } : {}),
    },
    body: isPost ? form : undefined,
  });
  const body = await reply.json();
  // A reply without a session id, or with an empty one, leaves the current session in place.
  session = body.JSESSIONID || session;
  return body;
};
const post = (operation: string, form = '') => ask(operation, form, 'POST');

/**
 * Logs in within the current session, so what a guest has put in the cart comes along. A test that
 * wants a fresh visitor empties `session` first.
 */
const logIn = async () => {
  await post('sendOTP', 'USERNAME=asha.rao@example.com');
  await post('validateCustomerOTP', 'USERNAME=asha.rao@example.com&OTP=1234');
};

const cake = `${known.cakeOfThreeChoices}A`;
/**
 * The pincode and the id of a saved address that lies there. The two belong together: a test
 * further down shows that this address is refused for another pincode.
 */
const home = 'pinCode=560038&contactMechId=20011';
/**
 * Takes days of one digit only, as the zero is written in front: day 3 becomes "03-03-2027".
 */
const onMarch = (day: number, methodId: string, slotId: string) =>
  `itemDesiredDeliveryDate=0${day}-03-2027&shippingMethodId=${methodId}&timeSlotId=${slotId}`;

test('a cart adds up', async () => {
  const amounts = async () => {
    const { subTotal, totalShipping, discount, total } = (await ask('viewCart')).data;
    return [subTotal, totalShipping, discount, total];
  };
  // Each step works on the cart that the one before has left. The amounts are goods, shipping,
  // discount and total; the discount is a tenth of the goods without shipping, so 1796 + 99 -
  // 179.6 = 1715.4. In the last step the cake is at index 1, because the macarons stand before it,
  // and its shipping of 99 goes with it.
  const steps: [step: string, work: () => Promise<unknown>, amounts: number[]][] = [
    [
      'a cake for a fixed time, with a card',
      () =>
        post(
          'addToCart',
          `add_product_id=${cake}&${home}&${onMarch(3, 'FIXED_TIME', '22')}&addonProductId=ADDN201_1`,
        ),
      [598, 99, 0, 697],
    ],
    [
      'macarons, which go before the cake',
      () => post('addToCart', `product_id=${known.withoutRatings}&${home}&${onMarch(3, 'STANDARD', '11')}`),
      [1297, 99, 0, 1396],
    ],
    [
      'a second cake',
      () => post('updateBaseProductQuantity', `productId_quantity=${cake}_2_1`),
      [1796, 99, 0, 1895],
    ],
    ['a tenth off', () => ask('applyCouponCode', 'productPromoCodeId=SAVE10'), [1796, 99, -179.6, 1715.4]],
    [
      'no cake, and so no card',
      () => ask('deleteCartItem', 'pageType=view_cart&DELETE_1'),
      [699, 0, -69.9, 629.1],
    ],
  ];
  for (const [step, work, expected] of steps) {
    await work();
    // The name of the step stands on both sides so that a failure tells where the sums went wrong.
    expect([step, await amounts()]).toEqual([step, expected]);
  }
});

test('an order is made once, and reaches its receiver while one watches', async () => {
  await logIn();
  const mug = `product_id=${known.mugWithOnePhoto}&${home}&${onMarch(4, 'COURIER', '51')}`;
  await post('addToCart', mug);
  await ask('applyCouponCode', 'productPromoCodeId=THANKS100');
  // The wallet pays all that is left after the coupon, so the order is confirmed without any
  // charge at a gateway.
  const order = () => post('createOrder', 'checkOutPaymentId=EXT_VLR_WALLET&amount_EXT_VLR_WALLET=268');
  const { orderId } = await order();

  expect((await ask('cartItemCount')).data.carttotalquantity).toBe(0);
  // The first order has emptied the cart, so sending the same request again finds nothing to
  // order.
  expect((await order()).status).toBe(400);
  // The coupon has gone with it.
  await post('addToCart', mug);
  expect((await ask('viewCart')).data.discount).toBe(0);

  // Minutes since the order was placed. Each moment lies between two changes of state, not on one.
  const states: [minutes: number, state: string][] = [
    [0.5, 'Confirmed'],
    [2.5, 'Processing'],
    [3.5, 'Shipped'],
    [5, 'Out For Delivery'],
    [7, 'Delivered'],
  ];
  for (const [minutes, state] of states) {
    shop.clock.set(march(1, '10:00') + minutes * 60_000);
    const { subOrdersList } = (await ask('getMySubOrders', 'viewIndex=0&viewSize=50')).data;
    const mine = subOrdersList.filter((entry: { orderId: string }) => entry.orderId === orderId);
    // The list must have exactly one entry, which also rules out a second copy of the order.
    expect(mine).toEqual([expect.objectContaining({ subOrderStatus: state, recipientName: 'Asha Rao' })]);
  }
});

test('a payment counts although the login has ended before the shop hears of it', async () => {
  await logIn();
  await post('addToCart', `product_id=${known.mugWithOnePhoto}&${home}&${onMarch(4, 'COURIER', '51')}`);
  const { orderId, OrderPaymentService } = await post('createOrder', 'checkOutPaymentId=EXT_RPAY');
  const { amountToPay, rpayOrderId } = OrderPaymentService;
  // The gateway knows the bill by its bare reference, while the shop's reply puts "order_" before
  // it.
  shop.visitors.gateways.charge(rpayOrderId.replace('order_', ''), amountToPay, shop.clock.now());

  // From here on the shop sees a stranger, who reports the payment without being logged in. The
  // order must be found by the number of the bill alone.
  session = '';
  await post('storePaymentGatewayResponse', `razorpay_order_id=${rpayOrderId}`);
  await logIn();
  expect((await ask('orderDetail', `orderId=${orderId}`)).data.isPaymentReceived).toBe(true);
});

test.each([
  [cake, '560038'],
  [known.mugWithOnePhoto, '560038'],
  [known.abroad, 'LON'],
])('the slots of %s keep their ids from day to day', async (productId, place) => {
  // Flattens the reply into lines of method, slot id and start time, so that one comparison covers
  // them all and their order. This operation takes the date with slashes, unlike `addToCart`.
  const slotsOn = async (day: number) => {
    const form = `productId=${productId}&pinCode=${place}&deliveryDate=0${day}/03/2027`;
    const methods: Record<string, { timeSlots: { timeSlotId: string; startTime: string }[] }>[] = (
      await ask('shippingAndTimeSlot', form)
    ).data;
    return methods.flatMap((entry) =>
      Object.entries(entry).flatMap(([id, { timeSlots }]) =>
        timeSlots.map(({ timeSlotId, startTime }) => `${id} ${timeSlotId} ${startTime}`),
      ),
    );
  };
  const slots = await slotsOn(5);
  // Two empty lists would be equal as well, so there has to be at least one slot.
  expect(slots).not.toEqual([]);
  expect(await slotsOn(6)).toEqual(slots);
});

// The first two rows are a minute apart, on either side of the cut-off at 18:00. Where the first
// day is booked out it is still named, but without a method; where no rider goes, both are empty.
test.each([
  ['before the cut-off', '17:59', '560038', '01-03-2027', 'FIXED_TIME'],
  ['after the cut-off', '18:00', '560038', '02-03-2027', 'STANDARD'],
  ['where the first day is booked out', '10:00', bookedOutPincode, '01-03-2027', ''],
  ['where no rider goes', '10:00', known.closedPincode, '', ''],
])('the first day for a cake %s', async (_, time, pincode, day, method) => {
  shop.clock.set(march(1, time));
  const { data } = await ask('getPriceAndEarliestShipDetails', `productId=${cake}&pinCode=${pincode}`);
  expect([data.deliveryDates.selectedDeliveryDate, data.shippingDetails.selectedShippingMethod]).toEqual([
    day,
    method,
  ]);
});

// Each look gives the time, the start of the slot now booked, the start of the one that was
// missed, whether time is short, and the minutes left. A fixed slot closes an hour before it
// starts: the one at 17:00 has 10 minutes left at 15:50 and none at 16:00. The express slot of
// 10:30 still holds at 10:59.
test.each([
  {
    slot: 'a fixed slot gives way to the next one, until today is over',
    booked: onMarch(1, 'STANDARD', '12'),
    looks: [
      ['11:00', '13:00:00', undefined, false, 0],
      ['12:30', '17:00:00', '13:00:00', false, 0],
      ['15:50', '17:00:00', '13:00:00', true, 10],
      ['16:00', '17:00:00', '13:00:00', true, 0],
    ],
  },
  {
    slot: 'an express slot is kept for half an hour, then moves on with the clock, until the cut-off',
    booked: onMarch(1, 'EXPRESS', '41'),
    looks: [
      ['10:07', '10:30:00', undefined, false, 0],
      ['10:59', '10:30:00', undefined, false, 0],
      ['17:50', '18:00:00', '10:30:00', true, 10],
      ['18:00', '18:00:00', '10:30:00', true, 0],
    ],
  },
])('of a gift for today $slot', async ({ booked, looks }) => {
  await logIn();
  await post('addToCart', `product_id=${cake}&${home}&${booked}`);
  // All looks are at one cart, so each finds the slot that the look before may have moved. That is
  // why the missed slot stays the one booked first.
  for (const [time, ...expected] of looks) {
    shop.clock.set(march(1, `${time}`));
    const { data, cartExpiryDetails } = await ask('getCartItems', 'sdl=Y');
    const { nearToExpiry, expiryInSec } = cartExpiryDetails;
    // Rounded up, so that 599 seconds still count as 10 minutes.
    const minutesLeft = Math.ceil(expiryInSec / 60);
    expect([data[0].startTimeSlot, data[0].expiredStartTimeSlot, nearToExpiry, minutesLeft]).toEqual(
      expected,
    );
  }
  // The last look has left the clock where no time remains, so the gift can no longer be ordered.
  expect((await post('createOrder', 'checkOutPaymentId=EXT_RPAY')).status).toBe(400);
});

test('hours that have passed on the payment page, or between two tries to pay, are not sold', async () => {
  await logIn();
  await post('addToCart', `product_id=${cake}&${home}&${onMarch(1, 'FIXED_TIME', '22')}`);
  shop.clock.set(march(1, '11:30'));
  const { nearToExpiry, expiryInSec } = (await ask('getCartExpiryDetails')).cartExpiryDetails;
  // This request only tells that the time is over. It does not book another slot, and so the order
  // in the next line is refused.
  expect([nearToExpiry, expiryInSec]).toEqual([true, 0]);
  expect((await post('createOrder', 'checkOutPaymentId=EXT_RPAY')).status).toBe(400);

  // Reading the cart moves the booking to the next slot, after which the gift can be ordered
  // again.
  expect((await ask('getCartItems', 'sdl=Y')).data[0].startTimeSlot).toBe('14:00:00');
  // One minute before the slot of 14:00 closes.
  shop.clock.set(march(1, '12:59'));
  const { orderId, OrderPaymentService: first } = await post('createOrder', 'checkOutPaymentId=EXT_RPAY');
  const retry = () => post('retryPayment', `checkOutPaymentId=EXT_RPAY&orderId=${orderId}`);
  // Whoever orders at the last moment has time for another try.
  shop.clock.set(march(1, '13:13'));
  // At 13:13 the slot has been closed for 13 minutes, yet a retry is still allowed; at 13:15 it no
  // longer is.
  const { OrderPaymentService: second } = await retry();
  shop.clock.set(march(1, '13:15'));
  expect((await retry()).status).toBe(400);
  expect((await ask('getRetryOrderInfo', `orderId=${orderId}`)).errorMessage).toMatch(/time .* has passed/);

  // A bank may confirm later still, but not a bill that another try has taken the place of.
  const charge = ({ amountToPay, rpayOrderId }: { amountToPay: number; rpayOrderId: string }) =>
    shop.visitors.gateways.charge(rpayOrderId.replace('order_', ''), amountToPay, shop.clock.now());
  // The retry has replaced the first bill, so charging that one gives nothing. The second can be
  // paid even now, when no further try would be accepted.
  expect([charge(first), charge(second)]).toEqual([undefined, expect.anything()]);
  await post('storePaymentGatewayResponse', `razorpay_order_id=${second.rpayOrderId}`);
  const { isPaymentReceived, allSubOrders } = (await ask('orderDetail', `orderId=${orderId}`)).data;
  // The payment came too late for 14:00, so the order is kept and its gift moves to the slot of
  // 17:00.
  expect([isPaymentReceived, allSubOrders[0].shippingInfo.timeSlot.startTime]).toEqual([true, '17:00:00']);
});

test('a gift goes to nobody in another town, nor by itself to somebody else when its receiver has been deleted', async () => {
  await logIn();
  const receiver = async () => (await ask('getCartItems', 'sdl=Y')).data[0].selectedPostalContactMechId;
  // The address is the one that `home` uses with another pincode. The cart does not take it over
  // but picks 20012, a saved address that fits the place.
  const toAsha = 'pinCode=560003&contactMechId=20011';
  await post('addToCart', `product_id=${cake}&${toAsha}&${onMarch(3, 'STANDARD', '11')}`);
  const kamala = await receiver();
  const meera = 'toName=Meera+Das&address=1+Temple+Street&city=Bengaluru&postalcode=560003&phone=9845011111';
  const { contactMechId } = (await post('addNewAddress', meera)).data;
  await post('storeAddressDetails', `cartItemIndex=0&selectedContactMechId_0=${contactMechId}`);
  const elsewhere = await post('storeAddressDetails', 'cartItemIndex=0&selectedContactMechId_0=20011');
  // The refused change has left the receiver chosen before in place.
  expect([kamala, elsewhere.status, await receiver()]).toEqual(['20012', 400, contactMechId]);

  await post('deleteAddress', `postalAddress=${contactMechId}`);
  // The address 20012 would fit here too, but the receiver stays empty: a gift meant for one
  // person must not pass to another unasked.
  expect(await receiver()).toBe('');
  // The same details get a new id, so whatever still holds the old one does not suddenly point at
  // an address again.
  expect((await post('addNewAddress', meera)).data.contactMechId).not.toBe(contactMechId);
});

test('a bag is charged only with a gift that can have one', async () => {
  await logIn();
  const abroad = `product_id=${known.abroad}&pinCode=LON&${onMarch(4, 'INTL_STANDARD', '71')}`;
  // A new gift goes to the front of the cart, so the cake, added last, has index 0 when it is
  // deleted below.
  for (const gift of [abroad, `product_id=${cake}&${home}&${onMarch(3, 'STANDARD', '11')}`])
    await post('addToCart', gift);
  await post('addCarrybag');
  const total = async () => (await ask('viewCart')).data.total;
  const before = await total();
  await ask('deleteCartItem', 'pageType=view_cart&DELETE_0');
  // The cake's 499 and the bag's 20 both go, although only the cake was deleted, because the gift
  // abroad cannot have a bag.
  expect(before - (await total())).toBe(499 + 20);
});

// The bare id and its variant A share one name; other variants add only what sets them apart.
test.each([
  ['CAKE101', 'Chocolate Truffle Cake'],
  ['CAKE101A', 'Chocolate Truffle Cake'],
  ['CAKE101B', 'Chocolate Truffle Cake, Eggless'],
  ['CAKE101D', 'Chocolate Truffle Cake, Eggless, 1 Kg'],
])('an order calls %s "%s"', (id, name) => {
  expect(orderedName(id)).toBe(name);
});

test('the order knows the message that was on the cake last', async () => {
  await logIn();
  const option = { fieldName: 'msgOnCake', contentType: 'TEXT', value: ['Oops'] };
  const written = `personalizedOptions=${encodeURIComponent(JSON.stringify([option]))}`;
  await post('addToCart', `product_id=${cake}&${home}&${onMarch(3, 'STANDARD', '11')}&${written}`);
  // The empty value wipes out the message that came with the gift.
  await post('setItemAttributeForOrderItem', 'attrName=ITEM_MESSAGE&attrValue=&itemIndex=0');
  const { orderId } = await post('createOrder', 'checkOutPaymentId=EXT_RPAY');
  const [{ allOrderItems }] = (await ask('orderDetail', `orderId=${orderId}`)).data.allSubOrders;
  // An empty list, not "Oops": what was changed in the cart replaces what was first sent.
  expect(allOrderItems[0].personalizedOptions[0][0].value).toEqual([]);
});

test('a saved card that fits the coupon of its bank pays less, and credit on its way to an order is not free', async () => {
  await logIn();
  await post('addToCart', `product_id=${cake}&${home}&${onMarch(3, 'STANDARD', '11')}`);
  await ask('applyCouponCode', 'productPromoCodeId=BANK15');
  // The same form serves the first payment and the retry; an order id decides which operation gets
  // it. Both times 100 comes from the wallet.
  const pay = async (amount: number, orderId = '') => {
    const form = `promoCode=BANK15&totalAmtExclDiscount=499&amount_EXT_RELAY=${amount}&orderId=${orderId}`;
    return post(orderId ? 'retryInitiatePayment' : 'initiatePayment', `${form}&amount_EXT_VLR_WALLET=100`);
  };
  const { order, payment } = await pay(324.15);
  const retried = await pay(499, order.orderId);
  // The coupon takes 15 % off 499, which leaves 424.15, and 324.15 after the wallet's 100. The
  // retry names the full 499, so the coupon no longer counts and 499 - 100 = 399 is asked for.
  expect([payment.amount, retried.payment.amount]).toEqual([324.15, 399]);
  const [{ subOrderId }] = (await ask('orderDetail', `orderId=${order.orderId}`)).data.allSubOrders;
  const { subOrderDetails } = (await ask('trackSubOrder', `subOrderId=${subOrderId}`)).data;
  // Losing the coupon has to reach the order itself, not just the new bill; otherwise its page
  // would show a discount that nobody got.
  expect(subOrderDetails.priceDetails).toMatchObject({ totalDiscount: 0, totalAmountForSubOrder: 499 });

  const free = async () => (await ask('gwb')).data.balance;
  const before = await free();
  const { reference = '', amount = 0 } = shop.visitors.gateways.openBill(order.orderId) ?? {};
  // The charge is made at the gateway only and not reported to the shop. The 100 of credit must
  // stop being free all the same.
  shop.visitors.gateways.charge(reference, amount, shop.clock.now(), true);
  expect(before - (await free())).toBe(100);
});

test('store credit that one order has spent pays for no other, which can still be paid in full', async () => {
  await logIn();
  const order = async () => {
    await post('addToCart', `product_id=${cake}&${home}&${onMarch(3, 'STANDARD', '11')}`);
    return post('createOrder', 'checkOutPaymentId=EXT_RPAY&amount_EXT_VLR_WALLET=350');
  };
  const charge = ({ OrderPaymentService: { amountToPay, rpayOrderId } }: Awaited<ReturnType<typeof ask>>) =>
    shop.visitors.gateways.charge(rpayOrderId.replace('order_', ''), amountToPay, shop.clock.now(), true);
  // Both orders count on the same 350 of credit, as nothing is taken from the wallet until one of
  // them is paid.
  const [slow, quick] = [await order(), await order()];
  // The later order is charged first and uses up the credit: 499 - 350 = 149. For the other one
  // the charge is then turned down, since its share of credit is gone.
  expect([charge(quick)?.amount, charge(slow)]).toEqual([149_00, undefined]);
  const isSuccess = async ({ orderId }: typeof slow) =>
    (await ask('pollingStatus', `orderId=${orderId}`)).status.isSuccess;
  expect([await isSuccess(quick), await isSuccess(slow)]).toEqual(['pending', 'false']);

  const form = `checkOutPaymentId=EXT_RPAY&amount_EXT_VLR_WALLET=350&orderId=${slow.orderId}`;
  // The retry asks for 350 of credit again, but none is left, so the bill is for the whole price.
  expect(charge(await post('retryPayment', form))?.amount).toBe(499_00);
  shop.clock.set(march(1, '10:05'));
  // Nothing was taken twice: the balance ends at exactly zero.
  expect((await ask('gwb')).data.balance).toBe(0);
});

test('the page and the invoice of each gift name what it cost, and together what was paid', async () => {
  await logIn();
  await post('addToCart', `product_id=${cake}&${home}&${onMarch(3, 'STANDARD', '11')}`);
  const toLondon = `pinCode=LON&deliveryLocation=London&contactMechId=20019&${onMarch(4, 'INTL_STANDARD', '71')}`;
  await post('addToCart', `product_id=${known.abroad}&${toLondon}`);
  // Together with the fee for a gift abroad, these are paid once for the order, and each must
  // stand with one gift only.
  for (const extra of ['addDonation', 'addCarrybag']) await post(extra);
  await ask('applyCouponCode', 'productPromoCodeId=ABROAD20');
  const { orderId, OrderPaymentService } = await post('createOrder', 'checkOutPaymentId=EXT_RPAY');
  const { amountToPay, rpayOrderId } = OrderPaymentService;
  shop.visitors.gateways.charge(rpayOrderId.replace('order_', ''), amountToPay, shop.clock.now());
  await post('storePaymentGatewayResponse', `razorpay_order_id=${rpayOrderId}`);
  shop.clock.set(march(1, '10:10'));

  const { allSubOrders } = (await ask('orderDetail', `orderId=${orderId}`)).data;
  const prices = [];
  for (const { subOrderId } of allSubOrders) {
    const { priceDetails } = (await ask('trackSubOrder', `subOrderId=${subOrderId}`)).data.subOrderDetails;
    prices.push(priceDetails);
    const invoice = await fetch(`${shop.origin}/api/v1.3/getCustomerInvoice?subOrderId=${subOrderId}`, {
      headers: { Cookie: `JSESSIONID=${session}` },
    });
    const total = priceDetails.totalAmountForSubOrder.toLocaleString('en-IN', { minimumFractionDigits: 2 });
    // The text in the PDF is not compressed, so the amount can be searched for as it is. The
    // brackets are those around each piece of text that is drawn, and they make sure that the
    // whole amount matches.
    expect(await invoice.text()).toContain(`(Rs. ${total})`);
  }
  // The flowers were added last and therefore come first.
  const [flowers, cakeAtHome] = prices;
  // The coupon is for gifts abroad, so the flowers bear all of it. They also carry the convenience
  // charge of 49 and, being the first gift of the order, the donation of 10.
  expect(flowers).toMatchObject({
    totalDiscount: 419.8,
    additionalPromoAdjustment: [{ additionalAmount: 49 }, { additionalAmount: 10 }],
  });
  // The bag stands here although this is the second gift, because it is the first that can have
  // one.
  expect(cakeAtHome).toMatchObject({
    totalDiscount: 0,
    additionalPromoAdjustment: [{ additionalAmount: 20 }],
  });
  // Sums are compared in whole paise, since adding rupees with fractions may miss by a tiny
  // amount.
  const inPaise = (rupees: number) => Math.round(rupees * 100);
  const named = inPaise(flowers.totalAmountForSubOrder) + inPaise(cakeAtHome.totalAmountForSubOrder);
  expect(named).toBe(amountToPay);
});

test('what a guest has in the cart joins that of the account', async () => {
  const gifts = async () =>
    (await ask('viewCart')).data.items.map(({ productId }: { productId: string }) => productId);
  await logIn();
  await post('addToCart', `product_id=${known.withoutRatings}&${home}&${onMarch(3, 'STANDARD', '11')}`);
  session = '';
  await post('addToCart', `product_id=${cake}&${home}&${onMarch(3, 'STANDARD', '11')}`);
  // Kept to play the same login a second time further down.
  const guest = session;
  await logIn();
  // The guest's gifts are put before those that the account already had.
  expect(await gifts()).toEqual([cake, known.withoutRatings]);

  // The reply to a login may be lost, and the guest logs in again.
  session = guest;
  await logIn();
  // The second login from the same guest session must not add the cake again.
  expect(await gifts()).toEqual([cake, known.withoutRatings]);
});

test('a sender typed for one order is not that of the next, except for what the profile lacks', async () => {
  await logIn();
  // The profile is changed directly in the shop's memory, behind the back of the session. Here it
  // loses its telephone number.
  const person = shop.visitors.people.find('asha.rao@example.com');
  Object.assign(person ?? {}, { phone: '' });
  const sender = async () => {
    const { senderName, primaryContactNumber } = (await ask('getCurrentSenderInfo')).data;
    return [senderName, primaryContactNumber];
  };
  await post('addToCart', `product_id=${cake}&${home}&${onMarch(3, 'STANDARD', '11')}`);
  const typed = 'sname=A%20Secret%20Friend&sTel=9845012345&sCountryCode=91';
  await post('updateCartAndGetNext', `checkoutpage=deliveryaddress&${typed}`);
  expect(await sender()).toEqual(['A Secret Friend', '9845012345']);
  await post('createOrder', 'checkOutPaymentId=EXT_RPAY');
  // With the order placed, the typed name gives way to the profile's. The number stays, because
  // the profile has none to put in its place.
  expect(await sender()).toEqual(['Asha Rao', '9845012345']);

  // Nothing was typed this time, so a new profile counts at once.
  await post('addToCart', `product_id=${cake}&${home}&${onMarch(3, 'STANDARD', '11')}`);
  const usual = 'sname=Asha%20Rao&sTel=9845012345&sCountryCode=91';
  await post('updateCartAndGetNext', `checkoutpage=deliveryaddress&${usual}`);
  Object.assign(person ?? {}, { lastName: 'Menon', phone: '9845099999' });
  // What was typed equalled what the shop had proposed, so it is not held as a choice for this
  // order, and both changes of the profile show.
  expect(await sender()).toEqual(['Asha Menon', '9845099999']);
});
