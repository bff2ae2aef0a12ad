/*
 * Finds out whether the store has a newer version and keeps how the shopper is asked about it.
 * check asks the platform's store, which sets isAvailable and storeVersion; offer then picks the
 * form of the prompt, waits for payments to end and sets it. The prompt is answered by putOff or
 * accept. The state is a plain zustand store, so components and code outside React share it.
 */
import { createStore } from 'zustand/vanilla';
import { FirebaseAnalyticsTracker } from '@/analytics/firebaseAnalytics';
import { logError } from '@/base/errorLog';
import { paymentEndings, payments } from '@/base/payments';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { settings } from '@/config/settings';
import { updatePage } from '@/config/storePages';
import { showAlert } from '@/platform/alert';
import { getStoreVersion, InAppUpdates } from '@/platform/appUpdates';
import { openOutside } from '@/platform/links';
import { perSystem, system } from '@/platform/system';
import { AppUpdateUtils } from '@/utils/appUpdate';
import { getCurrentDate, getDateDiffrence } from '@/utils/days';

const { Flexi_Update, Force_Update, LATER_APP_UPDATE } = AppConstant;
const { APP_FORCE_UPDATE, APP_VERSION, FLEXI_UPDATE_VIEWED_DATE } = Preferences;
const DAY = 'DD-MM-YYYY';

interface AppUpdatesState {
  isAvailable: boolean;
  /** How the prompt shows, if it does. */
  prompt?: 'forced' | 'flexible';
}

const state = createStore<AppUpdatesState>(() => ({ isAvailable: false }));

/**
 * Kept from the latest check, for the report that accept sends.
 */
let storeVersion = '';

const noteOffer = (): Promise<void> => Preferences.setItem(FLEXI_UPDATE_VIEWED_DATE, getCurrentDate(DAY));

/** Whoever has put an update off is left alone for some days. */
const mayOffer = async (): Promise<boolean> => {
  // The date is written when a prompt is put off or accepted, not when it is shown, so an
  // unanswered one may be offered at the next check. The distance has to exceed LATER_APP_UPDATE;
  // being equal to it is still too early.
  const lastOffer = await Preferences.getItem(FLEXI_UPDATE_VIEWED_DATE);
  return !lastOffer || getDateDiffrence(lastOffer, DAY) > LATER_APP_UPDATE;
};

const askSystem = async (): Promise<boolean> => {
  const { updateAvailability, versionCode, isImmediateUpdateAllowed } = await InAppUpdates.checkNeedsUpdate();
  storeVersion = versionCode;
  state.setState({ isAvailable: updateAvailability > 1 });
  return isImmediateUpdateAllowed;
};

const lookIntoStore = async (): Promise<boolean> => {
  storeVersion = await getStoreVersion(settings.iosAppId);
  const installed = await Preferences.getItem(APP_VERSION);
  // True from isLatestVersion stands for a newer version in the store: 5.1.3 installed against
  // 5.2.0 gives true.
  state.setState({ isAvailable: AppUpdateUtils.isLatestVersion(installed, storeVersion) });
  // Keeps offer from calling startUpdate on iOS.
  return false;
};

const endOfPayments = async (): Promise<void> => {
  // Asks again after each ending, since another payment may be under way by the time this goes on.
  // The listener removes itself, so each round leaves none behind.
  while (payments.isUnderWay()) {
    await new Promise<void>((resolve) => {
      const stop = paymentEndings.add(() => {
        stop();
        resolve();
      });
    });
  }
};

const offer = async (isImmediateAllowed: boolean): Promise<void> => {
  const isForced = (await Preferences.getItem(APP_FORCE_UPDATE)) === 'Y';
  const prompt = isForced ? 'forced' : (await mayOffer()) ? 'flexible' : undefined;
  // The last wait before the prompt is set, so that it does not come up over a payment.
  await endOfPayments();
  // An undefined prompt is written too, and takes away one that an earlier check had set.
  state.setState({ prompt });
  // Covers the prompt, which is still there for whoever breaks the update off.
  if (isForced && isImmediateAllowed) await InAppUpdates.startUpdate();
};

const start = async (): Promise<void> => {
  try {
    await openOutside(updatePage);
  } catch (error) {
    logError('openAppStore', error);
    showAlert(`Please check for the ${perSystem({ android: 'Play Store', ios: 'App Store' })}`);
  }
};

/** A forced prompt stays. */
const putOff = (): void => {
  // accept comes through here as well, so the guard keeps a forced prompt up even after the
  // shopper has gone to the store.
  if (state.getState().prompt !== 'flexible') return;
  noteOffer();
  state.setState({ prompt: undefined });
};

/**
 * Asks the shopper to fetch a newer version, and leads to the store. Where the shopper cannot go on without it, Android's
 * store may also bring it at once.
 */
export const appUpdates = {
  state,
  start,
  putOff,
  check: async (): Promise<void> => {
    try {
      const isImmediateAllowed = await (system === 'ios' ? lookIntoStore() : askSystem());
      // Without an update, offer is skipped and a prompt already set stays as it is.
      if (state.getState().isAvailable) await offer(isImmediateAllowed);
    } catch (error) {
      logError('error occurred', error);
    }
  },
  accept: (): void => {
    const isForced = state.getState().prompt === 'forced';
    // An accepted flexible update counts as put off: the prompt goes and the day is noted, so the
    // shopper is not asked again straight after the visit to the store.
    putOff();
    start();
    FirebaseAnalyticsTracker.trackAppUpdateEvent(isForced ? Force_Update : Flexi_Update, storeVersion);
  },
};
