/*
 * Runs the whole page against a test shop whose clock stands at 12 May 2027, and checks what the
 * opener gets through `returnData`. Most steps wait for a text to appear, since days, slots and
 * prices arrive by request. Failures are put in through `shop.faults`, and `shop.sent` tells what
 * was asked for. After each test the product page's part of the store must equal what it was at
 * the start.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { CartCalendarData, CheckoutCalendarData } from '@/base/routes/listsAndDates';
import { toastLayer } from '@/components/toasts/toasts';
import store from '@/store/store';
import { renderScreen } from '../../../../scripts/renderScreen';
import { setTime } from '../../../../scripts/testClock';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { DaCalenderView } from './DaCalenderView';

// A Wednesday; no rider works on the Tuesdays after it.
const shop = testShop('2027-05-12T08:30:00+05:30');
const before = store.getState().pdp;
// A product page may lie beneath the cart.
afterEach(() => expect(store.getState().pdp).toEqual(before));

/**
 * Wednesday to Tuesday, so only the last of these days, the 18th, is blocked.
 */
const week = ['12', '13', '14', '15', '16', '17', '18'].map((day) => `${day}-05-2027`);
/**
 * The list of days is written "DD-MM-YYYY" but the single dates "YYYY-MM-DD", as the page receives
 * them. The cast switches off the type check, so the compiler does not report a field that is
 * lacking here.
 */
const item = {
  from: 'cart',
  calenderList: week,
  startDate: '2027-05-12',
  endDate: '2027-05-18',
  selectedDate: '2027-05-13',
  productId: known.cakeOfThreeChoices,
  pinCode: '560038',
  countryGeoId: 'india',
  productPrimaryCategoryId: 'CAKE',
  isCourier: false,
  isInternational: false,
  isNewDate: false,
  productDetails: { productName: 'Cake', productPrice: 899, quantity: 2 },
  deliveryDetails: { shippingMethodId: 'FIXED_TIME', timeSlotId: '23' },
} as unknown as CartCalendarData;

/**
 * The changes replace whole fields. A test that alters one detail of `productDetails` must
 * therefore spread the old ones itself.
 */
const open = (changes: Partial<CartCalendarData> | Partial<CheckoutCalendarData> = {}) => {
  const returnData = jest.fn();
  const data = { ...item, ...changes } as CartCalendarData;
  const { route } = renderScreen(DaCalenderView, 'DaCalenderView', { data, returnData });
  return { returnData, route };
};

const tap = async (name: string | RegExp) => fireEvent.press(await screen.findByText(name));
/**
 * The button that opens the month can carry one of several texts. Waiting for the title matters,
 * because `day` looks at once and does not wait.
 */
const openMonth = async () => {
  await tap(/^(Later|Select Date|.* - .*day)$/);
  await screen.findByText('May 2027');
};
const day = (date: number) => screen.getByRole('radio', { name: new RegExp(` ${date} May`) });
/**
 * A query gives null instead of throwing, so a test can also check that the button is absent.
 */
const saveButton = () => screen.queryByText('Save & Continue');

test('day, method and slot go back together, each of them as it was tapped last', async () => {
  const { returnData, route } = open();
  fireEvent.press(await screen.findByRole('radio', { name: /02:00 pm/, checked: true }));
  expect(saveButton()).toBeTruthy();
  await tap('Midnight Delivery');
  // A slot belongs to its method: with another method tapped, the earlier slot no longer counts
  // and there is nothing to save.
  expect(saveButton()).toBeNull();
  await tap(/11:00 pm/);
  expect(saveButton()).toBeTruthy();

  await openMonth();
  expect(day(18)).toBeDisabled();
  fireEvent.press(day(15));
  // The new day drops the 11:00 pm slot as well, so a slot has to be tapped again before saving.
  await waitFor(() => expect(saveButton()).not.toBeOnTheScreen());
  await tap('09:00 am - 01:00 pm');
  expect(returnData).not.toHaveBeenCalled();
  await tap('Save & Continue');
  expect(returnData.mock.calls).toEqual([
    [
      expect.objectContaining({
        selectedDate: '15-05-2027',
        shippingMethodKey: 'STANDARD',
        selectedTimeSlotId: '11',
        multiOrderDateRange: [],
      }),
      undefined,
    ],
  ]);
  expect(toastLayer.getState().toast?.text1).toBe('Delivery date/time changed');
  await waitFor(() => expect(route().name).toBe('main'));
});

test('the gift costs what it costs on the chosen day', async () => {
  const productDetails = { ...item.productDetails, productPrice: 2999, quantity: 1 };
  open({ productId: known.dearerOnOneDay, productDetails });
  await screen.findByText(/^₹ 2,999/);
  await openMonth();
  fireEvent.press(day(15));
  await screen.findByText(/^₹ 3,499/);

  // Nobody knows what another day costs.
  shop.faults.add({ operation: 'getDeliveryDateAndGeoPrice', kind: 'fail', reply: { status: 404 } });
  // After the failed request neither the 3,499 of the 15th nor the 2,999 of the cart may stand
  // there as the price of the 14th. The retry succeeds and brings 2,999.
  await openMonth();
  fireEvent.press(day(14));
  await screen.findByText('The price of this day did not arrive');
  expect(screen.queryByText(/^₹ \d,/)).toBeNull();
  await tap('Try Again');
  await screen.findByText(/^₹ 2,999/);
});

