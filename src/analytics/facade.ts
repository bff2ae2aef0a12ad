import { logError } from '@/base/errorLog';
import type { ProductDetails } from '@/base/product';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { facebookEvents } from '@/platform/facebookEvents';
import { isInternationalProduct } from '@/utils/productKinds';
import type { ShippingSummary } from '@/utils/shippingSummary';
import { AppsFlyer, type DateChange } from './attribution';
import { FreshChat } from './chat';
import { setProductDetailPDP } from './customerData/productRecords';
import { CDPAnalyticsTracker } from './customerData/tracker';
import { CleverTapTracker } from './engagement/tracker';
import { FirebaseAnalyticsTracker, FirebaseConstant } from './firebaseAnalytics';
import { guarded } from './guarded';
import type { Known } from './known';
import type { ListRecord, SuggestionDetails } from './webAnalytics/search';
import { AdobeAnalyticsTracker } from './webAnalytics/tracker';

const { HOME, PLP, PDP, CDP_PDP, CheckOut, SIGNUP_LOGIN } = AppConstant;

type Product = ProductDetails | undefined;

// Product page

const DIGITAL_GIFT = '_DG';
/** Photos, their number, message, model and type: the shopper has only begun. */
const NOT_PERSONAL_YET = ['', '', '', '', ''] as const;

const tellCustomerData = (productMain: Product, product: Product, from: string): void => {
  const view = setProductDetailPDP(from, product);
  if (productMain?.skuCode?.includes(DIGITAL_GIFT))
    CDPAnalyticsTracker.cdp_digital_product(
      ...NOT_PERSONAL_YET,
      view.productId,
      view.price,
      view.currency,
      '~~',
      from,
      PDP,
      runValues.widgetClicked,
      CDP_PDP,
    );
  else CDPAnalyticsTracker.cdp_productGet(view, CDP_PDP);
};

/** Told once while the shopper stays with a gift, however often its page is opened. */
const tellView = async (product: ProductDetails, params?: LooseRecord, pincode?: string): Promise<void> => {
  const { productId, productName } = product;
  if (!productId) return;
  if ((await Preferences.swapItem(Preferences.L_SEEN_PRODUCT, productId)) === productId) return;
  AdobeAnalyticsTracker.productView(`${PDP}:${asText(productName)}`, { ...product, pincode }, 0, params);
};

// Where gifts go, and what is searched

const onDevice = (details: object) => ({ ...details, device: 'app' });

const gateEvent = (operation: string, name: string) =>
  guarded(operation, (page: string, details: LooseRecord = {}) =>
    CDPAnalyticsTracker.cdp_gateClickEvent(page, onDevice(details), name),
  );

const gateButton = gateEvent('gateButtonClicked', 'Gate_Button_Clicked');
const gatePinCode = gateEvent('gatePinCodeClicked', 'Gate_Pincode_Clicked');

const searchEvent = (operation: string, name: string, linkName: string) =>
  guarded(operation, (page: string, details: SuggestionDetails = {}) => {
    CDPAnalyticsTracker.cdp_ClickEvents(page, onDevice(details), name);
    AdobeAnalyticsTracker.baseTaggingForSearchSuggestions(`${page}:gate`, details, linkName, page);
  });

/**
 * Tells every service that wants to know what the shopper does. What only one service wants to know, screens tell its
 * tracker. No operation throws, and none is waited for.
 */
