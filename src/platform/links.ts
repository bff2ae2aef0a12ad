import { Linking } from 'react-native';
import { openByLink } from './browser';

/** Milliseconds in which what was opened covers the app. */
const UNTIL_OPEN = 1000;
let opened = { url: '', at: Number.NEGATIVE_INFINITY };

/** Opens a web page, a phone number, a mail or a store page outside the app; for two quick taps once. */
export const openOutside = async (url: string): Promise<void> => {
  const wait = Date.now() - opened.at;
  if (url === opened.url && wait >= 0 && wait < UNTIL_OPEN) return;
  opened = { url, at: Date.now() };
  try {
    await openByLink(url);
  } catch (error) {
    opened.url = '';
    throw error;
  }
};

export const canOpenOutside = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** The app's own page in the settings of the phone. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
