/*
 * Reports what happens on the delivery page to the analytics services. Methods read the page's
 * state when they are called, or take a cart as an argument, and flatten gifts and add-ons into
 * one list of lines that most cart events are built from. Two things are remembered between calls:
 * whether the first filled cart was already reported, and the add-on taps counted so far, which
 * `countAddOnTap` gathers and `paymentOpened` sends. Nothing here changes the page.
 */
import type { DateChange } from '@/analytics/attribution';
import type { AddOnClicks } from '@/analytics/customerData/addOnRecords';
import { CDPUtils } from '@/analytics/customerData/records';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { DAAddonsDetail } from '@/base/deliveryGroups';
import { asRecord, asRecords, type LooseRecord } from '@/base/records';
import type { DeliveryAddressParams } from '@/base/routes/deliveryDetails';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { facebookEvents } from '@/platform/facebookEvents';
import store from '@/store/store';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { getDeliveryDateFromTimeStampForDAPage } from '@/utils/days';
import type { DeliveryPage } from './deliveryPage';
import type { DeliveryCart, Removal } from './deliveryState';

const { DA, CheckOut } = AppConstant;

/**
 * The spread stands first, so the fields named below it replace those of the same name while the
 * rest of the record goes along. Without a delivery date nothing is formatted, and the empty value
 * itself is passed on.
 */
const reportedGift = (item: LooseRecord, timeSlot?: string): LooseRecord => ({
  ...item,
  addon: 'N',
  shippingDetails: {
    shippingMethodId: item.shippingMethodId,
    shippingMethodName: item.shippingMethodName,
    deliveryTimeSlot: timeSlot,
    deliveryTimeSlotId: item.timeSlotId,
    deliveryLocation: item.deliveryLocation,
    shippingPrice: item.shippingPrice,
    deliveryDate: {
      fullDeliveryDate:
        item.deliveryDate && getDeliveryDateFromTimeStampForDAPage(item.deliveryDate, DD_MM_YYYY_FORMAT),
    },
  },
  price: asRecord(item.productPrice).price,
  primaryProductCategoryId: item.productPrimaryCategoryId,
  pincode: item.pinCode,
  isAddonsConfigured: item.isAddonsAvailable,
});

/** Each gift with its add-ons behind it, in one list, as the services know a cart. */
const linesOf = ({ data, productDetails }: DeliveryCart): LooseRecord[] =>
  data.flatMap((item, index) => [
    reportedGift(item, productDetails[index]?.deliveryDetails.timeSlot),
    ...asRecords(item.productAddonList).map((addOn) => ({ ...addOn, addon: 'Y' })),
  ]);

/** What the delivery page tells about itself. */
export class DeliveryReports {
  /**
   * Lets `cartShown` report once. It falls only with a cart that holds gifts, so an empty cart at
   * the start does not use it up.
   */
  private isFirst = true;
  /**
   * Replaced as a whole by each answer of `getAddOnClicks`, never changed in place here.
   */
  private addOnClicks: AddOnClicks[] = [];

  constructor(
    private readonly page: Pick<DeliveryPage, 'read' | 'credit'>,
    private readonly params: DeliveryAddressParams,
  ) {}

  /**
   * Empty until the cart is there. Add-ons take places of their own: if the first gift has one,
   * the second gift stands at 2, which is why `giftAt` filters before it counts.
   */
  lines = (): LooseRecord[] => {
    const { cart } = this.page.read();
    return cart ? linesOf(cart) : [];
  };

  /** The cart with its amounts in one record, as most events want it. */
  facts = (): LooseRecord => {
    const { cart, VLRCashView } = this.page.read();
    // Stands after the amounts in the record below, so the credit as the page counts it wins over
    // a field of that name in the cart.
    const vlrUsedAmount = this.page.credit().usedAmount;
    return { data: { items: this.lines() }, ...cart?.cartAmountDetails, vlrUsedAmount, VLRCashView };
  };

  /** A gift's line with the amounts of the cart. */
  giftAt = (cartIndex: number): LooseRecord => ({
    ...this.lines().filter(({ addon }) => addon === 'N')[cartIndex],
    ...this.page.read().cart?.cartAmountDetails,
  });

  /**
   * Also the first step of `cartShown`. It reads the page and not an argument, so the cart has to
   * be in the page's state by then, or nothing is sent.
   */
  pageViewed = (): void => {
    const { cart } = this.page.read();
    if (!cart) return;
    const total = cart.cartAmountDetails.orderGrandTotal || 0;
    const { selectedDeliveryDate } = store.getState().pdp;
    AnalyticsTracker.daPage(undefined, total, { data: { items: this.lines() } }, selectedDeliveryDate);
  };

