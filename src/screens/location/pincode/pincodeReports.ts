/*
 * Turns the steps of the pincode entry into analytics events. The entry's model calls it just
 * before it tells the gate of a choice or a removal, and the gate's reports build the events from
 * two sets of fields. Product, country and saved place are read from the store at the time of the
 * call, so the order of calls matters. The one thing remembered between calls is whether the field
 * was cleared.
 */
import { location } from '@/analytics/engagement/browsing';
import { validations } from '@/analytics/engagement/shopper';
import type { LocationDetails } from '@/base/location';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { system } from '@/platform/system';
import store from '@/store/store';
import { getCountryDetails } from '@/utils/locations';
import type { GateReports } from '../gate/gateReports';

const { INDIA_CATALOG, PDP, dontKnowPincode, Location_Field } = AppConstant;

/**
 * Falls back to the catalogue's id when the country has no name.
 */
const india = (): string => getCountryDetails(INDIA_CATALOG).countryName || INDIA_CATALOG;

/** What the entry for pincodes tells analytics. */
export class PincodeReports {
  /** The shopper has cleared the field before the choice. */
  private isCleared = false;

  constructor(
    private readonly gate: GateReports,
    private readonly asking: ParamsInfo,
  ) {}

  pincodeChosen = ({ pincode, cityName }: LocationDetails): void => {
    const country = india();
    const chosen = { pincode, system_pincode: pincode };
    const ofPage = { ...chosen, country, platform: system };
    this.gate.goesOn(INDIA_CATALOG, pincode, this.isCleared);
    location.locationPincodeSelected(this.gate.event(ofPage, chosen));
    location.locationSaved(
      this.gate.event(
        { ...ofPage, is_saved_address_selected: false },
        { ...chosen, city: cityName, area: cityName, country },
      ),
    );
  };

  /**
   * The area is the name the shopper picked, which may be narrower than the city: Indiranagar,
   * say, in Bengaluru.
   */
  areaChosen = ({ pincode, cityName }: LocationDetails, area: string): void => {
    const country = india();
    const chosen = { area, system_pincode: pincode };
    const ofPage = { ...chosen, platform: system };
    location.locationAreaSelected(this.gate.event(ofPage, chosen));
    location.locationSaved(
      this.gate.event(
        { ...ofPage, is_saved_address_selected: false, country },
        { ...chosen, pincode, city: cityName, country },
      ),
    );
  };

  searchOpened = (): void => {
    const { pageName, adobePdpTacking } = this.asking;
    location.locationDontKnowpincodeClicked(this.gate.event({}, { country: india() }));
    if (pageName === PDP) adobePdpTacking?.('pdp:pincode', dontKnowPincode);
  };

  /** Before the place is forgotten. */
  cleared = (removed_location: string): void => {
    // With no place in force, pincode and city are undefined and the event is still sent.
    const { pincode, cityName } = store.getState().pdp.locationDetails ?? {};
    const removed = { removed_location, country: india() };
    // Never reset, so a pincode chosen later is reported as following a clear, even if only typed
    // digits were removed.
    this.isCleared = true;
    location.locationRemoved(
      this.gate.event(removed, { ...removed, system_pincode: pincode, city: cityName }),
    );
  };

  /**
   * Handed to setTimeout as a bare function, so it has to stay an arrow function to keep its this.
   */
  faultShown = (): void => {
    const page = this.asking.pageName.toUpperCase();
    // String is the app's table of texts here and hides the JavaScript global in this module.
    validations.validationViewed({
      page_name: page,
      page_type: page,
      validation_text: String.Please_enter_valid_delivery_pincode,
      validation_for: Location_Field,
      sku_id: store.getState().pdp.productDetails?.skuCode,
    });
  };
}
