import type { ShopRequest } from '../operation';
import { isExpired, payOrder } from '../orders';

/**
 * Has an order paid with money that a company holds for the shopper or lends, when this company is to pay it. `take`
 * says whether there is enough. Gives whether the order is paid by it.
 */
export const payDirectly = (
  { visitor: { person }, visitors: { gateways }, fields: { orderId = '' }, clock }: ShopRequest,
  gateway: string,
  take: (amount: number) => boolean = () => true,
): boolean => {
  const order = person?.orders.find((known) => known.orderId === orderId);
  const bill = gateways.openBill(orderId);
  if (!person || !bill || order?.gateway !== gateway || isExpired(order, clock.now())) return false;
  if (!take(bill.amount)) return false;
  gateways.charge(bill.reference, bill.amount, clock.now());
  payOrder(person, orderId, clock);
  return true;
};
