/*
 * Runs actions through the reducer of the gift page and compares the state that results, without a
 * store, network or screen. The builders at the top make places, shipping replies and gifts.
 * `fresh` starts from the initial state and `stateAfter` from a given one, and both freeze what
 * goes in and what comes out, so one state can be the start of several expectations. Where a
 * leftover could hide in any field, a case compares the whole state with that of a shorter run in
 * which the choice was never made.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { HashMap } from '@/base/hashMap';
import { type LocationDetails, newLocationDetails } from '@/base/location';
import type { PersonalizedEntry, ProductDetails } from '@/base/product';
import type { DayShipping, ShippingData } from '@/base/shipping';
import { ActionTypes } from '../actionTypes';
import { photoBox, textBox } from './colourSets';
import { PdpAction } from './pdpAction';
import { pdpChange, pdpReducers } from './reducer';
import { initialPdpState, type PdpState } from './state';

/** Changing anything of it in place is an error. */
const frozen = <Value>(value: Value): Value => {
  // A write to a frozen object throws in module code, which is strict, so a change that alters its
  // input fails the test. The walk goes down through nested objects and arrays without a check for
  // cycles; a value that contains itself would overflow the stack.
  if (typeof value === 'object' && value) Object.values(Object.freeze(value)).forEach(frozen);
  return value;
};

/**
 * Actions apply from left to right, each to the frozen result of the one before. The start is
 * frozen as well, so a caller may branch from it again, as the tests do with `chosen`.
 */
const stateAfter = (start: PdpState, ...actions: UnknownAction[]): PdpState =>
  actions.reduce((state, action) => frozen(pdpReducers(state, frozen(action))), frozen(start));
const fresh = (...actions: UnknownAction[]): PdpState => stateAfter(initialPdpState, ...actions);

/**
 * The catalogue ID is that of India unless one is given. The saved places further down are filed
 * under the same IDs.
 */
const place = (pincode: string, cityName: string, catalogID = 'india'): LocationDetails => ({
  ...newLocationDetails(),
  pincode,
  cityName,
  catalogID,
});
const bengaluru = place('560038', 'Bengaluru');
const delhi = place('110001', 'Delhi');
const london = place('LON', 'London', '44');

/**
 * Imitates the methods of one day, all at one price. The last ID is the marked method and its
 * first slot the marked slot: `methods(49, 'STD', 'EXP')` marks EXP and `EXP-1`, while STD is at
 * position 0. At least one ID is needed, or the marked slot would read `undefined-1`.
 */
const methods = (price: number, ...ids: string[]): DayShipping => ({
  data: ids.map((id) => ({
    [id]: {
      shippingMethodName: `By ${id}`,
      priceDetails: { price },
      timeSlots: [{ timeSlotId: `${id}-1` }, { timeSlotId: `${id}-2` }],
    },
  })),
  selectedShippingMethod: ids.at(-1),
  selectedTimeSlot: `${ids.at(-1)}-1`,
});

/**
 * The 14th is left out, so the list is not a plain run of days.
 */
const days = ['12-05-2027', '13-05-2027', '15-05-2027'];
/**
 * The total is the price of the methods plus 500 for the gift, so `dates(49, 'STD')` gives 549.
 * The first day is the marked one.
 */
const dates = (price: number, ...ids: string[]): ShippingData => ({
  deliveryDates: { isDatesAvailable: true, deliveryDates: days, selectedDeliveryDate: days[0] },
  shippingDetails: methods(price, ...ids),
  priceDetails: { price: price + 500 },
});

/**
 * The gift is its own main gift here; only the test of variants further down passes two different
 * records.
 */
const show = (gift: ProductDetails) =>
  pdpChange(ActionTypes.PRODUCT_DETAIL, { productDetails: gift, productDetailsMain: gift });
const find = (locationDetails: LocationDetails, shipping_data: ShippingData, twinShipping?: ShippingData) =>
  pdpChange(ActionTypes.FETCH_EARLIEST_SHIP_DETAILS, { locationDetails, shipping_data, twinShipping });

/**
 * Apart from their IDs the two gifts differ only in `primaryCategoryId`. The tests expect a hand
 * delivery for the cake and a courier for the mug.
 */
const cake: ProductDetails = { productId: 'CAKE', primaryCategoryId: 'CAKE' };
const mug: ProductDetails = { productId: 'MUG', primaryCategoryId: 'COURIER' };

/**
 * These flags go in with the position and are expected back unchanged as `deliveryDay`.
 */
