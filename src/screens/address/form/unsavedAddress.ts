import type { UpdateAddressScreenParams } from '@/base/routes/deliveryDetails';
import { logoutListeners } from '@/config/preferences';
import type { AddressValues } from './addressForm';

let unsaved: { place: string; values: AddressValues } | undefined;

const placeOf = ({ from, isDigitalProduct, item }: UpdateAddressScreenParams): string =>
  [from, isDigitalProduct, item.countryGeoId, item.postalcode, item.city].join();

/** What was typed of a new address, for somebody who left its form and comes back, until they log out. */
export const unsavedAddress = {
  keep: (params: UpdateAddressScreenParams, values: AddressValues): void => {
    unsaved = { place: placeOf(params), values };
  },
  /** For a gift to the same place. */
  find: (params: UpdateAddressScreenParams): AddressValues | undefined =>
    unsaved?.place === placeOf(params) ? unsaved.values : undefined,
  clear: (): void => {
    unsaved = undefined;
  },
};

logoutListeners.add(unsavedAddress.clear);
