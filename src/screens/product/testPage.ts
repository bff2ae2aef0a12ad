/*
 * Opens a product page on the app's store and acts on it as a shopper would, for use in tests. The
 * helpers dispatch their choices and read the store afresh through shown, so each works on the
 * data as it stands when called. A day has to be taken before a method or a slot, as both lists
 * are empty until one is selected.
 */
import { waitFor } from '@testing-library/react-native';
import { pause } from '@/base/pause';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { getSavedLocationDateDetails } from '@/utils/locations';
import { listMethods } from '@/utils/shippingMethods';
import { testNavigation } from '../../../scripts/testNavigation';
import { PdpModel } from './pdpModel';

export const shown = () => store.getState().pdp;

/** Until nothing that the page waits for is on its way. */
export const rest = async (): Promise<void> => {
  // Gives the loading time to begin; otherwise the wait could end at once on an isLoading that is
  // still false.
  await pause(5);
  await waitFor(() => expect(store.getState().loader.isLoading).toBe(false), { timeout: 5000, interval: 5 });
};

export const request = (productId: string, others: Partial<ProductPageRequest> = {}) =>
  ({ productId, currencyUomId: 'INR', catalogId: 'india', ...others }) as ProductPageRequest;

/** Opens a product page; `went` has each way out of it, `scrolled` each block that it brought into view. */
export const openPage = async (param: ProductPageRequest) => {
  const { navigation, went } = testNavigation();
  const page = new PdpModel({ param }, navigation);
  const scrolled: string[] = [];
  // Replaced before the page gets the focus, so that blocks shown during the opening are noted,
  // too.
  page.blocks.show = (name) => void scrolled.push(name);
  page.focus();
  await rest();
  const leave = () => {
    page.blur();
    page.close();
  };
  return { page, went, scrolled, leave, state: () => page.store.getState() };
};

// What a shopper does on the page

export const sendTo = (pincode: string) => {
  // Keeps the other saved details and replaces only the place. The city says Bengaluru whatever
  // the pincode is.
  const saved = getSavedLocationDateDetails(shown().locationDetailsList, 'india');
  const place = {
    ...saved,
    pincode,
    cityName: 'Bengaluru',
    deliveryLocation: 'Bengaluru',
    catalogID: 'india',
  };
  return store.dispatch(PdpAction.getDateAndShippingDetails(place));
};

export const takeDay = (index: number) => {
  const day = shown().calenderList[index];
  // An index beyond the list gives undefined and dispatches nothing.
  return day && store.dispatch(PdpAction.getShippingAndDateSlotTomorrow(day));
};

const noteSlot = (timeSlotId?: string) =>
  store.dispatch(PdpAction.setSelectedDateAndTime(shown().selectedDeliveryDate, timeSlotId));

export const takeMethod = (index: number) => {
  const { selectedDeliveryDate, currentShippingData, deliveryDay } = shown();
  const methods = listMethods(selectedDeliveryDate ? currentShippingData : []);
  // The index wraps around: with 3 methods, 4 takes the one at 1. For an empty list "|| 1" avoids
  // a remainder by 0, and the undefined method ends the call below.
  const method = methods[index % (methods.length || 1)];
  if (!method) return;
  store.dispatch(PdpAction.setSelectedPosition(method.position, deliveryDay));
  noteSlot(method.slots[0]?.timeSlotId);
};

export const takeSlot = (index: number) => {
  const { selectedDeliveryDate, currentShippingData, selectedPosition } = shown();
  // Slots belong to the method at the selected position, so takeMethod, where used, comes first.
  const slots = listMethods(selectedDeliveryDate ? currentShippingData : [])[selectedPosition]?.slots ?? [];
  const { timeSlotId } = slots[index % (slots.length || 1)] ?? {};
  if (!timeSlotId) return;
  store.dispatch(PdpAction.setSelectedSlotPosition(index % slots.length, timeSlotId));
  noteSlot(timeSlotId);
};
