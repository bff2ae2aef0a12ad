import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';

interface LoaderState {
  /** The product page and the screens that choose a place are covered until this ends. */
  isLoading: boolean;
}

export const LoaderAction = {
  showLoader: (isLoading: boolean) => ({ type: ActionTypes.LOADER, payload: isLoading }),
};

export const loaderReducer = createReducer<LoaderState, ActionsOf<typeof LoaderAction>>(
  { isLoading: true },
  { [ActionTypes.LOADER]: (state, { payload }) => ({ ...state, isLoading: payload }) },
);
