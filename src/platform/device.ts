import * as Application from 'expo-application';
import { Platform } from 'react-native';
import { appVersion } from './appVersion';
import { deviceFacts } from './deviceFacts';

const WEB_ID_KEY = 'deviceId';

const webId = (): string => {
  const stored = localStorage.getItem(WEB_ID_KEY);
  if (stored) return stored;
  const made = crypto.randomUUID();
  localStorage.setItem(WEB_ID_KEY, made);
  return made;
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
