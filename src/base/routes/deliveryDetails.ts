import type { CartAddressItem, SalutationPair, SavedAddress } from '../addresses';
import type { DACartDetail, DADeliveryDetail, DAProductDetail } from '../deliveryGroups';
import type { GiftInCart } from '../giftInCart';
import type { CommonObject } from '../options';
import type { ProductDetails } from '../product';
import type { LooseRecord, WithRequired } from '../records';
import type { CountryCodeWithFlag } from './loginAndPlace';
import type { DeliveryFacts } from './productAndCart';

export interface DeliveryAddressParams {
  /** "CART" or the link that led here. */
  fromScreen?: string;
  isFrom?: 'AddonScreen';
  /** Store credit is on; when absent, the settings decide. */
  VLRCashView?: boolean;
  /** Store credit used so far, for analytics. */
  vlrCashUsedAmount?: number;
  /** Going back leads to the home tabs. */
  isFromLogin?: boolean;
  /** So it does here, and a shopper who does not log in gets there too. */
  isFromNotification?: boolean;
  /** Called on back, before the page closes, while there is something in the cart. */
  makeApiCallGiftList?: () => void;
  /** Called right after the page has closed, with whether store credit is on now. */
  updateVLRCash?: (isOn: boolean) => void;
}

// Addresses

/** A gift of the cart, as far as its address needs to know. */
interface ItemContext {
  /** Id of its address; "" without one. */
  contactMechId: string;
  /** "_NA_" for a digital gift. */
  city: string;
  countryGeoId: string;
  countryName: string;
  /** Abroad the key of the city. */
  postalcode: string;
  /** Dialling code, with or without "+". */
  countryCode: string;
}

/** What the address form starts with: a country, a place or a whole address. */
export interface AddressFormStart extends Partial<CartAddressItem> {
  /** "" for a new address. */
  contactMechId: string;
  countryGeoId: string;
  countryName: string;
  countryCode: string;
}

interface AddressFormFields {
  /** "1001" adds an address, "1002" changes one. */
  action: '1001' | '1002';
  item: AddressFormStart;
  /** Asks only for name, phone, e-mail and city. */
  isDigitalProduct: boolean;
  sInfo: SalutationPair;
  /** Loaded by the form when it is missing or empty. */
  salutationObj?: CommonObject[];
  /** The gift, then its add-ons. */
  productInfo?: DAProductDetail[];
  /** For analytics. */
  deliveryDetails?: DADeliveryDetail;
  /** Called once with -1 when the address is saved; the opener closes the form. */
  onResultReceived?: (resultCode: number) => void;
  /** Called when Android's back key leaves the form. */
  isMobileNumber?: () => void;
  /** Called once when the address is saved, before the form closes itself. */
  onAddNewAddress?: () => void;
}

/** For the address book ("myaccount"), or for a gift of the cart. */
export type UpdateAddressScreenParams =
  | (AddressFormFields & { from: 'myaccount' })
  | (WithRequired<AddressFormFields, 'productInfo' | 'deliveryDetails' | 'onResultReceived'> & {
      from: 'CheckOut' | 'AddressList';
      /** Takes the address, by whatever number it then has. */
      gift: GiftInCart;
    });

export interface CartAddressListScreenParams {
  item: ItemContext;
  gift: GiftInCart;
  isDigitalProduct: boolean;
  /** These two are for the address form. */
  productInfo: DAProductDetail[];
  deliveryDetails: DADeliveryDetail;
  salutationObj?: CommonObject[];
  /**
   * Called with -1 when the gift has another address or one was deleted: the opener reads the cart again, and closes the
   * screen on top unless `close` is false. With `skipAutoAddress` it then opens no address screen by itself.
   */
  onResultReceived: (resultCode: number, skipAutoAddress?: boolean, close?: boolean) => void;
  /** Called on every back, before the list closes itself. */
  isMobileNumber?: () => void;
}

export interface MyAddressScreenParams {
  salutationObj?: CommonObject[];
}

export interface EditAddressScreenParams {
  item: SavedAddress;
  sInfo: SalutationPair;
  salutationObj?: CommonObject[];
  /** Called once when the address is saved, before the form closes itself. */
  onAddressEdited: () => void;
}

// The sender

