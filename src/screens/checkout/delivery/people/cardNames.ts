import type { DAMessageDetail, DeliveryGroup } from '@/base/deliveryGroups';
import { keyOfGroup } from '@/base/giftKey';
import type { DeliveryState } from '../deliveryState';

type Known = Pick<DeliveryState, 'cart' | 'senderDetails'>;

/** How a card begins and ends as long as nobody writes it otherwise. */
export const suggestedNames = ({ addressDetails }: DeliveryGroup, { senderDetails }: Known) => ({
  recipientname_card: `Dear ${addressDetails.toName ?? ''}`,
  sendername_card: senderDetails.senderName && `From ${senderDetails.senderName}`,
});

/** A card that bears neither name goes out as its editor suggests. */
export const withNames = (group: DeliveryGroup, known: Known): DeliveryGroup => {
  const { messageDetails: card } = group;
  if (!card.cardMsg || card.recipientname_card || card.sendername_card) return group;
  const { recipientname_card, sendername_card } = suggestedNames(group, known);
  const isSenderHidden = card.dontShowSName === 'Y';
  return {
    ...group,
    messageDetails: {
      ...card,
      recipientname_card,
      sendername_card: isSenderHidden ? '' : sendername_card,
    },
  };
};

type Names = ReturnType<typeof suggestedNames>;

/** The names that a card is to bear: one that was written stays, one that was suggested follows. */
export const renamed = (card: DAMessageDetail, old: Names, fresh: Names): Names => {
  const { recipientname_card = '', sendername_card = '' } = card;
  return {
    recipientname_card:
      recipientname_card === old.recipientname_card ? fresh.recipientname_card : recipientname_card,
    sendername_card: sendername_card === old.sendername_card ? fresh.sendername_card : sendername_card,
  };
};

/** The gifts with a card that other names would be suggested for by now, and how it is renamed. */
export const renamings = (before: Known, now: Known) =>
  (now.cart?.productDetails ?? []).flatMap((group) => {
    const known = before.cart?.productDetails.find((other) => keyOfGroup(other) === keyOfGroup(group));
    if (!known || !group.messageDetails.cardMsg) return [];
    const [old, fresh] = [suggestedNames(known, before), suggestedNames(group, now)];
    const isSame =
      old.recipientname_card === fresh.recipientname_card && old.sendername_card === fresh.sendername_card;
    return isSame ? [] : [{ group, rename: (card: DAMessageDetail) => renamed(card, old, fresh) }];
  });