test('overnight the day that has passed gives way to a new one', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  open({ selectedDate: '2027-05-12' });
  await screen.findByText('Today');
  setTime('2027-05-13T08:30:00+05:30');
  // Calls every listener registered since the spy was cleared, as if the app had come back to the
  // foreground on the next morning.
  act(() => {
    for (const [, hear] of listen.mock.calls) hear('active');
  });
  await waitFor(() => expect(screen.getByRole('radio', { name: /^Today/ })).toHaveTextContent(/13/));
  expect(shop.sent.filter(({ operation }) => operation === 'deliveryDates')).toHaveLength(1);
  // The tests below count on 12 May being today again.
  setTime('2027-05-12T08:30:00+05:30');
});

test.each([
  ['the gift has none', { selectedDate: undefined }, '12-05-2027'],
  ['its own is blocked', { selectedDate: '2027-05-18' }, '12-05-2027'],
  ['today is blocked, too', { calenderList: ['18-05-2027', '19-05-2027'] }, '19-05-2027'],
  [
    'the opener names no days',
    { calenderList: [], startDate: '2027-05-18', endDate: '2027-05-20' },
    '19-05-2027',
  ],
])('the first free day is proposed when %s', async (_, changes, proposed) => {
  // In the last case the days come from the start and end dates: 18, 19 and 20 May, of which the
  // 18th is blocked, so the 19th is proposed.
  const { returnData } = open(changes);
  const [slot] = await screen.findAllByRole('radio', { name: /\d\d:00 [ap]m/ });
  // `findAllByRole` rejects when it finds nothing, so the first slot exists; the cast only tells
  // the compiler so.
  fireEvent.press(slot as typeof slot & object);
  await tap('Save & Continue');
  expect(returnData).toHaveBeenCalledWith(expect.objectContaining({ selectedDate: proposed }), undefined);
});

test('when every day is blocked none can be chosen; unless that is not known', async () => {
  open({ calenderList: ['18-05-2027'] });
  await screen.findByText(/No day is free/);
  expect(screen.queryByText('Select a Date')).toBeNull();
  screen.unmount();

  shop.faults.add({ operation: 'getBlockedDates', kind: 'fail', times: 5 });
  open();
  await openMonth();
  // With the blocked dates unknown, the 18th stays open to choice instead of the whole month being
  // closed.
  expect(day(18)).toBeEnabled();
});

test('a gift of three days takes them in a row, all of them free', async () => {
  const { returnData } = open({
    productId: known.threeDaySurprise,
    // Its third day is blocked by now.
    selectedDate: '2027-05-16',
    productDetails: {
      ...item.productDetails,
      isMultiOrderProduct: true,
      multiOrderProductDetails: { noOfDays: 3 },
    },
  });
  await openMonth();
  // Three days from the 17th or from the 16th would take in the blocked 18th, so both taps are
  // refused and the proposed 12th stays checked.
  for (const date of [17, 16]) fireEvent.press(day(date));
  expect(day(12)).toBeChecked();
  fireEvent.press(day(15));
  screen.getByRole('radio', { name: /17 May.*included/ });
  // This button belongs to the sheet and confirms the first day; the one after the slot belongs to
  // the page and sends everything back.
  await tap('Save & Continue');
  await tap('09:00 am - 01:00 pm');
  await tap('Save & Continue');
  expect(returnData.mock.calls[0][0]).toMatchObject({
    selectedDate: '15-05-2027',
    multiOrderDateRange: ['15-05-2027', '16-05-2027', '17-05-2027'],
  });
});

test.each([
  [
    'by courier',
    { isCourier: true, productPrimaryCategoryId: 'COURIER', productId: known.plantByCourier },
    [
      {
        productId: known.plantByCourier,
        pinCode: '560038',
        countryGeoId: 'india',
        selectedDate: '13-05-2027',
      },
      'COURIER',
    ],
  ],
  [
    'abroad, from the delivery page',
    { from: 'CheckOut' as const, isInternational: true, productPrimaryCategoryId: 'INTERNATIONAL' },
    [{ selectedDate: '13-05-2027' }, 'INTERNATIONAL'],
  ],
  ['abroad, from the cart', { isInternational: true, productPrimaryCategoryId: 'INTERNATIONAL' }, undefined],
])('a day of a gift %s is told at once', async (_, changes, told) => {
  const { returnData, route } = open(changes);
  await openMonth().catch(() => undefined);
  await tap('Tomorrow');
  // A call that should not happen cannot be waited for, so the test gives it 50 ms to show up.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(returnData.mock.calls).toEqual(told ? [told] : []);
  // Telling the day does not close the page, unlike saving.
  expect(route().name).toBe('DaCalenderView');
});
