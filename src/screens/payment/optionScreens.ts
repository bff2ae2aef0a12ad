/*
 * Opens the separate screens for net banking, LazyPay and the pay-later service from a row of the
 * payment page. A press is first reported, then the cart is checked for expiry, and only then is a
 * screen opened or the expiry shown. The params are built from the page's state and bill at that
 * last moment, so they contain what changed during the check.
 */
import type {
  BNPLPaymentScreenParams,
  LazyPayParams,
  NetBankPaymentParams,
  PaymentOptionRow,
  UPIparams,
} from '@/base/routes/payment';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { createWaits } from '../waits';
import { hasExpired, keepLabels } from './paying/processor';
import type { PaymentPage } from './paymentPage';
import { titleOf } from './paymentState';
import type { PaymentWays } from './ways';

const { RPAY, LazyPay, BNPL } = AppConstant;

/** Ways to pay that have a screen of their own. */
export class OptionScreens {
  /**
   * The row whose check is running. It is set before whileAsking starts, which copies it into the
   * page's state, and it also blocks a second press.
   */
  private opening?: string;
  private readonly whileAsking = createWaits((isWaiting) =>
    this.page.set({ opening: isWaiting ? this.opening : undefined }),
  );

  constructor(
    private readonly page: PaymentPage,
    private readonly ways: PaymentWays,
    /** Closes the payment and leads back to the delivery step. */
    private readonly cartExpiryNavigation: () => void,
  ) {}

  /** All banks, or one of the pay-later services; nothing for other rows. A cart that has run out opens none. */
  readonly open = async (row: PaymentOptionRow): Promise<void> => {
    if (this.opening) return;
    this.page.reports.onOptionSelection(row.paymentOption);
    this.opening = row.paymentOption;
    // An order that is being retried skips the check, since it no longer depends on the cart.
    const isExpired = !this.page.read().retryOrderId && (await this.whileAsking(hasExpired));
    // Cleared before the early return below, so that the row can be pressed again when no screen
    // opens.
    this.opening = undefined;
    // The shopper may have pressed Pay meanwhile, and one cart is paid for on one screen.
    if (this.page.read().step || !this.page.navigation.isFocused()) return;
    if (isExpired) this.page.set({ isCartExpiry: true });
    else this.openNow(row);
  };

  private openNow(row: PaymentOptionRow): void {
    const { navigation } = this.page;
    // A row with any other name falls through without opening anything, though its selection was
    // reported.
    switch (row.paymentOption) {
      case String.payType_NB:
        keepLabels(String.payType_NB, 'RazorPay');
        navigation.navigate('NetBankPayment', this.forBanks(row));
        break;
      case LazyPay:
        keepLabels(LazyPay, 'LazyPay');
        navigation.navigate('LazyPay', this.forLazyPay());
        break;
      case BNPL:
        keepLabels(BNPL, 'BNPLPaymentScreen');
        navigation.navigate('BNPLPaymentScreen', this.forPayLater());
    }
  }

  private common(name: string): UPIparams {
    // Read at the time of opening. The amounts come from the bill and not from the state, as the
    // bill is what the page would charge.
    const { rPayCustomerId, cartResponse } = this.page.read();
    const { total, VLRCashView, usedAmount, retryOrderId } = this.page.bill();
    return {
      total,
      title: titleOf(this.page.read(), name),
      retryOrderId,
      isFromPNCCard: this.page.params.isFromPNCCard,
      VLRCashView,
      usedAmount,
      rPayCustomerId,
      cartResponse,
      cartExpiryNavigation: this.cartExpiryNavigation,
    };
  }

  private forBanks({ paymentOption, options }: PaymentOptionRow): NetBankPaymentParams {
    // Net banking goes to PayU when no gateway is known for it. The offer is spread after the
    // common params, so its fields win where both have one.
    const { PG, netbanks, offer } = this.page.read();
    return {
      ...this.common(paymentOption),
      PG: (PG?.NB ?? AppConstant.PAYU) as NetBankPaymentParams['PG'],
      options: (options ?? []) as PaymentOptionRow[],
      netbanks,
      ...offer,
      selectNetBankingOption: this.ways['Net Banking'].selectNetBankingOption,
      ...(FeatureControl.enableRelayForPayment && { ctData: this.page.reports.getClevertapData() }),
    };
  }

  private forPayLater(): BNPLPaymentScreenParams {
    return { ...this.common(BNPL), PG: RPAY, hostUrl: '' };
  }

  private forLazyPay(): LazyPayParams {
    // LazyPay's params leave these three out; the destructuring is there to remove them.
    const { rPayCustomerId, cartResponse, cartExpiryNavigation, ...params } = this.common(LazyPay);
    return params;
  }
}
