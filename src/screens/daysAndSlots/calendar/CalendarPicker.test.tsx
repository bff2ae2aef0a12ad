/*
 * Renders the picker with a few props, works it by buttons, keys and taps, and checks which days
 * reach `onDateChange` and how a day is named to a screen reader. The helpers find days and
 * buttons by role and name, so those names are part of what is tested. The sums behind a month are
 * tested apart, without rendering. Everything but the last test runs through `describeInZones`,
 * because a day with a clock change is not 24 hours long.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { WEEKDAYS } from '@/base/clockTime';
import { describeInZones } from '@/base/testInZones';
import { CalendarPicker } from './CalendarPicker';
import { columnOf, daysOf, readDay } from './months';

const open = (props: Partial<Parameters<typeof CalendarPicker>[0]>) => {
  const onDateChange = jest.fn();
  render(<CalendarPicker selectedDate="" onDateChange={onDateChange} {...props} />);
  return onDateChange;
};
/**
 * The name is a pattern, so a leading space matters: ' 6 January' does not match 16 or 26 January.
 */
const day = (name: string) => screen.getByRole('radio', { name: new RegExp(name) });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pressKey = (key: string) =>
  fireEvent(screen.getByLabelText(/^\w+ \d{4}$/), 'keyDown', {
    nativeEvent: { key },
    preventDefault: () => undefined,
  });

describeInZones(() => {
  test.each([
    ['01-01-2027', 'Friday', 31],
    // Summer time begins or ends in these.
    ['01-03-2026', 'Sunday', 31],
    ['01-11-2026', 'Sunday', 30],
    ['01-04-2027', 'Thursday', 30],
    ['01-02-2026', 'Sunday', 28],
    ['01-02-2028', 'Tuesday', 29],
    ['01-05-2027', 'Saturday', 31],
  ])('the month of %s begins on a %s and has %i days', (first, weekday, count) => {
    const days = daysOf(readDay(first));
    // The size of the set equals the count only if no day occurs twice.
    expect([WEEKDAYS[columnOf(readDay(first))], days.length, new Set(days).size]).toEqual([
      weekday,
      count,
      count,
    ]);
  });

  test('arrows lead over the end of the year, up to the first and the last day', () => {
    const onDateChange = open({
      selectedDate: '31-12-2026',
      minDate: readDay('30-12-2026'),
      maxDate: readDay('05-01-2027'),
      isFromDACalender: true,
    });
    // December is the month of `minDate`, so there is no way back, although 29 December is still
    // drawn.
    expect(screen.getByRole('button', { name: 'Previous month' })).toBeDisabled();
    expect(day('29 December')).toBeDisabled();
    fireEvent.press(day('Wednesday, 30 December 2026'));

    press('Next month');
    screen.getByRole('heading', { name: 'January 2027' });
    expect(screen.getByRole('button', { name: 'Next month' })).toBeDisabled();
    expect(day(' 6 January')).toBeDisabled();
    fireEvent.press(day('Tuesday, 5 January 2027'));
    expect(onDateChange.mock.calls).toEqual([['30-12-2026'], ['05-01-2027']]);
  });

  test('keys lead from day to day and choose one', () => {
    const onDateChange = open({
      selectedDate: '31-12-2026',
      minDate: readDay('10-12-2026'),
      enabledDates: ['31-12-2026', '07-01-2027'],
    });
    pressKey('ArrowRight');
    screen.getByRole('heading', { name: /January/ });
    pressKey(' ');
    expect(onDateChange).not.toHaveBeenCalled();
    // From 1 January, which is not enabled, down leads to the 8th and left to the 7th, which is.
    for (const key of ['ArrowDown', 'ArrowLeft', ' ']) pressKey(key);
    expect(onDateChange.mock.calls).toEqual([['07-01-2027']]);
    // No way leads before the first day.
    for (const key of ['PageUp', 'PageUp', 'ArrowUp', 'ArrowUp', 'ArrowUp', 'ArrowUp']) pressKey(key);
    // Without a limit, two months back from 7 January and then four weeks would end in October.
    screen.getByRole('heading', { name: /December/ });
  });
});

test('a screen reader hears what is special about a day', () => {
  open({
    selectedDate: ['05-01-2027', '06-01-2027'],
    enabledDates: ['05-01-2027', '07-01-2027', '08-01-2027'],
    eventDates: ['07-01-2027', '09-01-2027'],
    freeDeliveryDates: ['07-01-2027', '08-01-2027'],
  });
  expect(day(' 5 January')).toBeChecked();
  expect(day(' 6 January')).toHaveAccessibleName('Wednesday, 6 January 2027, included');
  // The 7th is in both lists, and the higher price silences the free delivery; the 9th is not
  // enabled, so its price goes unsaid.
  expect(day(' 7 January')).toHaveAccessibleName('Thursday, 7 January 2027, costs more');
  expect(day(' 8 January')).toHaveAccessibleName('Friday, 8 January 2027, free delivery');
  expect(day(' 9 January')).toHaveAccessibleName('Saturday, 9 January 2027');
  expect(day(' 9 January')).toBeDisabled();
});
