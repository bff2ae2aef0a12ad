/*
 * Plays a shopper on the product page: real thunks and the real reducer run against a test shop
 * whose clock is set and whose replies can be made to fail or come late. Each test opens a fresh
 * store with openApp, then opens a gift, sends it to a place and takes a day, in that order, since
 * the later choices need the earlier ones. inForce flattens what the page then holds for
 * comparison. The last group mixes such taps at random and checks that the page rests where
 * unhurried taps would have led.
 */
import { configureStore } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import { pause } from '@/base/pause';
import { asRecord } from '@/base/records';
import { getProductDetailsV2 } from '@/network/operations/product';
import { getSavedLocationDateDetails } from '@/utils/locations';
import { listMethods } from '@/utils/shippingMethods';
import { setTime } from '../../../scripts/testClock';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { bookedOutPincode } from '../../../shop/delivery';
import { rootReducer } from '../rootReducer';
import { PdpAction } from './pdpAction';

const HOME = '560038';
// A Wednesday.
const NOW = '2027-05-12T10:30:00+05:30';
/**
 * The tests share this shop and its clock, by which 12-05-2027 is today. A fault left over or a
 * moved clock would reach the next test.
 */
const shop = testShop(NOW);

const request = (productId: string) => ({ productId, currencyUomId: 'INR', catalogId: 'india' }) as const;

