/*
 * Lists coupons, and puts a coupon on the visitor's cart or takes it off. The visitor keeps just
 * the code; the amounts are worked out from it again when needed, through cartAmounts or
 * amountsOf. Replies to a change carry the new amounts, so the order of storing the code and
 * computing matters in both operations.
 */
import { amountsOf } from '../cart';
import { coupons, findCoupon } from '../coupons';
import { inRupees } from '../money';
import { type ClassicOperations, failure } from '../operation';
import { amountsRecord, cartAmounts } from './cartRecords';

export const couponOperations: ClassicOperations = {
  // Personal coupons are given only when the visitor has a person, while the listed offers go to
  // everybody. A coupon with a percentage sends that number as its amount, and one without sends
  // its amount in rupees.
  getUserPromoCode: ({ visitor, clock }) => ({
    data: {
      giftCoupon: coupons
        .filter(({ isPersonal }) => isPersonal && visitor.person)
        .map(({ code, percent, amount = 0 }) => ({
          promoCode: code,
          couponImage: '',
          valueType: percent ? 'PERCENT' : 'AMOUNT',
          amount: percent ?? inRupees(amount),
          expiryDate: clock.dayText(30),
        })),
      contentList: {
        listData: [
          {
            title: 'Offers',
            couponList: coupons
              .filter(({ isListed }) => isListed)
              .map(({ code, details, terms }) => ({ couponCode: code, couponImage: '', details, terms })),
          },
        ],
      },
    },
  }),

  /** The code stays with the cart only when it saves something. */
  applyCouponCode: (request) => {
    const { fields, visitor } = request;
    const { productPromoCodeId, utm_campaign } = fields;
    // A code that was given wins over the campaign. The test that a coupon has a campaign is
    // needed because a request without utm_campaign would otherwise match the first coupon without
    // one, undefined being equal to undefined.
    const coupon = productPromoCodeId
      ? findCoupon(productPromoCodeId)
      : coupons.find(({ campaign }) => campaign && campaign === utm_campaign);
    if (!coupon) return { ...failure(400, 'This coupon code is not valid.'), couponCheckFlag: false };
    if (coupon.refusal !== undefined) return { ...failure(400, coupon.refusal), couponCheckFlag: false };
    const { goodsTotal } = cartAmounts(request);
    // With a least of 1000 and goods for 850, 150 is missing. A coupon without a least needs
    // nothing.
    const missing = (coupon.least ?? 0) - goodsTotal;
    if (missing > 0) {
      const hint = `Add gifts for ₹${inRupees(missing)} more to use this coupon.`;
      // The flag is true in this refusal alone, where adding gifts would make the coupon usable.
      return { ...failure(400, hint), couponCheckFlag: true };
    }
    // Tries the code without storing it. If it saves nothing, the visitor keeps the code stored
    // before.
    const amounts = amountsOf(visitor.cart, coupon.code, visitor.person);
    if (amounts.couponSaving) visitor.couponCode = coupon.code;
    return { data: amountsRecord(amounts), couponCheckFlag: false };
  },

  removeCouponCode: (request) => {
    // Must come before cartAmounts, which reads the stored code.
    request.visitor.couponCode = '';
    return { data: amountsRecord(cartAmounts(request)) };
  },

  /** With an order id the answer is about that order, else about the cart. */
  getPromoApplicableBankDetails: (request) => {
    const { fields, visitor } = request;
    // Searched among the visitor's own orders, so an id that is not one of them is answered from
    // the cart.
    const order = visitor.orders.find(({ orderId }) => orderId === fields.orderId);
    const amounts = order?.amounts ?? cartAmounts(request);
    const coupon = findCoupon(amounts.couponCode);
    // A coupon that is not tied to a bank leaves this undefined, and the bank message and codes
    // below are then empty strings.
    const bank = coupon?.bank;
    return {
      data: {
        isBinPromoCodeApplied: bank !== undefined,
        totalDiscountAmount: inRupees(0 - amounts.couponSaving),
        orderGrandTotal: inRupees(amounts.total),
        promoCode: amounts.couponCode,
        bankPromoMsg: bank ? `${coupon?.details}` : '',
        promoAliasIssuingBankCode: bank?.card ?? '',
        promoAliasIssuingNetBankCode: bank?.netBanking ?? '',
        promoIssuingBankCode: bank?.card ?? '',
        promoIssuingNetBankCode: bank?.otherNetBanking ?? '',
      },
    };
  },
};
