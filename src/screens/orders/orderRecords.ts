import { asNumber, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import type { SubOrderReference } from '@/base/routes/ordersAndAccount';
import type { RetryOrderInfo } from '@/base/routes/payment';
import { isSuccess } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { AppConstant } from '@/config/constants';
import { getRetryInfoUrl } from '@/network/operations/payment';
import { orderStatus } from '@/utils/orderStatuses';

/** A gift or one of its add-ons. */
export interface OrderedProduct {
  productId: string;
  productName: string;
  productImageURL: string;
  catalogId: string;
  /** Its page on the site. */
  productUrl: string;
}

/** What one person gets of an order. Times are milliseconds since 1970. */
export interface SubOrderSummary extends SubOrderReference {
  /** A text of the server, such as "Out For Delivery"; `orderStatus` tells what hangs on it. */
  subOrderStatus: string;
  recipientName: string;
  /** Of the delivery, or of the attempt. */
  deliveredDate?: number;
  /** The gift first, then its add-ons. */
  productList: OrderedProduct[];
}

/** The time that a record tells; none where it has nothing but an empty text or 0. */
export const readTime = (value: unknown): number | undefined => asNumber(value) || undefined;

export const readProduct = (product: LooseRecord): OrderedProduct => ({
  productId: asText(product.productId),
  productName: asText(product.productName),
  productImageURL: asText(product.productImageURL),
  catalogId: asText(product.catalogId),
  productUrl: asText(product.productUrl),
});

const readSubOrder = (entry: LooseRecord): SubOrderSummary => ({
  orderId: asText(entry.orderId),
  subOrderId: asText(entry.subOrderId),
  isGSTGeneratedForSubOrder: Boolean(entry.isGSTGeneratedForSubOrder),
  subOrderStatus: asText(entry.subOrderStatus),
  recipientName: asText(entry.recipientName),
  deliveredDate: readTime(entry.deliveredDate),
  productList: asRecords(entry.productList).map(readProduct),
});

/** The entries of a list of orders, for the `data` of its reply. */
export const readSubOrders = (data: unknown): SubOrderSummary[] =>
  asRecords(asRecord(data).subOrdersList)
    .map(readSubOrder)
    .filter(({ subOrderId }) => subOrderId);

// How a status looks in the list

type WithStatus = Pick<SubOrderSummary, 'subOrderStatus'>;
const lookOf = ({ subOrderStatus }: WithStatus) => orderStatus(subOrderStatus).list;

export const getOrderStatusImage = (subOrder: WithStatus) => lookOf(subOrder).icon;
/** The ground behind it. */
export const getOrderStatusColor = (subOrder: WithStatus): string => lookOf(subOrder).tint;
export const getOrderStatusTextColor = (subOrder: WithStatus): string => lookOf(subOrder).text;

// Paying again

/**
 * What the server says of an order whose payment is to be made again, or why it cannot be, in words for the shopper. Some
 * links name the order by a token, `encryptedData`.
 */
export const askForRetry = async (
  id: string,
  key: 'orderId' | 'encryptedData' = 'orderId',
): Promise<RetryOrderInfo | string> => {
  const reply = await getRetryInfoUrl({ [key]: id });
  const info = asRecord(reply.data);
  if (!isSuccess(reply) || info.isValidRetry !== true || !asText(info.orderId))
    return asText(reply.errorMessage) || AppConstant.TryAfterSomeTime;
  return {
    ...info,
    isValidRetry: true,
    orderId: asText(info.orderId),
    amount: asNumber(info.amount),
    orderSavedAmount: asNumber(info.orderSavedAmount),
    totalPromoDiscountAmount: asNumber(info.totalPromoDiscountAmount),
  };
};

/** The same for a press that holds the shopper until it is answered. */
export const askForRetrySoon = async (orderId: string): Promise<RetryOrderInfo | string> =>
  (await waitAtMost('askForRetry', askForRetry(orderId))) ?? AppConstant.TryAfterSomeTime;

/** The payment page for such an order; `orderId` is the one that was asked about. */
export const retryParams = (orderId: string, info: RetryOrderInfo) => ({
  orderId,
  retryOrderId: info.orderId,
  total: info.amount,
  isRetry: true as const,
  totalPromoDiscountAmount: info.totalPromoDiscountAmount,
});
