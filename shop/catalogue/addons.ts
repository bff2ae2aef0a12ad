/*
 * Turns a short table of extras, such as candles and cards, into add-ons with prices in paise.
 * They do not pass through `makeGift`, so they have no slug, variants or lead days.
 */
import type { Addon } from './gift';
import { rupees } from './making';

/**
 * Takes both prices in rupees: 49 becomes 4900 paise. `look` picks the picture within the category
 * and need not follow the rows: the third chocolate has look 5.
 */
const row = (
  id: string,
  name: string,
  price: number,
  listPrice: number,
  category: Addon['category'],
  look: number,
  info: string,
): Addon => ({
  id,
  name,
  price: rupees(price),
  listPrice: rupees(listPrice),
  category,
  picture: `gift/${category}-${look}`,
  info,
});

/** Small things that go with a gift. */
export const addons: Addon[] = [
  row('ADDN101', 'Birthday Candles', 49, 69, 'candles', 0, 'Set of 10'),
  row('ADDN102', 'Scented Candle', 199, 249, 'candles', 1, 'Burns for 20 hours'),
  row('ADDN103', 'Number Candles', 79, 79, 'candles', 2, 'All digits from 0 to 9, two of each'),
  row('ADDN201', 'Greeting Card', 99, 99, 'cards', 0, 'With an envelope'),
  row('ADDN202', 'Love Letter Card', 129, 149, 'cards', 1, 'Sealed with a heart'),
  row('ADDN301', 'Balloons', 149, 199, 'balloons', 0, 'Five, filled with air'),
  row('ADDN302', 'Party Popper', 99, 99, 'balloons', 1, 'One bang, much confetti'),
  row('ADDN401', 'Small Truffle Box', 249, 299, 'chocolates', 0, 'Six truffles'),
  row('ADDN402', 'Milk Chocolate Bar', 119, 119, 'chocolates', 2, '80 grams'),
  row('ADDN403', 'Bonbons', 149, 179, 'chocolates', 5, '100 grams'),
];
