import { goodsOf, isAbroad } from './cart';
import { findCoupon } from './coupons';
import type { PlacedOrder, SubOrder } from './orderTypes';

/** What one receiver's part of an order costs, in paise. The parts of an order add up to what was paid for it. */
export interface PartCosts {
  goods: number;
  /** What the coupon takes off. */
  saving: number;
  shipping: number;
  /** What is paid once for the whole order, and stands with the first gift that it is about. */
  extras: { name: string; price: number }[];
  total: number;
}

/** The saving of the coupon, shared out by price among the gifts it is for; what rounding leaves goes to the first. */
const savingOn = ({ amounts, subOrders }: PlacedOrder, subOrder: SubOrder): number => {
  const isForAbroad = findCoupon(amounts.couponCode)?.isForAbroad ?? false;
  const reduced = subOrders.filter(({ line }) => !isForAbroad || isAbroad(line));
  const goods = reduced.reduce((sum, { line }) => sum + goodsOf(line), 0);
  const shares = reduced.map(({ line }) => Math.floor((amounts.couponSaving * goodsOf(line)) / (goods || 1)));
  const rest = amounts.couponSaving - shares.reduce((sum, share) => sum + share, 0);
  const place = reduced.indexOf(subOrder);
  return (shares[place] ?? 0) + (place === 0 ? rest : 0);
};

export const costsOf = (order: PlacedOrder, subOrder: SubOrder): PartCosts => {
  const { amounts, subOrders } = order;
  const { line } = subOrder;
  const extras = [
    { name: 'Convenience Charge', price: amounts.convenience, isFor: isAbroad },
    { name: 'Gift Bag', price: amounts.carryBag, isFor: (gift: typeof line) => !isAbroad(gift) },
    { name: 'Donation', price: amounts.donation, isFor: () => true },
  ]
    .filter(({ price, isFor }) => price && subOrders.find((part) => isFor(part.line)) === subOrder)
    .map(({ name, price }) => ({ name, price }));
  const goods = goodsOf(line);
  const saving = savingOn(order, subOrder);
  const shipping = line.booking?.price ?? 0;
  const total = extras.reduce((sum, { price }) => sum + price, goods - saving + shipping);
  return { goods, saving, shipping, extras, total };
};
