/*
 * Drives the model of the delivery page against a test shop and checks which day, slot and price
 * the gifts end up with. For the calendar, a test takes the parameters from the recorded
 * navigation and calls returnData itself, in place of the screen. Faults added to the shop delay
 * or fail single operations, so that replies come in the order a test needs. The page and its
 * recorded navigation are shared variables, which open sets anew.
 */
import { waitFor } from '@testing-library/react-native';
import { pause } from '@/base/pause';
import type { DaCalenderViewParams } from '@/base/routes/listsAndDates';
import type { SlotChoice } from '@/base/shipping';
import { FeatureControl } from '@/config/featureControl';
import type { AlertButton } from '@/platform/alert';
import { type CartWish, fillCart } from '../../../../../scripts/fillCart';
import { testNavigation } from '../../../../../scripts/testNavigation';
import { testShop } from '../../../../../scripts/testShop';
import { known } from '../../../../../shop/catalogue/known';
import { DeliveryDetailsModel } from '../deliveryDetailsModel';

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables only if
 * their names begin with "mock", so the prefix has to stay. The value is read when an alert is
 * shown, so a test can set it beforehand.
 */
let mockAnswer = '';
// Presses the button with the wanted text at once, before showAlert returns. If no button has that
// text, the question stays unanswered.
jest.mock('@/platform/alert', () => ({
  showAlert: (_title: string, _message: string, buttons: AlertButton[]) =>
    buttons.find(({ text }) => text === mockAnswer)?.onPress?.(),
}));

/**
 * Days in the tests count from this date: inDays 1 is 02-03-2027 and inDays 4 is 05-03-2027.
 */
const shop = testShop('2027-03-01T10:00:00+05:30');
let page: DeliveryDetailsModel;
let went: unknown[][];
const groups = () => page.store.getState().cart?.productDetails ?? [];
const days = () => groups().map(({ deliveryDetails }) => deliveryDetails.deliveryDateId);

/**
 * The cart is filled before the login and read once by the new page, so a test starts with the
 * gifts already in the state.
 */
const open = async (wishes: Omit<CartWish, 'placeName'>[], undated: number[] = []) => {
  const asha = Object.assign(shop.asha(), { cart: [] });
  fillCart(
    shop,
    asha,
    wishes.map((wish) => ({ ...wish, placeName: wish.place })),
  );
  // These indexes count in the cart as filled, where the last wish comes first. In the test with
  // two plants and a cake, index 0 is therefore a plant and not the cake, which was wished first.
  for (const index of undated) Object.assign(asha.cart[index] ?? {}, { booking: undefined });
  await shop.logInAsha();
  const tested = testNavigation();
  went = tested.went;
  page = new DeliveryDetailsModel({}, tested.navigation);
  await page.getCartItem({ skipAddressPrompt: true });
};
afterEach(() => page.close());

/**
 * changeDeliveryDate resolves after the calendar has been pushed, so the last recorded entry is
 * the one wanted. Its second element is the screen and its third the parameters.
 */
const openCalendar = async (cartIndex: number): Promise<DaCalenderViewParams> => {
  await page.dates.changeDeliveryDate(cartIndex);
  const [, name, params] = went.at(-1) ?? [];
  expect(name).toBe('DaCalenderView');
  return params as DaCalenderViewParams;
};

/**
 * Handed back with an undefined category, this counts as a complete slot and is booked without a
 * further search.
 */
const afternoon: SlotChoice = {
  selectedDate: '04-03-2027',
  shippingMethodKey: 'STANDARD',
  shippingMethodName: 'Standard Delivery',
  shippingPrice: 0,
  selectedTimeSlotId: '12',
  selectedTimeSlot: '13:00 - 17:00',
  productPrimaryCategoryId: 'CAKE',
};