/** A product page and what a shopper can do on it. */
const openApp = () => {
  const { dispatch, getState } = configureStore({
    reducer: rootReducer,
    // The state holds HashMap instances, which the serializable check would report as values that
    // are not plain.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  const page = () => getState().pdp;
  const isLoading = () => getState().loader.isLoading;
  const note = (slotId?: string) =>
    dispatch(PdpAction.setSelectedDateAndTime(page().selectedDeliveryDate, slotId));
  // Gives nothing without a chosen day or beyond the end of the list; takeMethod and takeSlot then
  // do nothing.
  const methodAt = (position: number) =>
    page().selectedDeliveryDate ? listMethods(page().currentShippingData)[position] : undefined;
  return {
    dispatch,
    page,
    isLoading,
    open: (productId: string) => {
      // Leaving first empties the page and drops the loads of the former gift, so its late replies
      // cannot land on the new one. It also drops a surge or countdown load that is under way.
      dispatch(PdpAction.leaveGift());
      return dispatch(PdpAction.getProductDetails(request(productId)));
    },
    sendTo: (pincode: string) => {
      // What is saved for the catalogue is spread first, so that only the pin code, city and
      // catalogue are replaced.
      const saved = getSavedLocationDateDetails(page().locationDetailsList, 'india');
      const location = { ...saved, pincode, cityName: `City of ${pincode}`, catalogID: 'india' };
      return dispatch(PdpAction.getDateAndShippingDetails(location));
    },
    takeVariant: (key: string) => dispatch(PdpAction.updateVariantInfo(key)),
    takeDay: (day: string) => dispatch(PdpAction.getShippingAndDateSlotTomorrow(day)),
    takeMethod: (position: number) => {
      const method = methodAt(position);
      if (!method) return;
      dispatch(PdpAction.setSelectedPosition(position, page().deliveryDay));
      // The method's first slot is noted along with the day; a method without slots notes
      // undefined.
      note(method.slots[0]?.timeSlotId);
    },
    takeSlot: (index: number) => {
      // Reads the slots of the method at the position in force, so a method has to be taken before
      // its slot.
      const { timeSlotId } = methodAt(page().selectedPosition)?.slots[index] ?? {};
      if (!timeSlotId) return;
      dispatch(PdpAction.setSelectedSlotPosition(index, timeSlotId));
      note(timeSlotId);
    },
  };
};
type App = ReturnType<typeof openApp>;

/** What the shopper sees and would order. */
const inForce = ({ page }: App) => {
  const state = page();
  // The gift is the product as loaded, the shown one its variant on the page; they differ once
  // another size is taken. Positions are kept beside the ids because chooseCalmly taps by
  // position.
  return {
    gift: state.productDetailsMain?.productId ?? '',
    variant: state.variantKey,
    shown: state.productDetails?.productId,
    place: state.pinCode,
    placeText: state.delivery_location,
    days: state.calenderList,
    isNoDateAvailable: state.isNoDateAvailable,
    day: state.selectedDeliveryDate,
    deliveryDay: state.deliveryDay,
    methods: state.currentShippingData,
    method: state.sShipMethodId,
    methodName: state.sShipMethodName,
    methodPosition: state.selectedPosition,
    shippingCost: state.sShipMethodPrice,
    slot: state.sTimeSlotId,
    slotPosition: state.slotSelectedPosition,
    price: state.productPrice?.price,
  };
};

/**
 * A 502 is not a refusal, which needs a code below 500. The loads therefore take it as no answer,
 * not as word that nothing is on offer.
 */
const fail = (operation: string) => shop.faults.add({ operation, kind: 'fail', reply: { status: 502 } });

// The rows break the requests of findDates one by one: the days themselves, then the methods and
// the price of the second day where the first is booked out, and last the details of the other
// form where this one does not arrive.
test.each([
  ['the days', known.cakeOfThreeChoices, '110001', 'getPriceAndEarliestShipDetails'],
  ['the methods of the next day', known.cakeOfThreeChoices, bookedOutPincode, 'shippingAndTimeSlot'],
  ['the price of the next day', known.cakeOfThreeChoices, bookedOutPincode, 'getDeliveryDateAndGeoPrice'],
  ['the only form that arrives', known.plantByHand, known.closedPincode, 'getProductDetails'],
])(
  'while %s cannot be had, nothing is left of the place before, and the page can try again',
  async (_missing, gift, place, operation) => {
    const app = openApp();
    await app.open(gift);
    await app.sendTo(HOME);
    // A day is chosen first, so that the empty day further down proves that it was cleared.
    await app.takeDay('13-05-2027');
    expect(inForce(app)).toMatchObject({ day: '13-05-2027', method: 'STANDARD' });

    // Queued only now, or the requests of the steps above would have used it up.
    fail(operation);
    await app.sendTo(place);
    // isNoDateAvailable stays false here: without an answer the page must not claim that the gift
    // cannot come.
    expect(inForce(app)).toMatchObject({ place, isNoDateAvailable: false, days: [], day: '', method: '' });
    expect(app.page().failedLoads.dates).toBe(true);
    expect(app.isLoading()).toBe(false);

    // The fault is spent, so the same place, still in force, gets its days this time.
    await app.dispatch(PdpAction.loadOffer());
    expect(app.page().failedLoads.dates).toBe(false);
    expect(inForce(app).days).not.toEqual([]);
  },
);

test('a full day that is tapped is chosen, without method and slot; loaded anew it is not', async () => {
  // Status 200 with an empty list is a proper answer: the day exists but has no methods left.
  const full = () =>
    shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'fail', reply: { status: 200, data: [] } });
  const app = openApp();
  await app.open(known.cakeOfThreeChoices);
  await app.sendTo(HOME);
  await app.takeDay('13-05-2027');
  // With a slot in force beforehand, the empty slot after the next tap shows that the old one was
  // dropped.
  app.takeSlot(0);
  full();
  await app.takeDay('15-05-2027');
  expect(inForce(app)).toMatchObject({ day: '15-05-2027', methods: [], method: '', slot: '' });
  // The first fault was spent on the tap, so the reload needs its own. A reload comes back to a
  // day only if it can still be served.
  full();
  await app.dispatch(PdpAction.loadOffer());
  expect(inForce(app)).toMatchObject({ day: '', method: '', slot: '' });
});

test('slots for today are asked for again after some minutes, those of another day are not', async () => {
  const app = openApp();
  await app.open(known.cakeOfThreeChoices);
  await app.sendTo(HOME);
  // Tells how many slots the first method has and whether they were asked for. The list of sent
  // requests is emptied first and is shared, so the calls have to run one after another.
  const slotsOn = async (day: string) => {
    shop.sent = [];
    await app.takeDay(day);
    const isAsked = shop.sent.some(({ operation }) => operation === 'shippingAndTimeSlot');
    return [listMethods(app.page().currentShippingData)[0]?.slots.length, isAsked];
  };
  const [today, tomorrow] = ['12-05-2027', '13-05-2027'];
  // Today's slots need no request of their own, having come with the offer of the place;
  // tomorrow's three are fetched.
  expect([await slotsOn(today), await slotsOn(tomorrow)]).toEqual([
    [2, false],
    [3, true],
  ]);
  // Two hours later today is asked for again and has one slot instead of two, while tomorrow's
  // three come from what is already known.
  setTime('2027-05-12T12:30:00+05:30');
  expect([await slotsOn(today), await slotsOn(tomorrow)]).toEqual([
    [1, true],
    [3, false],
  ]);
  // Put back for the tests that follow.
  setTime(NOW);
});

