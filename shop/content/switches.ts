/*
 * Builds the plain objects of settings that tell the app what to show, fresh ones at each call,
 * with no shared state and no order of calls to keep. The two that need addresses take the origin
 * from the request, so that pictures and pages point to the host it names. That origin has to be
 * an absolute URL: new URL throws on anything else, and its hostname leaves out scheme and port.
 * The other two need no request; the same-day one borrows the cut-off of the delivery rules.
 */
import { sameDayCutOff } from '../delivery';
import type { ShopRequest } from '../operation';

/**
 * Both keys hold the very same value, not copies: everywhere(true) gives { android: true, ios:
 * true }, but an object passed in is shared, so changing it under one platform changes it under
 * the other. A setting that must differ between the two has to be written out with both keys.
 */
const everywhere = <Value>(value: Value) => ({ android: value, ios: value });

/** The app's remote switches and settings. */
export const features = ({ origin }: ShopRequest) => ({
  appIcon: { activeIcon: '' },
  istConversion: true,
  isChatEnabled: true,
  mergePinAndLocation: true,
  deleteVlrAccount: true,
  showContactUs: true,
  autoSelectionDateAndTimeOnDA: true,
  occasionPopupThankyou: true,
  enableHouseNumberLocality: true,
  onClickPopForIssue: true,
  pdpDefaultSelection: false,
  intlShippingMethodOldflow: false,
  removeLp: false,
  apiDelayAddressEdit: false,
  showFBTAddonsPDP: true,
  showSameDayDeliveryLink: { pdp: true, da: true },
  animationOnButton: { pdp: true, cartPage: true, daPage: true },
  homePageDeliveryOrderStrip: everywhere(true),
  isPlpAddToCartEnable: everywhere(true),
  itemCountOnPLP: everywhere(true),
  socialProofOnPDP: everywhere(true),
  samedayTimerHomeNew: everywhere(true),
  successAnimationInThankYouPage: everywhere(true),
  isMobileNumberValidationEnable: everywhere(false),
  accountDisableMsgOnLogin: 'This account has been closed. Please write to us to open it again.',
  bannerOnLogin: { ...everywhere(true), imageUrl: `${origin}/pictures/banner/gifts/Welcome` },
  bannerOnLoginScreen: `${origin}/pictures/sign/400x340/party/Good%20To%20See%20You`,
  myAccountHeaderImage: `${origin}/pictures/banner/gifts`,
  enableSocialLogin: { enableGoogleLogIn: true, enableFacebookLogIn: true, enableAppleLogIn: true },
  googleLoginAutoPopup: everywhere({
    timer: 3000,
    showOnHomePage: false,
    showOnPlpPage: false,
    showOnPdpPage: false,
  }),
  newLocationConfirmPopup: {
    enabled: true,
    text: 'Is this where your gift is going?',
    textColor: '#FFFFFF',
    bgColor: '#3D4D2E',
  },
  homeFooterOffers: { enabled: false, offersData: [] },
  cartMessageToast: {
    enabled: true,
    text: 'Today’s slots fill up fast: order now to keep yours.',
    textColor: '#FFFFFF',
    bgColor: '#3D4D2E',
  },
  hideFiltersForR2: [],
  timerForOfferBanner: 3000,
  addExtraKeyInPLPApi: true,
  addExtraKeyValueInPLPApi: 'yes',
  mediaQueryEmail: 'press@example.com',
  textOnPayButton: '',
  intlThankYouPageMessage:
    'Our florist abroad has your order and will call the receiver if the door stays closed.',
  personalizedImageURLPath: { domain: origin, imagePath: '/site/personalise/' },
  webDomain: new URL(origin).hostname,
  webviewRedirectUrl: 'pay.example.com',
  singaporeCategory: {
    category: 'singapore/gifts',
    location: `${origin}/site/singapore`,
    appToBrowserEnabled: true,
  },
  appUpdatePopUp: {
    title: 'A fresher app is ready',
    description: 'Update for quicker gifting and new surprises.',
  },
  appUpdate: { android: [], ios: [] },
  appMaintenance: { visible: false, image: '', action: '' },
  relayConfig: { enableRelay: false, pollingCount: 2, pollingDuration: 3000 },
});

/** Which server each screen asks, and where the content platform is. */
export const platformSwitches = ({ origin }: ShopRequest) => ({
  app: {
    homePage: { page: false },
    infoPage: { page: true },
    menu: { page: false },
    plp: {
      page: true,
      categoriesLive: [],
      gate: { intl: true },
      defaultIndiaCategory: 'gifts',
      allPlpToR2: false,
    },
    verdict: true,
    searchPage: { page: true },
  },
  discoveryConfig: { host: `${origin}/platform` },
});

/**
 * Cuts the seconds off: '18:00:00' becomes '18:00', a time of day in India without date or zone.
 * This needs two-digit hours, since '9:00:00' would become '9:00:'. The same constant caps the
 * last call of the slots, so changing it moves both; a slot may close sooner, as the one from 17
 * to 21 does at 16:00.
 */
export const sameDayLink = () => ({
  cutoffTimestamp: sameDayCutOff.slice(0, 5),
  appSameDayLinkMsg: 'Want Delivery on Same Day ? View Available Gifts',
  appSameDayCategory: 'same-day-delivery-gifts',
});

/** The location sheet of the product lists: it opens by itself on the first visit of a shopper without a location. */
export const locationSheet = () =>
  everywhere({
    isAutoPopupOn: true,
    isAutoGateEnabledOnPLP: true,
    isAutoPoupMandate: false,
    isAutoGateMandateOnPLP: false,
    autoTriggerLock: 3000,
    title: 'Where is your gift going?',
    description: 'Tell us the pincode, and every gift shows when it can be there.',
  });
