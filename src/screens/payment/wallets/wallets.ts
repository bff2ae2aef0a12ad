/*
 * Makes wallets one of the ways to pay on the payment page. It keeps the chosen row, finds out
 * before an order is made whether that wallet can pay, and then builds the order form together
 * with the function that collects the money. With relay on, one gateway page serves every wallet.
 * Without it, express wallets have their own collectors and the others go through the linked
 * Mobikwik wallet. A wallet must be chosen before pay, which throws otherwise.
 */
import { createStore } from 'zustand/vanilla';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { asText } from '@/base/records';
import type { PaymentOptionRow } from '@/base/routes/payment';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import type { RequestParams } from '@/network/urls';
import { createOrderParams, initiateOrderParams } from '../paying/forms';
import { payOnGatewayPage } from '../paying/gatewayPage';
import type { Attempt, Collect, Payment, PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';
import { Mobikwik } from './mobikwik';
import { createPaytmToken, payWithFreecharge, payWithOlaMoney } from './otherWallets';

const { PAYU, RELAY, EXP_OPTION, EXT_MBKWK, EXT_PAYTM } = AppConstant;

/** Neither of the two wants to know who pays. */
const NAMELESS = { firstName: undefined, email: undefined, pg: '' };

/**
 * What differs from wallet to wallet. The fields go into the order form only, and the rest is
 * handed on as part of the Payment.
 */
interface HowItPays extends Pick<Payment, 'gateway' | 'payType' | 'thanks'> {
  fields: RequestParams;
  collect: Collect;
}

/** Those that need no linking. All others are paid as Mobikwik is. */
const isExpress = (name: string): name is (typeof EXP_OPTION)[number] =>
  (EXP_OPTION as readonly string[]).includes(name);

/** After them the thank-you page does not ask where the order was found. */
const THANKS = { isFromPNCCard: undefined };

/** Wallets of other companies. */
export class Wallets implements PaymentWay {
  readonly store = createStore<{ wallet?: PaymentOptionRow }>(() => ({}));
  readonly mobikwik: Mobikwik;

  constructor(private readonly page: PaymentPage) {
    this.mobikwik = new Mobikwik(page);
  }

  /**
   * Read from the page at each use and not kept, so it follows what the page currently holds.
   */
  private get isRelay(): boolean {
    return this.page.read().PG?.WLT === RELAY;
  }

  /**
   * On the relay road no linked wallet is needed, so its balance is not asked for.
   */
  readonly load = (): void => {
    if (!this.isRelay) void this.mobikwik.getWalletDetails();
  };

  readonly updateWalletOption = (wallet: PaymentOptionRow): void => {
    this.store.setState({ wallet });
    AnalyticsTracker.setUserScreen(`${FirebaseConstant.Screen_Payment_Type}${wallet.paymentOption}`);
    this.page.reports.onPressPaymentMode(wallet.paymentOption);
  };

  readonly forget = (): void => this.store.setState({ wallet: undefined });

  /**
   * Undefined lets the payment go on, and a text says what is missing. The empty text stops it
   * without a message, because the linking screen has just opened.
   */
  readonly findMissing = async (): Promise<string | undefined> => {
    const { wallet } = this.store.getState();
    if (!wallet) return String.Select_a_payment_option;
    // This comes before the question of linking, so on this road even Mobikwik is paid without a
    // linked wallet.
    if (this.isRelay) return undefined;
    if (isExpress(wallet.paymentOption)) {
      // Told of each press, whatever may still stop the payment. The linked wallet has told it when it was linked.
      AdobeAnalyticsTracker.onClickPay(wallet.paymentOption, this.page.read().cartResponse);
      return undefined;
    }
    if (await this.mobikwik.isLinked()) return undefined;
    await this.mobikwik.openLinking(wallet);
    return '';
  };

  /** On the orchestrated road a bank's discount is never for a wallet. */
  readonly losesOffer = (): string | undefined =>
    this.isRelay ? this.store.getState().wallet?.paymentOption : undefined;

  readonly pay = (attempt: Attempt): Payment => {
    const { wallet } = this.store.getState();
    if (!wallet) throw new Error('No wallet was chosen.');
    const { paymentOption: name } = wallet;
    // The fields are split off here, since the form is built differently for each road: relay
    // initiates a payment, the other creates an order for the gateway.
    const { fields, ...payment } = this.isRelay
      ? this.payWithRelayWallet(wallet)
      : this.payWithWallets(wallet);
    return {
      ...payment,
      form: this.isRelay
        ? initiateOrderParams(attempt, fields)
        : createOrderParams(payment.gateway, attempt, fields),
      reports: {
        failedOn: 'PO',
        mode: { payment_mode: String.WALLET, payment_mode_option: name },
        labels: [name, name],
        // On the orchestrated road nobody hears of the choice.
        begin: this.isRelay ? undefined : () => this.page.reports.checkoutPaymentSelectedTrack(name),
      },
    };
  };

  /**
   * One collector fits all wallets here, because bankCode and walletApp in the form say which one
   * was chosen.
   */
  private payWithRelayWallet({ paymentOption, bankCode, walletApp }: PaymentOptionRow): HowItPays {
    return {
      gateway: RELAY,
      fields: { bankCode: asText(bankCode), pg: String.WALLET, walletApp: asText(walletApp) },
      collect: payOnGatewayPage(this.page.navigation),
      payType: paymentOption,
    };
  }

  private payWithWallets({ paymentOption, bankCode, paymentMethodId }: PaymentOptionRow): HowItPays {
    // collect is called now, before the order is made, and so begins to watch for the end of the
    // login. A logout at any time until the token is renewed then keeps the new token from being
    // stored.
    if (!isExpress(paymentOption))
      return {
        gateway: EXT_MBKWK,
        fields: NAMELESS,
        collect: this.mobikwik.collect(),
        payType: String.payType_Mobi,
        thanks: THANKS,
      };
    // The name is narrowed to those in EXP_OPTION, so there is no default. Under strict type
    // checks a name added there needs a case here.
    switch (paymentOption) {
      case 'Paytm':
        return {
          gateway: EXT_PAYTM,
          fields: NAMELESS,
          collect: createPaytmToken,
          payType: String.payType_PayTm,
          thanks: THANKS,
        };
      // Gateway and bank code are fixed for Ola Money, whatever its row says. Freecharge below
      // takes both from the row.
      case 'Ola Money':
        return {
          gateway: PAYU,
          fields: { pg: 'CASH', bankCode: 'OLAM' },
          collect: payWithOlaMoney(this.page),
          payType: String.payType_OLAM,
        };
      case 'Freecharge':
        return {
          gateway: asText(paymentMethodId),
          fields: { pg: 'Cash', bankCode: asText(bankCode), var1: undefined },
          collect: payWithFreecharge(this.page.read().rPayCustomerId),
          payType: String.payType_Freecharge,
        };
    }
  }
}
