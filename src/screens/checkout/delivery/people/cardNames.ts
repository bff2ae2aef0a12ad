import type { DeliveryGroup } from '@/base/deliveryGroups';
import { keyOfGroup } from '@/base/giftKey';
import type { DeliveryState } from '../deliveryState';

type Known = Pick<DeliveryState, 'cart' | 'senderDetails'>;

/** How a card begins and ends as long as nobody writes it otherwise. */
export const suggestedNames = ({ addressDetails }: DeliveryGroup, { senderDetails }: Known) => ({
  recipientname_card: `Dear ${addressDetails.toName ?? ''}`,
  sendername_card: senderDetails.senderName && `From ${senderDetails.senderName}`,
});

/** The gifts whose cards bear a name that was suggested before and is another by now, with the names of today. */
export const outdatedCards = (before: Known, now: Known) =>
  (now.cart?.productDetails ?? []).flatMap((group) => {
    const known = before.cart?.productDetails.find((other) => keyOfGroup(other) === keyOfGroup(group));
    const { cardMsg, recipientname_card = '', sendername_card = '' } = group.messageDetails;
    if (!known || !cardMsg) return [];
    const old = suggestedNames(known, before);
    const names = { recipientname_card, sendername_card };
    const fresh = suggestedNames(group, now);
    if (recipientname_card === old.recipientname_card) names.recipientname_card = fresh.recipientname_card;
    if (sendername_card === old.sendername_card) names.sendername_card = fresh.sendername_card;
    const isOutdated =
      names.recipientname_card !== recipientname_card || names.sendername_card !== sendername_card;
    return isOutdated ? [{ group, names }] : [];
  });
