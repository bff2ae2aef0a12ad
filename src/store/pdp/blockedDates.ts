import { isSuccess } from '@/base/serverResponse';
import { getBlockedDates as fetchBlockedDates } from '@/network/operations/product';
import { ActionTypes } from '../actionTypes';
import { load } from './loads';
import { pdpChange } from './reducer';

/** Loads the days on which the gift cannot be delivered to the place. */
export const getBlockedDates = (asked: { pinCode: string; productId: string }) =>
  load('blockedDates', async (dispatch) => {
    const reply = await fetchBlockedDates(asked);
    if (isSuccess(reply)) dispatch(pdpChange(ActionTypes.GET_BLOCK_DATES, reply));
  });
