import type { PlacedOrder } from './orderTypes';

/** What the shop asks a payment company to collect. Money is in paise. */
interface Bill {
  orderId: string;
  amount: number;
}

/** Money that a company has taken. */
export interface Charge extends Bill {
  reference: string;
  at: number;
  /** The bank confirms it late: until then nobody hears of it, whoever asks. */
  isLate: boolean;
}

/** How long a company takes to tell the shop of a payment that nobody has asked about. */
const OWN_REPORT_AFTER = 30_000;

/**
 * The payment companies behind the shop. They alone know whether money was taken: what an app says about it makes the
 * shop ask, no more.
 */
export class Gateways {
  private bills = new Map<string, Bill & { isOpen: () => boolean }>();
  charges: Charge[] = [];
  private refused = new Set<string>();

  /** A new bill for each try to pay an order, which the shop may close again; gives its reference. */
  bill(orderId: string, amount: number, isOpen = () => true): string {
    const tries = [...this.bills.values()].filter((bill) => bill.orderId === orderId).length;
    const reference = `T${orderId}${tries ? `-${tries + 1}` : ''}`;
    this.bills.set(reference, { orderId, amount, isOpen });
    return reference;
  }

  orderOf(reference: string): string {
    return this.bills.get(reference)?.orderId ?? '';
  }

  private isCharged(orderId: string): boolean {
    return this.charges.some((charge) => charge.orderId === orderId);
  }

  private lastBill(orderId: string) {
    const [reference = '', bill] = [...this.bills].findLast(([, known]) => known.orderId === orderId) ?? [];
    return bill && { ...bill, reference };
  }

  /** The last bill of an order that nobody has paid. */
  openBill(orderId: string): (Bill & { reference: string }) | undefined {
    const last = this.lastBill(orderId);
    if (!last?.isOpen() || this.isCharged(orderId)) return undefined;
    return { orderId, amount: last.amount, reference: last.reference };
  }

  /** Takes the money for the last bill of an order: a page of an older one may still be open somewhere. */
  charge(reference: string, amount: number, at: number, isLate = false): Charge | undefined {
    const bill = this.openBill(this.orderOf(reference));
    if (bill?.reference !== reference || bill.amount !== amount) return undefined;
    const charge = { ...bill, at, isLate };
    this.charges.push(charge);
    return charge;
  }

  /** Whether an order is paid, as far as the companies have told by now. */
  hasPaid(orderId: string, now: number, isAsked: boolean): boolean {
    return this.charges.some(
      (charge) =>
        charge.orderId === orderId && ((isAsked && !charge.isLate) || now - charge.at >= OWN_REPORT_AFTER),
    );
  }

  /** Money was taken for an order that does not count as paid yet: the bank, or whoever reports it, is late. */
  isUnderWay({ orderId, paidAt }: Pick<PlacedOrder, 'orderId' | 'paidAt'>): boolean {
    return paidAt === undefined && this.isCharged(orderId);
  }

  /** The shopper or the bank does not want to pay a bill. */
  refuse(reference: string): void {
    this.refused.add(reference);
  }

  /** How an order stands; "pending" also while nobody has answered its last bill. */
  stateOf(orderId: string, now: number): 'paid' | 'refused' | 'pending' {
    if (this.hasPaid(orderId, now, true)) return 'paid';
    const last = this.lastBill(orderId);
    if (!last || this.isCharged(orderId)) return 'pending';
    return this.refused.has(last.reference) || !last.isOpen() ? 'refused' : 'pending';
  }

  clear(): void {
    this.bills.clear();
    this.charges = [];
    this.refused.clear();
  }
}
