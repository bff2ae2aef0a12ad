import { validations } from '@/analytics/engagement/shopper';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import type { ListGate } from './gate';
import type { GiftListState, GiftListStore } from './giftListState';
import type { ListPages } from './loading';
import { isAbroad, savedPlace } from './places';
import type { ListReports } from './reports';

const { PLP, CDP_PLP } = AppConstant;

/**
 * Why the list is empty:
 * - "failed": the page did not arrive; offers `pages.retry()`
 * - "notServed": "Sorry! We don't deliver here"; offers `gate.open()`
 * - "noneHere": no such gifts for the place; offers `emptyList.showAllGiftsHere()`
 * - "emptyCategory": offers `emptyList.showAvailableGifts()`
 * - "noMatch": the filters leave nothing; offers `filters.reset()`
 * - "plain": only says so
 */
type EmptyReason = 'failed' | 'notServed' | 'noneHere' | 'emptyCategory' | 'noMatch' | 'plain';

/** `location` is the text of the strip, `place` that of the catalogue in force; both "" when nothing is saved. */
export const whyEmpty = (
  { failedPage, isPlpListR2, allFilters, serviceable }: GiftListState,
  location: string,
  place: string,
): EmptyReason => {
  if (failedPage !== undefined) return 'failed';
  if (!isPlpListR2) return 'plain';
  if (allFilters.length && (!location || serviceable)) return 'noMatch';
  if (!location) return 'emptyCategory';
  if (!place) return 'plain';
  return serviceable ? 'noneHere' : 'notServed';
};

/** The ways out of an empty list. */
export class EmptyList {
  private hasBeenSeen = false;

  constructor(
    private readonly list: GiftListStore,
    private readonly pages: ListPages,
    private readonly gate: ListGate,
    private readonly reports: ListReports,
  ) {}

  /** The view has been drawn. */
  noteSeen = (): void => {
    if (this.hasBeenSeen || this.list.getState().failedPage !== undefined) return;
    this.hasBeenSeen = true;
    const { no_products_found: text } = String;
    validations.validationViewed({
      page_name: CDP_PLP,
      page_type: CDP_PLP,
      validation_text: text,
      validation_for: text,
    });
  };

  /** All gifts of the country, and once a place is chosen those that can go there. */
  showAvailableGifts = (): void => {
    const { catalogId } = this.list.getState();
    this.pages.startOver({
      categoryId: isAbroad(catalogId) ? `${catalogId}/gifts` : FeatureControl.defaultIndiaCategory,
      isPlpListR2: FeatureControl.isPlpSwitchToR2,
      isForPinCode: true,
      filterApplied: false,
      allFilters: [],
    });
  };

  /** All gifts that can go to the saved place. */
  showAllGiftsHere = (): void => {
    const { catalogId, pinCode, categoryName } = this.list.getState();
    AdobeAnalyticsTracker.onClickViewAvailableGifts(
      `${String.adobe_vag_plp_allgifts}${pinCode}`,
      PLP,
      categoryName,
    );
    this.reports.expectPage();
    this.gate.refresh({
      categoryId: String.defaultAllGiftsPLP,
      pinCode: savedPlace(catalogId).pincode,
      isForPinCode: true,
    });
  };
}
