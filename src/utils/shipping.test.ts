/*
 * Checks the helpers around delivery: the choice of method and slot, methods abroad, days on
 * offer, twin gifts and the way times are written. The first tests share one list of methods with
 * a chosen method and slot; the test for abroad reuses two of its methods inside a server reply
 * and as the offer of a day. Much of it pins down what comes back for input that is unknown, empty
 * or malformed, since the callers get zeros, empty texts or empty lists there and no error.
 */
import type { ShippingMethodList } from '@/base/shipping';
import { modifyShippingData, parseInternationalShipping } from './abroadShipping';
import { findFirstNonExistingElement, placeAmongDays } from './deliveryDays';
import { getSelectedPosition, getSelectedShipInfo, getShippingMethod } from './shippingMethods';
import { getShippingTimeSlotObject } from './shippingSummary';
import { getFormatedTime, getFormatedTimeSlot, getTimeSlot12hr, slotTimes24 } from './slotTimes';
import { getSameSkuProductIds, isSameSku } from './twinGifts';

const slot = (timeSlotId: string, startTime: string, endTime: string) => ({ timeSlotId, startTime, endTime });
const standard = {
  shippingMethodName: 'Standard',
  priceDetails: { price: 0 },
  timeSlots: [slot('11', '09:00:00', '13:00:00'), slot('12', '13:00:00', '17:00:00')],
};
const express = {
  shippingMethodName: 'Express',
  priceDetails: { price: 49 },
  timeSlots: [slot('21', '08:00:00', '10:00:00'), slot('22', '10:00:00', '12:00:00')],
};
/**
 * Its price is a text and it has no slots, unlike the two methods above.
 */
const midnight = { shippingMethodName: 'Midnight', priceDetails: { price: '199' } };
/**
 * Each method stands in a record of its own, with its id as the key.
 */
const data: ShippingMethodList = [{ STD: standard }, { EXP: express }, { MID: midnight }];
const shipping = { data, selectedShippingMethod: 'EXP', selectedTimeSlot: '22' };

test('finds the chosen method and slot in a list of methods', () => {
  expect(getSelectedPosition(shipping)).toEqual({
    selectedPosition: 1,
    sMethodPrice: 49,
    selectedSlotIndex: 1,
    sShipMethodName: 'Express',
  });
  // An unknown id gives position 0, the same as the first method has; the empty name tells the two
  // apart.
  const unknown = { ...shipping, selectedShippingMethod: 'X' };
  expect(Object.values(getSelectedPosition(unknown))).toEqual([0, 0, 0, '']);
  expect(Object.values(getSelectedShipInfo(shipping))).toEqual(['EXP', 49, '22']);
  // Ids are compared without conversion: the number 21 does not find the slot "21".
  expect(['21', '31', 21].map((id) => getShippingMethod(data, id))).toEqual(['EXP', '', '']);
  expect(getShippingMethod([{ STD: standard, EXP: express }], '21')).toBe('EXP');
});

test('sums up methods and slots for the events', () => {
  // The methods are all listed with their prices, but the slots are those of the chosen method
  // alone.
  expect(getShippingTimeSlotObject(shipping)).toEqual({
    shippingMethodName: 'Express',
    shippingPrice: 49,
    shippingMethod: 'Standard:0,Express:49,Midnight:199',
    timeSlot: '08:00:00-10:00:00,10:00:00-12:00:00',
    selectedTimeSlot: '10:00:00-12:00:00',
  });
});

// Some entries are no arrays, so Jest hands over each entry as one argument. A table of arrays
// alone would be spread, and [] would arrive as no argument at all.
test.each([undefined, null, 'x', {}, [], [null, 'x'], [{ STD: null }]])(
  'a list of methods that is %j harms nobody',
  (list) => {
    expect(getShippingMethod(list, '11')).toBe('');
    const methods = [{ shippingMethodId: 'STD', price: 5 }];
    expect(modifyShippingData(methods, list, 0)).toEqual({ shippingDetails: methods });
  },
);

