/*
 * Places the two sheets about coupons on the delivery page. Both take their open state from the
 * page's shared sheets and their actions from its coupon model, so nothing is kept here.
 */
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useSheet } from '@/components/sheets/pageSheets';
import { useAppSelector } from '@/store/store';
import { useDelivery } from '../deliveryContext';
import { BinconfirmationPopUp } from './BinconfirmationPopUp';
import { PromotionalCodePopUp } from './PromotionalCodePopUp';

const CreditOrCoupon = () => {
  const { sheets, coupons } = useDelivery();
  const walletInfo = useAppSelector(({ wallets }) => wallets.walletInfo);
  // What the sheet was opened with tells whether the coupon was applied just now. That is passed
  // on when the sheet closes; a missing value counts as false, so that a coupon in force earlier
  // is not treated as new.
  const { isOpen, about } = useSheet(sheets, 'creditOrCoupon');
  return (
    <BottomPopUp
      isVisible={isOpen}
      label="Store credit or coupon"
      onClosing={() => coupons.handleCloseWallet(about?.isCouponNew === true)}
      closeModal={() => undefined}
    >
      <BinconfirmationPopUp
        walletInfo={walletInfo}
        removeCoupon={coupons.withCredit}
        onDismiss={coupons.withCoupon}
      />
    </BottomPopUp>
  );
};

/** The coupon's sheet, and the one that asks for coupon or store credit. */
export const CouponSheets = () => {
  const { sheets } = useDelivery();
  return (
    <>
      <PageSheet sheets={sheets} name="coupon" label="Apply Coupon">
        {() => <PromotionalCodePopUp />}
      </PageSheet>
      <CreditOrCoupon />
    </>
  );
};
