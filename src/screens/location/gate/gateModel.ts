import { Keyboard } from 'react-native';
import { location } from '@/analytics/engagement/browsing';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { SavedAddress } from '@/base/addresses';
import { latestOnly } from '@/base/latestOnly';
import { type CityEntry, type LocationDetails, newLocationDetails } from '@/base/location';
import { resetToHome } from '@/base/navigation';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import type { CountryEntry } from '@/base/runValues';
import { waitAtMost } from '@/base/waitAtMost';
import { PageSheets } from '@/components/sheets/pageSheets';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { appWindow } from '@/platform/window';
import { AddressAction } from '@/store/addressBook';
import { LoginAction } from '@/store/login';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { getSavedLocationDateDetails } from '@/utils/locations';
import { noteCountry } from '../../catalogue/giftList/opening';
import { ScreenModel } from '../../screenModel';
import { findCountryPage } from '../findCountryPage';
import { forgetPlaceInIndia, savePlace } from '../savedPlaces';
import { ADDRESS_HEIGHT, inIndia } from './addressesInIndia';
import { cityKey, cityName, loadCities, loadCitiesForGift } from './cities';
import { GateReports } from './gateReports';
import {
  completeCountry,
  type GateCountry,
  type GateState,
  isAbroad,
  newGateState,
  offersAddresses,
} from './gateState';
import { type CloseSheet, HandBack, isAskedInIndia } from './handBack';

const { INDIA_CATALOG, HomeSavedAddress, Home } = AppConstant;

/** Milliseconds that the form waits for the saved addresses above it. */
const LONGEST_WAIT = 3000;

/** The sheet over a list that the gate stands in. */
export interface GateSheet {
  /** Without a place the list is not to be seen. */
  mendatory: boolean;
  /** False when a sheet that must be answered comes back. */
  logOpenPopUpEvent: boolean;
  togglePlpGatePopUp: CloseSheet;
  /** Says that the shopper cannot go on without a place. */
  togglePincodeError: (isShown: boolean) => void;
}

/** Where a gift goes: as a page of its own, and in a sheet over a list. */
export class GateModel extends ScreenModel<GateState> {
  readonly sheets = new PageSheets<{ countries: undefined }>();
  readonly reports: GateReports;
  private readonly handBack: HandBack;
  /** Of the page beneath. */
  private readonly openersCountry: string;
  private readonly takeTurn = latestOnly();
  /** A choice leads away from here; what is tapped in the meantime does not count. */
  private isChosen = false;
  private isLedAbroad = false;
  private isClosed = false;

  constructor(
    readonly asking: ParamsInfo,
    navigation: ScreenNavigation,
    readonly sheet?: GateSheet,
  ) {
    const state = newGateState(asking);
    const { userReducer, addressReducer } = store.getState();
    const awaitsAddresses =
      offersAddresses(asking, state) && userReducer.isLoggedIn && addressReducer.showProgress;
    super({ ...state, awaitsAddresses }, navigation);
    this.openersCountry = this.state.selectedCountry.catelogID;
    this.reports = new GateReports(asking, sheet !== undefined);
    this.handBack = new HandBack(asking, navigation, sheet?.togglePlpGatePopUp);
    this.untilClosed(() => {
      this.isClosed = true;
      this.takeTurn();
    });
  }

  protected override async onOpen(): Promise<void> {
    const { selectedCountry } = this.state;
    if (isAbroad(selectedCountry)) this.loadCities();
    const isFirstPageThere = this.loadFirstAddresses();
    const areAllThere = isFirstPageThere.then(this.fillList);
    void waitAtMost('saved addresses', areAllThere, LONGEST_WAIT).then(() =>
      this.set({ awaitsAddresses: false }),
    );
    // The sheet tells whether there are any.
    if (this.sheet && this.state.awaitsAddresses) await isFirstPageThere;
    if (this.sheet?.logOpenPopUpEvent !== false && !this.isClosed)
      this.reports.opened(selectedCountry, isAbroad(selectedCountry));
  }

  protected override onReturn(): void {
    this.isChosen = false;
    if (this.isLedAbroad) this.comeBack();
  }

  /** From the gifts of another country: that of the page beneath counts again, with its own place. */
  private comeBack(): void {
    this.isLedAbroad = false;
    noteCountry(this.openersCountry);
    store.dispatch(PdpAction.leaveGift());
  }

  readonly backByArrow = (): void => {
    this.reports.closed();
    this.leave();
  };

