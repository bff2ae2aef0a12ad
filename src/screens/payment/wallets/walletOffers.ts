import { asText, type LooseRecord } from '@/base/records';

interface WalletOffer {
  /** In one line. */
  offer: string;
  /** As HTML. */
  termsAndCondText: string;
}

/** What a wallet gives to who pays with it; nothing unless it runs and has terms. The last word holds. */
export const findWalletOffer = (offers: LooseRecord[], wallet: string): WalletOffer | undefined => {
  const found = offers.findLast(({ alt }) => asText(alt).toLowerCase() === wallet.toLowerCase());
  const [offer, termsAndCondText] = [asText(found?.offer), asText(found?.termsAndCondText)];
  return found?.isEnabled === true && offer && termsAndCondText ? { offer, termsAndCondText } : undefined;
};