const secondDay = { today: false, tomorrow: true, later: false };
/** The shopper takes the second day, the other method and its second slot. */
const choose = [
  pdpChange(ActionTypes.DATE_TIME_SLOT_TOMORROW, {
    selectedDeliveryDate: '13-05-2027',
    shippingInfo: methods(49, 'STD', 'EXP'),
  }),
  PdpAction.setSelectedPosition(0, secondDay),
  PdpAction.setSelectedSlotPosition(1, 'STD-2'),
];

test('the shopper picks day, method and slot of a hand delivery; those of a courier are proposed', () => {
  // The reply marks 12-05-2027 and EXP, yet for a hand delivery neither may count as chosen. Only
  // the calendar, the place and the total of 0 + 500 are expected to show.
  const loaded = fresh(show(cake), find(bengaluru, dates(0, 'STD', 'EXP')));
  expect(loaded).toMatchObject({
    calenderList: days,
    selectedDeliveryDate: '',
    sShipMethodId: '',
    productPrice: { price: 500 },
    delivery_location: '560038, Bengaluru',
  });
  const chosen = stateAfter(loaded, ...choose);
  // STD stands at position 0 although the reply marks EXP, so the position decides. The 49 comes
  // from the methods of the second day; those of the first cost 0.
  expect(chosen).toMatchObject({
    selectedDeliveryDate: '13-05-2027',
    deliveryDay: secondDay,
    selectedPosition: 0,
    sShipMethodId: 'STD',
    sShipMethodPrice: 49,
    sTimeSlotId: 'STD-2',
    slotSelectedPosition: 1,
  });
  // Back to the first day, whose methods are known; the slot is to be picked again.
  const firstDay = pdpChange(ActionTypes.SET_SELECTED_POSITION_AND_SHIPPING, {
    selectedDeliveryDate: '12-05-2027',
    shippingDetails: methods(0, 'STD', 'EXP').data,
    selectedPosition: 1,
  });
  // Position 1 of the first day is EXP at price 0. `STD-2` belongs to the method that was left, so
  // the slot falls back to an empty ID and to index -1, which means none.
  expect(stateAfter(chosen, firstDay)).toMatchObject({
    selectedDeliveryDate: '12-05-2027',
    deliveryDay: { today: true },
    sShipMethodId: 'EXP',
    sShipMethodPrice: 0,
    sTimeSlotId: '',
    slotSelectedPosition: -1,
  });
  // The day, the method and its price of 99 are in force here without any action of the shopper.
  expect(fresh(show(mug), find(bengaluru, dates(99, 'COURIER')))).toMatchObject({
    selectedDeliveryDate: '12-05-2027',
    sShipMethodId: 'COURIER',
    sShipMethodPrice: 99,
  });
});

test('nothing that was chosen for one place or variant is left for the next', () => {
  const chosen = fresh(show(cake), find(bengaluru, dates(0, 'STD', 'EXP')), ...choose);
  const elsewhere = find(delhi, dates(79, 'STD'));
  // Compares whole states, so a single field left over from Bengaluru would make them differ.
  // `toEqual` treats a missing field and an undefined one alike, so a cleared field may be either.
  expect(stateAfter(chosen, elsewhere)).toEqual(fresh(show(cake), elsewhere));

  // No new dates arrive here to cover the old ones, so the choice has to be cleared by the move
  // from 560038 to 110001 itself.
  const unreached = pdpChange(ActionTypes.NO_SHIPPING_AVAILABLE, { locationDetails: delhi });
  expect(stateAfter(chosen, unreached)).toMatchObject({
    selectedDeliveryDate: '',
    deliveryDay: { today: true },
    shippingDetailsTomorrow: undefined,
    sShipMethodId: '',
    sTimeSlotId: '',
    slotSelectedPosition: -1,
    pinCode: '110001',
    calenderList: [],
    isNoDateAvailable: true,
    showLocation: true,
  });
});

