import { deviceNow } from '@/base/clockTime';

/** A date while it is being chosen: parts may be missing. Months count from 1. */
interface DateParts {
  year?: number;
  month?: number;
  day?: number;
}

const OLDEST = 110;

const countTo = (last: number): number[] => Array.from({ length: last }, (_, index) => index + 1);

/**
 * The years, months and days on offer beside what is chosen already: none lies ahead. A view hands over `useToday()`.
 */
export const datesOnOffer = ({ year, month }: DateParts, today = deviceNow()) => {
  const now = new Date(today);
  const thisYear = now.getUTCFullYear();
  const isThisYear = year === thisYear;
  const isThisMonth = isThisYear && month === now.getUTCMonth() + 1;
  // Day 0 is the last of the month before. Without a year, February may have 29 days.
  const monthLength = month ? new Date(Date.UTC(year ?? 2000, month, 0)).getUTCDate() : 31;
  return {
    years: countTo(OLDEST).map((age) => thisYear - age + 1),
    months: countTo(isThisYear ? now.getUTCMonth() + 1 : 12),
    days: countTo(isThisMonth ? now.getUTCDate() : monthLength),
  };
};

/** Takes one more part. What no longer goes with it is to be chosen again; a day moves to the end of a shorter month. */
export const withPart = (parts: DateParts, part: DateParts): DateParts => {
  const { year, month, day } = { ...parts, ...part };
  const isMonthLeft = month !== undefined && datesOnOffer({ year }).months.includes(month);
  const { days } = datesOnOffer({ year, month: isMonthLeft ? month : undefined });
  return { year, month: isMonthLeft ? month : undefined, day: day && Math.min(day, days.length) };
};

export const readParts = (date: string): DateParts => {
  const [year, month, day] = date.split('-').map(Number);
  return year ? { year, month, day } : {};
};

/** "YYYY-MM-DD", or "" while a part is missing. */
export const writeParts = ({ year, month, day }: DateParts): string =>
  year && month && day ? `${year}-${`${month}`.padStart(2, '0')}-${`${day}`.padStart(2, '0')}` : '';
