/*
 * Checks journeyOf with a table of statuses and records: how many steps count as reached, and what
 * the last two are called and dated. The records pass through readSubOrderDetails first, so its
 * reading of raw data is covered as well.
 */
import { journeyOf } from './journey';
import { readSubOrderDetails, type SubOrderDetails } from './trackingRecord';

/** In India; in Greenwich it is still the day before. */
const march = (day: number, time = '02:30') => Date.parse(`2024-03-0${day}T${time}:00+05:30`);

/**
 * `changes` replaces whole top-level entries, so a new deliveryDetails drops the default day and
 * slot together.
 */
const details = (changes: object = {}) =>
  readSubOrderDetails({
    subOrderDetails: {
      orderDate: march(1),
      GiftingPartnerAssignedDate: march(2),
      processingStatusDate: march(3),
      OutForDeliveryStatusDate: march(4),
      deliveredDate: null,
      deliveryDetails: {
        estimatedDeliveryDate: march(5),
        deliveryStartTime: '09:00:00',
        deliveryEndTime: '13:30:00',
      },
      ...changes,
    },
  }) as SubOrderDetails;

const slot = (deliveryStartTime: string, deliveryEndTime: string) =>
  details({ deliveryDetails: { estimatedDeliveryDate: march(5), deliveryStartTime, deliveryEndTime } });

const OUT = ['Out For Delivery', "04 Mar '24, 02:30 AM"];
const ESTIMATE = ['Estimated Delivery', "9:00AM - 1:30PM, 05 Mar '24"];
const delivered = details({ deliveredDate: march(5, '14:05') });

// The number is the count of reached steps. 'Lost In Transit' reaches 0 because its step is not
// among the five, which makes the position -1; a slot from 00:00:00 shows the day alone, as
// midnight is written as "".
test.each([
  ['Confirmed', details(), 1, OUT, ESTIMATE],
  ['Processing', details({ OutForDeliveryStatusDate: null }), 3, ['Out For Delivery', ''], ESTIMATE],
  ['Shipped', details(), 4, ['Shipped', OUT[1]], ESTIMATE],
  ['Shipped', delivered, 4, ['Shipped', "05 Mar '24, 02:05 PM"], ESTIMATE],
  ['Delivered', delivered, 5, OUT, ['Delivered', "05 Mar '24, 02:05 PM"]],
  ['Delivery Attempted', details(), 5, OUT, ['Delivery Attempted', ESTIMATE[1]]],
  ['Lost In Transit', details(), 0, OUT, ESTIMATE],
  ['Confirmed', slot('00:00:00', '06:00:00'), 1, OUT, ['Estimated Delivery', "05 Mar '24"]],
  ['Confirmed', slot('12:00:00', '23:59:00'), 1, OUT, [ESTIMATE[0], "12:00PM - 11:59PM, 05 Mar '24"]],
  ['Confirmed', details({ deliveryDetails: null }), 1, OUT, ['Estimated Delivery', '']],
])('of a gift that is "%s"', (status, record, reached, fourth, fifth) => {
  const steps = journeyOf(status, record);
  // Equal only if the reached steps are the first ones, without a gap.
  expect(steps.filter(({ isReached }) => isReached)).toEqual(steps.slice(0, reached));
  expect(steps.slice(3).map(({ name, date }) => [name, date])).toEqual([fourth, fifth]);
});
