import { asRecord, asRecords, asText } from '@/base/records';
import { readDay } from '../serverDates';

/** A day that the shopper wants to be reminded of, every year. */
export interface OccasionReminder {
  occasionReminderId: string;
  /** Who gets the gift. */
  name: string;
  relation: string;
  occasion: string;
  /** "YYYY-MM-DD"; "" when the server's cannot be read. */
  occasionDate: string;
  note: string;
}

/** The server spells the list so. */
export const readReminders = (data: unknown): OccasionReminder[] =>
  asRecords(asRecord(data).remainders).map((entry) => ({
    occasionReminderId: asText(entry.occasionReminderId),
    name: asText(entry.name),
    relation: asText(entry.relation),
    occasion: asText(entry.occasion),
    occasionDate: readDay(entry.occasionDate),
    note: asText(entry.note),
  }));
