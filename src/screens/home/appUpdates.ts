import { FirebaseAnalyticsTracker } from '@/analytics/firebaseAnalytics';
import { logError } from '@/base/errorLog';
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
import type { HomeStore } from './homeState';

const { Flexi_Update, Force_Update, LATER_APP_UPDATE } = AppConstant;
const { APP_FORCE_UPDATE, APP_VERSION, FLEXI_UPDATE_VIEWED_DATE } = Preferences;
const DAY = 'DD-MM-YYYY';

const noteOffer = (): Promise<void> => Preferences.setItem(FLEXI_UPDATE_VIEWED_DATE, getCurrentDate(DAY));

/** Whoever has put an update off is left alone for some days. */
const mayOffer = async (): Promise<boolean> => {
  const lastOffer = await Preferences.getItem(FLEXI_UPDATE_VIEWED_DATE);
  return !lastOffer || getDateDiffrence(lastOffer, DAY) > LATER_APP_UPDATE;
};

/**
 * Asks the shopper to fetch a newer version, and leads to the store. Where the shopper cannot go on without it, Android's
 * store may also bring it at once.
 */
export class AppUpdates {
  private storeVersion = '';

  constructor(private readonly home: HomeStore) {}

  check = async (): Promise<void> => {
    try {
      const isImmediateAllowed = await (system === 'ios' ? this.lookIntoStore() : this.askSystem());
      if (this.home.getState().isUpdateAvailable) await this.offer(isImmediateAllowed);
    } catch (error) {
      logError('error occurred', error);
    }
  };

  private async askSystem(): Promise<boolean> {
    const { updateAvailability, versionCode, isImmediateUpdateAllowed } =
      await InAppUpdates.checkNeedsUpdate();
    this.storeVersion = versionCode;
    this.home.setState({ isUpdateAvailable: updateAvailability > 1 });
    return isImmediateUpdateAllowed;
  }

  private async lookIntoStore(): Promise<boolean> {
    this.storeVersion = await getStoreVersion(settings.iosAppId);
    const installed = await Preferences.getItem(APP_VERSION);
    this.home.setState({ isUpdateAvailable: AppUpdateUtils.isLatestVersion(installed, this.storeVersion) });
    return false;
  }

  private async offer(isImmediateAllowed: boolean): Promise<void> {
    const isForced = (await Preferences.getItem(APP_FORCE_UPDATE)) === 'Y';
    if (!isForced && !(await mayOffer())) return;
    this.home.setState({ updatePrompt: isForced ? 'forced' : 'flexible' });
    // Covers the prompt, which is still there for whoever breaks the update off.
    if (isForced && isImmediateAllowed) await InAppUpdates.startUpdate();
  }

  start = async (): Promise<void> => {
    try {
      await openOutside(updatePage);
    } catch (error) {
      logError('openAppStore', error);
      showAlert(`Please check for the ${perSystem({ android: 'Play Store', ios: 'App Store' })}`);
    }
  };

  /** A forced prompt stays. */
  putOff = (): void => {
    if (this.home.getState().updatePrompt !== 'flexible') return;
    noteOffer();
    this.home.setState({ updatePrompt: undefined });
  };

  accept = (): void => {
    const isForced = this.home.getState().updatePrompt === 'forced';
    this.putOff();
    this.start();
    FirebaseAnalyticsTracker.trackAppUpdateEvent(isForced ? Force_Update : Flexi_Update, this.storeVersion);
  };
}
