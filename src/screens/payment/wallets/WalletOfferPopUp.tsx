import { HtmlText } from '@/components/texts/HtmlText';
import { TitledSheet } from '../cards/TitledSheet';

/** Terms of a wallet's offer, as HTML. */
export const WalletOfferPopUp = ({ terms }: { terms: string }) => (
  <TitledSheet title="Terms & Conditions">
    <HtmlText html={terms} />
  </TitledSheet>
);
