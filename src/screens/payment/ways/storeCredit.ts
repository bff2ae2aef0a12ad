/*
 * Switches store credit on and off for the order and builds the payment for when credit covers it.
 * Switching runs through the bars first, the offer and then the promo discount, and changes the
 * page's state only when neither holds. The payment has no collect step: the amount used goes into
 * the form and, as the total, to the thanks.
 */
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { showNotice } from '@/platform/alert';
import store from '@/store/store';
import { walletLabels } from '../../cart/costs/walletLabels';
import { STORE_CREDIT, walletPaymentParam } from '../paying/forms';
import type { Attempt, Payment, PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';
import type { PaymentState } from '../paymentState';

/** Whether what is on the order keeps store credit away. */
export const isCreditBarred = (
  { offer, totalPromoDiscountAmount }: Pick<PaymentState, 'offer' | 'totalPromoDiscountAmount'>,
  { vlrcashwithgiftcoupon }: Pick<typeof FeatureControl, 'vlrcashwithgiftcoupon'>,
): boolean => !vlrcashwithgiftcoupon && (offer !== undefined || totalPromoDiscountAmount > 0);

/** Takes its part of each order while it is on, and is a way of its own when that is all. */
export class StoreCredit implements PaymentWay {
  constructor(private readonly page: PaymentPage) {}

  readonly handleVLRWallets = (isOn: boolean): void => {
    const { selectedOptionName, offer, totalPromoDiscountAmount } = this.page.read();
    // Stands before the checks, so UPI is unchosen even when the credit is then refused.
    if (selectedOptionName === 'UPI') this.page.choose('');
    const name = walletLabels(store.getState().wallets.walletInfo).vlrcash;
    if (offer) {
      showNotice(`${name} can not be used along with bank specific coupon`);
      return;
    }
    // An offer has already returned above, whatever the feature flag says. Only the promo discount
    // is judged here: with the flag off, 50 bars the credit and 0 does not.
    if (isCreditBarred({ totalPromoDiscountAmount }, FeatureControl)) {
      showNotice(`${name} ${String.promocode_Alert}`);
      return;
    }
    this.page.set({ VLRCashView: isOn });
    if (isOn) this.page.reports.cleverTapvlrCashAppliedEventCall(this.page.bill().availableBal);
  };

  readonly findMissing = (): undefined => undefined;

  readonly pay = ({ usedAmount = 0 }: Attempt): Payment => ({
    gateway: STORE_CREDIT,
    form: walletPaymentParam(usedAmount),
    payType: 'Wallet',
    thanks: { total: usedAmount },
    reports: { failedOn: 'PO', labels: ['Wallet', 'Wallet'] },
  });
}
