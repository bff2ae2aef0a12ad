import { priceText } from '@/utils/prices';

/** "₹1499", "₹584.10": to the paisa, since this is what is paid. */
export const amountText = (rupees: number): string =>
  priceText(Number.isInteger(rupees) ? rupees : rupees.toFixed(2));
