import { createStore } from 'zustand/vanilla';
import { latestOnly } from '@/base/latestOnly';
import { asRecord, asRecords, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { getAddressSelection, getAddressSelectionDetails } from '@/network/operations/addresses';
import { fetchDocument } from '@/network/operations/content';
import type { PlaceSuggestion } from '@/utils/placesService';
import type { AddressForm } from './addressForm';

const { APP_GROCERY_VENDOR_DETAILS } = AppConstant;
const FEWEST_LETTERS = 3;

interface StreetLookupState {
  /** The addresses found for what is being typed. */
  allAddress: PlaceSuggestion[];
  showLoader: boolean;
}

const NOTHING: StreetLookupState = { allAddress: [], showLoader: false };

/** The outside service that knows the streets of some countries. */
export class StreetLookup {
  readonly store = createStore<StreetLookupState>(() => NOTHING);
  /** How many of the found addresses were taken, and how much had been typed for the last one. */
  numOfTaps = 0;
  numOfCharacters = 0;
  private readonly takeTurn = latestOnly();
  private service = { apiurl: '', authenticationkey: '', countryName: '' };
  private hasFound = false;

  constructor(
    private readonly form: AddressForm,
    /** Called when addresses are found for the first time. */
    private readonly onFirstFound: () => void,
  ) {}

  async prepare(countryGeoId: string): Promise<void> {
    const service = asRecord(await fetchDocument(APP_GROCERY_VENDOR_DETAILS));
    this.service = {
      apiurl: asText(service.apiurl),
      authenticationkey: asText(service.authenticationkey),
      countryName: asText(asRecord(service.countryNames)[countryGeoId]),
    };
  }

  async search(street: string): Promise<void> {
    const { apiurl, authenticationkey, countryName } = this.service;
    if (!apiurl || street.trim().length < FEWEST_LETTERS) {
      this.close();
      return;
    }
    const isLatest = this.takeTurn();
    this.store.setState({ showLoader: true });
    const [city] = this.form.values.city.split(',', 1);
    const searchText = [street, city, countryName].join('|');
    const found = asRecords(await getAddressSelection(apiurl, authenticationkey, { searchText }));
    if (!isLatest()) return;
    const allAddress = found.map(({ id, address }) => ({
      placePrediction: { placeId: asText(id), text: { text: asText(address) } },
    }));
    this.store.setState({ allAddress, showLoader: false });
    if (!found.length || this.hasFound) return;
    this.hasFound = true;
    this.onFirstFound();
  }

  readonly close = (): void => {
    this.takeTurn();
    this.store.setState(NOTHING);
  };

  /** Fills in all that the service knows of an address. What it does not answer stays as it was typed. */
  async choose({ placePrediction }: PlaceSuggestion): Promise<void> {
    const { values } = this.form;
    const addressId = placePrediction?.placeId ?? '';
    this.numOfTaps += 1;
    this.numOfCharacters = values.address1.length;
    this.close();
    const { apiurl, authenticationkey } = this.service;
    const details = await getAddressSelectionDetails(apiurl, authenticationkey, { addressId });
    const { streetName, additionalAddress, houseNo, plz } = details;
    if (![streetName, additionalAddress, houseNo, plz].some(asText)) return;
    this.form.set({
      addressId,
      address1: asText(streetName),
      isAddressEditable: !asText(streetName),
      address2: asText(additionalAddress) || values.address2,
      address3: asText(houseNo) || values.address3,
      pincode: asText(plz) || values.pincode,
      isPinEditable: values.isPinEditable && !asText(plz),
    });
  }

  /** Takes the chosen address back, for another one. */
  readonly clear = (): void =>
    this.form.set({
      address1: '',
      address2: '',
      address3: '',
      pincode: '',
      addressId: '',
      isPinEditable: true,
    });
}