  cartShown = ({ productDetails, cartAmountDetails }: DeliveryCart): void => {
    if (!this.isFirst || !productDetails.length) return;
    this.isFirst = false;
    const total = cartAmountDetails.orderGrandTotal || 0;
    this.pageViewed();
    // The two fields after the facts replace the page's own credit with what the route brought
    // along.
    CleverTapTracker.deliveryScreen.deliveryScreenView({
      ...this.facts(),
      vlrUsedAmount: this.params.vlrCashUsedAmount,
      vlrCashApplied: this.params.VLRCashView,
    });
    AnalyticsTracker.daPage(productDetails, total);
    // The first product of a group is the gift, the others are its add-ons. A group without
    // products adds nothing, so the groups [gift, add-on] and [] count as one item.
    const gifts = productDetails.flatMap(({ products }) => products[0] ?? []);
    // The name is spelled so.
    facebookEvents.logEvent(String.FBEVENT_INITIATE_CHECKOUT, {
      'Content Type': gifts.map(({ productPrimaryCategoryId }) => productPrimaryCategoryId).join(','),
      ContentId: gifts.map(({ productId }) => productId).join(','),
      'Number of Items': gifts.length,
      paymentInfoAvailable: 1,
      Currency: AppConstant.INR,
      ValueToSum: total,
    });
  };

  /** The shopper was told that something is wrong. */
  validationShown = (validation_text: string, validation_for: string): void =>
    CleverTapTracker.validations.validationViewed({
      page_name: DA,
      page_type: DA,
      validation_text,
      validation_for,
    });

  creditApplied = (): void =>
    CleverTapTracker.deliveryScreen.vlrCashApplied(this.facts(), this.page.credit().availableBal);

  dayChosen = (change: DateChange): void => AnalyticsTracker.deliveryDateDA(change, this.params.fromScreen);

  // Add-ons

  addOnTapped = (cartIndex: number, addOn: DAAddonsDetail, quantity: number): void => {
    const { addonAdded, addonRemove } = CleverTapTracker.deliveryScreen;
    const { productId, productName, addonCategory, productImage, productPrice, productQty } = addOn;
    // `quantity` is the number after the tap, `productQty` the one the add-on still carries. Going
    // from 1 to 0 is a removal and from 0 to 1 an addition; a step from 1 to 2 matches neither and
    // is not reported.
    if (quantity === 0) {
      addonRemove(this.giftAt(cartIndex), addOn);
      AnalyticsTracker.removeFromCart(productId, undefined);
    } else if (productQty === 0) {
      addonAdded(this.giftAt(cartIndex), addOn);
      AnalyticsTracker.addToCart(
        productId,
        productName,
        addonCategory || 'NA',
        productImage,
        productPrice,
        1,
      );
    }
  };

  countAddOnTap = (cartIndex: number, addOn: DAAddonsDetail, action: string): void => {
    const groups = this.page.read().cart?.productDetails;
    // The clicks so far go in and the new list comes back through the callback, so the next tap
    // builds on this one. The add-on is handed over as a shallow copy.
    CDPUtils.getAddOnClicks(this.addOnClicks, groups, cartIndex, { ...addOn }, action, (clicks) => {
      this.addOnClicks = clicks;
    });
  };

  // Taking something out

  /** The server has taken it out: a gift goes with its add-ons. */
  removed = async ({ cart, cartIndex, productIndex, group }: Removal): Promise<void> => {
    const { addonRemove, daProductRemoved } = CleverTapTracker.deliveryScreen;
    const line = group.products[productIndex];
    // Place of the product in the flat list: all products of the groups before it, plus its own
    // number. With groups of 3 and 2 products, the second product of the second group is at 1 + 3
    // = 4. This holds as long as `data` and `productDetails` run in the same order with the same
    // add-ons.
    const place = cart.productDetails
      .slice(0, cartIndex)
      .reduce((sum, { products }) => sum + products.length, productIndex);
    const lines = linesOf(cart).slice(place, place + (productIndex > 0 ? 1 : group.products.length));
    const amounts = this.page.read().cart?.cartAmountDetails;
    // An add-on's gift is still in the cart, so its number can be looked up there. A removed gift
    // is taken from the lines cut out above, because its number may belong to another gift by now.
    if (productIndex > 0) addonRemove(this.giftAt(cartIndex), line);
    else daProductRemoved({ ...lines[0], ...amounts });
    AdobeAnalyticsTracker.removeFromCart('checkout:deletecart', '', 'checkout:delivery_address', lines);
    // The wait stands last, so the events above go out without it.
    const visitorId = await Preferences.getItem(Preferences.FVID);
    CDPAnalyticsTracker.cdp_removePro(this.params.fromScreen, CheckOut, visitorId, line?.productId);
  };

  // The order

  proceedClicked = (): void => {
    const { VLRCashView } = this.page.read();
    const facts = { ...this.facts(), vlrCashApplied: VLRCashView };
    CleverTapTracker.deliveryScreen.proceedToPay(facts, VLRCashView);
  };

  paymentOpened = ({ productDetails, cartAmountDetails }: DeliveryCart): void => {
    AnalyticsTracker.pniPage({ productDetails, cartAmountDetails });
    // Nothing is sent when no tap was counted.
    if (this.addOnClicks.length) CDPAnalyticsTracker.cdp_addonslide(this.params.fromScreen, this.addOnClicks);
  };
}
