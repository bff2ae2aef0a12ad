/** Terms of a wallet's offer, as HTML. */
export const WalletOfferPopUp = (_: { terms: string }) => null;
