/*
 * Loads a shopper's unpaid orders page by page into the state of the cart page, and leads from one
 * of them to its payment. `find` starts from the first page; further calls of `fetchPNCOrders` go
 * on from `viewIndex`. A newer request makes the reply to an older one count for nothing.
 */
import { latestOnly } from '@/base/latestOnly';
import { asNumber, asRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { FeatureControl } from '@/config/featureControl';
import { myOrderCheck } from '@/network/operations/orders';
import { showAlert } from '@/platform/alert';
import { isLoggedIn } from '@/store/user';
import { canBePaid } from '@/utils/orderStatuses';
import { askForRetrySoon, retryParams } from '../orders/orderRecords';
import type { CartPage } from './cartPage';
import { MyOrderParser } from './myOrderParser';
import type { SubOrderItem } from './records';

const PAGE_SIZE = 10;

/** Orders that still wait for their payment, for a shopper whose cart is empty. */
export class UnpaidOrders {
  private viewIndex = 0;
  private readonly takeTurn = latestOnly();

  constructor(private readonly page: CartPage) {}

  /** The list begins anew whenever the cart is found empty: an order may have been paid meanwhile. */
  find = (): void => {
    if (!isLoggedIn()) {
      this.page.set({ subOrders: [], isOrderFetched: true });
      return;
    }
    this.viewIndex = 0;
    // An earlier list may have run to its end and left this true.
    this.page.set({ completeOrderFetched: false });
    this.fetchPNCOrders();
  };

  fetchPNCOrders = async (): Promise<void> => {
    const isLatest = this.takeTurn();
    // Kept apart because `this.viewIndex` may move on below, while the last line must still
    // compare with the page that was asked for.
    const { viewIndex } = this;
    this.page.set({ isOrderFetched: false });
    const reply = await myOrderCheck({ viewIndex, viewSize: PAGE_SIZE });
    if (!isLatest()) return;

    // Stays 0 when the reply is a failure: the index does not move, the orders found so far
    // remain, and the list counts as complete.
    let pages = 0;
    if (isSuccess(reply)) {
      pages = asNumber(asRecord(reply.data).completeSize) / PAGE_SIZE + 1;
      const found = MyOrderParser.parseMyOrders(reply.data);
      // Page 0 replaces the list, later pages are added to it.
      this.page.set({ subOrders: viewIndex ? [...this.page.read().subOrders, ...found] : found });
    }
    if (pages > viewIndex) this.viewIndex += 1;
    this.page.set({ isOrderFetched: true, completeOrderFetched: pages <= viewIndex });
  };

  onSubmitClick = ({ orderId, subOrderStatus }: SubOrderItem): void => {
    if (canBePaid(subOrderStatus)) this.payAgain(orderId);
  };

  private async payAgain(orderId: string): Promise<void> {
    const order = await this.page.whileLoading(() => askForRetrySoon(orderId));
    // The shopper may have left while the order was asked for; then neither an alert nor a new
    // page should appear.
    if (!this.page.navigation.isFocused()) return;
    // A string is a message in place of an order. The list is fetched anew after it.
    if (typeof order === 'string') {
      showAlert(order);
      this.find();
      return;
    }
    // The two flags come after the spread, so they win over fields of the same name in
    // `retryParams`.
    this.page.navigation.push('PaymentPage', {
      ...retryParams(orderId, order),
      isFromPNCCard: true,
      VLRCashView: FeatureControl.vlrWalletSelected === 'Y',
    });
  }
}
