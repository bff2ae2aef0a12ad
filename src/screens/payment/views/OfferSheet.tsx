import { useEffect } from 'react';
import { PageSheet } from '@/components/sheets/PageSheet';
import { PaymentOffersConfirmationDailogBox } from '../cards/PaymentOffersConfirmationDailogBox';
import type { OfferQuestion } from '../paying/offerQuestion';

export const OfferSheet = ({ question: { sheets } }: { question: OfferQuestion }) => {
  // The payment waits for an answer, which nobody gives once the page has closed.
  useEffect(() => () => sheets.close('lostOffer'), [sheets]);
  return (
    <PageSheet sheets={sheets} name="lostOffer" label="Coupon not applicable">
      {(lostOffer) => <PaymentOffersConfirmationDailogBox {...lostOffer} />}
    </PageSheet>
  );
};
