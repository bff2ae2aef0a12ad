import { asNumber, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import type { SubOrderReference } from '@/base/routes/ordersAndAccount';
import { type PriceAdjustment, readAdjustments } from '@/utils/prices';

interface RecipientInfo {
  recipientName: string;
  /** A text on the door. */
  doorBellName: string;
  houseNo: string;
  flatHouseNo: string;
  address1: string;
  address2: string;
  areaLocality: string;
  landmark: string;
  /** "_NA_" for what needs no place, such as a gift that comes by mail. */
  city: string;
  /** Abroad the key of the city; the code stands in the second line. */
  postalCode: string;
  countryGeoName: string;
  /** Calling code without "+". */
  countryCode: string;
}

/** One delivery of an order. */
export interface OrderedDelivery extends SubOrderReference {
  isDigital: boolean;
  /** Without its add-ons. */
  gift: { imageUrl: string; productName: string; quantity: number };
  recipientInfo: RecipientInfo;
  shippingInfo: {
    /** Milliseconds since 1970; 0 when it is not known. */
    estimatedDeliveryDate: number;
    /** "HH:mm:ss" */
    startTime: string;
    endTime: string;
  };
}

/** What an order has cost, in rupees. */
export interface OrderPrices {
  orderSubTotal: number;
  orderDiscount: number;
  orderShippingCharge: number;
  /** Such as a fee for convenience. */
  additionalPromoAdjustment: PriceAdjustment[];
  donationAmount: number;
  orderTotal: number;
}

/** An order as the server keeps it. */
export interface OrderDetail {
  orderId: string;
  /** Only the server knows. */
  isPaymentReceived: boolean;
  /** One of the gifts goes abroad. */
  isIntelProductInOrder: boolean;
  allSubOrders: OrderedDelivery[];
  prices: OrderPrices;
}

const readRecipient = (recipient: LooseRecord): RecipientInfo => ({
  recipientName: asText(recipient.recipientName),
  doorBellName: asText(recipient.doorBellName),
  houseNo: asText(recipient.houseNo),
  flatHouseNo: asText(recipient.flatHouseNo),
  address1: asText(recipient.address1),
  address2: asText(recipient.address2),
  areaLocality: asText(recipient.areaLocality),
  landmark: asText(recipient.landmark),
  city: asText(recipient.city),
  postalCode: asText(recipient.postalCode),
  countryGeoName: asText(recipient.countryGeoName),
  countryCode: asText(recipient.countryCode),
});

const firstItem = (subOrder: LooseRecord): LooseRecord => asRecords(subOrder.allOrderItems)[0] ?? {};

const readDelivery = (subOrder: LooseRecord): OrderedDelivery => {
  const { absoluteLargeImageUrl, productName, quantity } = firstItem(subOrder);
  const { estimatedDeliveryDate, timeSlot } = asRecord(subOrder.shippingInfo);
  const { startTime, endTime } = asRecord(timeSlot);
  return {
    orderId: asText(subOrder.orderId),
    subOrderId: asText(subOrder.subOrderId),
    isGSTGeneratedForSubOrder: subOrder.isGSTGeneratedForSubOrder === true,
    isDigital: subOrder.isDigital === true,
    gift: {
      imageUrl: asText(absoluteLargeImageUrl),
      productName: asText(productName),
      quantity: asNumber(quantity, 1),
    },
    recipientInfo: readRecipient(asRecord(subOrder.recipientInfo)),
    shippingInfo: {
      estimatedDeliveryDate: asNumber(estimatedDeliveryDate),
      startTime: asText(startTime),
      endTime: asText(endTime),
    },
  };
};

const readPrices = (order: LooseRecord): OrderPrices => ({
  orderSubTotal: asNumber(order.orderSubTotal),
  orderDiscount: asNumber(order.orderDiscount),
  orderShippingCharge: asNumber(order.orderShippingCharge),
  additionalPromoAdjustment: readAdjustments(order.additionalPromoAdjustment),
  donationAmount: asNumber(order.donationAmount),
  orderTotal: asNumber(order.orderTotal),
});

export const isInternationalOrder = (order: LooseRecord): boolean =>
  asRecords(order.allSubOrders).some(
    (subOrder) => firstItem(subOrder).primaryProductCategoryId === 'INTERNATIONAL',
  );

/** Nothing while it is open whether the order is paid: the record does not tell, or the bank has still to confirm. */
export const readOrderDetail = (data: unknown): OrderDetail | undefined => {
  const order = asRecord(data);
  const { isPaymentReceived, isPaymentUnderWay } = order;
  if (typeof isPaymentReceived !== 'boolean') return undefined;
  if (!isPaymentReceived && isPaymentUnderWay === true) return undefined;
  return {
    orderId: asText(order.orderId),
    isPaymentReceived,
    isIntelProductInOrder: isInternationalOrder(order),
    allSubOrders: asRecords(order.allSubOrders).map(readDelivery),
    prices: readPrices(order),
  };
};
