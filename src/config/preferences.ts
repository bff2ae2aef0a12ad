import { logError } from '@/base/errorLog';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { ProtectedConfigFile } from './ciphers';

/** Values on phones already in use are found under these texts: none of them may change. */
const keys = {
  // Login and identity
  EMAIL: 'email',
  USER_ID: 'user_id',
  USER_LOGIN_TOKEN: 'user_login_token',
  PHONE_NUMBER: 'phone_number',
  USER_LOGIN_ID: 'user_login_id',
  IS_LOGIN: 'is_login',
  FIRST_NAME: 'first_name',
  LAST_NAME: 'last_name',
  LOGIN_TYPE: 'login_type',
  USER_DATA: 'user_data',
  SOCIAL_LOGIN_STATUS: 'SOCIAL_LOGIN_STATUS',

  // Session and device
  SESSION_TOKEN: 'session_token',
  USER_AGENT: 'UserAgent',
  APP_VERSION: 'AppVersion',
  APP_VERSION_CODE: 'AppVersionCode',
  FVID: 'fvid',
  DEVICE_ID: 'device_id',
  IOS_DEVICE_ID: 'IOSUniqueDeviceId',
  isDeviceIDFetch: 'isDeviceIDFetch',
  LUID: 'luid',
  NOTIFICATION_STATUS: 'notificationStatus',

  // Delivery location
  SELECTED_PINCODE: 'selectedPincode',
  SELECTED_LOCATION_DETAILS: 'selectedLocationDetails',
  SELECTED_LOCATION_DETAILS_LIST: 'selectedLocationDetailsList',

  // Payment and wallet
  MOBIK_ACCESS_TOKEN: 'mobik_access_token',
  MOBIK_ACCESS_PHONE: 'mobik_access_phone',
  RANDOM_KEY: 'random_key',
  LAZY_PAY_ACCESS_TOKEN: 'LAZY_PAY_ACCESS_TOKEN',
  LAZY_PAY_REFRESH_TOKEN: 'LAZY_PAY_REFRESH_TOKEN',
  LAZY_PAY_USER_ID: 'LAZY_PAY_USER_ID',
  LAZY_RANDOM_KEY: 'lazy_random_key',
  PAYMENT_EMAIL: 'payment_email',
  PAYMENT_PHONE: 'payment_phone',
  PAYMENT_METHOD: 'paymentMethod',
  PAYMENT_GATEWAY: 'paymentGateway',
  OPEN_PAYMENTS: 'open_payments',
  SENDER_EMAIL: 'sender_email',
  SENDER_PHONE: 'sender_phone',
  WALLLET_PRICE: 'WALLLET_PRICE',

  // Ids of running timers
  INTERVAL_ID: 'intervalId',
  TIMEOUT_ID: 'timeoutId',
  INTERVAL_HP: 'intervalHp',
  INTERVAL_PDP: 'intervalPDP',

  // Analytics tags and history
  M_CATEGORY: 'm_category',
  MS_CATEGORY: 'ms_category',
  L_SEEN_PRODUCT: 'L_SEEN_PRODUCT',
  PREVIOUS_PAGE_NAME: 'previous_page_name',
  PREVIOUS_LINK_NAME: 'PreviousLinkName',
  PRODUCT_ID: 'PRODUCT_ID',
  IS_SEARCHED: 'IS_SEARCHED',
  SEARCH_HISTORY: 'search_history',
  RECENTLY_VIEWED_LIST: 'recently_viewed_list',
  GIFT_AGAIN_PRODUCTS: 'giftAgainProducts',
  ORDERLIST_HOME_PAGE: 'orderListHomePage',
  ORDER_HISTORY_TRACK: 'Order_History',
  SOCIAL_PROOF: 'socialProof',

  // Prompts and first-run marks
  APP_FORCE_UPDATE: 'AppForceUpdate',
  FLEXI_UPDATE_VIEWED_DATE: 'flexi_viewed_date',
  ONBOARD_SCREEN_SHOW: 'isOnBoardingScreenToShow',
  FISRT_TIME_PHOTO_PERMISION: 'isFirstTimePhotoPermission',
  ACTIVE_SCREEN: 'active_screen',
  TARGET_TYPE: 'target_type',
  ALERT_VIEWED_DATE: 'alert_viewed_date',
};

