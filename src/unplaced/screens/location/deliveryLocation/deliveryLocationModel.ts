/*
 * Holds the state of a sheet that finds out where a gift goes, and passes the answer on. Pincode,
 * address, position and search all end in sendThere, which stores the place under the Indian
 * catalogue and tells the product page. A city abroad is first kept in selectedCountry and, on
 * saving, goes to the store and opens that country's gift list instead. The sub-views get the
 * model's own methods as callbacks, so their choices come back here.
 */
import { AnalyticsTracker } from '@/analytics/facade';
import {
  type AddressRecord,
  type CityEntry,
  type CountryChoice,
  type LocationDetails,
  type LocationDetailsList,
  newLocationDetails,
  type PincodeEntry,
} from '@/base/location';
import type { CityForGate, PincodeForAddress } from '@/base/routes/loginAndPlace';
import { type CountryEntry, runValues } from '@/base/runValues';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { cityKey, cityName } from '@/screens/location/gate/cities';
import { locatePlace, tellNoPlace } from '@/screens/location/pincode/locatePlace';
import { pincodeAndArea } from '@/screens/location/pincode/pincodes';
import { savePlace } from '@/screens/location/savedPlaces';
import { ScreenModel } from '@/screens/screenModel';
import { LoaderAction } from '@/store/loader';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { watchStore } from '@/store/watchStore';
import { getCurrentLocation } from '@/unplaced/utils/currentLocation';
import { loadCountries } from '@/utils/countries';
import { getLocationDefaultName } from '@/utils/locationNames';
import { getAndUpdateSelectedLocation } from '@/utils/locations';
import { openSearchModal, type PlaceDetails } from '@/utils/placesService';
import { isInternationalProduct } from '@/utils/productKinds';

const { INDIA_CATALOG, INDIA_FLAG, dontKnowPincode } = AppConstant;

/** What the sheet is given by the product page that it lies over. */
export interface DeliveryLocationProps {
  /** Closes the sheet. */
  handleClose: () => void;
  /**
   * Called with false once a pincode has been picked from the list.
   */
  handleGatePopUp: (isShown: boolean) => void;
  /** Called with a place in India once it is stored. */
  saveCityAndGetDateDetails: (place: LocationDetails, places: LocationDetailsList) => void;
  /**
   * Gets a page name and an action, such as 'pdp:pincode' when the place search is opened.
   */
  adobePdpTacking: (page: string, action: string) => void;
}

/** What the sheet shows, with what the screen of that name is opened with. */
type SheetView =
  | { name: 'main' }
  | { name: 'pincode'; opening: PincodeForAddress }
  | { name: 'city'; opening: CityForGate }
  | { name: 'country'; chosen: string };

/**
 * The view and the choice of country are separate, so changing the view keeps the country and its
 * city.
 */
interface DeliveryLocationState {
  view: SheetView;
  /** With the city chosen in it. */
  selectedCountry: CountryChoice;
  /** The country has its city: the shopper can go on. */
  isButtonEnabled: boolean;
}

/**
 * The choice until the gift's own country is found or the shopper picks another.
 */
const INDIA: CountryChoice = { countryName: 'India', catelogID: INDIA_CATALOG, logo: INDIA_FLAG };

/** Asks on the product page where the gift goes: in India by pincode, saved address or position, abroad by city. */
export class DeliveryLocationModel extends ScreenModel<DeliveryLocationState> {
  /**
   * Turns true once and stays so; from then on product changes no longer touch the chosen country.
   */
  private isGiftsCountryKnown = false;

  constructor(
    private readonly page: DeliveryLocationProps,
    navigation: ScreenNavigation,
  ) {
    super({ view: { name: 'main' }, selectedCountry: INDIA, isButtonEnabled: false }, navigation);
  }

  protected override async onOpen(): Promise<void> {
    // Watches before the countries are loaded, so that a gift arriving during or after the wait is
    // noticed. The watch ends with the sheet.
    this.untilClosed(watchStore(({ pdp }) => pdp.productDetails?.countryGeoId, this.takeGiftsCountry));
    await loadCountries();
    // A geo id that came during the wait found no countries to match, so it is tried again now.
    this.takeGiftsCountry(store.getState().pdp.productDetails?.countryGeoId);
  }

  /** The gift and the countries come in either order. */
  private readonly takeGiftsCountry = (countryGeoId?: string): void => {
    if (this.isGiftsCountryKnown) return;
    // Without a loaded list or a match this is undefined; the flag below then stays false and a
    // later call can still succeed.
    const selectedCountry = runValues.countryList?.find(({ countryId }) => countryId === countryGeoId);
    if (!selectedCountry) return;
    this.isGiftsCountryKnown = true;
    this.set({ selectedCountry });
  };

  // A place in India

  readonly openSearchModal = async (): Promise<void> => {
    this.page.adobePdpTacking('pdp:pincode', dontKnowPincode);
    const place = await openSearchModal();
    // The sheet closes whether or not a place was found; for null, saveCityDetails then tells the
    // shopper.
    this.page.handleClose();
    await this.saveCityDetails(place);
  };

  /**
   * Unlike the search, this leaves the sheet open.
   */
  readonly getCurrentLocation = async (): Promise<void> => this.saveCityDetails(await getCurrentLocation());

  /** Without a pincode a place is none that gifts go to. */
  private async saveCityDetails(details: PlaceDetails | null): Promise<void> {
    // Nothing is stored here, so the place chosen earlier stays in force.
    if (!details) return tellNoPlace();
    store.dispatch(LoaderAction.showLoader(true));
    const place = await locatePlace(details);
    store.dispatch(LoaderAction.showLoader(false));
    // When locatePlace finds nothing usable, the product page is not told of any place.
    if (place) this.sendThere(place);
  }

