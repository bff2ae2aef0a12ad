/*
 * Asks for leave to track unless the store says it was asked before or the system has already
 * granted it, and reports the question and its answer. Login is not checked here but by the
 * caller, `reportVisit`, which also logs a rejection.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { FirebaseAnalyticsTracker } from '@/analytics/firebaseAnalytics';
import { AppConstant } from '@/config/constants';
import { trackingConsent } from '@/platform/trackingConsent';
import { AppConfigAction } from '@/store/appConfig';
import store from '@/store/store';

const QUESTION = {
  page_name: AppConstant.CDP_HOME,
  page_type: AppConstant.CDP_HOME,
  popup_name: 'ATT_Permission',
};

/** Lets the system ask a logged-in shopper once whether the app may track. */
export const askToTrack = async (): Promise<void> => {
  if (store.getState().appConfig.appTrackingPopUpShown) return;
  if ((await trackingConsent.status()) === 'authorized') return;
  CleverTapTracker.permissionPopUP.permissionPopUpViewed(QUESTION);
  const answer = await trackingConsent.ask();
  // Set only once there is an answer, so a question that throws can be put again at a later visit.
  store.dispatch(AppConfigAction.setAppTrackingPopupShown());
  if (answer !== 'denied') FirebaseAnalyticsTracker.logOdcmData();
  CleverTapTracker.permissionPopUP.permissionPopUpActionDone({
    ...QUESTION,
    action: answer === 'denied' ? 'Denied' : 'Allowed',
  });
};
