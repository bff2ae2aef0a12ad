/** The wallets with their offers. */
export const WalletOptions = () => null;
