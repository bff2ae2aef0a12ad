/*
 * Turns the bank a shopper picks into a payment that the checkout can carry out. The class keeps
 * the picked bank in a small store: choosing a row fills it, findMissing and losesOffer judge it,
 * and pay reads it and hands its code to payByBank. That function keeps no state, so a caller with
 * a bank of its own can use it too. Since pay does not check that a bank is there, findMissing has
 * to be asked first.
 */
import { createStore } from 'zustand/vanilla';
import { CDPUtils } from '@/analytics/customerData/records';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { asText, type LooseRecord } from '@/base/records';
import type { BankCodeParams, BankListEntry, PaymentOptionRow } from '@/base/routes/payment';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { makePayment } from '../paying/checkout';
import { createOrderParams, initiateOrderParams } from '../paying/forms';
import { payOnGatewayPage } from '../paying/gatewayPage';
import type { Attempt, Payment, PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';

interface ChosenBank {
  code: string;
  name: string;
}

interface BankPayment {
  gateway: string;
  /** Of the bank. */
  code: string;
  rPayCustomerId?: string;
  navigation: ScreenNavigation;
  begin: () => void;
}

/** Also for the screen with all banks. */
export const payByBank = (
  attempt: Attempt,
  { gateway, code, rPayCustomerId, navigation, begin }: BankPayment,
): Payment => {
  const bank = { bankCode: code, pg: String.NB, issuingbank: code };
  // Without a customer id this is falsy, and spreading it below adds nothing, so Razorpay gets no
  // customer_id key at all.
  const customer = rPayCustomerId && { customer_id: rPayCustomerId };
  // Decides the form and the way of collecting together: the relay pairs initiateOrderParams with
  // the gateway page, and other gateways pair createOrderParams with makePayment. Changing one
  // without the other would send a form that does not fit its collection.
  const isRelay = gateway === AppConstant.RELAY;
  return {
    gateway,
    form: isRelay ? initiateOrderParams(attempt, bank) : createOrderParams(gateway, attempt, bank),
    collect: isRelay
      ? payOnGatewayPage(navigation)
      : makePayment({
          razorpay: { method: 'netbanking', bank: code, ...customer },
          payu: { mode: 'nb', bankcode: code },
        }),
    payType: String.payType_NB,
    reports: {
      failedOn: 'NB',
      mode: { payment_mode: String.NB, payment_mode_option: code },
      isRefusalClicked: !isRelay,
      labels: [String.payType_NB, String.payType_NB],
      begin,
    },
  };
};

/** Whether the bank's discount is for the accounts of this bank. */
export const isForBank = (code: string, banks: BankCodeParams): boolean =>
  Object.values(banks).some((covered) => covered && covered === code);

/** The bank's own site asks for the payment. */
export class NetBanking implements PaymentWay {
  readonly store = createStore<{ bank?: ChosenBank }>(() => ({}));

  constructor(private readonly page: PaymentPage) {}

  /** A bank of the short list on the page, or of the screen with all banks. */
  readonly selectNetBankingOption = (row: PaymentOptionRow | BankListEntry): void => {
    // The two kinds of row name the same facts differently. Only null or undefined falls through
    // to the second name; an empty bankCode would stay.
    const { bankCode, value, paymentOption, alt }: LooseRecord = { ...row };
    const code = asText(bankCode ?? value);
    const name = asText(paymentOption ?? alt);
    this.store.setState({ bank: { code, name } });
    this.page.reports.onPressPaymentMode(name);
  };

  /**
   * setState merges, so the key must be set to undefined; an empty object would leave the old bank
   * in place.
   */
  readonly forget = (): void => this.store.setState({ bank: undefined });

  readonly findMissing = (): string | undefined =>
    this.store.getState().bank ? undefined : String.Select_a_payment_option;

  /**
   * Gives the name of a bank that the offer does not cover, and undefined when it does. With no
   * bank chosen the code is '', which isForBank cannot match, and the name is undefined as well.
   */
  readonly losesOffer = (banks: BankCodeParams): string | undefined => {
    const { code = '', name } = this.store.getState().bank ?? {};
    return isForBank(code, banks) ? undefined : name;
  };

  readonly pay = (attempt: Attempt): Payment => {
    const { PG, rPayCustomerId } = this.page.read();
    const { code = '' } = this.store.getState().bank ?? {};
    return payByBank(attempt, {
      gateway: PG?.NB ?? AppConstant.PAYU,
      code,
      rPayCustomerId,
      navigation: this.page.navigation,
      // Holds the code this payment was made with, so a later choice in the store does not change
      // what is reported.
      begin: () => this.reportChoice(code),
    });
  };

  /**
   * Marks the bank in the page's own net banking row. A bank that is not in that row leaves every
   * entry unselected, and a missing row gives an empty list.
   */
  private reportChoice(code: string): void {
    const { paymentList = [], cartResponse } = this.page.read();
    const row = paymentList.find(({ paymentOption }) => paymentOption === String.payType_NB);
    const netBankingList = ((row?.options ?? []) as PaymentOptionRow[]).map((bank) => ({
      ...bank,
      isSelected: bank.bankCode === code,
    }));
    AdobeAnalyticsTracker.paymentMethodSelected(String.payType_NB, 'checkout:Pay now', cartResponse);
    CDPAnalyticsTracker.cdp_payment(
      String.payType_NB,
      CDPUtils.getPaymentTypeSummery(String.payType_NB, { netBankingList, nbList: '' }),
    );
  }
}
