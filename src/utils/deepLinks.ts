import { asText } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { settings } from '@/config/settings';
import { fetchInfoPage } from '@/network/operations/content';
import { getMobileLink, getParameterFromUrl, queryParameters } from './queries';

/** What a link asks for. Whoever receives it decides where to go. */
export interface DeepLinkTarget {
  /** "" when the link leads to no screen of its own. */
  targetScreen:
    | ''
    | 'GiftListScreen'
    | 'ProductDetailScreen'
    | 'WebViewScreen'
    | 'PaymentPage'
    | 'DeliveryAddress'
    | 'MyOrderPage'
    | 'MyAddressScreen'
    | 'MyReminder'
    | 'MyAccountPage'
    | 'chatBotScreen';
  /** An order id, a payment token, a page of the site, or a gift as "<catalogue>/<name>". */
  urlIdentifier?: string;
  /** How the payment page reads the identifier. */
  urlIdentifierKey?: 'orderId' | 'encryptedData' | '';
  /** A page of the mobile site, without its host. */
  urlEndPoint?: string;
  /** The page itself, where the content platform has it. */
  htmlString?: string;
  isHtmlView?: boolean;
  catalogId?: string;
  /** The gift's page on the site. */
  url?: string;
  categoryId?: string;
  hostname?: string;
}

interface Link {
  text: string;
  host: string;
  path: string;
  /** With its "?". */
  query: string;
  /** The pieces of the text that the groups of the family's pattern hold; 2 is what stands before its fixed part. */
  groups: (string | undefined)[];
}

