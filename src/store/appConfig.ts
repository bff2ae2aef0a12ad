import { home } from '@/analytics/engagement/browsing';
import type { LooseRecord } from '@/base/records';
import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';
import type { AppThunk } from './store';

/** Survives a restart. */
interface AppConfigState {
  /** The phone has asked whether the app may track; it is not to ask again. */
  appTrackingPopUpShown: boolean;
  /** The bottom tab chosen last. */
  selectedTabName: string;
  currentAppIcon: string;
  /** When the engagement tracker last looked for a new session, as ISO text. */
  ctSessionTimeStamp?: string;
  /** The engagement tracker's session. */
  ctapSessionId?: string;
  /** What the next start shows while it loads. */
  splashConfig?: LooseRecord;
}

const actions = {
  setAppTrackingPopupShown: () => ({ type: ActionTypes.APP_TRACKING_POPUP_SHOWN }),
  setTab: (name: string) => ({ type: ActionTypes.UPDATE_SELECTED_TAB, payload: name }),
  changeAppIcon: (name: string) => ({ type: ActionTypes.UPDATE_APP_ICON, payload: name }),
  storeCtAppSession: (time: string) => ({ type: ActionTypes.storeCtAppSession, payload: time }),
  storeCtapSessionId: (id: string) => ({ type: ActionTypes.STORE_CTAP_SESSION_ID, payload: id }),
  setSplashConfig: (config: LooseRecord) => ({ type: ActionTypes.SET_SPLASH_CONFIG, payload: config }),
};

/** The bottom tabs in their order. */
const TABS = ['home', 'same day', 'all gifts', 'abroad', 'MyAccountPage'];

/** What the engagement service is told of a change of tab; nothing about a tab that it does not know. */
const tabChange = (previous: string, next: string) => {
  if (!TABS.includes(next)) return {};
  const page = previous.toUpperCase();
  return {
    page_name: page,
    page_type: page,
    icon_name: next.toUpperCase(),
    icon_position: TABS.indexOf(next) + 1,
  };
};

export const AppConfigAction = {
  ...actions,

  setSelectedTabName:
    (name: string): AppThunk =>
    (dispatch, getState) => {
      home.onBottomIconClick(tabChange(getState().appConfig.selectedTabName, name));
      dispatch(actions.setTab(name));
    },
};

const initialState: AppConfigState = {
  appTrackingPopUpShown: false,
  selectedTabName: 'home',
  currentAppIcon: 'Default',
};

export const appConfig = createReducer<AppConfigState, ActionsOf<typeof actions>>(initialState, {
  [ActionTypes.APP_TRACKING_POPUP_SHOWN]: (state) => ({ ...state, appTrackingPopUpShown: true }),
  [ActionTypes.UPDATE_SELECTED_TAB]: (state, { payload }) => ({ ...state, selectedTabName: payload }),
  [ActionTypes.UPDATE_APP_ICON]: (state, { payload }) => ({ ...state, currentAppIcon: payload }),
  [ActionTypes.storeCtAppSession]: (state, { payload }) => ({ ...state, ctSessionTimeStamp: payload }),
  [ActionTypes.STORE_CTAP_SESSION_ID]: (state, { payload }) => ({ ...state, ctapSessionId: payload }),
  [ActionTypes.SET_SPLASH_CONFIG]: (state, { payload }) => ({ ...state, splashConfig: payload }),
});
