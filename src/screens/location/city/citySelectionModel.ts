/*
 * Holds the state of the city search and decides where a chosen city goes. load fetches the full
 * list from one of three sources, depending on who asks; matchesOf then narrows it by the typed
 * text, so typing asks the server for nothing. choose leaves the page and hands the city to the
 * address form or the gate, or saves it in the store as the place of a gift. A new country empties
 * the text and loads again, and a reply that a later load has overtaken is dropped.
 */
import { latestOnly } from '@/base/latestOnly';
import type { CityEntry, ClassicCity } from '@/base/location';
import { asRecords, asText } from '@/base/records';
import type { IntlCityParams } from '@/base/routes/loginAndPlace';
import { isSuccess } from '@/base/serverResponse';
import type { ScreenNavigation } from '@/components/useScreen';
import { String } from '@/config/texts';
import { getCitySelectionForDigital } from '@/network/operations/places';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { getAndUpdateSelectedLocation, getCountryDetails } from '@/utils/locations';
import { ScreenModel } from '../../screenModel';
import { type Found, isList } from '../found';
import { cityKey, cityName, findCities, loadCities, loadCitiesForGift } from '../gate/cities';

/** The form's text while it has no city; spelt so. */
const NO_CITY = "Reciepient's City";

interface Country {
  /** With the dialling code as its second word. */
  PickerValueHolder: string;
  /**
   * The cities of an address are loaded by this id.
   */
  countryGeoId: string;
}

interface CitySelectionState {
  text: string;
  /** The text is the city chosen before: the shopper can keep it, or type another one. */
  isPrefilled: boolean;
  /**
   * The whole list as loaded, not the matches.
   */
  cities: Found<CityEntry>;
  /** For an address. */
  country: Country;
}

/**
 * Begins with the query, if there is one, and with India. An address that already has a city
 * brings its own country along, so that 'London' with 'GBR' is looked up among British cities.
 */
const newState = (asking: IntlCityParams): CitySelectionState => {
  const state: CitySelectionState = {
    text: asking.query ?? '',
    isPrefilled: false,
    cities: 'searching',
    country: { PickerValueHolder: '+ 91 India', countryGeoId: 'IND' },
  };
  if (asking.screenName !== 'Address') return state;
  const { locationName, PickerValueHolder, countryGeoId } = asking.params;
  // The form passes its label as the city while it has none. Without this check the label would be
  // prefilled as a city.
  if (!locationName || locationName === NO_CITY) return state;
  return { ...state, text: locationName, isPrefilled: true, country: { PickerValueHolder, countryGeoId } };
};

/**
 * Gives the cities the same two keys as the other lists, so that cityName and findCities can read
 * them. An unsuccessful reply becomes undefined, which load turns into 'failed'; an empty list
 * stays a list.
 */
const loadCitiesForAddress = async (countryGeoId: string): Promise<CityEntry[] | undefined> => {
  const reply = await getCitySelectionForDigital({ countryGeoId });
  if (!isSuccess(reply)) return undefined;
  return asRecords(reply.data).map(({ cityGeoId, cityName: name }) => ({
    CITY_KEY: asText(cityGeoId),
    CITY_NAME: asText(name),
  }));
};

/** The first cities that begin like the text; none before the shopper has changed it. */
export const matchesOf = ({ cities, text, isPrefilled }: CitySelectionState): Found<CityEntry> => {
  // 'searching' and 'failed' pass through unchanged, for the page to show.
  if (!isList(cities)) return cities;
  // findCities gets a copy, because the list in the state is readonly.
  return text && !isPrefilled ? findCities([...cities], text) : undefined;
};

/** Finds a city by its first letters. */
export class CitySelectionModel extends ScreenModel<CitySelectionState> {
  /**
   * Shared by all loads of this page: each takes a turn, and only the last one taken may write its
   * cities.
   */
  private readonly takeTurn = latestOnly();

  constructor(
    readonly asking: IntlCityParams,
    navigation: ScreenNavigation,
  ) {
    super(newState(asking), navigation);
  }

  protected override onOpen(): void {
    this.load();
  }

  /**
   * Also the retry of the page. The turn is taken before the wait and checked after it: if GBR is
   * asked first and ARE second, a late GBR reply ends here without touching the state.
   */
  readonly load = async (): Promise<void> => {
    const isLatest = this.takeTurn();
    this.set({ cities: 'searching' });
    const cities = (await this.findCities()) ?? 'failed';
    if (!isLatest()) return;
    this.set({ cities });
    // Must come after the cities are set, since it looks at them in the state.
    this.showFormerCity();
  };

  private findCities(): Promise<CityEntry[] | undefined> {
    const { asking } = this;
    if (asking.screenName === 'Address') return loadCitiesForAddress(this.state.country.countryGeoId);
    return asking.fromR2 ? loadCities({ countryId: asking.countryId }) : loadCitiesForGift(asking.productId);
  }

  /** The city that the gift goes to so far, once there are others. */
  private showFormerCity(): void {
    const { asking } = this;
    // An address got its city in newState, and a text that is already there, typed or from the
    // query, is not overwritten.
    if (asking.screenName === 'Address' || asking.fromR2 || this.state.text) return;
    const city = asking.deliveryPinCode;
    const hasCities = isList(this.state.cities) && this.state.cities.length > 0;
    // The pin code can hold the field's placeholder text instead of a city; that does not count.
    if (hasCities && city && city !== String.enter_city) this.set({ text: city, isPrefilled: true });
  }

  /**
   * Any typing ends the prefilled state, and with that the matches begin.
   */
  readonly type = (text: string): void => this.set({ text, isPrefilled: false });

  readonly clear = (): void => {
    this.asking.onClearCity?.();
    this.type('');
  };

  /**
   * Sets one half of the country and keeps the other; setCountry does the reverse. The picker may
   * call them in either order.
   */
  readonly setCountryName = (PickerValueHolder: string): void =>
    this.set({ country: { ...this.state.country, PickerValueHolder } });

  readonly setCountry = (countryGeoId: string): void => {
    this.set({ country: { ...this.state.country, countryGeoId } });
    // The old text belongs to a city of the country just left.
    this.type('');
    // Sets 'searching' before its first wait, so the former country's cities cannot be matched
    // meanwhile.
    this.load();
  };

  readonly choose = (city: CityEntry): void => {
    // A second tap while the page goes away must not close the one beneath.
    if (!this.navigation.isFocused()) return;
    const { asking } = this;
    this.leave();
    if (asking.screenName === 'Address') asking.locationDetails(city as ClassicCity, this.state.country);
    else if (asking.screenName === 'GATE') asking.selectedCity(city);
    else this.save(asking.catalogId, city);
  };

  /**
   * Merges the city into the details of the gift's country and puts the result in the store. When
   * no updated location comes back, the store stays as it was.
   */
  private save(catelogID: string, city: CityEntry): void {
    const { locationDetailsList } = store.getState().pdp;
    const place = {
      ...getCountryDetails(catelogID),
      catelogID,
      pincode: cityKey(city),
      cityName: cityName(city),
    };
    const saved = getAndUpdateSelectedLocation(true, locationDetailsList, place);
    if (saved) store.dispatch(PdpAction.setCity(saved.locationDetails, saved.locationDetailsList, catelogID));
  }
}
