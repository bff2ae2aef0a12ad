/*
 * Loads what the payment page needs when it opens and writes it into the page's state. The list of
 * ways to pay is the central part: the gateways are awaited first, because loadWays asks PayU only
 * where PayU serves a method, and then the options, their document and the smaller loads are
 * awaited together. Replies without success become the hasFailed flag, which each new attempt
 * clears. The cart, labels, offers and card guidelines travel a separate path that holds nothing
 * up. PayU's cards and banks can still arrive after the list is on the page.
 */
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { latestOnly } from '@/base/latestOnly';
import { asList, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import type { BankListEntry, PaymentOptionRow } from '@/base/routes/payment';
import { isSuccess } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { fetchCartItems } from '@/network/operations/cart';
import { fetchDocument } from '@/network/operations/content';
import { PAYU_COMMANDS, PAYU_DEFAULT, payu } from '@/platform/payu';
import type { BillLoads } from './billLoading';
import { askPayU } from './paying/askPayU';
import { getContactDetailsForPayment } from './paying/contact';
import { askForOptions, takePreparedOptions } from './paying/gateways';
import type { PaymentWay } from './paying/way';
import type { PaymentPage } from './paymentPage';
import { type Gateways, roadOf } from './paymentState';
import type { PaymentWays } from './ways';

const { PAYU } = AppConstant;

/** Waits for what the options can be shown without, but not for long. */
const soon = (work: Promise<void>): Promise<void> => waitAtMost('payment options', work, 3000);

/** The server's rows as the page shows them: the ways that it has an icon for, then all wallets as one. */
const getValidPaymentOptions = (rows: unknown, info: LooseRecord): PaymentOptionRow[] => {
  // Rows are sorted by two things. One without a logoUrl whose name has an icon becomes an option
  // of its own; from the rest only those whose paymentType is among the wallets are kept, inside
  // the last entry. With an icon for UPI and the wallet type "W", a bare UPI row gets that icon, a
  // row of type "W" with its own logo goes under Wallet, and a row that fits neither is dropped.
  // The Wallet entry is there even when no wallet was found.
  const icons = asRecord(info.paymentIcons);
  const walletTypes = asList(info.wallets);
  const options = asRecords(rows).filter((row): row is PaymentOptionRow => asText(row.paymentOption) !== '');
  const hasIcon = (row: PaymentOptionRow) => !row.logoUrl && Boolean(icons[row.paymentOption]);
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
  /**
   * Shared by all calls of loadOptions, so that an earlier attempt can tell that a newer one has
   * begun and stop writing to the page.
   */
  private readonly takeTurn = latestOnly();

  constructor(
    private readonly page: PaymentPage,
    private readonly ways: PaymentWays,
    private readonly bill: BillLoads,
  ) {}

  /** The ways to pay; also for another try. They come together: what came above them later would move them. */
  readonly loadOptions = async (): Promise<void> => {
    const isLatest = this.takeTurn();
    this.page.set({ hasFailed: false });
    // The document, the contact details and the bill are started before the first await, so they
    // run while the gateways are still being asked for.
    const document = fetchDocument('PAYMENT_OPTIONS_INFO');
    const extras = [soon(getContactDetailsForPayment()), this.bill.load()];
    // Only the checkout road looks for options that were prepared beforehand. Any other road, or a
    // checkout with nothing prepared, asks now.
    const prepared = roadOf(this.page.params) === 'checkout' ? takePreparedOptions() : undefined;
    const { gateways, options } = prepared ?? askForOptions();
    const PG = await gateways;
    // Asked again after every await: an attempt that was overtaken must not overwrite the newer
    // one's state.
    if (!isLatest()) return;
    this.page.set({ PG });
    // The document and the options stay in front, since only the first two results are read.
    // Contact details and the ways are limited by soon; the bill has no such limit here.
    const [found, reply] = await Promise.all([document, options, ...extras, soon(this.loadWays(PG))]);
    if (!isLatest()) return;
    // The network may be back since.
    if (prepared && !isSuccess(reply)) return this.loadOptions();
    if (!isSuccess(reply) || !found) {
      this.page.set({ hasFailed: true });
      return;
    }
    const info = asRecord(found);
    // The defaults stand in for missing fields only. No upiOptions at all turns both flags on,
    // while an explicit null or 0 turns its flag off.
    const { enable = true, enableCollectUPI = true } = asRecord(info.upiOptions);
    FeatureControl.change({
      enableUPIPaymentOption: Boolean(enable),
      enableEnterUPIPaymentOption: Boolean(enableCollectUPI),
    });
    // The flags are changed before the list is set, so the options appear with their UPI settings
    // already decided.
    this.page.set({ paymentList: getValidPaymentOptions(reply.data, info) });
    this.ways['Saved Cards'].showCards();
  };

  /**
   * A way without a load method adds undefined, which Promise.all accepts. PayU is asked for cards
   * and banks once, even if it serves several of the four methods.
   */
  private async loadWays(PG: Gateways): Promise<void> {
    const loads = Object.values<PaymentWay>(this.ways).map((way) => way.load?.());
    if ([PG.CC, PG.DC, PG.IC, PG.NB].includes(PAYU)) loads.push(this.getPayUSavedCardsAndNetBanks());
    // Left out of the awaited loads: a late bank status only adds a notice and need not delay the
    // options.
    if (PG.NB === PAYU) void this.getPayUNetBanksStatus();
    await Promise.all(loads);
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

  /**
   * The page view is reported once the items have come, because the report carries them. They are
   * kept in the state too, where the screens of single options get them from.
   */
  private async loadCart(): Promise<void> {
    const reply = await fetchCartItems({ checkoutpage: 'deliveryaddress' }, AppConstant.DDPage);
    const cartResponse = asRecords(asRecord(reply.data).items);
    const { isRetry } = this.page.params;
    AdobeAnalyticsTracker.paymentPage('checkout:paymentoption', undefined, isRetry, cartResponse);
    this.page.set({ cartResponse });
  }

  // What PayU keeps for the shopper, and how its banks are

  private async getPayUSavedCardsAndNetBanks(): Promise<void> {
    const known = await askPayU(PAYU_COMMANDS.details, payu.paymentRelatedDetails);
    // Without an answer the state stays as it was, so the net banking screen falls back to the
    // banks of its options.
    if (!known) return;
    this.page.set({ netbanks: known.netbanks as BankListEntry[] });
    this.ways['Saved Cards'].takeCards(PAYU, { payUCards: known.userCards });
  }

  private async getPayUNetBanksStatus(): Promise<void> {
    const known = await askPayU(PAYU_COMMANDS.bankStatus, payu.valueAddedServices, PAYU_DEFAULT);
    if (known) this.page.set({ banksStatus: known.banksStatus });
  }
}
