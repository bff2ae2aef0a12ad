/** The coupon's sheet, and the one that asks for coupon or store credit. */
export const CouponSheets = () => null;
