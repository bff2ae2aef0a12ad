import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { parseJson } from '@/base/json';
import { asRecord, asRecords, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { fetchR2StaticDate } from '@/network/operations/content';
import { ServiceApiForR2 } from '@/network/serviceApi';
import { system } from '@/platform/system';
import { type AddedProduct, CartCountAction } from '@/store/cartCount';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { AppUpdateUtils } from '@/utils/appUpdate';
import { loadCountries } from '@/utils/countries';
import { openedCatalogue } from './giftListState';
import type { GateSheetConfig, GiftListParams } from './records';

const { INDIA_CATALOG, LANTERN, isAddedCartProductIds } = AppConstant;

/** Notes which country the shopper looks at. */
export const noteCountry = (catalogId: string): void => {
  const country = catalogId || INDIA_CATALOG;
  store.dispatch(PdpAction.setSelectedCountry(country, `${country.toLowerCase()}/gifts-lp-hm`));
};

/** The catalogue of a list that was opened by the address of its category. */
export const findCatalogue = async (params: GiftListParams): Promise<string> => {
  const countries = loadCountries();
  if (!params.catalogId && params.categoryUrl) await countries;
  return openedCatalogue(params);
};

/** The tiles of gifts that are in the cart say so, also in a later run. */
export const markGiftsInCart = async (isSoldFromTiles: boolean): Promise<void> => {
  if (!isSoldFromTiles) return;
  const stored = await Preferences.getItem(isAddedCartProductIds);
  if (!stored) return;
  const products = asRecords(parseJson(stored, 'fetchCartProductIds', [])) as (LooseRecord & AddedProduct)[];
  store.dispatch(CartCountAction.fetchCartProductIds(products));
};

export const loadGateConfig = async (): Promise<GateSheetConfig> => {
  const reply = await fetchR2StaticDate(ServiceApiForR2.locationLockConfigDataPlatform, LANTERN);
  return asRecord(reply[system]);
};

/** The notice where gifts go, for a shopper who came by a link; nothing when it is switched off or no place is chosen. */
export const findLocationNotice = async (): Promise<LooseRecord | undefined> => {
  let notice: LooseRecord = FeatureControl.locationConfirmPopup;
  if (!('enabled' in notice))
    await AppUpdateUtils.getFeatureControlData((document) => {
      notice = asRecord(document.newLocationConfirmPopup ?? document.locationConfirmPopup);
    });
  return notice.enabled && store.getState().pdp.locationDetails?.pincode ? notice : undefined;
};

export const reportOpening = (): void => {
  AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Category_Detail);
  CDPAnalyticsTracker.getNotificationPermissions();
};

/** What a page of the site is told about the shopper. */
export const readCookies = (fromScreen: string, tag: string, take: (cookies: LooseRecord) => void): void =>
  CDPAnalyticsTracker.getCommonObject(fromScreen, tag, runValues.widgetClicked, '', ({ common }) =>
    take({ common }),
  );
