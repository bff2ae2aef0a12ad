import { createListeners } from '@/base/listeners';
import { asList, asNumber, asRecord, asText, isRecord, type LooseRecord } from '@/base/records';
import { system } from '@/platform/system';
import { AppConstant } from './constants';
import { Preferences } from './preferences';
import { settings } from './settings';

/** The page on which a gift's picture is made, in the two parts that are put before the gift's own name. */
const personalisationPage = () => ({
  domain: settings.webDomain,
  path: `/appinfo/_pp/${new URL(settings.mobileSiteDomain).host}/`,
});

/** The values before any document has arrived; a start without network runs on them. */
const builtIn = {
  // From the feature document
  /** Name of the alternate app icon; no value for the usual one. */
  appIcon: '' as string | undefined,
  deleteVlrAccount: false,
  autoSelectionDateAndTimeOnDA: false,
  accountDisableMsgOnLogin: '',
  pdpAnimationButton: false,
  DaAnimationButton: false,
  cartScreenAnimationButton: false,
  /** Delivery dates are counted in India's time, wherever the phone is. */
  istConversionEnabled: true,
  isChatEnabled: true,
  mediaQueryEmail: '',
  textOnPayButton: '',
  bannerUrl: '',
  cartMessageToast: {} as LooseRecord,
  /** One field for pincode and place. */
  mergePinAndLocation: true,
  intlThankYouPageMessage: '',
  /** Facet fields that the filters leave out. */
  hideFiltersForR2: [] as string[],
  offerNotification: [] as unknown[],
  enableOfferNotification: false,
  isMobileNumberValidationEnable: false,
  plpAddToCartEnable: false,
  socialProof: false,
  isItemCountOnPLPEnable: false,
  homePageDeliveryOrderStrip: false,
  bannerOnLoginEnabled: false,
  successAnimationInThankYouPage: false,
  showFbtAddonsPDP: false,
  enableHouseNumberLocality: false,
  /** Milliseconds until the sign-in prompt comes up by itself. */
  timerForGoogleLoginPopup: 3000,
  showGoogleLoginPopupHome: false,
  showGoogleLoginPopupPLP: false,
  showGoogleLoginPopupPDP: false,
  samedayTimerHomeNew: false,
  imagePersonalizeDomain: personalisationPage().domain,
  imagePersonalizePath: personalisationPage().path,
  /** Host name that counts as the shop's own web site. */
  webDomain: '',
  onClickPopForIssue: false,
  apiDelayAddressEdit: false,
  singaporeCategoryID: '',
  singaporeWebURL: '',
  appToBrowserEnabled: false,
  /** Milliseconds that a carousel shows one banner. */
  timerForOfferBanner: 3000,
  showSameDayDeliveryLink: {} as LooseRecord,
  addExtraKeyInPLPApi: false,
  addExtraKeyValueInPLPApi: 'yes',
  locationConfirmPopup: {} as LooseRecord,
  bannerOnLoginScreen: '',
  myAccountHeaderImage: '',
  appUpdatePopUp: {} as LooseRecord,
  pdpDefaultSelection: false,
  /** Addresses that contain this text open in the system's browser. */
  webviewRedirectUrl: '',
  showContactUs: false,
  intlShippingMethodOldflow: false,
  removeLp: false,
  occasionPopupThankyou: false,
  appMaintenance: {} as LooseRecord,
  enableRelayForPayment: false,
  /** Address with which each UPI app is opened to pay. */
  appSchemeMapping: {
    paytm: 'paytmmp://pay',
    phonepe: 'phonepe://pay',
    google_pay: 'gpay://upi/pay',
    amazonpay: 'amazonpay://upi/pay',
    cred: 'credpay://upi/pay',
    credpay: 'credpay://upi/pay',
  } as Record<string, string>,
  pollingCount: 2,
  pollingDuration: 3000,

  // From the platform document: which screens the content platform serves
  isHomePageR2Enable: false,
  isInfoPageR2Enable: false,
  isCategoryMenuR2Enable: false,
  isPlpSwitchToR2: false,
  categoriesLiveR2: [] as string[],
  gateIntlEnable: false,
  verdictEnabled: false,
  isSearchPageR2Enable: false,
  isSearchPageHistoryR2Enable: false,
  defaultIndiaCategory: 'gifts',
  allPlpToR2: false,

  // From the same-day document
  /** Time of day, "HH:MM", after which the same-day link is hidden. */
  sameDayLinkCutOffTime: '',
  sameDayLinkMsg: AppConstant.SAME_DAY_MSG as string,
  sameDayLinkCategory: AppConstant.SAME_DAY_DELIVERY as string,

  // From the wallet property: store credit
  vlrcashswitch: false,
  vlrcashwithgiftcoupon: true,
  vlrWalletSelected: '',

  // From the payment page
  enableUPIPaymentOption: true,
  enableEnterUPIPaymentOption: true,

  // From nobody
  isOccasionListR2: true,
  onSelectVariant: true,
  isPushDateOnCheckoutPage: false,
  categoriesLiveForR2Intl: [] as string[],
  editRecipientInfo: false,
  editSenderInfo: false,
  editCakeCardMsg: false,
};

