import { PageSheet } from '@/components/sheets/PageSheet';
import { PaymentOffersConfirmationDailogBox } from '../cards/PaymentOffersConfirmationDailogBox';
import type { OfferQuestion } from '../paying/offerQuestion';

export const OfferSheet = ({ question }: { question: OfferQuestion }) => (
  <PageSheet sheets={question.sheets} name="lostOffer" label="Coupon not applicable">
    {(lostOffer) => <PaymentOffersConfirmationDailogBox {...lostOffer} />}
  </PageSheet>
);
