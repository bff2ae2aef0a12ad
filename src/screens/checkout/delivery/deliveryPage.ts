import type { DeliveryGroup } from '@/base/deliveryGroups';
import type { GiftInCart } from '@/base/giftInCart';
import type { ServerResponse } from '@/base/serverResponse';
import type { ScreenNavigation } from '@/components/useScreen';
import type { CreditSplit } from '@/screens/cart/costs/amounts';
import type { DeliveryCart, DeliverySheets, DeliveryState, SeenGift } from './deliveryState';
import type { DeliveryReports } from './reports';

export interface CartReading {
  /** A single gift without an address does not lead to the address form. */
  skipAddressPrompt?: boolean;
}

/** A change that the server makes. */
export interface CartChange {
  /** The gift or add-on that it is about; none for what belongs to the whole order. */
  seen?: SeenGift;
  /** Gets the number that the line has by now. */
  send(index: number): Promise<ServerResponse>;
  /**
   * Shows what a good reply says of the cart; false has the cart read again. Without it a reply is taken that holds the
   * whole cart.
   */
  take?(reply: ServerResponse): boolean;
  /** Tells a failure in its own way. */
  isQuiet?: boolean;
  /** Reads the cart first: another phone may have changed it, and what was chosen must not hit another gift. */
  isFreshNeeded?: boolean;
}

/** What every topic of the page works with. */
export interface DeliveryPage {
  read(): DeliveryState;
  set(changes: Partial<DeliveryState>): void;
  /** Notes something on each gift, which holds until the cart is read again. */
  note(change: (group: DeliveryGroup, cartIndex: number) => DeliveryGroup): void;
  navigation: ScreenNavigation;
  sheets: DeliverySheets;
  reports: DeliveryReports;
  /** What is to be paid, and how much of it store credit pays. */
  credit(): CreditSplit;
  /** Store credit on or off, with its report and a fresh balance. */
  updateVLRCash(isOn: boolean): void;
  whileLoading<Value>(work: () => Promise<Value>): Promise<Value>;
  /** Reads the cart after all that is under way, and then asks for what a single gift still lacks. */
  getCartItem(reading?: CartReading): Promise<void>;
  /** One change after the other. When it fails, the shopper is told, and the answer is false. */
  change(change: CartChange): Promise<boolean>;
  /** A gift on show, for a page of its own that changes it. */
  giftInCart(cart: DeliveryCart, group: DeliveryGroup): GiftInCart;
  /** Waits until the shop has said who the gifts are from; false when it does not. */
  awaitSender(): Promise<boolean>;
  /** Asks for what a single gift still lacks: an address, or the sender's number. */
  askForMissing(reading?: CartReading): void;
  /** Replaces what the cart costs by a record of amounts; false when it is none. */
  takeAmounts(amounts: unknown): boolean;
}

/** Something lies over the page, in which the shopper reads or types. */
export const isCovered = ({ read, sheets, navigation }: DeliveryPage): boolean =>
  read().showTerms || sheets.opened !== undefined || !navigation.isFocused();
