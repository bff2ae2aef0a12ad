import { logError } from '@/base/errorLog';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { settings } from '@/config/settings';
import { showAlert } from '@/platform/alert';
import { InAppReview } from '@/platform/inAppReview';
import { openOutside } from '@/platform/links';
import { system } from '@/platform/system';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { getCurrentDate, getDateDiffrence } from '@/utils/days';

const { SCREEN, DAYS, RATE_US_TARGET } = AppConstant;
const { TARGET_TYPE, ALERT_VIEWED_DATE } = Preferences;

/** Whoever was led to the store is left alone for a month. */
const isDue = async (): Promise<boolean> => {
  const target = (await Preferences.getItem(TARGET_TYPE)) || SCREEN;
  if (target === SCREEN) return true;
  const lastTime = await Preferences.getItem(ALERT_VIEWED_DATE);
  return getDateDiffrence(lastTime, DD_MM_YYYY_FORMAT) > Number(RATE_US_TARGET);
};

const noteAsked = (): void => {
  Preferences.setItem(TARGET_TYPE, DAYS);
  Preferences.setItem(ALERT_VIEWED_DATE, getCurrentDate(DD_MM_YYYY_FORMAT));
};

/** Asks for a rating of the app: Android's store by itself, on iOS the page with a sheet. */
export const askForRating = async (isPageInFront: () => boolean, openSheet: () => void): Promise<void> => {
  if (!(await isDue()) || !isPageInFront()) return;
  if (system === 'ios') {
    // Whoever closes the sheet is asked again after the next order.
    Preferences.setItem(TARGET_TYPE, SCREEN);
    openSheet();
    return;
  }
  noteAsked();
  InAppReview.show();
};

export const openStorePage = async (): Promise<void> => {
  noteAsked();
  try {
    const { iosStore, iosAppId } = settings;
    await openOutside(`${iosStore}/app/id${iosAppId}?ls=1&mt=8&action=write-review`);
  } catch (error) {
    logError('User Feed Back', error);
    showAlert('Please check for the App Store');
  }
};
