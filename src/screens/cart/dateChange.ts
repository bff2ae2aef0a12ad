/*
 * Takes a gift in the cart from the tap on its day to the saved change. The tap leads to the
 * calendar page or to the sheet for gifts abroad; what is chosen in either is turned into the same
 * kind of change and ends in the same saving step. That step sends the change with the number it
 * is given for the line, and on success updates the cart on show from the reply. The cart as seen
 * at the tap is carried along throughout, so that the line can be found again if the cart has
 * changed meanwhile.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { INVALID_DATE } from '@/base/clockTime';
import { latestOnly } from '@/base/latestOnly';
import type { Amount } from '@/base/product';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import type { CartCalendarData, DaCalenderViewParams, PickedDay } from '@/base/routes/listsAndDates';
import { isSuccess } from '@/base/serverResponse';
import type { IntlChoice, SlotChoice } from '@/base/shipping';
import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { setCartItemValues } from '@/network/forms/cartItem';
import * as cartOperations from '@/network/operations/cart';
import { DD_MM_YYYY_FORMAT, YYYY_MM_DD } from '@/utils/dateFormats';
import { rewriteDate } from '@/utils/days';
import { priceOn } from '@/utils/offerOnDay';
import { readAdjustments } from '@/utils/prices';
import { isInternationalCategory } from '@/utils/productKinds';
import {
  type CartDateSlotChange,
  findDays,
  fromAbroad,
  fromCalendar,
  fromCourierDay,
  type ItemDays,
} from '../daysAndSlots/itemDay';
import { readPricingSummary } from './cartDetailsParser';
import type { CartPage } from './cartPage';
import type { SeenLine } from './cartServer';
import { wholeRupees } from './costs/amounts';
import type { Cart, CartPrice, MyCartData } from './records';
import type { CartReports } from './reports';

/**
 * The pricing summary is spread last, so its values win over the totals listed before it. The
 * carry bag amount is taken over from the cart on show.
 */
const amountsOf = (data: LooseRecord, known: CartPrice): CartPrice => {
  const amounts = asRecord(data.cartAmountDetails);
  // The summary is looked for in three places, and the first one that is neither null nor
  // undefined is used.
  const summary = data.pricingSummary ?? asRecord(data.data).pricingSummary ?? amounts.priceSummary;
  return {
    subTotal: amounts.orderSubTotal as Amount,
    discount: amounts.totalDiscountAmount as Amount,
    totalShipping: amounts.orderShippingTotal as Amount,
    additionalPromoAdjustment: readAdjustments(amounts.additionalPromoAdjustment),
    total: amounts.orderGrandTotal as Amount,
    donationAmount: amounts.donationAmount as Amount,
    carryBagAmount: known.carryBagAmount,
    ...readPricingSummary(asRecord(summary)),
  };
};

/** The cart as the reply to a change of the day tells it, until it has been read again. */
const withChange = (
  cart: Cart,
  index: number,
  change: CartDateSlotChange,
  data: LooseRecord,
  price?: Amount,
): Cart => ({
  ...cart,
  cartPrice: data.cartAmountDetails ? amountsOf(data, cart.cartPrice) : cart.cartPrice,
  cartItems: cart.cartItems.map((group) => {
    // The first item of a group is the gift and the others are its add-ons. Only the gift's number
    // is compared; add-ons keep their prices, and the other groups are returned as they are.
    const [gift, ...addOns] = group.items;
    if (gift?.index !== index) return group;
    return {
      ...group,
      items: [{ ...gift, price: price ?? gift.price }, ...addOns],
      isDateAvailable: true,
      deliveryDateToShow: change.deliveryDateId,
      deliveryDate: rewriteDate(change.deliveryDateId, DD_MM_YYYY_FORMAT, 'ddd, MMM DD'),
      shippingMethodName: change.shippingMethodName,
      shippingMethodId: change.shippingMethodId,
      shippingPrice: wholeRupees(change.shippingPrice),
      deliveryTime: change.timeSlot && `${change.timeSlot} Hrs`,
      deliveryTimeSlotId: change.timeSlotId,
      timeSlotChangeMsg: undefined,
    };
  }),
});

/** The day of a gift, from the tap on it to the changed cart. */
export class DateChange {
  /**
   * Shared by all results of the calendar: whoever takes a turn makes the earlier ones outdated.
   */
  private readonly takeTurn = latestOnly();
  /** What the sheet for gifts abroad was opened with, while nothing has been chosen there. */
  private forEvents?: LooseRecord;

  constructor(
    private readonly page: CartPage,
    private readonly reports: CartReports,
  ) {}

  /**
   * Takes the position of the group in the list, whereas the line is remembered by the gift's own
   * number, which is what the requests use.
   */
  changeDeliveryDate = (cartIndex: number): void => {
    const { cart } = this.page.read();
    const group = cart?.cartItems[cartIndex];
    const gift = group?.items[0];
    if (!cart || !group || !gift) return;
    const seen = { cart, index: gift.index };
    // The sheet is for international gifts while the old flow is off; all other cases go to the
    // calendar.
    if (FeatureControl.intlShippingMethodOldflow || !isInternationalCategory(gift.primaryProductCategoryId)) {
      this.openCalendar(seen, group);
      return;
    }
    const forEvents = this.reports.forSlotSheet(group);
    // Kept so that closing the sheet without a choice can be reported with the same data as its
    // opening.
    this.forEvents = forEvents;
    this.page.sheets.open('slotAbroad', { ...seen, group, forEvents });
    CleverTapTracker.cartScreen.deliveryPopupViewed(forEvents);
  };

