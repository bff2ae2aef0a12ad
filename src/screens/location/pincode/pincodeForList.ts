/*
 * Carries out what follows from a pincode chosen for a list, or from a place searched for instead.
 * The screen's model leaves the screen first and then calls choose or help, so results travel
 * through the store, the opener's callbacks or a newly opened screen. A choice without isFrom and
 * a successful search both end in handBack, which either saves the place and opens the same-day
 * list or just tells the opener.
 */
import { AnalyticsTracker } from '@/analytics/facade';
import type { LocationDetails, PincodeEntry } from '@/base/location';
import { openScreen } from '@/base/navigation';
import type { PincodeForGifts } from '@/base/routes/loginAndPlace';
import { AppConstant } from '@/config/constants';
import store from '@/store/store';
import { getLocationDetails } from '@/utils/locations';
import { openSearchModal } from '@/utils/placesService';
import { sameDayListParams } from '@/utils/sameDayList';
import { forgetPlaceInIndia, savePlace } from '../savedPlaces';
import { locatePlace, tellNoPlace } from './locatePlace';
import type { PincodePurpose } from './pincodeForAddress';
import { pincodeAndArea } from './pincodes';

const { INDIA_CATALOG, SAME_DAY_DELIVERY } = AppConstant;

/** A pincode for a list of gifts. The search for a place ends after the screen has closed. */
export class PincodeForList implements PincodePurpose {
  private isPlaceForgotten = false;

  constructor(private readonly asking: PincodeForGifts) {}

  choose = (entry: PincodeEntry): void => {
    const { isFrom, refreshPlp, catalogId = INDIA_CATALOG } = this.asking;
    const { locationDetailsList } = store.getState().pdp;
    const place = getLocationDetails(locationDetailsList, catalogId, entry, pincodeAndArea(entry)[0]);
    // The home screen gets the bare entry and nothing is saved here; any other named opener gets
    // no call, only the saved place.
    if (isFrom === 'homeScreen') refreshPlp?.(entry);
    else if (isFrom) this.save(place);
    else this.handBack(place, 'gatePinCodeSelected');
  };

  help = async (): Promise<void> => {
    const { isFromGate, pageName = '' } = this.asking;
    if (isFromGate) AnalyticsTracker.gateDontKnowPinCodeClicked(pageName);
    const found = await openSearchModal();
    const place = found && (await locatePlace(found));
    if (place) this.handBack(place, 'gateDontKnowPinCodeSelected');
    else tellNoPlace();
  };

  clear = (): void => {
    // Forgetting must stand first: with the flag in front, a second clear would skip it. The flag
    // keeps an earlier true when the second clear finds nothing left.
    this.isPlaceForgotten = forgetPlaceInIndia() || this.isPlaceForgotten;
  };

  leave = (): void => {
    if (this.isPlaceForgotten) this.asking.onClearPinCode?.();
  };

  private save(place: LocationDetails) {
    return savePlace({ ...place, catalogID: INDIA_CATALOG });
  }

  private handBack(
    place: LocationDetails,
    event: 'gatePinCodeSelected' | 'gateDontKnowPinCodeSelected',
  ): void {
    const { isSameDayDelivery, sameDay, refreshPlp, isFromGate, pageName = '' } = this.asking;
    const { pincode: pinCode, deliveryLocation } = place;
    const choice = { pinCode, pinCodeObject: { [pinCode]: deliveryLocation } };
    // Kept in a const, the check still lets TypeScript know below that refreshPlp is there.
    const isListToldOfToday = isSameDayDelivery === 'Y' && refreshPlp !== undefined;
    if (isListToldOfToday || sameDay) {
      const places = this.save(place);
      if (isListToldOfToday) refreshPlp({ ...choice, productCategoryId: SAME_DAY_DELIVERY });
      openScreen('GiftListScreen', sameDayListParams(places));
    } else if (refreshPlp) {
      // On this path the place is not saved; the opener gets for example pinCode '560038' with {
      // 560038: 'Indiranagar' }.
      refreshPlp({ ...choice, isRefresh: false });
      if (isFromGate) AnalyticsTracker[event](pageName, { pincode: pinCode });
    }
  }
}
