/*
 * Gives a gift in the cart another day, delivery method and slot. A tap opens the calendar or the
 * sheet for gifts abroad, and each hands its choice back with the gift as it was at the tap. The
 * choice becomes a CartDateSlotChange, which updateDateAndTime sends and then notes on the page,
 * while the price for that day is looked up alongside. A courier day comes without a slot, so one
 * is searched for first, and the day may be spread over other gifts. Marks on chosen slots and a
 * turn counter keep such a spread from replacing a later choice.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { DeliveryGroup } from '@/base/deliveryGroups';
import { latestOnly } from '@/base/latestOnly';
import { asNumber, asRecord } from '@/base/records';
import type { CheckoutCalendarData, DaCalenderViewParams, PickedDay } from '@/base/routes/listsAndDates';
import type { IntlChoice, SlotChoice } from '@/base/shipping';
import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { setCartItemValues } from '@/network/forms/cartItem';
import * as cartOperations from '@/network/operations/cart';
import { showAlert } from '@/platform/alert';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { getDateInYYYYMMDD, rewriteDate } from '@/utils/days';
import { isAplicableForDateChange } from '@/utils/deliveryPage';
import { priceOn } from '@/utils/offerOnDay';
import { isCourierCategory, isInternationalCategory } from '@/utils/productKinds';
import { addRupees } from '../../../cart/costs/amounts';
import {
  type CartDateSlotChange,
  findDays,
  fromAbroad,
  fromCalendar,
  fromCourierDay,
  type ItemDays,
} from '../../../daysAndSlots/itemDay';
import type { DeliveryPage } from '../deliveryPage';
import type { SeenGift } from '../deliveryState';

/** A gift as the shopper saw it when they tapped. */
export type DatedGift = SeenGift & { group: DeliveryGroup };

const categoryOf = ({ products }: DeliveryGroup): string => products[0]?.productPrimaryCategoryId ?? '';

/**
 * Returns a copy that looks booked, without waiting for a new cart. The flags have to change
 * together with the day, as views choose by them between a booked day and an empty date field. For
 * example, 04-03-2027 is shown as 04 Mar, and 14:00 - 17:00 becomes 14:00 - 17:00 Hrs. The old
 * notice about a moved slot is dropped from the gift; add-ons stay as they are.
 */
const withDay = (group: DeliveryGroup, change: CartDateSlotChange): DeliveryGroup => {
  const { deliveryDateId, timeSlot, shippingMethodId, shippingMethodName, shippingPrice, timeSlotId } =
    change;
  const [gift, ...addOns] = group.products;
  return {
    ...group,
    products: gift ? [{ ...gift, timeSlotChangeMsg: undefined }, ...addOns] : [],
    deliveryDetails: {
      ...group.deliveryDetails,
      deliveryDateId,
      deliveryDate: rewriteDate(deliveryDateId, DD_MM_YYYY_FORMAT, 'DD MMM'),
      timeSlot: `${timeSlot} Hrs`,
      timeSlotId,
      shippingMethodId,
      shippingMethodName,
      shippingPrice,
      isDateAvailable: true,
      isDateNotAdded: false,
      expiredTime: false,
      estimatedDateEnabled: 'N',
    },
  };
};

/**
 * productPrice covers all pieces: 200 for one and a quantity of 3 make 600. calendarData divides
 * the same way back, so both must keep to this meaning.
 */
const withPrice = (group: DeliveryGroup, priceOfOne: number): DeliveryGroup => {
  const [gift, ...addOns] = group.products;
  if (!gift) return group;
  return {
    ...group,
    products: [{ ...gift, productPrice: addRupees(priceOfOne * gift.quantity) }, ...addOns],
  };
};

/**
 * The promise settles through the two buttons alone, and takeCourierDay books nothing until it
 * has.
 */
const askForOthers = (): Promise<boolean> =>
  new Promise((answer) =>
    showAlert(
      'Are you sure to continue?',
      'This Date and delivery time slot will be applied on Applicable product',
      [
        { text: 'Yes', onPress: () => answer(true) },
        { text: 'No', onPress: () => answer(false) },
      ],
    ),
  );

/** Another day, method and slot for a gift. */
export class DateChange {
  private readonly takeTurn = latestOnly();
  /** Gifts whose slot the shopper has chosen: none that was only found for a day may replace it. */
  private readonly chosenSlots = new Set<string>();
  /** The gift for which the sheet for gifts abroad is open, while nothing has been chosen there. */
  private abroad?: DeliveryGroup;

