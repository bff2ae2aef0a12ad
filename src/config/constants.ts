import type { LooseRecord } from '@/base/records';
import { appWindow } from '@/platform/window';
import { engagementEvents } from './engagementEvents';
import { eventValues } from './eventValues';
import { messages } from './messages';
import { lowerCase, ownNames, words } from './naming';
import { pageNames } from './pageNames';
import { settings } from './settings';

const fixedValues = {
  ...pageNames,
  ...eventValues,
  ...messages,
  CLEVERTAP: engagementEvents,

  DEVICE_WIDTH: Math.round(appWindow.width),
  DEVICE_HEIGHT: Math.round(appWindow.height),

  // Links that open the app: sources of patterns. Group 1 is the scheme, group 2 what precedes the path word.
  DEEPLINK_ACCOUNT: '^(http://|https://)?(.*)?/account/(.*)',
  DEEPLINK_ABONDANCART: '^(http://|https://)?(.*)?/control/loadCustomerAbandonedCart?(.*)',
  DEEPLINK_PAYMENTNC: '^(http://|https://)?(.*)?/control/efl?(.*)',
  DEEPLINK_RETRY_PAYMENT: '^(http://|https://)?(.*)?/control/retrypayment?(.*)',
  DEEPLINK_RETRY_PAYMENT_N: '^(http://|https://)?(.*)?/control/?(.*)?/retrypayment?(.*)',
  DEEPLINK_TRACK_SUBORDER: '^(http://|https://)?(.*)?/account/trackvieworder?(.*)',
  DEEPLINK_TRACK_ORDER: '^(http://|https://)?(.*)?/control/customerorder-view?(.*)',
  DEEPLINK_HELP: '^(http://|https://)?(.*)?/contact-us(.*)',
  DEEPLINK_CONTACT_US: '^(http://|https://)?(.*)?/contactus(.*)',
  DEEPLINK_SEARCH: '^(http://|https://)?(.*)?/search?(.*)',
  DEEPLINK_CATEGORY: '^(http://|https://)?(.*)?/[a-z]+(.*)$',
  DEEPLINK_WPRESS: '^(http://|https://)?(.*)?/(blog|corporate|brightnook).*$',
  DEEPLINK_INFO:
    '^(http://|https://)?(.*)?/(info|appinfo|article|campaigns|offers|services|quotes|shayari|ideas)/.*$',
  DEEPLINK_GIFT: '^(http://|https://)?(.*)?/gift/.*$',
  ...ownNames('url', 'onelink', 'whatsapp', 'utm_campaign', 'FOUND'),

  // Statuses of server replies
  /** Written to the error log once the retries are used up. */
  STATUS_ERROR: [103, 500, 401, 403] as readonly number[],
  /** Start a silent re-login. */
  AUTH_ERROR: [401, 403] as readonly number[],
  /** Sent again. */
  SERVER_ERROR: [103, 500] as readonly number[],

  // What one screen asks of another, and what it hands back
  RESULT_OK: -1,
  NEW_ADDRESS_REQUEST: '1001',
  EDIT_ADDRESS_REQUEST: '1002',
  CHANGE_ADDRESS: 2,
  CHANGE_MESSAGE_CARD: 3,
  NO_FILTER: 0,
  FILTER_APPLIED: 1,
  CLEAR_FILTER: 2,
  /** Levels of a product's variants: first feature, second feature, flavour. */
  VARIANT: 0,
  S_VARIANT: 1,
  F_VARIANT: 2,
  GOTOCART: 0,
  BUYNOW: 1,
  ADDTOCART: 2,
  /** The list that the gift finder picks from. */
  OCCASION: '1',
  GIFT_LIST: '2',

  // Limits
  MAX_PASSWORD_LENGTH: 20,
  /** Most entries of the stored social-proof list, and how many hours each lives. */
  SOCIAL_NUMBER: 49,
  SOCIAL_EXPIRE_TIME: 24,
  /** Days for which a put-off update prompt stays away. */
  LATER_APP_UPDATE: 3,
  /** Days between two prompts to rate the app. */
  RATE_US_TARGET: '30',
  /** The prompt to rate the app waits for the next screen that has it, or for the days above. */
  SCREEN: 'screen',
  DAYS: 'days',

  // Catalogue and site
  INDIA_CATALOG: 'india',
  SAME_DAY_DELIVERY: 'same-day-delivery-gifts',
  KEEPSAKE_PLAN_CATEGORY: 'keepsake-plan',
  Singapore_Category: 'singapore/gifts',
  /** Stand before and after the category id in the name of a list's first banner. */
  GIFTLIST_CATEGORY_BANNER: 'cs-listing/',
  GIFTLIST_CATEGORY_FIRST: '_0',
  /** Services of the content platform. */
  LANTERN: 'lantern',
  HARBOR: 'harbor',
  PRIVACY_POLY: 'appinfo/privacy-policy',
  FRANCHISE_ENQ: 'appinfo/franchise-programme',
  BECOME_A_PARTNER: 'appinfo/become-a-partner',
  WEEDING_ENQ: 'appinfo/weddings-n-events?pageType=services',
  privacy_URL: '/info/privacy-policy',
  TC_URL: '/info/terms-and-conditions',
  HTML_PAGE: 'htmlpage',
  NORMAL_LIST: 'normalList',
  QUICK_SEARCH: 'QuickSearch',
  STATE: 'administrative_area_level_1',
  ...ownNames('India', 'promotionalBanner', 'QUERY', 'SUGGESTION'),
  ...lowerCase('MICROSITE', 'CAPSULES', 'POPULAR', 'LOCALITY', 'POSTAL_CODE'),

  // Kinds of products and days
  ...ownNames(
    'PERSONALIZED',
    'COURIER',
    'EXPRESS',
    'CAKE',
    'INTERNATIONAL',
    'DIGITAL_GOOD',
    'FBT_PRODUCT',
    'image',
    'TODAY',
    'TOMMAROW',
    'Today',
    'Tomorrow',
    'zipcode',
  ),
  defaultCourerTimeSlot: '09:00 am - 09:00 pm',

  // Kinds of login
  NORMAL_LOGIN: 'normal_login',
  OTP_LOGIN: 'otp_Login',
  SIGNUP_LOGIN: 'signup_Login',
  FORGOT_LOGIN: 'forgot_Login',
  GOOGLE_LOGIN: 'google_Login',
  FACEBOOK_LOGIN: 'facebook_login',
  APPLE_LOGIN: 'apple_login',
  SKIP: 'skip_login',
  ...ownNames('AUTHORIZED'),

  // Photos: the permission to read them, and how an upload stands
  ...ownNames('granted', 'denied', 'unavailable', 'blocked', 'IN_PROGRESS', 'COMPLETED', 'ERROR'),

  // Payment
  RPAY: 'EXT_RPAY',
  PAYU: 'EXT_PAYU',
  RELAY: 'EXT_RELAY',
  EXP_OPTION: ['Paytm', 'Ola Money', 'Freecharge'],
  AUTO_OPTION: ['Mobikwik'] as readonly string[],
  CLPS_OPTION: ['UPI'] as readonly string[],
  LazyPay: 'Pay Later(Lazy Pay)',
  BNPL: 'Buy Now Pay Later',
  /** Stands in for the order id when the order was already made. */
  ORDER_CREATED: 'OrderCreated',
  currency: 'inr',
  ...words('Saved_UPI', 'Saved_Cards'),
  ...ownNames(
    'EXT_PAYTM',
    'EXT_MBKWK',
    'EXT_VLR_WALLET',
    'Wallet',
    'MOBILE_IPHONE',
    'MOBILE_ANDROID',
    'paymentoptions',
    'success',
    'INR',
  ),

  // Documents that the server keeps for the app
  ...ownNames(
    'APP_SOCIAL_PROOF_CONFIG',
    'APP_PAYMENT_LABEL',
    'PAYMENT_OPTIONS_INFO',
    'INFO_TO_FIND_UPI_ID',
    'APP_SAVE_CARD_RBI_GUIDELINES',
    'APP_BIN_LOCKING_CONTENT',
    'VLR_APP_WALLET_OFFERS',
    'APP_DOORBELL_CONFIG',
    'APP_GROCERY_VENDOR_DETAILS',
    'know_more',
    'PAYMENT_IN_PROGRESS_AND_PNC_MSG',
    'APP_DELETE_ACC_REASONS',
    'PRODUCT_ATTR_TAG',
    'appDynamicSearchTextSuggestions',
  ),
  OFFERS_MODULE_CONTENT_ID: 'app_offers_module',
  OrderRelationTrackInfo: 'ORDER_RELATION_TRACK_INFO',
  App_Country_List: 'country-code',
  GOOGLE_PLACE_KEY: 'APP_RESTRICT_PLACE_KEY',

  /** Stored on the device: ids of the products in the cart. */
  ...ownNames('isAddedCartProductIds'),

  // Icons of the password field, kinds of update prompt
  Visibility: 'visibility',
  Visibility_Off: 'visibility-off',
  Flexi_Update: 'flexi_update',
  Force_Update: 'force_update',

  // Parts of a list's banner document. `exec` and `test` keep their place between calls: use `matchAll`.
  TAG_REGEX_LI: /<li([\s\S]*?)li>/g,
  TAG_REGEX_CAT: /href=['"](.+?)['"]/g,
  TAG_REGEX_PATH: /<img src="(.+?)"/g,
  TAG_REGEX_ALT: /alt="(.+?)"/g,
  TAG_REGEX_SPAN: /<span([\s\S]+?)span>/g,
  /** What can be written on a cake. */
  INPUT_MESSAGE_REGEX: /^[\s\w%$#@!+,.;:<>'"/\\|`~\-()[\]*{}^&?]*$/,

  // Keys for outside services
  ANDROID_GOOGLE_PLACE_API_KEY: settings.placesKeyAndroid,
  IOS_GOOGLE_PLACE_API_KEY: settings.placesKeyIos,
  GOOGLE_PLACE_API_KEY_ANDROID: settings.placesSearchKeyAndroid,
  SENTRY_DSN: settings.crashReportAddress,
  NEW_RELIC_IOS_KEY: settings.monitoringTokenIos,
  NEW_RELIC_ANDROID_KEY: settings.monitoringTokenAndroid,
  APP_SECRET_PASSWORD: settings.preferencesPassPhrase,
} as const;

/** Addresses follow the settings at the moment of use. */
const changingValues = {
  /** Hosts whose pages belong to the shop. */
  get VLR_DOMAIN(): readonly string[] {
    return settings.ownHosts;
  },
  get geoApi() {
    return `${settings.geoHost}/v1/ip/geo.json`;
  },
  get CountryListURL() {
    return `${settings.staticHost}/lantern/v1/global/static/country/mobile/countrieslist`;
  },
  get INDIA_FLAG() {
    return `${settings.imageHost}/assets/images/custom/country-flags/India.png`;
  },
  get Singapore_URL() {
    return settings.singaporeSite;
  },
  get Corporate_Gifts_URL() {
    return `${settings.webDomain}/corporate`;
  },
  get KEEPSAKE_PLAN_URL() {
    return `${settings.mobileSiteDomain}/keepsake-plan`;
  },

  /** Settings that the engagement service sends; its tracker replaces them as a whole. */
  ClevertapVariables: { squariclesBanner: '' } as LooseRecord,
};

/**
 * The app's constants, by the names that all screens and helpers use. The fixed ones are added to the changing
 * ones, never the other way round: copying a getter would copy the value that it has now.
 */
export const AppConstant = Object.assign(changingValues, fixedValues);
