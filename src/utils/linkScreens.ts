import type { RouteParams, ScreenCall } from '@/base/navigation';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { system } from '@/platform/system';
import { type DeepLinkTarget, getCatalogId } from './deepLinks';
import { shouldRedirectToSingapore } from './queries';
import { handleBrowserForIos } from './systemCalls';

/** The screens that links lead to from anywhere in the app. */
type LinkScreenName =
  | 'GiftListScreen'
  | 'WebViewScreen'
  | 'Pdp'
  | 'MyReminder'
  | 'MyOrderPage'
  | 'MyAddressScreen'
  | 'DeliveryAddress';

export type LinkScreen = ScreenCall<LinkScreenName>;

/** What the caller tells a screen beside what the link says. */
type Additions = { [Name in Exclude<LinkScreenName, 'Pdp'>]?: RouteParams[Name] } & {
  Pdp?: Partial<ProductPageRequest>;
};

/** Nothing for a target that only some callers know. */
export const findScreen = (
  link: string,
  target: DeepLinkTarget,
  additions: Additions = {},
): LinkScreen | undefined => {
  const { targetScreen, urlIdentifier = '', catalogId = '', categoryId = '' } = target;
  switch (targetScreen) {
    case 'GiftListScreen': {
      const list = { productCategoryId: categoryId, catalogId: getCatalogId(link) };
      return [targetScreen, { ...list, ...additions.GiftListScreen }];
    }
    case 'WebViewScreen': {
      const { urlEndPoint, htmlString, isHtmlView } = target;
      const page = { urlEndPoint: urlEndPoint || urlIdentifier, htmlString, isHtmlView };
      return [targetScreen, { ...page, ...additions.WebViewScreen }];
    }
    case 'ProductDetailScreen': {
      const param: ProductPageRequest = { urlIdentifier, currencyUomId: 'INR', catalogId, categoryId };
      return ['Pdp', { param: { ...param, ...additions.Pdp } }];
    }
    case 'MyReminder':
      return [targetScreen, additions.MyReminder];
    case 'MyOrderPage':
      return [targetScreen, additions.MyOrderPage];
    case 'MyAddressScreen':
      return [targetScreen, additions.MyAddressScreen];
    case 'DeliveryAddress':
      return [targetScreen, additions.DeliveryAddress];
  }
};

/** The web page that sells what the app does not: gifts for Singapore and, on iOS, the keepsake plan. */
export const findWebPage = ([name, params]: LinkScreen): string | undefined => {
  const category = name === 'GiftListScreen' ? params?.productCategoryId : undefined;
  const page = category || (name === 'WebViewScreen' && params.urlEndPoint) || '';
  if (system === 'ios' && page.includes(AppConstant.KEEPSAKE_PLAN_CATEGORY))
    return AppConstant.KEEPSAKE_PLAN_URL;
  return shouldRedirectToSingapore(category) ? FeatureControl.singaporeWebURL : undefined;
};

/** Opens what a link leads to: a screen, or a web page in the browser. */
export const followLink = (
  link: string,
  target: DeepLinkTarget,
  open: (screen: LinkScreen) => void,
  additions?: Additions,
): void => {
  const screen = findScreen(link, target, additions);
  const webPage = screen && findWebPage(screen);
  if (webPage) handleBrowserForIos(webPage);
  else if (screen) open(screen);
};
