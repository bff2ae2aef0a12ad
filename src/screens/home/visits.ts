import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { logError } from '@/base/errorLog';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { system } from '@/platform/system';
import { CartCountAction } from '@/store/cartCount';
import { HomeScreenAction } from '@/store/confirmOrder';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { askToTrack } from './trackingQuestion';

const { CDP_HOME, CLEVERTAP, INDIA_CATALOG, MICROSITE } = AppConstant;

export const countCart = (): Promise<void> => store.dispatch(CartCountAction.fetchCartCount());

/** For the strip under the page, while the shop has it switched on. Tells whether what it shows is true. */
export const loadRecentOrders = async (): Promise<boolean> => {
  if (!isLoggedIn()) store.dispatch(HomeScreenAction.forgetRecentOrders());
  else if (FeatureControl.homePageDeliveryOrderStrip)
    return store.dispatch(HomeScreenAction.fetchMyOrderCheck());
  return true;
};

/** Loads what belongs to the shopper. */
export const welcomeShopper = (): void => {
  countCart();
  loadRecentOrders();
};

/** Tells every service that the page is in front, and asks a logged-in shopper whether they may know it. */
export const reportVisit = (catalogId: string): void => {
  AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Home_Page);
  AnalyticsTracker.homePage();
  // An order counts as one of a gift that was opened in the cart only until the shopper is back here.
  runValues.cartItemTapped = undefined;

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
      login_status: isLoggedIn(),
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
  if (isLoggedIn()) askToTrack().catch((error) => logError('askToTrack', error));
};