  readonly errorMSgForLocation = (): void =>
    showToast({
      type: 'errorToast',
      text1: String.Cant_fetch_the_location_Please_try_again,
      visibilityTime: 2000,
    });

  // Saved addresses

  readonly loadAddresses = (): Promise<void> => this.loadFirstAddresses().then(this.fillList);

  /** Those that are known stay on show meanwhile. */
  private async loadFirstAddresses(): Promise<void> {
    if (isLoggedIn()) await store.dispatch(AddressAction.fetchAddresses({ viewIndex: 0 }));
  }

  /** Scrolling brings the next addresses, so there have to be more than the screen shows. */
  private readonly fillList = async (): Promise<void> => {
    const { addressList: known } = store.getState().addressReducer;
    if (inIndia(known).length * ADDRESS_HEIGHT > appWindow.height) return;
    await this.loadMoreAddress();
    const { addressList, error } = store.getState().addressReducer;
    if (!error && addressList.length > known.length) await this.fillList();
  };

  readonly loadMoreAddress = async (): Promise<void> => {
    const { addressList, totalResults, page, loading } = store.getState().addressReducer;
    if (!loading && addressList.length < totalResults)
      await store.dispatch(AddressAction.fetchMoreAddresses({ viewIndex: page + 1 }));
  };

  readonly onAddressSelect = (address: SavedAddress, index: number): void => {
    const { postalcode: pincode = '', city = '', toName = '', countryGeoName = '' } = address;
    const { address: street, address2, postalAddress = '' } = address;
    const isUpdated = store.getState().pdp.pinCode !== '';
    const place: LocationDetails = {
      ...newLocationDetails(),
      catalogID: INDIA_CATALOG,
      pincode,
      deliveryLocation: city,
      cityName: city,
      city,
      name: toName,
      contactMechId: postalAddress,
      toName,
      countryGeoName,
      address: street,
      address2,
    };
    this.choose(() => {
      const places = savePlace(place);
      store.dispatch(PdpAction.setSelectedAddressPosition(index, postalAddress));
      this.reports.goesOn(countryGeoName, pincode, isUpdated);
      const chosen = { pincode, system_pincode: pincode, country: this.state.selectedCountry.countryName };
      location.locationSaved(
        this.reports.event(
          { ...chosen, is_saved_address_selected: true },
          { ...chosen, city, area: city, country: INDIA_CATALOG },
        ),
      );
      this.handBack.inIndia(place, places);
    });
  };

  readonly onPressLoginButton = (): void => {
    const { pageName } = this.asking;
    // Both stand on the home page, and after the login the shopper is to find the gate again.
    const isFromHome = pageName === Home || pageName === 'sameDay';
    store.dispatch(LoginAction.setToValue(1, isFromHome ? HomeSavedAddress : pageName));
    CleverTapTracker.userLoginJourney.loginClicked({ page_name: pageName, page_type: pageName });
    this.navigation.navigate('LoginScreen', { getSavedAddress: this.getSavedAddress, screenName: 'Gate' });
  };

  private readonly getSavedAddress = (): void => {
    void this.loadAddresses();
    // Above the gate stand one or two screens of the login.
    this.navigation.popTo('GateMainViewScreen', { paramsInfo: this.asking }, { merge: true });
  };

  // A place in India, from the entry for pincodes

  readonly hideAddresses = (): void => {
    this.sheet?.togglePincodeError(false);
    this.set({ showAddress: false });
  };
  readonly showAddresses = (): void => this.set({ showAddress: true });

  readonly onPincodeChosen = (place: LocationDetails): void => this.takePlaceInIndia(place, true);
  readonly onAreaChosen = (place: LocationDetails): void => this.takePlaceInIndia(place, false);

  private takePlaceInIndia(place: LocationDetails, isPincode: boolean): void {
    const isAsked = !this.isClosed && !isAbroad(this.state.selectedCountry);
    if (!isAsked) return;
    const placeInIndia = { ...place, catalogID: INDIA_CATALOG };
    this.choose(() => this.handBack.inIndia(placeInIndia, savePlace(placeInIndia), isPincode));
  }

  readonly onCleared = (): void => {
    if (forgetPlaceInIndia()) this.handBack.cleared();
  };

  // The country

  readonly onPressCountry = (): void => {
    Keyboard.dismiss();
    this.sheet?.togglePincodeError(false);
    this.sheets.open('countries');
  };

