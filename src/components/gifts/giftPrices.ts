import { asNumber, asRecord, type LooseRecord } from '@/base/records';
import { String } from '@/config/texts';
import { getCurrencyIndianFormatted, priceText } from '@/utils/prices';

const PERCENT_OFF = String.percent_off.toUpperCase();

/** 1299 as "₹1,299"; "" when there is no amount. */
export const inRupees = (amount: unknown): string =>
  typeof amount === 'number' || (typeof amount === 'string' && amount !== '')
    ? priceText(getCurrencyIndianFormatted(amount))
    : '';

/** The price texts of a gift; "" for what is not shown. */
export interface GiftPrices {
  selling: string;
  /** What it cost before. */
  struck: string;
  discount: string;
}

/** The back ends name their prices differently: `sellingField` and `struckField` tell where to look. */
export const readPrices = (gift: LooseRecord, sellingField: string, struckField: string): GiftPrices => {
  const price = asRecord(gift.price);
  const percentSaved = asNumber(price.percentSaved);
  const isReduced = percentSaved !== 0 && Boolean(price.listPrice || price.mrp);
  return {
    selling: inRupees(price[sellingField] || ''),
    struck: isReduced ? inRupees(price[struckField] || '') : '',
    discount: isReduced ? ` ${Math.round(percentSaved)}${PERCENT_OFF}` : '',
  };
};
