/*
 * Checks how shipping methods and their slots are read, summed up and carried over to a twin. The
 * cases share one offer of three methods: Standard with slots 11 and 12, Express with 21 and 22,
 * and Midnight without slots. A change to a slot id or price there can reach into more than one
 * test.
 */
import type { ShippingMethodList } from '@/base/shipping';
import {
  getShippingDetailForSameSku,
  getShippingInfo,
  getShippingTimeSlotForCourier,
  getShippingTimeSlotForIntnl,
} from './shipping';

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
 * Has no slots and a price given as text, which getShippingInfo hands on unconverted.
 */
const midnight = { shippingMethodName: 'Midnight', priceDetails: { price: '199' } };
/**
 * Each method sits in an object of its own under its id, so the place in the array is its
 * position.
 */
const data: ShippingMethodList = [{ STD: standard }, { EXP: express }, { MID: midnight }];

test('a method comes with its first slot, if it has any', () => {
  // Object.values follows the order in which getShippingInfo sets its keys: id, price, slot id,
  // name. Reordering them there would fail these checks.
  expect(Object.values(getShippingInfo(data, 1))).toEqual(['EXP', 49, '21', 'Express']);
  expect(Object.values(getShippingInfo(data, 2))).toEqual(['MID', '199', '', 'Midnight']);
});

test('sums up the way of a courier, and the ways abroad', () => {
  expect(getShippingTimeSlotForCourier(data)).toEqual({
    shippingMethodName: 'Standard',
    shippingPrice: 0,
    shippingMethod: 'Standard:0',
    timeSlot: '09:00:00-13:00:00',
    selectedTimeSlot: '09:00:00-13:00:00',
  });
  const shippingDetails = [
    { shippingMethodName: 'Standard', price: 500, timeSlotsList: standard.timeSlots },
    { shippingMethodName: 'Fast', price: 900 },
  ];
  // timeSlot joins the first slot of each method with a comma. Fast has none, which leaves the
  // comma at the end and, as Fast is the chosen one, an empty selectedTimeSlot.
  expect(getShippingTimeSlotForIntnl({ shippingDetails, selectedPosition: 1 })).toEqual({
    shippingMethodName: 'Fast',
    shippingPrice: 900,
    shippingMethod: 'Standard:500,Fast:900',
    timeSlot: '09:00:00-13:00:00,',
    selectedTimeSlot: '',
  });
  expect(getShippingTimeSlotForIntnl({ shippingDetails, selectedPosition: -1 }).shippingMethodName).toBe('');
});

test.each([undefined, null, 'x', {}, [], [null, 'x'], [{ STD: null }]])(
  'a list of methods that is %j harms nobody',
  (list) => {
    expect(getShippingInfo(list, 0).sTimeSlotId).toBe('');
    expect(getShippingTimeSlotForCourier(list).selectedTimeSlot).toBe('');
  },
);

const twin = { sShipping: data, sShipMethodId: 'STD', sTimeSlotId: '12' };

// After the label come the saved slot, the present slot, the fallback and the expected method with
// its slot. No method offers 98 or 99, so these are passed over. An undefined fallback keeps the
// present choice of 99, while an empty one takes slot 11.
test.each([
  ['the saved slot', '21', '12', '11', 'EXP 21'],
  ['the present slot when the saved one is not offered', '99', '12', '21', 'STD 12'],
  ['the fallback', '', '99', '22', 'EXP 22'],
  ['what was chosen when the fallback is not offered', '', '99', '98', 'STD 99'],
  ['what was chosen without a fallback', '', '99', undefined, 'STD 99'],
  ['the first slot of the first method', '', '99', '', 'STD 11'],
])('the twin takes %s', (_which, timeSlot, sTimeSlotId, fallback, expected) => {
  const chosen = getShippingDetailForSameSku({ ...twin, sTimeSlotId }, { timeSlot }, fallback);
  expect(`${chosen.sShipMethodId} ${chosen.sTimeSlotId}`).toBe(expected);
});
