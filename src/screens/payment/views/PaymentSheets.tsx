/*
 * Mounts the sheets of the payment page side by side. Each has a name in the model's `sheets`;
 * opening that name elsewhere on the page shows it, and what was passed along reaches the function
 * inside. `WalletOptions`, for example, opens `walletOffer` with the terms as text, and they
 * arrive here as `terms`. Answers go back to the model, either by closing the name or by calling
 * one of its methods.
 */
import { ActionConfirmationPopUp } from '@/components/sheets/ActionConfirmationPopUp';
import { PageSheet } from '@/components/sheets/PageSheet';
import { String } from '@/config/texts';
import { VlrWalletsTnc } from '../../cart/costs/VlrWalletsTnc';
import { BackHandle } from '../../cart/shared/BackHandle';
import { SavedCardGuidelines } from '../cards/SavedCardGuidelines';
import { SavedCardsPopUp } from '../cards/SavedCardsPopUp';
import { usePayment } from '../paymentContext';
import { UseUPIModal } from '../upi/UseUPIModal';
import { WalletOfferPopUp } from '../wallets/WalletOfferPopUp';
import { OfferSheet } from './OfferSheet';

export const PaymentSheets = () => {
  // `cartExpiryNavigation` also serves as the way out when the shopper confirms leaving, while
  // `back` answers the back key on that sheet. `offerQuestion` brings its own `sheets` to
  // `OfferSheet`.
  const { sheets, ways, offerQuestion, cartExpiryNavigation, back } = usePayment();
  return (
    <>
      <PageSheet sheets={sheets} name="leave" label="Are you leaving this page?" onBackKey={back}>
        {(orderSavedAmount) => (
          <BackHandle
            orderSavedAmount={orderSavedAmount}
            goBack={cartExpiryNavigation}
            stayOnThis={() => sheets.close('leave')}
          />
        )}
      </PageSheet>
      <PageSheet sheets={sheets} name="creditTerms" label="Store credit">
        {() => <VlrWalletsTnc />}
      </PageSheet>
      <PageSheet sheets={sheets} name="cvvHelp" label="What is CVV Number?">
        {({ brand }) => <SavedCardsPopUp brand={brand} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="cardGuidelines" label={String.RBI_Guidelines}>
        {() => <SavedCardGuidelines />}
      </PageSheet>
      <PageSheet sheets={sheets} name="removeCard" label="Remove this card?">
        {(card) => (
          <ActionConfirmationPopUp
            header="Remove this card?"
            title={card.cardNumber}
            cancelButtonText="Keep it"
            onPressCancel={() => sheets.close('removeCard')}
            onPressOK={() => {
              // Closed before the removal starts, so the question does not stay up while the card
              // is being deleted.
              sheets.close('removeCard');
              // Not awaited: nothing here learns how the removal ends, so any word to the shopper
              // about it has to come from `deleteSavedCard`.
              void ways['Saved Cards'].deleteSavedCard(card);
            }}
          />
        )}
      </PageSheet>
      <PageSheet sheets={sheets} name="walletOffer" label="Terms of the offer">
        {(terms) => <WalletOfferPopUp terms={terms} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="upiHelp" label="How to Find UPI ID?">
        {() => <UseUPIModal />}
      </PageSheet>
      <OfferSheet question={offerQuestion} />
    </>
  );
};
