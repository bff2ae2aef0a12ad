import { location } from '@/analytics/engagement/browsing';
import { AnalyticsTracker } from '@/analytics/facade';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { LooseRecord } from '@/base/records';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { GateAction } from '@/store/gatePopUp';
import store from '@/store/store';
import { getCountryDetails } from '@/utils/locations';
import type { GiftListState, GiftListStore } from './giftListState';
import type { ListPages } from './loading';
import { chosenCountry, isAbroad, savedPlace } from './places';
import type { GateSheetConfig, PlpRefreshInfo } from './records';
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
  ) {}

  /** Asks for the place of delivery: the strip above the list, "Try Different Location". */
  open = (): void => {
    const { catalogId, categoryId, categoryName, pinCode } = this.list.getState();
    store.dispatch(GateAction.toggleGatePopUp(false));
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
    this.timer = setTimeout(this.openByItself, config.autoTriggerLock);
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

  onClearPinCode = (): void => {
    this.refresh({ pinCode: '' });
    this.open();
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

  /** The sheet over the list is not built yet: the gate's own screen takes its place. */
  private openByItself = (): void => {
    store.dispatch(GateAction.updateUserVisit(false));
    this.navigation.navigate('GateMainViewScreen', { paramsInfo: this.request() });
    AdobeAnalyticsTracker.plpGatePopUp('plp:india', this.list.getState().categoryName);
  };

  /** What the gate has to know of the list, and how it hands back the place. */
  private request(): LooseRecord {
    const { catalogId, categoryName, finderChoice } = this.list.getState();
    const country = chosenCountry(catalogId);
    return {
      catalogId,
      onClearPinCode: this.onClearPinCode,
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