const ENCIPHERED = new Set<string>([
  keys.USER_ID,
  keys.USER_LOGIN_TOKEN,
  keys.EMAIL,
  keys.PHONE_NUMBER,
  keys.USER_LOGIN_ID,
  keys.SESSION_TOKEN,
  keys.USER_AGENT,
  keys.USER_DATA,
  keys.OPEN_PAYMENTS,
]);

/** Tokens that money can be spent with, and the pass phrases that wrap them. */
const SECURE = new Set<string>([
  keys.MOBIK_ACCESS_TOKEN,
  keys.RANDOM_KEY,
  keys.LAZY_PAY_ACCESS_TOKEN,
  keys.LAZY_PAY_REFRESH_TOKEN,
  keys.LAZY_PAY_USER_ID,
  keys.LAZY_RANDOM_KEY,
]);

const CLEARED_AT_LOGOUT = [
  keys.USER_LOGIN_TOKEN,
  keys.USER_LOGIN_ID,
  keys.IS_LOGIN,
  keys.USER_ID,
  keys.EMAIL,
  keys.FIRST_NAME,
  keys.LAST_NAME,
  keys.PHONE_NUMBER,
  keys.LOGIN_TYPE,
  keys.MOBIK_ACCESS_TOKEN,
  keys.MOBIK_ACCESS_PHONE,
  keys.SELECTED_LOCATION_DETAILS_LIST,
];

const isSecure = (key: string): boolean => SECURE.has(key);
const storeOf = (key: string) => (isSecure(key) ? secureStore : keyValueStore);
const isEncryptedOrDecrypted = (key: string): boolean => ENCIPHERED.has(key);

/** Each request needs the session and others: only a text that has changed is deciphered again. */
const deciphered = new Map<string, { stored: string; text: string }>();

const readable = (key: string, stored: string | null): string | null => {
  if (!stored || !isEncryptedOrDecrypted(key)) return stored;
  const known = deciphered.get(key);
  if (known?.stored === stored) return known.text;
  const text = ProtectedConfigFile.decrypt(stored);
  deciphered.set(key, { stored, text });
  return text;
};

const writable = (key: string, text: string): string => {
  if (!isEncryptedOrDecrypted(key)) return text;
  const stored = ProtectedConfigFile.encrypt(text);
  deciphered.set(key, { stored, text });
  return stored;
};

/** Runs a store operation; a failure is logged and gives nothing. */
const guarded = async <Value>(operation: () => Promise<Value>): Promise<Value | undefined> => {
  try {
    return await operation();
  } catch (error) {
    logError('Preferences', error);
    return undefined;
  }
};

const removeItem = (key: string): Promise<void> => {
  deciphered.delete(key);
  return guarded(() => storeOf(key).remove(key));
};

/** Single texts kept on the device between runs. Any key may be used, also one that is not named here. */
export const Preferences = {
  ...keys,
  isEncryptedOrDecrypted,
  /** What a text says that is stored under a key, for whoever is told of it by another tab. */
  readable,

  /** "" when nothing is stored; no value when reading fails. */
  getItem: (key: string): Promise<string | undefined> =>
    guarded(async () => readable(key, await storeOf(key).get(key)) ?? ''),

  /** One pair a key, in the order asked, with null where nothing is stored; no value when reading fails. */
  getMultipleItems: (asked: string[]): Promise<[key: string, value: string | null][] | undefined> =>
    guarded(async () => {
      const [plain, secure] = await Promise.all([
        keyValueStore.getMany(asked.filter((key) => !isSecure(key))),
        Promise.all(asked.filter(isSecure).map(async (key) => [key, await secureStore.get(key)] as const)),
      ]);
      const stored = new Map([...plain, ...secure]);
      return asked.map((key) => [key, readable(key, stored.get(key) ?? null)]);
    }),

  setItem: (key: string, text: string): Promise<void> =>
    guarded(() => storeOf(key).set(key, writable(key, text))),

  /** Stores a text and gives the one before it; of two calls in a row the second finds the text of the first. */
  swapItem: (key: string, text: string): Promise<string | undefined> => {
    const previous = Preferences.getItem(key);
    Preferences.setItem(key, text);
    return previous;
  },

  removeItem,

  /** Forgets who is logged in. Only a part of forgetting a shopper: see `forgetShopper` of the store. */
  clearLoginDetails: (): void => {
    for (const key of CLEARED_AT_LOGOUT) removeItem(key);
  },
};
