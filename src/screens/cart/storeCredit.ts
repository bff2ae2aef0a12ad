import { latestOnly } from '@/base/latestOnly';
import { FeatureControl } from '@/config/featureControl';
import { isLoggedIn } from '@/store/user';
import { askForOffer } from '../payment/paying/bankOffer';
import type { CartPage } from './cartPage';
import { hasCoupon, isCreditBarred } from './cartState';

/** Whether store credit is to pay a part. Beside some coupons there is none. */
export class StoreCredit {
  private readonly takeTurn = latestOnly();

  constructor(private readonly page: CartPage) {}

  /** Unasked, it never comes back beside a coupon that excludes it. */
  start = (isOn: boolean): void => {
    const isBarred = isCreditBarred(this.page.read(), FeatureControl.vlrcashwithgiftcoupon);
    this.page.set({ VLRCashView: isOn && !isBarred });
  };

  /** For a coupon, a cart or a rule that has changed. */
  giveWay = (): void => this.start(this.page.read().VLRCashView);

  /** The cart does not tell whether its coupon is that of a bank. */
  cartShown = async (): Promise<void> => {
    const isLatest = this.takeTurn();
    // What is known of a bank may be about the last coupon.
    if (!FeatureControl.vlrcashwithgiftcoupon) this.giveWay();
    if (!hasCoupon(this.page.read()) || !isLoggedIn()) return;
    const offer = await askForOffer('');
    if (!isLatest() || !offer) return;
    this.page.set({ isBankCoupon: offer !== 'none' });
    this.giveWay();
  };
}