  constructor(private readonly page: DeliveryPage) {}

  /** Opens the calendar, or the sheet for gifts abroad. */
  changeDeliveryDate = async (cartIndex: number, isNewDate = false): Promise<void> => {
    const { cart } = this.page.read();
    const group = cart?.productDetails[cartIndex];
    // An index without a group, such as the -1 of a gift that is no longer in the cart, ends here.
    if (!cart || !group) return;
    this.page.sheets.close('movedSlots');
    // The index kept here is the gift's own cartItemIndex, not its position in productDetails,
    // which cartIndex is.
    const item: DatedGift = { cart, index: group.cartItemIndex, group };
    // With the old flow switched on, gifts abroad use the calendar as well.
    if (FeatureControl.intlShippingMethodOldflow || !isInternationalCategory(categoryOf(group))) {
      await this.openCalendar(item, isNewDate);
      return;
    }
    // Set before the sheet opens, so that abroadClosed can tell a closing without a choice from
    // one after it.
    this.abroad = group;
    this.page.sheets.open('slotAbroad', item);
    CleverTapTracker.deliveryScreen.deliveryPopupViewed(group);
  };

  // The calendar

  private async openCalendar(item: DatedGift, isNewDate: boolean): Promise<void> {
    const { products, addressInfo } = item.group;
    const { pinCode = '', countryGeoId = '' } = addressInfo;
    const found = await findDays(this.page, {
      productId: products[0]?.productId ?? '',
      pinCode,
      countryGeoId,
      productPrimaryCategoryId: categoryOf(item.group),
    });
    // Without days the calendar stays shut.
    if (!found) return;
    // shippingEvents is split off because it belongs in productDataCT, not among the days of the
    // calendar.
    const { shippingEvents, ...days } = found;
    this.page.navigation.push('DaCalenderView', {
      data: {
        ...days,
        ...this.calendarData(item.group),
        isNewDate,
        productDataCT: { ...item.group, shippingEvents },
      },
      returnData: (...result) => this.takeFromCalendar(item, ...result),
    });
  }

  private calendarData(
    group: DeliveryGroup,
  ): Omit<CheckoutCalendarData, keyof ItemDays | 'isNewDate' | 'productDataCT'> {
    const { products, deliveryDetails } = group;
    // The calendar works with the price of one piece: 900 for a quantity of 3 is passed on as 300.
    // A missing quantity counts as 1, which also keeps the division valid.
    const { productId, productName = '', productPrice, quantity = 1, ...gift } = products[0] ?? {};
    return {
      from: 'CheckOut',
      selectedDate: getDateInYYYYMMDD(deliveryDetails.deliveryDateId),
      productDetails: { ...gift, productName, productPrice: asNumber(productPrice) / quantity, quantity },
      deliveryDetails,
    };
  }

  private async takeFromCalendar(
    item: DatedGift,
    ...[choice, category]: Parameters<DaCalenderViewParams['returnData']>
  ): Promise<void> {
    // The category tells which kind of choice came back: undefined means a complete slot, a
    // courier category only a day. The two casts rest on this.
    if (category === undefined) {
      // Marked before the booking is sent, so a spread that is already running sees it at its next
      // check.
      this.chosenSlots.add(item.group.orderItemSeqId);
      await this.updateDateAndTime(item, fromCalendar(choice as SlotChoice));
    } else if (isCourierCategory(category)) {
      await this.takeCourierDay(item, (choice as PickedDay).selectedDate, category);
    }
    // A day abroad comes without a slot, and nothing can be booked yet.
  }

  /** A courier comes at any hour. The day may suit other gifts, too, that have none yet. */
  private async takeCourierDay(item: DatedGift, day: string, category: string): Promise<void> {
    const isLatest = this.takeTurn();
    // This has to happen before the first await. A slot chosen while the question is open or a
    // search is running is then added afterwards and survives.
    this.chosenSlots.delete(item.group.orderItemSeqId);
    const others = this.othersWithoutDay(item, category);
    const isForAll = others.length > 0 && (await askForOthers());
    // The tapped gift comes first and the others follow one by one, each with its own search,
    // because product and place differ.
    for (const one of isForAll ? [item, ...others] : [item]) {
      const { products, addressInfo } = one.group;
      const { pinCode, countryGeoId } = addressInfo;
      const change = await this.page.whileLoading(() =>
        fromCourierDay(day, { productId: products[0]?.productId, pinCode, countryGeoId }),
      );
      // Meanwhile another day may have been tapped.
      if (!isLatest()) return;
      // Only this gift is passed over; the rest of the spread goes on. A newer courier day, in
      // contrast, ends the whole loop above.
      if (this.chosenSlots.has(one.group.orderItemSeqId)) continue;
      // A failed search is reported only for the tapped gift; another gift is left without a day
      // silently.
      if (change) await this.updateDateAndTime(one, change);
      else if (one === item) showToast({ type: 'infoToast', text1: AppConstant.TryAfterSomeTime });
    }
  }

