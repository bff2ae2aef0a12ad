import { asNumber, asText } from './records';

/*
 * Two clocks. The hours of slots, the cut-offs, and whether a gift can still be ordered for today are Indian time
 * (`indiaNow`), wherever the phone is: the shop books so. The words "Today" and "Tomorrow" go by the phone's calendar
 * (`deviceNow`), as people read them. Nothing reads a clock while drawing: that is what `useClock` is for.
 */

/**
 * What a clock and calendar on the wall show, in the milliseconds such a clock would count since 1970. It knows no
 * time zone, so each day has 24 hours and a day text stays on its day, wherever the phone is and whenever its clock
 * is put forward or back. NaN stands for a time that could not be read.
 */
export type ClockTime = number & { readonly of: 'wall clock' };

export const UNREADABLE_TIME = Number.NaN as ClockTime;
export const INVALID_DATE = 'Invalid date';

const UNITS = { seconds: 1000, minutes: 60_000, hours: 3_600_000, days: 86_400_000 };
export type TimeUnit = keyof typeof UNITS;
const INDIA_AHEAD = 5.5 * UNITS.hours;

export const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
export const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const HALF_DAYS = ['AM', 'PM'];

const millisecondsOf = (instant: unknown): number =>
  instant instanceof Date ? instant.getTime() : asNumber(instant, Number.NaN);

/** The phone's clock at an instant: a date value or the milliseconds since 1970, also as a text. */
export const deviceTime = (instant: unknown): ClockTime => {
  const date = new Date(millisecondsOf(instant));
  return (date.getTime() - date.getTimezoneOffset() * UNITS.minutes) as ClockTime;
};

export const deviceNow = (): ClockTime => deviceTime(Date.now());

export const indiaTime = (instant: unknown): ClockTime =>
  (millisecondsOf(instant) + INDIA_AHEAD) as ClockTime;

export const indiaNow = (): ClockTime => indiaTime(Date.now());

export const utcTime = (instant: unknown): ClockTime => millisecondsOf(instant) as ClockTime;

/** The instant at which the phone's clock shows this time. */
export const deviceDate = (time: ClockTime): Date => {
  const shown = new Date(time);
  return new Date(
    shown.getUTCFullYear(),
    shown.getUTCMonth(),
    shown.getUTCDate(),
    shown.getUTCHours(),
    shown.getUTCMinutes(),
    shown.getUTCSeconds(),
    shown.getUTCMilliseconds(),
  );
};

const padded = (value: number, length = 2): string => `${value}`.padStart(length, '0');

const ordinalEndings = ['th', 'st', 'nd', 'rd'];

/** The ending of a day of the month: "st" for 1, "th" for 12. */
export const ordinalEnding = (day: number): string =>
  (day > 10 && day < 14 ? undefined : ordinalEndings[day % 10]) ?? 'th';

type Part = 'year' | 'month' | 'day' | 'weekday' | 'hour' | 'minute' | 'second' | 'millisecond' | 'half';

interface LetterGroup {
  part: Part;
  /** Given a date whose UTC fields hold the clock's time. */
  write: (date: Date) => string;
  /** For a part that is written as a word. */
  words?: string[];
}

const monthWord = (length?: number) => ({
  part: 'month' as const,
  write: (date: Date) => MONTHS[date.getUTCMonth()]?.slice(0, length) ?? '',
  words: MONTHS,
});
const weekdayWord = (length?: number) => ({
  part: 'weekday' as const,
  write: (date: Date) => WEEKDAYS[date.getUTCDay()]?.slice(0, length) ?? '',
  words: WEEKDAYS,
});
const halfOf = (date: Date): string => (date.getUTCHours() < 12 ? 'AM' : 'PM');
const hourOf12 = (date: Date): number => date.getUTCHours() % 12 || 12;

/** The letters of a pattern; where one group begins like another, the longer one comes first. */
const LETTER_GROUPS: Record<string, LetterGroup> = {
  YYYY: { part: 'year', write: (date) => padded(date.getUTCFullYear(), 4) },
  YY: { part: 'year', write: (date) => padded(date.getUTCFullYear() % 100) },
  MMMM: monthWord(),
  MMM: monthWord(3),
  MM: { part: 'month', write: (date) => padded(date.getUTCMonth() + 1) },
  Do: { part: 'day', write: (date) => `${date.getUTCDate()}${ordinalEnding(date.getUTCDate())}` },
  DD: { part: 'day', write: (date) => padded(date.getUTCDate()) },
  D: { part: 'day', write: (date) => `${date.getUTCDate()}` },
  dddd: weekdayWord(),
  ddd: weekdayWord(3),
  HH: { part: 'hour', write: (date) => padded(date.getUTCHours()) },
  H: { part: 'hour', write: (date) => `${date.getUTCHours()}` },
  hh: { part: 'hour', write: (date) => padded(hourOf12(date)) },
  h: { part: 'hour', write: (date) => `${hourOf12(date)}` },
  mm: { part: 'minute', write: (date) => padded(date.getUTCMinutes()) },
  SSS: { part: 'millisecond', write: (date) => padded(date.getUTCMilliseconds(), 3) },
  ss: { part: 'second', write: (date) => padded(date.getUTCSeconds()) },
  A: { part: 'half', write: halfOf, words: HALF_DAYS },
  a: { part: 'half', write: (date) => halfOf(date).toLowerCase(), words: HALF_DAYS },
};
const lettersInPattern = new RegExp(Object.keys(LETTER_GROUPS).join('|'), 'g');