  readonly onAddressSelect = (address: AddressRecord): void => {
    // The defaults replace missing fields, so the stored place has empty strings rather than
    // undefined.
    const { postalcode = '', city = '', toName = '', contactMechId = '' } = address;
    this.page.handleClose();
    // The sheet is closed by now, but without a loaded product the address is not stored.
    if (!store.getState().pdp.productDetailsMain) return;
    this.sendThere({
      ...newLocationDetails(),
      pincode: postalcode,
      deliveryLocation: city,
      cityName: city,
      city,
      name: toName,
      contactMechId,
    });
  };

  private sendThere(place: LocationDetails): void {
    // Sets the catalogue here for every caller, so a place from the search, an address or a
    // pincode lands under the same key. savePlace runs first, as an argument, and its list of
    // places goes to the page with the new place.
    const placeInIndia = { ...place, catalogID: INDIA_CATALOG };
    this.page.saveCityAndGetDateDetails(placeInIndia, savePlace(placeInIndia));
  }

  // The views of the sheet

  readonly navigateToPincodeToScreen = (): void => {
    // Read when the view is opened: the pincode view gets a snapshot that later store changes do
    // not alter.
    const { pinCode, delivery_location_name, delivery_city, productDetailsMain } = store.getState().pdp;
    const deliveryPinCode = getLocationDefaultName(
      delivery_location_name,
      isInternationalProduct(productDetailsMain),
      String.select_delivery_location,
      delivery_city,
    );
    const { handleClose, adobePdpTacking } = this.page;
    // Can be taken off the instance because it is an arrow function property and keeps its this;
    // an ordinary method would lose it.
    const { savePincodeAndLocation } = this;
    const opening: PincodeForAddress = {
      from: 'deliveryLocationScreen',
      savePincodeAndLocation,
      openSearchModal: this.openSearchModal,
      handleClose,
      adobePdpTacking,
      deliveryPinCode,
      isPinCodeAvailable: pinCode !== '',
    };
    this.set({ view: { name: 'pincode', opening } });
  };

  readonly onPressCity = (): void => {
    // The city chosen before, if there is one, becomes the query that the city view opens with.
    const { countryId, cityName: query } = this.state.selectedCountry;
    const { selectedCity, onClearCity } = this;
    const opening: CityForGate = {
      screenName: 'GATE',
      fromR2: true,
      countryId,
      query,
      selectedCity,
      onClearCity,
    };
    this.set({ view: { name: 'city', opening } });
  };

  /**
   * Marks the current country by its catalogue id, or none with an empty string if it has no id.
   */
  readonly onPressCountry = (): void =>
    this.set({ view: { name: 'country', chosen: this.state.selectedCountry.catelogID ?? '' } });

  // A place abroad

  readonly selectedCountry = (selectedCountry: CountryEntry): void => {
    // Replaces the whole choice, so a city picked for the previous country is not carried over,
    // and the button waits for a new city.
    this.set({ selectedCountry, isButtonEnabled: false });
    AnalyticsTracker.gateCountrySelected('home', { country: selectedCountry.countryName });
  };

  readonly selectedCity = (city: CityEntry): void => {
    const { selectedCountry } = this.state;
    // The city's key takes the place of a pincode: London becomes cityName 'London' with pincode
    // 'LON'.
    const place = { cityName: cityName(city), pincode: cityKey(city) };
    // Merges into the country instead of replacing it, since saving needs the country's ids as
    // well as the city.
    this.set({ selectedCountry: { ...selectedCountry, ...place }, isButtonEnabled: true });
    AnalyticsTracker.gateCitySelected('home', { country: selectedCountry.countryName, city: place.cityName });
  };

  /**
   * Empties both fields that selectedCity fills and keeps the country, so the shopper can choose
   * another city in it.
   */
  readonly onClearCity = (): void =>
    this.set({
      selectedCountry: { ...this.state.selectedCountry, cityName: '', pincode: '' },
      isButtonEnabled: false,
    });

  /** In India the gift goes to the pincode of the row; abroad the chosen city leads to the gifts of its country. */
  readonly savePincodeAndLocation = (entry?: PincodeEntry): void => {
    // Closes the sheet in every case. With neither a row nor a country other than India, that is
    // all that happens.
    this.page.handleClose();
    const { selectedCountry } = this.state;
    if (entry) {
      // A row such as { 560038: 'Indiranagar' } gives the pincode '560038' and the area
      // 'Indiranagar', which serves as both delivery location and city name.
      const [pincode, area] = pincodeAndArea(entry);
      this.sendThere({ ...newLocationDetails(), pincode, deliveryLocation: area, cityName: area });
      this.set({ view: { name: 'main' } });
      this.page.handleGatePopUp(false);
    } else if (selectedCountry.catelogID !== INDIA_CATALOG) this.leadToCountry(selectedCountry);
  };

  private leadToCountry(country: CountryChoice): void {
    const saved = getAndUpdateSelectedLocation(true, store.getState().pdp.locationDetailsList, country);
    // Without a saved place there is no category to open, so neither the store nor the navigation
    // is touched.
    if (!saved) return;
    const { locationDetails: place, locationDetailsList: places } = saved;
    const { catalogID: catalogId, countryCategoryID: productCategoryId } = place;
    // Dispatched before the push, so the gift list opens with the new place already in the store.
    // The product page's callback is not used on this path.
    store.dispatch(PdpAction.setCity(place, places, catalogId));
    this.navigation.push('GiftListScreen', { productCategoryId, catalogId, isFromGate: true });
  }
}
