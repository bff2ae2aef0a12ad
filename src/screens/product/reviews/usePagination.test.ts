/*
 * Compares the pager's row, joined with spaces, at ten reviews a page, from no pages at all to a
 * cut on both sides.
 */
import { usePagination } from './usePagination';

test.each([
  [0, 1, ''],
  [9, 1, '1'],
  [25, 2, '1 2 3'],
  [60, 4, '1 2 3 4 5 6'],
  [70, 1, '1 2 3 4 5 ... 7'],
  [70, 3, '1 2 3 4 5 ... 7'],
  [70, 4, '1 ... 3 4 5 6 7'],
  [100, 6, '1 ... 5 6 7 ... 10'],
  [100, 7, '1 ... 6 7 8 9 10'],
])('%i reviews, page %i: "%s"', (totalCount, currentPage, pages) => {
  expect(usePagination({ totalCount, currentPage, pageSize: 10 }).join(' ')).toBe(pages);
});
