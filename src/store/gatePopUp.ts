import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';

/** The question for the delivery place that comes up over the product list. */
interface GatePopUpState {
  showGatePopUp: boolean;
  /** The product list has not been open in this run. */
  firstVisit: boolean;
  /** An in-app message opened the product list. */
  openedFromClevertapInapp: boolean;
}

export const GateAction = {
  toggleGatePopUp: (isShown: boolean) => ({ type: ActionTypes.SHOW_GATE_POP_UP, payload: isShown }),
  updateUserVisit: (isFirst: boolean) => ({ type: ActionTypes.FIRST_VISIT, payload: isFirst }),
  updateOpenFromClevertapInapp: (isFromMessage: boolean) => ({
    type: ActionTypes.OPENED_FROM_CLEVERTAP_INAPP,
    payload: isFromMessage,
  }),
};

export const gatePopUpReducer = createReducer<GatePopUpState, ActionsOf<typeof GateAction>>(
  { showGatePopUp: false, firstVisit: true, openedFromClevertapInapp: false },
  {
    [ActionTypes.SHOW_GATE_POP_UP]: (state, { payload }) => ({ ...state, showGatePopUp: payload }),
    [ActionTypes.FIRST_VISIT]: (state, { payload }) => ({ ...state, firstVisit: payload }),
    [ActionTypes.OPENED_FROM_CLEVERTAP_INAPP]: (state, { payload }) => ({
      ...state,
      openedFromClevertapInapp: payload,
    }),
  },
);
