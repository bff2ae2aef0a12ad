import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { LocationDetails, LocationDetailsList } from '@/base/location';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { fetchDocument } from '@/network/operations/content';
import { ServiceApi } from '@/network/serviceApi';
import { PdpAction } from '@/store/pdp/pdpAction';
import type { PdpState } from '@/store/pdp/state';
import store from '@/store/store';
import { getSavedLocationDateDetails } from '@/utils/locations';
import { isInternationalProduct } from '@/utils/productKinds';
import type { PdpPage } from './pdpPage';

const { INDIA_CATALOG, PDP } = AppConstant;

/** The country of the gift, with the place in it that is saved. */
const countryOf = ({
  productDetails: gift,
  locationDetailsList,
}: PdpState): ParamsInfo['selectedCountry'] => {
  const { catalogId = INDIA_CATALOG, countryGeoId } = gift ?? {};
  return catalogId === INDIA_CATALOG
    ? { ...getSavedLocationDateDetails(locationDetailsList, INDIA_CATALOG), countryName: 'India' }
    : { countryName: catalogId, countryId: countryGeoId, catelogID: catalogId };
};

/** What the shopper typed, when gifts for it go by another pincode; else "". */
export const typedPincode = ({ pinCode }: PdpState): string => {
  const { typed, usedInstead } = runValues.userInputPincode;
  return pinCode === usedInstead ? typed : '';
};

/** Where the gift goes. */
export class GiftPlace {
  /** Pincodes that nobody serves, each with the one nearby that stands in for it. */
  private standIns: LooseRecord = {};

  constructor(private readonly page: PdpPage) {}

  /** Runs when the page loads. */
  load = async (): Promise<void> => {
    const standIns = await fetchDocument(ServiceApi.pincodeMapping, 'unAvailablePincodeList');
    if (standIns) this.standIns = asRecord(standIns);
  };

  /** Opens the gate, in which the shopper says where the gift goes. */
  onClickGate = (): void => {
    const { pdp } = store.getState();
    const { productDetails: gift, productDetailsMain, locationDetails, pinCode, isNoDateAvailable } = pdp;
    const { navigation, reports } = this.page;
    const facts = { ...reports.commonData(), is_product_available: !isNoDateAvailable };
    navigation.navigate('GateMainViewScreen', {
      paramsInfo: {
        pageName: PDP,
        selectedCountry: countryOf(pdp),
        selectedCity: '',
        selectedCountryLogo: locationDetails?.logo ?? '',
        catalogId: gift?.catalogId,
        getCityForProductId: isInternationalProduct(productDetailsMain),
        productId: gift?.productId ?? '',
        saveCityAndGetDateDetails: this.saveCityAndGetDateDetails,
        adobePdpTacking: reports.adobePdpTacking,
        mandatory: true,
        extraDataForCT: facts,
      },
    });
    CleverTapTracker.location.locationClicked({
      ...facts,
      is_location_available: pinCode !== '',
      sku_id: gift?.skuCode,
    });
  };

  /** Whether the place is known, or none is needed. If not, a sheet asks for it, and what was tapped waits. */
  isPincodeSelected = (): boolean => {
    const { locationDetails, productDetails } = store.getState().pdp;
    const isKnown =
      Boolean(locationDetails?.pincode) || productDetails?.productTypeId === AppConstant.DIGITAL_GOOD;
    if (!isKnown) this.page.sheets.open('placeFirst');
    return isKnown;
  };

  /** The button of that sheet. */
  onPressDeliveryLocation = (): void => {
    this.page.sheets.close('placeFirst');
    this.onClickGate();
  };

  /** The gate has put a place in India in force, and its days are on their way. */
  private saveCityAndGetDateDetails = (place: LocationDetails, places: LocationDetailsList): void => {
    const { sheets } = this.page;
    if (sheets.opened) sheets.close(sheets.opened.name);
    const { productDetailsMain: gift } = store.getState().pdp;
    if (isInternationalProduct(gift)) {
      this.stayAbroad(gift?.catalogId ?? '', places);
      return;
    }
    const pincode = asText(this.standIns[place.pincode]);
    runValues.userInputPincode = { typed: pincode && place.pincode, usedInstead: pincode };
    if (pincode) store.dispatch(PdpAction.getDateAndShippingDetails({ ...place, pincode }));
  };

  /** A gift abroad cannot come to India: it keeps the city that it had. */
  private stayAbroad(catalogId: string, places: LocationDetailsList): void {
    const city = getSavedLocationDateDetails(places, catalogId);
    store.dispatch(PdpAction.setCity(city, places, catalogId, this.page.state.getState().param.productId));
  }
}
