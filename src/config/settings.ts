import { Platform } from 'react-native';

/**
 * Everything that is decided when the app is built: addresses, keys and pass phrases. Each is read from an
 * environment variable; without one the app talks to the local shop.
 */

/**
 * The addresses under one host that serves everything, as the local shop does. Names of operations are put right
 * behind the API's address, so it alone ends in "/".
 */
export const addressesOn = (origin: string) => ({
  apiDomain: `${origin}/api/`,
  webDomain: `${origin}/site`,
  mobileSiteDomain: `${origin}/site`,
  /** Host of the static country list, read before the platform's own host is known. */
  staticHost: `${origin}/platform`,
  geoHost: `${origin}/geo`,
  placesHost: `${origin}/places`,
  /** Host of the pictures that belong to the app rather than to a gift. */
  imageHost: `${origin}/pictures`,
  /** Where the pictures lie that shoppers design for a gift; "*" stands for the name of their bucket. */
  designStorage: origin,
  /** The shop's site for Singapore, which opens outside the app. */
  singaporeSite: `${origin}/site/singapore`,
  /** Where the customer-data platform keeps its script and collects what it is told. */
  customerDataHost: `${origin}/cdp`,
  /** Where the local forms of the payment companies have their pages. */
  checkoutHost: `${origin}/gateway`,
  /** Addresses that contain this are payment links and open outside the app. */
  paymentLinkHost: `${origin}/payment-link`,
  /** Names of the hosts, without scheme and port, whose pages are the shop's own. Links to them open the app. */
  ownHosts: [new URL(origin).hostname],
});

/** Gives a variable its type. Each is named in full: the bundler puts its value in the place of the name. */
const setting = (variable: string | undefined, fallback: string): string => variable ?? fallback;

/**
 * The same for what would otherwise be the local shop's: its addresses, and keys that everybody can read here. A release
 * has to set each of them; `phones/releaseSettings.js` finds them by this name.
 */
const ownSetting = setting;

/** The machine that an app runs on: an Android emulator knows it by an address of its own, an iOS simulator shares it. */
const thisMachine = (): string => {
  if (Platform.OS === 'web' && typeof location !== 'undefined') return location.origin;
  return Platform.OS === 'android' ? 'http://10.0.2.2:8080' : 'http://localhost:8080';
};

const shopOrigin: string = process.env.EXPO_PUBLIC_SHOP_ORIGIN ?? thisMachine();

const local = addressesOn(shopOrigin);