describe('a gift that is sold both ways', () => {
  const twinOf = (productId: string) => ({
    assocProductDetails: { responseMessage: 'success', substituteProduct: { productId } },
  });
  // Each form names the other as its substitute. The courier form has a price of 400 of its own,
  // so the 500 expected for it below can only be the total from the shipping reply.
  const byHand = { ...cake, ...twinOf('MUG'), productPrice: { price: 500 } };
  const byCourier = { ...mug, ...twinOf('CAKE'), productPrice: { price: 400 } };
  const handDates = dates(49, 'STD', 'EXP');
  const courierDates = dates(0, 'COURIER');

  // Whichever form is opened, the fields of both forms must come out the same. Only the shipping
  // details and the positions follow the gift on the page.
  test.each([
    ['by hand', byHand, byCourier, handDates, courierDates],
    ['by courier', byCourier, byHand, courierDates, handDates],
  ])('knows both forms when it is opened %s', (_way, gift, twin, shipping, twinShipping) => {
    const know = pdpChange(ActionTypes.PRODUCT_DETAIL_SAME_SKU, { shown: gift, other: twin });
    // The totals are 0 + 500 by courier and 49 + 500 = 549 by hand. Each reply marks its last
    // method: EXP at position 1 of two, COURIER at position 0 of one.
    expect(fresh(show(gift), know, find(bengaluru, shipping, twinShipping))).toMatchObject({
      courierSku: byCourier,
      expressSku: byHand,
      courierSkuEnabled: true,
      expressSkuEnabled: true,
      courierShipMethodId: 'COURIER',
      expressShipMethodId: 'EXP',
      expressShipMethodPrice: 49,
      courierPrice: { price: 500 },
      expressPrice: { price: 549 },
      shippingDetails: shipping.shippingDetails?.data,
      selectedPosition: gift === byHand ? 1 : 0,
      selectedPositionToday: gift === byHand ? 1 : 0,
    });
  });

  test('says which form does not reach the place', () => {
    // A reply without dates can still carry a price. The 1 must not surface as `expressPrice`,
    // since that form cannot be ordered for this place.
    const closed: ShippingData = { deliveryDates: { isDatesAvailable: false }, priceDetails: { price: 1 } };
    expect(fresh(show(byCourier), find(delhi, courierDates, closed))).toMatchObject({
      courierSkuEnabled: true,
      expressSkuEnabled: false,
      expressShipMethodId: '',
      expressPrice: undefined,
    });
    // Without a twin neither is on offer.
    expect(fresh(show(mug), find(delhi, courierDates))).toMatchObject({
      courierSkuEnabled: false,
      expressSkuEnabled: false,
    });
  });
});

describe('abroad', () => {
  const city = (location: LocationDetails) =>
    pdpChange(ActionTypes.INTERNATIONAL_CITY, { location, catalogId: location.catalogID });
  // The position marks EXP, which has both a price of 900 and an updated one of 950.
  const abroad = {
    shippingDetails: [
      { shippingMethodId: 'STD', price: 500 },
      { shippingMethodId: 'EXP', price: 900, updatedPrice: { price: 950 } },
    ],
    selectedPosition: 1,
  };
  // Carries a complete choice of day, method and slot, so that anything a later action leaves
  // behind will show.
  const calendar = pdpChange(ActionTypes.SET_SHIP_CALENDER_SELECTED_DEL_DATE, {
    shippingDetails: abroad,
    calenderList: days,
    selectedDeliveryDate: '15-05-2027',
    sShipMethodId: 'EXP',
    sShipMethodName: 'Express',
    sShipMethodPrice: 950,
    sTimeSlotId: '7',
    sTimeSlotStart: '09:00:00',
    sTimeSlotEnd: '13:00:00',
  });

  test('another city, or a choice that cannot be read, leaves nothing to order by', () => {
    const chosen = fresh(city(london), calendar);
    expect(chosen).toMatchObject({ selectedDeliveryDate: '15-05-2027', sTimeSlotId: '7', pinCode: 'LON' });
    const paris = city(place('PAR', 'Paris', '33'));
    // Paris after a finished choice for London has to equal Paris alone.
    expect(stateAfter(chosen, paris)).toEqual(fresh(paris));
    // Without a payload the choice is dropped but the city stays: the result equals London as it
    // was before the calendar was used.
    expect(stateAfter(chosen, pdpChange(ActionTypes.SET_SHIP_CALENDER_SELECTED_DEL_DATE))).toEqual(
      fresh(city(london)),
    );
  });

  test('the price is that of the day', () => {
    // `updatedPrice` goes before `price`, so 950 is expected and not 900.
    const onDay = pdpChange(ActionTypes.SHIPPING_DETAILS_FOR_INTL_WITH_DATE, abroad);
    expect(fresh(onDay)).toMatchObject({ sShipMethodId: 'EXP', sShipMethodPrice: 950, selectedPosition: 1 });
  });

  test('the slot sheet opens with a method and the slot that it marks', () => {
    const open = (selectedPosition: number) =>
      PdpAction.getShippingDetailsForIntlNewFlow(methods(70, 'STD', 'EXP'), { selectedPosition });
    // `EXP-1` is the slot that the reply marks and the first one of EXP, hence index 0.
    const opened = fresh(open(1));
    expect(opened).toMatchObject({
      selectedPosition: 1,
      sShipMethodId: 'EXP',
      sShipMethodPrice: 70,
      sTimeSlotId: 'EXP-1',
      slotSelectedPosition: 0,
    });
    // Position 5 is beyond the two methods. The state has to stay as it was, with the method and
    // slot already in force.
    expect(stateAfter(opened, open(5))).toEqual(opened);
  });
});

