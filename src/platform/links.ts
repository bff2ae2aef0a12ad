import { Linking } from 'react-native';

/** Opens a web page, a phone number, a mail or a store page outside the app. */
export const openOutside = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

export const canOpenOutside = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** The app's own page in the settings of the phone. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
