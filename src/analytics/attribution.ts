import { logError } from '@/base/errorLog';
import type { Amount, ProductDetails } from '@/base/product';
import { asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { settings } from '@/config/settings';
import { type AttributionResult, attributionSdk } from '@/platform/attributionSdk';
import { perSystem, system } from '@/platform/system';
import type { ShippingSummary } from '@/utils/shippingSummary';
import { debounce } from './debounce';
import { guarded } from './guarded';
import { type Known, withoutGaps } from './known';
import { orderedGifts } from './orderedGifts';
import type { ListRecord } from './webAnalytics/search';

const { FOUND, QUICK_SEARCH, SUGGESTION, QUERY } = AppConstant;

const OPTIONS = {
  devKey: perSystem({
    android: settings.attributionKeyAndroid,
    ios: settings.attributionKeyIos,
  }),
  isDebug: false,
  onInstallConversionDataListener: true,
  onDeepLinkListener: true,
  timeToWaitForATTUserAuthorization: 10,
  ...(system === 'ios' && { appId: settings.iosAppId }),
};

// Links that the service resolves

/** Only the first start after an install may go by what the campaign says; later ones need a link made for the app. */
const linkOf = ({ status, isDeferred, data }: AttributionResult): string => {
  if (status !== FOUND) return '';
  const { af_dp, deep_link_value, deep_link_sub1 } = asRecord(data);
  return asText(af_dp) || (isDeferred ? asText(deep_link_value) || asText(deep_link_sub1) : '');
};

let endListener = (): void => undefined;

const removeAppsFlyerListener = guarded('removeAppsFlyerListener', () => endListener());

/** Several links in a row open the last one. */
const initializeAppsflyerListener = guarded('init', (openLink: (link: string) => void) => {
  endListener();
  const openLastLink = debounce('init', openLink);
  endListener = attributionSdk.onDeepLink((result) => {
    const link = linkOf(result);
    if (link) openLastLink(link);
  });
});

const logFailure = (error: unknown): void => logError('init', error);

/** Listens first: the service may bring a link before it says that it has started, or never say so. */
const init = guarded('init', (openLink: (link: string) => void) => {
  initializeAppsflyerListener(openLink);
  attributionSdk.addPushNotificationDeepLinkPath(['af_dp'], logFailure);
  attributionSdk.start(OPTIONS, logFailure);
});

// Events

const send = (name: string, values: LooseRecord): void => attributionSdk.logEvent(name, withoutGaps(values));

const event = <Inputs extends unknown[]>(
  operation: string,
  name: string,
  valuesOf: (...inputs: Inputs) => LooseRecord,
) => guarded(operation, (...inputs: Inputs) => send(name, valuesOf(...inputs)));

const orNA = (value: unknown): unknown => value || 'NA';
const CURRENCY = { af_currency: AppConstant.INR };

// Lists

const plpPage = event('plpPage', 'af_list_view', (categoryId: Known) => ({
  af_content_type: orNA(categoryId),
}));
const searchAutoSelect = event('searchAutoSelect', 'af_search', ({ categoryName }: ListRecord) => ({
  af_content_type: orNA(categoryName),
}));
const search = event('search', 'af_search', ({ searchString }: ListRecord) => ({
  af_search_string: orNA(searchString),
}));

/** The first page of a list has come. */
const categoryPage = guarded('categoryPage', (list: ListRecord) => {
  if (list.from === QUERY) return search(list);
  if (list.from === SUGGESTION) searchAutoSelect(list);
  const mayLackCategory = list.from !== SUGGESTION && list.from !== QUICK_SEARCH;
  if (list.categoryId || mayLackCategory) plpPage(list.categoryId);
});

// Cart, checkout and order: one event for all their gifts

const column = (lines: LooseRecord[], valueOf: (line: LooseRecord) => unknown): string =>
  lines.map((line) => asText(valueOf(line))).join(', ');

const lineValues = (lines: LooseRecord[]): LooseRecord => ({
  af_content_id: column(lines, ({ productId }) => productId),
  af_content_type: column(lines, ({ productCategoryId }) => orNA(productCategoryId)),
  af_quantity: column(lines, ({ quantity }) => quantity || '1'),
  ...CURRENCY,
});

/** Takes the cart as the server sends it, with all lines in one list, or delivery groups. */
const cartPage = event('cartPage', 'af_view_cart', (cart: unknown, prices: unknown) => {
  const groups = Array.isArray(cart) ? asRecords(cart) : [asRecord(cart)];
  const lines = groups.flatMap(({ items }) => asRecords(items));
  return { af_price: asRecord(prices).total, ...lineValues(lines) };
});

const cartProduct = guarded('cartProduct', (groups: unknown, price: unknown, name: string) => {
  const lines = asRecords(groups).flatMap(({ products }) => asRecords(products));
  if (lines.length) send(name, { af_price: price, ...lineValues(lines) });
});

const thankuPage = guarded('thankuPage', (order: unknown, name: string) => {
  const { orderTotal, orderId } = asRecord(order);
  const lines = orderedGifts(order).flatMap(({ item, addOns }) => [item, ...addOns]);
  if (!lines.length) throw new TypeError('an order without gifts');
  send(name, {
    af_price: orderTotal,
    af_revenue: orderTotal,
    af_content: column(lines, ({ productName }) => productName),
    ...lineValues(lines),
    af_order_id: orderId,
    af_receipt_id: orderId,
  });
});

/** Another day, method or slot was chosen for a gift in the checkout. */
export interface DateChange {
  productId?: string;
  pinCode?: string;
  /** As the page shows it. */
  deliveryDate?: string;
  /** "DD-MM-YYYY" */
  deliveryDateId?: string;
  shippingMethodName?: string;
  shippingPrice?: Amount;
  timeSlot?: string;
}

/**
 * Tells the attribution service what the shopper does, and brings the links of its campaigns to the app. No operation
 * throws, and none is waited for.
 */
export const AppsFlyer = {
  init,
  initializeAppsflyerListener,
  removeAppsFlyerListener,
  logEvent: guarded('logEvent', send),

  login: guarded('login', (_account: unknown, isRegistration: boolean) =>
    isRegistration
      ? send('af_complete_registration', { af_registration_method: 'Email' })
      : send('af_login', {}),
  ),
  pageVisit: event('pageVisit', 'af_page_visit', (af_screen_name: string) => ({ af_screen_name })),
  giftFinder: event('giftFinder', 'af_gift_finder', (af_occasion: Known, af_gift_type: Known) => ({
    af_occasion,
    af_gift_type,
  })),
  share: event('share', 'af_share', (af_description: string) => ({ af_description })),

  plpPage,
  searchAutoSelect,
  search,
  categoryPage,

  pdpPage: event(
    'pdpPage',
    'af_content_view',
    (product: ProductDetails | undefined, params: LooseRecord | undefined) => ({
      af_content_type: orNA(params?.categoryId),
      af_price: product?.productPrice?.price,
      af_content_id: product?.productId,
      af_content: product?.productName,
      ...CURRENCY,
    }),
  ),
  onLocationSelection: event(
    'onLocationSelection',
    'af_pincode_visit',
    (af_content_id: Known, af_pin: Known, af_serviceable: 'Y' | 'N') => ({
      af_content_id,
      af_pin,
      af_serviceable,
    }),
  ),
  deliveryDate: event(
    'deliveryDate',
    'af_delivery_date',
    (af_content_id: Known, af_pin: Known, af_date: Known, shipping?: Partial<ShippingSummary>) => ({
      af_content_id,
      af_pin,
      af_date,
      af_ship_price: asText(shipping?.shippingPrice),
      af_ship_name: shipping?.shippingMethodName,
      af_ship_slot: shipping?.selectedTimeSlot,
      af_page: 'pdp',
    }),
  ),
  deliveryDateDA: event('deliveryDateDA', 'af_delivery_date', (change: DateChange) => ({
    af_content_id: change.productId,
    af_pin: change.pinCode,
    af_date: change.deliveryDateId,
    af_ship_price: asText(change.shippingPrice),
    af_ship_name: change.shippingMethodName,
    af_ship_slot: change.timeSlot,
    af_page: 'da',
  })),

  addToCart: event(
    'addToCart',
    'af_add_to_cart',
    (af_content_id: Known, af_content: Known, categoryId: Known, af_price: Known, af_quantity: Known) => ({
      af_content_type: orNA(categoryId),
      af_price,
      af_content_id,
      af_content,
      af_quantity,
      ...CURRENCY,
    }),
  ),
  removeFromCart: event(
    'removeFromCart',
    'af_remove_from_cart',
    (af_content_id: Known, categoryId: Known) => ({
      af_content_id,
      af_content_type: orNA(categoryId),
    }),
  ),
  cartPage,
  cartProduct,
  daPage: (groups: unknown, price: unknown): void => cartProduct(groups, price, 'af_initiated_checkout'),
  pniPage: (groups: unknown, price: unknown): void => cartProduct(groups, price, 'af_payment_option'),
  paymentSelected: event(
    'paymentSelected',
    'af_add_payment_info',
    (orderId: Known, amount: Known, af_payment_method: string) => ({
      af_order_id: asText(orderId),
      af_price: asText(amount),
      af_payment_method,
    }),
  ),
  thankuPage,
  ocPage: (order: unknown): void => thankuPage(order, 'af_purchase'),
  pncPage: (order: unknown): void => thankuPage(order, 'af_payment_failed'),
};
