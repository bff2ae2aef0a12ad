/*
 * Keeps the gift reminders of the shopper who is logged in: lists them by pages, adds or changes
 * one, and deletes one. The reminders live in an array on the person, which changes replace with a
 * new array instead of altering it in place. Requests name a reminder by its id, and an id that is
 * no longer in the array gets the same 404 from changing and deleting.
 */
import { type ClassicOperations, failure } from '../operation';
import type { Person } from '../people';
import { writtenDay } from '../writtenDay';
import { isForSomebodyElse, LOGIN_FIRST, SOMEBODY_ELSE } from './profile';

const PAGE_SIZE = 10;

const REMOVED = failure(404, 'This reminder has been removed');

/** Never that of a removed reminder, which another phone may still list and change. */
const nextReminderId = (person: Person): string => {
  // The first id is the party's number times 1000, plus 1: party 42 gets 42001, then 42002. The
  // counter stays on the person, so deletions do not set it back.
  const { partyId, lastReminderId = Number(partyId) * 1000 } = person;
  person.lastReminderId = lastReminderId + 1;
  return `${person.lastReminderId}`;
};

export const reminderOperations: ClassicOperations = {
  listReminders: ({ visitor: { person }, fields: { viewIndex = '0' } }) => {
    if (!person) return LOGIN_FIRST;
    // Pages count from 0, so index 2 starts at the 21st reminder. Past the end the list is empty,
    // while completeSize still gives the full number.
    const start = Number(viewIndex) * PAGE_SIZE;
    return {
      data: {
        completeSize: person.reminders.length,
        remainders: person.reminders.slice(start, start + PAGE_SIZE).map(({ id, day, ...reminder }) => ({
          ...reminder,
          occasionReminderId: id,
          occasionDate: day,
        })),
      },
    };
  },

  /** A new reminder comes last, and earns a coupon. */
  addEditReminderes: ({ visitor: { person }, fields }) => {
    if (!person) return LOGIN_FIRST;
    if (isForSomebodyElse(person, fields.partyId)) return SOMEBODY_ELSE;
    const { occasionReminderId = '', name = '', occasion = '', relation = '', note = '' } = fields;
    const day = writtenDay(fields);
    if (!name || !occasion || !relation || !day) return failure(400, 'Please tell us whom, what and when');
    // Holds every field a shopper can edit, so a change that leaves out the note empties it.
    const saved = { name, occasion, relation, note, day };
    if (occasionReminderId) {
      // The map below would pass over an unknown id in silence, so its absence has to be noticed
      // first.
      if (!person.reminders.some(({ id }) => id === occasionReminderId)) return REMOVED;
      person.reminders = person.reminders.map((reminder) =>
        reminder.id === occasionReminderId ? { ...reminder, ...saved } : reminder,
      );
      return {};
    }
    person.reminders = [...person.reminders, { id: nextReminderId(person), ...saved }];
    return { couponsDetails: { promoText: 'Flat 10% off on your next order', couponCode: 'SAVE10' } };
  },

  deleteReminders: ({ visitor: { person }, fields: { occasionReminderId } }) => {
    if (!person) return LOGIN_FIRST;
    const left = person.reminders.filter(({ id }) => id !== occasionReminderId);
    // Equal lengths mean that nothing matched, which also covers a request without an id.
    if (left.length === person.reminders.length) return REMOVED;
    person.reminders = left;
    return {};
  },
};
