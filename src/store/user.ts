import { readAppState } from '@/base/appState';
import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';

/** Survives a restart. */
interface UserState {
  isLoggedIn: boolean;
  /** The page or link that the web analytics reported last, which its next report names as the previous one. */
  previousPageName: string;
}

export const UserAction = {
  setLoginStatus: (isLoggedIn: boolean) => ({ type: ActionTypes.SET_LOGIN_STATUS, payload: isLoggedIn }),
  setPreviousPageName: (name: string) => ({ type: ActionTypes.PREVIOUS_PAGE_NAME, payload: name }),
};

/** The one answer for screens and actions; views pick `userReducer.isLoggedIn`. */
export const isLoggedIn = (): boolean => readAppState('userReducer', 'isLoggedIn') === true;

export const userReducer = createReducer<UserState, ActionsOf<typeof UserAction>>(
  { isLoggedIn: false, previousPageName: '' },
  {
    [ActionTypes.SET_LOGIN_STATUS]: (state, { payload }) => ({ ...state, isLoggedIn: payload }),
    [ActionTypes.PREVIOUS_PAGE_NAME]: (state, { payload }) => ({ ...state, previousPageName: payload }),
  },
);
