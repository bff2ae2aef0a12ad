/** A coupon that is on offer. */
export interface PromoCode {
  couponCode: string;
  couponImage: string;
  couponDetails: string;
  couponTerms: string;
  amount: number;
  expiryDate: string;
}

export interface PromoCodeList {
  couponTitle: string;
  couponList: PromoCode[];
}

export interface CouponState {
  /** As typed. */
  couponCode: string;
  /** What is wrong with it; "" while nothing is. */
  errorMessage: string;
  /** That is a hint rather than an error. */
  couponCheckFlag: boolean;
  mCoupons: PromoCodeList[];
}

export const newCouponState = (): CouponState => ({
  couponCode: '',
  errorMessage: '',
  couponCheckFlag: false,
  mCoupons: [],
});

export type CouponSheets = {
  coupon: undefined;
  /** Only one of the two can pay. Closing it takes a coupon back that was applied just now. */
  creditOrCoupon: { isCouponNew: boolean };
};
