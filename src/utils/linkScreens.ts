import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { MainRoutes } from '@/base/navigation';
import { asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { system } from '@/platform/system';
import { type DeepLinkTarget, getCatalogId } from './deepLinks';
import { shouldRedirectToSingapore } from './queries';
import { handleBrowserForIos } from './systemCalls';

/** A screen that links lead to from anywhere in the app. */
export type LinkScreen = [
  screen:
    | 'GiftListScreen'
    | 'WebViewScreen'
    | 'Pdp'
    | 'MyReminder'
    | 'MyOrderPage'
    | 'MyAddressScreen'
    | 'DeliveryAddress',
  params?: LooseRecord,
];

/** What the caller tells a screen beside what the link says, by the link's target. */
type Additions = Partial<Record<DeepLinkTarget['targetScreen'], LooseRecord>>;

/** Nothing for a target that only some callers know. */
export const findScreen = (
  link: string,
  target: DeepLinkTarget,
  additions: Additions,
): LinkScreen | undefined => {
  const { targetScreen, urlIdentifier = '', catalogId = '', categoryId = '' } = target;
  const more = additions[targetScreen];
  switch (targetScreen) {
    case 'GiftListScreen':
      return [targetScreen, { productCategoryId: categoryId, catalogId: getCatalogId(link), ...more }];
    case 'WebViewScreen': {
      const { urlEndPoint, htmlString, isHtmlView } = target;
      return [targetScreen, { urlEndPoint: urlEndPoint || urlIdentifier, htmlString, isHtmlView, ...more }];
    }
    case 'ProductDetailScreen':
      return [
        'Pdp',
        { param: { urlIdentifier, currencyUomId: AppConstant.INR, catalogId, categoryId, ...more } },
      ];
    case 'MyReminder':
      return [targetScreen, { horizontal: false, ...more }];
    case 'MyOrderPage':
    case 'MyAddressScreen':
    case 'DeliveryAddress':
      return more ? [targetScreen, more] : [targetScreen];
  }
};

/** The web page that sells what the app does not: gifts for Singapore and, on iOS, the keepsake plan. */
export const findWebPage = ([, params]: LinkScreen): string | undefined => {
  const category = asText(params?.productCategoryId);
  const page = category || asText(params?.urlEndPoint);
  if (system === 'ios' && page.includes(AppConstant.KEEPSAKE_PLAN_CATEGORY))
    return AppConstant.KEEPSAKE_PLAN_URL;
  return shouldRedirectToSingapore(category) ? FeatureControl.singaporeWebURL : undefined;
};

/** Opens what a link leads to: a screen, or a web page in the browser. */
export const followLink = (
  link: string,
  target: DeepLinkTarget,
  open: (...screen: LinkScreen) => void,
  additions: Additions,
): void => {
  const screen = findScreen(link, target, additions);
  const webPage = screen && findWebPage(screen);
  if (webPage) handleBrowserForIos(webPage);
  else if (screen) open(...screen);
};

/** Lists and pages open over others of their kind; of every other screen there is only one. */
export const openAbove =
  (navigation: Pick<NativeStackNavigationProp<MainRoutes>, 'navigate' | 'push'>) =>
  (...screen: LinkScreen): void =>
    ['GiftListScreen', 'WebViewScreen'].includes(screen[0])
      ? navigation.push(...screen)
      : navigation.navigate(...screen);