export type Features = Readonly<typeof builtIn>;

const textsIn = (value: unknown): string[] => asList(value).map(asText).filter(Boolean);

/** A switch that the document keeps per phone system. */
const isOnHere = (value: unknown): boolean => Boolean(asRecord(value)[system]);

const readSchemes = (value: LooseRecord): Record<string, string> =>
  Object.fromEntries(Object.entries(value).map(([app, scheme]) => [app, asText(scheme)]));

/** What a later document does not mention keeps its last value here, unlike everywhere else. */
const readRelay = (relay: LooseRecord, current: Features): Partial<Features> => ({
  enableRelayForPayment: Boolean(relay.enableRelay ?? current.enableRelayForPayment),
  appSchemeMapping: isRecord(relay.appSchemeMapping)
    ? readSchemes(relay.appSchemeMapping)
    : current.appSchemeMapping,
  pollingCount: asNumber(relay.pollingCount) || current.pollingCount,
  pollingDuration: asNumber(relay.pollingDuration) || current.pollingDuration,
});

const readPersonalisation = (page: unknown): Partial<Features> =>
  isRecord(page)
    ? {
        imagePersonalizeDomain: asText(page.domain) || personalisationPage().domain,
        imagePersonalizePath: asText(page.imagePath) || personalisationPage().path,
      }
    : {};

const readFeatures = (document: LooseRecord, current: Features): Partial<Features> => {
  const icon = asRecord(document.appIcon).activeIcon;
  const animation = asRecord(document.animationOnButton);
  const offers = asRecord(document.homeFooterOffers);
  const googlePrompt = asRecord(asRecord(document.googleLoginAutoPopup)[system]);
  const singapore = asRecord(document.singaporeCategory);
  return {
    appIcon: typeof icon === 'string' ? icon : undefined,
    deleteVlrAccount: Boolean(document.deleteVlrAccount),
    autoSelectionDateAndTimeOnDA: Boolean(document.autoSelectionDateAndTimeOnDA),
    accountDisableMsgOnLogin: asText(document.accountDisableMsgOnLogin),
    pdpAnimationButton: Boolean(animation.pdp),
    DaAnimationButton: Boolean(animation.daPage),
    cartScreenAnimationButton: Boolean(animation.cartPage),
    istConversionEnabled: Boolean(document.istConversion),
    isChatEnabled: Boolean(document.isChatEnabled),
    mediaQueryEmail: asText(document.mediaQueryEmail),
    textOnPayButton: asText(document.textOnPayButton),
    bannerUrl: asText(asRecord(document.bannerOnLogin).imageUrl),
    cartMessageToast: asRecord(document.cartMessageToast),
    mergePinAndLocation: Boolean(document.mergePinAndLocation),
    intlThankYouPageMessage: asText(document.intlThankYouPageMessage),
    hideFiltersForR2: textsIn(document.hideFiltersForR2),
    offerNotification: asList(offers.offersData),
    enableOfferNotification: Boolean(offers.enabled),
    isMobileNumberValidationEnable: isOnHere(document.isMobileNumberValidationEnable),
    plpAddToCartEnable: isOnHere(document.isPlpAddToCartEnable),
    socialProof: isOnHere(document.socialProofOnPDP),
    isItemCountOnPLPEnable: isOnHere(document.itemCountOnPLP),
    homePageDeliveryOrderStrip: isOnHere(document.homePageDeliveryOrderStrip),
    bannerOnLoginEnabled: isOnHere(document.bannerOnLogin),
    successAnimationInThankYouPage: isOnHere(document.successAnimationInThankYouPage),
    showFbtAddonsPDP: Boolean(document.showFBTAddonsPDP),
    enableHouseNumberLocality: Boolean(document.enableHouseNumberLocality),
    timerForGoogleLoginPopup: asNumber(googlePrompt.timer) || builtIn.timerForGoogleLoginPopup,
    showGoogleLoginPopupHome: Boolean(googlePrompt.showOnHomePage),
    showGoogleLoginPopupPLP: Boolean(googlePrompt.showOnPlpPage),
    showGoogleLoginPopupPDP: Boolean(googlePrompt.showOnPdpPage),
    samedayTimerHomeNew: isOnHere(document.samedayTimerHomeNew),
    ...readPersonalisation(document.personalizedImageURLPath),
    webDomain: asText(document.webDomain),
    onClickPopForIssue: Boolean(document.onClickPopForIssue),
    apiDelayAddressEdit: Boolean(document.apiDelayAddressEdit),
    singaporeCategoryID: asText(singapore.category) || AppConstant.Singapore_Category,
    singaporeWebURL: asText(singapore.location) || AppConstant.Singapore_URL,
    appToBrowserEnabled: Boolean(singapore.appToBrowserEnabled),
    timerForOfferBanner: asNumber(document.timerForOfferBanner) || builtIn.timerForOfferBanner,
    showSameDayDeliveryLink: asRecord(document.showSameDayDeliveryLink),
    addExtraKeyInPLPApi: Boolean(document.addExtraKeyInPLPApi),
    addExtraKeyValueInPLPApi: asText(document.addExtraKeyValueInPLPApi) || builtIn.addExtraKeyValueInPLPApi,
    locationConfirmPopup: asRecord(document.newLocationConfirmPopup),
    bannerOnLoginScreen: asText(document.bannerOnLoginScreen),
    myAccountHeaderImage: asText(document.myAccountHeaderImage),
    appUpdatePopUp: asRecord(document.appUpdatePopUp),
    pdpDefaultSelection: Boolean(document.pdpDefaultSelection),
    webviewRedirectUrl: asText(document.webviewRedirectUrl) || settings.paymentLinkHost,
    showContactUs: Boolean(document.showContactUs),
    intlShippingMethodOldflow: Boolean(document.intlShippingMethodOldflow),
    removeLp: Boolean(document.removeLp),
    occasionPopupThankyou: Boolean(document.occasionPopupThankyou),
    appMaintenance: asRecord(document.appMaintenance),
    ...readRelay(asRecord(document.relayConfig), current),
  };
};

