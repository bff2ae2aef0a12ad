import { dispatchToStore, readAppState } from '@/base/appState';
import { asText } from '@/base/records';
import { Preferences } from '@/config/preferences';
import { perSystem, system } from '@/platform/system';
import { getEncodedDetails } from '@/utils/encodedDetails';
import { guarded } from '../guarded';
import { type AdobeContextData, trackAction, trackState } from './bridge';

const APP_KEYS = { 'app.platform': system, 'app.brand': 'vlr ind' };

/** Stands before the name of every page. */
export const getAdobeTrackOSType = (): string => perSystem({ android: 'aa:vlr ind:', ios: 'ia:vlr ind:' });

/** Nothing, the number 0 and false give ""; the text "0" stays. */
export const getInLowerCase = (value: unknown): string => (value ? `${value}`.toLowerCase() : '');

/** The only form in which the service learns who the shopper is. */
export const getEncodedData = (value: unknown): string => {
  const text = getInLowerCase(value);
  return text && getEncodedDetails(text);
};

export const identityKeys = (id: unknown, email: unknown, phone: unknown): AdobeContextData => ({
  'app.custid': getEncodedData(id),
  'app.custemail': getEncodedData(email),
  'app.custmob': getEncodedData(phone),
});

/** As it was built, capitals included. */
export const previousPageName = (): string => asText(readAppState('userReducer', 'previousPageName'));

interface Shopper {
  /** As stored: "true" after a login. */
  loginFlag: string;
  loginStatus: 'logged in' | 'guest';
  loginType: string;
  identity: AdobeContextData;
}

/** Reads who the shopper is and goes on with that. When the device's store fails, nothing is sent. */
export const withShopper = async (work: (shopper: Shopper) => void): Promise<void> => {
  const { IS_LOGIN, LOGIN_TYPE, USER_ID, EMAIL, PHONE_NUMBER } = Preferences;
  const stored = await Preferences.getMultipleItems([IS_LOGIN, LOGIN_TYPE, USER_ID, EMAIL, PHONE_NUMBER]);
  if (!stored) return;
  const [loginFlag, loginType, id, email, phone] = stored.map(([, value]) => value);
  work({
    loginFlag: loginFlag ?? '',
    loginStatus: loginFlag === 'true' ? 'logged in' : 'guest',
    loginType: loginType ?? '',
    identity: identityKeys(id, email, phone),
  });
};

const visitKeys = ({ loginStatus, identity }: Shopper): AdobeContextData => ({
  ...APP_KEYS,
  ...identity,
  'app.loginstatus': loginStatus,
  'app.sessionid': getInLowerCase(readAppState('appConfig', 'ctapSessionId')),
});

/** A page view, or a tap that is named like a page; the next one names it as the previous page. */
export const baseTagging = guarded(
  'baseTagging',
  (pageName: string, data: AdobeContextData, channel: string, category: string, isAction = false) => {
    const name = `${getAdobeTrackOSType()}${pageName}`;
    const previous = previousPageName();
    return withShopper((shopper) => {
      dispatchToStore({ type: 'PREVIOUS_PAGE_NAME', payload: name });
      const send = isAction ? trackAction : trackState;
      send(name, {
        ...data,
        ...visitKeys(shopper),
        'app.prevpagename': getInLowerCase(previous),
        'app.name': getInLowerCase(name),
        'app.channel': getInLowerCase(channel),
        'app.pagecategory': getInLowerCase(category),
      });
    });
  },
);

export const generalTagging = (pageName: string, channel: string, category: string): void =>
  baseTagging(pageName, {}, channel, category);

/** A tap, named by its link. */
export const baseAction = (linkName: string, data: AdobeContextData = {}, keepsLinkName = false): void =>
  trackAction(linkName, { ...data, ...(keepsLinkName ? {} : { 'app.linkname': linkName }), ...APP_KEYS });

/** A tap on the page that was reported last. */
export const basePageNameAction = (linkName: string, data: AdobeContextData = {}): void =>
  baseAction(linkName, { ...data, 'app.linkpagename': previousPageName() });

export const baseAddToCard = (data: AdobeContextData, products: string, linkName: string): void =>
  basePageNameAction(getInLowerCase(linkName), {
    ...data,
    '&&products': getInLowerCase(products),
    'app.event.addtocart': '1',
  });

/** A tap that tells as much about the shopper as a page view does. */
export const baseShopperAction = (name: string, data: AdobeContextData): Promise<void> =>
  withShopper((shopper) => trackAction(name, { ...data, ...visitKeys(shopper) }));