describe('personalisation', () => {
  // The value doubles as the file name, so the tests can tell texts and photos apart by `fileName`
  // alone.
  const entry = (fieldName: string, value: string): PersonalizedEntry => ({
    fieldName,
    contentType: fieldName === 'photo' ? 'IMAGE' : 'TEXT',
    value: [value],
    fileName: value,
  });
  const enter = (productId: string, personalizedOptions: PersonalizedEntry) =>
    PdpAction.setPersonalizedDetails({ productId, personalizedOptions, personalizedText: '' });
  // Two fields of one gift, so that a later entry can be seen to touch only its own field.
  const entered = [enter('MUG', entry('photo', 'a.jpg')), enter('MUG', entry('name', 'Asha'))];

  // The second photo has the same field name as the first and takes over its position, ahead of
  // the text. An entry for a gift that is unrelated to the noted one leaves only itself in the
  // list.
  test.each([
    ['another photo takes the place of the first', enter('MUG', entry('photo', 'b.jpg')), ['b.jpg', 'Asha']],
    ['another gift starts anew', enter('CAKE', entry('name', 'Ravi')), ['Ravi']],
  ])('%s', (_what, action, files) => {
    const { personalizedOptions } = fresh(...entered, action);
    expect(personalizedOptions.map(({ fileName }) => fileName)).toEqual(files);
  });

  test('an entry for one form of a gift keeps those of the other', () => {
    const twinOf = (productId: string) => ({ responseMessage: 'success', substituteProduct: { productId } });
    const courier = { ...mug, assocProductDetails: twinOf('MUG-HAND') };
    const byHand = { ...cake, productId: 'MUG-HAND', assocProductDetails: twinOf('MUG') };
    // The second entry comes under another product ID. Without the link between the twins it would
    // start a new list, as the cake does above, and the photo would be gone.
    const state = fresh(
      show(courier),
      enter('MUG', entry('photo', 'a.jpg')),
      show(byHand),
      enter('MUG-HAND', entry('name', 'Asha')),
    );
    expect(state.personalizedOptions.map(({ fileName }) => fileName)).toEqual(['a.jpg', 'Asha']);
  });

  test('what was entered for a gift waits for it while another one is on the page, and more may come in', () => {
    // The last entry is for the mug while the cake is on the page. It has to join the photo that
    // waits for the mug and stay out of the list of the cake.
    const inCake = fresh(
      show(mug),
      enter('MUG', entry('photo', 'a.jpg')),
      show(cake),
      enter('CAKE', entry('name', 'Ravi')),
      enter('MUG', entry('name', 'Asha')),
    );
    const filesOf = ({ personalizedOptions }: PdpState) =>
      personalizedOptions.map(({ fileName }) => fileName);
    expect(filesOf(inCake)).toEqual(['Ravi']);
    // Leaving keeps the entries of both gifts, and opening one of them brings back its own. Both
    // expectations branch from the same `left`.
    const left = stateAfter(inCake, { type: ActionTypes.LEAVE_GIFT });
    expect(filesOf(stateAfter(left, show(mug)))).toEqual(['a.jpg', 'Asha']);
    expect(filesOf(stateAfter(left, show(cake)))).toEqual(['Ravi']);
  });

  test('its photo is in place for every variant and for the twin, until the gift is in the cart', () => {
    const main = {
      ...mug,
      assocProductDetails: { responseMessage: 'success', substituteProduct: { productId: 'TWIN' } },
      personalizedInfo: { personalizedOptions: [{ contentType: 'TEXT', value: ['Asha'] } as const] },
    };
    // The page shows the variant MUG-L of the main gift MUG, so an entry noted under MUG cannot be
    // matched by the ID of the variant alone.
    const open = pdpChange(ActionTypes.PRODUCT_DETAIL, {
      productDetails: { ...main, productId: 'MUG-L' },
      productDetailsMain: main,
    });
    // The photo is entered before the gift opens and the shipping reply comes last, so the box has
    // to be right after both.
    const boxAfter = (productId: string) =>
      fresh(enter(productId, entry('photo', 'a.jpg')), open, find(delhi, dates(0, 'COURIER'))).uploadPhoto;
    // MUG is the main gift and TWIN its other form. CAKE is unrelated, so its photo must not fill
    // the box.
    expect(['MUG', 'TWIN', 'CAKE'].map(boxAfter)).toEqual([
      photoBox.photoInPlace,
      photoBox.photoInPlace,
      photoBox.awaitingPhoto,
    ]);

    // The text also stands in the product record itself. Clearing only the entries would leave
    // 'Asha' there for the next order.
    expect(fresh(...entered, open, PdpAction.resetPersonalizedImageAndText())).toMatchObject({
      personalizedOptions: [],
      UpdatedProductID: '',
      isAddToCart: true,
      productDetails: { personalizedInfo: { personalizedOptions: [{ value: [] }] } },
      personalizedText: textBox.awaitingTextLocked,
    });
  });
});

