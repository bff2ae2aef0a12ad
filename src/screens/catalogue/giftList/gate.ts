import { location } from '@/analytics/engagement/browsing';
import { AnalyticsTracker } from '@/analytics/facade';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { ParamsInfo, PlpRefreshInfo } from '@/base/routes/loginAndPlace';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { GateAction } from '@/store/gatePopUp';
import store from '@/store/store';
import { getCountryDetails } from '@/utils/locations';
import type { GiftListState, GiftListStore, ListSheets, PlaceQuestion } from './giftListState';
import type { ListPages } from './loading';
import { chosenCountry, isAbroad, savedPlace } from './places';
import type { GateSheetConfig } from './records';
import type { ListReports } from './reports';

const { PLP, CDP_PLP } = AppConstant;

/** Where the gifts go. */
export class ListGate {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly list: GiftListStore,
    private readonly pages: ListPages,
    private readonly reports: ListReports,
    private readonly navigation: ScreenNavigation,
    private readonly sheets: ListSheets,
  ) {}

  /** Asks for the place of delivery: the strip above the list, "Try Different Location". */
  open = (): void => {
    const { catalogId, categoryId, categoryName, pinCode } = this.list.getState();
    this.sheets.close('place');
    this.navigation.navigate('GateMainViewScreen', {
      paramsInfo: { ...this.request(), ctPageName: categoryId },
    });
    AnalyticsTracker.gateButtonClicked(PLP);
    AdobeAnalyticsTracker.plpGatePopUpUserAction(
      `plp:india:${categoryName}`,
      catalogId,
      'Delivery To',
      pinCode,
      true,
      false,
      PLP,
    );
    location.locationClicked({
      page_name: categoryId,
      page_type: CDP_PLP,
      // Spelt as the service's reports know it.
      is_location_avialable: this.hasPlace(),
    });
  };

  /** Once a run the shop may ask by itself, and again for each message that has opened the app. Tells whether it will. */
  openLater = (config: GateSheetConfig): boolean => {
    const { firstVisit, openedFromClevertapInapp } = store.getState().gatePopUp;
    const isWanted = config.isAutoPopupOn && config.isAutoGateEnabledOnPLP;
    if (!isWanted || this.hasPlace() || !(firstVisit || openedFromClevertapInapp)) return false;
    if (openedFromClevertapInapp) store.dispatch(GateAction.updateOpenFromClevertapInapp(false));
    this.openIn(config);
    return true;
  };

  /** The shopper has gone on, and is not to be asked over another screen. */
  stopWaiting = (): void => clearTimeout(this.timer);

  /** For a pincode, a place or an address that was chosen at the gate. */
  handleLocation = (_isIndia: boolean, pinCode: string): void => {
    if (isAbroad(this.list.getState().catalogId)) this.navigation.navigate('main', { screen: 'Home' });
    else this.refresh({ pinCode });
  };

  /** The product page or the gate has another place. */
  backToPlp = ({ isRefresh, intl, countryChanged, pinCode = '' }: PlpRefreshInfo): void => {
    if (!isRefresh) return;
    if (intl) this.refresh({ pinCode: '', ...(countryChanged ? this.newCountry() : {}) });
    else this.refresh({ pinCode });
  };

  /** Shows what there is for another place. The filters stay; the shop chooses the order again. */
  refresh = (changes: Partial<GiftListState>): void => {
    const { categoryId, searchString } = this.list.getState();
    this.reports.expectPlace();
    this.pages.startOver({
      pageType: '',
      sortFields: '',
      selectedSortPosition: 0,
      finderChoice: {},
      searchString: FeatureControl.isSearchPageR2Enable || !categoryId ? searchString : '',
      ...changes,
    });
  };

  private hasPlace(): boolean {
    const { pincode, cityName } = savedPlace(this.list.getState().catalogId);
    return Boolean(pincode || cityName);
  }

  private openIn(config: GateSheetConfig): void {
    this.timer = setTimeout(() => this.openByItself(config), config.autoTriggerLock);
  }

  private openByItself(config: GateSheetConfig): void {
    // The shopper is just choosing a filter: the question waits.
    if (this.sheets.opened) {
      this.openIn(config);
      return;
    }
    store.dispatch(GateAction.updateUserVisit(false));
    const { title, description, isAutoPoupMandate, isAutoGateMandateOnPLP } = config;
    const mendatory = Boolean(isAutoPoupMandate && isAutoGateMandateOnPLP);
    const { categoryId, categoryName } = this.list.getState();
    const paramsInfo = { ...this.request(), ctPageName: categoryId, mandatory: mendatory };
    this.sheets.open('place', { paramsInfo, mendatory, title, description, logOpenPopUpEvent: true });
    AdobeAnalyticsTracker.plpGatePopUp('plp:india', categoryName);
  }

  /** The sheet has its answer, or lets the shopper go on without. */
  togglePlpGatePopUp = (_isShown: false, pinCode = ''): void => {
    this.sheets.close('place');
    if (!pinCode) return;
    this.refresh({ pinCode });
    this.reports.stayOnPage();
  };

  /** The shopper has closed the sheet without an answer. One that has to be answered comes back. */
  closeModal = (question: PlaceQuestion): void => {
    this.sheets.close('place');
    const { pinCode, categoryId } = this.list.getState();
    if (question.mendatory && !pinCode) {
      const again = { ...question, logOpenPopUpEvent: false };
      this.timer = setTimeout(() => this.sheets.open('place', again));
      return;
    }
    location.locationPopupClosed({
      auto: false,
      mandatory: false,
      is_bottom_sheet: true,
      page_type: CDP_PLP,
      page_name: categoryId,
      is_location_avialable: this.hasPlace(),
      is_saved_address_available: store.getState().addressReducer.addressList.length > 0,
    });
  };

  /** What the gate has to know of the list, and how it hands back the place. */
  private request(): ParamsInfo {
    const { catalogId, categoryName, finderChoice } = this.list.getState();
    const country = chosenCountry(catalogId);
    return {
      catalogId,
      selectedCity: finderChoice.selectedCity ?? '',
      pageName: PLP,
      fromR2: true,
      backToPlp: this.backToPlp,
      selectedCountry: isAbroad(catalogId) ? country : { countryName: AppConstant.India, ...country },
      handleLocation: this.handleLocation,
      selectedCountryLogo: store.getState().pdp.locationDetails?.logo ?? '',
      categoryName,
    };
  }

  /** The gate has stored the place before it tells of it. */
  private newCountry(): Partial<GiftListState> {
    const catalogId = store.getState().pdp.locationDetails?.catalogID ?? '';
    const { countryCategoryID } = getCountryDetails(catalogId);
    return countryCategoryID ? { catalogId, categoryId: countryCategoryID } : {};
  }
}
