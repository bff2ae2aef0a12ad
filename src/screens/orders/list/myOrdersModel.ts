import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseAnalyticsTracker } from '@/analytics/firebaseAnalytics';
import { latestOnly } from '@/base/latestOnly';
import { leaveToHome } from '@/base/navigation';
import { asNumber, asRecord, asText } from '@/base/records';
import type { MyOrderPageParams, SubOrderReference } from '@/base/routes/ordersAndAccount';
import { isSuccess } from '@/base/serverResponse';
import { fadeNextChange } from '@/components/fadeNextChange';
import { PageSheets } from '@/components/sheets/pageSheets';
import { showToast, type ToastKind } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { fetchDocument } from '@/network/operations/content';
import { hideSubOrder, myOrderCheck } from '@/network/operations/orders';
import { quietly } from '@/network/pipeline';
import { showAlert } from '@/platform/alert';
import { system } from '@/platform/system';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { watchStore } from '@/store/watchStore';
import { ScreenModel } from '../../screenModel';
import { askForRetrySoon, readSubOrders, retryParams, type SubOrderSummary } from '../orderRecords';

const PAGE_SIZE = 50;
/** Milliseconds until a guest is asked to log in. */
const LOGIN_CHECK = 500;
/** The system shows no dialog while the loader is still leaving. */
const AFTER_LOADER = 500;

interface MyOrdersState {
  subOrders: SubOrderSummary[];
  /** How many there are in all, as far as the server has said. */
  completeSize: number;
  isLoading: boolean;
  /** The last page did not arrive. */
  hasFailed: boolean;
  isLoggedIn: boolean;
  /** Something that was tapped is being prepared. */
  isWaiting: boolean;
  isDeleting: boolean;
  myOrderRetryMsg: string;
}

const eachOnce = (subOrders: SubOrderSummary[]): SubOrderSummary[] => [
  ...new Map(subOrders.map((subOrder) => [subOrder.subOrderId, subOrder])).values(),
];

/** What the shopper has ordered, newest first, page by page. */
export class MyOrdersModel extends ScreenModel<MyOrdersState> {
  readonly sheets = new PageSheets<{ deletion: SubOrderReference }>();
  private readonly takeTurn = latestOnly();
  private viewIndex = 0;
  private loginCheck?: ReturnType<typeof setTimeout>;

  constructor(
    private params: MyOrderPageParams,
    navigation: ScreenNavigation,
  ) {
    super(
      {
        subOrders: [],
        completeSize: 0,
        isLoading: isLoggedIn(),
        hasFailed: false,
        isLoggedIn: isLoggedIn(),
        isWaiting: false,
        isDeleting: false,
        myOrderRetryMsg: '',
      },
      navigation,
    );
  }

  protected override get pageName(): string {
    return AppConstant.MYORDER;
  }

  protected override onOpen(): void {
    AnalyticsTracker.setUserScreen('My Orders', 'my_orders', 'my_account');
    CleverTapTracker.common.pageViewed(AppConstant.CLEVERTAP.MyOrder_Page_Viewed, {
      page_type: AppConstant.MyOrderPage,
      platform: system,
    });
    this.readRetryMessage();
    this.startOver();
    this.untilClosed(watchStore(({ userReducer }) => userReducer.isLoggedIn, this.startOver));
  }

  protected override onFocus(): void {
    if (!isLoggedIn()) this.askForLogin();
  }

  protected override onLoginEnded(): void {
    this.askForLogin();
  }

  private askForLogin(): void {
    clearTimeout(this.loginCheck);
    const ask = () => store.dispatch(LoginAction.setToValue(1, AppConstant.MyOrderPage));
    this.loginCheck = setTimeout(ask, LOGIN_CHECK);
  }

  protected override onBlur(): void {
    clearTimeout(this.loginCheck);
  }

  /** Somebody comes from a payment or a link: there may be a new order. */
  override onReopened(params: MyOrderPageParams): void {
    this.params = params;
    this.startOver();
  }

  protected override onBack(): void {
    const { from, isFromDeepLink } = this.params;
    if (from === AppConstant.PAYMENT) {
      this.markLeft();
      this.navigation.popToTop();
    } else if (isFromDeepLink) {
      this.markLeft();
      leaveToHome(this.navigation);
    } else this.leave();
  }

  private async readRetryMessage(): Promise<void> {
    const document = await fetchDocument(AppConstant.PAYMENT_IN_PROGRESS_AND_PNC_MSG, 'myOrderRetryMsg');
    const { myOrderRetryMsg } = asRecord(document);
    this.set({ myOrderRetryMsg: asText(myOrderRetryMsg) });
  }

  // The list

  private readonly startOver = (): void => {
    this.viewIndex = 0;
    // What is still on its way belongs to the old list.
    this.takeTurn();
    this.set({
      subOrders: [],
      completeSize: 0,
      isLoading: false,
      hasFailed: false,
      isLoggedIn: isLoggedIn(),
    });
    if (isLoggedIn()) this.loadPage();
  };

