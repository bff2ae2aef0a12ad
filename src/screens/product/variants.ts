import { runValues } from '@/base/runValues';
import { String } from '@/config/texts';
import { PdpAction } from '@/store/pdp/pdpAction';
import type { PdpState } from '@/store/pdp/state';
import store from '@/store/store';
import { listMethods } from '@/utils/shippingMethods';
import { capitalizeFirstChar } from '@/utils/texts';
import type { PdpPage } from './pdpPage';
import type { GiftPlace } from './place';

/** "with egg" as "With Egg". */
export const capitalized = (featureName: string): string =>
  featureName.split(' ').map(capitalizeFirstChar).join(' ');

/** The slot that was chosen for the last variant, if this one arrives on the same day and has it too. */
const keepSlot = (last: PdpState): void => {
  const { currentShippingData, deliveryDay, selectedDeliveryDate, sTimeSlotId } = store.getState().pdp;
  if (!last.sTimeSlotId || sTimeSlotId || selectedDeliveryDate !== last.selectedDeliveryDate) return;
  const method = listMethods(currentShippingData).find(({ id }) => id === last.sShipMethodId);
  const index = method?.slots.findIndex(({ timeSlotId }) => timeSlotId === last.sTimeSlotId) ?? -1;
  if (!method || index < 0) return;
  store.dispatch(PdpAction.setSelectedPosition(method.position, deliveryDay));
  store.dispatch(PdpAction.setSelectedSlotPosition(index, last.sTimeSlotId));
};

/** Weight, kind and flavour of the gift. */
export class Variants {
  constructor(
    private readonly page: PdpPage,
    private readonly place: GiftPlace,
  ) {}

  /** The first level reports the place of the tapped variant, from 0. */
  onVariantSelect = async (key: string, position?: number): Promise<void> => {
    const { reports, state } = this.page;
    const { pdp: last } = store.getState();
    runValues.widgetClicked = String.varient;
    // Known before the variant is shown, which reports it.
    if (position !== undefined && key !== last.variantKey) reports.variantPicked(position);
    await store.dispatch(PdpAction.updateVariantInfo(key, state.getState().param.fromScreen));
    const { variantKey, pinCode } = store.getState().pdp;
    if (variantKey === key && pinCode === last.pinCode) keepSlot(last);
  };

  /** The second level asks for the place first. */
  onSecondVarientPress = (key: string): void => {
    if (this.place.isPincodeSelected()) this.onVariantSelect(key);
  };

  /** From the list of flavours. */
  onFlavourPress = (key: string): void => {
    this.page.sheets.close('flavours');
    this.onVariantSelect(key);
  };

  openFlavours = (): void => this.page.sheets.open('flavours');
  openCombo = (): void => this.page.sheets.open('combo');
}
