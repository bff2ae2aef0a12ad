/*
 * Turns an order, as the server sends it, into two reports for the engagement service: a page
 * view, and a record of the order with an entry for each gift. Both start from sharedFigures and
 * add fields of their own, and some of these differ on purpose in sign or in what they count. The
 * raw order is read through the helpers for loose records, as its fields are not checked
 * beforehand. Whether it is paid decides the kind of page view.
 */
import { getEngagementId } from '@/analytics/engagement/recording';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { guarded } from '@/analytics/guarded';
import { orderedGifts } from '@/analytics/orderedGifts';
import { addDays, deviceNow, deviceTime, isSameDay } from '@/base/clockTime';
import { asNumber, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import type { ThankYouPageParams } from '@/base/routes/payment';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { Api } from '@/network/transport';
import { system } from '@/platform/system';
import store from '@/store/store';
import { getISOStringDateCt } from '@/utils/days';
import { isInternationalOrder } from '../orderDetail';

const MOST_PRODUCTS = 5;

const sumOf = (entries: LooseRecord[], amount: (entry: LooseRecord) => number): number =>
  entries.reduce((sum, entry) => sum + amount(entry), 0);

/** What the page view and the order's own record both tell. */
const sharedFigures = (order: LooseRecord, { VLRCashView, usedAmount = 0 }: ThankYouPageParams) => {
  // With a total of 499, a usedAmount of 100 and VLRCashView set, cart_value is 399; with an
  // orderDiscount of -50, total_discount is 150. Rounding to two decimals removes the remainder
  // that subtracting fractions can leave.
  const total = asNumber(order.orderTotal);
  return {
    order_id: order.orderId,
    is_vlr_cash_applied: VLRCashView,
    cart_value: VLRCashView ? Math.round((total - usedAmount) * 100) / 100 : total,
    total_discount: Math.abs(asNumber(order.orderDiscount)) + usedAmount,
    donation_amount: order.donationAmount,
    total_delivery_fee: order.orderShippingCharge,
    convenience_fee: asNumber(asRecords(order.additionalPromoAdjustment)[0]?.additionalAmount),
    coupon_code: order.appliedCouponCode || undefined,
    platform: system,
  };
};

/** The first gifts of an order, in fields that are numbered. */
const PNCScreenProducts = (order: LooseRecord): LooseRecord =>
  Object.fromEntries(
    orderedGifts(order)
      .slice(0, MOST_PRODUCTS)
      .flatMap(({ subOrder, item }, index) => {
        // The names below end in an underscore because the position is appended, counted from 1:
        // the second gift fills product_name_2 and pincode_2. Add-ons get no fields here.
        const { recipientName, postalCode } = asRecord(subOrder.recipientInfo);
        const fields = {
          product_name_: item.productName,
          image_url_: item.absoluteLargeImageUrl,
          sku_id_: item.skuId,
          pid_: item.productId,
          product_price_: item.price,
          recipient_name_: recipientName,
          pincode_: postalCode,
        };
        return Object.entries(fields).map(([name, value]) => [`${name}${index + 1}`, value]);
      }),
  );

export const cleverTapTracking = guarded(
  'cleverTapTracking',
  (order: LooseRecord, payment: ThankYouPageParams) => {
    const { THANKYOU, PNC } = AppConstant;
    // Only a strict true counts as paid; a missing or odd value leads to the PNC page view.
    const isPaid = order.isPaymentReceived === true;
    const page = isPaid ? THANKYOU : PNC;
    const view = {
      ...sharedFigures(order, payment),
      page_name: page,
      page_type: page,
      coupon_discount: order.appliedCouponCode ? order.orderDiscount : 0,
      vlr_cash_discount: payment.usedAmount ? -Math.abs(payment.usedAmount) : 0,
      total_product_count: asRecords(order.allSubOrders).length,
      is_international: isInternationalOrder(order),
      order_date: new Date(),
    };
    // Both views share the same base, but only the unpaid one carries the numbered gift fields.
    // Here vlr_cash_discount is negative, -100 for 100 used, while the order's own record gives it
    // as 100.
    const { pageViewForThankYou, pageViewForPNC } = CleverTapTracker.thankyouScreen;
    if (isPaid) pageViewForThankYou(view);
    else pageViewForPNC({ ...view, ...PNCScreenProducts(order) });
  },
);

/**
 * Compares calendar days, not spans of 24 hours: at 23:00, a delivery at 01:00 is already
 * tomorrow's. The present day comes from the device's clock.
 */
const isDay = (instant: unknown, daysAhead: number): boolean =>
  isSameDay(deviceTime(instant), addDays(deviceNow(), daysAhead));

/**
 * Describes one gift with its delivery. Most fields come from the sub-order, so gifts that share a
 * sub-order repeat its recipient and slot. Times of 10:00:00 and 12:00:00 give the slot
 * "10:00:00-12:00:00 Hrs". The occasion is that of the first reminder entry, and undefined without
 * one.
 */
const itemEntry = ({ subOrder, item, addOns }: ReturnType<typeof orderedGifts>[number]): LooseRecord => {
  const recipient = asRecord(subOrder.recipientInfo);
  const { estimatedDeliveryDate, shipmentMethodType, timeSlot } = asRecord(subOrder.shippingInfo);
  const { startTime, endTime } = asRecord(timeSlot);
  return {
    product_name: item.productName,
    pid: item.productId,
    product_category: item.primaryProductCategoryId,
    product_price: item.price,
    currency: AppConstant.INR,
    pincode: recipient.postalCode,
    area: recipient.address1,
    country: recipient.countryGeoName,
    city: recipient.city,
    date_of_delivery: getISOStringDateCt(estimatedDeliveryDate),
    is_date_today: isDay(estimatedDeliveryDate, 0),
    is_date_tomorrow: isDay(estimatedDeliveryDate, 1),
    delivery_shipping: shipmentMethodType,
    delivery_shipping_fee: subOrder.shippingTotal,
    delivery_slot: `${asText(startTime)}-${asText(endTime)} Hrs`,
    is_international: item.primaryProductCategoryId === 'INTERNATIONAL',
    is_addon_added: addOns.length > 0,
    order_id: subOrder.orderId,
    suborder_id: subOrder.subOrderId,
    sku_id: item.skuId,
    recipient_name: recipient.recipientName,
    occasion_tag: asRecords(subOrder.reminderInfo)[0]?.occasion,
    recipient_mobile: recipient.recipientNumber,
    // The servers keep the address of a mail there.
    recipient_email: recipient.recipientAttnName,
    image_url: item.absoluteLargeImageUrl,
    to_city: recipient.city,
  };
};

/** The order's own record at the engagement service, from which it writes to the shopper. */
export const cleverTapOrderConfirm = guarded(
  'cleverTapOrderConfirm',
  async (order: LooseRecord, payment: ThankYouPageParams) => {
    // Add-ons are counted apart from gifts. Quantities are summed, so gifts of 1 and 3 make a
    // total_product_count of 4, where the page view counts sub-orders. An add-on taken twice at 50
    // adds 100 to total_addon_price.
    const gifts = orderedGifts(order);
    const addOns = gifts.flatMap((gift) => gift.addOns);
    const quantityOf = ({ quantity }: LooseRecord): number => asNumber(quantity);
    // The two lookups do not depend on each other and run side by side. A failure to get the
    // engagement id is caught on the spot, as it would otherwise reject the whole Promise.all and
    // the record would not be sent; ctid is then undefined.
    const [ctid, email] = await Promise.all([
      getEngagementId().catch(() => undefined),
      Preferences.getItem(Preferences.SENDER_EMAIL),
    ]);
    await Api.CTApiCall({
      orderconfirm: {
        ...sharedFigures(order, payment),
        order_date: getISOStringDateCt(asRecord(gifts[0]?.subOrder.shippingInfo).orderDate),
        currency: AppConstant.INR,
        payment_mode: payment.payType || order.paymentMethod,
        coupon_discount: order.orderDiscount,
        vlr_cash_discount: payment.usedAmount,
        total_product_count: sumOf(
          gifts.map(({ item }) => item),
          quantityOf,
        ),
        total_addon_count: sumOf(addOns, quantityOf),
        total_addon_price: sumOf(addOns, (addOn) => quantityOf(addOn) * asNumber(addOn.price)),
        is_addon_added: addOns.length > 0,
        sender_email_id: email,
        Items: gifts.map(itemEntry),
        ctid,
        analytics_sessionid: store.getState().appConfig.ctapSessionId,
      },
    });
  },
);