const readPlatform = (app: LooseRecord): Partial<Features> => {
  const productList = asRecord(app.plp);
  const search = asRecord(app.searchPage);
  return {
    isHomePageR2Enable: Boolean(asRecord(app.homePage).page),
    isInfoPageR2Enable: Boolean(asRecord(app.infoPage).page),
    isCategoryMenuR2Enable: Boolean(asRecord(app.menu).page),
    isPlpSwitchToR2: Boolean(productList.page),
    categoriesLiveR2: textsIn(productList.categoriesLive),
    gateIntlEnable: Boolean(asRecord(productList.gate).intl),
    verdictEnabled: Boolean(app.verdict),
    isSearchPageR2Enable: Boolean(search.page),
    isSearchPageHistoryR2Enable: Boolean(search.recentSearch),
    defaultIndiaCategory: asText(productList.defaultIndiaCategory) || builtIn.defaultIndiaCategory,
    allPlpToR2: Boolean(productList.allPlpToR2),
  };
};

const readSameDay = (document: LooseRecord): Partial<Features> => ({
  sameDayLinkCutOffTime: asText(document.cutoffTimestamp),
  sameDayLinkMsg: asText(document.appSameDayLinkMsg) || builtIn.sameDayLinkMsg,
  sameDayLinkCategory: asText(document.appSameDayCategory) || builtIn.sameDayLinkCategory,
});

const readWallet = (value: LooseRecord): Partial<Features> => {
  const wallet = asRecord(value.wallet);
  return {
    vlrcashswitch: Boolean(value.vlrcashswitch),
    vlrcashwithgiftcoupon: wallet.walletWithCouponCodes === 'Y',
    vlrWalletSelected: asText(wallet.vlrWalletSelected),
  };
};

/** Told after each change of a switch. */
export const featureListeners = createListeners();

/** The only way to change switches, so that open screens hear of it. */
const change = (changes: Partial<Features>): void => {
  Object.assign(FeatureControl, changes);
  featureListeners.tell();
};

const operations = {
  change,

  setFeatureControl: (document: unknown): void => {
    const given = asRecord(document);
    change(readFeatures(given, FeatureControl));
    // The sign-in screens want these switches before a document has arrived, so they outlive the run.
    if (given.enableSocialLogin) {
      Preferences.setItem(Preferences.SOCIAL_LOGIN_STATUS, JSON.stringify(given.enableSocialLogin));
    }
  },

  /** Takes the `app` section of the platform document. */
  setR2Configuration: (app: unknown): void => change(readPlatform(asRecord(app))),
  setSameDayDataCutOffTime: (document: unknown): void => change(readSameDay(asRecord(document))),
  setVlrWallet: (value: unknown): void => change(readWallet(asRecord(value))),
};

/**
 * Switches and settings that the servers can change while the app runs. Read them at the moment of use; a
 * component reads them through `useFeature`.
 */
export const FeatureControl: Features & typeof operations = { ...builtIn, ...operations };