export const settings = {
  apiDomain: ownSetting(process.env.EXPO_PUBLIC_API_DOMAIN, local.apiDomain),
  webDomain: ownSetting(process.env.EXPO_PUBLIC_WEB_DOMAIN, local.webDomain),
  mobileSiteDomain: ownSetting(process.env.EXPO_PUBLIC_MSITE_DOMAIN, local.mobileSiteDomain),
  staticHost: ownSetting(process.env.EXPO_PUBLIC_STATIC_HOST, local.staticHost),
  geoHost: ownSetting(process.env.EXPO_PUBLIC_GEO_HOST, local.geoHost),
  placesHost: ownSetting(process.env.EXPO_PUBLIC_PLACES_HOST, local.placesHost),
  imageHost: ownSetting(process.env.EXPO_PUBLIC_IMAGE_HOST, local.imageHost),
  designStorage: ownSetting(process.env.EXPO_PUBLIC_DESIGN_STORAGE, local.designStorage),
  singaporeSite: ownSetting(process.env.EXPO_PUBLIC_SINGAPORE_SITE, local.singaporeSite),
  /** Host of the service that hears of logins and paid orders; without one it is the web shop's. */
  profileHost: setting(process.env.EXPO_PUBLIC_PROFILE_HOST, ''),
  customerDataHost: ownSetting(process.env.EXPO_PUBLIC_CUSTOMER_DATA_HOST, local.customerDataHost),
  checkoutHost: setting(process.env.EXPO_PUBLIC_CHECKOUT_HOST, local.checkoutHost),
  paymentLinkHost: ownSetting(process.env.EXPO_PUBLIC_PAYMENT_LINK_HOST, local.paymentLinkHost),
  ownHosts: ownSetting(process.env.EXPO_PUBLIC_OWN_HOSTS, local.ownHosts.join()).split(','),

  /** Opens the session keys that the silent re-login is sent; both are the Base64 text of 16 bytes. */
  unwrapKey: ownSetting(process.env.EXPO_PUBLIC_UNWRAP_KEY, 'dW53cmFwLWtleS0wMDAwMQ=='),
  unwrapVector: ownSetting(process.env.EXPO_PUBLIC_UNWRAP_VECTOR, 'dW53cmFwLWl2LTAwMDAwMQ=='),
  /** Enciphers the sensitive preferences on the device. */
  preferencesPassPhrase: ownSetting(process.env.EXPO_PUBLIC_PREFERENCES_PASS_PHRASE, 'LOCALSHOPPREFERENCESX'),

  /** Enciphers who the shopper is for the web-analytics service. A release that uses it has to set this, too. */
  identityKey: setting(process.env.EXPO_PUBLIC_IDENTITY_KEY, 'gift'),

  /** Keys of the places service: for places and the geocoder, and on Android another one for suggestions. */
  placesKeyAndroid: ownSetting(process.env.EXPO_PUBLIC_PLACES_KEY_ANDROID, 'local-places-android'),
  placesKeyIos: ownSetting(process.env.EXPO_PUBLIC_PLACES_KEY_IOS, 'local-places-ios'),
  placesSearchKeyAndroid: ownSetting(
    process.env.EXPO_PUBLIC_PLACES_SEARCH_KEY_ANDROID,
    'local-places-search-android',
  ),
  /** The app's number in the App Store; no app has the number 0. */
  iosAppId: ownSetting(process.env.EXPO_PUBLIC_IOS_APP_ID, '0'),

  /** Crash reporting and application monitoring can be switched off in a build. */
  isSentryEnable: process.env.EXPO_PUBLIC_CRASH_REPORTS !== 'off',
  isNewRelicEnabled: process.env.EXPO_PUBLIC_MONITORING !== 'off',
  crashReportAddress: setting(process.env.EXPO_PUBLIC_CRASH_REPORT_ADDRESS, ''),
  monitoringTokenAndroid: setting(process.env.EXPO_PUBLIC_MONITORING_TOKEN_ANDROID, ''),
  monitoringTokenIos: setting(process.env.EXPO_PUBLIC_MONITORING_TOKEN_IOS, ''),

  /** Install attribution and in-app chat. */
  attributionKeyAndroid: setting(process.env.EXPO_PUBLIC_ATTRIBUTION_KEY_ANDROID, ''),
  attributionKeyIos: setting(process.env.EXPO_PUBLIC_ATTRIBUTION_KEY_IOS, ''),
  chatAppId: setting(process.env.EXPO_PUBLIC_CHAT_APP_ID, ''),
  chatAppKey: setting(process.env.EXPO_PUBLIC_CHAT_APP_KEY, ''),
  chatHost: setting(process.env.EXPO_PUBLIC_CHAT_HOST, ''),

  /** Public keys of the payment companies, for when the server names none. */
  razorpayKey: ownSetting(process.env.EXPO_PUBLIC_RAZORPAY_KEY, 'local-razorpay'),
  payuKey: setting(process.env.EXPO_PUBLIC_PAYU_KEY, 'local-payu'),

  /** Where the app itself is listed. */
  androidStore: ownSetting(process.env.EXPO_PUBLIC_ANDROID_STORE, 'https://play.google.com'),
  iosStore: ownSetting(process.env.EXPO_PUBLIC_IOS_STORE, 'https://apps.apple.com'),
};
