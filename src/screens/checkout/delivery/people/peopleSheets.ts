import type { SeenGift } from '../deliveryState';

export type PeopleSheets = {
  /** The message on a cake, as it stands there, and the key of the gift. */
  cakeMessage: SeenGift & { gift: string; text: string };
};
