/*
 * Keeps one category and the entries under it as the page's state, and starts afresh each time the
 * page is opened with new params. The constructor and onReopened both fill that state and then set
 * the selected position in the shared store back to 0. Taps are handled by MenuModel, which asks
 * this class for the group name and for what is sold outside.
 */
import type { SubCategoryParams } from '@/base/routes/listsAndDates';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { CategoryAction } from '@/store/category';
import store from '@/store/store';
import { MenuModel } from './menuModel';

const { SUBCATEGORY } = AppConstant;

/** The entries under one of the menu's. */
export class SubCategoryModel extends MenuModel<SubCategoryParams> {
  constructor({ categoryName, categoryDetails = [] }: SubCategoryParams, navigation: ScreenNavigation) {
    super({ categoryName, categoryDetails }, navigation);
    this.showFirst();
  }

  protected get groupName(): string {
    return this.state.categoryName ?? '';
  }

  protected override get pageName(): string {
    return SUBCATEGORY;
  }

  /**
   * Missing categoryDetails become an empty list, so entries of the category shown before do not
   * remain.
   */
  override onReopened({ categoryName, categoryDetails = [] }: SubCategoryParams): void {
    this.set({ categoryName, categoryDetails });
    this.showFirst();
  }

  private showFirst(): void {
    store.dispatch(CategoryAction.selectedCategoryVarientPosition(0));
  }

  protected override isSoldOutside(categoryId: string): boolean {
    return FeatureControl.appToBrowserEnabled && categoryId === FeatureControl.singaporeCategoryID;
  }

  openSearch = (): void => this.navigation.navigate('SearchScreen', { fromScreen: SUBCATEGORY });

  openCart = (): void => this.navigation.push('CartScreen', { fromScreen: SUBCATEGORY });
}
