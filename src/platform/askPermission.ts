import { showAlert } from './alert';
import { openAppSettings } from './links';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
}

/**
 * Asks the shopper for `what`, such as "camera". Once that was refused for good the system asks nobody; the app says so
 * then, and never right after the system's own question.
 */
export const askPermission = async (
  what: string,
  look: () => Promise<Answer>,
  ask: () => Promise<Answer>,
): Promise<boolean> => {
  const { canAskAgain } = await look();
  const { granted } = await ask();
  if (!granted && !canAskAgain)
    showAlert(`The app may not use your ${what}`, 'You can allow it in the settings of your phone.', [
      { text: 'Not now', style: 'cancel' },
      { text: 'Open settings', onPress: () => void openAppSettings() },
    ]);
  return granted;
};
