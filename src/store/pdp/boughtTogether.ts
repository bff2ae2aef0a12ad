/*
 * Offers add-ons beside the gift on the product page and keeps track of which are chosen. Loading
 * reads the page's state, asks the back end and stores the items with quantity 0; choosing
 * rewrites that stored list with quantities of 0 or 1. A new load therefore gives up what was
 * chosen before.
 */
import type { AddOn, Amount, PriceRecord } from '@/base/product';
import { asRecord, asRecords, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { getFrequentlyProducts as fetchAddOns } from '@/network/operations/product';
import { parseJSON } from '@/utils/productPage';
import { listMethods } from '@/utils/shippingMethods';
import { ActionTypes } from '../actionTypes';
import type { AppThunk } from '../store';
import { load } from './loads';
import { pdpChange } from './reducer';
import type { PdpState } from './state';

interface OfferedAddOn extends LooseRecord {
  productId?: string;
  productName?: string;
  price?: Amount;
  productPrice?: PriceRecord;
  addonInfo?: string;
  productImage?: string;
}

const readAddOn = (item: OfferedAddOn): AddOn => ({
  productId: item.productId,
  productName: item.productName,
  price: item.price,
  priceDetails: item.productPrice,
  addonInfo: item.addonInfo,
  path: item.productImage,
  quantity: 0,
});

/** Until a slot is tapped the first one of the chosen method stands for it. */
const firstSlotOf = ({ currentShippingData, sShipMethodId }: PdpState): string | undefined =>
  listMethods(currentShippingData).find(({ id }) => id === sShipMethodId)?.slots[0]?.timeSlotId;

/** Loads the add-ons that are often bought with the gift on the page, for the chosen place, day, method and slot. */
export const getFrequentlyProducts = () =>
  load('addOns', async (dispatch, getState) => {
    // Read once before the request, so gift and choice belong to the same moment.
    const page = getState().pdp;
    const gift = page.productDetailsMain;
    // Leaves before any dispatch, so the add-ons in the store stay as they are.
    if (!gift || !FeatureControl.showFbtAddonsPDP) return;
    const choice = {
      pinCode: page.pinCode,
      shippingMethod: page.sShipMethodId,
      timeSlotId: page.sTimeSlotId || firstSlotOf(page),
      deliveryDate: page.selectedDeliveryDate,
    };
    // Choices that are still empty are left out of the request instead of being sent as empty
    // strings.
    const { isFBTAddonAvialable: isOffered, data } = await fetchAddOns({
      productId: gift.productId,
      catalogId: gift.catalogId,
      ...Object.fromEntries(Object.entries(choice).filter(([, value]) => value)),
    });
    const items = isOffered ? asRecords(parseJSON(asRecord(data).addonsDetails, 'FBT')) : [];
    // Also dispatched when nothing is offered: the empty list and category clear the add-ons of an
    // earlier choice.
    dispatch(
      pdpChange(ActionTypes.FREQ_ADDONS, {
        addons: items.map(readAddOn),
        addonCategory: isOffered ? AppConstant.FBT_PRODUCT : '',
      }),
    );
  });

/** Chooses an add-on or gives it up again; -1 chooses them all. */
export const updateFreqProducts =
  (index: number): AppThunk =>
  (dispatch, getState) => {
    // With quantities 0, 1, 0 an index of 1 gives 0, 0, 0, an index of 2 gives 0, 1, 1, and -1
    // gives 1, 1, 1. Repeating -1 does not undo it, and an index outside the list changes no
    // quantity.
    const choose = (addOn: AddOn, place: number): AddOn => {
      if (index === -1) return { ...addOn, quantity: 1 };
      return place === index ? { ...addOn, quantity: 1 - addOn.quantity } : addOn;
    };
    dispatch(pdpChange(ActionTypes.FREQ_ADDONS_UPDATE, getState().pdp.freqAddons.map(choose)));
  };
