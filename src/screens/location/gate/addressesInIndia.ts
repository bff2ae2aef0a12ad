import type { SavedAddress } from '@/base/addresses';

/** The gate offers no others: abroad it asks for a city. */
export const inIndia = (addresses: readonly SavedAddress[]): SavedAddress[] =>
  addresses.filter(({ countryGeoName }) => countryGeoName?.toLowerCase() === 'india');

/** Of one row of the list. */
export const ADDRESS_HEIGHT = 70;

const FEWEST_ROWS = 2;

/** Where the room ends before the rows do, one of them is cut through: nobody takes those above it for all. */
export const heightOfList = (rows: number, room: number): number => {
  const height = rows * ADDRESS_HEIGHT;
  const whole = Math.max(FEWEST_ROWS, Math.floor(room / ADDRESS_HEIGHT - 0.5));
  return height <= room ? height : Math.min(height, (whole + 0.5) * ADDRESS_HEIGHT);
};
