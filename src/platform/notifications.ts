import { NativeModules, PermissionsAndroid, Platform } from 'react-native';
import { device } from './device';

/** Android asks the shopper since this level; before it, every app may notify. */
const FIRST_LEVEL_THAT_ASKS = 33;
const PERMISSION = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
const isAndroid = Platform.OS === 'android';

export const notifications = {
  /** Asks nobody. On iOS the push service obtains the permission; its local form never does. */
  areAllowed: async (): Promise<boolean> =>
    isAndroid && (device.apiLevel < FIRST_LEVEL_THAT_ASKS || PermissionsAndroid.check(PERMISSION)),

  /** Asks the shopper where that is still open. */
  async ask(): Promise<void> {
    if (isAndroid && device.apiLevel >= FIRST_LEVEL_THAT_ASKS) await PermissionsAndroid.request(PERMISSION);
  },

  /** Tells the part of the iOS app that receives pushes whose they are; "" after logging out. */
  setEmailForExtension: (email: string): void =>
    NativeModules.UserDefaultsManager?.setEmailForExtension(email),
};
