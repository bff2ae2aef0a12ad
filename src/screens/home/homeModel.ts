import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { followClock } from '@/base/clock';
import { hasDayBegunSince } from '@/base/clockTime';
import { latestOnly } from '@/base/latestOnly';
import { openScreen } from '@/base/navigation';
import type { HomeTabParams } from '@/base/routes/loginAndPlace';
import { runValues } from '@/base/runValues';
import { isSuccess } from '@/base/serverResponse';
import { sharedLoad } from '@/base/sharedLoad';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { fetchRemainingTimeForTodayDelivery } from '@/network/operations/product';
import { quietly } from '@/network/pipeline';
import { showNotice } from '@/platform/alert';
import { backKey } from '@/platform/backKey';
import { onReconnect } from '@/platform/reachability';
import { appWindow } from '@/platform/window';
import { AppConfigAction } from '@/store/appConfig';
import { keepOutOfStrip, type RecentOrder } from '@/store/confirmOrder';
import { HomePageTimerParser } from '@/store/homePageTimer';
import { LoginAction } from '@/store/login';
import { setSelectedCountry } from '@/store/pdp/location';
import { fetchRecentlyViewed } from '@/store/recentlyViewed';
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { watchStore } from '@/store/watchStore';
import { AppUpdateUtils } from '@/utils/appUpdate';
import { loadCountries } from '@/utils/countries';
import { orderStatus } from '@/utils/orderStatuses';
import { GooglePrompt } from '../googlePrompt';
import { ScreenModel } from '../screenModel';
import { appUpdates } from './appUpdates';
import { fetchCountryPage, takeCountryPage } from './countryPage';
import { DisplayUnits } from './displayUnits';
import { GiftFinder } from './giftFinder';
import { readHomeLocation } from './homeLocation';
import { type HomeState, newHomeState } from './homeState';
import { HomeLayout } from './layout';
import { LeadTo } from './leadTo';
import { changeIcon, endOfSplash, keepSplash, loadSearchWords, returnToIndia } from './opening';
import { countCart, loadRecentOrders, reportVisit, welcomeShopper } from './visits';

const { INDIA_CATALOG, CDP_HOME } = AppConstant;

/** Milliseconds in which a second press of the back key leaves the app. */
const TIME_TO_LEAVE = 3000;
/** How far the page scrolls until its search bar is gone. */
const SEARCH_BAR = 40;
/** How far from its end the page offers the way back to the top. */
const END = 150;

/** What a scroll view tells of itself. */
interface ScrollPosition {
  contentOffset: { y: number };
  contentSize: { height: number };
  layoutMeasurement: { height: number };
}

interface Scroller {
  scrollTo(position: { y: number }): void;
}

/** The home page. Each topic is a class or module of its own beside this file; they share the one state. */
export class HomeModel extends ScreenModel<HomeState> {
  readonly leadTo = new LeadTo(this.store);
  readonly giftFinder = new GiftFinder(this.store, () =>
    this.scrollTo(this.layout.finderOffset(this.pageHeight)),
  );
  readonly layout = new HomeLayout(this.store, this.giftFinder, () => this.countdownLoad);
  private readonly displayUnits = new DisplayUnits(this.store);
  private readonly googlePrompt = new GooglePrompt(AppConstant.Home);
  private readonly takeCountdownTurn = latestOnly();
  private countdownLoad = Promise.resolve();
  /** The remote switches, and with them the rules on updates. */
  private switches = Promise.resolve();
  private scroller: Scroller | null = null;
  private pageHeight = appWindow.height;
  private isReturningToTop = false;
  private lastBack = 0;
  private countdownReadAt = Date.now();

  /** The parameters ask for the page of a country abroad; without any it is India's. */
  constructor(
    private readonly params: HomeTabParams,
    navigation: ScreenNavigation,
  ) {
    const catalogId = params.catalogId?.toLowerCase() || INDIA_CATALOG;
    super(newHomeState(catalogId, readHomeLocation(catalogId)), navigation);
    if (params.fetchInternationalMicrosite) this.set({ countryPage: takeCountryPage() });
    else this.layout.showArrived();
  }

  protected override get pageName(): string {
    return AppConstant.HOME;
  }

  /** The app's start draws the page beneath the splash. */
  protected override onDraw(): void {
    // The start of the app does not wait for the switches: what they turn on comes with them.
    this.followFeature(({ samedayTimerHomeNew }) => samedayTimerHomeNew, this.refreshCountdown);
    this.load();
    this.switches = endOfSplash().then(() => AppUpdateUtils.getFeatureControlData());
    // Whoever has come by a link may go on to order without ever seeing this page.
    this.switches.then(appUpdates.check);
  }

  protected override onReturn(): void {
    this.load();
    this.serve();
  }

  protected override onFocus(): void {
    const { visits, catalogId } = this.state;
    this.set({ visits: visits + 1, isLeft: false });

    this.giftFinder.forget();
    reportVisit(catalogId);

    if (store.getState().login.toValue === 1) store.dispatch(LoginAction.setToValue(0));
    if (!store.getState().wallets.walletInfo.wallet) store.dispatch(WalletAction.walletsInfo());
    store.dispatch(fetchRecentlyViewed());
    store.dispatch(AppConfigAction.setSelectedTabName('home'));
    store.dispatch(setSelectedCountry(catalogId, `${catalogId}/gifts-lp-hm`));
  }

  protected override onBlur(): void {
    this.googlePrompt.cancel();
    this.leadTo.latestTap.forget();
    this.set({ isLeft: true });
  }

