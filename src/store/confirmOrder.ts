import { parseJson } from '@/base/json';
import { latestOnly } from '@/base/latestOnly';
import { asList, asNumber, asRecord, asRecords, type LooseRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { getRecentOrderDetails } from '@/network/operations/orders';
import { orderStatus } from '@/utils/orderStatuses';
import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';
import type { AppThunk } from './store';

/** An order in the strip under the home page. */
export interface RecentOrder extends LooseRecord {
  subOrderId?: string;
  subOrderStatus?: string;
  recipientName?: string;
  /** Milliseconds since 1970. */
  deliveredDate?: number;
}

interface ConfirmOrderState {
  confirmOrderData: RecentOrder[];
  /** Start-up has found the network; links that come later belong to the running session. */
  appOpen: boolean;
}

const actions = {
  setRecentOrders: (orders: RecentOrder[]) => ({ type: ActionTypes.FETCH_CONFORM_ORDER, payload: orders }),
  changeAppOpen: (isOpen: boolean) => ({ type: ActionTypes.IS_APP_OPEN, payload: isOpen }),
};

const takeTurn = latestOnly();

/** Ids of the delivered gifts that the shopper has opened from the strip. */
const readOpened = async (): Promise<unknown[]> =>
  asList(parseJson(await Preferences.getItem(Preferences.ORDERLIST_HOME_PAGE), 'fetchMyOrderCheck', []));

const SHOWN_AFTER_DELIVERY = AppConstant.SOCIAL_EXPIRE_TIME * 3_600_000;

const isNews = ({ subOrderStatus, deliveredDate }: RecentOrder): boolean =>
  !orderStatus(subOrderStatus).isDelivered || Date.now() < asNumber(deliveredDate) + SHOWN_AFTER_DELIVERY;

export const HomeScreenAction = {
  ...actions,

  /** Loads the orders that the logged-in shopper wants to hear of, and tells whether an answer came. */
  fetchMyOrderCheck: (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
    const isLatest = takeTurn();
    const reply = await getRecentOrderDetails();
    const opened = await readOpened();
    const hasAnswer = isSuccess(reply);
    if (!isLatest()) return hasAnswer;
    // Without one those on show stay.
    const orders: RecentOrder[] = hasAnswer
      ? asRecords(asRecord(reply.data).subOrdersList)
      : getState().confirmOrder.confirmOrderData;
    dispatch(
      actions.setRecentOrders(orders.filter((order) => isNews(order) && !opened.includes(order.subOrderId))),
    );
    return hasAnswer;
  },

  /** Nobody is logged in: what a former shopper has sent is nobody's business, not even when it arrives late. */
  forgetRecentOrders: (): AppThunk => (dispatch) => {
    takeTurn();
    dispatch(actions.setRecentOrders([]));
  },
};

/** Leaves a delivered gift out of the strip from now on: the shopper knows that it has arrived. */
export const keepOutOfStrip = async (subOrderId: string): Promise<void> => {
  const opened = await readOpened();
  await Preferences.setItem(Preferences.ORDERLIST_HOME_PAGE, JSON.stringify([...opened, subOrderId]));
};

export const HomeScreenReducer = createReducer<ConfirmOrderState, ActionsOf<typeof actions>>(
  { confirmOrderData: [], appOpen: false },
  {
    [ActionTypes.FETCH_CONFORM_ORDER]: (state, { payload }) => ({ ...state, confirmOrderData: payload }),
    [ActionTypes.IS_APP_OPEN]: (state, { payload }) => ({ ...state, appOpen: payload }),
  },
);