  /** Shows another country as soon as its cities are there; until then, and without any, the form stays as it is. */
  readonly setSelectedCountry = async (entry: CountryEntry): Promise<void> => {
    this.sheets.close('countries');
    this.reports.countryChosen(entry.countryName);
    const isLatest = this.takeTurn();
    const country = completeCountry(entry);
    const chosen = { selectedCountry: country, awaitedCountry: undefined, selectedCity: '', showList: true };
    if (!isAbroad(country)) return this.set(chosen);

    this.set({ awaitedCountry: country });
    const allCities = await this.findCities(country);
    if (!isLatest()) return;
    const [first, second] = allCities ?? [];
    if (first) this.set({ ...chosen, allCities });
    else {
      this.set({ awaitedCountry: undefined });
      if (allCities) this.tellNoCities(country);
      else this.errorMSgForLocation();
    }
    // There is nothing to choose from.
    if (first && !second) this.setCity(first);
  };

  /** For the country that the gate was opened with. */
  readonly loadCities = async (): Promise<void> => {
    const { selectedCountry } = this.state;
    const isLatest = this.takeTurn();
    this.set({ awaitedCountry: selectedCountry });
    const allCities = await this.findCities(selectedCountry);
    if (isLatest()) this.set({ allCities, awaitedCountry: undefined });
  };

  /** A gift does not go to every city of its country. */
  private isGiftsOwn({ catelogID }: GateCountry): boolean {
    return Boolean(this.asking.getCityForProductId) && catelogID === this.openersCountry;
  }

  private findCities(country: GateCountry): Promise<CityEntry[] | undefined> {
    return this.isGiftsOwn(country) ? loadCitiesForGift(this.asking.productId) : loadCities(country);
  }

  private tellNoCities({ countryName = '' }: GateCountry): void {
    showToast({ type: 'infoToast', text1: `We do not deliver in ${countryName} yet` });
  }

  // A city abroad

  readonly onChangeQuery = (selectedCity: string): void => this.set({ selectedCity, showList: true });

  readonly setCity = (city: CityEntry): void =>
    this.choose(() => {
      const country = this.state.selectedCountry;
      const name = cityName(city);
      const { catelogID, countryName = '', countryCategoryID = '', logo = '', countryId = '' } = country;
      const { locationDetailsList } = store.getState().pdp;
      const isOpenersCountry = catelogID === this.openersCountry;
      this.reportCity(city);
      // A gift on the page beneath does not follow abroad: it is loaded again, for its own place, when they come back.
      if (!isOpenersCountry) store.dispatch(PdpAction.leaveGift());
      savePlace({
        ...getSavedLocationDateDetails(locationDetailsList, catelogID),
        pincode: cityKey(city),
        cityName: name,
        deliveryLocation: name,
        countryId,
        countryName,
        countryCategoryID,
        logo,
        catalogID: catelogID,
      });
      if (isOpenersCountry) this.handBack.abroad();
      else this.leadToCountry(country);
    });

  private reportCity(city: CityEntry): void {
    const { catelogID, countryName } = this.state.selectedCountry;
    const isUpdated = catelogID === this.openersCountry;
    this.reports.goesOn(catelogID, cityKey(city), isUpdated, `${this.asking.pageName}:india`);
    this.reports.cityChosen(countryName, cityName(city));
  }

  private async leadToCountry({ catelogID, countryCategoryID, countryName }: GateCountry): Promise<void> {
    this.set({ isLeading: true });
    const lead = await findCountryPage({
      catalogId: catelogID,
      categoryId: countryCategoryID ?? '',
      geoId: countryName ?? '',
    });
    if (this.isClosed) return;
    this.set({ isLeading: false });
    this.sheet?.togglePlpGatePopUp(false);
    this.isLedAbroad = true;
    lead();
  }

  /** One tap too many must not leave the page beneath as well. */
  private choose(lead: () => void): void {
    if (this.isChosen) return;
    this.isChosen = true;
    lead();
  }

  // The sheet's button

  private takeTyped = (): boolean => false;
  readonly keepTyped = (takeTyped: () => boolean): void => {
    this.takeTyped = takeTyped;
  };

  /** Goes on with the pincode that was typed; without one only if the shop lets the shopper. */
  readonly goOn = (): void => {
    if (this.takeTyped()) return;
    if (this.sheet?.mendatory) {
      this.sheet.togglePincodeError(true);
      return;
    }
    const { catalogId = '', categoryName = '' } = this.asking;
    if (!isAskedInIndia(this.asking)) resetToHome();
    this.sheet?.togglePlpGatePopUp(false);
    this.reports.goesOn(catalogId, store.getState().pdp.pinCode, false, `plp:india:${categoryName}`);
  };
}
