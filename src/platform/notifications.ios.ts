/*
 * Asks CleverTap whether pushes are allowed if an engagement account is set; everything else stays
 * with the local form.
 */
import { notifications as local } from './notifications.ts';

const sdk: typeof local = {
  ...local,
  async areAllowed() {
    const { isPushPermissionGranted } = await import('clevertap-react-native');
    return new Promise((resolve) => {
      isPushPermissionGranted((_error, isGranted) => resolve(Boolean(isGranted)));
    });
  },
};

export const notifications = process.env.EXPO_PUBLIC_ENGAGEMENT_ACCOUNT ? sdk : local;
