/*
 * Gathers the sheets and dialogs that can open over the delivery page. The page sheets share one
 * object, sheets, and each is tied to it by its name; what a sheet was opened with arrives as the
 * argument of its render function. The coupon, date and people dialogs are mounted without props,
 * while the terms follow their own flag in the delivery state. A login on show takes all of them
 * off the screen at once.
 */
import { ActionConfirmationPopUp } from '@/components/sheets/ActionConfirmationPopUp';
import InfoModulePopUp from '@/components/sheets/InfoModulePopUp';
import { PageSheet } from '@/components/sheets/PageSheet';
import TermsDialog from '@/components/sheets/TermsDialog';
import { String } from '@/config/texts';
import { VlrWalletsTnc } from '../../../cart/costs/VlrWalletsTnc';
import { BackHandle } from '../../../cart/shared/BackHandle';
import { CouponSheets } from '../coupons/CouponSheets';
import { DateSheetViews } from '../dates/DateSheetViews';
import { useDelivery, useDeliveryState } from '../deliveryContext';
import type { Removal } from '../deliveryState';
import { PeopleDialogs } from '../people/PeopleDialogs';
import { CryFoundationPopUp } from './CryFoundationPopUp';

/**
 * Asks before a gift is taken out of the cart. The props are the value the removal sheet was
 * opened with, spread by PageOverlays. Both the cancel and the No button keep the gift.
 */
const RemoveGift = ({ group, productIndex }: Removal) => {
  const { gifts } = useDelivery();
  const line = group.products[productIndex];
  // The first product is the gift itself, hence the minus one. Three products with an addonsIndex
  // of 1 give 3 - 1 + 1 = 3, shown as "(Includes 3 Add Ons)". The note appears only when the
  // product at index 0 is being removed and the sum is above zero.
  const addOns = group.products.length - 1 + group.addonsInfo.addonsIndex;
  return (
    <ActionConfirmationPopUp
      header="Remove Gift?"
      title={String.do_u_want_delete_item}
      AddonsTitle={productIndex === 0 && addOns > 0 ? `(Includes ${addOns} Add Ons)` : ''}
      productImage={line?.productImage}
      productPrice={line?.productPrice}
      productName={line?.productName}
      showNoOption
      onPressOK={gifts.deleteCartItem}
      onPressCancel={gifts.keepGift}
      onPressNo={gifts.keepGift}
    />
  );
};

const Terms = () => {
  const { closeTerms } = useDelivery();
  // The terms can be undefined while the dialog is already mounted, which is why its url falls
  // back to an empty text.
  const terms = useDeliveryState((state) => state.terms);
  const showTerms = useDeliveryState((state) => state.showTerms);
  return (
    <TermsDialog
      visible={showTerms}
      title={String.Terms_and_Condition}
      url={terms?.text ?? ''}
      isHTML={terms?.isHtml}
      onTouchOutside={closeTerms}
    />
  );
};

/** All that can open over the page, but for the login. */
export const PageOverlays = () => {
  const { sheets, back, goBack, stay } = useDelivery();
  const amounts = useDeliveryState(({ cart }) => cart?.cartAmountDetails);
  const carryBagWithAdd = useDeliveryState((state) => state.carryBagWithAdd);
  // This must stay among the hooks above the early return, which would otherwise change the number
  // of hooks between renders.
  const showLogin = useDeliveryState((state) => state.showLogin);
  // A sheet that is open comes back after the login, with what was typed.
  if (showLogin) return null;
  return (
    <>
      <PageSheet
        sheets={sheets}
        name="leave"
        label={String.Are_you_sure_you_want_to_leave_this_page}
        onBackKey={back}
      >
        {() => (
          <BackHandle
            title={String.Are_you_sure_you_want_to_leave_this_page}
            cartAmountDetails={amounts}
            goBack={goBack}
            stayOnThis={stay}
          />
        )}
      </PageSheet>
      <PageSheet sheets={sheets} name="carryBag" label={carryBagWithAdd}>
        {(info) => <CryFoundationPopUp donationMessage={info} carryBagWithAddText={carryBagWithAdd} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="addOnInfo" label="Add-ons Details" hasCross={false}>
        {(info) => <InfoModulePopUp info={info} handleClose={() => sheets.close('addOnInfo')} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="removal" label="Remove Gift?">
        {(removal) => <RemoveGift {...removal} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="creditTerms" label={String.vlrUsableBalanceTitle}>
        {() => <VlrWalletsTnc />}
      </PageSheet>
      <CouponSheets />
      <DateSheetViews />
      <PeopleDialogs />
      <Terms />
    </>
  );
};
