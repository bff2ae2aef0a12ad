/** Saved cards and UPI ids, above the list. */
export const PaymentOptionsHeader = () => null;
