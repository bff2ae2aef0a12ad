import * as Application from 'expo-application';
import { Platform } from 'react-native';
import { appVersion } from './appVersion';
import { deviceFacts } from './deviceFacts';
import { randomId } from './random';

const WEB_ID_KEY = 'deviceId';

let id = '';

const webId = (): string => {
  id ||= localStorage.getItem(WEB_ID_KEY) ?? randomId();
  try {
    localStorage.setItem(WEB_ID_KEY, id);
  } catch {
    // The browser is full: it holds as long as the page.
  }
  return id;
};

/** Facts about the device and the installed app. */
export const device = {
  ...deviceFacts,
  appVersion: Application.nativeApplicationVersion ?? appVersion.name,
  buildNumber: Application.nativeBuildVersion ?? appVersion.code,
  /** An id that stays the same for this app on this device. */
  async uniqueId(): Promise<string> {
    if (Platform.OS === 'android') return Application.getAndroidId() ?? '';
    if (Platform.OS === 'ios') return (await Application.getIosIdForVendorAsync()) ?? '';
    return webId();
  },
};
