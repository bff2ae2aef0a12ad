/*
 * Checks the properties built for product page events against one sample gift, without recording
 * an event. The clock is frozen for the whole suite, because the today and tomorrow flags depend
 * on the current day. The last test provokes a failure and looks for it in the journal.
 */
import { newLocationDetails } from '@/base/location';
import { journal } from '@/platform/journal';
import {
  buyNowClicked,
  commonDataForCt,
  deliveryTypeSelected,
  freeMessageCardAdded,
  type ProductEventInput,
} from './productEvents';

const rose = {
  productId: 'ROSE',
  urlIdentifier: 'red-roses',
  primaryCategoryId: 'EXPRESS',
  productName: 'Red Roses',
  productPrice: { price: 850, listPrice: '1000' },
  catalogId: 'india',
};
/**
 * Carries two values for the day difference, 0 and 3. The expected 0 shows that a zero from
 * shippingEvents counts as known and does not give way to the 3.
 */
const input: ProductEventInput = {
  ...rose,
  pinCode: '560038',
  delivery_location: 'Indiranagar',
  city: 'Bengaluru',
  selectedDeliveryDate: '14-03-2027',
  shippingEvents: { nextAvailableDateDiff: 0 },
  next_available_date_difference: 3,
  shippingMethodName: 'Standard',
  timeSlot: '09:00 am - 01:00 pm',
};

// Months count from zero, so this is 13 March 2027, ten minutes before local midnight; a delivery
// on the 14th must still count as tomorrow.
beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 2, 13, 23, 50) }));
afterAll(() => jest.useRealTimers());

test('the common fields say what is sent where and when', () => {
  expect(commonDataForCt(input)).toMatchObject({
    page_name: 'red-roses',
    pid: 'ROSE',
    strike_price: '1000',
    discount_percentage: 15,
    delivery_type: 'EXPRESS',
    is_international: false,
    area: 'Indiranagar',
    city: 'Bengaluru',
    date_of_delivery: new Date(2027, 2, 14),
    is_date_today: false,
    is_date_tomorrow: true,
    next_available_date_difference: 0,
    delivery_slot: '09:00 am - 01:00 pm',
  });
  // A courier gets the default slot although no timeSlot is given, and a missing date ends as an
  // empty text.
  expect(commonDataForCt({ ...rose, shippingMethodName: 'Courier' })).toMatchObject({
    date_of_delivery: '',
    is_date_tomorrow: false,
    delivery_slot: '09:00 am - 09:00 pm',
  });
  // buyNowClicked puts delivery_location in the place of city, hence Indiranagar where
  // commonDataForCt keeps Bengaluru.
  expect(buyNowClicked({ ...input, photo_count: 2 })).toMatchObject({ city: 'Indiranagar', photo_count: 2 });
});

test('a chosen delivery type is read from the methods of the day', () => {
  const slot = { timeSlotId: '12', startTime: '13:00:00', endTime: '17:00:00' };
  const method = { shippingMethodName: 'Standard', priceDetails: { price: 49 }, timeSlots: [slot] };
  const page = {
    productDetails: rose,
    shippingDetails: [{ EXP: {} }, { STD: method }],
    sShipMethodId: 'STD',
    sTimeSlotId: '12',
    locationDetails: { ...newLocationDetails(), deliveryLocation: 'Indiranagar', cityName: 'Bengaluru' },
    shipping_data: { nextAvailableDifference: { nextAvailableDateDiff: 1 } },
  };
  expect(deliveryTypeSelected(page)).toMatchObject({
    pid: 'ROSE',
    city: 'Indiranagar',
    next_available_date_difference: 1,
    delivery_shipping: 'Standard',
    delivery_shipping_fee: 49,
    delivery_slot: '01:00 pm - 05:00 pm',
  });
  // With no method of that id, the slot cannot be looked up either, and both fields end without a
  // value.
  expect(deliveryTypeSelected({ ...page, sShipMethodId: 'MID' })).toMatchObject({
    delivery_shipping: undefined,
    delivery_slot: '',
  });
});

test('fields that cannot be put together are left out and logged', () => {
  // The getter throws as soon as the card's fields are read, which makes the builder fail halfway.
  const card = Object.defineProperty({}, 'occasion', {
    get: () => {
      throw new Error('broken');
    },
  });
  expect(freeMessageCardAdded(input, card)).toBeUndefined();
  expect(journal.of('firebase', 'log').map(({ details }) => details[0])).toEqual(['freeMessageCardAdded']);
});
