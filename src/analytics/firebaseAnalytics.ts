/*
 * Turns what the shopper does into named events with flat parameters and passes them to
 * FirebaseHelper. Most operations are built by one factory: the caller gives the event name first,
 * a small function shapes the other inputs into parameters, gaps are filled, and the result is
 * sent inside a guard that logs failures. A table of constants holds the names that events and
 * screens go by. Two operations also use up marks in runValues while they build their parameters,
 * so calling them has an effect beyond the event.
 */
import { logError, trackServerError } from '@/base/errorLog';
import type { ProductDetails } from '@/base/product';
import { asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { lowerCase, ownNames } from '@/config/naming';
import { Preferences } from '@/config/preferences';
import { device } from '@/platform/device';
import { FirebaseHelper } from '@/platform/firebase';
import { perSystem } from '@/platform/system';
import { getCurrentDate } from '@/utils/days';
import { ownOSVersionName } from './customerData/osVersion';
import { guarded } from './guarded';
import { type Known, withoutGaps } from './known';

/** What the app-analytics service knows the app's screens and events by. */
export const FirebaseConstant = {
  // Screens
  LOGIN_SCREEN: 'login_screen',
  OTP_SCREEN: 'OTP screen',
  ORDER_SUCCESS_SCREEN: 'Confirm Order',
  ORDER_FAILURE_SCREEN: 'Order Not Confirmed',
  EDIT_SCREEN: 'Edit Address',
  Screen_Used_Gift_Coupon_Codes: 'Used Gift Coupon Codes',
  Screen_Unused_Gift_Coupon_Codes: 'Unused Gift Coupon Codes',
  Screen_Change_Password: 'Change Password',
  Screen_New_Address: 'New Address',
  Screen_My_Address: 'My Address',
  Screen_Edit_Reminder: 'Edit Reminder',
  Screen_New_Reminder: 'New Reminder',
  Screen_Edit_Account: 'Edit Account',
  Screen_My_Orders: 'My Orders',
  Screen_My_Account: 'My Account',
  Screen_My_Reminders: 'My Reminders',
  Screen_Cart_View: 'Cart View',
  Screen_AddOn_Gifts: 'AddOn Gifts',
  Screen_Payment_Paytm_Wallet: 'Payment - Paytm Wallet',
  Screen_Payment_Link_Paytm: 'Payment - Link Paytm',
  Screen_Payment_Page: 'Payment Page',
  Screen_Message_Card: 'Message Card',
  Screen_Category_Detail: 'Category Detail',
  Screen_Product_Detail: 'Product Detail',
  Screen_Product_Filter: 'Product Filter',
  Screen_Shipment_Method: 'Choose Shipment Method',
  Screen_Shop_By_Category: 'Shop By Category',
  Screen_Home_Page: 'Gift Finder Home',
  Screen_Search_Page: 'Search Page',
  Screen_Calendar_Page: 'Calendar Page',
  Screen_Track_Order: 'Track Order',
  Screen_Track_Order_Details: 'Track Order Details',
  Screen_Pin_Selected: 'Pin Selection Screen',
  Screen_Raise_Query: 'Raise Query',
  Screen_Raise_Query_List: 'Raise Query List',
  Screen_Raise_Query_Detail: 'Raise Query Detail',
  Screen_UPI: 'UPI Screen',
  Screen_Pay_Later: 'Pay Later Screen',
  Screen_Update_Address: 'Update_Address',
  Screen_Notification: 'Notification',
  Screen_Splash: 'Splash',
  Screen_PDP_Country_Selected: 'PDP Country Selection Screen',
  Screen_Delivery_Details: 'Delivery Details',
  Screen_Payment_Type: 'Payment',

  // Login
  ...lowerCase('LOGIN', 'MAIL', 'FACEBOOK', 'GOOGLE', 'OTP', 'SIGN_UP', 'TRUE'),
  SELECTED_ITEM: 'selectedItem',

  // Events
  ...lowerCase(
    'ADD_PAYMENT_INFO',
    'ADD_TO_CART',
    'PROCEED_TO_CHECKOUT',
    'REMOVE_FROM_CART',
    'SELECT_PRODUCT',
    'VIEW_CART',
    'VIEW_PRODUCT_LIST',
    'CREATE_ORDER_ISSUE',
    'CART_ITEM_TAPPED',
    'PAYMENT_VERIFIED',
    'PAYMENT_CART_URGENCY_TOAST',
    'OFFER_NOTIFICATION_CATEGORY_ID',
  ),
  ...ownNames(
    'New_ecommerce_purchase_ios',
    'Repeat_ecommerce_purchase_ios',
    'New_ecommerce_purchase_android',
    'Repeat_ecommerce_purchase_android',
  ),
  CREATE_ORDER_FAIL: 'create_order_failed',
  PURCHASE_STATUS: 'ecommerce_purchase',
  PURCHASE_FAILURE: 'order_failure',
  EVENT_PNC_CARD_ORDER: 'pnc_card_order',
  CART_ITEM_ORDER: 'cart_item_tap_order',
  PINCODE_CHANGE_DA: 'pin_change_da',
  EVENT_CAPSULES_CLICKED: 'capsules_clicked',
  EVENT_CART_TOAST_CLICKED: 'cart_toast__clicked',
  OFFER_NOTIFICATION_CROSS_BUTTON: 'offer_Notification_Cross_Button',
  Event_Pincode_Select: 'pincode',
  Event_Quick_Search: 'gift_finder',
  Event_AddOns_Selected: 'addons_selected',
  Event_Select_Content: 'select_content',
  Event_Searched_Text: 'searched_text',
  Event_Product_Shared: 'product_shared',
  Event_Google_Popup_Shown: 'auto_popup_google_shown',
  Event_Google_Popup_Success_Login: 'auto_popup_google_login_success',

  // Names and values of what events tell
  Event_Param_AddOn_Selected: 'selected',
  Event_Param_Payment_Method: 'payment_method',
  Event_Param_Value: 'value',
  Addons_Selected: 'Addons Selected',
  No_Addons: 'No Addons',
  Event_Gift_Offers: 'gifts-offers',
  Event_Name_Gift_Offers: 'Gifts Offers',
  Event_LeftMenu_Offer: 'leftmenu_offer',
  Event_Need_It_Today: 'leftmenu_needittoday',
  Event_SameDay: 'Same Day Delivery',
  Event_SameDay_From_Calender: 'calendar_needitoday',
  Event_SameDay_Delivery: 'same-day-delivery-gifts',
  Event_shopByCat: 'shopByCat',
} as const;

/**
 * Events pass through here, so a parameter builder may leave a value undefined, null or NaN:
 * withoutGaps turns each into "". The values 0 and false are known values and stay as they are.
 * For example, { value: 0, id: null } is sent as { value: 0, id: "" }.
 */
const send = (name: string, parameters: LooseRecord): void =>
  FirebaseHelper.logEvent(name, withoutGaps(parameters));

/** An operation whose caller names the event. */
const event = <Inputs extends unknown[]>(
  tag: string,
  parametersOf: (...inputs: Inputs) => LooseRecord = () => ({}),
) => guarded(tag, (name: string, ...inputs: Inputs) => send(name, parametersOf(...inputs)));

/**
 * Added to cart and order events as a fixed value. Amounts are not converted here, so they have to
 * be in this currency already.
 */
const CURRENCY = { currency: AppConstant.INR };
/** With the blank that reports match on. */
const PLATFORM = { platform: perSystem({ android: 'android ', ios: 'ios' }) };

/**
 * A function, because the factory calls a builder for each event. The shared object itself does
 * not reach the helper, since withoutGaps builds a new one from its entries.
 */
const onPlatform = () => PLATFORM;
/**
 * The key names in these builders become parameter names of the events, so renaming one changes
 * what reports receive. An absent id stays undefined here and becomes "" on sending.
 */
const orderIdOnly = (orderId?: Known): LooseRecord => ({ orderId });
const productIdOnly = (productId?: Known): LooseRecord => ({ productId });
const keyWordOnly = (keyWord: string): LooseRecord => ({ keyWord });

/**
 * Shared by the payment and the PNC card events, so a change here alters both. A total that is
 * null, undefined or NaN becomes 0, which keeps the value a number; without that, withoutGaps
 * would send "". An empty order gives value 0 with "" for status and id, and a total of 1049
 * passes unchanged.
 */
const orderParameters = ({ orderStatus, orderTotal, orderId }: LooseRecord): LooseRecord => ({
  success: orderStatus,
  value: orderTotal || 0,
  transaction_id: orderId,
  ...CURRENCY,
});

/**
 * Kept apart from the tracker because operations made by the factory expect the event name from
 * their caller, while aurelProductContains chooses the name itself and takes only the order id.
 */
const premiumPurchase = event('aurelProductContains', orderIdOnly);

/** Tells the app-analytics service what the shopper does. No operation throws, and none is waited for. */
export const FirebaseAnalyticsTracker = {
  logError,
  trackServerError: guarded('trackServerError', trackServerError),
  setUserScreen: guarded('setUserScreen', (screenName: string) =>
    FirebaseHelper.setCurrentScreen(screenName, screenName),
  ),
  updateEvent: event('updateEvent', (itemID: Known, itemName: Known, contentType: Known) => ({
    itemID,
    itemName,
    contentType,
  })),
  trackAppUpdateEvent: event('FirebaseAnalyticsTracker', (newAppVersion: string) => ({
    oldAppVersion: device.appVersion,
    newAppVersion,
    osVersion: ownOSVersionName(),
    model: device.model,
    brand: device.brand,
  })),

  // Login
  updateLoginEvent: event('updateLoginEvent', (type: string) => ({ type })),
  updateAutoGooglePopupShownEvent: guarded('auto_Google_Popup_Shown', (isLoggedIn: boolean, screen: string) =>
    send(
      isLoggedIn
        ? FirebaseConstant.Event_Google_Popup_Success_Login
        : FirebaseConstant.Event_Google_Popup_Shown,
      { date: getCurrentDate('DD/MMM/YYYY'), screen },
    ),
  ),
  /** For measuring on the device which advertisement led to a purchase. */
  logOdcmData: guarded('logOdcmData', async () => {
    // These are the keys under which the values are stored, not the values themselves.
    const { EMAIL, PHONE_NUMBER } = Preferences;
    // Both values come from one read. This work runs after the caller has moved on, and if the
    // read fails, the guard catches the rejected promise and logs it under "logOdcmData".
    const stored = await Preferences.getMultipleItems([EMAIL, PHONE_NUMBER]);
    // Without a result there is nothing to look up, and no call is made at all. That differs from
    // a result with empty values, which is still passed on.
    if (!stored) return;
    // The result is a list of key and value pairs. Looking them up by key keeps the e-mail and the
    // phone number from being swapped if the pairs come in another order.
    const texts = new Map(stored);
    // This call does not go through send, so gaps are filled here. One known value is enough: with
    // only the phone number stored, the call gets "" and that number.
    FirebaseHelper.logOdcmData(texts.get(EMAIL) ?? '', texts.get(PHONE_NUMBER) ?? '');
  }),

  // Home page, lists and search
  updateSearchEvent: event('updateSearchEvent', keyWordOnly),
  updateQuickSearchEvent: event('updateQuickSearchEvent', (occasion: Known, giftType: Known) => ({
    occasion,
    giftType,
  })),
  samedayDeliveryEvent: event('sameDayDelivery', onPlatform),
  capsuleClickEvent: event('capsuleClickEvent', (capsule: { categoryId?: Known }) => ({
    categoryId: capsule.categoryId,
    ...PLATFORM,
  })),
  cartUrgencyToastClickEvent: event('cartUrgencyToastClickEvent', onPlatform),
  offerNotificationCrossButton: event('offerNotificationCrossButton', onPlatform),
  offerFooterNotificationCategoryId: event('offerFooterNotificationCategoryId', (categoryId?: Known) => ({
    categoryId,
    ...PLATFORM,
  })),
  plpToAddToCart: event('plp to add to cart', productIdOnly),

  // Product page and cart
  updateAddToCartEvent: event('updateAddToCartEvent', (product: ProductDetails | undefined) => ({
    ...CURRENCY,
    item_name: product?.productName,
    item_value: product?.productPrice?.price,
  })),
  /** Given a line of the cart. */
  updateRemoveCartEvent: event('updateRemoveCartEvent', (line: LooseRecord | undefined) => ({
    ...CURRENCY,
    item_name: line?.productName,
    item_value: line && (line.price || 0),
  })),
  updateAddonSelectedEvent: event('updateAddonSelectedEvent', (addOn: LooseRecord) => ({
    value: asText(addOn.price),
    item_id: asText(addOn.productId),
    item_name: asText(addOn.productName),
  })),
  shareContentEvent: event('shareContent', (shared: { productId?: Known; productUrl?: string }) => ({
    productId: shared.productId,
    productUrl: shared.productUrl,
    ...PLATFORM,
  })),
  CartEventTapped: event('CartEventTapped', keyWordOnly),
  pincodeChangeAtDA: event('FirebaseAnalyticsTracker', (change: { productId?: Known; pincode?: Known }) => ({
    productId: change.productId,
    pincode: change.pincode,
  })),

  // Payment and order
  /** Given the way of payment: "UPI", "PO", "NB", "CC", "BNPL" or "LAZY". */
  creteOrderFailed: event('creteOrderFailed', (screen: string) => ({ screen })),
  BinlockingEvent: event('Bin Locking', (orderId?: Known) => {
    // Reporting the event also ends this mark. It is cleared while the parameters are built,
    // before anything is sent, so it stays cleared even if sending fails.
    runValues.binProceedToPayment = undefined;
    return { orderId };
  }),
  paymentVerifiedEvent: event('paymentVerified', (check: { orderId?: Known; timeIntervel?: Known }) => ({
    orderId: check.orderId,
    timeIntervel: check.timeIntervel,
  })),
  PaymentThroughCartUrgencyToast: event('PaymentThroughCartUrgencyToast', onPlatform),
  /** Tells once that the server had moved the time slot of a gift. */
  updatePaymentSuccessEvent: event('FirebaseAnalyticsTracker', (order: LooseRecord) => {
    // The mark has to be read before the next line clears it. Boolean turns an unset mark into
    // false, so the event carries true or false and not the "" that withoutGaps would give for
    // undefined.
    const isShipTimeSlotChanged = Boolean(runValues.isShipTimeSlotChanged);
    // Uses the mark up, so that a later order in the same run does not report the change again.
    // With the mark set, two calls in a row report true and then false.
    runValues.isShipTimeSlotChanged = undefined;
    return { ...orderParameters(order), isShipTimeSlotChanged };
  }),
  updatePNCOrderSuccessEvent: event('FirebaseAnalyticsTracker', orderParameters),
  plpToAddToCartPaymentUpdate: event('plp to add to cart payment update', productIdOnly),
  trackUserTypePurchase: event(
    'trackUserTypePurchase',
    (order: LooseRecord, customerType: Known, email: Known) => {
      // The phone number comes from the first sub-order alone. An order without sub-orders, or one
      // whose first sub-order has no partyInfo, ends as "" here instead of throwing.
      const phone = asText(asRecord(asRecords(order.allSubOrders)[0]?.partyInfo).partyPhone);
      // The value is the subtotal, not the total that orderParameters sends: an order with
      // subtotal 999 and total 1049 reports 999. A missing subtotal becomes "", not 0. The single
      // quotes around +91 are part of the text, so 9845012345 is sent as '+91'9845012345, while an
      // empty phone stays "" and gets no prefix.
      return {
        transactionValue: order.orderSubTotal,
        transactionId: order.orderId,
        customerType,
        email,
        phoneNumber: phone && `'+91'${phone}`,
      };
    },
  ),
  // The event name depends on the system the app runs on and is passed as the first input, where
  // other operations expect it from their caller.
  aurelProductContains: (orderId?: Known): void =>
    premiumPurchase(
      perSystem({ android: AppConstant.Aurel_Purchase_android, ios: AppConstant.Aurel_Purchase_ios }),
      orderId,
    ),
  giftAgainClickAction: event('Gift Again', (product: { productId?: Known }) =>
    productIdOnly(product.productId),
  ),
  giftAgainConfirmation: event('Gift Again', (giftAgainProducts: unknown, order: LooseRecord) => ({
    giftAgainProducts,
    success: order.orderStatus,
  })),
  /** The event is named by the answer to the question for whom the gift is. */
  trackOrderRelation: event('trackOrderRelation', orderIdOnly),
};
