import type { DeliveryPage } from '../deliveryPage';

/** The coupon of the order. */
export class Coupons {
  constructor(protected readonly page: DeliveryPage) {}

  /** Loads the coupons on offer. */
  getUserPromoCode = async (): Promise<void> => undefined;

  /** The cart was read, and a coupon is in force: store credit may have to give way. */
  getPromoCodeDetails = async (): Promise<void> => undefined;

  /** The coupon of a campaign, once in a run. */
  checkForAutoAppliedCoupon = async (): Promise<void> => undefined;

  /** Opens the sheet with the code in force, or takes that coupon off. */
  applyAndRemoveCoupon = (_isOpening: boolean, _code: string): void => undefined;

  onCouponApply = async (_code: string, _isAutomatic = false): Promise<void> => undefined;
  removeCoupon = async (_code: string): Promise<void> => undefined;
}
