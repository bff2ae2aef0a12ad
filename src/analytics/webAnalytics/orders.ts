/*
 * Reports what follows a payment: the confirmation or failure page, the later view of an order,
 * and a call or chat about it. The three payment results share orderKeys and add their own event
 * and amounts; the confirmation and failure pages also take their products from the order. Most
 * arguments are positional and of the same loose type, so their order has to be kept by hand.
 */
import type { Amount } from '@/base/product';
import { asRecord, asText } from '@/base/records';
import { guarded } from '../guarded';
import type { Known } from '../known';
import type { AdobeContextData } from './bridge';
import { getOrderDetailsCnfAndFail, getOrderDetailsString } from './orderStrings';
import { baseAction, baseTagging, getInLowerCase, previousPageName, withShopper } from './tagging';

/**
 * All six parameters have the same type, so a swap still compiles; note that the method comes
 * before the gateway. The callers spread the result last, which means a key added here would
 * replace an equal one of theirs.
 */
const orderKeys = (
  orderId: Known,
  subOrderCount: Known,
  addOnCount: Known,
  discount: Known,
  payMethod: Known,
  gateway: Known,
): AdobeContextData => ({
  'app.webrefno': getInLowerCase(orderId),
  'app.discount': getInLowerCase(discount),
  'app.noofbp': getInLowerCase(subOrderCount),
  'app.noofap': getInLowerCase(addOnCount),
  'app.paygateway': getInLowerCase(gateway),
  'app.paymethod': getInLowerCase(payMethod),
});

/**
 * The order id is sent twice, as app.purchaseid and, through orderKeys, as app.webrefno. The
 * products come from the last argument, not from the second or from the cart.
 */
export const orderConfirmation = guarded(
  'orderConfirmation',
  (
    pageName: string,
    _products: unknown,
    orderId: Known,
    subOrderCount: Known,
    addOnCount: Known,
    discount: Known,
    payMethod: Known,
    gateway: Known,
    channel: string,
    total: Known,
    shippingCharge: Known,
    _cart: unknown,
    order: unknown,
  ) =>
    baseTagging(
      pageName,
      {
        'app.purchaseid': getInLowerCase(orderId),
        'app.event.purchase': '1',
        'app.totalrevenue': asText(total),
        'app.shippingcost': asText(shippingCharge),
        '&&products': getOrderDetailsCnfAndFail(order),
        ...orderKeys(orderId, subOrderCount, addOnCount, discount, payMethod, gateway),
      },
      channel,
      'checkout',
    ),
);

/** Follows the confirmation of an order that was paid from the cart's card for unfinished payments. */
export const orderPNCCardConfirmation = guarded(
  'orderPNCCardConfirmation',
  (
    pageName: string,
    _products: unknown,
    orderId: Known,
    subOrderCount: Known,
    addOnCount: Known,
    discount: Known,
    payMethod: Known,
    gateway: Known,
    _cart: unknown,
    _order: unknown,
  ) =>
    baseTagging(
      pageName,
      {
        'app.purchaseid': getInLowerCase(orderId),
        'app.event.pnccardpurchase': '1',
        ...orderKeys(orderId, subOrderCount, addOnCount, discount, payMethod, gateway),
      },
      'orderconfirmation',
      'checkout',
    ),
);

/**
 * The lost revenue sits between discount and method, so from there on the arguments are shifted by
 * one against orderConfirmation. The order id appears as app.webrefno only, with no purchase id. A
 * shipping charge of 0 is kept, because only null and undefined turn into an empty text.
 */
export const transactionFailedPage = guarded(
  'transactionFailedPage',
  (
    pageName: string,
    _products: unknown,
    orderId: Known,
    subOrderCount: Known,
    addOnCount: Known,
    discount: Known,
    lostRevenue: Known,
    payMethod: Known,
    gateway: Known,
    channel: string,
    shippingCharge: Amount | undefined,
    _cart: unknown,
    order: unknown,
  ) =>
    baseTagging(
      pageName,
      {
        'app.lostrevenue': getInLowerCase(lostRevenue),
        'app.errormsg': 'payment failed',
        'app.event.orderfail': '1',
        'app.shippingcost': shippingCharge ?? '',
        '&&products': getOrderDetailsCnfAndFail(order),
        ...orderKeys(orderId, subOrderCount, addOnCount, discount, payMethod, gateway),
      },
      channel,
      'checkout',
    ),
);

export const trackOrderDetails = guarded(
  'trackOrderDetails',
  (pageName: string, prices: unknown, orderId: Known, order: unknown, payMethod: Known) => {
    // The loose record lets the totals be read by name, while getOrderDetailsString gets the whole
    // prices and puts the same sub-order total into each gift.
    const { totalDiscount, totalAmountForSubOrder, shippingSharges } = asRecord(prices);
    // The ids and amounts pass through asText here, not through getInLowerCase as in orderKeys.
    baseTagging(
      pageName,
      {
        '&&products': getOrderDetailsString(prices, order),
        'app.discount': asText(totalDiscount),
        'app.totalrevenue': asText(totalAmountForSubOrder),
        'app.shippingcost': asText(shippingSharges),
        'app.purchaseid': asText(orderId),
        'app.paymethod': asText(payMethod),
        'app.event.orderview': '1',
        'app.webrefno': asText(orderId),
      },
      'My Orders',
      'my_account',
    );
  },
);

/** The shopper calls or chats about an order. */
export const callUsEmailUs = guarded('callUsEmailUs', (linkPageName: string) => {
  // Read before withShopper is called, so the value is that of the moment of contact, whenever the
  // callback runs.
  const previous = previousPageName();
  return withShopper(({ loginStatus, identity }) =>
    baseAction(linkPageName, {
      'app.prevpagename': getInLowerCase(previous),
      'app.loginStatus': loginStatus,
      ...identity,
      'app.event.linkname': '1',
      'app.linkpagename': linkPageName,
    }),
  );
});
