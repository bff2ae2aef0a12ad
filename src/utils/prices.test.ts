/*
 * Checks the saving shown beside a price and the grouping of digits. One table serves three
 * functions, since all of them start from the same difference in paise.
 */
import { getCurrencyIndianFormatted, getDiscount, getDiscountPrice, getListPriceCondition } from './prices';

// 100 paise off 20000 are 0.5 percent, which rounds up to 1; 100 off 100000 round to 0, although
// the price counts as reduced.
test.each([
  [{ listPrice: 999, price: 799 }, true, 20, 200],
  [{ listPrice: 200, price: 199 }, true, 1, 1],
  [{ listPrice: '1000', price: '999' }, true, 0, 1],
  // 3593.50, which a sum in rupees misses by a hair
  [{ listPrice: 8982.3, price: 5388.8 }, true, 40, 3594],
  [{ listPrice: 799, price: 799 }, false, 0, 0],
  [{ listPrice: 0, price: 799 }, false, 0, 0],
  [{ listPrice: 999 }, false, 0, 0],
  [undefined, false, 0, 0],
])('%j is reduced: %s, by %d percent, by %d rupees', (price, isReduced, percent, rupees) => {
  expect([getListPriceCondition(price), getDiscount(price), getDiscountPrice(price)]).toEqual([
    isReduced,
    percent,
    rupees,
  ]);
});

test('digits are grouped the Indian way', () => {
  expect([999, 100_000, 1_234_567, '1500'].map(getCurrencyIndianFormatted)).toEqual([
    '999',
    '1,00,000',
    '12,34,567',
    '1500',
  ]);
});
