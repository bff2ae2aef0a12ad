import type { SavedAddress } from './people';

/** A small thing that goes with a gift. Money is in paise here and below. */
export interface AddonLine {
  productId: string;
  quantity: number;
  price: number;
  listPrice: number;
}

/** When and how a gift is brought. */
export interface Booking {
  /** "DD-MM-YYYY". */
  day: string;
  /** All days of a gift that comes on several. */
  days: string[];
  methodId: string;
  methodName: string;
  price: number;
  slotId: string;
  /** "HH:mm:ss". */
  start: string;
  end: string;
}

/** What the shopper has written or uploaded for a gift, as the app sends it. */
export interface PersonalOption {
  fieldName: string;
  label: string;
  contentType: string;
  value: string[];
}

/** One gift of a cart with the add-ons that travel with it. */
export interface CartLine {
  seqId: string;
  /** The gift, or the variant of it that was chosen. */
  productId: string;
  quantity: number;
  price: number;
  listPrice: number;
  /** Pincode, or the key of a city abroad. */
  place: string;
  placeName: string;
  /** Missing while the shopper has not chosen a day. */
  booking?: Booking;
  /** The slot that the shopper had chosen, after it had to be replaced. */
  missedSlot?: { start: string; end: string };
  isEstimated: boolean;
  addons: AddonLine[];
  /** Id of the receiver's saved address. */
  addressId: string;
  /** That address has been deleted: who gets the gift instead is the shopper's to say. */
  hasLostReceiver?: boolean;
  cakeMessage: string;
  personalOptions: PersonalOption[];
  /** The message card and all else that the app sent with the gift, by field name. */
  fields: Record<string, string>;
}

/** What a cart costs; every part is positive. */
export interface Amounts {
  listTotal: number;
  goodsTotal: number;
  shipping: number;
  convenience: number;
  donation: number;
  carryBag: number;
  couponCode: string;
  couponSaving: number;
  total: number;
}

/** What one receiver gets. */
export interface SubOrder {
  subOrderId: string;
  line: CartLine;
  receiver: SavedAddress;
  /** The buyer has taken it off the list of orders. */
  isHidden?: boolean;
}

export interface PlacedOrder {
  orderId: string;
  subOrders: SubOrder[];
  amounts: Amounts;
  placedAt: number;
  /** Missing until the payment has arrived. */
  paidAt?: number;
  /** Id of the payment gateway. */
  gateway: string;
  /** The part that is paid with store credit. */
  credit: number;
  /** Travels as long as a real gift, while all others arrive within minutes. */
  takesItsTime?: boolean;
}
