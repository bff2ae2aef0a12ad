import { asNumber, asRecord, asText } from '@/base/records';
import type { CartAmountDetails } from '@/base/routes/payment';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import * as operations from '@/network/operations/checkout';
import { codeOf } from '@/network/replies';
import { CampaignAction } from '@/store/deliveryAddress';
import store from '@/store/store';
import { askForOffer } from '../../../payment/paying/bankOffer';
import { DeliveryDetailsParser } from '../deliveryDetailsParser';
import type { DeliveryPage } from '../deliveryPage';
import { CouponReports } from './couponReports';

const savesNothing = ({ data }: ServerResponse): boolean =>
  asRecord(asRecord(data).priceSummary).totalPromoDiscountAmount === 0;

const whyNot = (reply: ServerResponse): string => {
  const { errorMessage } = reply;
  if (isSuccess(reply)) return AppConstant.couponErrr;
  const wasLookedAt = codeOf(reply) >= 400 && codeOf(reply) < 500;
  const unknown = String.Coupon_does_not_exist_Please_enter_a_valid_Coupon_Code;
  return asText(errorMessage) || (wasLookedAt ? unknown : AppConstant.TryAfterSomeTime);
};

const sayApplied = (): void =>
  showToast({ type: 'sucessToast', text1: String.Coupon_Applied_Successfully, visibilityTime: 3000 });

/** The coupon of the order. Often it cannot go together with store credit: then the shopper keeps one of the two. */
export class Coupons {
  private readonly reports: CouponReports;

  constructor(private readonly page: DeliveryPage) {
    this.reports = new CouponReports(page.reports);
  }

  private get amounts(): CartAmountDetails {
    return this.page.read().cart?.cartAmountDetails ?? {};
  }

  getUserPromoCode = async (): Promise<void> => {
    const reply = await operations.getUserPromoCode({ ctId: 'VLR_APP_COUPONS' });
    this.page.set({ mCoupons: DeliveryDetailsParser.parseCouponDetails(reply) });
  };

  /** The coupon in force saves something, and store credit cannot go together with it. */
  excludesCredit = (): boolean => {
    const { isBinPromoCodeApplied, priceSummary } = this.amounts;
    const isExclusive = Boolean(isBinPromoCodeApplied) || !FeatureControl.vlrcashwithgiftcoupon;
    return isExclusive && Boolean(priceSummary?.totalPromoDiscountAmount);
  };

  /**
   * The cart was read: store credit may have to give way to the coupon in force. Tells whether it did; nothing when the
   * shop does not answer.
   */
  getPromoCodeDetails = async (): Promise<boolean | undefined> => {
    if (!this.amounts.promoCode) return false;
    const offer = await askForOffer('');
    if (!offer) return undefined;
    // Meanwhile the shopper may have chosen the credit.
    const isBankCoupon = offer !== 'none' && Boolean(this.amounts.promoCode);
    const givesWay = this.page.read().VLRCashView && (isBankCoupon || this.excludesCredit());
    if (givesWay) this.page.updateVLRCash(false);
    return givesWay;
  };

  /** The coupon of a campaign, once in a run. */
  checkForAutoAppliedCoupon = async (): Promise<void> => {
    const { campaignCode, campaignCouponApplied } = store.getState().deliveryAddress;
    if (!campaignCode || campaignCouponApplied) return;
    store.dispatch(CampaignAction.setCampaignCouponApplied(true));
    await this.onCouponApply('', true);
  };

  // The sheet with the entry

  /** Opens the sheet, or takes a coupon off. */
  applyAndRemoveCoupon = (isOpening: boolean, code: string): void => {
    if (!isOpening) {
      this.removeCoupon(code);
      return;
    }
    this.enterCouponCode('');
    this.page.sheets.open('coupon');
  };

  enterCouponCode = (couponCode: string): void => this.page.set({ couponCode, errorMessage: '' });

  onClickOnEnterCoupon = (): void => this.reports.fieldEntered();

  onApplyPromoCode = (): void => {
    const { couponCode, errorMessage } = this.page.read();
    const code = couponCode.trim();
    if (code) {
      this.onCouponApply(code);
      return;
    }
    this.reports.codeMissing(errorMessage !== '');
    this.page.set({ errorMessage: String.Please_Enter_Coupon_Code });
  };

  /** The coupon of a campaign is applied without a code, and nobody hears of it when it does not suit. */
  onCouponApply = async (code: string, isAuto = false): Promise<void> => {
    if (!code && !isAuto) return;
    const { page } = this;
    if (!isAuto) this.enterCouponCode(code);
    this.reports.codeSent(code);
    let reply: ServerResponse = {};
    const isDone = await page.change({
      isQuiet: true,
      send: async () => {
        const productPromoCodeId = code || this.amounts.promoCode;
        reply = await operations.applyPromoCode(productPromoCodeId ? { productPromoCodeId } : {});
        return reply;
      },
      take: (good) => savesNothing(good) || page.takeAmounts(good.data),
    });
    const isInForce = isDone && !savesNothing(reply) && Boolean(this.amounts.promoCode);
    if (isInForce) this.showApplied();
    else if (!isAuto && !page.read().showLogin)
      page.set({ errorMessage: whyNot(reply), couponCheckFlag: reply.couponCheckFlag === true });
    const { errorMessage } = reply;
    if (isInForce || isSuccess(reply)) this.reports.accepted(code);
    else this.reports.refused(code, Boolean(errorMessage));
  };

  private showApplied(): void {
    const { page } = this;
    page.sheets.close('coupon');
    const isBankCoupon = Boolean(this.amounts.isBinPromoCodeApplied);
    const hasCredit = asNumber(store.getState().wallets.walletPrice) > 0;
    const isExclusive = isBankCoupon || (!FeatureControl.vlrcashwithgiftcoupon && hasCredit);
    if (page.read().VLRCashView && isExclusive) {
      page.sheets.open('creditOrCoupon', { isCouponNew: true });
      page.reports.validationShown(String.Vlr_Cash_Coupon, String.Vlr_Cash_Coupon);
    } else if (!isBankCoupon) sayApplied();
  }

  /** False when it has failed: then the coupon is still in force. */
  removeCoupon = (promoCode: string): Promise<boolean> =>
    this.page.change({
      // Only typed, it takes nothing off.
      isQuiet: !this.amounts.promoCode,
      send: () => operations.removeCouponCode({ promoCode }),
      take: ({ data }) => this.page.takeAmounts(data),
    });

  private removeCouponInForce = (): Promise<boolean> => this.removeCoupon(this.amounts.promoCode ?? '');

  // Store credit or coupon

  withCredit = async (): Promise<void> => {
    if (!(await this.removeCouponInForce())) return;
    this.page.sheets.close('creditOrCoupon');
    this.page.updateVLRCash(true);
  };

  withCoupon = (): void => {
    this.page.sheets.close('creditOrCoupon');
    this.page.updateVLRCash(false);
    sayApplied();
  };

  /** Closed without a choice, the sheet takes a coupon back that was applied just now; an older one stays. */
  handleCloseWallet = async (isCouponNew: boolean): Promise<void> => {
    this.page.sheets.close('creditOrCoupon');
    if (isCouponNew && !(await this.removeCouponInForce())) this.page.updateVLRCash(false);
  };
}
