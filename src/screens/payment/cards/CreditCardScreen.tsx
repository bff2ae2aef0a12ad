/** The form for a new card. */
export const CreditCardScreen = () => null;