test('a gift of several days does not come back to a day while one of the next ones is blocked', async () => {
  const app = openApp();
  await app.open(known.threeDaySurprise);
  await app.sendTo(HOME);
  await app.takeDay('15-05-2027');
  await app.sendTo('110001');
  expect(inForce(app).day).toBe('15-05-2027');
  // The kind is 'fail', yet the reply has status 200: this is how a test puts its own answer in
  // place of the shop's.
  const reply = { status: 200, deliveryBlockDates: ['17-05-2027'] };
  shop.faults.add({ operation: 'getBlockedDates', kind: 'fail', reply });
  // The 15th is free itself, but the gift also takes up the 17th, which is now blocked. loadDates
  // waits for the blocked days of such a gift before it chooses the day again.
  await app.sendTo(HOME);
  expect(inForce(app).day).toBe('');
});

test('day, method and price follow the gift to another place and variant', async () => {
  const app = openApp();
  await app.open(known.dearerOnOneDay);
  await app.sendTo(HOME);
  await app.takeDay('15-05-2027');
  app.takeMethod(1);
  // This day costs 3499 instead of 2999, and the method taken adds 99 for delivery.
  expect(inForce(app)).toMatchObject({ price: 3499, methodName: 'Fixed Time Delivery', shippingCost: 99 });
  await app.sendTo('110001');
  // The method survives the move, the slot does not. A newly tapped day, as below, starts again
  // with the standard method.
  expect(inForce(app)).toMatchObject({ day: '15-05-2027', price: 3499, method: 'FIXED_TIME', slot: '' });
  await app.takeDay('12-05-2027');
  expect(inForce(app)).toMatchObject({ day: '12-05-2027', price: 2999, method: 'STANDARD' });

  await app.open(known.cakeOfThreeChoices);
  await app.takeVariant('1 Kg|Eggless|Vanilla');
  await app.takeDay('14-05-2027');
  // The first day is booked out there; the next one has the price of the variant.
  await app.sendTo(bookedOutPincode);
  expect(inForce(app)).toMatchObject({ day: '14-05-2027', price: 899 });
  // The price belongs to the day after the booked-out one, and fromServedDay has to ask for it
  // with the variant: 899 is that of 1 Kg.
  expect(app.page().shipping_data?.priceDetails?.price).toBe(899);
  // The booked-out 12th has been taken off the front of the list.
  expect(app.page().calenderList[0]).toBe('13-05-2027');

  fail('getPriceAndEarliestShipDetails');
  // Without days the price is still that of the new variant, 599, and not the 899 of the one
  // before.
  await app.takeVariant('Half Kg|Eggless|Mango');
  expect(inForce(app)).toMatchObject({ isNoDateAvailable: false, days: [], price: 599 });
});

test('a gift that is sold both ways keeps its day in either form', async () => {
  const app = openApp();
  await app.open(known.plantByHand);
  await app.sendTo(known.closedPincode);
  // Nobody delivers by hand here, so findDates brings the courier form in its place, and the
  // express form is marked as not to be had.
  expect(inForce(app)).toMatchObject({ gift: known.plantByCourier, method: 'COURIER' });
  expect(app.page()).toMatchObject({ expressSkuEnabled: false, courierSkuEnabled: true });

  await app.sendTo(HOME);
  await app.takeDay('17-05-2027');
  await app.dispatch(PdpAction.refreshDataForSku(request(known.plantByCourier)));
  // The day is kept across the change of form, while the method becomes one that the new form has.
  expect(inForce(app)).toMatchObject({ gift: known.plantByHand, day: '17-05-2027', method: 'STANDARD' });
  expect(app.page().productPrice?.price).toBe(899);
  expect(app.page()).toMatchObject({ expressSkuEnabled: true, courierSkuEnabled: true });

  // A form that cannot be loaded costs the present one nothing, not even the days that are on their way.
  await app.open(known.plantByHand);
  fail('getProductDetails');
  // Not awaited, so that the failing request for the other form runs while the days are still
  // loading. Had it overtaken that load, the days would be missing below.
  const moving = app.sendTo(bookedOutPincode);
  await Promise.all([moving, app.dispatch(PdpAction.refreshDataForSku(request(known.plantByCourier)))]);
  expect(inForce(app)).toMatchObject({ gift: known.plantByHand, place: bookedOutPincode });
  expect(inForce(app).days[0]).toBe('13-05-2027');
});

