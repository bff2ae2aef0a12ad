import type { LooseRecord } from './records';

/** A country that gifts can be sent to, as the country list gives it. */
export interface CountryEntry extends LooseRecord {
  countryName: string;
  /** The catalogue id; the servers spell it so. */
  catelogID: string;
  countryCategoryID: string;
  logo: string;
  countryId: string;
}

/**
 * Values that live for one run of the app and belong to no screen: written by start-up and by screens, read by
 * helpers and trackers. They are not kept on the device.
 */
export const runValues = {
  /** City of the device's network address. */
  browsingCity: '',
  /** Host of the content platform; "" until the start-up documents name it. */
  host: '',
  /** The classic back end has said that it does what has an id only once. */
  areRequestIdsKnown: false,
  countryList: undefined as CountryEntry[] | undefined,
  countryCatalogIdArray: [] as string[],
  /** The shopper has just said where gifts go; the home page need not ask whether that is right. */
  isSameSession: false,
  appVersion: '',
  /** Name of the widget or banner tapped last. */
  widgetClicked: '',
  /** A pincode that the shopper typed and nobody serves, and the one nearby that gifts go by instead. */
  userInputPincode: { typed: '', usedInstead: '' },
  /** Page key of the screen last left with back. */
  fromBack: '',
  isUrgencyToastClicked: false,
  /** The cart line tapped last, for the outcome events of the order. */
  cartItemTapped: undefined as unknown,
  /** The server moved the time slot of a gift in the cart. */
  isShipTimeSlotChanged: undefined as unknown,
  /** The shopper paid on although a bank offer did not fit the card. */
  binProceedToPayment: undefined as unknown,
};
