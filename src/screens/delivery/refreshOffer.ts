import { PdpAction } from '@/store/pdp/pdpAction';
import type { AppThunk } from '@/store/store';
import { listMethods } from '@/utils/shippingMethods';

/** Slots close while one looks at them. Loads those that are open now, and keeps the chosen one if it is among them. */
export const refreshOffer = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { pinCode, productDetails, selectedDeliveryDate, sShipMethodId, sTimeSlotId } = getState().pdp;
  await dispatch(PdpAction.loadOffer());
  const now = getState().pdp;
  const isSame =
    now.pinCode === pinCode &&
    now.productDetails?.productId === productDetails?.productId &&
    now.selectedDeliveryDate === selectedDeliveryDate;
  if (!isSame || now.sTimeSlotId) return;
  const method = listMethods(now.currentShippingData).find(({ id }) => id === sShipMethodId);
  const slotIndex = method?.slots.findIndex(({ timeSlotId }) => timeSlotId === sTimeSlotId) ?? -1;
  if (!method || slotIndex < 0) return;
  dispatch(PdpAction.setSelectedPosition(method.position, now.deliveryDay));
  dispatch(PdpAction.setSelectedSlotPosition(slotIndex, sTimeSlotId));
};
