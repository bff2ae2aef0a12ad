interface SavedCardsPopUpProps {
  /** Of the card that is asked about: "AMEX" has its CVV on the front. */
  brand: string;
}

/** Shows where the CVV stands. */
export const SavedCardsPopUp = (_: SavedCardsPopUpProps) => null;
