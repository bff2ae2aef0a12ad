/*
 * Checks the slot hours as a plain calculation, then renders the day chips, both method lists and
 * the coupon text one at a time. The components get hand-made props and no store provider; the
 * choice goes in as positions, and presses come out through callbacks that the tests watch.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { addDays, deviceNow, readTime, writeTime } from '@/base/clockTime';
import type { ShippingMethod, TimeSlot } from '@/base/shipping';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { DaDateSelection } from './DaDateSelection';
import { DaTimeSlot } from './DaTimeSlot';
import { PdpTimeSlot } from './PdpTimeSlot';
import { SpecialDates } from './SpecialDates';
import { hoursFromNow } from './slotHours';

/**
 * Counted from the device's clock, so that 0 is today whenever the tests run.
 */
const ahead = (days: number) => writeTime(addDays(deviceNow(), days), DD_MM_YYYY_FORMAT);

// 10:07 goes up to 10:30 and two hours lead to 12:30, while 10:30 stays as it is. A lead of 2.5 is
// cut to 2 whole hours. 23:45 goes up to midnight, which is written as 00:00.
test.each<[now: string, slot: TimeSlot, hours: string | undefined]>([
  ['10:07', { isDynamic: 'Y', leadTime: 2 }, '10:30-12:30'],
  ['10:30', { isDynamic: 'Y', leadTime: 2.5 }, '10:30-12:30'],
  ['23:45', { isDynamic: 'Y', leadTime: 1 }, '00:00-01:00'],
  ['10:07', { isDynamic: 'Y', leadTime: 0 }, undefined],
  ['10:07', { isDynamic: 'N', leadTime: 2 }, undefined],
])('at %s a slot %j has the hours %s', (now, slot, hours) => {
  const { start, end } = hoursFromNow(slot, readTime(now, 'HH:mm')) ?? {};
  // Without hours start is undefined and stays so, instead of becoming the text
  // "undefined-undefined".
  expect(start && `${start}-${end}`).toBe(hours);
});

test.each<[days: number[], chips: string[], link: string]>([
  [[0, 1, 2], ['Today', 'Tomorrow'], 'Later'],
  [[0, 2], ['Today'], 'Later'],
  [[1, 2], ['Tomorrow'], 'Later'],
  [[2, 3], [], 'Select Date'],
  [[], [], 'Select Date'],
])('of the days %j the nearest are %j', (days, chips, link) => {
  const onDateChange = jest.fn();
  const showCalender = jest.fn();
  render(
    <DaDateSelection
      calenderList={days.map(ahead)}
      pickedDate=""
      onDateChange={onDateChange}
      showCalender={showCalender}
    />,
  );
  const near = screen.queryAllByRole('radio');
  // Compares the places of the expected chips with 0, 1 and so on for every radio on the screen.
  // That checks their order, and a radio too many makes the lists differ in length.
  expect(chips.map((chip) => near.indexOf(screen.getByRole('radio', { name: new RegExp(chip) })))).toEqual([
    ...near.keys(),
  ]);
  near.forEach((chip) => void fireEvent.press(chip));
  // The near days stand first in each row: for [0, 2] with one chip, only day 0 may be reported.
  expect(onDateChange.mock.calls.map(([day]) => day)).toEqual(days.slice(0, chips.length).map(ahead));
  fireEvent.press(screen.getByText(link));
  expect(showCalender).toHaveBeenCalled();
});

test('a method tells its price; one without a price is not called free', () => {
  const list: Record<string, ShippingMethod> = {
    FREE: { shippingMethodName: 'Free of charge', priceDetails: { price: '' } },
    DEAR: { shippingMethodName: 'Dear', priceDetails: { price: 49 } },
    OPEN: { shippingMethodName: 'Not said' },
  };
  const ignore = () => undefined;
  render(
    <DaTimeSlot
      currentShippingData={Object.entries(list).map(([id, method]) => ({ [id]: method }))}
      selectedPosition={0}
      slotSelectedPosition={-1}
      onShippingDeliveryPress={ignore}
      onTimeSlotPres={ignore}
    />,
  );
  expect(screen.getAllByRole('radio')).toHaveLength(3);
  // The pattern has to fit the whole text, so the name "Free of charge" is not taken for a price.
  // Three methods but two prices: OPEN shows none.
  expect(screen.getAllByText(/^(Free|₹.*)$/).map((price) => price.props.children)).toEqual(['Free', '₹ 49']);
});

test('methods abroad are listed with their own prices and slots', () => {
  const onTimeSlotPres = jest.fn();
  const [start, end] = ['14:00:00', '17:00:00'];
  const slots = [{ timeSlotId: '82', startTime: start, endTime: end }];
  render(
    <PdpTimeSlot
      forPDPintlFlow
      currentShippingData={[
        { shippingMethodId: 'FREE', shippingMethodName: 'Standard', price: 0 },
        { shippingMethodId: 'FIXED', shippingMethodName: 'Fixed', price: 749, timeSlotsList: slots },
      ]}
      selectedPosition={1}
      slotSelectedPosition={-1}
      onShippingDeliveryPress={() => undefined}
      onTimeSlotPres={onTimeSlotPres}
    />,
  );
  // getByRole throws when nothing fits, so these lookups are checks themselves.
  screen.getByRole('radio', { name: 'Standard - Free' });
  screen.getByRole('radio', { name: 'Fixed - ₹749', checked: true });
  fireEvent.press(screen.getByText('14:00 - 17:00'));
  // The 0 is the place among the slots of the chosen method, not the method's own place, which is
  // 1. Slots are compared by content, so a copy would pass as well.
  expect(onTimeSlotPres).toHaveBeenCalledWith(0, slots[0]);
});

test('a coupon for a special day puts its code and discount where the server wants them', () => {
  render(
    <SpecialDates
      specialDateCouponDetails={{
        messageLine1: 'You plan for %date%.',
        date: '14 Feb',
        messageLine2: 'Get %discountMsg% with %couponCode% or %couponCode%!',
        discountMsg: '10% off',
        couponCode: 'LOVE$&',
      }}
    />,
  );
  expect(screen.getByText('You plan for 14 Feb.')).toBeOnTheScreen();
  // "$&" has a meaning in the replacement text of String.replace: read that way, the code would
  // come out as "LOVE%couponCode%". Only the first placeholder is filled; the second stays as it
  // came.
  expect(screen.getByText('Get 10% off with LOVE$& or %couponCode%!')).toBeOnTheScreen();
});