/** The sender, as the server knows them. Fields that are not named here are kept. */
export interface SenderDetails extends LooseRecord {
  senderName: string;
  primaryContactNumber: string;
  primaryCountryCode: string;
  emailAddress: string;
  senderCity: string;
  /** The city of the shopper's profile. */
  sCityBackup: string;
  salutationKey?: string;
  salutationValue?: string;
}

/** Whether a field is right ("check-circle"), wrong or not checked yet. */
type FieldMark = false | 'none' | 'check-circle' | 'error';

/** The state of the sender's form. */
export interface SenderInfo {
  invalidSenderName: FieldMark;
  invalidSenderNumber: FieldMark;
  invalidSenderEmail: FieldMark;
  invalidSenderCity: FieldMark;
  /** "Y": the sender's city is the receiver's. */
  defaultValueToShowCity: 'Y' | 'N';
  /** The city was chosen, not typed. */
  isCitySelected: boolean;
  salutationValue: string;
  salutationKey: string;
}

export interface SendersInfoPopUpParams {
  senderDetails: SenderDetails;
  senderInfo: SenderInfo;
  /** The city of the first can become the sender's. */
  productDetails: DACartDetail[];
  countryList: CountryCodeWithFlag[];
  salutationObj?: CommonObject[];
  /** Called once with the changed copies when they are saved; the opener closes the form. */
  updateSenderDetails: (senderInfo: SenderInfo, senderDetails: SenderDetails) => void;
  /** Called with false when the shopper types while the list of salutations is open. */
  handleSalutation?: (isShown: boolean) => void;
}

// The message card

export interface MessageCardDetails {
  cardMsg: string | null;
  /** The whole line: "Dear Asha". */
  recipientname_card: string | null;
  /** The whole line: "From Ravi". */
  sendername_card?: string;
  /** Key of the occasion. */
  occasion: string | null;
  /** "Y" hides the signature. */
  dontShowSName?: string;
  /** How long the message may be, where the gift names a limit. */
  textlength?: number;
}

/** The card of a gift in the cart, which the editor saves by itself. */
interface CartMessageCard extends MessageCardDetails {
  /** The shopper's id. */
  partyId: string;
}

/** The card as the editor hands it back; "" where nothing was written. */
export interface WrittenMessageCard {
  cardMsg: string;
  recipientname_card: string;
  sendername_card: string;
  occasion: string;
  dontShowSName: 'Y' | 'N';
  wish_card: '';
}

interface CardToSave {
  from?: undefined;
  item: CartMessageCard;
  gift: GiftInCart;
  /** Called with the message when it is saved, before the editor closes itself. */
  onResultReceived: (message: string) => void;
  /** Called when it is saved. */
  handleToast?: () => void;
  /** The gift's line of the cart, for analytics. */
  productDataCT?: LooseRecord;
}

interface CardToReturn {
  item: MessageCardDetails;
  /** Called with the card when the shopper goes on; the opener closes the editor. */
  onResultReceived: (card: WrittenMessageCard) => void;
}

interface CardOfProductPage extends CardToReturn {
  from: 'PDP';
  /** These two are for analytics. */
  productDetails: ProductDetails;
  shippingDetails: DeliveryFacts;
}

interface CardOfOrder extends CardToReturn {
  from: 'trackOrder';
  subOrderId: string;
}

export type CardMessageTemplateParams = (CardToSave | CardOfProductPage | CardOfOrder) & {
  /** Counts when `item` has no limit. */
  textlength?: number;
};

export interface MessageCardParams {
  item?: CartMessageCard;
  gift: GiftInCart;
  /** How long the message may be. */
  textlength: number | string;
  /** Called with -1 when the message is saved, before the screen closes. */
  onResultReceived?: (resultCode: number) => void;
}

export interface DeliveryDetailsRoutes {
  DeliveryAddress: DeliveryAddressParams | undefined;
  UpdateAddressScreen: UpdateAddressScreenParams;
  CartAddressListScreen: CartAddressListScreenParams;
  MyAddressScreen: MyAddressScreenParams | undefined;
  EditAddressScreen: EditAddressScreenParams;
  SendersInfoPopUp: SendersInfoPopUpParams;
  CardMessageTemplate: CardMessageTemplateParams;
  MessageCard: MessageCardParams;
}
