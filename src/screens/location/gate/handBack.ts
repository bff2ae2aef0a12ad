import type { LocationDetails, LocationDetailsList } from '@/base/location';
import { resetToHome } from '@/base/navigation';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import { runValues } from '@/base/runValues';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { sameDayListParams } from '@/utils/sameDayList';

const { INDIA_CATALOG, Home, PLP, PDP } = AppConstant;

/** Hides the sheet over the list; with a pincode the list shows what there is for it. */
export type CloseSheet = (isShown: false, pinCode?: string) => void;

/**
 * Whether the page beneath shows gifts of India. The country that the shopper looked at last may be another one: they
 * can come back from its gifts to this page.
 */
export const isAskedInIndia = ({ catalogId }: ParamsInfo): boolean =>
  (catalogId || INDIA_CATALOG).toLowerCase() === INDIA_CATALOG;

/** Gives the page back to who has asked for the place. By then the place is in force: they only have to look again. */
export class HandBack {
  constructor(
    private readonly asking: ParamsInfo,
    private readonly navigation: ScreenNavigation,
    private readonly closeSheet?: CloseSheet,
  ) {}

  /** After a pincode, an area or a saved address. A page with gifts of another country has no use for any of them. */
  inIndia = (place: LocationDetails, places: LocationDetailsList, isPincode = false): void => {
    const { pageName } = this.asking;
    const { pincode } = place;
    if (pageName === 'sameDay') this.navigation.replace('GiftListScreen', sameDayListParams(places));
    else if (!isAskedInIndia(this.asking) || (pageName === Home && isPincode)) this.startAtHome();
    else if (this.closeSheet) this.closeSheet(false, pincode);
    else {
      if (pageName === PDP) this.asking.saveCityAndGetDateDetails?.(place, places);
      else if (pageName === PLP && isPincode) this.tellList({ pinCode: pincode, countryChanged: false });
      else if (pageName === PLP) this.asking.handleLocation?.(true, pincode);
      this.navigation.goBack();
    }
  };

  /** The gate stays open. */
  cleared = (): void => {
    if (isAskedInIndia(this.asking)) this.tellList({ pinCode: '' });
  };

  /** After a city of the country whose gifts the page shows. */
  abroad = (): void => {
    this.asking.backToPlp?.({ isRefresh: true, intl: true, countryChanged: false });
    if (this.closeSheet) this.closeSheet(false);
    else this.navigation.goBack();
  };

  private tellList(change: { pinCode: string; countryChanged?: boolean }): void {
    this.asking.backToPlp?.({ isRefresh: true, intl: false, ...change });
  }

  private startAtHome(): void {
    runValues.isSameSession = true;
    resetToHome();
  }
}