test('a size that does not reach the place stays, beside the others and the other form; the gift itself gives way', async () => {
  const app = openApp();
  const load = async (productId: string) => asRecord((await getProductDetailsV2({ productId })).data);
  // The cake borrows the plant's associated products and so becomes a gift with sizes and a
  // courier form at once. Both are read before the fault is queued.
  const { assocProductDetails } = await load(known.plantByHand);
  const data = { ...(await load(known.cakeOfThreeChoices)), assocProductDetails };
  shop.faults.add({ operation: 'getProductDetails', kind: 'fail', reply: { status: 200, data } });
  await app.open(known.cakeOfThreeChoices);
  await app.sendTo(HOME);
  const usual = app.page().variantKey;
  // Answers as if the given sizes did not reach the place but the courier form did. An empty
  // record has no delivery dates, so fromServedDay gives nothing for it. The reply is served once
  // per key, because findDates asks about the size shown and then about the usual one.
  const closeSizes = (...keys: string[]) => {
    const closed = keys.map((key) => [app.page().hmVariants?.get(key)?.productId, {}]);
    const days = { ...Object.fromEntries(closed), [known.plantByCourier]: app.page().courierShip };
    const reply = { status: 200, data: days };
    const operation = 'getPriceAndEarliestShipDetails';
    shop.faults.add({ operation, kind: 'fail', times: keys.length, reply });
  };

  const [gift, variant] = [known.cakeOfThreeChoices, '1 Kg|Eggless|Vanilla'];
  // One closed size means one such reply. The question about the usual size goes to the shop,
  // which has days for it, so the gift stays.
  closeSizes(variant);
  await app.takeVariant(variant);
  expect(inForce(app)).toMatchObject({ gift, variant, isNoDateAvailable: true, price: 899 });
  expect(app.page()).toMatchObject({ expressSkuEnabled: false, courierSkuEnabled: true });
  // Looked at before it ends: the old verdict and days have to be gone as soon as loading starts.
  const loading = app.takeVariant('Half Kg|Eggless|Mango');
  expect(inForce(app)).toMatchObject({ gift, isNoDateAvailable: false, days: [] });
  await loading;
  expect(inForce(app).days).not.toEqual([]);
  // Now the usual size is closed as well, so both questions get the closed reply and the gift
  // gives way to its courier form.
  closeSizes(variant, usual);
  await app.takeVariant(variant);
  expect(inForce(app)).toMatchObject({ gift: known.plantByCourier, method: 'COURIER' });
});

test('a gift that goes to a place of its own leaves the saved one to the others', async () => {
  const app = openApp();
  await app.open(known.mugWithOnePhoto);
  await app.sendTo(HOME);
  const reply = await getProductDetailsV2({ productId: known.mugWithOnePhoto });
  // A gift that asks for no place and names its own: placeFor then takes 110001 and leaves the
  // saved place alone.
  const shippingDisplayOptions = { showPincodeOrCity: false, defaultGeoDetails: { geoId: '110001' } };
  const data = { ...asRecord(reply.data), shippingDisplayOptions };
  shop.faults.add({ operation: 'getProductDetails', kind: 'fail', reply: { status: 200, data } });
  await app.open(known.mugWithOnePhoto);
  expect(inForce(app)).toMatchObject({ place: '110001', method: 'COURIER' });

  app.dispatch(PdpAction.leaveGift());
  // Leaving brings the saved place back into force, with its text.
  expect(inForce(app)).toMatchObject({ place: HOME, placeText: `${HOME}, City of ${HOME}` });
  // The changed details were served once, so the gift now asks for a place like others do and gets
  // the saved one.
  await app.open(known.mugWithOnePhoto);
  expect(inForce(app)).toMatchObject({ place: HOME, method: 'COURIER' });
});

