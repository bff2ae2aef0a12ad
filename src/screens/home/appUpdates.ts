import { FirebaseAnalyticsTracker } from '@/analytics/firebaseAnalytics';
import { logError } from '@/base/errorLog';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { settings } from '@/config/settings';
import { showAlert } from '@/platform/alert';
import { getStoreVersion, InAppUpdates } from '@/platform/appUpdates';
import { openOutside } from '@/platform/links';
import { system } from '@/platform/system';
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
 * Brings newer versions of the app: Android's store updates it from within and asks the shopper itself; on iOS the page
 * asks and leads to the store.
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
    if (system === 'ios') this.home.setState({ updatePrompt: isForced ? 'forced' : 'flexible' });
    else await this.start(isForced && isImmediateAllowed);
  }

  /** An immediate update covers the app until it is done; any other goes on behind it. */
  start = async (isImmediate = false): Promise<void> => {
    if (system === 'ios') {
      try {
        await openOutside(`${settings.iosStore}/app/id${settings.iosAppId}`);
      } catch (error) {
        logError('openAppStore', error);
        showAlert('Please check for the App Store');
      }
      return;
    }
    await InAppUpdates.startUpdate(isImmediate);
    await noteOffer();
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
    this.start(isForced);
    FirebaseAnalyticsTracker.trackAppUpdateEvent(isForced ? Force_Update : Flexi_Update, this.storeVersion);
  };
}
