import type { DeliveryGroup } from '@/base/deliveryGroups';
import type { CommonObject } from '@/base/options';
import type { LooseRecord } from '@/base/records';
import type { SenderDetails, SenderInfo } from '@/base/routes/deliveryDetails';
import type { CountryCodeWithFlag } from '@/base/routes/loginAndPlace';
import type { CartAmountDetails } from '@/base/routes/payment';
import type { PageSheets } from '@/components/sheets/pageSheets';
import type { SeenLine } from '@/screens/cart/cartServer';
import type { InfoText } from '@/screens/login/loginState';
import { type CouponSheets, type CouponState, newCouponState } from './coupons/couponState';
import type { DateSheets } from './dates/dateSheets';
import type { PeopleSheets } from './people/peopleSheets';
import type { CartExpiryDetails } from './views/CartExpiry';

/** A place of the list. Each is a record of its own, so that the same one can be asked for again. */
export interface Place {
  cartIndex: number;
  /** The gift's day and messages; without it the gift from its top on. */
  part?: 'delivery';
}

/** The server's last word on the cart, with what the page notes on its gifts. It is replaced, never changed. */
export interface DeliveryCart {
  /** Whose it is: another number for each shopper who has used the page. */
  shopper: number;
  productDetails: DeliveryGroup[];
  cartAmountDetails: CartAmountDetails;
  cartExpiryDetails: CartExpiryDetails;
  /** A carry bag is on offer. */
  carryBagEligibleFlag: boolean;
  /** The gifts as received, for analytics. */
  data: LooseRecord[];
}

/** A gift or an add-on as the shopper saw it. */
export type SeenGift = SeenLine<DeliveryCart>;

/** What may go with the whole order, and what it is called. */
export interface ExtrasState {
  /** "Y" offers a donation. */
  enableDonationStrip: string;
  donationAmount: string;
  /** "Add X to plant a tree" */
  donationTextWithAmount: string;
  carryBagAmount: string | number;
  carryBagWithAdd: string;
  carryBagWithoutAdd: string;
}

export interface DeliveryState extends ExtrasState, CouponState {
  /** Missing until there was a reply; without gifts the cart is empty. */
  cart?: DeliveryCart;
  /** The last read has failed: the cart on show, if any, may be an old one. */
  hasFailed: boolean;
  showLoader: boolean;
  /** The login has run out, and stands over the page. */
  showLogin: boolean;
  /** Store credit is to pay a part. */
  VLRCashView: boolean;

  senderDetails: SenderDetails;
  senderInfo: SenderInfo;
  salutationObj: CommonObject[];
  countryList: CountryCodeWithFlag[];
  /** The sender is asked for a number. */
  visibleMobileNumber: boolean;
  /** They were asked on this page, and the engagement service is to hear of it with the order. */
  updateCleverTapMobile: boolean;

  /** A hint of the shop below the prices. */
  deliveryMessage: string;
  /** Kept once it was loaded. */
  terms?: InfoText;
  showTerms: boolean;
  /** Where the list is to scroll. */
  place?: Place;
}

/** A gift or an add-on that the shopper wants to take out. */
export interface Removal extends SeenGift {
  /** Its places in the list and in the group. */
  cartIndex: number;
  productIndex: number;
  group: DeliveryGroup;
}

export type DeliverySheets = PageSheets<
  CouponSheets &
    DateSheets &
    PeopleSheets & {
      removal: Removal;
      /** Leaving gives savings up. */
      leave: undefined;
      /** About the carry bag, as HTML. */
      carryBag: string;
      /** About an offered add-on, as HTML. */
      addOnInfo: string;
      creditTerms: undefined;
    }
>;

/** Until the shop has said who the gifts are from. */
export const NO_SENDER: SenderDetails = {
  senderName: '',
  primaryContactNumber: '',
  primaryCountryCode: '',
  emailAddress: '',
  senderCity: '',
  sCityBackup: '',
};

export const newDeliveryState = (): DeliveryState => ({
  ...newCouponState(),
  hasFailed: false,
  showLoader: false,
  showLogin: false,
  VLRCashView: false,
  senderDetails: NO_SENDER,
  senderInfo: {
    invalidSenderName: false,
    invalidSenderNumber: false,
    invalidSenderEmail: false,
    invalidSenderCity: 'check-circle',
    defaultValueToShowCity: 'N',
    isCitySelected: false,
    salutationValue: 'Mr.',
    salutationKey: 'MR',
  },
  salutationObj: [],
  countryList: [],
  visibleMobileNumber: false,
  updateCleverTapMobile: false,
  deliveryMessage: '',
  showTerms: false,
  enableDonationStrip: '',
  donationAmount: '',
  donationTextWithAmount: '',
  carryBagAmount: 0,
  carryBagWithAdd: '',
  carryBagWithoutAdd: '',
});

/** Gifts whose slot the server had to move, unless the new one is over, too: the shopper then chooses. */
export const movedGifts = (groups: DeliveryGroup[] = []): DeliveryGroup[] =>
  groups.filter(
    ({ products, deliveryDetails }) => products[0]?.timeSlotChangeMsg && !deliveryDetails.expiredTime,
  );