test('the second of two gifts gets another day, and costs as many times its price as there are pieces', async () => {
  await open([
    { productId: known.cakeOfThreeChoices, place: '560038', inDays: 1 },
    { productId: known.plantByCourier, place: '110001', inDays: 4 },
  ]);
  // The cake was wished first and therefore stands second.
  const [, cake] = groups();
  // With three pieces productPrice covers all of them, whereas the calendar must get the price of
  // one, a third of it.
  if (cake?.products[0]) await page.gifts.updateBaseProductQuantity(cake.products[0], 3);
  const price = groups()[1]?.products[0]?.productPrice;
  const { data, returnData } = await openCalendar(1);
  expect(data).toMatchObject({
    selectedDate: '2027-03-02',
    productDetails: { productPrice: Number(price) / 3, quantity: 3 },
  });

  // After the change the cart cannot be read again, so the page shows what it knows.
  shop.faults.add({ operation: 'getCartItems', kind: 'late', ms: 1 });
  shop.faults.add({ operation: 'getCartItems', kind: 'fail', times: 9 });
  returnData(afternoon, undefined);
  await waitFor(() => expect(page.store.getState().hasFailed).toBe(true));
  expect(days()).toEqual(['05-03-2027', '04-03-2027']);
  // withPrice multiplies the price of one by the 3 pieces; without that, a third of the sum would
  // stand here.
  expect(groups()[1]?.products[0]?.productPrice).toBe(price);
});

test('what a gift costs on its day no longer counts once the cart has been read', async () => {
  await open([{ productId: known.cakeOfThreeChoices, place: '560038', inDays: 1 }]);
  const { returnData } = await openCalendar(0);
  // Holds back the price for the new day until the cart has been read again.
  shop.faults.add({ operation: 'getDeliveryDateAndGeoPrice', kind: 'late', ms: 400 });
  returnData(afternoon, undefined);
  await waitFor(() => expect(shop.asha().cart[0]?.booking?.day).toBe('04-03-2027'));
  // The shop counts in hundredths: 60000 here is the 600 expected on the page.
  Object.assign(shop.asha().cart[0] ?? {}, { price: 600_00 });
  await page.getCartItem({ skipAddressPrompt: true });
  // Waits until the delayed price has arrived; checked earlier, the page would show 600 even if
  // that price were still to overwrite it.
  await new Promise((done) => setTimeout(done, 400));
  expect(days()).toEqual(['04-03-2027']);
  expect(groups()[0]?.products[0]?.productPrice).toBe(600);
});

// The days are those of the two plants and then the cake. The second plant is given the 8th; the
// first has no day and follows only after Yes, while the cake keeps the 2nd either way.
test.each([
  ['Yes', ['08-03-2027', '08-03-2027', '02-03-2027']],
  ['No', [undefined, '08-03-2027', '02-03-2027']],
])('the day of a courier is offered to the others that have none: %s', async (text, expected) => {
  mockAnswer = text;
  FeatureControl.change({ autoSelectionDateAndTimeOnDA: true });
  await open(
    [
      { productId: known.cakeOfThreeChoices, place: '560038', inDays: 1 },
      { productId: known.plantByCourier, place: '110001', inDays: 4 },
      { productId: known.plantByCourier, place: '400001', inDays: 4 },
    ],
    [0],
  );
  const { returnData } = await openCalendar(1);
  returnData({ selectedDate: '08-03-2027' }, 'COURIER');
  await waitFor(() => expect(days()).toEqual(expected));
  // waitFor stops at the first match, so a pause and a second look are needed to catch a day that
  // is changed late.
  await new Promise((done) => setTimeout(done, 200));
  expect(days()).toEqual(expected);
});

