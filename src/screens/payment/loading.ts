import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { resetToHome } from '@/base/navigation';
import { asList, asNumber, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import type { BankListEntry, PaymentOptionRow } from '@/base/routes/payment';
import { isSuccess } from '@/base/serverResponse';
import { settled } from '@/base/settled';
import { createTurns } from '@/base/turns';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { fetchCartItems } from '@/network/operations/cart';
import { getPromoApplicableBankDetails } from '@/network/operations/checkout';
import { fetchDocument } from '@/network/operations/content';
import { paymentOption } from '@/network/operations/payment';
import { showAlert } from '@/platform/alert';
import { PAYU_COMMANDS, PAYU_DEFAULT, payu } from '@/platform/payu';
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { addRupees } from '../cart/costs/amounts';
import { askForRetry } from '../orders/orderRecords';
import { askPayU } from './paying/askPayU';
import { getContactDetailsForPayment } from './paying/contact';
import { loadGateways } from './paying/gateways';
import type { PaymentWay } from './paying/way';
import type { PaymentPage } from './paymentPage';
import { type Gateways, startsWithCredit } from './paymentState';
import type { PaymentWays } from './ways';

const { PAYU, RELAY } = AppConstant;

/** Waits for what the options can be shown without, but not for long. */
const soon = (work: Promise<void>): Promise<void> => settled('payment options', work, 3000);

/** The server's rows as the page shows them: the ways that it has an icon for, then all wallets as one. */
export const getValidPaymentOptions = (rows: unknown, info: LooseRecord): PaymentOptionRow[] => {
  const icons = asRecord(info.paymentIcons);
  const walletTypes = asList(info.wallets);
  const options = asRecords(rows).filter((row): row is PaymentOptionRow => asText(row.paymentOption) !== '');
  const hasIcon = (row: PaymentOptionRow) => row.logoUrl === null && Boolean(icons[row.paymentOption]);
  return [
    ...options.filter(hasIcon).map((row) => ({ ...row, logoUrl: icons[row.paymentOption] })),
    {
      paymentOption: 'Wallet',
      logoUrl: icons.Wallets,
      options: options.filter((row) => !hasIcon(row) && walletTypes.includes(row.paymentType)),
    },
  ];
};

/** Everything that the page asks for when it opens. */
export class PaymentLoads {
  private readonly takeTurn = createTurns();

  constructor(
    private readonly page: PaymentPage,
    private readonly ways: PaymentWays,
  ) {}

  /** The ways to pay; also for another try. They come together: what came above them later would move them. */
  readonly loadOptions = async (): Promise<void> => {
    const isLatest = this.takeTurn();
    this.page.set({ hasFailed: false });
    const document = fetchDocument('PAYMENT_OPTIONS_INFO');
    const extras = [
      getContactDetailsForPayment(),
      this.getPromoCodeDetails(),
      store.dispatch(WalletAction.walletsInfo()),
      store.dispatch(WalletAction.walletPrice(true, this.page.params.retryOrderId)),
    ].map(soon);
    const PG = await this.findGateways();
    if (!isLatest()) return;
    this.page.set({ PG });
    const [found, reply] = await Promise.all([
      document,
      paymentOption({ versioncode: 95, NB: PG.NB, WLT: PG.WLT }),
      ...extras,
      soon(this.loadWays(PG)),
    ]);
    if (!isLatest()) return;
    if (!isSuccess(reply) || !found) {
      this.page.set({ hasFailed: true });
      return;
    }
    const info = asRecord(found);
    const { enable = true, enableCollectUPI = true } = asRecord(info.upiOptions);
    FeatureControl.change({
      enableUPIPaymentOption: Boolean(enable),
      enableEnterUPIPaymentOption: Boolean(enableCollectUPI),
    });
    this.page.set({ paymentList: getValidPaymentOptions(reply.data, info) });
    this.ways['Saved Cards'].showCards();
  };

  private async loadWays(PG: Gateways): Promise<void> {
    const loads = Object.values<PaymentWay>(this.ways).map((way) => way.load?.());
    if ([PG.CC, PG.DC, PG.IC, PG.NB].includes(PAYU)) loads.push(this.getPayUSavedCardsAndNetBanks());
    if (PG.NB === PAYU) void this.getPayUNetBanksStatus();
    await Promise.all(loads);
  }

  private async findGateways(): Promise<Gateways> {
    if (FeatureControl.enableRelayForPayment)
      return { NB: RELAY, CC: RELAY, DC: RELAY, UPI: RELAY, WLT: RELAY };
    return loadGateways();
  }

  readonly loadExtras = (): void => {
    const { page } = this;
    this.loadCart();
    fetchDocument('APP_PAYMENT_LABEL').then((labels) => page.set({ paymentOptionsLabel: asRecord(labels) }));
    fetchDocument('VLR_APP_WALLET_OFFERS').then((offers) =>
      page.set({ walletsOffers: asRecords(asRecord(offers).walletData) }),
    );
    fetchDocument('APP_SAVE_CARD_RBI_GUIDELINES').then((guidelines) =>
      page.set({ saveCardRBIGuidelines: asRecord(asRecord(guidelines).saveCardGuidelines) }),
    );
  };

  private async loadCart(): Promise<void> {
    const reply = await fetchCartItems({ checkoutpage: 'deliveryaddress' }, AppConstant.DDPage);
    const cartResponse = asRecords(asRecord(reply.data).items);
    const { isRetry } = this.page.params;
    AdobeAnalyticsTracker.paymentPage('checkout:paymentoption', undefined, isRetry, cartResponse);
    this.page.set({ cartResponse });
  }

  /** A coupon may be for the cards of one bank alone. It takes the place of store credit. */
  private async getPromoCodeDetails(): Promise<void> {
    const { retryOrderId: orderId } = this.page.read();
    const offer = asRecord((await getPromoApplicableBankDetails({ orderId })).data);
    const discount = asNumber(offer.totalDiscountAmount);
    if (offer.isBinPromoCodeApplied !== true || !discount) return;
    const orderTotal = asNumber(offer.orderGrandTotal);
    this.page.set({
      orderTotal,
      VLRCashView: false,
      offer: {
        BankCodeParams: {
          RapyBankingCode: asText(offer.promoAliasIssuingBankCode),
          RpayNetBankingCode: asText(offer.promoAliasIssuingNetBankCode),
          payUBankingCode: asText(offer.promoIssuingBankCode),
          payUNetBankingCode: asText(offer.promoIssuingNetBankCode),
        },
        couponCodeDetails: {
          promoCode: asText(offer.promoCode),
          promoCodeMsg: asText(offer.bankPromoMsg),
        },
        withOutDiscountTotal: addRupees(orderTotal, 0 - discount),
      },
    });
  }

  /** Before store credit; it stays as it is when nobody can tell. */
  async renewTotal(orderId: string): Promise<void> {
    const order = orderId ? await askForRetry(orderId) : undefined;
    if (typeof order === 'object') this.page.set({ orderTotal: order.amount });
    if (orderId) return;
    const reply = await fetchCartItems({ checkoutpage: 'deliveryaddress' }, AppConstant.DDPage);
    const { orderGrandTotal } = asRecord(reply.cartAmountDetails);
    if (orderGrandTotal) this.page.set({ orderTotal: asNumber(orderGrandTotal) });
  }

  /** Opened by a link: which order, and what it costs. */
  readonly getRetryInfoUrl = async (key: 'orderId' | 'encryptedData', id: string): Promise<boolean> => {
    const order = id ? await askForRetry(id, key) : AppConstant.TryAfterSomeTime;
    if (typeof order === 'string') {
      showAlert(order);
      resetToHome();
      return false;
    }
    const { orderId, amount, totalPromoDiscountAmount = 0 } = order;
    this.page.set({
      retryOrderId: orderId,
      orderTotal: amount,
      totalPromoDiscountAmount,
      VLRCashView: startsWithCredit(totalPromoDiscountAmount),
    });
    return true;
  };

  // What PayU keeps for the shopper, and how its banks are

  private async getPayUSavedCardsAndNetBanks(): Promise<void> {
    const known = await askPayU(PAYU_COMMANDS.details, payu.paymentRelatedDetails);
    if (!known) return;
    this.page.set({ netbanks: known.netbanks as BankListEntry[] });
    this.ways['Saved Cards'].takeCards(PAYU, { payUCards: known.userCards });
  }

  private async getPayUNetBanksStatus(): Promise<void> {
    const known = await askPayU(PAYU_COMMANDS.bankStatus, payu.valueAddedServices, PAYU_DEFAULT);
    if (known) this.page.set({ banksStatus: known.banksStatus });
  }
}
