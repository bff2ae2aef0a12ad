/*
 * Loads the list of pay-later providers and pays with the one that is tapped. Opening the page
 * fetches the list into the state, which the screen draws; a tap goes to `payWith`, which wraps
 * the provider into a `PaymentWay` and hands it to `SinglePayment`. That object runs the order and
 * the checkout, while this model keeps only the list and the code of the chosen provider, which
 * also blocks further taps.
 */
import { CDPUtils } from '@/analytics/customerData/records';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { asRecord, asRecords, asText } from '@/base/records';
import type { BNPLPaymentScreenParams } from '@/base/routes/payment';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { fetchDocument } from '@/network/operations/content';
import { ServiceApi } from '@/network/serviceApi';
import { openLogin } from '../../login/openLogin';
import { ScreenModel } from '../../screenModel';
import { makePayment } from '../paying/checkout';
import { createOrderParams } from '../paying/forms';
import { SinglePayment } from '../paying/singlePayment';
import type { PaymentWay } from '../paying/way';

/** Somebody who pays now and is paid back later. */
export interface PayLaterProvider {
  providerCode: string;
  appName: string;
  /** An address, or a picture of the app's own. */
  icon: string | number;
}

interface BNPLPaymentState {
  /** Missing until they have come. */
  supportedApps?: PayLaterProvider[];
  hasFailed: boolean;
  /** Code of the provider that is to pay, from the tap to the outcome. */
  chosen?: string;
}

export class BNPLPaymentModel extends ScreenModel<BNPLPaymentState> {
  /**
   * Has a store of its own, whose `step` is undefined while nothing is being paid.
   */
  readonly payment: SinglePayment;

  constructor(
    private readonly params: BNPLPaymentScreenParams,
    navigation: ScreenNavigation,
  ) {
    super({ hasFailed: false }, navigation);
    this.payment = new SinglePayment(params, navigation);
  }

  protected override get pageName(): string {
    return AppConstant.UPI;
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Pay_Later;
  }

  protected override onOpen(): void {
    void this.getBNPLData();
  }

  protected override onLoginEnded(): void {
    openLogin();
  }

  protected override onBack(): void {
    this.markLeft();
    this.payment.back();
  }

  readonly getBNPLData = async (): Promise<void> => {
    this.set({ hasFailed: false });
    const known = await fetchDocument(ServiceApi.appBNPLSupported, 'SupportedBNPL List');
    const { hostUrl = '' } = this.params;
    // A local image is taken as it stands, and anything else is put behind `hostUrl`: `img/` and
    // `a.png` give `img/a.png`.
    const supportedApps = asRecords(asRecord(known).payLaterSupportedBankList).map((provider) => ({
      providerCode: asText(provider.providerCode),
      appName: asText(provider.appName),
      icon: provider.isLocalImage
        ? (provider.iconBase64 as string | number)
        : `${hostUrl}${asText(provider.iconBase64)}`,
    }));
    // A missing document is a failure, whereas a document with an empty list is an answer, so the
    // two can be told apart.
    this.set(known ? { supportedApps } : { hasFailed: true });
  };

  /** Pays at once: there is nothing else to choose. */
  readonly payWith = async (provider: PayLaterProvider): Promise<void> => {
    // The code is set before the first `await`, so a second tap during the payment ends here and
    // makes no second order.
    if (this.state.chosen !== undefined) return;
    this.set({ chosen: provider.providerCode });
    AdobeAnalyticsTracker.onClickPay('BNPL payment', this.params.cartResponse);
    await this.payment.pay(this.wayOf(provider));
    this.set({ chosen: undefined });
  };

  /**
   * The provider goes only into the Razorpay options. The form that creates the order names UPI as
   * bank and as `pg`, whichever provider was tapped.
   */
  private wayOf({ providerCode: provider }: PayLaterProvider): PaymentWay {
    const { PG, title, rPayCustomerId } = this.params;
    // Without a customer id this is empty, and spreading it below adds no `customer_id` at all.
    const customer = rPayCustomerId && { customer_id: rPayCustomerId };
    return {
      findMissing: () => undefined,
      pay: (attempt) => ({
        gateway: PG,
        form: createOrderParams(PG, attempt, { bankCode: String.payType_UPI, pg: String.payType_UPI }),
        collect: makePayment({ razorpay: { method: 'paylater', provider, ...customer }, payu: {} }),
        payType: String.payType_LATER,
        reports: {
          failedOn: 'BNPL',
          page: AppConstant.BNPL,
          mode: {},
          // A function, so that the report goes out when the payment asks for it and not while the
          // way is being built.
          begin: () => CDPAnalyticsTracker.cdp_payment(title, CDPUtils.getPaymentTypeSummery(title)),
        },
      }),
    };
  }
}
