import { decoded } from '@/base/decoded';
import { logError } from '@/base/errorLog';
import { asText } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import { settings } from '@/config/settings';

/**
 * The parameters of a link in their order. What stands behind a second "?" is left out. A "+" stays, since payment
 * links carry Base64 texts.
 */
export const queryParameters = (link: unknown): [name: string, value: string][] => {
  const query = asText(link).split('#')[0]?.split('?')[1] ?? '';
  return query
    .split('&')
    .filter(Boolean)
    .map((pair) => {
      const [name = '', ...value] = pair.split('=');
      return [decoded(name), decoded(value.join('='))];
    });
};

export const getUrlParameters = (link: unknown): Record<string, string | undefined> =>
  Object.fromEntries(queryParameters(link));

/** "" when the link has no such parameter. */
export const getParameterFromUrl = (link: unknown, key: string): string =>
  queryParameters(link).find(([name]) => name === key)?.[1] ?? '';

/** The campaign that a banner's link names; nothing when it names none. */
export const getInternalCampaign = (link: unknown): string | undefined => {
  if (typeof link === 'string') return link.split('?promo=')[1];
  logError('getInternalCampaign : categoryLink', 'no link');
  return '';
};

/** Gifts for Singapore are sold on a site of their own, which opens outside the app. */
export const shouldRedirectToSingapore = (category: unknown): boolean => {
  const text = asText(category);
  return FeatureControl.appToBrowserEnabled && text.includes('singapore') && !text.includes('-lp');
};

export const getMobileLink = (path: string): string => `${settings.webDomain}/${path}`;
