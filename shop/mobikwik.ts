/** What every account holds at first: too little for most gifts. Money is in paise. */
const FIRST_BALANCE = 250_00;

interface Account {
  balance: number;
  /** Whoever has it may spend the money. */
  token: string;
}

/** The company behind the wallet of this name. It knows its customers by their telephone numbers. */
export class Mobikwik {
  private accounts = new Map<string, Account>();
  private topUps = new Map<string, { phone: string; amount: number }>();
  private lastNumber = 0;

  account(phone: string): Account {
    const known = this.accounts.get(phone);
    const account = known ?? { balance: FIRST_BALANCE, token: '' };
    if (!known) this.accounts.set(phone, account);
    return account;
  }

  /** Gives a new token; the one before is worth nothing from now on. */
  renewToken(phone: string): string {
    this.lastNumber += 1;
    const token = `wallet-${phone}-${this.lastNumber}`;
    this.account(phone).token = token;
    return token;
  }

  /** The account, for who may spend its money. */
  open(phone = '', token = ''): Account | undefined {
    return token && this.account(phone).token === token ? this.account(phone) : undefined;
  }

  /** Somebody wants to add money; gives the number of the wish. */
  planTopUp(phone: string, amount: number): string {
    this.lastNumber += 1;
    this.topUps.set(`${this.lastNumber}`, { phone, amount });
    return `${this.lastNumber}`;
  }

  plannedAmount(topUp: string): number {
    return this.topUps.get(topUp)?.amount ?? 0;
  }

  /** The bank has paid for it; once, however often this is said. */
  topUp(topUp: string): void {
    const planned = this.topUps.get(topUp);
    if (planned) this.account(planned.phone).balance += planned.amount;
    this.topUps.delete(topUp);
  }

  clear(): void {
    this.accounts.clear();
    this.topUps.clear();
    this.lastNumber = 0;
  }
}
