import { CDPUtils } from '@/analytics/customerData/records';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { parseJson } from '@/base/json';
import { asRecord, asRecords } from '@/base/records';
import { runValues } from '@/base/runValues';
import { isSuccess } from '@/base/serverResponse';
import { createTurns } from '@/base/turns';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { VLRConstants } from '@/config/widgetKeys';
import { fetchRecentlyViewed } from '@/network/operations/catalogue';
import { fetchHomeData, fetchHomePageData, getJsonFromContentId } from '@/network/operations/content';
import { appWindow } from '@/platform/window';
import store from '@/store/store';
import { setWidgetListAttr, type WidgetItem } from '@/utils/engagementTexts';
import { withIcon } from './displayUnits';
import type { GiftFinder } from './giftFinder';
import type { HomeStore } from './homeState';
import type { HomeWidget } from './homeWidget';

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

const idsOf = ({ products = '' }: HomeWidget): string =>
  typeof products === 'string' ? products : products.join(',');

/** What stands on the page, in which order, and where. */
export class HomeLayout {
  private readonly takeTurn = createTurns();
  private readonly lazyTops = new Map<string, number>();
  private offset = 0;
  finderTop = 0;

  constructor(
    private readonly home: HomeStore,
    private readonly giftFinder: GiftFinder,
  ) {}

  /** Does nothing once there is a layout, so it can be called whenever one might be had. */
  load = async (): Promise<void> => {
    if (this.home.getState().widgets.length) return;
    const isLatest = this.takeTurn();
    this.home.setState({ hasLayoutFailed: false });
    const text = await (FeatureControl.isHomePageR2Enable ? this.fromPlatform() : this.fromDocuments());
    // An earlier request may have been answered after all.
    if (this.home.getState().widgets.length) return;
    const widgets = asRecords(parseJson(text, 'setHomePageData', [])) as HomeWidget[];
    if (widgets.length) this.show([...widgets, RECENTLY_VIEWED]);
    else if (isLatest()) this.home.setState({ hasLayoutFailed: true });
  };

  private async fromPlatform(): Promise<unknown> {
    const { quickSearchContent, mainContent } = await fetchHomePageData();
    if (quickSearchContent) this.giftFinder.fill(quickSearchContent);
    return mainContent;
  }

  private async fromDocuments(): Promise<unknown> {
    getJsonFromContentId({ ctId: 'app_quick_search' }).then((reply) => {
      if (isSuccess(reply) && reply.data) this.giftFinder.fill(reply.data);
    });
    return (await fetchHomeData()).data;
  }

  private show(widgets: HomeWidget[]): void {
    widgets.forEach((widget, index) => {
      if (REPORTED_TYPES.includes(widget.type)) report(widget, index, setWidgetListAttr(widget.list));
    });
    this.home.setState({ widgets: withIcon(widgets) });
  }

  /** Notes where a widget lies on the page. */
  place = (type: string, top: number, id = ''): void => {
    if (type === K_GIFT_FINDER) this.finderTop = top;
    if (!LAZY_TYPES.includes(type)) return;
    this.lazyTops.set(id, top);
    this.loadNear();
  };

  scrollTo(offset: number): void {
    this.offset = offset;
    this.loadNear();
  }

  private loadNear(): void {
    for (const [id, top] of this.lazyTops) {
      const { nearWidgets } = this.home.getState();
      if (top - this.offset > NEAR || nearWidgets.includes(id)) continue;
      this.home.setState({ nearWidgets: [...nearWidgets, id] });
      this.loadGifts(id);
    }
  }

  /** Occasion tabs load their own gifts; here are those of the other widgets. */
  private async loadGifts(id: string): Promise<void> {
    const widget = this.home.getState().widgets.find((other) => other.type === K_SGP && other.id === id);
    const productId = widget && idsOf(widget);
    if (!productId) return;
    const { data } = await fetchRecentlyViewed({ productId });
    const productDetails = asRecords(asRecord(data).productResults);
    const { widgets } = this.home.getState();
    this.home.setState({
      widgets: widgets.map((other) =>
        other.id === id && other.type === K_SGP ? { ...other, productDetails } : other,
      ),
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
