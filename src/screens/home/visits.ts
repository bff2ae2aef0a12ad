import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { logError } from '@/base/errorLog';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { system } from '@/platform/system';
import { CartCountAction } from '@/store/cartCount';
import { HomeScreenAction } from '@/store/confirmOrder';
import store from '@/store/store';
import { askToTrack } from './trackingQuestion';

const { CDP_HOME, CLEVERTAP, HOME, INDIA_CATALOG, MICROSITE } = AppConstant;

/** Loads what belongs to the shopper: the number on the cart, and the strip with recent orders. */
export const welcomeShopper = async (): Promise<void> => {
  const isLoggedIn = (await Preferences.getItem(Preferences.IS_LOGIN)) === 'true';
  if (!isLoggedIn) store.dispatch(HomeScreenAction.forgetRecentOrders());
  const fetchOrders = () => store.dispatch(HomeScreenAction.fetchMyOrderCheck());
  const isStripOn = isLoggedIn && FeatureControl.homePageDeliveryOrderStrip;
  await store.dispatch(CartCountAction.fetchCartCount(isStripOn, fetchOrders));
};

/** Tells every service that the page is in front, and asks a logged-in shopper whether they may know it. */
export const reportVisit = async (catalogId: string, isReturn: boolean): Promise<void> => {
  if (isReturn) CDPAnalyticsTracker.cdp_onBack(HOME);
  AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Home_Page);
  AnalyticsTracker.homePage();

  const isLoggedIn = (await Preferences.getItem(Preferences.IS_LOGIN)) === 'true';
  const { pinCode, locationDetails } = store.getState().pdp;
  const isAbroad = catalogId !== INDIA_CATALOG;
  const place = locationDetails?.cityName ?? '';
  CleverTapTracker.common.pageViewed(
    isAbroad ? CLEVERTAP.Microsite_Page_Viewed : CLEVERTAP.Home_Page_Viewed,
    {
      internal_source_type: '',
      internal_source: '',
      page_name: CDP_HOME,
      page_type: CDP_HOME,
      login_status: isLoggedIn,
      is_international: isAbroad,
      country: catalogId.toUpperCase(),
      clean_url: isAbroad ? MICROSITE : CDP_HOME,
      platform: system,
      pincode: pinCode,
      system_pincode: pinCode,
      area: place,
      city: place,
    },
  );
  if (isLoggedIn) askToTrack().catch((error) => logError('askToTrack', error));
};