  /** Asks for the next page; for the same one again when it did not arrive. */
  readonly loadPage = async (): Promise<void> => {
    const isLatest = this.takeTurn();
    this.set({ isLoading: true, hasFailed: false });
    const reply = await myOrderCheck({ viewIndex: this.viewIndex, viewSize: PAGE_SIZE });
    if (!isLatest()) return;
    const { subOrders, completeSize } = this.state;
    const found = isSuccess(reply) ? readSubOrders(reply.data) : [];
    const all = eachOnce([...subOrders, ...found]);
    if (found.length) this.viewIndex += 1;
    this.set({
      subOrders: all,
      completeSize: asNumber(asRecord(reply.data).completeSize, completeSize),
      isLoading: false,
      hasFailed: !isSuccess(reply),
    });
    // A list that has not grown does not ask for more by itself.
    if (found.length && all.length === subOrders.length) this.loadMore();
  };

  /**
   * What is on show is not true any more. Reads it again without a loader, and a little further, since new orders push the
   * others on; tells whether it has come.
   */
  private async readAgain(): Promise<boolean> {
    const isLatest = this.takeTurn();
    const count = Math.floor(this.state.subOrders.length / PAGE_SIZE) + 1;
    const ask = (viewIndex: number) => myOrderCheck({ viewIndex, viewSize: PAGE_SIZE });
    const replies = await quietly(() => Promise.all(Array.from({ length: count }, (_, page) => ask(page))));
    if (!isLatest()) return false;
    this.set({ isLoading: false });
    if (!replies.every(isSuccess)) return false;
    this.viewIndex = count;
    this.set({
      subOrders: eachOnce(replies.flatMap(({ data }) => readSubOrders(data))),
      completeSize: asNumber(asRecord(replies[0]?.data).completeSize),
      hasFailed: false,
    });
    return true;
  }

  /** The shopper has come to the end of the list. */
  readonly loadMore = (): void => {
    const { subOrders, completeSize, isLoading, hasFailed } = this.state;
    if (!isLoading && !hasFailed && subOrders.length < completeSize) this.loadPage();
  };

  // What a card offers

  readonly payNow = async ({ orderId }: SubOrderSummary): Promise<void> => {
    const info = await this.whileBusy('isWaiting', () => askForRetrySoon(orderId));
    if (!this.navigation.isFocused() || !isLoggedIn()) return;
    if (typeof info === 'string') {
      this.readAgain();
      const alert = setTimeout(() => showAlert(info), AFTER_LOADER);
      this.untilClosed(() => clearTimeout(alert));
      return;
    }
    FirebaseAnalyticsTracker.setUserScreen('Payment');
    const { orderSavedAmount } = info;
    this.navigation.push('PaymentPage', { ...retryParams(orderId, info), orderSavedAmount });
  };

  readonly openProduct = ({ productList: [gift] }: SubOrderSummary): void => {
    if (!gift) return;
    const { productId, catalogId, productUrl } = gift;
    const param = { productId, catalogId, currencyUomId: 'INR', url: productUrl } as const;
    this.navigation.navigate('Pdp', { param });
  };

  readonly buyAgain = ({ productList: [gift] }: SubOrderSummary): void => {
    if (!gift) return;
    const { productId, catalogId } = gift;
    FirebaseAnalyticsTracker.giftAgainClickAction(AppConstant.Gift_Again_Click_Action, { productId });
    const param = { productId, catalogId, currencyUomId: 'INR', isGiftAgain: true } as const;
    this.navigation.navigate('Pdp', { param });
  };

  /** A page of its own each time: the shopper can order from there, and then follow that order. */
  readonly viewDetails = (subOrder: SubOrderSummary): void => {
    const { countryCode } = this.params;
    const { subOrderId } = subOrder;
    this.navigation.push('TrackOrder', { subOrderId, subOrderDetailData: subOrder, countryCode });
  };

  readonly deleteOrder = async ({ orderId, subOrderId }: SubOrderReference): Promise<void> => {
    const isGone = await this.whileBusy(
      'isDeleting',
      async () => isSuccess(await hideSubOrder({ subOrderId })) || this.isGone(subOrderId),
    );
    // The shopper may be asked about another order by now.
    if (this.sheets.opened?.about.subOrderId === subOrderId) this.sheets.close('deletion');
    if (!isLoggedIn()) return;
    if (!isGone) return this.tell('errorToast', String.some_thing_went_wrong);
    this.remove(subOrderId);
    this.tell('sucessToast', 'Order deleted successfully');
    CleverTapTracker.trackCustomEvent(AppConstant.CLEVERTAP.Order_Deleted, { platform: system, orderId });
  };

  /** Another phone may have deleted it. */
  private async isGone(subOrderId: string): Promise<boolean> {
    return (await this.readAgain()) && !this.state.subOrders.some((known) => known.subOrderId === subOrderId);
  }

  private remove(subOrderId: string): void {
    const subOrders = this.state.subOrders.filter((subOrder) => subOrder.subOrderId !== subOrderId);
    fadeNextChange();
    this.set({ subOrders });
    // The server's pages move up by one, also one that is under way.
    this.viewIndex = Math.min(this.viewIndex, Math.floor(subOrders.length / PAGE_SIZE));
    if (this.state.isLoading) this.loadPage();
  }

  private tell(type: ToastKind, text1: string): void {
    showToast({ type, text1, visibilityTime: 2000 });
  }
}
