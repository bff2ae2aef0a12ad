/*
 * Reports the shopper's way from the cart through login, address and coupon to payment. Each
 * export is wrapped in guarded, builds a record of context keys and passes it to a tagging helper:
 * baseTagging for pages and the pay button, baseAction or basePageNameAction for the other
 * actions. The products string is made with DaPageProductString from raw lines, except in the two
 * address actions, which receive it ready-made. Where records are spread together, a later key
 * replaces an equal earlier one.
 */
import { asList, asRecord, asText } from '@/base/records';
import { guarded } from '../guarded';
import type { Known } from '../known';
import type { AdobeContextData } from './bridge';
import { DaPageProductString } from './cartStrings';
import {
  baseAction,
  basePageNameAction,
  baseTagging,
  getInLowerCase,
  previousPageName,
  withShopper,
} from './tagging';

/** The lines of the cart, and no key at all when there are none. */
const productsOf = (items: unknown): AdobeContextData =>
  asList(items).length ? { '&&products': DaPageProductString(items) } : {};

// Cart

export const cartView = guarded('cartView', (pageName: string, cart: unknown, date?: string) =>
  baseTagging(
    pageName,
    {
      ...(cart ? { '&&products': DaPageProductString(asRecord(cart).items, date) } : {}),
      'app.event.cartview': '1',
    },
    'cartsummary',
    'cart',
  ),
);

/**
 * The products string is built from the fourth argument, not from the string in second place, so
 * callers must pass the removed lines themselves.
 */
export const removeFromCart = guarded(
  'removeFromCart',
  (linkName: string, _products: string, linkPageName: string, removed: unknown) =>
    baseAction(linkName, {
      '&&products': DaPageProductString(removed),
      'app.event.cartremove': '1',
      'app.linkpagename': linkPageName,
    }),
);

/** On the way to the checkout the shopper is asked to log in. */
const loginAsked = (pageName: string, items: unknown, channel: string): void =>
  baseTagging(
    pageName,
    { '&&products': DaPageProductString(items), 'app.event.checkout1': '1' },
    channel,
    'checkout',
  );

/**
 * Shares its event and its page category with pdpAddonLoginPopUp; the channel, here cart, is what
 * tells the two apart in the reports.
 */
export const checkoutPageLoginPopUp = guarded('checkoutPageLoginPopUp', (pageName: string, items: unknown) =>
  loginAsked(pageName, items, 'cart'),
);

export const pdpAddonLoginPopUp = guarded('pdpAddonLoginPopUp', (pageName: string, items: unknown) =>
  loginAsked(pageName, items, 'checkout'),
);

// Delivery details

export const deliveryPage = guarded('deliveryPage', (pageName: string, reply: unknown, date?: string) =>
  baseTagging(
    pageName,
    {
      '&&products': DaPageProductString(asRecord(asRecord(reply).data).items, date),
      'app.event.checkout2': '1',
    },
    'delivery_address',
    'checkout',
  ),
);

/**
 * Takes products as a finished string and lower-cases it; undefined or an empty string leaves the
 * key out. The link page name is written after data, so data cannot replace it.
 */
const addressAction = (
  linkName: string,
  products: string | undefined,
  linkPageName: string,
  data: AdobeContextData,
): void =>
  baseAction(linkName, {
    ...(products ? { '&&products': getInLowerCase(products) } : {}),
    ...data,
    'app.linkpagename': linkPageName,
  });

/** Addresses were found for what the shopper typed. */
export const cartGermanyaddress = guarded(
  'cartGermanyaddress',
  (linkName: string, products: string | undefined, linkPageName: string) =>
    addressAction(linkName, products, linkPageName, { 'app.event.germanyaddress': '1' }),
);

/**
 * Sends no event key, unlike cartGermanyaddress; the taps and characters go out as text.
 */
export const cartUseGermanyaddress = guarded(
  'cartUseGermanyaddress',
  (
    linkName: string,
    products: string | undefined,
    linkPageName: string,
    tapCount: Known,
    isVerified: string,
    characterCount: Known,
  ) =>
    addressAction(linkName, products, linkPageName, {
      'app.numOfTaps': asText(tapCount),
      'app.verifiedAddress': getInLowerCase(isVerified),
      'app.numOfCharacters': asText(characterCount),
    }),
);

/**
 * The link name decides the event, and the test is case-sensitive on the name as passed: one
 * containing "success" sends the code with couponusage, any other sends couponenter without the
 * code.
 */
export const enterCouponCode = guarded(
  'enterCouponCode',
  (linkName: string, items?: unknown, date?: string, code?: string) =>
    basePageNameAction(getInLowerCase(linkName), {
      ...(linkName.includes('success')
        ? { 'app.couponcode': getInLowerCase(code), 'app.event.couponusage': '1' }
        : { 'app.event.couponenter': '1' }),
      '&&products': DaPageProductString(items, date),
    }),
);

/**
 * The code comes before the link name here, while enterCouponCode takes it last. Both are strings,
 * so the compiler does not notice a swap.
 */
export const couponCodeError = guarded(
  'couponCodeError',
  (code: string | undefined, linkName: string, items: unknown, date?: string) =>
    basePageNameAction(getInLowerCase(linkName), {
      'app.couponcode': getInLowerCase(code),
      'app.event.couponerror': '1',
      '&&products': DaPageProductString(items, date),
    }),
);

// Payment

export const paymentPage = guarded(
  'paymentPage',
  (pageName: string, _products: unknown, isRetry: boolean | undefined, items: unknown) =>
    baseTagging(
      pageName,
      { ...productsOf(items), [isRetry ? 'app.event.paymentretry' : 'app.event.checkout4']: '1' },
      'paymentoption',
      'checkout',
    ),
);

/**
 * Used for choosing a method as well as for paying, so both raise payNowClick. Without items the
 * products key is absent rather than empty.
 */
const paymentKeys = (method: string, items: unknown): AdobeContextData => ({
  ...productsOf(items),
  'app.paymethod': getInLowerCase(method),
  'app.event.payNowClick': '1',
});

/**
 * The report is made inside the callback because identity is handed over there; it is spread last
 * and so wins over equal payment keys.
 */
export const paymentMethodSelected = guarded(
  'paymentMethodSelected',
  (method: string, linkName: string, items: unknown) =>
    withShopper(({ identity }) =>
      basePageNameAction(getInLowerCase(linkName), { ...paymentKeys(method, items), ...identity }),
    ),
);

/**
 * The arguments are evaluated before baseTagging runs, so previousPageName is read before this
 * view is reported.
 */
export const onClickPay = guarded('onClickPay', (method: string, items: unknown) =>
  baseTagging(
    'paymentoption',
    {
      ...paymentKeys(method, items),
      'app.linkpagename': previousPageName(),
      'app.linkname': 'Pay now',
    },
    'paymentoption',
    'checkout',
    true,
  ),
);
