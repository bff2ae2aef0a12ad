import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { parseJson } from '@/base/json';
import { asRecords } from '@/base/records';
import type { MenuCategory } from '@/base/routes/listsAndDates';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { fetchMenuDataR2 } from '@/network/operations/catalogue';
import { onReconnect } from '@/platform/reachability';
import { AppConfigAction } from '@/store/appConfig';
import { CategoryAction } from '@/store/category';
import store from '@/store/store';
import { shouldRedirectToSingapore } from '@/utils/queries';
import { fetchCountryPageSoon, openCountryPage } from '../../home/countryPage';
import { listOf } from './menuEntries';
import { MenuModel } from './menuModel';

const { INDIA_CATALOG } = AppConstant;
const ALL_GIFTS = 'app_footer_all_gifts';

interface CategoryMenuState {
  /** The tab: 0 for the kinds of gifts, 1 for the occasions. */
  selectedFilterTypeIndex: number;
  /** The open card, the open card inside it, and so on. */
  selectedCategoryIds: string[];
  /** The menu was asked for, and has not come. */
  hasFailed: boolean;
}

const hasMenu = (): boolean => store.getState().category.categoryList.length > 0;

/** The country whose gifts the shopper looks at; both "" before any is known. */
const browsedCountry = () => {
  const { catalogId = '', categoryId = '' } = store.getState().pdp.selectedCountry || {};
  return { catalogId: catalogId.toLowerCase(), categoryId: categoryId.toLowerCase() };
};

const loadMenu = async (): Promise<void> => {
  if (!FeatureControl.isCategoryMenuR2Enable)
    return store.dispatch(CategoryAction.fetchCategories({ catalogId: INDIA_CATALOG }));
  const { catalogId, categoryId } = browsedCountry();
  const { menu } = await fetchMenuDataR2(catalogId, categoryId);
  if (menu) store.dispatch(CategoryAction.setCategories(asRecords(parseJson(menu, 'fetchMenuData'))));
};

/** The category menu: cards that open in place, and rows that lead to gifts. */
export class CategoryModel extends MenuModel<CategoryMenuState> {
  protected readonly groupName = '';

  constructor(navigation: ScreenNavigation) {
    super({ selectedFilterTypeIndex: 0, selectedCategoryIds: [], hasFailed: false }, navigation);
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Shop_By_Category;
  }

  protected override onOpen(): void {
    AdobeAnalyticsTracker.onSelectCategory(ALL_GIFTS, ALL_GIFTS);
    this.followFeature(({ isCategoryMenuR2Enable }) => isCategoryMenuR2Enable, this.load);
    this.untilClosed(onReconnect(this.loadMissing));
  }

  protected override onReturn(): void {
    this.loadMissing();
  }

  protected override onFocus(): void {
    store.dispatch(AppConfigAction.setSelectedTabName(AppConstant.all_gifts));
  }

  load = async (): Promise<void> => {
    this.set({ hasFailed: false });
    await loadMenu();
    this.set({ hasFailed: !hasMenu() });
  };

  private loadMissing = (): void => {
    if (!hasMenu()) this.load();
  };

  selectTab = (selectedFilterTypeIndex: number): void => this.set({ selectedFilterTypeIndex });

  /** Opens or closes a card, named by its id behind those of the cards around it. One card of a kind is open at most. */
  onPressListTitle = (path: string[]): void => {
    const isOpen = path.every((id, depth) => this.state.selectedCategoryIds[depth] === id);
    this.set({ selectedCategoryIds: isOpen ? path.slice(0, -1) : path });
  };

  onPressEntry = (entry: MenuCategory, index: number): void => {
    const { promo = '', categoryName } = entry;
    AdobeAnalyticsTracker.onSelectCategory(`app_${promo.slice(0, -2)}${categoryName}`, `app_${promo}`);
    this.navigateAccordingly(entry, index);
  };

  protected override isSoldOutside(categoryId: string): boolean {
    return shouldRedirectToSingapore(categoryId);
  }

  /** Abroad some categories are a page of their own, which takes the place of the home page. */
  protected override async openList(entry: MenuCategory, isWanted: () => boolean): Promise<void> {
    // At home the list finds such a page by itself.
    if (['', INDIA_CATALOG].includes(browsedCountry().catalogId)) return super.openList(entry, isWanted);
    const { productCategoryId: categoryId, categoryName: catalogId } = entry;
    const html = await fetchCountryPageSoon({ categoryId, catalogId });
    if (!isWanted()) return;
    if (!html) return super.openList(entry, isWanted);
    const { productCategoryId, catalogId: country } = listOf(entry);
    openCountryPage(html, { productCategoryId, catalogId: country });
  }
}