test('a place chosen at the gate reloads the offer, and one without riders has none', async () => {
  const app = openApp();
  const choose = (pincode: string) => {
    const place = { ...newLocationDetails(), pincode, cityName: 'City', catalogID: 'india' };
    return app.dispatch(PdpAction.setLocationAndPinCode(place, new HashMap([['india', place]])));
  };
  await app.open(known.dearerOnOneDay);
  await choose(HOME);
  await app.takeDay('15-05-2027');
  expect(inForce(app)).toMatchObject({ place: HOME, day: '15-05-2027', price: 3499 });
  // loadDates does not wait for the blocked days of a gift that takes one day, so they may arrive
  // after choose has ended.
  await waitFor(() => expect(app.page().blockedDates.deliveryBlockDates).toHaveLength(2));

  // With this request failing, the empty blockedDates below can only mean that the change of place
  // cleared those of HOME.
  fail('getBlockedDates');
  await choose(known.closedPincode);
  // Here the lack of days is an answer, so isNoDateAvailable is true. Without a day the everyday
  // price of 2999 holds.
  const nothing = { days: [], day: '', method: '', slot: '', price: 2999, isNoDateAvailable: true };
  expect(inForce(app)).toMatchObject({ place: known.closedPincode, ...nothing });
  expect(app.page().blockedDates).toEqual({});
});

test('a day whose request failed is not chosen, now or later', async () => {
  const app = openApp();
  await app.open(known.dearerOnOneDay);
  await app.sendTo(HOME);
  await app.takeDay('14-05-2027');
  fail('shippingAndTimeSlot');
  await app.takeDay('16-05-2027');
  // The 14th stays in force with its price; the failed 16th leaves just the mark on the day load.
  expect(inForce(app)).toMatchObject({ day: '14-05-2027', price: 2999 });
  expect(app.page().failedLoads.day).toBe(true);
  await app.sendTo('110001');
  // The failed day is not remembered as a wish either: the move comes back to the 14th. The mark
  // goes when the next load of that kind starts.
  expect(inForce(app)).toMatchObject({ place: '110001', day: '14-05-2027' });
  expect(app.page().failedLoads.day).toBe(false);
});

test('a tapped day that another place or city lacks is given up', async () => {
  const app = openApp();
  await app.open(known.cakeOfThreeChoices);
  await app.sendTo(HOME);
  // The day is tapped first and the place changes before its reply. The 12th is booked out there,
  // so neither the day nor the wish for it may remain.
  await Promise.all([app.takeDay('12-05-2027'), app.sendTo(bookedOutPincode)]);
  expect([inForce(app).day, app.page().dayAskedFor]).toEqual(['', '']);

  await app.open(known.abroad);
  const goTo = (pincode: string) => {
    const city = { ...newLocationDetails(), pincode, catalogID: 'uk' };
    return app.dispatch(PdpAction.setCity(city, new HashMap([['uk', city]]), 'uk'));
  };
  await goTo('LON');
  // The same by way of setCity, which serves gifts that go abroad.
  await Promise.all([app.takeDay('14-05-2027'), goTo('MAN')]);
  expect([inForce(app).day, app.page().dayAskedFor]).toEqual(['', '']);
});

test('without an answer the price of a day is not known, and never the everyday one', async () => {
  const app = openApp();
  await app.open(known.dearerOnOneDay);
  await app.sendTo(HOME);
  fail('getDeliveryDateAndGeoPrice');
  await app.takeDay('15-05-2027');
  // The day is chosen although its price is unknown. Showing 2999 would be wrong, as this day
  // costs 3499, which the reload then finds.
  expect(inForce(app)).toMatchObject({ day: '15-05-2027', price: undefined });
  expect(app.page().failedLoads.day).toBe(true);
  await app.dispatch(PdpAction.loadOffer());
  expect(inForce(app)).toMatchObject({ day: '15-05-2027', price: 3499 });
  expect(app.page().failedLoads.day).toBe(false);
});

