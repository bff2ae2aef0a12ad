import { resetToHome } from '@/base/navigation';
import { asNumber, asRecord, asRecords } from '@/base/records';
import { waitAtMost } from '@/base/waitAtMost';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { fetchCartItems } from '@/network/operations/cart';
import { showAlert } from '@/platform/alert';
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { askForRetry } from '../orders/orderRecords';
import { askForOffer } from './paying/bankOffer';
import type { PaymentPage } from './paymentPage';
import { roadOf, startsWithCredit } from './paymentState';

/** Milliseconds for which the options wait for what decides on the sum, and for what has been known before. */
const [LONGEST_WAIT, SHORT_WAIT] = [10_000, 3000];

/** What is to be paid: asked for before the options show, and again when it may have changed elsewhere. */
export class BillLoads {
  constructor(private readonly page: PaymentPage) {}

  /** Opened by a link: which order, and what it costs. */
  readonly getRetryInfoUrl = async (key: 'orderId' | 'encryptedData', id: string): Promise<boolean> => {
    const order = id ? await askForRetry(id, key) : AppConstant.TryAfterSomeTime;
    // Whoever has gone on is led nowhere; the page asks again when they are back.
    if (!this.page.navigation.isFocused()) return false;
    if (typeof order === 'string') {
      showAlert(order);
      resetToHome();
      return false;
    }
    const { orderId, amount, totalPromoDiscountAmount = 0 } = order;
    this.page.set({ retryOrderId: orderId, orderTotal: amount, totalPromoDiscountAmount });
    return true;
  };

  /** For the opening: nothing that comes after it changes a sum on show. */
  readonly load = async (): Promise<void> => {
    const { cartAmountDetails } = this.page.params;
    const hasCoupon = this.page.read().totalPromoDiscountAmount > 0 || Boolean(cartAmountDetails?.promoCode);
    await Promise.all([
      this.loadCredit(),
      waitAtMost('bank offer', this.getPromoCodeDetails(), hasCoupon ? LONGEST_WAIT : SHORT_WAIT),
    ]);
  };

  /** Store credit, as this order may use it. Without an answer the page says so, and the order can be paid without. */
  readonly loadCredit = async (): Promise<void> => {
    const { retryOrderId, totalPromoDiscountAmount, credit } = this.page.read();
    if (credit === 'missing') this.page.set({ credit: 'asked for' });
    const { walletData: before } = store.getState().wallets;
    // The balance that is known may be for the cart or for another order.
    const isKnown = !retryOrderId && before !== undefined;
    const answers = Promise.all([this.askForBalance(), store.dispatch(WalletAction.walletsInfo())]);
    await waitAtMost('store credit', answers, isKnown ? SHORT_WAIT : LONGEST_WAIT);
    const { walletInfo, walletData } = store.getState().wallets;
    const hasBalance = isKnown || walletData !== before || !FeatureControl.vlrcashswitch;
    const hasRules = Object.keys(walletInfo).length > 0;
    this.page.set({ credit: hasRules && hasBalance ? 'known' : 'missing' });
    // From the checkout the shopper brings their choice along.
    if (roadOf(this.page.params) !== 'checkout')
      this.page.set({ VLRCashView: !this.page.read().offer && startsWithCredit(totalPromoDiscountAmount) });
  };

  private readonly askForBalance = (): Promise<unknown> =>
    store.dispatch(WalletAction.walletPrice(true, this.page.read().retryOrderId || undefined));

  /** The discount of a bank takes the place of store credit. */
  private async getPromoCodeDetails(): Promise<void> {
    const orderId = this.page.read().retryOrderId;
    const found = await askForOffer(orderId);
    if (!found || !this.isAbout(orderId)) return;
    this.page.set(found === 'none' ? { offer: undefined } : { ...found, VLRCashView: false });
  }

  /** The cart may have become an order meanwhile. */
  private isAbout(orderId: string): boolean {
    return this.page.read().retryOrderId === orderId;
  }

  /** After a change that was made elsewhere. What nobody can tell, or cannot be paid any more, stays as it is. */
  readonly renew = async (): Promise<void> => {
    const orderId = this.page.read().retryOrderId;
    const orderTotal = orderId ? await this.totalOfOrder(orderId) : await this.totalOfCart();
    if (orderTotal === undefined || !this.isAbout(orderId)) return;
    this.page.set({ orderTotal });
    await Promise.all([this.getPromoCodeDetails(), this.askForBalance()]);
  };

  /** Before store credit, like the next one. */
  private async totalOfOrder(orderId: string): Promise<number | undefined> {
    const order = await askForRetry(orderId);
    return typeof order === 'string' ? undefined : order.amount;
  }

  private async totalOfCart(): Promise<number | undefined> {
    const reply = await fetchCartItems({ checkoutpage: 'deliveryaddress' }, AppConstant.DDPage);
    const { items, total } = asRecord(reply.data);
    // An empty cart costs nothing, but there is nothing to order either.
    return asRecords(items).length && total !== undefined ? asNumber(total) : undefined;
  }
}