  private async openCalendar(seen: SeenLine, group: MyCartData): Promise<void> {
    const { productId = '', productCatalogId = '', primaryProductCategoryId = '' } = group.items[0] ?? {};
    const days = await findDays(this.page, {
      productId,
      pinCode: group.pincode ?? '',
      countryGeoId: productCatalogId,
      productPrimaryCategoryId: primaryProductCategoryId,
    });
    // Without days there is nothing to choose from, and the calendar is not opened.
    if (!days) return;
    this.page.navigation.push('DaCalenderView', {
      data: { ...days, ...this.calendarData(group) },
      // The callback holds the cart and group from the tap, so a result belongs to that gift even
      // if the cart on show is another one by then.
      returnData: (...result) => this.takeFromCalendar({ ...seen, group }, ...result),
    });
  }

  private calendarData(group: MyCartData): Omit<CartCalendarData, keyof ItemDays> {
    const { items, deliveryTimeSlotId: timeSlotId, shippingDetails } = group;
    const gift = items[0] ?? asRecord(undefined);
    const dateForReport = asText(gift.dateForReport);
    // The cart's own text for the day has no year.
    const ownDay = rewriteDate(dateForReport, 'DD MMM YYYY', YYYY_MM_DD);
    // Read afresh, as the search for days has taken time and the prices may have changed since the
    // tap.
    const { cartPrice = {} } = this.page.read().cart ?? {};
    return {
      from: 'cart',
      selectedDate: ownDay === INVALID_DATE ? undefined : ownDay,
      isNewDate: false,
      productDetails: {
        productName: asText(gift.productName),
        productImage: asText(gift.imagePath),
        productPrice: gift.price as Amount,
        quantity: Number(gift.quantity),
        hasAddon: items.length > 1,
        isMultiOrderProduct: gift.isMultiOrderProduct === true,
        multiOrderProductDetails: asRecord(gift.multiOrderProductDetails),
      },
      deliveryDetails: {
        deliveryDate: group.deliveryDate ?? '',
        dateForReport,
        deliveryTime: group.deliveryTime ?? '',
        deliveryLocation: group.deliveryLocation ?? '',
        timeSlotId,
        shippingMethodId: group.shippingMethodId,
        shippingMethodName: group.shippingMethodName,
        shippingPrice: group.shippingPrice,
        selectedDatesList: gift.isMultiOrderProduct ? shippingDetails?.selectedDatesList : [],
      },
      selectedDateForCT: dateForReport,
      cartPrice: { ...cartPrice, vlrCashAmount: this.page.credit().usedAmount },
    };
  }

  private async takeFromCalendar(
    item: SeenLine & { group: MyCartData },
    ...[choice, category]: Parameters<DaCalenderViewParams['returnData']>
  ): Promise<void> {
    // Taken before the branch below, so that a choice which needs no lookup also outdates a lookup
    // still running for an earlier day.
    const isLatest = this.takeTurn();
    // Without a category the choice already has its slot and can be saved at once. With one it is
    // just a day, for which the shipping method must be looked up first.
    if (category === undefined) {
      await this.save(item, fromCalendar(choice as SlotChoice));
      return;
    }
    const { selectedDate } = choice as PickedDay;
    const { items, pincode } = item.group;
    const { productId, productCatalogId: countryGeoId } = items[0] ?? {};
    const change = await this.page.whileLoading(() =>
      fromCourierDay(selectedDate, { productId, pinCode: pincode, countryGeoId }),
    );
    // Meanwhile another day may have been tapped.
    if (!isLatest()) return;
    if (change) await this.save(item, change);
    else showToast({ type: 'infoToast', text1: AppConstant.TryAfterSomeTime });
  }

  /** For the sheet of gifts that go abroad. */
  takeFromAbroad = (seen: SeenLine, choice: IntlChoice, slotIndex?: number): Promise<void> => {
    // Cleared before saving: when the sheet then closes, it is not reported as closed without a
    // choice.
    this.forEvents = undefined;
    return this.save(seen, fromAbroad(choice, slotIndex));
  };

  /** The sheet has gone, whoever closed it. */
  abroadClosed = (): void => {
    // Runs after a choice as well, but then finds nothing kept and reports nothing.
    if (this.forEvents) CleverTapTracker.cartScreen.deliveryPopupClosed(this.forEvents);
    this.forEvents = undefined;
  };

  /**
   * Every way of choosing a day ends here.
   */
  private async save(seen: SeenLine, change: CartDateSlotChange): Promise<void> {
    const isDone = await this.page.change(
      seen,
      async (index) => {
        // The group is looked up by the number passed in, since the one seen at the tap may have
        // moved in the meantime.
        const { cart } = this.page.read();
        const group = cart?.cartItems.find(({ items }) => items[0]?.index === index);
        const gift = group?.items[0];
        const { productId, productCatalogId: catalogId } = gift ?? {};
        // Nobody waits for it: the cart is read again, and knows it, too.
        let price: Amount | undefined;
        // The price is used if it arrives before the reply to the change. A gift at 499 whose new
        // day costs 549 then shows 549 at once; if the price comes later, 499 stays until the cart
        // is read again.
        priceOn(change.deliveryDateId, { productId, pinCode: group?.pincode, catalogId }).then((found) => {
          price = found?.price;
        });
        const reply = await cartOperations.setCartItemValues(
          setCartItemValues(change, index, gift?.isMultiOrderProduct),
        );
        // Shows the new day without waiting for the next read of the cart. After a refusal the
        // cart on show is left as it was.
        if (cart && isSuccess(reply))
          this.page.set({ cart: withChange(cart, index, change, asRecord(reply.data), price) });
        // It holds the amounts, but not the cart.
        return { ...reply, data: undefined };
      },
      true,
    );
    if (isDone) showToast({ type: 'sucessToast', text1: String.Date_time_slot_successfully_selected });
  }
}
