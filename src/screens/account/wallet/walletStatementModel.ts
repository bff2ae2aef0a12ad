import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { writeLabel } from '@/base/clockTime';
import { asNumber, asRecord, asRecords, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { getStatment } from '@/network/operations/account';
import { system } from '@/platform/system';
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { getInfo } from '@/utils/deepLinks';
import { ScreenModel } from '../../screenModel';
import { type InfoPage, InfoPages, loadText } from '../infoPages';
import { readMoment } from '../serverDates';

const PAGE_SIZE = 10;

/** Something that came into the shopper's store credit or went out of it. */
export interface WalletStatementEntry {
  purpose: string;
  isCredit: boolean;
  /** In rupees, without a sign. */
  amount: string;
  /** The sub-order that it belongs to; "" for none. */
  orderId: string;
  /** As the page shows them; "" when the server does not tell. */
  createdAt: string;
  expireAt: string;
}

interface WalletStatementState {
  entries: WalletStatementEntry[];
  /** How many there are in all. */
  totalCount: number;
  isLoading: boolean;
  /** The last page did not arrive. */
  hasFailed: boolean;
  /** What store credit is, as HTML; "" when nobody tells, missing until then. */
  htmlString?: string;
}

const DAY = "Do MMM 'YY";

const readEntries = (data: unknown): WalletStatementEntry[] =>
  asRecords(asRecord(data).statements).map(({ purpose, credit, debit, orderId, createdAt, expireAt }) => {
    const isCredit = asNumber(credit) > 0;
    return {
      purpose: asText(purpose),
      isCredit,
      amount: asText(isCredit ? credit : debit),
      orderId: asText(orderId),
      createdAt: writeLabel(readMoment(createdAt), `${DAY}, hh:mm A`),
      expireAt: isCredit ? writeLabel(readMoment(expireAt), DAY) : '',
    };
  });

const fromScreen = 'Wallet';

export const walletFaq: InfoPage = {
  title: 'FAQs',
  load: async () => {
    const heading = { fromScreen, title: "FAQ's" };
    return FeatureControl.isInfoPageR2Enable
      ? loadText('/info/wallet-faq', heading)
      : { ...heading, isHtmlView: false, urlEndPoint: '/appinfo/faq' };
  },
};

export const walletTerms: InfoPage = {
  title: 'Terms & Conditions',
  load: () => loadText('/info/wallet-terms-conditions', { fromScreen, title: 'Terms & Conditions' }),
};

/** The shopper's store credit, and what has happened to it. */
export class WalletStatementModel extends ScreenModel<WalletStatementState> {
  readonly info = new InfoPages(this.navigation);
  /** Pages count from 1. */
  private viewIndex = 1;

  constructor(navigation: ScreenNavigation) {
    super(
      {
        entries: [],
        totalCount: 0,
        isLoading: true,
        hasFailed: false,
      },
      navigation,
    );
  }

  protected override onOpen(): void {
    this.loadPage();
    getInfo('/info/wallet-static-info').then((htmlString = '') => this.set({ htmlString }));
    // The account page has both, unless the shopper comes from a login.
    const { walletPrice, walletInfo } = store.getState().wallets;
    if (walletPrice === '') store.dispatch(WalletAction.walletPrice(true));
    if (!walletInfo.wallet) store.dispatch(WalletAction.walletsInfo());
    CleverTapTracker.common.pageViewed(AppConstant.CLEVERTAP.VlrCash_Page_Viewed, {
      page_type: AppConstant.Vlrcash,
      platform: system,
    });
  }

  /** Asks for the next page; for the same one again when it did not arrive. */
  readonly loadPage = async (): Promise<void> => {
    this.set({ isLoading: true, hasFailed: false });
    const reply = await getStatment({ viewSize: PAGE_SIZE, page: this.viewIndex });
    if (!isSuccess(reply)) {
      this.set({ isLoading: false, hasFailed: true });
      return;
    }
    this.viewIndex += 1;
    this.set({
      entries: [...this.state.entries, ...readEntries(reply.data)],
      totalCount: asNumber(asRecord(reply.data).totalCount),
      isLoading: false,
    });
  };

  /** The shopper has come to the end of the list, and may say so again before the next page is there. */
  readonly loadMore = (): void => {
    const { totalCount, isLoading, hasFailed } = this.state;
    const isComplete = (this.viewIndex - 1) * PAGE_SIZE >= totalCount;
    if (!isComplete && !isLoading && !hasFailed) this.loadPage();
  };

  readonly openOrders = (): void => this.navigation.navigate('MyOrderPage');
}