const splitLink = (text: string): Omit<Link, 'groups'> => {
  // "shop.example/cakes" has a host, "uae/cakes" has none.
  const isHostFirst = /^[\w-]+(\.[\w-]+)+(:\d+)?\//.test(text);
  const [, authority = '', path = '', query = ''] =
    /^(?:(?:[a-z][\w+.-]*:)?\/\/([^/?#]*))?([^?#]*)(\?[^#]*)?/i.exec(isHostFirst ? `//${text}` : text) ?? [];
  const host = authority.replace(/^.*@|:\d*$/g, '').toLowerCase();
  return { text, host, path: path.replace(/\/{2,}/g, '/'), query };
};

/** The mobile site may lie under a path of its host, which then is no part of its pages' names. */
const readLink = (text: string): Omit<Link, 'groups'> => {
  const link = splitLink(text);
  const site = splitLink(settings.mobileSiteDomain);
  const isOnSite = link.host === site.host && `${link.path}/`.startsWith(`${site.path}/`);
  return isOnSite ? { ...link, path: link.path.slice(site.path.length) } : link;
};

const withoutSlash = (path: string): string => path.replace(/^\//, '');

/** The HTML of an information page; nothing when the content platform has none. */
export const getInfo = async (path = ''): Promise<string | undefined> => {
  const page = await fetchInfoPage(path);
  const content = asText(page.mainContent);
  return content ? `${asText(page.staticContent)}${content}` : undefined;
};

const screen = (targetScreen: DeepLinkTarget['targetScreen']) => (): DeepLinkTarget => ({ targetScreen });

const retryPayment = ({ text }: Link): DeepLinkTarget => {
  const orderId = getParameterFromUrl(text, 'orderId');
  return orderId
    ? { targetScreen: 'PaymentPage', urlIdentifier: orderId, urlIdentifierKey: 'orderId' }
    : { targetScreen: 'MyOrderPage', urlIdentifier: 'my-order', urlIdentifierKey: '' };
};

const account = ({ groups }: Link): DeepLinkTarget => {
  const page = groups.at(-1) ?? '';
  const targetScreen = page.includes('myaddressbook')
    ? 'MyAddressScreen'
    : page.includes('my-order')
      ? 'MyOrderPage'
      : page.includes('reminder')
        ? 'MyReminder'
        : 'MyAccountPage';
  return { targetScreen, urlIdentifier: page };
};

/** The site shows its information pages without its own header under "appinfo". */
const infoEndPoint = ({ text, path, query, groups: [, , before, section = ''] }: Link): string => {
  if (!before) return '';
  // The web view knows links without a name by the "undefined", and does not follow them.
  if (section === 'appinfo')
    return `${withoutSlash(path)}?${getParameterFromUrl(text, 'name') || 'undefined'}`;
  const page = path.replace(`/${section}/`, '/appinfo/');
  return query && path.includes('testimonials')
    ? `${page}${query}`
    : `${withoutSlash(page)}?pageType=${section}`;
};

const info = async (link: Link): Promise<DeepLinkTarget> => {
  if (FeatureControl.isInfoPageR2Enable && !link.path.includes('testimonials')) {
    const htmlString = await getInfo(link.path);
    return htmlString
      ? { targetScreen: 'WebViewScreen', htmlString, isHtmlView: true }
      : { targetScreen: '' };
  }
  return {
    targetScreen: 'WebViewScreen',
    urlEndPoint: infoEndPoint(link),
    isHtmlView: false,
    categoryId: getParameterFromUrl(link.text, 'categoryId'),
  };
};

const contentSite = ({ path }: Link): DeepLinkTarget => ({
  targetScreen: 'WebViewScreen',
  urlIdentifier: withoutSlash(path),
});

const paymentLink = ({ text }: Link): DeepLinkTarget => ({
  targetScreen: 'PaymentPage',
  urlIdentifier: queryParameters(text).at(-1)?.[1],
  urlIdentifierKey: 'encryptedData',
});

/** "/gift/red-roses" is sold in India, "/uae/gift/red-roses" in the catalogue before "gift". */
const gift = ({ path, groups: [, , before] }: Link): DeepLinkTarget => {
  if (!before) return { targetScreen: '' };
  const page = withoutSlash(path.replace('/gift/', '/')).replace(/\/$/, '');
  const catalogId = path.startsWith('/gift/') ? '' : page.split('/')[0];
  return {
    targetScreen: 'ProductDetailScreen',
    catalogId: catalogId || AppConstant.INDIA_CATALOG,
    urlIdentifier: catalogId ? page : `${AppConstant.INDIA_CATALOG}/${page}`,
    url: `/gift/${page}`,
  };
};

/** Of a gift as the server names it: "red-roses", or "uae/red-roses". */
export const getGiftLink = (urlIdentifier: string): string =>
  getMobileLink(urlIdentifier.replace(/([^/]*)$/, 'gift/$1'));

const category = ({ host, path }: Link): DeepLinkTarget => {
  const categoryId = withoutSlash(path);
  return {
    targetScreen: ['', '.*'].includes(categoryId) ? '' : 'GiftListScreen',
    categoryId,
    hostname: host,
  };
};

const CHAT_MARKER = 'isChatOpen';

/** The first family whose pattern fits takes the link. */
const families: [pattern: string, read: (link: Link) => DeepLinkTarget | Promise<DeepLinkTarget>][] = [
  [AppConstant.DEEPLINK_RETRY_PAYMENT, retryPayment],
  [AppConstant.DEEPLINK_RETRY_PAYMENT_N, retryPayment],
  [AppConstant.DEEPLINK_TRACK_SUBORDER, screen('MyOrderPage')],
  [AppConstant.DEEPLINK_ACCOUNT, account],
  [AppConstant.DEEPLINK_INFO, info],
  [AppConstant.DEEPLINK_WPRESS, contentSite],
  [AppConstant.DEEPLINK_HELP, screen('')],
  [AppConstant.DEEPLINK_CONTACT_US, screen('')],
  [AppConstant.DEEPLINK_TRACK_ORDER, screen('MyOrderPage')],
  [AppConstant.DEEPLINK_PAYMENTNC, paymentLink],
  [AppConstant.DEEPLINK_ABONDANCART, screen('DeliveryAddress')],
  [AppConstant.DEEPLINK_GIFT, gift],
  [AppConstant.DEEPLINK_SEARCH, screen('')],
  [CHAT_MARKER, screen('chatBotScreen')],
  [AppConstant.DEEPLINK_CATEGORY, category],
];

/** The families that menus open as product lists. */
const LISTED: string[] = [AppConstant.DEEPLINK_RETRY_PAYMENT_N, CHAT_MARKER, AppConstant.DEEPLINK_CATEGORY];

/** Never fails: a link that nobody knows has no target. */
export const parseDeepLink = async (link: unknown): Promise<DeepLinkTarget> => {
  const text = asText(link);
  for (const [pattern, read] of families) {
    const groups = text.match(pattern);
    if (groups) return read({ ...readLink(text), groups: [...groups] });
  }
  return { targetScreen: '' };
};

/** Whether a menu has to look at the link's target instead of opening a product list. */
export const isNotCategoryPage = (link: unknown): boolean =>
  families.some(([pattern]) => !LISTED.includes(pattern) && asText(link).match(pattern));

/** The catalogue that a link names before its category, else that of India. */
export const getCatalogId = (link: unknown): string => {
  const [start, first = ''] = readLink(asText(link)).path.split('/');
  return start === '' && runValues.countryCatalogIdArray.includes(first) ? first : AppConstant.INDIA_CATALOG;
};

/** The category to which a product list has moved; "" when the address names none. */
export const getCategoryIdForRedirection = (link: unknown): string => {
  const { path } = readLink(asText(link));
  return path.startsWith('/') ? path.slice(1) : '';
};
