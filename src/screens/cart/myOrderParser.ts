/*
 * Flattens the orders reply into one entry per product: parts are filtered first, then each
 * product is joined with the facts of its part. A part with two products gives two entries with
 * the same subOrderId.
 */
import { asList, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { getMyOrderDate } from '@/utils/dayTexts';
import { canBePaid } from '@/utils/orderStatuses';
import type { SubOrderItem } from './records';

/** Finds what still waits for its payment among the parts of the shopper's orders. */
export const MyOrderParser = {
  parseMyOrders: (data: unknown): SubOrderItem[] => {
    const { subOrdersList, expiredOrders } = asRecord(data);
    // Both sides of the comparison go through asText, so ids match by their text. One expired
    // order drops all of its parts.
    const expired = asList(expiredOrders).map(asText);
    return asRecords(subOrdersList)
      .filter((part) => canBePaid(asText(part.subOrderStatus)) && !expired.includes(asText(part.orderId)))
      .flatMap((part) =>
        asRecords(part.productList).map((product, place) =>
          MyOrderParser.getSubOrderItem(part, product, place),
        ),
      );
  },

  // The place within the part alone decides isAddon: 0 gives "N", anything later "Y". For
  // lastUpdatedStamp an empty date counts as missing, and the next one in the row is taken.
  getSubOrderItem: (part: LooseRecord, product: LooseRecord, place: number): SubOrderItem => ({
    orderId: asText(part.orderId),
    subOrderId: asText(part.subOrderId),
    subOrderStatus: asText(part.subOrderStatus),
    refundStatus: asText(part.refundStatus),
    recipientName: asText(part.recipientName),
    estimatedDeliveryDate: part.estimatedDeliveryDate,
    orderDateTimeStamp: part.orderDate,
    orderDate: getMyOrderDate(part.orderDate),
    lastUpdatedStamp: getMyOrderDate(part.deliveredDate || part.lastUpdatedStamp || part.orderDate),
    productImageURL: asText(product.productImageURL),
    productId: asText(product.productId),
    catalogId: asText(product.catalogId),
    productName: asText(product.productName),
    isInvoiceAvailable: part.isGSTGeneratedForSubOrder,
    isAddon: place === 0 ? 'N' : 'Y',
  }),
};
