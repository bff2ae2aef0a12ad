import type { DeliveryGroup } from '@/base/deliveryGroups';
import type { SeenGift } from '../deliveryState';

export type DateSheets = {
  /** Day, method and slot of a gift that goes abroad. */
  slotAbroad: SeenGift & { group: DeliveryGroup };
  /** Gifts whose slot the server had to move. */
  movedSlots: undefined;
};