test('a gift that is left keeps what made it personal; place and day of its own end with it', () => {
  const dated = { deliveryDate: '13-05-2027', timeSlot: 'STD-2' };
  // Both saved places carry a day and a slot, so it can be seen which of them lose these on
  // leaving.
  const list = new HashMap([
    ['44', { ...london, ...dated }],
    ['india', { ...bengaluru, ...dated }],
  ]);
  // Bengaluru is saved for India, while the gift itself goes to Delhi. The steps after that add a
  // choice, photos, the popup status and address data, so that leaving has something to drop and
  // something to keep.
  const used = (country: string) =>
    fresh(
      PdpAction.setSelectedCountry(country),
      show(cake),
      pdpChange(ActionTypes.SET_DATE_TIME, list),
      pdpChange(ActionTypes.FETCH_EARLIEST_SHIP_DETAILS, {
        locationDetails: delhi,
        locationDetailsList: list,
        shipping_data: dates(0, 'STD'),
      }),
      ...choose,
      PdpAction.setPersonalizedDetails({
        productId: 'CAKE',
        personalizedOptions: { fieldName: 'photo', contentType: 'IMAGE', value: ['a.jpg', 'b.jpg'] },
        personalizedText: '',
      }),
      PdpAction.setSupressedProductPopUpStatus(),
      PdpAction.saveProductInfoAtAddress({ productId: 'CAKE' }),
    );
  const left = stateAfter(used('india'), { type: ActionTypes.LEAVE_GIFT });
  // Bengaluru comes back because it is the place saved for India; Delhi belonged to the gift. The
  // count of 2 is that of the two photo values.
  expect(left).toMatchObject({
    pinCode: '560038',
    locationDetails: bengaluru,
    delivery_location: '560038, Bengaluru',
    selectedCountry: { catalogId: 'india' },
    selectedDeliveryDate: '',
    calenderList: [],
    UpdatedProductID: 'CAKE',
    personalizedOptions: [{ value: ['a.jpg', 'b.jpg'] }],
    uploadImageCount: 2,
    showSupressedProductPopUp: false,
  });
  expect([left.productDetails, left.productParams]).toEqual([undefined, undefined]);
  // Only the place in India loses its day and slot; the one saved under '44' keeps both.
  expect(left.locationDetailsList?.get('india')).toEqual(bengaluru);
  expect(left.locationDetailsList?.get('44')).toEqual({ ...london, ...dated });
  // The selected country decides which saved place comes back: London for '44', and none for '33',
  // under which nothing is saved.
  expect(stateAfter(used('44'), { type: ActionTypes.LEAVE_GIFT }).pinCode).toBe('LON');
  expect(stateAfter(used('33'), { type: ActionTypes.LEAVE_GIFT }).pinCode).toBe('');

  // Compares with the same run made anew, so `productParams` may be the only field that changes.
  const params = stateAfter(used('india'), PdpAction.clearProductParams());
  expect(params).toEqual({ ...used('india'), productParams: undefined });
});

test('a logout leaves neither places nor the people who live there', () => {
  const addressed = { ...bengaluru, name: 'Asha', address: '12, 4th Cross' };
  const used = fresh(find(addressed, dates(0, 'STD')));
  // The record of the place outlives the logout, so it is taken out and searched as text. A name
  // or address left in a nested field would be found as well.
  const { locationDetails, ...left } = stateAfter(used, { type: ActionTypes.RESET_PDP_DATA });
  expect(left).toMatchObject({ pinCode: '', delivery_location_name: '', UpdatedProductID: '' });
  expect(JSON.stringify(locationDetails)).not.toMatch(/Asha|Cross/);
});

