/*
 * Builds the model of the gift list page and steers it from opening to leaving. The constructor
 * creates one store and hands it to the classes for the single topics, which call each other
 * through the references they get there. Opening finds the catalogue, loads the first gifts, and
 * only then turns to the location notice and to the question or login prompt that may follow.
 */
import { leaveToHome } from '@/base/navigation';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { AppConfigAction } from '@/store/appConfig';
import { CartCountAction } from '@/store/cartCount';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { GooglePrompt } from '../../googlePrompt';
import { ScreenModel } from '../../screenModel';
import { EmptyList } from './emptyList';
import { ListFilters } from './filters';
import { ListGate } from './gate';
import { type GiftListState, type ListSheets, newGiftListState } from './giftListState';
import { HandOffs } from './handOffs';
import { ListLinks } from './links';
import { ListPages } from './loading';
import {
  findCatalogue,
  findLocationNotice,
  loadGateConfig,
  markGiftsInCart,
  noteCountry,
  readCookies,
  reportOpening,
} from './opening';
import { QuickAdd } from './quickAdd';
import type { GiftListParams } from './records';
import { ListReports } from './reports';
import { Surroundings } from './surroundings';

/** The gifts of a category or a search. Each topic is a class of its own beside this file; they share the one state. */
export class GiftListModel extends ScreenModel<GiftListState> {
  readonly pages: ListPages;
  readonly filters: ListFilters;
  readonly gate: ListGate;
  readonly handOffs: HandOffs;
  readonly emptyList: EmptyList;
  readonly quickAdd: QuickAdd;
  readonly sheets: ListSheets = new PageSheets();

  private readonly reports: ListReports;
  private readonly surroundings: Surroundings;
  private readonly googlePrompt = new GooglePrompt(AppConstant.PLP);
  /**
   * Opening waits for several answers, and the shopper may have gone on meanwhile. `onOpen` reads
   * this before it starts a timer that could put something over another screen.
   */
  private isInFront = false;

  constructor(
    readonly params: GiftListParams,
    navigation: ScreenNavigation,
  ) {
    super(newGiftListState(params), navigation);
    const list = this.store;
    // The order matters: each object is passed to later ones, such as `pages` to `filters` and
    // `gate`, and `gate` to `handOffs`. Moved up, a constructor would receive undefined.
    this.reports = new ListReports(list, params);
    this.surroundings = new Surroundings(list);
    this.pages = new ListPages(list, params, this.reports, this.surroundings);
    this.filters = new ListFilters(list, this.pages, this.reports, navigation, this.sheets);
    this.gate = new ListGate(list, this.pages, this.reports, navigation, this.sheets);
    const links = new ListLinks(list, this.reports, navigation, params);
    this.handOffs = new HandOffs(list, this.gate, links, this.reports, navigation, params, this.sheets);
    this.emptyList = new EmptyList(list, this.pages, this.gate, this.reports);
    // `gate.open` can be passed on its own because it is an arrow function and keeps its `this`.
    this.quickAdd = new QuickAdd(list, this.handOffs, this.gate.open);
    this.untilClosed(this.pages.end);
  }

  /**
   * Works only once the constructor has set `reports`, so it must not be read while `super()`
   * runs.
   */
  protected override get pageName(): string {
    return this.reports.tag;
  }

  protected override onFocus(): void {
    this.isInFront = true;
    if (this.params.isSame) store.dispatch(AppConfigAction.setSelectedTabName('same day'));
  }

  protected override onReturn(): void {
    this.reports.cameBack();
    // The list above may have been of another country.
    noteCountry(this.state.catalogId);
  }

  protected override onBack(): void {
    // A login that was given up still counts as open.
    if (store.getState().login.toValue === 1) store.dispatch(LoginAction.setToValue(0, 'onBackNavigation'));
    if (this.params.isFromDeepLink) {
      this.markLeft();
      leaveToHome(this.navigation);
    } else this.leave();
  }

  /**
   * Stops what is still waiting to appear. What has not been scheduled yet is held back by
   * `isInFront`.
   */
  protected override onBlur(): void {
    this.isInFront = false;
    this.gate.stopWaiting();
    this.googlePrompt.cancel();
    this.reports.left();
  }

  /** The gifts come first: nothing else holds them up. */
  protected override async onOpen(): Promise<void> {
    const { params } = this;
    reportOpening();
    readCookies(params.fromScreen ?? '', this.reports.tag, (cookies) => this.set({ cookies }));
    this.followFeature(({ plpAddToCartEnable }) => plpAddToCartEnable, markGiftsInCart);
    store.dispatch(CartCountAction.fetchCartCount());
    // This and the gate configuration are requested now but awaited after the gifts, so they load
    // side by side and delay nothing. Without a link the notice stays undefined.
    const notice = params.isFromDeepLink ? findLocationNotice() : undefined;
    const gateConfig = loadGateConfig();

    // The first request needs the catalogue, so this is the one answer that the gifts wait for.
    const catalogId = await findCatalogue(params);
    noteCountry(catalogId);
    this.surroundings.loadBadges();
    await this.pages.startOver({ catalogId });
    // It points at the strip with the place, which an empty list does not have.
    const locationNotice = await notice;
    if (this.state.showPinCodeSelection) this.set({ locationNotice });

    const config = await gateConfig;
    // The question about the place goes first: when `openLater` returns true, the Google prompt is
    // not offered, so the two do not compete.
    if (!this.isInFront || this.gate.openLater(config)) return;
    if (FeatureControl.showGoogleLoginPopupPLP) this.googlePrompt.offerLater();
  }
}
