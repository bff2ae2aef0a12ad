import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { backKey } from '@/platform/backKey';
import { AppConfigAction } from '@/store/appConfig';
import store from '@/store/store';
import { GooglePrompt } from '../../googlePrompt';
import { ScreenModel } from '../../screenModel';
import { EmptyList } from './emptyList';
import { ListFilters } from './filters';
import { ListGate } from './gate';
import { type GiftListState, newGiftListState } from './giftListState';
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

  private readonly reports: ListReports;
  private readonly surroundings: Surroundings;
  private readonly googlePrompt = new GooglePrompt(AppConstant.PLP);
  private isOpen = false;
  private isInFront = false;
  private releaseBackKey = (): void => undefined;

  constructor(
    readonly params: GiftListParams,
    navigation: ScreenNavigation,
  ) {
    super(newGiftListState(params));
    const list = this.store;
    this.reports = new ListReports(list, params);
    this.surroundings = new Surroundings(list);
    this.pages = new ListPages(list, params, this.reports, this.surroundings);
    this.filters = new ListFilters(list, this.pages, this.reports, navigation);
    this.gate = new ListGate(list, this.pages, this.reports, navigation);
    const links = new ListLinks(list, this.reports, navigation, params);
    this.handOffs = new HandOffs(list, this.gate, links, this.reports, navigation, params);
    this.emptyList = new EmptyList(list, this.pages, this.gate, this.reports);
    this.quickAdd = new QuickAdd(list, this.handOffs);
    this.untilClosed(this.pages.end);
  }

  override onFocus(): void {
    this.isInFront = true;
    this.releaseBackKey = backKey.take(this.handOffs.back);
    if (this.params.isSame) store.dispatch(AppConfigAction.setSelectedTabName('same day'));
    this.reports.cameBack();
    if (!this.isOpen) this.open();
    this.isOpen = true;
  }

  override onBlur(): void {
    this.isInFront = false;
    this.releaseBackKey();
    this.gate.stopWaiting();
    this.googlePrompt.cancel();
    this.reports.left();
  }

  /** The gifts come first: nothing else holds them up. */
  private async open(): Promise<void> {
    const { params } = this;
    reportOpening();
    readCookies(params.fromScreen ?? '', this.reports.tag, (cookies) => this.set({ cookies }));
    markGiftsInCart();
    if (params.isFromDeepLink) findLocationNotice().then((locationNotice) => this.set({ locationNotice }));
    const gateConfig = loadGateConfig();

    const catalogId = await findCatalogue(params);
    noteCountry(catalogId);
    this.surroundings.loadBadges();
    await this.pages.startOver({ catalogId });

    const config = await gateConfig;
    if (!this.isInFront || this.gate.openLater(config)) return;
    if (FeatureControl.showGoogleLoginPopupPLP) this.googlePrompt.offerLater();
  }
}
