import { asNumber, asRecord, asRecords, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { myReminder } from '@/network/operations/account';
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

/** The list, as far as it has been read. */
export interface ReminderList {
  reminders: OccasionReminder[];
  /** How many the shopper has in all. */
  completeSize: number;
  /** The page to ask for next; page 0 replaces the list. */
  viewIndex: number;
}

export const NOT_READ: ReminderList = { reminders: [], completeSize: 0, viewIndex: 0 };

/** The server spells the list so. */
const readReminders = (data: unknown): OccasionReminder[] =>
  asRecords(asRecord(data).remainders).map((entry) => ({
    occasionReminderId: asText(entry.occasionReminderId),
    name: asText(entry.name),
    relation: asText(entry.relation),
    occasion: asText(entry.occasion),
    occasionDate: readDay(entry.occasionDate),
    note: asText(entry.note),
  }));

/** The list with its next page; nothing when that does not arrive. */
export const readOn = async ({ reminders, viewIndex }: ReminderList): Promise<ReminderList | undefined> => {
  const reply = await myReminder({ viewIndex });
  if (!isSuccess(reply)) return undefined;
  const page = readReminders(reply.data);
  const known = viewIndex ? reminders : [];
  return {
    reminders: [...known, ...page],
    // An empty page is the end, whatever the server has counted.
    completeSize: page.length ? asNumber(asRecord(reply.data).completeSize) : known.length,
    viewIndex: viewIndex + 1,
  };
};

export const hasMore = ({ reminders, completeSize }: ReminderList): boolean =>
  reminders.length < completeSize;

export const findReminder = ({ reminders }: ReminderList, id: string): OccasionReminder | undefined =>
  reminders.find(({ occasionReminderId }) => occasionReminderId === id);

/** The list from its first page on, as far as one reminder; all of it when that has been removed. */
export const readUpTo = async (id: string): Promise<ReminderList | undefined> => {
  let list = await readOn(NOT_READ);
  while (list && hasMore(list) && !findReminder(list, id)) list = await readOn(list);
  return list;
};
