import { utcTime, writeLabel } from '@/base/clockTime';
import { asText } from '@/base/records';

const instantOf = (value: unknown): number => {
  const text = asText(value);
  if (/^\d+$/.test(text)) return Number(text);
  // A time without a zone is one of Greenwich too.
  return Date.parse(/:\d\d:\d\d(\.\d+)?$/.test(text) ? `${text.replace(' ', 'T')}Z` : text);
};

/** When something has happened to a ticket, in Greenwich; "" when that cannot be read. */
export const writeTicketTime = (value: unknown, pattern: string): string =>
  writeLabel(utcTime(instantOf(value)), pattern);
