/*
 * Plays a shopper's choices of place, size, day, slot and form against a test shop and checks what
 * the product page's store ends up with. Each test opens a page, drives its model, reads the state
 * through shown and leaves the page again. Faults added to the shop make single operations late or
 * failing, which is how the races between two choices are staged. The store, the toast and the
 * journal are shared by the tests and are cleared before each one.
 */
import { waitFor } from '@testing-library/react-native';
import { deviceNow } from '@/base/clockTime';
import { HashMap } from '@/base/hashMap';
import { type LocationDetails, newLocationDetails } from '@/base/location';
import type { GateMainViewScreenParams } from '@/base/routes/loginAndPlace';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { ServiceApi } from '@/network/serviceApi';
import { journal } from '@/platform/journal';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { testShop } from '../../../scripts/testShop';
import { findGift } from '../../../shop/catalogue';
import { known } from '../../../shop/catalogue/known';
import { typedPincode } from './place';
import { openPage, request, rest, sendTo, shown, takeDay, takeMethod, takeSlot } from './testPage';
import { firstDayOf, priceOf, shownForm } from './twins';

const HOME = '560038';
const NEW_TOWN = '560999';
/**
 * The expected first days hang on this moment: by hand a gift can come the same day, by courier
 * three days later.
 */
const shop = testShop('2027-05-12T10:30:00+05:30');

beforeEach(() => {
  store.dispatch(PdpAction.resetPdpData());
  hideToast();
  journal.clear();
});

type Opened = Awaited<ReturnType<typeof openPage>>;

/** Opens the gate as the shopper does, and gives back what it was asked. */
const askGate = ({ page, went }: Opened) => {
  // The last navigation is the gate's. If nothing was opened, the screen is undefined and the
  // expectation below fails.
  page.place.onClickGate();
  const [, screen, params] = went.at(-1) ?? [];
  expect(screen).toBe('GateMainViewScreen');
  return (params as GateMainViewScreenParams).paramsInfo;
};

/** The gate puts a place in force before it tells the page. */
const choosePlace = async (opened: Opened, pincode: string) => {
  const { saveCityAndGetDateDetails } = askGate(opened);
  const place: LocationDetails = { ...newLocationDetails(), pincode, cityName: 'Town', catalogID: 'india' };
  // Adds to the places already known, so one kept for another country survives. The place always
  // goes in under India, which the test of the gift abroad relies on.
  const places = (shown().locationDetailsList ?? new HashMap<LocationDetails>()).set('india', place);
  store.dispatch(PdpAction.setLocationAndPinCode(place, places));
  saveCityAndGetDateDetails?.(place, places);
  await rest();
};

test('gifts for a pincode that nobody serves go by the one that stands in for it', async () => {
  const opened = await openPage(request(known.cakeOfThreeChoices));
  await opened.page.place.load();
  await choosePlace(opened, NEW_TOWN);
  // The pincode in force, and the one the shopper typed if it differs. For 560999 that is 560001
  // with 560999 beside it; for 560038, which is served itself, the second is empty.
  const places = () => [shown().pinCode, typedPincode(shown())];
  expect(places()).toEqual(['560001', NEW_TOWN]);
  expect(shown().calenderList.length).toBeGreaterThan(0);
  opened.leave();
  // No place is chosen on this page before the check, so both pincodes must have outlived the
  // first page.
  const next = await openPage(request(known.plantByHand));
  expect(places()).toEqual(['560001', NEW_TOWN]);
  await choosePlace(next, HOME);
  expect(places()).toEqual([HOME, '']);
  next.leave();
});

