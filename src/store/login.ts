/*
 * Holds which screens lie over the current one, and whether the Google sign-in may still be
 * offered. The creators make plain actions, and the reducer copies their values into a new state
 * without checking them. Opening or closing the login replaces three members at once; the other
 * actions change one member each.
 */
import { LoginActionConstants } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';

/** What is open over the current screen: 1 shows it, 0 does not. */
interface LoginState {
  /** The login screen. */
  toValue: number;
  /** The screen that asked for the login; once it is closed, how it ended. */
  flag?: string;
  isFromNotification?: boolean;
  feedBackToValue: number;
  ratingToValue: number;
  mediaToValue: number;
  /** The Google sign-in may still be offered in this run. */
  showGooglepopup: boolean;
}

export const LoginAction = {
  // An argument left out is stored as undefined, not kept: setToValue(1, 'cart', true) and then
  // setToValue(0) leaves both flag and isFromNotification undefined. Whoever closes the login has
  // to pass the flag that is to be read afterwards.
  setToValue: (toValue: number, flag?: string, isFromNotification?: boolean) => ({
    type: LoginActionConstants.SET_TO_VALUE,
    toValue,
    flag,
    isFromNotification,
  }),
  setFeedBackValue: (feedBackToValue: number) => ({
    type: LoginActionConstants.SET_FEEDBACK_VALUE,
    feedBackToValue,
  }),
  setRatingValue: (ratingToValue: number) => ({ type: LoginActionConstants.SET_RATING_VALUE, ratingToValue }),
  setMediaValue: (mediaToValue: number) => ({ type: LoginActionConstants.SET_MEDIA_VALUE, mediaToValue }),
  setShowGooglepopup: (mayShow: boolean) => ({
    type: LoginActionConstants.SET_SHOW_GOOGLE_POPUP,
    payload: mayShow,
  }),
};

/**
 * The flag starts as an empty string but may become undefined later, so readers have to reckon
 * with both.
 */
const initialState: LoginState = {
  toValue: 0,
  flag: '',
  isFromNotification: false,
  feedBackToValue: 0,
  ratingToValue: 0,
  mediaToValue: 0,
  showGooglepopup: true,
};

export const LoginReducer = createReducer<LoginState, ActionsOf<typeof LoginAction>>(initialState, {
  [LoginActionConstants.SET_TO_VALUE]: (state, { toValue, flag, isFromNotification }) => ({
    ...state,
    toValue,
    flag,
    isFromNotification,
  }),
  [LoginActionConstants.SET_FEEDBACK_VALUE]: (state, { feedBackToValue }) => ({ ...state, feedBackToValue }),
  [LoginActionConstants.SET_RATING_VALUE]: (state, { ratingToValue }) => ({ ...state, ratingToValue }),
  [LoginActionConstants.SET_MEDIA_VALUE]: (state, { mediaToValue }) => ({ ...state, mediaToValue }),
  // Unlike its neighbours this action carries its value as payload, so the handler has to rename
  // it.
  [LoginActionConstants.SET_SHOW_GOOGLE_POPUP]: (state, { payload }) => ({
    ...state,
    showGooglepopup: payload,
  }),
});
