import { getString } from '@/base/getString';
import type { WrittenMessageCard } from '@/base/routes/deliveryDetails';
import type { RequestParams } from '../urls';
import { DELIVERY_STEP, filled, ofItem } from './fields';
import { getSalesChannel } from './salesChannel';

/** A gift of the delivery page with its receiver and what is written for them. */
interface AddressedItem {
  cartItemIndex: number;
  addressDetails: { contactMechId?: string };
  addressInfo: { countryGeoId?: string };
  messageDetails: {
    /** One address of a photo, or a list of them. */
    personalizedImage?: string | string[];
    personalizedText?: string;
    sendername_card?: string;
    cardMsg?: string;
    occasion?: string;
    recipientname_card?: string;
    wish_card?: string;
    cakeMsg?: string;
  };
}

export interface Sender {
  senderName?: string;
  primaryCountryCode?: string;
  primaryContactNumber?: string;
  emailAddress?: string;
  senderCity?: string;
  /** "Y": the city is to be kept with the account. */
  makeProfileCity?: string;
  salutationKey?: string | null;
}

export const getPersonalizedImgForUpdateCart = (image: string | string[]): string | undefined =>
  Array.isArray(image) ? getString(image) : image;

const itemFields = ({ cartItemIndex, messageDetails, addressDetails, addressInfo }: AddressedItem) => {
  const { personalizedImage, personalizedText, ...written } = messageDetails;
  return ofItem(cartItemIndex, {
    ...(personalizedImage && { personalizedImage: getPersonalizedImgForUpdateCart(personalizedImage) }),
    ...(personalizedText && { personalizedText }),
    selectedContactMechId: addressDetails.contactMechId,
    sendername_card: written.sendername_card,
    cardMsg: written.cardMsg,
    occasion: written.occasion,
    recipientname_card: written.recipientname_card,
    wish_card: written.wish_card,
    cakeMsg: written.cakeMsg,
    countryGeoId: addressInfo.countryGeoId,
  });
};

/** The delivery details of the whole order; they lead on to the payment. */
export const updateCartAndGetNext = (
  items: readonly AddressedItem[],
  sender: Sender,
  partyId: string,
): RequestParams =>
  filled({
    ...Object.fromEntries(items.flatMap((item) => Object.entries(itemFields(item)))),
    checkoutpage: DELIVERY_STEP,
    isSinglePage: 'Y',
    vlrSalesChannelEnumId: getSalesChannel(),
    'term[0]': 'checked',
    bill_party_id: partyId,
    sname: sender.senderName,
    sCountryCode: sender.primaryCountryCode,
    sTel: sender.primaryContactNumber,
    senderEmail: sender.emailAddress,
    sCity: sender.senderCity,
    makeProfileCity: sender.makeProfileCity === 'Y' ? 'Y' : 'N',
    salutation: sender.salutationKey ?? 'MR',
  });

/** The message card of one gift, as its editor holds it. */
export interface MessageCardState {
  cartItemIndex: number;
  sendersName: string;
  messagecard: string;
  occasion: string;
  receipientsName: string;
  /** Whether the sender's name is hidden. */
  checked: boolean;
  partyId: string;
}

/** The card as the back end names its parts. */
export const writtenCard = (
  card: Omit<MessageCardState, 'cartItemIndex' | 'partyId'>,
): WrittenMessageCard => ({
  sendername_card: card.sendersName,
  cardMsg: card.messagecard,
  occasion: card.occasion,
  recipientname_card: card.receipientsName,
  wish_card: '',
  dontShowSName: card.checked ? 'Y' : 'N',
});

export const updateMessageCard = (card: MessageCardState): RequestParams => ({
  ...ofItem(card.cartItemIndex, { ...writtenCard(card) }),
  bill_party_id: card.partyId,
  cartItemIndex: card.cartItemIndex,
});
