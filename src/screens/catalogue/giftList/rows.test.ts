/*
 * Draws the rows as one string to check them: a space parts the tiles of a row, a bar parts the
 * rows, B stands for a banner and a strip appears as its kind.
 */
import { buildRows } from './rows';

/**
 * Ids count from 1 and places from 0, so the strip before index 14 stands before id 15.
 */
const gifts = (count: number) => Array.from({ length: count }, (_, place) => ({ productId: `${place + 1}` }));

test.each<[string, number, number[], string]>([
  ['banners among the gifts', 10, [3, 8], '1 2|B 3|4 5|6 B|7 8|9 10'],
  ['two banners side by side: the second has no place', 5, [3, 4], '1 2|B 3|4 5'],
  ['a banner beyond the gifts', 2, [9], '1 2'],
  ['a strip before the fifteenth gift', 15, [], '1 2|3 4|5 6|7 8|9 10|11 12|13 14|recentlyViewed|15'],
  [
    'strips that split no row',
    20,
    [1],
    'B 1|2 3|4 5|6 7|8 9|10 11|12 13|recentlyViewed|14 15|16 17|reviews|18 19|20',
  ],
])('%s', (_, count, positions, expected) => {
  const rows = buildRows(
    gifts(count),
    positions.map((position) => ({ position })),
  );
  const drawn = rows.map((row) =>
    row.kind === 'tiles'
      ? row.tiles.map((tile) => (tile.kind === 'gift' ? tile.gift.productId : 'B')).join(' ')
      : row.kind,
  );
  expect(drawn.join('|')).toBe(expected);
});
