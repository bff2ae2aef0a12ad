import { PdpAction } from '@/store/pdp/pdpAction';
import type { PdpState } from '@/store/pdp/state';
import type { AppThunk } from '@/store/store';
import { listMethods } from '@/utils/shippingMethods';

/** Chooses the slot that was chosen before the days were loaded anew, if it is still on offer on the same day. */
export const keepSlot =
  (before: PdpState): AppThunk =>
  (dispatch, getState) => {
    const { pinCode, selectedDeliveryDate, deliveryDay, currentShippingData, sTimeSlotId } = getState().pdp;
    const isSameDay = pinCode === before.pinCode && selectedDeliveryDate === before.selectedDeliveryDate;
    if (!isSameDay || !before.sTimeSlotId || sTimeSlotId) return;
    const method = listMethods(currentShippingData).find(({ id }) => id === before.sShipMethodId);
    const index = method?.slots.findIndex(({ timeSlotId }) => timeSlotId === before.sTimeSlotId) ?? -1;
    if (!method || index < 0) return;
    dispatch(PdpAction.setSelectedPosition(method.position, deliveryDay));
    dispatch(PdpAction.setSelectedSlotPosition(index, before.sTimeSlotId));
  };

/** Slots close while one looks at them. Loads those that are open now. */
export const refreshOffer = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { pdp: before } = getState();
  await dispatch(PdpAction.loadOffer());
  if (getState().pdp.productDetails?.productId === before.productDetails?.productId)
    dispatch(keepSlot(before));
};
