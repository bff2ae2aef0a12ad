import type { LooseRecord } from '@/base/records';
import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';

/** An order in the strip under the home page. */
export interface RecentOrder extends LooseRecord {
  subOrderId?: string;
  /** "Delivered", "Shipped", "Delivery Attempted" or another text. */
  subOrderStatus?: string;
  recipientName?: string;
  /** Milliseconds since 1970. */
  deliveredDate?: number;
}

export interface ConfirmOrderState {
  confirmOrderData: RecentOrder[];
  /** Start-up has found the network; links that come later belong to the running session. */
  appOpen: boolean;
}

export const HomeScreenAction = {
  setRecentOrders: (orders: RecentOrder[]) => ({ type: ActionTypes.FETCH_CONFORM_ORDER, payload: orders }),
  changeAppOpen: (isOpen: boolean) => ({ type: ActionTypes.IS_APP_OPEN, payload: isOpen }),
};

export const HomeScreenReducer = createReducer<ConfirmOrderState, ActionsOf<typeof HomeScreenAction>>(
  { confirmOrderData: [], appOpen: false },
  {
    [ActionTypes.FETCH_CONFORM_ORDER]: (state, { payload }) => ({ ...state, confirmOrderData: payload }),
    [ActionTypes.IS_APP_OPEN]: (state, { payload }) => ({ ...state, appOpen: payload }),
  },
);
