import { logError } from '@/base/errorLog';
import { AppConstant } from '@/config/constants';
import { ServiceApi } from './serviceApi';
import { Services } from './services';

/** The fields of one request, in the order in which they travel. */
export type RequestParams = Record<string, unknown>;

/** A text cut in the middle of an emoji ends in half a character, which nothing can encode. */
const HALF_CHARACTER = /[\uD800-\uDFFF]/gu;

/** The servers know "undefined" and "null" as texts and a list as its items with commas between. */
const encoded = (value: unknown): string =>
  encodeURIComponent(String(value).replace(HALF_CHARACTER, '\uFFFD'));

const withQuery = (url: string, params: RequestParams = {}): string => {
  const pairs = Object.entries(params).map(([name, value]) => `${encoded(name)}=${encoded(value)}`);
  return pairs.length ? `${url}?${pairs.join('&')}` : url;
};

const withoutLastSlash = (path: unknown): unknown => {
  if (typeof path === 'string') return path.replace(/\/$/, '');
  logError('getRequestParamsEnCoding=', `urlIdentifier is no text: ${path}`);
  return path;
};

const getUrl = (path: string): string => Services.domain + Services.defaultVersion + path;

const getRequestUrl = (path: string, params: RequestParams = {}): string =>
  withQuery(
    getUrl(path),
    'urlIdentifier' in params ? { ...params, urlIdentifier: withoutLastSlash(params.urlIdentifier) } : params,
  );

const getTalvo2Url = (path: string, service: string): string =>
  Services.getTalvo2Domain() + service + Services.defaultVersion_2_0 + path;

/** Addresses and form bodies of all requests. */
export const UrlBuilder = {
  /** An operation of the classic back end. */
  getUrl,
  getRequestUrl,

  getHomePageUrl: (): string => getRequestUrl(ServiceApi.homeApi, { ctId: 'app_home_india' }),
  getHomeDataUrl: (path: string): string => getRequestUrl(path, { catalogId: AppConstant.INDIA_CATALOG }),

  /** A document of the content platform; the service is one of `Services.getServiceName`. */
  getTalvo2Url,
  /** The search service of the content platform. */
  getTalvo2UrlForVantor: (path: string): string => getTalvo2Url(path, '/vantor/'),
  getRequestUrlTalvo2: withQuery,

  getAddressUrl: (baseUrl: string, path: string, params?: RequestParams): string =>
    withQuery(baseUrl + path, params),

  /** A form: its names travel as they are, and one of them has another name on the wire. */
  getPostRequestBody: (params: RequestParams = {}): string =>
    Object.entries(params)
      .map(([name, value]) => `${name === 'isWallet' ? 'checkOutPaymentId' : name}=${encoded(value)}`)
      .join('&'),
};

/**
 * Whether an address is the content platform's. Its documents come as they are, without a status. While its host is
 * unknown its addresses are bare paths, and lead nowhere.
 */
export const isPlatformUrl = (url: string): boolean => url.startsWith(Services.getTalvo2Domain() || '/');
