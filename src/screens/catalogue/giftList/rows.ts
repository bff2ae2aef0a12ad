import type { GiftListItem, ListRow, ListTile, PromotionalBanner } from './records';

const TILES_A_ROW = 2;

/** The strips as wide as the page, by the gift before whose row they stand. */
const STRIPS: Record<number, ListRow | undefined> = {
  14: { kind: 'recentlyViewed' },
  18: { kind: 'reviews' },
};

/**
 * The gifts two by two, with the banners and strips among them. A banner's position counts gifts and banners
 * together; a place before a gift holds one banner, so of two neighbours only the first is shown.
 */
export const buildRows = (gifts: GiftListItem[], banners: PromotionalBanner[] = []): ListRow[] => {
  const rows: ListRow[] = [];
  let tiles: ListTile[] = [];
  let nextPosition = 1;

  const add = (tile: ListTile): void => {
    if (tiles.length === 0) rows.push({ kind: 'tiles', tiles });
    tiles.push(tile);
    if (tiles.length === TILES_A_ROW) tiles = [];
  };

  gifts.forEach((gift, index) => {
    const strip = STRIPS[index];
    // A row that waits for its second tile comes after the strip.
    if (strip) rows.splice(rows.length - tiles.length, 0, strip);
    const banner = banners.find(({ position }) => Number(position) - nextPosition === index);
    if (banner) {
      add({ kind: 'banner', index, banner });
      nextPosition += 1;
    }
    add({ kind: 'gift', index, gift });
  });
  return rows;
};
