/*
 * Reports how a payment has ended to the analytics services, working from the server's order and
 * the payment kept on the phone. orderPurchaseAdobeTrack first sends what applies to any outcome,
 * then splits into a failure branch that returns early and a success branch. Along the way it uses
 * up state kept between pages: the list of cart gifts, the urgency flag and, after a purchase, the
 * list of gifts ordered again. trackUserType and callFbSDKEvent stand on their own and read
 * nothing from that state.
 */
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { guarded } from '@/analytics/guarded';
import { orderedGifts } from '@/analytics/orderedGifts';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { parseJson } from '@/base/json';
import { asList, asNumber, asRecords, asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { getUserType } from '@/network/operations/account';
import { quietly } from '@/network/pipeline';
import { facebookEvents } from '@/platform/facebookEvents';
import { perSystem } from '@/platform/system';
import { CartCountAction } from '@/store/cartCount';
import type { OpenPayment } from '@/store/openPayments';
import store from '@/store/store';

const { GIFT_AGAIN_PRODUCTS, USER_ID, EMAIL } = Preferences;
const { isAddedCartProductIds } = AppConstant;

/** Gifts that the product list had put into the cart. The list begins anew after each payment. */
const reportListGifts = (productIds: string[], added: LooseRecord[]): void => {
  // With the switch off, the stored list is left as it is, since the reset at the end is skipped
  // too.
  if (!FeatureControl.plpAddToCartEnable) return;
  const fromList = added.filter(({ isFrom }) => isFrom === 'plp');
  for (const productId of productIds)
    for (const gift of fromList)
      if (asText(gift.productId) === productId)
        FirebaseAnalyticsTracker.plpToAddToCartPaymentUpdate(
          AppConstant.plpToAddToCartPaymentUpdate,
          productId,
        );
  // This runs for failed payments as well, because the caller reports the list before it looks at
  // the outcome. Each pair of matching ids above makes one event, so a product that stands twice
  // in the order and once in the list is told twice.
  store.dispatch(CartCountAction.fetchCartProductIds([]));
};

const reportUrgencyToast = (): void => {
  // The flag is lowered only after a report, so one click on the toast counts for one payment. It
  // stays up while the switch is off.
  if (FeatureControl.cartMessageToast.enabled !== true || !runValues.isUrgencyToastClicked) return;
  FirebaseAnalyticsTracker.PaymentThroughCartUrgencyToast(FirebaseConstant.PAYMENT_CART_URGENCY_TOAST);
  runValues.isUrgencyToastClicked = false;
};

export const orderPurchaseAdobeTrack = guarded(
  'orderPurchaseAdobeTrack',
  async (order: LooseRecord, { method, gatewayName: gateway, thanks }: OpenPayment) => {
    // The order of the keys matters: the values are unpacked by position two lines down. Without a
    // result nothing at all is reported, not even a failure.
    const kept = await Preferences.getMultipleItems([GIFT_AGAIN_PRODUCTS, isAddedCartProductIds]);
    if (!kept) return;
    const [giftAgain, added] = kept.map(([, text]) => text ?? '');
    const giftsAgain = asList(parseJson(giftAgain, 'GIFT_AGAIN_PRODUCTS', []));

    const gifts = orderedGifts(order);
    const productIds = gifts.map(({ item }) => asText(item.productId));
    const orderId = asText(order.orderId);
    const total = asNumber(order.orderTotal);
    const shipping = asNumber(order.orderShippingCharge);
    /** For web analytics, which makes the text of the products itself. */
    const figures = [
      undefined,
      orderId,
      `${asRecords(order.allSubOrders).length}`,
      `${gifts.flatMap(({ addOns }) => addOns).length}`,
      asText(order.orderDiscount),
    ] as const;
    // Read after the wait for the preferences, so this is the cart as it stands now and not
    // necessarily as it was ordered.
    const { cartData } = store.getState().cartCount;

    // Only the first gift of the order is looked at.
    if (asText(gifts[0]?.item.skuId).includes('AUREL'))
      FirebaseAnalyticsTracker.aurelProductContains(orderId);
    reportListGifts(productIds, asRecords(parseJson(added, isAddedCartProductIds, [])));
    reportUrgencyToast();

    // Anything but a strict true is a failure. The branch returns before GIFT_AGAIN_PRODUCTS is
    // emptied, so a later successful payment can still be matched with that list.
    if (order.isPaymentReceived !== true) {
      AdobeAnalyticsTracker.transactionFailedPage(
        'checkout:orderfailure',
        ...figures,
        `${total}`,
        method,
        gateway,
        'order not confirmed',
        shipping,
        cartData,
        order,
      );
      CDPAnalyticsTracker.cdp_paystatus(false);
      if (runValues.binProceedToPayment)
        FirebaseAnalyticsTracker.BinlockingEvent(AppConstant.BinPaymentFailure, orderId);
      FirebaseAnalyticsTracker.updatePaymentSuccessEvent(FirebaseConstant.PURCHASE_FAILURE, order);
      return;
    }

    // The arguments are not in the same order as for transactionFailedPage. Here the total goes as
    // a number and the shipping charge as text, there it is the other way round.
    AdobeAnalyticsTracker.orderConfirmation(
      'checkout:ordersuccess',
      ...figures,
      method,
      gateway,
      'orderconfirmation',
      total,
      `${shipping}`,
      cartData,
      order,
    );
    CDPAnalyticsTracker.cdp_paystatus(true);
    // One product in common is enough, and the whole list is then passed on: a list of 101 and 205
    // is reported for an order that holds just 205.
    if (giftsAgain.some((productId) => productIds.includes(asText(productId))))
      FirebaseAnalyticsTracker.giftAgainConfirmation(
        AppConstant.GiftAgainProductConfirmation,
        giftsAgain,
        order,
      );
    FirebaseAnalyticsTracker.updatePaymentSuccessEvent(FirebaseConstant.PURCHASE_STATUS, order);
    if (runValues.binProceedToPayment)
      FirebaseAnalyticsTracker.BinlockingEvent(AppConstant.BinPaymentSuccess, orderId);
    // Emptied so that the next purchase is not matched with the same list.
    Preferences.setItem(GIFT_AGAIN_PRODUCTS, '');
    // Such an order is told a second time under its own event, in addition to the ordinary
    // confirmation.
    if (thanks.isFromPNCCard) {
      AdobeAnalyticsTracker.orderPNCCardConfirmation(
        'checkout:ordersuccess',
        ...figures,
        method,
        gateway,
        cartData,
        order,
      );
      FirebaseAnalyticsTracker.updatePNCOrderSuccessEvent(FirebaseConstant.EVENT_PNC_CARD_ORDER, order);
    }
  },
);

/**
 * Whatever is not String.NEW gets the name for a repeated purchase, so callers must rule out an
 * empty type first.
 */
const getEventName = (customerType: string): string =>
  customerType === String.NEW
    ? perSystem({
        android: FirebaseConstant.New_ecommerce_purchase_android,
        ios: FirebaseConstant.New_ecommerce_purchase_ios,
      })
    : perSystem({
        android: FirebaseConstant.Repeat_ecommerce_purchase_android,
        ios: FirebaseConstant.Repeat_ecommerce_purchase_ios,
      });

/** Whether it was the shopper's first purchase. */
export const trackUserType = guarded('trackUserTypePurchase', async (order: LooseRecord) => {
  const [partyId = '', email] = await Promise.all([USER_ID, EMAIL].map((key) => Preferences.getItem(key)));
  const reply = await quietly(() => getUserType({ partyId }));
  const customerType = asText(reply.data);
  // A failed or empty reply ends here, as getEventName would take it for a returning shopper.
  if (!isSuccess(reply) || !customerType) return;
  FirebaseAnalyticsTracker.trackUserTypePurchase(getEventName(customerType), order, customerType, email);
});

/** The cart may have become another one since the order. */
export const callFbSDKEvent = guarded('callFbSDKEvent', (order: LooseRecord) => {
  // Each field lists its values in the order of the gifts, so the second ContentId belongs to the
  // second Description. Number of Items counts gifts, not quantities: one gift taken three times
  // is 1.
  const gifts = orderedGifts(order).map(({ item }) => item);
  const joined = (field: string): string => gifts.map((gift) => asText(gift[field])).join(',');
  const total = asNumber(order.orderTotal);
  facebookEvents.logPurchase(total, AppConstant.INR, {
    'Number of Items': gifts.length,
    'Content Type': joined('primaryProductCategoryId'),
    ContentId: joined('productId'),
    Description: joined('productName'),
    Currency: AppConstant.INR,
    ValueToSum: total,
  });
});
