import { CDPUtils } from '@/analytics/customerData/records';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { latestOnly } from '@/base/latestOnly';
import { pause } from '@/base/pause';
import { asRecord, asRecords } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { VLRConstants } from '@/config/widgetKeys';
import { fetchRecentlyViewed } from '@/network/operations/catalogue';
import { appWindow } from '@/platform/window';
import store from '@/store/store';
import { setWidgetListAttr, type WidgetItem } from '@/utils/engagementTexts';
import { readContent, takeArrivedContent, takeHomeContent } from './content';
import { withIcon } from './displayUnits';
import type { GiftFinder } from './giftFinder';
import type { HomeStore } from './homeState';
import { type HomeWidget, idsOfGifts } from './homeWidget';

const { HOME, HOME_WIDGET } = AppConstant;
const { K_SGP, K_GIFT_FINDER, K_PRODUCTS, TAILORED_FOR_YOUR_OCCASIONS } = VLRConstants;

/** Reported with the page although nothing draws it. */
const RECENTLY_VIEWED: HomeWidget = {
  id: 'RVBY',
  type: K_PRODUCTS,
  pageType: 'grid',
  category_Name: String.recently_viewed_by_you,
  products: '',
};

const REPORTED_TYPES = ['banner', 'offer', 'occasion', 'category'];

const report = (widget: HomeWidget, index: number, items: WidgetItem[]): void =>
  CDPAnalyticsTracker.cdp_widget(
    HOME,
    HOME,
    runValues.widgetClicked,
    widget.type,
    CDPUtils.getWidgetName(widget),
    index + 1,
    items,
    HOME_WIDGET,
  );

/** Their gifts are loaded when the shopper comes near, a good way before they are seen. */
const LAZY_TYPES: string[] = [K_SGP, TAILORED_FOR_YOUR_OCCASIONS];
const NEAR = appWindow.height * 1.5;

/** Milliseconds for which a page that is there waits for its measures. */
const LONGEST_WAIT = 500;

/** Where a view begins, and how high it is. */
interface Room {
  y: number;
  height: number;
}

/** What stands on the page, in which order, and where. */
export class HomeLayout {
  private readonly takeTurn = latestOnly();
  private isSeen = false;
  /** The server has said what is on the page now. */
  private isFresh = false;
  /** As they came. */
  private shown: HomeWidget[] = [];
  private finderText: unknown;
  /** By their position; ids may be missing, and come twice. */
  private readonly lazyTops = new Map<number, number>();
  private offset = 0;
  /** Where the widgets begin on the page. */
  private start = 0;
  private finder: Room = { y: 0, height: 0 };

  constructor(
    private readonly home: HomeStore,
    private readonly giftFinder: GiftFinder,
    /** Tells how high the widgets will be. The page waits for it a moment, so that nothing jumps once it is seen. */
    private readonly measure: () => Promise<void>,
  ) {}

  /** Drawn with its widgets from the first, the page needs no second turn. */
  showArrived(): void {
    const { widgets, giftFinder, isFresh } = takeArrivedContent();
    this.isFresh = isFresh;
    this.fillFinder(giftFinder);
    this.show(widgets);
  }

  /** What is being chosen stays while the choices are the same. */
  private async fillFinder(loaded: Promise<unknown>): Promise<void> {
    const choices = await loaded;
    if (!choices || choices === this.finderText) return;
    this.finderText = choices;
    this.giftFinder.fill(choices);
  }

  /** Does nothing once the layout has come, so it can be called whenever it might be had. An old one stays till then. */
  load = async (): Promise<void> => {
    if (this.isFresh) return;
    const isLatest = this.takeTurn();
    this.home.setState({ hasLayoutFailed: false });
    const content = await takeHomeContent();
    this.fillFinder(content.giftFinder);
    const widgets = await readContent(content);
    if (widgets.length) await Promise.race([this.measure(), pause(LONGEST_WAIT)]);
    // An earlier request may have been answered after all.
    if (this.isFresh) return;
    this.isFresh = widgets.length > 0;
    if (this.isFresh) this.show(widgets);
    else if (isLatest()) this.home.setState({ hasLayoutFailed: true });
  };

  private show(widgets: HomeWidget[]): void {
    if (!widgets.length || widgets === this.shown) return;
    this.shown = widgets;
    this.home.setState({ widgets: withIcon([...widgets, RECENTLY_VIEWED]), nearWidgets: [] });
    if (this.isSeen) this.reportWidgets();
    this.loadNear();
  }

  /** The page may have been drawn beneath another one; only now does anybody see it. */
  open(): void {
    this.isSeen = true;
    this.reportWidgets();
    this.loadNear();
  }

  private reportWidgets(): void {
    this.home.getState().widgets.forEach((widget, index) => {
      if (REPORTED_TYPES.includes(widget.type)) report(widget, index, setWidgetListAttr(widget.list));
    });
  }

  /** Notes where the widgets begin. */
  begin = (start: number): void => {
    this.start = start;
  };

  /** Notes where a widget lies among the others. */
  place = (type: string, position: number, room: Room): void => {
    if (type === K_GIFT_FINDER) this.placeFinder(room);
    if (!LAZY_TYPES.includes(type)) return;
    this.lazyTops.set(position, room.y);
    this.loadNear();
  };

  /** Its buttons come with the first choice, and belong on the screen. */
  private placeFinder(room: Room): void {
    const hasGrown = room.height > this.finder.height;
    this.finder = room;
    const { occasion, giftType } = this.home.getState().giftFinder;
    if (hasGrown && (occasion || giftType)) this.giftFinder.show();
  }

  /** How far to scroll for the gift finder: to its top, or to its end where the page is too low for all of it. */
  finderOffset(pageHeight: number): number {
    const { y, height } = this.finder;
    return this.start + Math.max(y, y + height - pageHeight);
  }

  scrollTo(offset: number): void {
    this.offset = offset;
    this.loadNear();
  }

  private loadNear(): void {
    if (!this.isSeen) return;
    for (const [position, top] of this.lazyTops) {
      const { nearWidgets } = this.home.getState();
      if (top - this.offset > NEAR || nearWidgets.includes(position)) continue;
      this.home.setState({ nearWidgets: [...nearWidgets, position] });
      this.loadGifts(position);
    }
  }

  /** Occasion tabs load their own gifts; here are those of the other widgets. */
  private async loadGifts(position: number): Promise<void> {
    const widget = this.home.getState().widgets[position];
    if (!widget || widget.type === TAILORED_FOR_YOUR_OCCASIONS) return;
    const productId = idsOfGifts(widget);
    if (!productId) return;
    const { data } = await fetchRecentlyViewed({ productId });
    const productDetails = asRecords(asRecord(data).productResults);
    const { widgets } = this.home.getState();
    // The shop may have changed the page meanwhile.
    if (widgets[position]?.products !== widget.products) return;
    this.home.setState({
      widgets: widgets.map((other, index) => (index === position ? { ...other, productDetails } : other)),
    });
    if (productDetails.length) this.reportProducts();
  }

  private reportProducts(): void {
    this.home.getState().widgets.forEach((widget, index) => {
      if (widget.type !== K_PRODUCTS) return;
      const { recentlyViewedList } = store.getState().recentlyViewed;
      const products = widget.id === RECENTLY_VIEWED.id ? recentlyViewedList : widget.productDetails;
      report(widget, index, setWidgetListAttr(products, true));
    });
  }
}
