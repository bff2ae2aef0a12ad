/*
 * Checks that texts are read into clock times and written back as expected, that unreadable ones
 * end as "Invalid date", and that device instants survive the round trip. These cases run inside
 * `describeInZones` with the clock set before each test. The month shifts stand outside, since
 * they work on wall clock times alone.
 */
import { addMonths, deviceDate, deviceTime, readTime, writeTime } from './clockTime';
import { describeInZones } from './testInZones';

const DAY = 'DD-MM-YYYY';
const EVERYTHING = 'YYYY-MM-DD HH:mm:ss.SSS';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

describeInZones(() => {
  // Built from local fields, so the phone's clock shows 23:30 on 17 December; rows without a year
  // take their missing parts from it.
  beforeEach(() => jest.setSystemTime(new Date(2026, 11, 17, 23, 30)));

  test.each([
    // What the app writes
    ['17-12-2026', DAY, 'ddd, DD MMM, YYYY', 'Thu, 17 Dec, 2026'],
    ['01-02-2028', DAY, "dddd Do MMMM 'YY, D/MM", "Tuesday 1st February '28, 1/02"],
    ['00:05:09', 'HH:mm:ss', 'H hh h mm ss SSS A a', '0 12 12 05 09 000 AM am'],
    ['12:30', 'HH:mm', 'HH hh:mm a', '12 12:30 pm'],
    // Other separators, short numbers, a text that ends early or goes on
    ['5/3/2027', DAY, DAY, '05-03-2027'],
    ['20270305', 'YYYYMMDD', DAY, '05-03-2027'],
    ['05-03-2027 10:00', DAY, EVERYTHING, '2027-03-05 00:00:00.000'],
    [' 13:05 Hrs', 'HH:mm', 'HH:mm', '13:05'],
    ["5th Mar '27, 03:04 PM", "Do MMM 'YY, hh:mm A", EVERYTHING, '2027-03-05 15:04:00.000'],
    ['12:10 am', 'hh:mm a', 'HH:mm', '00:10'],
    ['24:00:00', 'HH:mm', 'hh:mm a', '12:00 am'],
    ['31-12-2027 24-00-00', 'DD-MM-YYYY HH-mm-ss', EVERYTHING, '2028-01-01 00:00:00.000'],
    // What is missing is that of today
    ['Fri, Dec 18', 'ddd, MMM DD', DAY, '18-12-2026'],
    ['09:00', 'HH:mm', EVERYTHING, '2026-12-17 09:00:00.000'],
    ['Mar 2027', 'MMM YYYY', DAY, '01-03-2027'],
    // Days and hours that two of the zones skip or have twice
    ['14-03-2027 02-30-00', 'DD-MM-YYYY HH-mm-ss', EVERYTHING, '2027-03-14 02:30:00.000'],
    ['26-09-2027 02-30-00', 'DD-MM-YYYY HH-mm-ss', EVERYTHING, '2027-09-26 02:30:00.000'],
    ['29-02-2028', DAY, DAY, '29-02-2028'],
  ])('%j in %j is %j %j', (text, from, to, expected) => {
    expect(writeTime(readTime(text, from), to)).toBe(expected);
  });

  // "2027-03-05" is split into day 20, month 27 and year 03, and `Date.UTC` carries that month
  // over, so it no longer matches. "Thu, Dec 18" fails because that day is a Friday in 2026.
  test.each([
    ['29-02-2027', DAY],
    ['31-04-2027', DAY],
    ['00-01-2027', DAY],
    ['01-13-2027', DAY],
    ['2027-03-05', DAY],
    ['Today', DAY],
    ['', DAY],
    [undefined, DAY],
    [{}, DAY],
    ['Thu, Dec 18', 'ddd, MMM D'],
    ['18 Dez 2026', 'DD MMM YYYY'],
    ['24:01', 'HH:mm'],
    ['31-04-2027 24:00', 'DD-MM-YYYY HH:mm'],
    ['10:60', 'HH:mm'],
    ['soon', 'x'],
  ])('%j is no time in %j', (text, pattern) => {
    expect(writeTime(readTime(text, pattern), EVERYTHING)).toBe('Invalid date');
  });

  test('the device clock and the instant lead back to each other', () => {
    const instant = new Date(2027, 6, 31, 23, 59, 59, 999);
    expect(writeTime(deviceTime(instant), EVERYTHING)).toBe('2027-07-31 23:59:59.999');
    // Pattern "x" goes through `deviceTime`, so `deviceDate` has to undo the same zone offset.
    expect(deviceDate(readTime(`${instant.getTime()}`, 'x'))).toEqual(instant);
  });
});

// One month after 31 May first gives 31 June, which runs over to 1 July; setting day 0 then steps
// back to 30 June.
test.each([
  ['29-02-2028', -12, '28-02-2027'],
  ['31-05-2027', 1, '30-06-2027'],
  ['31-10-2027', 4, '29-02-2028'],
  ['15-01-2027', -1, '15-12-2026'],
])('%s and %i months is %s', (day, months, expected) => {
  expect(writeTime(addMonths(readTime(day, DAY), months), DAY)).toBe(expected);
});
