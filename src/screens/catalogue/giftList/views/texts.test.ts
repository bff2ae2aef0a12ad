/*
 * Checks three wordings or colours a shopper sees: a filter option's title, the colour behind a
 * reviewer's initial, and the age of a review.
 */
import { optionTitle } from './FilterRows';
import { avatarColor, timeAgo } from './reviewTexts';

// An upper bound of "*" or 0 means no upper bound. A count of 0 drops the brackets but leaves the
// space before them.
test.each([
  [{ priceFrom: '500', priceTo: '999.0', count: 12 }, '₹500 TO ₹999 (12)'],
  [{ priceFrom: 2000, priceTo: '*', count: 3 }, '₹2000 AND ABOVE (3)'],
  [{ priceFrom: '2000', priceTo: 0, count: 0 }, '₹2000 AND ABOVE '],
  [{ displayName: 'Birthday', count: 7 }, 'Birthday (7)'],
])('the option %o reads "%s"', (option, title) => expect(optionTitle(option)).toBe(title));

// "Al" has two letters, so the third channel starts over with "A": 41, 6c, 41.
test.each([
  ['User', '#557365'],
  ['Al', '#416c41'],
  ['अमित', '#052e3f'],
])('%s has the colour %s', (name, color) => expect(avatarColor(name)).toBe(color));

const HOUR = 3_600_000;
// The instant is 0, so the second argument is the time passed. A negative one is raised to a
// minute; 364 days fall short of a year and give 364 / 30, rounded down to 12 months.
test.each([
  [-1, '1 minute ago'],
  [HOUR, '1 hour ago'],
  [47 * HOUR, '1 day ago'],
  [13 * 24 * HOUR, '1 week ago'],
  [364 * 24 * HOUR, '12 months ago'],
  [800 * 24 * HOUR, '2 years ago'],
])('after %i milliseconds a review is from "%s"', (passed, text) => expect(timeAgo(0, passed)).toBe(text));