/** The time in a pattern such as "ddd, DD MMM YYYY" or "hh:mm a"; other characters stand for themselves. */
export const writeTime = (time: ClockTime, pattern: string): string => {
  const date = new Date(time);
  if (Number.isNaN(date.getTime())) return INVALID_DATE;
  return pattern.replace(lettersInPattern, (letters) => LETTER_GROUPS[letters]?.write(date) ?? letters);
};

/** The same for labels: they stay empty where there is no time to show. */
export const writeLabel = (time: ClockTime, pattern: string): string =>
  Number.isNaN(time) ? '' : writeTime(time, pattern);

const wordAt = (words: string[], text: string): number =>
  words.findIndex((word) => word.slice(0, 3).toLowerCase() === text.slice(0, 3).toLowerCase());

/** What the text holds for each part of the pattern, as far as the text goes; nothing when a part does not fit. */
const readParts = (text: string, pattern: string): Partial<Record<Part, number>> | undefined => {
  const parts: Partial<Record<Part, number>> = {};
  let rest = text;
  for (const [letters] of pattern.matchAll(lettersInPattern)) {
    const group = LETTER_GROUPS[letters];
    rest = rest.replace(/^[^a-z\d]+/i, '');
    if (!group || !rest) break;
    const start = group.words ? /^[a-z]+/i : /^\d+/;
    const length = group.words ? undefined : Math.max(letters.length, 2);
    const piece = rest.match(start)?.[0].slice(0, length) ?? '';
    const value = group.words ? wordAt(group.words, piece) : Number.parseInt(piece, 10);
    if (!(value >= 0)) return undefined;
    parts[group.part] = letters === 'MM' ? value - 1 : value;
    rest = rest.slice(piece.length).replace(/^(st|nd|rd|th)\b/i, '');
  }
  return Object.keys(parts).length ? parts : undefined;
};

/**
 * The time that a text in this pattern tells. Separators may differ and the end may be missing: a text without a
 * year means this year, one with a time only means today. A weekday must be that of the date. The pattern "x" reads
 * the milliseconds since 1970.
 */
export const readTime = (text: unknown, pattern: string): ClockTime => {
  if (pattern === 'x') return deviceTime(text);
  const parts = readParts(asText(text), pattern);
  if (!parts) return UNREADABLE_TIME;

  // Only a text without a year hangs on the clock.
  const now = new Date(parts.year === undefined ? deviceNow() : 0);
  const { year = now.getUTCFullYear(), hour = 0, minute = 0, second = 0, millisecond = 0 } = parts;
  const month = parts.month ?? (parts.year === undefined ? now.getUTCMonth() : 0);
  const day = parts.day ?? (parts.year === undefined && parts.month === undefined ? now.getUTCDate() : 1);
  // Midnight at the end of a day is also written as 24:00.
  const isDayOver = hour === 24 && minute + second + millisecond === 0 && parts.half === undefined;
  const hourOf24 = isDayOver ? 0 : parts.half === undefined ? hour : (hour % 12) + parts.half * 12;
  const time = Date.UTC(year < 100 ? 2000 + year : year, month, day, hourOf24, minute, second, millisecond);

  // A 30 February or a minute 75 has run over into the next unit.
  const date = new Date(time);
  const isReal =
    date.getUTCMonth() === month &&
    date.getUTCDate() === day &&
    date.getUTCHours() === hourOf24 &&
    date.getUTCMinutes() === minute &&
    (parts.weekday ?? date.getUTCDay()) === date.getUTCDay();
  return isReal ? addDays(time as ClockTime, isDayOver ? 1 : 0) : UNREADABLE_TIME;
};

/** The beginning of the day, hour or minute in which a time lies. */
export const startOf = (time: ClockTime, unit: TimeUnit): ClockTime =>
  (Math.floor(time / UNITS[unit]) * UNITS[unit]) as ClockTime;

export const isSameDay = (first: ClockTime, second: ClockTime): boolean =>
  startOf(first, 'days') === startOf(second, 'days');

/** Whether a day has begun in India since an instant. The shop's clock may be a little slow, and has a minute's grace. */
export const hasDayBegunSince = (instant: number): boolean =>
  !isSameDay(indiaTime(instant - UNITS.minutes), indiaTime(Date.now() - UNITS.minutes));

/** Whole units from the first time to the second, negative when the second is earlier. */
export const countBetween = (first: ClockTime, second: ClockTime, unit: TimeUnit = 'days'): number =>
  // Adding 0 turns the -0 that less than a unit back would give into 0.
  Math.trunc((second - first) / UNITS[unit]) + 0;

export const addDays = (time: ClockTime, days: number): ClockTime => (time + days * UNITS.days) as ClockTime;

/** The same day of another month, or that month's last day where it is shorter. */
export const addMonths = (time: ClockTime, months: number): ClockTime => {
  const moved = new Date(time);
  const day = moved.getUTCDate();
  moved.setUTCMonth(moved.getUTCMonth() + months);
  // Too long a month day runs over into the next month; day 0 is the last of the one before.
  if (moved.getUTCDate() !== day) moved.setUTCDate(0);
  return moved.getTime() as ClockTime;
};
