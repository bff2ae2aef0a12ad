import { String } from '@/config/texts';

/** "₹1499", "₹584.10": to the paisa, since this is what is paid. */
export const amountText = (rupees: number): string =>
  `${String.rupee_sign}${Number.isInteger(rupees) ? rupees : rupees.toFixed(2)}`;
