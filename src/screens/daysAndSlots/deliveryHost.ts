import type { EventProperties } from '@/analytics/engagement/eventProperties';

/**
 * What the delivery block asks of the page that it stands on. Days, methods, slots and what is chosen of them stand in
 * the store, and so do the actions that choose.
 */
export interface DeliveryHost {
  /** Chooses one of the first days, "DD-MM-YYYY". */
  chooseDay: (day: string) => void;
  /** Opens the month, for another day. */
  openCalendar: () => void;
  /** Opens the sheet with methods, days and slots abroad. */
  openShippingAbroad: () => void;
  /** A slot was chosen: day, method and slot are complete, and the page goes on to what follows. */
  slotChosen: () => void;
  /** How many days the first free day abroad is off. */
  noteNextDate: (days?: number) => void;
  /** What the page adds to each event about the delivery. */
  eventFacts: () => EventProperties;
}
