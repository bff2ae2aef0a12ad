import { createStore } from 'zustand/vanilla';
import { latestOnly } from '@/base/latestOnly';
import type { DelDateAndTimeSlotParams } from '@/base/routes/listsAndDates';
import type { DayShipping, ShippingMethodList, SlotChoice } from '@/base/shipping';
import { methodsOn } from '@/utils/offerOnDay';
import { getSelectedPosition, methodAt } from '@/utils/shippingMethods';
import { slotTimes24 } from '@/utils/slotTimes';

/** A gift of cart or checkout, and the day for which a slot is chosen. */
export type GiftOnDay = Omit<DelDateAndTimeSlotParams['data'], 'isNewDate' | 'from'>;

interface DaySlotsState {
  isLoading: boolean;
  hasFailed: boolean;
  /** Missing until they have come. */
  methods?: ShippingMethodList;
  selectedPosition: number;
  /** -1 while no slot is chosen. */
  slotSelectedPosition: number;
}

const nothing: DaySlotsState = {
  isLoading: false,
  hasFailed: false,
  methods: undefined,
  selectedPosition: 0,
  slotSelectedPosition: -1,
};

/**
 * Method and slot of one gift on one day, for the screens over cart and checkout: the product page has its own in the
 * store, and nothing here touches them.
 */
export class DaySlots {
  readonly store = createStore<DaySlotsState>(() => nothing);
  private readonly takeTurn = latestOnly();
  private gift?: GiftOnDay;

  /**
   * Loads the methods of a day and marks the one that the server proposes. Gives nothing when there was no answer, or
   * when another day was asked for meanwhile.
   */
  load = async (gift: GiftOnDay): Promise<DayShipping | undefined> => {
    const isLatest = this.takeTurn();
    this.gift = gift;
    // The methods of the day before must not be booked for this one.
    this.store.setState({ ...nothing, isLoading: true });
    const shipping = await methodsOn(gift.selectedDate, gift);
    if (!isLatest()) return undefined;
    if (!shipping) {
      this.store.setState({ isLoading: false, hasFailed: true });
      return undefined;
    }
    const { selectedPosition } = getSelectedPosition(shipping);
    this.store.setState({ isLoading: false, methods: shipping.data ?? [], selectedPosition });
    return shipping;
  };

  chooseMethod = (selectedPosition: number, slotSelectedPosition = -1): void =>
    this.store.setState({ selectedPosition, slotSelectedPosition });

  chooseSlot = (slotSelectedPosition: number): void => this.store.setState({ slotSelectedPosition });

  /** What cart and checkout take over; nothing until method and slot are chosen. */
  getChoice = (): SlotChoice | undefined => {
    const { methods, selectedPosition, slotSelectedPosition } = this.store.getState();
    const method = methodAt(methods, selectedPosition);
    const slot = method?.slots[slotSelectedPosition];
    if (!this.gift || !slot) return undefined;
    return {
      selectedDate: this.gift.selectedDate,
      shippingMethodKey: method.id,
      shippingMethodName: method.name,
      shippingPrice: method.price,
      selectedTimeSlotId: slot.timeSlotId ?? '',
      selectedTimeSlot: slotTimes24(slot),
      productPrimaryCategoryId: this.gift.productPrimaryCategoryId,
    };
  };
}
