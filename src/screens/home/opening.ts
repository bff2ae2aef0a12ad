import { logError } from '@/base/errorLog';
import { getCurrentRoute, navigationRef } from '@/base/navigation';
import { asList, asRecord, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { fetchDocument, fetchSplashConfig } from '@/network/operations/content';
import { ServiceApiForR2 } from '@/network/serviceApi';
import { OFFLINE } from '@/network/transport';
import { appIcon } from '@/platform/appIcon';
import { system } from '@/platform/system';
import { AppConfigAction } from '@/store/appConfig';
import { updateLocationAndPinCode } from '@/store/pdp/location';
import store from '@/store/store';
import { getSavedLocationDateDetails } from '@/utils/locations';

/** What the home page does once, when it opens. */

/** The start of the app draws the page beneath its splash, and may then open another one over it. */
export const endOfSplash = (): Promise<void> =>
  new Promise((resolve) => {
    const isOver = () => getCurrentRoute()?.name !== 'Splash';
    if (isOver()) return resolve();
    const stop = navigationRef.addListener('state', () => {
      if (!isOver()) return;
      stop();
      resolve();
    });
  });

/** Words that the search bar types; none while the shop has them switched off. */
export const loadSearchWords = async (): Promise<string[]> => {
  const { searchTerm, appDynamicSearchSuggestionsEnabled } = asRecord(
    await fetchDocument(AppConstant.appDynamicSearchTextSuggestions, 'getDynamicSearchTextSuggestions'),
  );
  return appDynamicSearchSuggestionsEnabled === 'Y' ? asList(searchTerm).map(asText).filter(Boolean) : [];
};

/** Keeps what the next start of the app shows while it loads. An empty document ends what the last one had. */
export const keepSplash = async (): Promise<void> => {
  const config = await fetchSplashConfig(ServiceApiForR2.splashConfig);
  if (!config.error && config !== OFFLINE) store.dispatch(AppConfigAction.setSplashConfig(config));
};

/** Puts the place that was saved for India in force again. */
export const returnToIndia = (): void => {
  const { locationDetailsList, pinCode } = store.getState().pdp;
  const place = getSavedLocationDateDetails(locationDetailsList, AppConstant.INDIA_CATALOG);
  if (place.pincode && place.pincode !== pinCode)
    store.dispatch(updateLocationAndPinCode(place, locationDetailsList));
};

/** The shop can give the app another picture for a while; only iOS lets an app do that. */
export const changeIcon = async (): Promise<void> => {
  const { appIcon: wanted } = FeatureControl;
  if (system !== 'ios' || !wanted) return;
  try {
    if (wanted !== (await appIcon.name())) await appIcon.change(wanted);
  } catch (error) {
    logError('handleChangeIcon', error);
  }
};
