import { asNumber } from '@/base/records';
import type { Balance } from '@/store/wallets';
import { priceText } from '@/utils/prices';

/** Rupees with their paise are no whole numbers: sums of them would be out by a hair, and rounding makes it a rupee. */
const inPaise = (amount: unknown): number => Math.round(asNumber(amount) * 100);

/** Rounded down, as nearly all prices of cart and checkout are shown. */
export const wholeRupees = (amount: unknown): number => Math.floor(inPaise(amount) / 100);

/** "₹1299" */
export const rupees = (amount: unknown): string => priceText(wholeRupees(amount));

export const addRupees = (...amounts: unknown[]): number =>
  amounts.reduce<number>((sum, amount) => sum + inPaise(amount), 0) / 100;

export interface CreditSplit {
  /** To pay after store credit. */
  totalAmount: number;
  /** Store credit that goes into this order. */
  usedAmount: number;
  /** What would be left of it. */
  availableBal: number;
}

/** How much of an order store credit pays. Asked for whenever it is needed, never kept: total and balance change. */
export const calculateVLRcash = (total: unknown, isOn: boolean, wallet?: Balance): CreditSplit => {
  const [whole, balance, usable] = [inPaise(total), inPaise(wallet?.balance), inPaise(wallet?.usableBalance)];
  const used = isOn && balance ? Math.max(0, Math.min(usable, whole)) : 0;
  return {
    totalAmount: (whole - used) / 100,
    usedAmount: used / 100,
    availableBal: (balance - used) / 100,
  };
};
