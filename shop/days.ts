import type { ShopClock } from './clock';

const INDIA_AHEAD = 5.5 * 3_600_000;
const DAY = 86_400_000;

/** Midnight of a "DD-MM-YYYY" day as if India lay at Greenwich; "DD/MM/YYYY" is taken too. */
const midnightOf = (day: string): number => {
  const [date = 0, month = 0, year = 0] = day.split(/[-/]/).map(Number);
  return Date.UTC(year, month - 1, date);
};

/** The instant at which a clock in India shows this day and time. */
export const instantOf = (day: string, time = '00:00:00'): number => {
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number);
  return midnightOf(day) - INDIA_AHEAD + ((hours * 60 + minutes) * 60 + seconds) * 1000;
};

/** How many days ahead a day lies; 0 is today. An empty text lies far behind. */
export const daysAhead = (day: string, clock: ShopClock): number =>
  Math.round((midnightOf(day) - midnightOf(clock.dayText())) / DAY);

/** Words of a day in English: {weekday: "Sat", month: "Dec", day: "20", year: "2025"}. */
export const dayWords = (day: string): { weekday: string; month: string; day: string; year: string } => {
  const [weekday = '', date = '', month = '', year = ''] = new Date(midnightOf(day))
    .toUTCString()
    .split(/,? /);
  return { weekday, month, day: date, year };
};