test('a slot chosen while the day of a courier is being spread stays; the others without one still get the day', async () => {
  mockAnswer = 'Yes';
  FeatureControl.change({ autoSelectionDateAndTimeOnDA: true });
  const plants = ['110001', '400001', '560038', '600001'].map((place) => ({
    productId: known.plantByCourier,
    place,
    inDays: 4,
  }));
  await open(plants, [0, 1, 2, 3]);
  // Both calendars are opened before anything is chosen, so both hold gifts from the cart as it
  // was at the start.
  const [toFirst, toSecond] = [await openCalendar(0), await openCalendar(1)];
  const slotOn = (selectedDate: string): SlotChoice => ({
    ...afternoon,
    selectedDate,
    shippingMethodKey: 'COURIER',
    selectedTimeSlotId: '51',
  });
  // The delay keeps the first slot search for the 8th running while the next two calls mark their
  // gifts as chosen. The spread then passes over these two and books the 8th only for the third
  // and the fourth.
  shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'late', ms: 50 });
  toSecond.returnData({ selectedDate: '08-03-2027' }, 'COURIER');
  toSecond.returnData(slotOn('09-03-2027'), undefined);
  toFirst.returnData(slotOn('10-03-2027'), undefined);
  const expected = ['10-03-2027', '09-03-2027', '08-03-2027', '08-03-2027'];
  await waitFor(() => expect(days()).toEqual(expected));
  await pause(200);
  expect(days()).toEqual(expected);
});

test('a gift whose slot was refused gets the day that is given to all', async () => {
  mockAnswer = 'Yes';
  FeatureControl.change({ autoSelectionDateAndTimeOnDA: true });
  const plant = { productId: known.plantByCourier, inDays: 4 };
  await open(
    [
      { ...plant, place: '110001' },
      { ...plant, place: '400001' },
    ],
    [0, 1],
  );
  const [toFirst, toSecond] = [await openCalendar(0), await openCalendar(1)];
  // The refusal makes updateDateAndTime forget the choice; if the gift stayed marked, the later
  // spread would skip it.
  shop.faults.add({ operation: 'setCartItemValues', kind: 'fail', reply: { status: 400 } });
  toSecond.returnData({ ...afternoon, shippingMethodKey: 'COURIER', selectedTimeSlotId: '51' }, undefined);
  await waitFor(() =>
    expect(shop.sent.some(({ operation }) => operation === 'setCartItemValues')).toBe(true),
  );
  // The request has been sent by now, but its refusal still has to be handled before the next
  // choice is made.
  await pause(100);
  toFirst.returnData({ selectedDate: '08-03-2027' }, 'COURIER');
  await waitFor(() => expect(days()).toEqual(['08-03-2027', '08-03-2027']));
});

test('a gift abroad gets the tapped slot of its method', async () => {
  await open([{ productId: known.abroad, place: 'LON', inDays: 6 }]);
  await page.dates.changeDeliveryDate(0);
  const { opened } = page.sheets;
  // Besides failing with a clear message, this narrows the type, so that opened.about can be used
  // below.
  if (opened?.name !== 'slotAbroad') throw new Error('The sheet for gifts abroad has not opened.');
  const timeSlotsList = [
    { timeSlotId: '81', startTime: '10:00:00', endTime: '13:00:00' },
    { timeSlotId: '82', startTime: '14:00:00', endTime: '17:00:00' },
  ];
  const intlShipping = {
    shippingMethodId: 'INTL_FIXED',
    shippingMethodName: 'Fixed',
    price: 599,
    timeSlotsList,
  };
  // The index 1 counts from zero and means the second slot, 14:00 to 17:00. The sheet is closed
  // while the change is still under way, and withDay adds the "Hrs" expected below.
  const change = page.dates.takeFromAbroad(opened.about, { selectedDate: '05-03-2027', intlShipping }, 1);
  page.sheets.close('slotAbroad');
  await change;
  expect(groups()[0]?.deliveryDetails).toMatchObject({
    deliveryDateId: '05-03-2027',
    timeSlot: '14:00 - 17:00 Hrs',
  });
  // Next comes what the only gift still lacks.
  expect(went.at(-1)?.[1]).toBe('UpdateAddressScreen');
});
