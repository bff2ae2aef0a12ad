import type { Amount, PriceRecord } from '@/base/product';
import { asNumber, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { String } from '@/config/texts';

const inPaise = (amount: unknown): number => Math.round(asNumber(amount, Number.NaN) * 100);

/** How far the price lies below the struck-through one, in paise. */
const savedPaise = (price?: PriceRecord): number => {
  const saved = inPaise(price?.listPrice) - inPaise(price?.price);
  return Math.max(saved || 0, 0);
};

/** What a list shows as a gift's price: the two kinds of lists send it under different names. */
export const shownPrice = (gift: LooseRecord): Amount | undefined => {
  const { price, listPrice }: PriceRecord = asRecord(gift.price);
  return price || listPrice || undefined;
};

/** Whether the list price is shown, struck through. */
export const getListPriceCondition = (price?: PriceRecord): boolean => savedPaise(price) > 0;

/** Whole percents off the list price. */
export const getDiscount = (price?: PriceRecord): number =>
  Math.round((savedPaise(price) * 100) / inPaise(price?.listPrice)) || 0;

/** Whole rupees off the list price. */
export const getDiscountPrice = (price?: PriceRecord): number => Math.round(savedPaise(price) / 100);

/** Kept, since making one takes longer than drawing a price. */
const indian = new Intl.NumberFormat('en-IN');

/** 1234567 as "12,34,567"; a text stays as it is. */
export const getCurrencyIndianFormatted = (amount: Amount): string =>
  typeof amount === 'string' ? amount : indian.format(amount);

/** "₹1299", with a gap "₹ 1299". The amount stands as it is: whoever shows it has rounded it, or not, on purpose. */
export const priceText = (amount: unknown, gap = ''): string => `${String.rupee_sign}${gap}${amount ?? ''}`;

/** What an order costs beside its gifts and their delivery. */
export interface PriceAdjustment {
  promoText: string;
  additionalAmount: number;
}

export const readAdjustments = (adjustments: unknown): PriceAdjustment[] =>
  asRecords(adjustments).map(({ promoText, additionalAmount }) => ({
    promoText: asText(promoText),
    additionalAmount: asNumber(additionalAmount),
  }));