  protected override async onOpen(): Promise<void> {
    this.layout.open();
    if (this.state.hasLayoutFailed) this.load();
    const showLocation = () => this.set({ location: readHomeLocation(this.state.catalogId) });
    this.untilClosed(watchStore(({ pdp }) => pdp.locationDetailsList, showLocation));
    this.untilClosed(
      watchStore(
        ({ login }) => login.flag,
        (flag) => {
          if (flag === 'Success') welcomeShopper();
        },
      ),
    );
    this.untilClosed(onReconnect(this.load));
    this.untilClosed(followClock(this.followDay));
    this.untilClosed(this.displayUnits.listen());

    if (!this.state.location.isAbroad) returnToIndia();
    loadCountries().then(showLocation);
    loadSearchWords().then((searchWords) => this.set({ searchWords }));
    keepSplash();
    countCart();
    this.followFeature(({ homePageDeliveryOrderStrip }) => homePageDeliveryOrderStrip, loadRecentOrders);
    await this.switches;
    // Until now its widget has kept a place for it.
    if (!FeatureControl.samedayTimerHomeNew) this.set({ countdown: {} });
    this.askAboutPlace();
    if (FeatureControl.showGoogleLoginPopupHome && !this.state.isLeft) this.googlePrompt.offerLater();
    changeIcon();
  }

  /** What is fresh at each visit. */
  private serve(): void {
    this.refreshCountdown();
    countCart();
    this.noteChange();
  }

  /** Of what is on show, only the gifts under way change while the shopper is elsewhere. */
  protected override renew(): Promise<boolean> {
    return loadRecentOrders();
  }

  /** Brings the page. Does nothing once it is there, so it is called whenever it might be had. */
  load = (): void => {
    if (this.params.fetchInternationalMicrosite) this.loadCountryPage();
    else this.layout.load();
  };

  /** Some countries have a page of their own in the place of the widgets, which are seen only where it can't be had. */
  private async loadCountryPage(): Promise<void> {
    const { catalogId, countryPage } = this.state;
    if (countryPage) return;
    this.set({ hasLayoutFailed: false });
    const { productCategoryId: categoryId = '' } = this.params;
    const html = await fetchCountryPage({ catalogId, categoryId });
    if (html) this.set({ countryPage: html });
    else this.layout.load();
  }

  /** Asks for a look at the place in the header, unless the shopper has just chosen it. */
  private askAboutPlace(): void {
    const { pincode, cityName, name } = this.state.location.place;
    const isPlaceKnown = Boolean(pincode || cityName || name);
    const isWanted = Boolean(FeatureControl.locationConfirmPopup.enabled) && !runValues.isSameSession;
    this.set({ isLocationPromptShown: isPlaceKnown && isWanted });
  }

  /** Asks again for the time left to order for the next delivery. */
  refreshCountdown = (): Promise<void> => {
    if (FeatureControl.samedayTimerHomeNew) this.countdownLoad = this.loadCountdown();
    return this.countdownLoad;
  };

  /** For its end, which calls this each second until there is a fresh one: each question would overtake the last. */
  readonly renewCountdown = sharedLoad('countdown', this.refreshCountdown);

  /** What it has called tomorrow's delivery is today's once the day has begun. */
  private readonly followDay = (): void => {
    if (!this.state.isLeft && hasDayBegunSince(this.countdownReadAt)) quietly(this.refreshCountdown);
  };

  private async loadCountdown(): Promise<void> {
    const isLatest = this.takeCountdownTurn();
    const reply = await fetchRemainingTimeForTodayDelivery();
    if (!isLatest()) return;
    if (isSuccess(reply)) this.countdownReadAt = Date.now();
    this.set({ countdown: isSuccess(reply) ? HomePageTimerParser.parseHomePageTimer(reply.data) : {} });
  }

  openOrder = ({ subOrderId = '', subOrderStatus }: RecentOrder): void => {
    openScreen('TrackOrder', { subOrderId });
    if (orderStatus(subOrderStatus).isDelivered) keepOutOfStrip(subOrderId);
  };

  /** Shows the view that scrolls the page. */
  attachScroller = (scroller: Scroller | null): void => {
    this.scroller = scroller;
  };

  /** Notes how much of the page is seen at once. */
  noteHeight = (pageHeight: number): void => {
    this.pageHeight = pageHeight;
  };

  private scrollTo(y: number): void {
    this.scroller?.scrollTo({ y });
  }

  onScroll = ({ contentOffset: { y }, contentSize, layoutMeasurement }: ScrollPosition): void => {
    const { isSearchBarGone, isEndNear } = this.state;
    const isAtEnd = y + layoutMeasurement.height >= contentSize.height - END;
    if (!isAtEnd) this.isReturningToTop = false;
    const next = {
      isSearchBarGone: y === SEARCH_BAR ? isSearchBarGone : y > SEARCH_BAR,
      isEndNear: isAtEnd && !this.isReturningToTop,
    };
    if (next.isSearchBarGone !== isSearchBarGone || next.isEndNear !== isEndNear) this.set(next);
    this.layout.scrollTo(y);
  };

  scrollToTop = (): void => {
    CleverTapTracker.home.onScrollTopClick({ page_name: CDP_HOME, page_type: CDP_HOME });
    this.isReturningToTop = true;
    this.set({ isEndNear: false });
    this.scrollTo(0);
  };

  /** Android's back key: closes the login that lies over the page; else the second press leaves the app. */
  protected override onBack(): void {
    if (store.getState().login.toValue === 1) {
      store.dispatch(LoginAction.setToValue(0, 'onBackNavigation'));
    } else if (Date.now() - this.lastBack < TIME_TO_LEAVE) backKey.leaveApp();
    else {
      this.lastBack = Date.now();
      showNotice(String.press_again_to_exit);
    }
  }
}
