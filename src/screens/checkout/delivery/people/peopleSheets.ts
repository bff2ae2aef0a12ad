import type { DeliveryGroup } from '@/base/deliveryGroups';
import type { SeenGift } from '../deliveryState';

export type PeopleSheets = {
  /** The message on a cake, with what is written there. */
  cakeMessage: SeenGift & { group: DeliveryGroup; text: string };
};