test('a gift that could not be loaded is not one that is gone', async () => {
  const app = openApp();
  const load = (productId: string) => app.dispatch(PdpAction.getProductDetails(request(productId)));
  const outcome = () => [app.page().showProductNoLongerAvailableView, app.page().failedLoads.product];
  await load('NONE');
  // A refusal ends the load normally. The mark is undefined and not false, because load writes
  // false only to take back an earlier failure.
  expect(outcome()).toEqual([true, undefined]);
  shop.faults.add({ operation: 'getProductDetails', kind: 'malformed', times: 4 });
  await load(known.cakeOfThreeChoices);
  // A malformed reply says nothing about the gift, so it counts as a failure and not as a gift
  // that is gone.
  expect(outcome()).toEqual([false, true]);
  // Sets the view for a gift that is gone once more, so that the last load has both marks to take
  // back.
  await load('NONE');
  await load(known.cakeOfThreeChoices);
  expect(outcome()).toEqual([false, false]);
});

test('a gift that loads leaves alone what the page asked for before; leaving it ends all', async () => {
  const app = openApp();
  shop.faults.add({ operation: 'getPriceSurgeDetails', kind: 'late', ms: 50 });
  const surge = app.dispatch(PdpAction.getPriceSurgeDetails(known.dearerOnOneDay));
  // Dispatched without app.open, whose leaveGift would drop the surge load. A gift that loads
  // overtakes just the kinds that build on it, and surge is not among them.
  await Promise.all([app.dispatch(PdpAction.getProductDetails(request(known.dearerOnOneDay))), surge]);
  expect(app.page().surgePriceDetails?.eventDates).toBe('15-05-2027');

  const opening = app.open(known.cakeOfThreeChoices);
  // True at once, before any reply, since load shows the loader before it sends its request.
  expect(app.isLoading()).toBe(true);
  app.dispatch(PdpAction.leaveGift());
  expect(app.isLoading()).toBe(false);
  // The dropped load still runs to its end and resolves; its reply finds itself overtaken and puts
  // no gift on the page.
  await opening;
  expect(app.page().productDetails).toBeUndefined();
  expect(app.isLoading()).toBe(false);
});

test('abroad a gift and its delivery cost what they do on the chosen day', async () => {
  const app = openApp();
  await app.open(known.abroad);
  const goTo = (pincode: string) => {
    const city = { ...newLocationDetails(), pincode, catalogID: 'uk' };
    return app.dispatch(PdpAction.setCity(city, new HashMap([['uk', city]]), 'uk'));
  };
  // Takes the second slot of the second method, both counted from 0, in one step together with the
  // day.
  const take = (selectedDeliveryDate: string) => {
    const calenderList = ['14-05-2027', '15-05-2027'];
    const choice = { selectedPosition: 1, slotIndex: 1, selectedDeliveryDate, calenderList };
    return app.dispatch(PdpAction.setShippingCalenderAndSelectedDeliveryDate(choice));
  };
  await goTo('LON');
  await app.dispatch(PdpAction.getShippingDetailsForIntl({ productId: known.abroad, city: 'LON' }));

  // Saturday is dearer.
  await take('15-05-2027');
  expect(inForce(app)).toMatchObject({
    day: '15-05-2027',
    method: 'INTL_FIXED',
    slot: '82',
    shippingCost: 749,
  });
  fail('shippingAndTimeSlot');
  await take('15-05-2027');
  // As at home, a failed request keeps the day and leaves the price unknown until the reload.
  expect(inForce(app)).toMatchObject({ day: '15-05-2027', price: undefined });
  await app.dispatch(PdpAction.loadOffer());
  expect(inForce(app)).toMatchObject({ day: '15-05-2027', price: expect.any(Number), shippingCost: 749 });
  // The same method costs 599 on Friday and 749 on Saturday, so the cost has to be read anew for
  // the day.
  await take('14-05-2027');
  expect(inForce(app)).toMatchObject({ day: '14-05-2027', shippingCost: 599 });

  // Both replies are held back, so the change of city overtakes the day while it is still loading.
  // No load may leave the loader standing afterwards.
  shop.faults.add({ operation: '*', kind: 'late', ms: 50, times: 2 });
  await Promise.all([take('15-05-2027'), goTo('MAN')]);
  expect(inForce(app)).toMatchObject({ place: 'MAN', day: '', method: '', shippingCost: '' });
  expect(app.isLoading()).toBe(false);
});

