/*
 * Holds the state and the rules of paying by net banking on a screen of its own. Opening it loads
 * the banks, from the gateway's service or from what the payment page handed over, and a chosen
 * bank is kept here and passed back to that page. The model is itself the way to pay that
 * SinglePayment works with: it says what is missing, whether a discount would be lost, and how the
 * payment is made. Both helpers for the list are plain functions, so the screen applies them while
 * rendering.
 */
import { CDPUtils } from '@/analytics/customerData/records';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { asRecords, asText, type LooseRecord } from '@/base/records';
import type {
  BankCodeParams,
  BankListEntry,
  NetBankPaymentParams,
  PaymentOptionRow,
} from '@/base/routes/payment';
import { isSuccess } from '@/base/serverResponse';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { getNetBankingListForRelay, getRazorPayNetBankingList } from '@/network/operations/payment';
import { openLogin } from '../../login/openLogin';
import { ScreenModel } from '../../screenModel';
import { SinglePayment } from '../paying/singlePayment';
import type { Attempt, Payment, PaymentWay } from '../paying/way';
import { isForBank, payByBank } from '../ways/netBanking';

interface NetBankPaymentState {
  /** Missing until they have come. */
  banks?: BankListEntry[];
  hasFailed: boolean;
  /** Missing until something was typed. */
  search?: string;
  chosen?: BankListEntry;
}

/**
 * Name and code are forced to text because the search lowercases the one and the rows are keyed by
 * the other. Further fields, such as status, are kept.
 */
const readBanks = (list: unknown): BankListEntry[] =>
  asRecords(list).map((bank) => ({ ...bank, value: asText(bank.value), alt: asText(bank.alt) }));

/** A bank says of itself when it is down; most say nothing. */
export const isDown = (bank: BankListEntry): boolean => 'status' in bank && !bank.status;

/** The banks that most people have stand first, until the shopper searches. */
export const listBanks = (
  banks: BankListEntry[],
  popular: readonly PaymentOptionRow[],
  search?: string,
): BankListEntry[] => {
  // Tested against undefined and not for emptiness: once something was typed and deleted again,
  // all banks match and stand in their own order.
  if (search !== undefined)
    return banks.filter(({ alt }) => alt.toLowerCase().includes(search.trim().toLowerCase()));
  const isPopular = ({ value }: BankListEntry) => popular.some(({ bankCode }) => bankCode === value);
  // Both halves keep their inner order. Banks X and HDFC with HDFC popular become HDFC, X; a
  // popular bank that the gateway does not list is not added.
  return [...banks.filter(isPopular), ...banks.filter((bank) => !isPopular(bank))];
};

/** Every bank of the gateway, one of which is paid with. */
export class NetBankPaymentModel extends ScreenModel<NetBankPaymentState> implements PaymentWay {
  readonly payment: SinglePayment;

  constructor(
    private readonly params: NetBankPaymentParams,
    navigation: ScreenNavigation,
  ) {
    super({ hasFailed: false }, navigation);
    this.payment = new SinglePayment(params, navigation);
  }

  protected override onOpen(): void {
    void this.loadBanks();
  }

  protected override onLoginEnded(): void {
    openLogin();
  }

  protected override onBack(): void {
    this.payment.back();
  }

  /**
   * Also the retry. hasFailed is cleared before asking, so the screen can show that it waits, and
   * it is set again when no list comes.
   */
  readonly loadBanks = async (): Promise<void> => {
    this.set({ hasFailed: false });
    const banks = await this.getNetBankingList();
    this.set(banks ? { banks } : { hasFailed: true });
  };

  /**
   * Gives undefined only for a failed request. Relay and Razorpay are asked over the network, any
   * other gateway answers from the params.
   */
  private async getNetBankingList(): Promise<BankListEntry[] | undefined> {
    const { PG, netbanks, options } = this.params;
    if (PG === AppConstant.RELAY || PG === AppConstant.RPAY) {
      const isRelay = PG === AppConstant.RELAY;
      const reply = await (isRelay ? getNetBankingListForRelay : getRazorPayNetBankingList)();
      const { banklist } = reply;
      // On the orchestrated road the list alone says that all went well.
      return isSuccess(reply) || (isRelay && Array.isArray(banklist)) ? readBanks(banklist) : undefined;
    }
    // An empty list counts like a missing one: the popular options then serve as banks, with an
    // empty code where they have none.
    if (netbanks?.length) return netbanks;
    return options.map(({ bankCode = '', paymentOption }) => ({ value: bankCode, alt: paymentOption }));
  }

  readonly filterList = (search: string): void => this.set({ search });

  /** The payment page takes the choice over. */
  readonly select = (chosen: BankListEntry): void => {
    // Kept here for the rows and the payment, and passed on so that the payment page has the same
    // bank marked when the shopper goes back.
    this.set({ chosen });
    this.params.selectNetBankingOption(chosen);
  };

  readonly onPressPay = (): void => {
    AdobeAnalyticsTracker.onClickPay('NetBanking', this.params.cartResponse);
    void this.payment.pay(this);
  };

  // How it is paid

  readonly findMissing = (): string | undefined =>
    this.state.chosen ? undefined : 'Please select a bank to proceed';

  /**
   * Gives the bank's name when the discount does not hold for it, to be shown in the question, and
   * undefined when nothing is lost.
   */
  readonly losesOffer = (banks: BankCodeParams): string | undefined => {
    const { value = '', alt } = this.state.chosen ?? {};
    return isForBank(value, banks) ? undefined : alt;
  };

  /**
   * The empty code is only a fallback for the type; findMissing has already stopped a payment
   * without a bank.
   */
  readonly pay = (attempt: Attempt): Payment => {
    const { PG, rPayCustomerId } = this.params;
    const payment = payByBank(attempt, {
      gateway: PG,
      code: this.state.chosen?.value ?? '',
      rPayCustomerId,
      navigation: this.navigation,
      begin: this.reportBanks,
    });
    // The payment page has kept the labels when it opened this one.
    const reports = { ...payment.reports, page: AppConstant.NetBank, labels: undefined };
    return { ...payment, reports };
  };

  /**
   * An arrow property because it is handed over as begin and called without its object.
   */
  private readonly reportBanks = (): void => {
    const { title, options } = this.params;
    const known = this.state.banks ?? [];
    // Reports those popular banks that the gateway lists as well. EXT_RPAY without SBIN in its
    // list would leave State Bank out.
    const netBankingList: LooseRecord[] = options
      .filter(({ bankCode }) => known.some(({ value }) => value === bankCode))
      .map((bank) => ({ ...bank, isSelected: false }));
    const summary = CDPUtils.getPaymentTypeSummery(title, { netBankingList, nbList: '' });
    CDPAnalyticsTracker.cdp_payment(title, summary);
  };
}
