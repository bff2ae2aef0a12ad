/*
 * Turns what happens at the gate into analytics events. Each report combines the opening
 * parameters, fixed for the life of the object, with store state read at the moment of the call,
 * so a report has to be sent while the store still holds what it describes. Most payloads start
 * from the shared page properties and override some of them by spreading later keys last. City
 * events go through a builder that switches to the gift's own properties when the opener has
 * passed a gift along.
 */
import { location } from '@/analytics/engagement/browsing';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { LooseRecord } from '@/base/records';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import store from '@/store/store';

/** What the product page tells of its gift, and the gate's events repeat. */
const GIFT_FIELDS = [
  'page_name',
  'product_name',
  'pid',
  'product_category',
  'product_price',
  'is_variant_available',
  'is_egg',
  'delivery_type',
  'strike_price',
  'discount_percentage',
  'product_rating',
  'is_product_available',
  'is_international',
];

/** What the gate tells analytics. The entries for pincodes and cities report through it too. */
export class GateReports {
  constructor(
    private readonly asking: ParamsInfo,
    private readonly isPopup: boolean,
  ) {}

  private get pageType(): string {
    return this.asking.pageName.toUpperCase();
  }

  /** The page that asks. */
  page = (): LooseRecord => ({
    page_name: this.asking.ctPageName || this.pageType,
    page_type: this.pageType,
    is_saved_address_available: store.getState().addressReducer.addressList.length > 0,
    is_bottom_sheet: this.isPopup,
    mandatory: Boolean(this.asking.mandatory),
    auto: this.isPopup,
  });

  /** The properties of an event. With a product page's gift it says other things than without: `ofGift`. */
  event = (ofPage: LooseRecord, ofGift: LooseRecord): LooseRecord => {
    const sku_id = store.getState().pdp.productDetails?.skuCode;
    const { extraDataForCT: gift } = this.asking;
    // Without a gift the second argument is dropped, and with one the first is: `ofPage` and the
    // page properties never reach a gift's event.
    if (!gift) return { ...this.page(), sku_id, ...ofPage };
    // A listed field that the gift lacks still becomes a key, with the value undefined.
    const known = GIFT_FIELDS.map((name) => [name, gift[name]]);
    // A count of 0 is reported as undefined, like a missing one.
    const product_review_count = gift.product_review_count || undefined;
    // Later spreads win, so `ofGift` can replace a field copied from the gift.
    return {
      ...Object.fromEntries(known),
      product_review_count,
      page_type: this.pageType,
      sku_id,
      ...ofGift,
    };
  };

  /** The shopper goes on with a place. `isUpdated`: there was another one before. */
  goesOn = (catalogId: string, pincodeOrCity: string, isUpdated: boolean, page = this.pageOfChoice()): void =>
    AdobeAnalyticsTracker.plpGatePopUpUserAction(
      page,
      catalogId,
      this.isPopup ? String.auto_continue_shopping : String.Manual_continue_shopping,
      pincodeOrCity,
      !this.isPopup,
      isUpdated,
      this.asking.pageName,
    );

  private pageOfChoice(): string {
    const { pageName, categoryName = '' } = this.asking;
    // A list page with the category 'cakes' ends in ':india:cakes', and in ':india:' without a
    // category. Other pages end in ':india'.
    return `${pageName}:india${pageName === AppConstant.PLP ? `:${categoryName}` : ''}`;
  }

  opened = (country: LooseRecord, isAbroad: boolean): void => {
    // Kept in a constant because its address flag is needed again below, where a gate opened
    // abroad turns it to false.
    const page = this.page();
    location.locationPopupViewed({
      ...page,
      is_location_avialable: Boolean(store.getState().pdp.locationDetails?.pincode),
      is_saved_address_available: !isAbroad && page.is_saved_address_available,
      // Abroad the key of the city.
      pincode: country.pincode,
      system_pincode: country.pincode,
      country: country.countryName,
      city: country.cityName,
    });
  };

  /**
   * In the popup the upper-case page name replaces `ctPageName`; spreading false on the full
   * screen adds nothing.
   */
  countryChosen = (country?: string): void =>
    location.locationCountrySelected({
      ...this.page(),
      ...(this.isPopup && { page_name: this.pageType, mandatory: false }),
      country,
    });

  cityChosen = (country: string | undefined, city: string): void => {
    const chosen = { country, city };
    const ofPage = { ...chosen, ...(this.isPopup && { mandatory: false }) };
    location.locationCitySelected(this.event(ofPage, chosen));
    // One choice sends two events. For a gift the city's name also fills the area and both pincode
    // fields of this second one.
    location.locationSaved(
      this.event(
        { ...ofPage, is_saved_address_selected: false },
        { ...chosen, area: city, pincode: city, system_pincode: city },
      ),
    );
  };

  closed = (): void =>
    location.locationPopupClosed({
      ...this.page(),
      page_name: this.isPopup ? this.page().page_name : this.pageType,
      auto: false,
      mandatory: false,
      is_location_avialable: Boolean(store.getState().pdp.locationDetails?.pincode),
    });
}