  /** From the last to the first. */
  private othersWithoutDay({ group }: DatedGift, category: string): DatedGift[] {
    const { cart } = this.page.read();
    if (!cart || !FeatureControl.autoSelectionDateAndTimeOnDA) return [];
    const groups = cart.productDetails;
    // Looked up by id, since the cart may have been read or noted on since the tap and then holds
    // other objects.
    const source = groups.findIndex(({ orderItemSeqId }) => orderItemSeqId === group.orderItemSeqId);
    return groups
      .filter((_, index) => isAplicableForDateChange(category, source, index, groups))
      .map((other) => ({ cart, index: other.cartItemIndex, group: other }))
      .reverse();
  }

  // The sheet for gifts abroad

  takeFromAbroad = (item: DatedGift, choice: IntlChoice, slotIndex?: number): Promise<void> => {
    // Cleared before the sheet closes, otherwise abroadClosed would report a closing without a
    // choice.
    this.abroad = undefined;
    return this.updateDateAndTime(item, fromAbroad(choice, slotIndex));
  };

  /** The sheet has gone, whoever closed it. */
  abroadClosed = (): void => {
    if (this.abroad) CleverTapTracker.deliveryScreen.deliveryPopupClosed(this.abroad);
    this.abroad = undefined;
  };

  // What was chosen

  private async updateDateAndTime(item: DatedGift, change: CartDateSlotChange): Promise<void> {
    const { group } = item;
    // Without a slot id there is nothing to book, so no request is sent.
    if (!change.timeSlotId) return;
    const isDone = await this.page.change({
      seen: item,
      isFreshNeeded: true,
      send: (index) => {
        // Deliberately not awaited: booking and price lookup run side by side. Either may be noted
        // first, because withDay leaves the price alone and withPrice the day.
        this.updateDateAndGeoPrice(group, change.deliveryDateId);
        this.page.reports.dayChosen({
          ...change,
          productId: group.products[0]?.productId,
          pinCode: group.addressInfo.pinCode,
          deliveryDate: rewriteDate(change.deliveryDateId, DD_MM_YYYY_FORMAT, 'DD MMM'),
        });
        // The index comes from page.change and not from the item, whose own index dates from the
        // tap.
        return cartOperations.setCartItemValues(
          setCartItemValues(change, index, group.products[0]?.isMultiOrderProduct),
        );
      },
      take: ({ data }) => {
        this.noteOn(group, (now) => withDay(now, change));
        this.page.takeAmounts(asRecord(data).cartAmountDetails);
        // The reply is no whole cart.
        return false;
      },
    });
    if (!isDone) {
      // A refused slot no longer counts as chosen, so a courier day spread later can still reach
      // this gift.
      this.chosenSlots.delete(group.orderItemSeqId);
      return;
    }
    showToast({
      type: 'sucessToast',
      text1: String.Date_time_slot_successfully_selected,
      visibilityTime: 3000,
    });
    this.page.askForMissing();
  }

  /** What the gift costs on that day, until the cart has been read again. */
  private async updateDateAndGeoPrice(group: DeliveryGroup, day: string): Promise<void> {
    // Remembers which reading of the cart the price belongs to. If another has arrived by the time
    // the price is known, that cart brings its own price and this one is dropped, as is a price of
    // 0.
    const received = this.page.read().cart?.data;
    const { productId, catalogId } = group.products[0] ?? {};
    const found = await priceOn(day, { productId, pinCode: group.addressInfo.pinCode, catalogId });
    const price = asNumber(found?.price);
    if (price && this.page.read().cart?.data === received) this.noteOn(group, (now) => withPrice(now, price));
  }

  /**
   * Each note replaces the group with a copy, so the gift is found by its id; a comparison by
   * reference would miss it from the second note on.
   */
  private noteOn({ orderItemSeqId }: DeliveryGroup, change: (now: DeliveryGroup) => DeliveryGroup): void {
    this.page.note((now) => (now.orderItemSeqId === orderItemSeqId ? change(now) : now));
  }
}