export const AnalyticsTracker = {
  logError,
  trackServerError: FirebaseAnalyticsTracker.trackServerError,
  creteOrderFailed: FirebaseAnalyticsTracker.creteOrderFailed,

  /** Given what opens a link, and what notes that a message of the engagement service has opened the app. */
  init: guarded('init', (openLink: (link: string) => void, onNotificationOpened: () => void) => {
    CDPAnalyticsTracker.getNotificationPermissions();
    FreshChat.appOpen();
    CleverTapTracker.init(openLink, onNotificationOpened);
    AppsFlyer.init(openLink);
  }),

  setUserScreen: guarded(
    'setUserScreen',
    (screenName: string, adobePage: string = '', adobeCategory: string = '', sendAdobe: boolean = true) => {
      FirebaseAnalyticsTracker.setUserScreen(screenName);
      AppsFlyer.pageVisit(screenName);
      if (adobePage && adobeCategory && sendAdobe)
        AdobeAnalyticsTracker.generalTagging(`${adobeCategory}:${adobePage}`, adobePage, adobeCategory);
    },
  ),

  /** Given the account as the server sends it. */
  login: guarded('login', (account: unknown, loginType?: string) => {
    const isRegistration = loginType === SIGNUP_LOGIN || asRecord(account).emailAddressExists === false;
    AppsFlyer.login(account, isRegistration);
    FreshChat.login(account);
  }),
  logout: guarded('logout', () => {
    FreshChat.logout();
    // It keeps what it was told last, and knows no other way to forget.
    facebookEvents.setUserData({ fn: '', em: '', ph: '' });
  }),

  homePage: (): void => AdobeAnalyticsTracker.generalTagging('home:india', HOME, HOME),
  filterScreen: (): void =>
    AdobeAnalyticsTracker.generalTagging('filter:india', 'Filter Screen', 'Filter Screen'),

  giftFinder: guarded('giftFinder', (occasion?: string, giftType?: string, pageName: string = '') => {
    AppsFlyer.giftFinder(occasion || 'NA', giftType || 'NA');
    FirebaseAnalyticsTracker.updateQuickSearchEvent(FirebaseConstant.Event_Quick_Search, occasion, giftType);
    CDPAnalyticsTracker.cdp_findGift(HOME, PLP, 'findGift', occasion, giftType, '', '', pageName);
  }),

  categoryPage: guarded('categoryPage', (list: ListRecord, searchText: string = '') => {
    AdobeAnalyticsTracker.categoryPage(list, searchText);
    AppsFlyer.categoryPage(list);
  }),

  searchSuggestionClicked: searchEvent(
    'searchSuggestionClicked',
    'SearchSuggestion_Clicked',
    'Searchsuggestion Clicked',
  ),
  // The quotation mark belongs to the name.
  noResultsFoundOnSearch: searchEvent('noResultsFoundOnSearch', 'NoSearchResults', '‘nosearchresults'),

  gateButtonClicked: (page: string, details?: LooseRecord): void => gateButton(page, { ...details, page }),
  gatePinCodeClicked: (page: string): void => gatePinCode(page),
  gatePinCodeSelected: gateEvent('gatePinCodeSelected', 'Gate_Pincode_Selected'),
  gateDontKnowPinCodeClicked: gateEvent('gateDontKnowPinCodeClicked', 'Gate_DontKnowPincode_Clicked'),
  gateDontKnowPinCodeSelected: gateEvent('gateDontKnowPinCodeSelected', 'Gate_DontKnowPincode_Selected'),
  gateCountryClicked: gateEvent('gateCountryClicked', 'Gate_Country_Clicked'),
  gateCountrySelected: gateEvent('gateCountrySelected', 'Gate_Country_Selected'),
  gateCityClicked: gateEvent('gateCityClicked', 'Gate_City_Clicked'),
  gateCitySelected: gateEvent('gateCitySelected', 'Gate_City_Selected'),
  gateContinueClicked: gateEvent('gateContinueClicked', 'Gate_Continue_Clicked'),

  /** Given the gift as loaded, the chosen variant, and the parameters that the page was opened with. */
  pdpPage: guarded(
    'pdpPage',
    (productMain: Product, product: Product, params?: LooseRecord, pincode?: string) => {
      tellCustomerData(productMain, product, asText(params?.fromScreen));
      AppsFlyer.pdpPage(productMain, params);
      return product && tellView(product, params, pincode);
    },
  ),

  onLocationSelection: guarded(
    'onLocationSelection',
    (productId: Known, pincode: Known, serviceable: 'Y' | 'N', fromScreen: Known) => {
      AppsFlyer.onLocationSelection(productId, pincode, serviceable);
      CDPAnalyticsTracker.cdp_getLocation(
        fromScreen,
        PDP,
        pincode,
        serviceable === 'Y',
        productId || '',
        CDP_PDP,
      );
    },
  ),

  /** Without a day the gift cannot go to that place. A day that is chosen in the checkout is reported from there. */
  deliveryDate: guarded(
    'deliveryDate',
    (
      product: Product,
      pincode: string | undefined,
      date: string | undefined,
      shipping?: Partial<ShippingSummary>,
      fromScreen: string = '',
      _city: string = '',
      pageName: string = '',
    ) => {
      if (!date) {
        const place = `delivery detail:${asText(product?.catalogId)}:${asText(product?.productId)}`;
        AdobeAnalyticsTracker.pincodeNotServiceable(place, product, pincode);
      }
      if (FeatureControl.isPushDateOnCheckoutPage && !isInternationalProduct(product)) return;
      AppsFlyer.deliveryDate(product?.productId, pincode, date, shipping);
      CDPAnalyticsTracker.cdp_delivery(
        fromScreen,
        date ?? '',
        '1',
        shipping?.shippingMethodName ?? '',
        shipping?.shippingPrice ?? '',
        shipping?.selectedTimeSlot ?? '',
        pageName,
      );
    },
  ),

  /** The image is told to no service. */
  addToCart: (
    productId: Known,
    productName: Known,
    categoryId: Known,
    _imageUrl: Known,
    price: Known,
    quantity: Known,
  ): void => AppsFlyer.addToCart(productId, productName, categoryId, price, quantity),
  removeFromCart: AppsFlyer.removeFromCart,

  /** Given the cart as the server sends it. */
  cartPage: guarded('cartPage', (cart: unknown, pageName: string, prices?: unknown, date?: string) => {
    AdobeAnalyticsTracker.cartView(pageName, cart, date);
    AppsFlyer.cartPage(cart, prices);
  }),

  /** Given the delivery groups for the one service, and the server's reply with the cart for the other. */
  daPage: guarded('daPage', (groups: unknown, total: Known, cartReply?: unknown, date?: string) => {
    if (groups) AppsFlyer.daPage(groups, total);
    if (cartReply) AdobeAnalyticsTracker.deliveryPage('checkout:delivery_address', cartReply, date);
  }),

  deliveryDateDA: guarded('deliveryDateDA', (change: DateChange, fromScreen?: string) => {
    AppsFlyer.deliveryDateDA(change);
    CDPAnalyticsTracker.cdp_delivery(
      fromScreen,
      change.deliveryDate ?? '',
      '1',
      change.shippingMethodName ?? '',
      change.shippingPrice ?? '',
      change.timeSlot ?? '',
      CheckOut,
    );
  }),

  /** Given the state of the checkout page, whose order is being placed. */
  pniPage: guarded('pniPage', (checkout: { productDetails?: unknown; cartAmountDetails?: unknown }) => {
    const { orderGrandTotal } = asRecord(checkout.cartAmountDetails);
    AppsFlyer.pniPage(checkout.productDetails, orderGrandTotal || 0);
  }),

  paymentSelected: AppsFlyer.paymentSelected,

  ThankyouPage: guarded('ThankyouPage', (order: unknown) => {
    const isPaid = asRecord(order).isPaymentReceived === true;
    if (isPaid) AppsFlyer.ocPage(order);
    else AppsFlyer.pncPage(order);
    if (runValues.cartItemTapped)
      FirebaseAnalyticsTracker.CartEventTapped(FirebaseConstant.CART_ITEM_ORDER, isPaid ? 'success' : 'fail');
  }),
};