test('a gift has a twin only when the server found one', () => {
  // The substitute is there in either case, so only the message can make the difference.
  const gift = (responseMessage: string) => ({
    productId: 'A',
    assocProductDetails: { responseMessage, substituteProduct: { productId: 'B' } },
  });
  expect([gift('success'), gift('failure'), {}, undefined].map(isSameSku)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect(getSameSkuProductIds(gift('success'))).toBe('A,B');
});

test('reads the methods abroad and takes over the price of the chosen day', () => {
  // A price comes as a bare number or inside a record. The second method has no slots and must not
  // get a list of them.
  const reply = {
    shippingDetails: {
      INTL_STD: {
        ...standard,
        priceDetails: 500,
        earliestDelivery: '<b>6 Mar</b>',
        productShipmentMethodId: '10',
      },
      INTL_EXP: { shippingMethodName: 'Fast', priceDetails: { price: 900 } },
    },
  };
  const abroad = parseInternationalShipping(JSON.stringify(reply));
  expect(abroad.selectedPosition).toBe(-1);
  expect(abroad.shippingDetails[0]).toMatchObject({
    shippingMethodId: 'INTL_STD',
    price: 500,
    timeSlotsList: [{ timeSlotId: '11', startTime: '09:00:00', endTime: '13:00:00' }, { timeSlotId: '12' }],
  });
  expect(abroad.shippingDetails[1]).not.toHaveProperty('timeSlotsList');

  // A deep copy: a shallow one would share the methods with the original and hide a write into
  // them.
  const before = structuredClone(abroad);
  // The last argument is the position of the chosen method, here INTL_EXP, whose price of 49 on
  // that day lands in updatedPrice.
  const onDay = modifyShippingData(abroad.shippingDetails, [{ INTL_EXP: express }], 1);
  expect(onDay.shippingDetails.map((method) => method.updatedPrice)).toEqual([undefined, 49]);
  expect(abroad).toEqual(before);
  // Another day does not offer the method: the price of the day before is no longer true.
  expect(modifyShippingData(onDay.shippingDetails, [{ INTL_STD: standard }], 1)).toEqual({
    shippingDetails: abroad.shippingDetails,
  });
  expect(parseInternationalShipping('<html>')).toEqual({ shippingDetails: [], selectedPosition: -1 });
});

test('tells the places of days on offer and the first that is not blocked', () => {
  const days = ['12-05-2025', '13-05-2025', '15-05-2025'];
  // The position in the list decides, whatever the clock says: the first day is today, the second
  // tomorrow, and both the third and an unlisted day are later.
  const places = [...days, '16-05-2025'].map((day) => placeAmongDays(days, day).deliveryDay);
  expect(places.map(({ today, tomorrow, later }) => [today, tomorrow, later].indexOf(true))).toEqual([
    0, 1, 2, 2,
  ]);
  expect(findFirstNonExistingElement('12-05-2025,13-05-2025', days)).toBe('15-05-2025');
  expect(findFirstNonExistingElement(['12-05-2025'], days)).toBe('13-05-2025');
  expect(findFirstNonExistingElement(undefined, days)).toBe('12-05-2025');
  // With all days blocked none is left, which gives an empty text.
  expect(findFirstNonExistingElement(days, days)).toBe('');
});

// A missing end reads "Invalid date" on the 12-hour clock but empties the 24-hour text, which
// still gets its " Hrs" when asked for.
test.each([
  ['09:00:00', '13:00:00', '09:00 am - 01:00 pm', '09:00 - 13:00'],
  ['00:00', '12:30', '12:00 am - 12:30 pm', '00:00 - 12:30'],
  ['09:00', undefined, '09:00 am - Invalid date', ''],
])('the slot from %j to %j', (startTime, endTime, on12, on24) => {
  expect(getTimeSlot12hr(startTime, endTime)).toBe(on12);
  expect(slotTimes24({ startTime, endTime })).toBe(on24);
  expect(slotTimes24({ startTime, endTime }, true)).toBe(`${on24} Hrs`);
});

// Here the hour has no leading zero and AM or PM is in capitals, unlike in the slots above.
test('a single time', () => {
  const times = ['00:30:00', '12:00:00', '13:05:00', ''];
  expect(times.map(getFormatedTimeSlot)).toEqual(['12:30 AM', '12:00 PM', '1:05 PM', '']);
  expect(getFormatedTime('13:05:09')).toBe('13:05');
});
