/*
 * Turns a link that has already been parsed into a move within the app. The target's screen picks
 * the branch: lists, site pages and orders have helpers of their own, the rest navigate directly.
 * A helper may decide otherwise on the way, sending the shopper to the browser or a guest to the
 * login. Nothing is kept between calls.
 */
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { system } from '@/platform/system';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { type DeepLinkTarget, getCatalogId } from '@/utils/deepLinks';
import { shouldRedirectToSingapore } from '@/utils/queries';
import { handleBrowserForIos } from '@/utils/systemCalls';

const { KEEPSAKE_PLAN_CATEGORY, INR, MyOrderPage } = AppConstant;

/** The plan is not sold in the iOS app. */
const isPlanForBrowser = (page: string): boolean => system === 'ios' && page.includes(KEEPSAKE_PLAN_CATEGORY);
const openPlanInBrowser = (): Promise<void> => handleBrowserForIos(AppConstant.KEEPSAKE_PLAN_URL);

/**
 * The address travels beside its parsed target because `openList` works out the catalogue id from
 * the address itself.
 */
export interface PageLink {
  link: string;
  target: DeepLinkTarget;
  /** The mark of the screen that shows the page. */
  isFrom: unknown;
}

const openList = async (navigation: ScreenNavigation, { link, target, isFrom }: PageLink): Promise<void> => {
  const { categoryId = '' } = target;
  if (isPlanForBrowser(categoryId)) return openPlanInBrowser();
  if (shouldRedirectToSingapore(categoryId)) return handleBrowserForIos(FeatureControl.singaporeWebURL);
  // Pushed, not navigated to, so a list opened from a list gets its own place on the stack and
  // going back returns to the first.
  navigation.push('GiftListScreen', {
    productCategoryId: categoryId,
    toScreen: 'plp~',
    catName: '',
    isFrom,
    catalogId: getCatalogId(link),
    fromWebView: true,
  });
};

const openPage = async (navigation: ScreenNavigation, { target }: PageLink): Promise<void> => {
  const { urlEndPoint, urlIdentifier = '', htmlString, isHtmlView } = target;
  // `||` and not `??`, so an empty `urlEndPoint` also gives way to the identifier. With neither,
  // the page is ''.
  const page = urlEndPoint || urlIdentifier;
  if (isPlanForBrowser(page)) return openPlanInBrowser();
  navigation.push('WebViewScreen', { urlEndPoint: page, htmlString, isHtmlView });
};

const openOrders = async (navigation: ScreenNavigation): Promise<void> => {
  // The preference is a text: exactly 'true' counts as logged in, and a missing value makes the
  // shopper a guest.
  const isLoggedIn = (await Preferences.getItem(Preferences.IS_LOGIN)) === 'true';
  if (isLoggedIn) return navigation.navigate('MyOrderPage');
  // The login goes on to the screen that has asked for it.
  store.dispatch(LoginAction.setToValue(1, MyOrderPage));
  navigation.navigate('LoginScreen');
};

/** Opens the app's screen for a link of a page; a link to any other screen does nothing. */
export const openLink = async (navigation: ScreenNavigation, pageLink: PageLink): Promise<void> => {
  const { targetScreen, urlIdentifier = '', catalogId = '', categoryId = '' } = pageLink.target;
  switch (targetScreen) {
    case 'GiftListScreen':
      return openList(navigation, pageLink);
    case 'WebViewScreen':
      return openPage(navigation, pageLink);
    case 'ProductDetailScreen': {
      const { isFrom } = pageLink;
      const param = { urlIdentifier, currencyUomId: INR, catalogId, categoryId, isFrom };
      return navigation.navigate('Pdp', { param });
    }
    case 'MyOrderPage':
      return openOrders(navigation);
    case 'MyReminder':
      return navigation.navigate('MyReminder', { horizontal: false });
    // Both targets are also names of routes, so the name is passed on as it stands.
    case 'MyAddressScreen':
    case 'DeliveryAddress':
      return navigation.navigate(targetScreen);
  }
};