test('a gift abroad is sent to the cities of its country, never to India', async () => {
  const opened = await openPage(request(known.abroad, { catalogId: 'uk' }));
  expect(askGate(opened)).toMatchObject({
    selectedCountry: { catelogID: 'uk', countryId: 'GBR' },
    getCityForProductId: true,
    productId: known.abroad,
  });
  const city: LocationDetails = {
    ...newLocationDetails(),
    pincode: 'LDS',
    cityName: 'Leeds',
    catalogID: 'uk',
  };
  await store.dispatch(PdpAction.setCity(city, new HashMap<LocationDetails>().set('uk', city), 'uk'));
  // The gate answers with an Indian place although the gift goes to the UK. It may only change the
  // entry for India; the page's own pincode, city and catalogue stay with Leeds.
  await choosePlace(opened, HOME);
  expect(shown()).toMatchObject({ pinCode: 'LDS', delivery_city: 'Leeds', catalogId: 'uk' });
  expect(shown().locationDetailsList?.get('india')?.pincode).toBe(HOME);
  opened.leave();
});

test('what hangs on the place asks for it first', async () => {
  const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
  // No place has been chosen in this test. The key is kept to show at the end that the tap on
  // another variant changed nothing.
  const before = shown().variantKey;
  const [, withEgg] = shown().productSubVariants;
  const [field = {}] = shown().productDetails?.personalizedInfo?.personalizedOptions ?? [];
  for (const tap of [
    () => page.variants.onSecondVarientPress(withEgg?.variantKey ?? ''),
    () => page.personal.personalisedMessagePress(field),
    () => page.card.messageCardPress(),
  ]) {
    tap();
    expect(page.sheets.opened?.name).toBe('placeFirst');
    // Closed after each tap, so that the next one has to open the sheet itself and cannot pass on
    // what the last one left.
    page.sheets.close('placeFirst');
  }
  expect(shown().variantKey).toBe(before);
  leave();
});

test('another weight keeps day and slot, and is reported with its place', async () => {
  const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
  await sendTo(HOME);
  await takeDay(2);
  store.dispatch(PdpAction.setSelectedPosition(1, shown().deliveryDay));
  takeSlot(1);
  const { selectedDeliveryDate, sShipMethodId, sTimeSlotId, productPrice } = shown();
  // Without a real slot here, the comparisons below would hold for two empty strings and prove
  // nothing.
  expect(sTimeSlotId).not.toBe('');

  const [, heavier] = shown().productVariants;
  // The second argument is the position in the list, which has to turn up as variant_position in
  // the report.
  await page.variants.onVariantSelect(heavier?.variantKey ?? '', 1);
  expect(shown()).toMatchObject({ selectedDeliveryDate, sShipMethodId, sTimeSlotId });
  expect(Number(shown().productPrice?.price)).toBeGreaterThan(Number(productPrice?.price));
  expect(
    journal.of('engagement').find(({ details }) => details[0] === 'Variant Selected')?.details[1],
  ).toMatchObject({ variant_position: 1 });

  // Without an answer for the new variant nothing may be left of the last one's slot.
  shop.faults.add({
    operation: ServiceApi.PRICE_EARLIEST_SHIP_DETAILS,
    kind: 'fail',
    reply: { status: 502 },
  });
  await page.variants.onVariantSelect(shown().productVariants[0]?.variantKey ?? '', 0);
  expect(shown()).toMatchObject({ selectedDeliveryDate: '', sTimeSlotId: '' });
  // The same variant is asked for again after its failure. That has to load it anew, and the day
  // and slot from before the failure come back although the store had lost them.
  await page.variants.onVariantSelect(shown().variantKey, 0);
  expect(shown()).toMatchObject({ selectedDeliveryDate, sTimeSlotId });
  leave();
});

test('two quick choices keep the slot that was chosen before the first one', async () => {
  const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
  await sendTo(HOME);
  await takeDay(2);
  takeSlot(0);
  const { selectedDeliveryDate, sTimeSlotId, productVariants } = shown();
  const [first = '', second = ''] = productVariants.map(({ variantKey }) => variantKey);
  // Looks every millisecond, to catch the short time in which the first choice has cleared the day
  // and its answer is still out.
  const datesAreGone = () => waitFor(() => expect(shown().selectedDeliveryDate).toBe(''), { interval: 1 });

  shop.faults.add({ operation: ServiceApi.SHIPPING_AND_TIME_SLOT, kind: 'late', ms: 100 });
  const slow = page.variants.onVariantSelect(second, 1);
  await datesAreGone();
  // The second choice starts while the store holds no day. Had it taken the slot to keep from the
  // store at that moment, it would have kept an empty one; the day and slot from before both
  // choices must return.
  await Promise.all([slow, page.variants.onVariantSelect(first, 0)]);
  expect(shown()).toMatchObject({ variantKey: first, selectedDeliveryDate, sTimeSlotId });
  leave();
});

