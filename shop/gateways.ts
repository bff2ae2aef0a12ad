/** What the shop asks a payment company to collect. Money is in paise. */
interface Bill {
  orderId: string;
  amount: number;
}

/** Money that a company has taken. */
export interface Charge extends Bill {
  reference: string;
  at: number;
}

/** How long a company takes to tell the shop of a payment that nobody has asked about. */
const OWN_REPORT_AFTER = 30_000;

/**
 * The payment companies behind the shop. They alone know whether money was taken: what an app says about it makes the
 * shop ask, no more.
 */
export class Gateways {
  private bills = new Map<string, Bill>();
  charges: Charge[] = [];

  /** A new bill for each try to pay an order; gives its reference. */
  bill(orderId: string, amount: number): string {
    const tries = [...this.bills.values()].filter((bill) => bill.orderId === orderId).length;
    const reference = `T${orderId}${tries ? `-${tries + 1}` : ''}`;
    this.bills.set(reference, { orderId, amount });
    return reference;
  }

  orderOf(reference: string): string {
    return this.bills.get(reference)?.orderId ?? '';
  }

  /** Takes the money, unless the bill is another one, or is paid. */
  charge(reference: string, amount: number, at: number): Charge | undefined {
    const bill = this.bills.get(reference);
    if (!bill || bill.amount !== amount || this.charges.some((charge) => charge.reference === reference))
      return undefined;
    const charge = { ...bill, reference, at };
    this.charges.push(charge);
    return charge;
  }

  /** Whether an order is paid, as far as the companies have told by now. */
  hasPaid(orderId: string, now: number, isAsked: boolean): boolean {
    return this.charges.some(
      (charge) => charge.orderId === orderId && (isAsked || now - charge.at >= OWN_REPORT_AFTER),
    );
  }

  clear(): void {
    this.bills.clear();
    this.charges = [];
  }
}
