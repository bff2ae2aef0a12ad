import type { DeliveryGroup } from '@/base/deliveryGroups';
import { keyOfGroup } from '@/base/giftKey';
import { GiftDrafts } from '@/store/drafts';

/** What stands in the sheet, and is ordered only once it was saved. */
export const typedOnCakes = new GiftDrafts<string>();
/** What was saved and the shop has not shown yet: the order brings it at the latest. */
export const savedOnCakes = new GiftDrafts<string>();

/** The gifts as the shop knows them, with the messages that are still on their way there. */
export const withSavedMessages = (groups: DeliveryGroup[]): DeliveryGroup[] =>
  groups.map((group) => {
    const { messageDetails } = group;
    const key = keyOfGroup(group);
    const cakeMsg = savedOnCakes.find(key);
    if (cakeMsg === undefined) return group;
    if (cakeMsg === (messageDetails.cakeMsg ?? '')) savedOnCakes.drop(key);
    return { ...group, messageDetails: { ...messageDetails, cakeMsg } };
  });
