/*
 * Checks the two lines that tell where a delivery goes and when. Each raw suborder first passes
 * through readOrderDetail, so the lines are written from the shape which that reader produces,
 * with its handling of absent fields.
 */
import { writePlace, writeWhen } from './deliveryLines';
import { readOrderDetail } from './orderDetail';

const deliveryOf = (subOrder: object) => {
  const order = readOrderDetail({ isPaymentReceived: true, allSubOrders: [subOrder] });
  if (!order?.allSubOrders[0]) throw new Error('no delivery');
  return order.allSubOrders[0];
};

const recipientName = 'Kamala Rao';
const street = {
  recipientName,
  flatHouseNo: 'Flat 3',
  address1: '4 Temple Street',
  areaLocality: 'Malleswaram',
  landmark: 'near the lake',
  city: 'Bengaluru',
  postalCode: '560003',
  countryGeoName: 'India',
};

// Abroad the postal code is left out, so 'LEE' does not follow Leeds. A digital gift shows name
// and city, or nothing when the city is '_NA_'.
test.each([
  [{ recipientInfo: street }, true, 'Flat 3, 4 Temple Street, Malleswaram, near the lake, Bengaluru 560003'],
  [{ recipientInfo: street }, false, '4 Temple Street, near the lake, Bengaluru 560003'],
  [
    {
      recipientInfo: {
        doorBellName: 'Rao',
        houseNo: '7',
        address1: 'Elm Road',
        address2: 'LS1 4AP',
        city: 'Leeds',
        postalCode: 'LEE',
        countryGeoName: 'United Kingdom',
      },
    },
    true,
    'Doorbell Name-Rao, 7, Elm Road, LS1 4AP, Leeds',
  ],
  [{ isDigital: true, recipientInfo: { recipientName, city: 'Pune' } }, true, 'Kamala Rao,Pune'],
  [{ isDigital: true, recipientInfo: { recipientName, city: '_NA_' } }, true, ''],
])('where a gift goes: %j, with flat and locality: %s', (subOrder, hasFlatAndLocality, line) => {
  expect(writePlace(deliveryOf(subOrder), hasFlatAndLocality)).toBe(line);
});

test('a shopper in New York reads the day on which the gift arrives in India', () => {
  // Puts the phone 300 minutes behind UTC. 20:00 UTC on 4 January is 15:00 that day in New York
  // but 01:30 on the 5th in India, and the 5th is expected.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(300);
  const estimatedDeliveryDate = Date.parse('2024-01-04T20:00:00Z');
  const when = (timeSlot?: object) =>
    writeWhen(deliveryOf({ shippingInfo: { estimatedDeliveryDate, timeSlot } }));
  expect(when({ startTime: '00:00:00', endTime: '12:30:00' })).toBe('05 Jan 24, 12:00 AM - 12:30 PM');
  expect(when()).toBe('05 Jan 24');
  expect(writeWhen(deliveryOf({}))).toBe('');
});
