/*
 * Loads saved addresses page by page into the state of the gift page and clears them after a
 * logout. Loading and dropping use the same key, `savedAddresses`. A page goes in as
 * `SAVED_ADDRESS`, where index 0 replaces the list and later pages are added.
 */
import { asNumber, asRecord, asRecords } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { getAddressList } from '@/network/operations/addresses';
import { ActionTypes } from '../actionTypes';
import { LoaderAction } from '../loader';
import type { AppThunk } from '../store';
import { dropLoads, load, NoAnswer } from './loads';
import { setSelectedAddressPosition } from './location';
import { pdpChange } from './reducer';

const loadSavedAddresses = (viewIndex: number) =>
  load('savedAddresses', async (dispatch) => {
    const reply = await getAddressList({ viewIndex, catalogId: AppConstant.INDIA_CATALOG });
    // Leaves before the dispatch, so a refused request does not touch the listed addresses.
    if (!isSuccess(reply)) throw new NoAnswer();
    const page = asRecord(reply.data);
    dispatch(
      pdpChange(ActionTypes.SAVED_ADDRESS, {
        addressIndex: { viewIndex: asNumber(page.viewIndex), completeSize: asNumber(page.completeSize) },
        savedAddress: asRecords(page.addressList),
      }),
    );
  });

/** Loads a page of the addresses in India that the shopper used lately. */
export const getSavedAddress =
  (viewIndex: number, isLoaderHidden = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(loadSavedAddresses(viewIndex));
    // Hides the loader only once the load has ended, and only if the caller asks for it.
    if (isLoaderHidden) dispatch(LoaderAction.showLoader(false));
  };

/** After a logout, also for what is still on its way. */
export const forgetSavedAddresses = (): AppThunk => (dispatch) => {
  dispatch(dropLoads('savedAddresses'));
  // Index 0 replaces the list, so an empty page clears it.
  dispatch(pdpChange(ActionTypes.SAVED_ADDRESS, { addressIndex: { viewIndex: 0 }, savedAddress: [] }));
  dispatch(setSelectedAddressPosition(-1, ''));
};
