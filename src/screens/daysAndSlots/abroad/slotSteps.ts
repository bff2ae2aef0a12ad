import type { StoreApi } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { latestOnly } from '@/base/latestOnly';
import { asList, asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import type { ShippingMethodDetail, TimeSlotDetail } from '@/base/shipping';
import { showToast } from '@/components/toasts/toasts';
import { getDeliveryDateForIntl } from '@/network/forms/deliveryDates';
import { getInternationalTimeSlot } from '@/network/operations/product';
import { parseJSON } from '@/utils/productPage';

/** What has been tapped so far. */
export interface Taps {
  method: ShippingMethodDetail;
  /** Its place in the list. */
  position: number;
  /** The days on which this method is on offer, "DD-MM-YYYY", earliest first. */
  days: string[];
  /** About these days, for events. */
  shippingEvents: { nextAvailableDateDiff?: number };
  day: string;
}

/** What the sheet's opener is told on the way. */
export interface SlotReports {
  methodTapped(method: ShippingMethodDetail): void;
  daysShown?(taps: Taps): void;
  dayTapped(taps: Taps): void;
  slotTapped(taps: Taps, slot: TimeSlotDetail): void;
}

interface SlotStepsHost {
  productId: string;
  /** The key of the city. */
  city: string;
  /** Place of the method that is chosen already. */
  position?: number;
  reports: SlotReports;
  /** The tapped method brings the gift on no day. */
  onUnavailable?: () => void;
  /** Everything is chosen; a method with one slot has no `slotIndex`. The sheet waits until this is done. */
  onChosen: (taps: Taps, slotIndex?: number) => Promise<void> | void;
}

interface SlotStepsState extends Taps {
  step: 'method' | 'day' | 'slot';
  /** Place of the tapped slot. */
  slotIndex?: number;
  isBusy: boolean;
}

/** A way of delivery abroad, then one of its days, then a slot of it where there are several. */
export class SlotSteps {
  readonly store: StoreApi<SlotStepsState>;
  private readonly takeTurn = latestOnly();

  constructor(private readonly host: SlotStepsHost) {
    this.store = createStore(() => ({
      step: 'method',
      isBusy: false,
      method: {},
      position: host.position ?? -1,
      days: [],
      shippingEvents: {},
      day: '',
    }));
  }

  chooseMethod = async (position: number, method: ShippingMethodDetail): Promise<void> => {
    const isLatest = this.takeTurn();
    this.store.setState({ position, method, isBusy: true });
    this.host.reports.methodTapped(method);
    const { days, shippingEvents } = await this.fetchDays(method);
    if (!isLatest()) return;
    this.store.setState({ isBusy: false });
    if (!days.length) {
      showToast({ type: 'infoToast', text1: 'Delivery not available for this slot' });
      this.host.onUnavailable?.();
      return;
    }
    this.store.setState({ step: 'day', days, shippingEvents });
    this.host.reports.daysShown?.(this.store.getState());
  };

  chooseDay = (day: string): void => {
    this.store.setState({ day });
    const taps = this.store.getState();
    this.host.reports.dayTapped(taps);
    if ((taps.method.timeSlotsList?.length ?? 0) > 1) this.store.setState({ step: 'slot' });
    else this.finish();
  };

  chooseSlot = (index: number, slot: TimeSlotDetail): void => {
    this.host.reports.slotTapped(this.store.getState(), slot);
    this.finish(index);
  };

  back = (): void => this.store.setState(({ step }) => ({ step: step === 'slot' ? 'day' : 'method' }));

  /** The sheet has gone: days that still come must change nothing. */
  leave = (): void => void this.takeTurn();

  private async fetchDays({ shippingMethodId = '', timeSlotsList = [] }: ShippingMethodDetail) {
    const { productId, city } = this.host;
    const slotId = timeSlotsList[0]?.timeSlotId;
    // Nothing can be booked without a slot.
    const reply = slotId
      ? await getInternationalTimeSlot(getDeliveryDateForIntl(productId, city, shippingMethodId, slotId))
      : {};
    const data = isSuccess(reply) ? asRecord(parseJSON(reply.data, 'getInternationalTimeSlot')) : {};
    return {
      days: asList(data.deliveryDates).map(asText),
      shippingEvents: asRecord(data.shippingEvents),
    };
  }

  private async finish(slotIndex?: number): Promise<void> {
    if (this.store.getState().isBusy) return;
    this.store.setState({ slotIndex, isBusy: true });
    await this.host.onChosen(this.store.getState(), slotIndex);
    this.store.setState({ isBusy: false });
  }
}
