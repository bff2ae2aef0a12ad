import type { ClassicCity, PincodeEntry } from '@/base/location';
import { asList, asText } from '@/base/records';
import type { ScreenNavigation } from '@/components/useScreen';
import { String } from '@/config/texts';
import { getCityOnPincode } from '@/network/operations/places';
import { showNotice } from '@/platform/alert';
import { locatePlace } from '@/screens/location/pincode/locatePlace';
import { openSearchModal } from '@/utils/placesService';
import type { AddressForm } from './addressForm';

export const NO_CITY = '_NA_';
/** Spelt so; the city screen knows it. */
const CHOOSE_CITY = "Reciepient's City";

/** The city of a digital gift's receiver, or the invitation to choose one. */
export const locationName = (city: string): string =>
  ['', 'NA', NO_CITY].includes(city) ? CHOOSE_CITY : city;

/** Pincode and city, where the form lets them be chosen. */
export class DeliveryPlace {
  /** The name that came with the pincode. */
  private areaName = '';
  /** "+ 91 IND" */
  private PickerValueHolder: string;

  constructor(
    private readonly form: AddressForm,
    private readonly navigation: ScreenNavigation,
    private readonly cover: <Result>(work: Promise<Result>) => Promise<Result>,
  ) {
    const { countryCode, countryGeoId } = form.values;
    this.PickerValueHolder = `+ ${countryCode} ${countryGeoId}`;
  }

  readonly choosePincode = (): void =>
    this.navigation.push('PinSelectionScreen', {
      from: 'deliveryLocationScreen',
      savePincodeAndLocation: (entry: PincodeEntry) => {
        const [pincode, areaName] = Object.entries(entry).at(-1) ?? [];
        if (pincode) this.takePincode(pincode, areaName);
      },
      openSearchModal: this.searchPlace,
    });

  private readonly searchPlace = async (): Promise<void> => {
    const found = await openSearchModal();
    const place = found && (await this.cover(locatePlace(found)));
    if (place) await this.takePincode(place.pincode, place.deliveryLocation);
    else showNotice(`${String.Cant_fetch_the_location_Please_try_again}.`);
  };

  private takePincode(pincode: string, areaName = ''): Promise<void> {
    this.areaName = areaName;
    // The city of the last pincode must not go with this one.
    this.form.set({ pincode, city: '' });
    return this.cover(this.findCity());
  }

  private async findCity(): Promise<void> {
    const { pincode } = this.form.values;
    const [city] = asList((await getCityOnPincode({ pincode })).data);
    if (asText(city) && pincode === this.form.values.pincode) this.form.set({ city: asText(city) });
  }

  /** Makes sure that there is a city; without one the pincode is none that gifts can go to. */
  async completeCity(): Promise<boolean> {
    if (!this.form.values.city) await this.findCity();
    if (!this.form.values.city) this.form.set({ city: this.areaName });
    if (this.form.values.city) return true;
    this.form.refuse('pincode', 'Please enter valid pincode');
    return false;
  }

  /** For a digital gift. Another country has other numbers. */
  readonly chooseCity = (): void => {
    const { city, countryGeoId } = this.form.values;
    this.navigation.navigate('Intl_City', {
      screenName: 'Address',
      params: { locationName: locationName(city), countryGeoId, PickerValueHolder: this.PickerValueHolder },
      locationDetails: ({ CITY_NAME }: ClassicCity, country) => {
        this.PickerValueHolder = country.PickerValueHolder;
        const code = country.PickerValueHolder.split(' ')[1] ?? '';
        const { values } = this.form;
        this.form.set({
          city: CITY_NAME || values.city,
          countryGeoId: country.countryGeoId,
          countryCode: code,
          altCountryCode: code,
          phone: code === values.countryCode ? values.phone : '',
        });
      },
    });
  };
}