// The choice falls between the request for another size and its answer, and must win over the slot
// that was held when loading began. A method taken by itself has no slot yet, hence the empty id
// in the second row.
test.each([
  ['a slot', () => takeSlot(1), { sShipMethodId: 'STANDARD', sTimeSlotId: '12' }],
  ['a method', () => takeMethod(1), { sShipMethodId: 'FIXED_TIME', sTimeSlotId: '' }],
])('%s that is chosen while the days of another size load stays', async (_, choose, chosen) => {
  const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
  await sendTo(HOME);
  await takeDay(2);
  takeSlot(0);
  const { selectedDeliveryDate, productVariants } = shown();
  const { variantKey = '' } = productVariants[1] ?? {};
  // Emptied so that the count at the end covers only the loading of this size.
  shop.sent = [];
  const loading = page.variants.onVariantSelect(variantKey, 1);
  choose();
  // Asking for the size that is already loading joins that load: the count below allows one price
  // request for the two calls.
  await Promise.all([loading, page.variants.onVariantSelect(variantKey, 1)]);
  expect(shown()).toMatchObject({ variantKey, selectedDeliveryDate, ...chosen });
  expect(
    shop.sent.filter(({ operation }) => operation === ServiceApi.PRICE_EARLIEST_SHIP_DETAILS),
  ).toHaveLength(1);
  leave();
});

test('a gift in sizes that is sold both ways costs what the size on the page does', async () => {
  const cake = findGift(known.cakeOfThreeChoices);
  // Links the cake to a courier twin in the catalogue itself, before the page is opened and loads
  // it.
  Object.assign(cake ?? {}, { twinId: known.plantByCourier });
  const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
  await sendTo(HOME);
  const [, heavier] = shown().productVariants;
  await page.variants.onVariantSelect(heavier?.variantKey ?? '', 1);
  // The size and the page agree on 899, while the courier form keeps a price of its own, 949.
  // Choosing a size must not carry over to the twin.
  expect([heavier?.productPrice?.price, shown().productPrice?.price]).toEqual([899, 899]);
  expect(priceOf(shown(), 'courier')).toBe('₹949');
  await waitFor(() =>
    expect(shown().productStock).toMatchObject({
      [shown().productDetails?.productId ?? '']: 'Y',
      [known.plantByCourier]: 'Y',
    }),
  );
  leave();
  // The catalogue outlives this test, so the link is taken out again.
  delete cake?.twinId;
});

test('of a gift that is sold both ways each form has its price and first day', async () => {
  const { page, state, leave } = await openPage(request(known.plantByHand));
  // Reads the store anew at each call, so the pairs of price and first day can be compared before
  // and after a switch.
  const forms = () =>
    (['express', 'courier'] as const).map((form) => [
      priceOf(shown(), form),
      firstDayOf(shown(), form, deviceNow()),
    ]);
  // With no place chosen, the switch asks for one and the page stays with the express form.
  page.twins.choose('courier');
  expect([shownForm(shown()), page.sheets.opened?.name]).toEqual(['express', 'placeFirst']);

  await sendTo(HOME);
  const atHome = forms();
  expect(atHome).toEqual([
    [expect.stringMatching(/^₹\d+$/), 'Today'],
    [expect.stringMatching(/^₹\d+$/), '15th May'],
  ]);
  page.twins.choose('courier');
  await rest();
  expect([shownForm(shown()), shown().productDetails?.productId, shown().sTimeSlotId]).toEqual([
    'courier',
    known.plantByCourier,
    '',
  ]);
  // Prices and days belong to the forms, not to whichever is shown, so the switch must leave both
  // pairs as they were.
  expect(forms()).toEqual(atHome);

  page.store.setState({ toolTipVisible: true });
  page.twins.choose('express');
  // Checked before the page comes to rest: the tooltip closes with the tap, not with the arrival
  // of the other form.
  expect(state().toolTipVisible).toBe(false);
  await rest();
  expect(shownForm(shown())).toBe('express');
  leave();
});

