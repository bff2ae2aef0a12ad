import { Platform } from 'react-native';

/**
 * Everything that is decided when the app is built: addresses, keys and pass phrases. Each is read from an
 * environment variable; without one the app talks to the local shop.
 */

/** The addresses under one host that serves everything, as the local shop does. */
export const addressesOn = (origin: string) => ({
  apiDomain: `${origin}/api/`,
  webDomain: `${origin}/site/`,
  mobileSiteDomain: `${origin}/site`,
  /** Host of the static country list, read before the platform's own host is known. */
  staticHost: `${origin}/platform`,
  geoHost: `${origin}/geo`,
  placesHost: `${origin}/places`,
});

const shopOrigin =
  process.env.EXPO_PUBLIC_SHOP_ORIGIN ??
  (Platform.OS === 'web' && typeof location !== 'undefined' ? location.origin : 'http://10.0.2.2:8080');

const local = addressesOn(shopOrigin);

export const settings = {
  apiDomain: process.env.EXPO_PUBLIC_API_DOMAIN ?? local.apiDomain,
  webDomain: process.env.EXPO_PUBLIC_WEB_DOMAIN ?? local.webDomain,
  mobileSiteDomain: process.env.EXPO_PUBLIC_MSITE_DOMAIN ?? local.mobileSiteDomain,
  staticHost: process.env.EXPO_PUBLIC_STATIC_HOST ?? local.staticHost,
  geoHost: process.env.EXPO_PUBLIC_GEO_HOST ?? local.geoHost,
  placesHost: process.env.EXPO_PUBLIC_PLACES_HOST ?? local.placesHost,

  /** Opens the session keys that the silent re-login is sent; both are the Base64 text of 16 bytes. */
  unwrapKey: process.env.EXPO_PUBLIC_UNWRAP_KEY ?? 'dW53cmFwLWtleS0wMDAwMQ==',
  unwrapVector: process.env.EXPO_PUBLIC_UNWRAP_VECTOR ?? 'dW53cmFwLWl2LTAwMDAwMQ==',
  /** Enciphers the sensitive preferences on the device. */
  preferencesPassPhrase: process.env.EXPO_PUBLIC_PREFERENCES_PASS_PHRASE ?? 'LOCALSHOPPREFERENCESX',
};
