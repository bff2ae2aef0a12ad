import { asList, asText } from '@/base/records';

/** The days on offer without those on which nothing can be delivered. */
export const freeDays = (days: string[], blocked: unknown): string[] => {
  const blockedDays = asList(blocked);
  return days.filter((day) => !blockedDays.includes(day));
};

/** The days on which a gift costs more; they come as one text. */
export const surgeDays = (eventDates: unknown): string[] => asText(eventDates).split(',');
