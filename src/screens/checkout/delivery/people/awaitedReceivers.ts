import type { DeliveryGroup } from '@/base/deliveryGroups';
import { keyOfGroup } from '@/base/giftKey';
import { GiftDrafts } from '@/store/drafts';

/** Gifts for somebody whom the shopper has begun to type in, and who is not saved yet. */
export const awaitedReceivers = new GiftDrafts<true>();

/** The shop sends a gift to the only person whom it knows at a place: who is typed in is not that one. */
export const withoutGuess = (group: DeliveryGroup): DeliveryGroup => {
  if (!awaitedReceivers.find(keyOfGroup(group))) return group;
  const { noAddress, hasSaved, productTypeId, addressPurposeType } = group.addressDetails;
  return { ...group, addressDetails: { noAddress, hasSaved, productTypeId, addressPurposeType } };
};
