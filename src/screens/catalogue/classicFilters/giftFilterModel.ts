/*
 * Holds the filter choice of a classic list while the shopper moves between the facets and their
 * options. The choice starts from the route params, goes along to each options page, and comes
 * back through receive. A result that is not applied only updates the state here; an applied one
 * goes on to the list and closes both pages.
 */
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import type { ClassicFacet, ClassicFilterResult } from '@/base/giftFilters';
import type { GiftFilterScreenParams } from '@/base/routes/listsAndDates';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { ScreenModel } from '../../screenModel';
import { type Choice, resultOf } from './choice';

const { FILTER, FILTER_APPLIED, NO_FILTER } = AppConstant;

/** What the gifts of a classic list can be narrowed by; keeps the one choice until the shopper applies it. */
export class GiftFilterModel extends ScreenModel<Choice> {
  constructor(
    private readonly params: GiftFilterScreenParams,
    navigation: ScreenNavigation,
  ) {
    // A missing tag or query becomes "", which isChosen takes as no filter.
    const { filterTag = '', filterQuery = '' } = params;
    super({ filterTag, filterQuery }, navigation);
  }

  protected override get pageName(): string {
    return FILTER;
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Product_Filter;
  }

  protected override onOpen(): void {
    AnalyticsTracker.filterScreen();
  }

  openFacet = (currentFilter: ClassicFacet): void => {
    const { tempFilterOptions } = this.params;
    this.navigation.push('GiftSubFilterScreen', {
      tempFilterOptions,
      currentFilter,
      ...this.state,
      onResultReceived: this.receive,
    });
  };

  /**
   * An arrow function, because it travels as a route param and is called without its object.
   */
  private receive = (result: ClassicFilterResult): void => {
    const { filterTag, filterQuery, filterStatus } = result;
    // The options page sends this status whenever it closes, also after it has applied. It must
    // therefore only store the choice: passing it on would tell the list twice.
    if (filterStatus === NO_FILTER) {
      this.set({ filterTag, filterQuery });
      return;
    }
    this.params.onResultReceived(result);
    // The options of the facet lie above this page, and go with it.
    this.navigation.popTo('GiftFilterScreen', this.params);
    // After popTo this page is on top, so one step back leaves it for the page below.
    this.navigation.goBack();
  };

  apply = (): void => {
    this.params.onResultReceived(resultOf(FILTER_APPLIED, this.params.tempFilterOptions, this.state));
    this.navigation.goBack();
  };

  /**
   * Leaving without applying still reports the current choice; the status tells the list that it
   * was not applied.
   */
  protected override onBack(): void {
    this.params.onResultReceived(resultOf(NO_FILTER, this.params.tempFilterOptions, this.state));
    this.leave();
  }
}
