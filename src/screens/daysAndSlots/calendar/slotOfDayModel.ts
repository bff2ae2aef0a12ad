/*
 * Loads the shipping methods of one day for one gift, marks the proposed method with its slot, and
 * on submit hands the choice back through `returnData`. What is chosen stands in `slots`. When the
 * product page asked and the feature flag is on, loading and choosing also dispatch to the store,
 * so both places have to change together.
 */
import type { DelDateAndTimeSlotParams } from '@/base/routes/listsAndDates';
import type { TimeSlot } from '@/base/shipping';
import type { ScreenNavigation } from '@/components/useScreen';
import { FeatureControl } from '@/config/featureControl';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { getSelectedPosition, type ListedMethod } from '@/utils/shippingMethods';
import { ScreenModel } from '../../screenModel';
import { DaySlots } from '../daySlots';
import { tellNewDay } from './tellNewDay';

/** Method and slot of one gift on one day. Those for the product page are put into its state as well. */
export class SlotOfDayModel extends ScreenModel<object> {
  readonly slots = new DaySlots();

  constructor(
    private readonly params: DelDateAndTimeSlotParams,
    navigation: ScreenNavigation,
  ) {
    super({}, navigation);
  }

  protected override onOpen(): void {
    this.load();
  }

  load = async (): Promise<void> => {
    const shipping = await this.slots.load(this.params.data);
    // Nothing comes back after a failed request or when a later load overtook this one; no slot is
    // marked and nothing is dispatched then.
    if (!shipping) return;
    const proposed = getSelectedPosition(shipping);
    // `DaySlots.load` has marked the method but left the slot at -1, so without this call the
    // proposed slot would not count as chosen.
    this.slots.chooseMethod(proposed.selectedPosition, proposed.selectedSlotIndex);
    if (!this.isForProductPage()) return;
    store.dispatch(PdpAction.getShippingDetailsForIntlNewFlow(shipping, proposed));
    this.keepSlot(proposed.selectedSlotIndex, shipping.selectedTimeSlot);
  };

  /** Its first slot is chosen with it. */
  chooseMethod = (selectedPosition: number, { id, name, price, slots }: ListedMethod): void => {
    this.slots.chooseMethod(selectedPosition, 0);
    if (!this.isForProductPage()) return;
    store.dispatch(
      PdpAction.selectShippingDetailsForIntlNewFlow({
        selectedPosition,
        slotSelectedPosition: 0,
        selectedTimeSlotId: slots[0]?.timeSlotId ?? '',
        shippingMethodKey: id,
        shippingMethodName: name,
        shippingPrice: price,
        timeSlots: slots,
      }),
    );
  };

  chooseSlot = (index: number, { timeSlotId }: TimeSlot): void => {
    this.slots.chooseSlot(index);
    if (this.isForProductPage()) this.keepSlot(index, timeSlotId);
  };

  /** Closes the calendar beneath as well. */
  submit = (): void => {
    const choice = this.slots.getChoice();
    // Without a slot at the chosen position there is no choice, and the screen stays open with
    // nothing handed back.
    if (!choice) return;
    const { data, returnData } = this.params;
    returnData(choice, data.productPrimaryCategoryId);
    tellNewDay(data.isNewDate);
    this.navigation.pop(2);
  };

  private isForProductPage(): boolean {
    // Both conditions must hold: with the flag off, a choice for the product page reaches it
    // through `returnData` alone.
    return this.params.data.from === 'PDP' && FeatureControl.intlShippingMethodOldflow;
  }

  private keepSlot(slotSelectedPosition: number, selectedTimeSlotId = ''): void {
    store.dispatch(
      PdpAction.selectTimeSlotDetailsForIntlNewFlow({ slotSelectedPosition, selectedTimeSlotId }),
    );
  }
}
