/*
 * Keeps one sub-order's tracking page in step with the server and carries out what its buttons ask
 * for. `load` and `renew` both go through `read`, which fetches the tracking record first and the
 * order second, and stores each as soon as it arrives. They differ in what they make of a reply
 * without a record: `load` shows it to the customer, `renew` only gives false. `edits` works on
 * the same store and sheets, and can call `load` again. The two functions at the end serve the
 * other case, in which a look-up's reply is merely listed.
 */
import { FreshChat } from '@/analytics/chat';
import { AnalyticsTracker } from '@/analytics/facade';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { latestOnly } from '@/base/latestOnly';
import { asRecord, asRecords, asText } from '@/base/records';
import type { TrackedReply, TrackedSubOrder, TrackOrderParams } from '@/base/routes/ordersAndAccount';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { FeatureControl } from '@/config/featureControl';
import { myTrackOrder, orderDetail } from '@/network/operations/orders';
import { isHeard } from '@/network/replies';
import { showAlert } from '@/platform/alert';
import { CustomerCare } from '../../account/customerCare';
import { ScreenModel } from '../../screenModel';
import { Invoice } from '../invoice';
import { OrderEdits } from './orderEdits';
import { findOrderedPart } from './orderedPart';
import { readSubOrderDetails } from './trackingRecord';
import { newTrackOrderState, type TrackOrderSheets, type TrackOrderState } from './trackOrderState';

/** One sub-order on its way to the recipient. */
export class TrackOrderModel extends ScreenModel<TrackOrderState> {
  readonly sheets: TrackOrderSheets = new PageSheets();
  readonly invoice = new Invoice();
  readonly care: CustomerCare;
  readonly edits: OrderEdits;
  /**
   * One counter for both callers of `read`, so that a newer read by either one makes the older one
   * outdated.
   */
  private readonly takeTurn = latestOnly();

  constructor(
    readonly params: TrackedSubOrder,
    navigation: ScreenNavigation,
  ) {
    super(newTrackOrderState(), navigation);
    this.care = new CustomerCare(params.countryCode);
    // Stands after `super`, since the store and the field values, `sheets` among them, are there
    // only once it has returned.
    this.edits = new OrderEdits(this.store, this.sheets, params.subOrderId, navigation, () => this.load());
  }

  protected override onOpen(): void {
    this.edits.loadSalutations();
    this.care.load();
    AnalyticsTracker.setUserScreen('ticket_h', 'my_orders', 'my_account', false);
    this.untilClosed(() => this.edits.endDraft());
    // A failed reply is kept in the state and not thrown, so the draft is taken up after a failed
    // load too.
    this.load().then(() => this.edits.goOnWithDraft());
  }

  protected override onReturn(): void {
    this.edits.goOnWithSender();
  }

  /**
   * Nothing from `read` means that the record is stored or a newer read has taken over, and there
   * is nothing to tell. A reply that was heard but holds no record brings the alert, though only
   * while no earlier record is on show; otherwise that one stays.
   */
  readonly load = (): Promise<void> =>
    this.whileBusy('isLoading', async () => {
      this.set({ hasFailed: false });
      const reply = await this.read(this.report);
      if (!reply) return;
      // Whoever has left the page meanwhile finds "Try again" when they are back.
      if (!isHeard(reply) || !this.navigation.isFocused()) this.set({ hasFailed: true });
      else if (!this.state.subOrderDetails) this.tellUnknown();
    });

  /** The gift may have moved on. A load under way tells as much, and more when it fails. */
  protected override async renew(): Promise<boolean> {
    // The order of the two matters: a read during a load would take its turn, and the load would
    // then end without telling of its failure.
    return this.state.isLoading || !(await this.read());
  }

  /** Where the gift is, and then what its order says of it. Gives a reply that says neither. */
  private async read(report?: (order: unknown) => void): Promise<ServerResponse | undefined> {
    // Taken before the request goes out, so the order of starting decides and not that of
    // arriving. If A starts, then B, and A's reply comes last, A is dropped.
    const isLatest = this.takeTurn();
    const reply = await myTrackOrder({ subOrderId: this.params.subOrderId });
    if (!isLatest()) return undefined;
    const subOrderDetails = isSuccess(reply) ? readSubOrderDetails(reply.data) : undefined;
    // A successful reply without a usable record goes back to the caller just as a failed one
    // does.
    if (!subOrderDetails) return reply;
    // Stored before the order is asked for: the page can show the status even if the second
    // request fails, and `report` reads the prices from here.
    this.set({ subOrderDetails });
    const order = await this.loadOrder(isLatest);
    // Only `load` hands over a `report`, so a silent renewal is not counted as another view.
    if (order) report?.(order);
    return undefined;
  }

  private tellUnknown(): void {
    const close = { text: 'OK', onPress: this.back };
    showAlert('Message', 'Order id/ email is not valid.', [close]);
  }

  private async loadOrder(isLatest: () => boolean): Promise<unknown> {
    const { subOrderId, subOrderDetailData } = this.params;
    // Without an order number `orderedPart` stays as it was, which is `UNKNOWN_PART` on a new
    // page.
    if (!subOrderDetailData?.orderId) return undefined;
    const reply = await orderDetail({ orderId: subOrderDetailData.orderId });
    // A failure here leaves `hasFailed` alone, as the tracking record is already on show.
    if (!isLatest() || !isSuccess(reply)) return undefined;
    this.set({ orderedPart: findOrderedPart(reply.data, subOrderId) });
    return reply.data;
  }

  private readonly report = (order: unknown): void => {
    const { orderId, paymentMethod } = asRecord(order);
    const prices = this.state.subOrderDetails?.priceDetails;
    AdobeAnalyticsTracker.trackOrderDetails(
      'track Order',
      prices,
      asText(orderId),
      order,
      asText(paymentMethod),
    );
  };

  readonly openProduct = (): void => {
    // The first product is the gift itself; add-ons come after it.
    const gift = this.state.subOrderDetails?.productDetails[0];
    if (!gift) return;
    const { productId, catalogId, productUrl } = gift;
    const param = { productId, catalogId, currencyUomId: 'INR', url: productUrl } as const;
    this.navigation.navigate('Pdp', { param });
  };

  readonly downloadInvoice = (): void => {
    const { subOrderDetailData } = this.params;
    if (subOrderDetailData) this.invoice.downloadInvoice(subOrderDetailData);
  };

  readonly call = (): void => {
    AdobeAnalyticsTracker.callUsEmailUs('my_account:my_orders:callus');
    this.care.callNumber();
  };

  readonly chat = (): void => {
    AdobeAnalyticsTracker.callUsEmailUs('my_account:my_orders:chat_with_us');
    // The tap is counted as a chat in either case, even when it ends in an e-mail.
    if (FeatureControl.isChatEnabled) FreshChat.open();
    else this.care.eMailRedirection();
  };
}

/** Whether the page only lists what an order look-up has found. */
export const isLookUp = (params: TrackOrderParams): params is TrackedReply =>
  params.fromRaiseQueryTrackOrder === true;

/** The gifts that the look-up names. */
export const readLookUp = ({ response }: TrackedReply) =>
  asRecords(asRecord(asRecord(response).data).orderDetails).map((product) => ({
    absoluteImageUrl: asText(product.absoluteImageUrl),
    productName: asText(product.productName),
    productStatus: asText(product.productStatus),
    quantity: asText(product.quantity),
  }));
