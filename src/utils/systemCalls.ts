import { logError } from '@/base/errorLog';
import { Preferences } from '@/config/preferences';
import { showAlert, showNotice } from '@/platform/alert';
import { backgroundTimer } from '@/platform/backgroundTimer';
import { canOpenOutside, openOutside } from '@/platform/links';

/** The system's dialog with one button, which closes it. */
export const HandleCustomAlert = (title: string, message: string, text: string, onPress?: () => void): void =>
  showAlert(title, message, [{ text, onPress }]);

export const logOutToastMsg = (): void => showNotice('Logged out successfully');

export const handleBrowserForIos = async (link: string): Promise<void> => {
  try {
    if (await canOpenOutside(link)) await openOutside(link);
  } catch (error) {
    logError('VLRUtils', error);
  }
};

/** Stops the countdown of the cart, also when the screen that started it is out of reach. */
export const clearTimerDetails = async (): Promise<void> => {
  const stored = await Preferences.getMultipleItems([Preferences.INTERVAL_ID, Preferences.TIMEOUT_ID]);
  for (const [, id] of stored ?? []) backgroundTimer.clear(id ?? '');
};