test('an address that was chosen for one place is not noted for another', () => {
  const chosen = fresh(find(bengaluru, dates(0, 'STD')), PdpAction.setSelectedAddressPosition(2, 'ADDRESS'));
  // The same PIN code again is no move, so the chosen address stays.
  expect(stateAfter(chosen, find(bengaluru, dates(0, 'STD'))).selectedContactMechId).toBe('ADDRESS');
  // These are different ways to change the place. `removeLocationAndPinCode` leaves an empty PIN
  // code, which counts as a move too.
  const roads = [
    pdpChange(ActionTypes.LOCATION_PIN_CODE, delhi),
    pdpChange(ActionTypes.LOCATION_PIN_CODE_PLP, { locationDetails: delhi }),
    PdpAction.updateLocationAndPinCode(delhi),
    PdpAction.removeLocationAndPinCode(),
    PdpAction.clearSelectedLocationDetails(),
    pdpChange(ActionTypes.INTERNATIONAL_CITY, { location: london }),
  ];
  // Each starts from the same `chosen`, so one cannot hide what another leaves behind.
  for (const road of roads)
    expect(stateAfter(chosen, road)).toMatchObject({
      selectedContactMechId: '',
      selectedAddressPosition: -1,
      calenderList: [],
    });
});

test('the location box names the place that is in force', () => {
  // The error is set first, so the `false` expected below shows that choosing a place takes the
  // mark away.
  const missing = PdpAction.setRequiredFieldError(ActionTypes.LOCATION_ERROR);
  const choosePlace = pdpChange(ActionTypes.LOCATION_PIN_CODE_PLP, { locationDetails: delhi });
  const chosen = fresh(missing, choosePlace);
  expect(chosen).toMatchObject({
    pinCode: '110001',
    delivery_location: '110001, Delhi',
    delivery_location_header: '110001',
    delivery_location_error: false,
  });
  const savedAddress = { ...bengaluru, city: 'Bengaluru', name: 'Asha' };
  // The name of the receiver goes into the header only, and the box keeps PIN code and city.
  // Without a name the header was the bare PIN code.
  expect(stateAfter(chosen, find(savedAddress, dates(0, 'STD')))).toMatchObject({
    delivery_location: '560038, Bengaluru',
    delivery_location_header: 'Asha-560038, Bengaluru',
  });
  expect(stateAfter(chosen, PdpAction.removeLocationAndPinCode())).toMatchObject({
    pinCode: '',
    delivery_location: '',
  });
});

test('further pages of saved addresses follow the first', () => {
  const page = (viewIndex: number, ...ids: string[]) =>
    pdpChange(ActionTypes.SAVED_ADDRESS, {
      addressIndex: { viewIndex, completeSize: 3 },
      savedAddress: ids.map((contactMechId) => ({ contactMechId })),
    });
  const listed = (...pages: UnknownAction[]) =>
    fresh(...pages).savedAddress.map(({ contactMechId }) => contactMechId);
  // Index 1 appends to what is listed, while index 0 replaces it, so loading the first page again
  // gives no duplicates.
  expect(listed(page(0, 'A', 'B'), page(1, 'C'))).toEqual(['A', 'B', 'C']);
  expect(listed(page(0, 'A', 'B'), page(0, 'C'))).toEqual(['C']);
});

test('add-ons offered again keep the quantities that were chosen', () => {
  // Offers come with quantity 0, so another number in the result can only be the one that was
  // chosen.
  const offer = (...productIds: string[]) =>
    pdpChange(ActionTypes.FREQ_ADDONS, {
      addons: productIds.map((productId) => ({ productId, quantity: 0 })),
      addonCategory: 'FBT_PRODUCT',
    });
  const card = pdpChange(ActionTypes.FREQ_ADDONS_UPDATE, [{ productId: 'CARD', quantity: 1 }]);
  // The second offer has CARD at 0, but the chosen 1 wins. Order and members of the list are those
  // of the new offer.
  expect(fresh(offer('CARD'), card, offer('BALLOON', 'CARD')).freqAddons).toEqual([
    { productId: 'BALLOON', quantity: 0 },
    { productId: 'CARD', quantity: 1 },
  ]);
});
