/*
 * Turns the loosely typed tracking reply into a `SubOrderDetails` that the page can use without
 * further checks. `readSubOrderDetails` finds the record and gives each part of it to a small
 * reader of its own, which settles what a missing value becomes: an empty text, a default number
 * or `undefined`. Only a missing record makes the whole result `undefined`. The readers keep no
 * state, and one fact crosses between the parts: the country of the first product decides whether
 * the recipient's postal code is kept.
 */
import { asNumber, asRecord, asRecords, asText, isRecord, type LooseRecord } from '@/base/records';
import { type PriceAdjustment, readAdjustments } from '@/utils/prices';
import { type OrderedProduct, readProduct, readTime } from '../orderRecords';

interface TrackedProduct extends OrderedProduct {
  price: number;
  /**
   * 1 when the server does not tell.
   */
  quantity: number;
  /** Where it goes: "Pune, IND". */
  place: string;
}

/** Where a sub-order stands, as the server follows it. Times are milliseconds since 1970; those to come are missing. */
export interface SubOrderDetails {
  subOrderId: string;
  orderId: string;
  /**
   * Shown to the customer as it comes, and also the key by which the card finds its icon and
   * colours.
   */
  subOrderStatus: string;
  /** The number of the courier; "" without one. */
  trackingIdNumber: string;
  orderDate: number | undefined;
  GiftingPartnerAssignedDate: number | undefined;
  processingStatusDate: number | undefined;
  OutForDeliveryStatusDate: number | undefined;
  deliveredDate: number | undefined;
  deliveryDetails: {
    estimatedDeliveryDate?: number;
    /** "HH:mm:ss" */
    deliveryStartTime: string;
    deliveryEndTime: string;
  };
  recipientDetails: {
    recipientName: string;
    recipientContactNumber: string;
    /** The gift goes to an e-mail address. */
    isDigital: boolean;
    recipientEmail: string;
    /** With all that tells the door. */
    recipientAddress1: string;
    recipientFlatHouseNo: string;
    recipientAreaLocality: string;
    recipientCity: string;
    /**
     * Empty when the gift goes abroad.
     */
    recipientPostalCode: string;
  };
  /** The gift first, then its add-ons. */
  productDetails: TrackedProduct[];
  priceDetails: PriceDetails;
}

/** In rupees; what the server does not tell is missing. */
export interface PriceDetails {
  totalAmount?: number;
  totalDiscount?: number;
  /** Spelt so. */
  shippingSharges?: number;
  totalAmountForSubOrder?: number;
  additionalPromoAdjustment: PriceAdjustment[];
}

/**
 * A missing address gives "" and not a lone comma.
 */
const placeOf = (addressInfo: unknown): string =>
  isRecord(addressInfo) ? `${asText(addressInfo.city)}, ${asText(addressInfo.countryGeoId)}` : '';

/**
 * The fields that every ordered product has come from `readProduct`; those below are added for
 * tracking and win over any of the same name.
 */
const readTrackedProduct = (product: LooseRecord): TrackedProduct => ({
  ...readProduct(product),
  price: asNumber(product.price),
  quantity: asNumber(product.quantity, 1),
  place: placeOf(product.addressInfo),
});

/**
 * Each optional piece brings its own comma, so the pieces are joined with nothing between them.
 * House "12", address "MG Road" and landmark "City Park" give "12, MG Road, City Park"; without
 * the landmark it is "12, MG Road".
 */
const streetOf = ({ doorBellName, houseNo, recipientAddress1, landmark }: LooseRecord): string =>
  [
    doorBellName && `Doorbell Name- ${asText(doorBellName)}, `,
    houseNo && `${asText(houseNo)}, `,
    asText(recipientAddress1),
    landmark && `, ${asText(landmark)}`,
  ]
    .filter(Boolean)
    .join('');

/**
 * `country` is handed in because it is read from the first product's address, not from the
 * recipient. An unknown country, "", counts as India: "" and "IND" keep the postal code, while
 * "USA" gives "".
 */
const readRecipient = (recipient: LooseRecord, country: string): SubOrderDetails['recipientDetails'] => ({
  recipientName: asText(recipient.recipientName),
  recipientContactNumber: asText(recipient.recipientContactNumber),
  isDigital: recipient.addressPurposeTypeId === 'DIGITAL_LOCATION',
  recipientEmail: asText(recipient.recipientEmail),
  recipientAddress1: streetOf(recipient),
  recipientFlatHouseNo: asText(recipient.recipientFlatHouseNo),
  recipientAreaLocality: asText(recipient.recipientAreaLocality),
  recipientCity: asText(recipient.recipientCity),
  // Abroad it is the key of the city.
  recipientPostalCode: ['', 'IND'].includes(country) ? asText(recipient.recipientPostalCode) : '',
});

const readAmount = (value: unknown): number | undefined => {
  // NaN as the fallback tells an unreadable amount from a true zero: 0 stays 0, and a missing
  // value becomes `undefined`. With 0 as the fallback the two would look alike.
  const amount = asNumber(value, Number.NaN);
  return Number.isNaN(amount) ? undefined : amount;
};

const readPrices = (prices: LooseRecord): PriceDetails => ({
  totalAmount: readAmount(prices.totalAmount),
  totalDiscount: readAmount(prices.totalDiscount),
  shippingSharges: readAmount(prices.shippingSharges),
  totalAmountForSubOrder: readAmount(prices.totalAmountForSubOrder),
  additionalPromoAdjustment: readAdjustments(prices.additionalPromoAdjustment),
});

/** The record in the `data` of a tracking reply; nothing when there is none. */
export const readSubOrderDetails = (data: unknown): SubOrderDetails | undefined => {
  const { subOrderDetails: record } = asRecord(data);
  // The one check that gives up. `read` in the page's model takes the `undefined` as a reply
  // without a record.
  if (!isRecord(record)) return undefined;
  const delivery = asRecord(record.deliveryDetails);
  const products = asRecords(record.productDetails);
  // An order without products has no first address; the country is then "" and the postal code is
  // kept.
  const { countryGeoId } = asRecord(products[0]?.addressInfo);
  return {
    subOrderId: asText(record.subOrderId),
    orderId: asText(record.orderId),
    subOrderStatus: asText(record.subOrderStatus),
    trackingIdNumber: asText(record.trackingIdNumber),
    orderDate: readTime(record.orderDate),
    GiftingPartnerAssignedDate: readTime(record.GiftingPartnerAssignedDate),
    processingStatusDate: readTime(record.processingStatusDate),
    OutForDeliveryStatusDate: readTime(record.OutForDeliveryStatusDate),
    deliveredDate: readTime(record.deliveredDate),
    deliveryDetails: {
      estimatedDeliveryDate: readTime(delivery.estimatedDeliveryDate),
      deliveryStartTime: asText(delivery.deliveryStartTime),
      deliveryEndTime: asText(delivery.deliveryEndTime),
    },
    recipientDetails: readRecipient(asRecord(record.recipientDetails), asText(countryGeoId)),
    productDetails: products.map(readTrackedProduct),
    priceDetails: readPrices(asRecord(record.priceDetails)),
  };
};