test('a form that is slow to come is asked for once, and can be turned back from; one that never comes is told', async () => {
  const { page, state, leave } = await openPage(request(known.plantByHand));
  await sendTo(HOME);
  const forms = () => [shownForm(shown()), state().formAskedFor];
  const notice = () => toastLayer.getState().toast?.text1;
  shop.sent = [];
  // Keeps the courier form on its way for 100 ms, so the second tap and the turning back both
  // happen before it arrives.
  shop.faults.add({ operation: 'getProductDetails', kind: 'late', ms: 100 });
  page.twins.choose('courier');
  page.twins.choose('courier');
  expect(forms()).toEqual(['express', 'courier']);
  // Choosing the form that is still shown withdraws the wish. The late answer may then neither
  // switch the page nor raise a notice.
  page.twins.choose('express');
  await rest();
  expect([...forms(), notice()]).toEqual(['express', undefined, undefined]);
  expect(shop.sent.filter(({ operation }) => operation === 'getProductDetails')).toHaveLength(1);
  expect(shown().calenderList).not.toEqual([]);

  // Whoever orders the one does not get the other.
  await takeDay(1);
  takeSlot(0);
  shop.faults.add({ operation: 'getProductDetails', kind: 'fail', reply: { status: 502 } });
  page.twins.choose('courier');
  // The order is placed while the courier form is still asked for. Since that form fails to
  // arrive, nothing may be added to the cart; otherwise the shopper would get the express form
  // instead.
  await page.ordering.addToCart(AppConstant.ADDTOCART);
  const isTold = ['express', undefined, expect.stringContaining('did not arrive')];
  await waitFor(() => expect([...forms(), notice()]).toEqual(isTold));
  await rest();
  expect(shop.sent.some(({ operation }) => operation === 'addToCart')).toBe(false);

  shop.faults.add({ operation: 'getProductDetails', kind: 'late', ms: 2000 });
  page.twins.choose('courier');
  // A new place while a form is on its way: the page has to end with the express form and no wish
  // left open.
  await sendTo('110001');
  await waitFor(() => expect(forms()).toEqual(['express', undefined]));
  leave();
});

test('a chosen slot leads on to the message, and gifts that arrive sooner are those for the place', async () => {
  const { page, went, scrolled, leave } = await openPage(request(known.cakeFromTomorrow));
  await sendTo(HOME);
  page.days.slotChosen();
  const notice = () => toastLayer.getState().toast?.text1;
  expect(notice()).toBe(String.Date_time_slot_successfully_selected);
  page.sheets.open('price');
  // It would cover the sheet's fields.
  expect(notice()).toBeUndefined();
  page.sheets.close('price');
  // The scroll waits for an animation frame, so it can only be seen after a rest. This cake can be
  // personalised, which makes that block the next stop.
  await rest();
  expect(scrolled.at(-1)).toBe('personal');
  const list = {
    pinCode: HOME,
    isSame: 'Y',
    productCategoryId: 'same-day-delivery-gifts',
    catalogId: 'india',
  };
  page.days.onSameDayClick(list.productCategoryId);
  expect(went.at(-1)).toEqual(['push', 'GiftListScreen', list]);
  // The same tap now comes from the open calendar, so the list replaces the page where it was
  // pushed before.
  page.days.openCalendar();
  page.days.onSameDayClick(list.productCategoryId);
  expect(went.at(-1)).toEqual(['replace', 'GiftListScreen', list]);
  leave();
});
