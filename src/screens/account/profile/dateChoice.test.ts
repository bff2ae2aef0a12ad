/*
 * Checks how a half-chosen date reacts to one more part, with the clock held at 5 March 2027 so
 * that "today" and "ahead" have fixed meanings.
 */
import { setTime, setTimeBack } from '../../../../scripts/testClock';
import { datesOnOffer, readParts, withPart, writeParts } from './dateChoice';

beforeAll(() => setTime('2027-03-05T10:00:00+05:30'));
afterAll(setTimeBack);

test.each([
  ['a day moves to the end of a shorter month', '1990-01-31', { month: 4 }, '1990-04-30'],
  ['and of a shorter February', '2024-02-29', { year: 1991 }, '1991-02-28'],
  ['a month that lies ahead is chosen again', '1990-08-05', { year: 2027 }, ''],
  ['a day that lies ahead moves to today', '2026-03-31', { year: 2027 }, '2027-03-05'],
  ['the others stay', '1990-08-05', { day: 6 }, '1990-08-06'],
])('%s', (_, date, part, chosen) => {
  // In the third row 2027 offers only months 1 to 3, so August is dropped and the date becomes
  // empty.
  expect(writeParts(withPart(readParts(date), part))).toBe(chosen);
});

test('nothing ahead is on offer', () => {
  const { years, months, days } = datesOnOffer({ year: 2027, month: 3 });
  expect([years[0], months.at(-1), days.at(-1)]).toEqual([2027, 3, 5]);
  // Without a year February is measured in 2000, a leap year.
  expect(datesOnOffer({ month: 2 }).days).toHaveLength(29);
});
