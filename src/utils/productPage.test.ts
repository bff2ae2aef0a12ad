/*
 * Checks the short form of rating counts: 12345 becomes 123 hundreds, hence "12.3K".
 */
import { formatRatingCount } from './productPage';

test('thousands of ratings are shortened', () => {
  expect([0, 999, 1000, 1500, 12345].map(formatRatingCount)).toEqual([0, 999, '1K', '1.5K', '12.3K']);
});
