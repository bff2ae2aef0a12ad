import type { ShopClock } from './clock';
import type { Gateways } from './gateways';
import { freeCredit } from './orders';
import type { Person } from './people';

const DAY = 86_400_000;

/** A credit when its amount in paise is positive. */
interface Movement {
  purpose: string;
  amount: number;
  subOrderId: string;
  at: number;
  expiresAt?: number;
}

/** Days ago, and rupees that came in or went out; together they come to nothing. */
const pastMovements: [purpose: string, rupees: number, daysAgo: number, daysValid?: number][] = [
  ['Used for an order', -120, 9],
  ['Reward for a review', 50, 14, 90],
  ['Used for an order', -299, 31],
  ['Refund for a late delivery', 299, 38],
  ['Reward for your fifth order', 100, 52, 90],
  ['Used for an order', -80, 77],
  ['Refund for a gift that was sold out', 450, 92],
  ['Used for an order', -450, 95],
  ['Reward for a review', 50, 120, 90],
  ['Used for an order', -75, 133],
  ['Refund for a cancelled add-on', 75, 140],
];

const past = ({ partyId }: Person, now: number): Movement[] =>
  pastMovements.map(([purpose, rupees, daysAgo, daysValid], index) => ({
    purpose,
    amount: rupees * 100,
    subOrderId: `2${partyId.slice(-3)}${`${900 - index}`.padStart(4, '0')}`,
    at: now - daysAgo * DAY,
    expiresAt: daysValid && now - (daysAgo - daysValid) * DAY,
  }));

const sumOf = (movements: Movement[]): number => movements.reduce((sum, { amount }) => sum + amount, 0);

/**
 * What has come into somebody's store credit and gone out, newest first: it adds up to the balance. An order that the bank
 * has still to confirm takes its part already.
 */
export const statementOf = (person: Person, gateways: Gateways, clock: ShopClock): Movement[] => {
  const now = clock.now();
  const spent = person.orders
    .filter((order) => order.credit > 0 && (order.paidAt !== undefined || gateways.isUnderWay(order)))
    .map(({ credit, paidAt, placedAt, subOrders }) => ({
      purpose: 'Used for an order',
      amount: -credit,
      subOrderId: subOrders[0]?.subOrderId ?? '',
      at: paidAt ?? placedAt,
    }));
  if (!person.credit && !spent.length) return [];
  const known = [...spent.toSorted((one, other) => other.at - one.at), ...past(person, now)];
  const first = { purpose: 'A present from a friend', subOrderId: '', at: now - 200 * DAY };
  return [...known, { ...first, amount: freeCredit(person, gateways) - sumOf(known) }];
};