describe('while replies come late and in any order', () => {
  const gifts = [known.cakeOfThreeChoices, known.dearerOnOneDay, known.plantByHand, known.mugWithOnePhoto];
  const places = [HOME, known.closedPincode, bookedOutPincode];

  /** The same choices, each made when all is loaded. */
  const chooseCalmly = async (choice: ReturnType<typeof inForce>) => {
    const app = openApp();
    await app.open(choice.gift);
    await app.sendTo(choice.place);
    if (choice.variant) await app.takeVariant(choice.variant);
    if (choice.day) await app.takeDay(choice.day);
    if (choice.method) app.takeMethod(choice.methodPosition);
    if (choice.slot) app.takeSlot(choice.slotPosition);
    return inForce(app);
  };

  test.each([1, 2, 3, 4, 5, 6, 7, 8])('the page comes to rest on what was chosen last (%i)', async (seed) => {
    // The seed fixes the sequence of draws. It must not be 0, or the state would stay 0. Seed 1
    // starts at 7919, the first draw makes it 382258049, and that modulo 4 is 1, so the test opens
    // the second gift.
    let state = seed * 7919;
    const random = (below: number): number => {
      // The product stays far below 2 to the power of 53, so the arithmetic is exact.
      state = (state * 48271) % 2147483647;
      return state % below;
    };
    // An empty or missing list gives undefined; the 1 avoids a remainder by zero.
    const pick = <Item>(items: Item[] = []): Item | undefined => items[random(items.length || 1)];

    const app = openApp();
    const wanted = { gift: pick(gifts) ?? '', place: HOME, variant: '', day: '' };
    const taps = {
      gift: () => {
        // Another gift ends the wish for a variant and a day, but not for a place.
        Object.assign(wanted, { gift: pick(gifts), variant: '', day: '' });
        return app.open(wanted.gift);
      },
      place: () => {
        wanted.place = pick(places) ?? '';
        return app.sendTo(wanted.place);
      },
      variant: () => {
        // While the gift is loading there may be no variants yet; then the tap is left out and the
        // wish stays as it was.
        const variant = pick(app.page().hmVariants?.keys());
        if (!variant) return;
        wanted.variant = variant;
        return app.takeVariant(variant);
      },
      day: () => {
        const day = pick(app.page().calenderList.slice(0, 4));
        if (!day) return;
        wanted.day = day;
        return app.takeDay(day);
      },
      // Under the loader the list of methods is about to change.
      method: () => (app.isLoading() ? undefined : app.takeMethod(random(3))),
      slot: () => (app.isLoading() ? undefined : app.takeSlot(random(3))),
    };

    const tapSome = async () => {
      // Replies are held for 0 to 39 ms while taps follow each other after at most 11, so they
      // overlap and can come in another order.
      for (let reply = 0; reply < 60; reply += 1)
        shop.faults.add({ operation: '*', kind: 'late', ms: random(40) });
      const loads: unknown[] = [];
      for (let tap = 0; tap < 4; tap += 1) {
        // Place and day stand twice in the list and are drawn twice as often as gift and variant.
        loads.push(taps[pick(['gift', 'place', 'place', 'variant', 'day', 'day'] as const) ?? 'day']());
        await pause(random(12));
      }
      await Promise.all(loads);
      // Late replies that were not used up are removed, so that the unhurried repetition is not
      // slowed by them.
      shop.faults.clear();
      // Method and slot come last, when nothing loads any more, as their taps are ignored under
      // the loader.
      taps.method();
      taps.slot();
    };

    await app.open(wanted.gift);
    await app.sendTo(wanted.place);
    for (let round = 0; round < 6; round += 1) {
      await tapSome();
      const seen = inForce(app);
      // The repetition starts from what is seen, in a new store. A difference means that an
      // overtaken reply or an earlier choice has left something behind.
      expect(seen).toEqual(await chooseCalmly(seen));
      expect(app.isLoading()).toBe(false);
      expect(seen.place).toBe(wanted.place);
      // Where only its other form arrives, that one is on the page.
      expect([wanted.gift, `${wanted.gift}C`]).toContain(seen.gift);
      if (wanted.variant) expect(seen.variant).toBe(wanted.variant);
      // A place or variant chosen later may lack the wanted day; it has to be in force only where
      // it is still on offer.
      if (wanted.day && seen.days.includes(wanted.day)) expect(seen.day).toBe(wanted.day);
    }
  });
});
