import { perSystem } from '@/platform/system';
import { settings } from './settings';

const { androidStore, iosStore, iosAppId } = settings;

/** A build may name the store, or the app's page there. */
const androidPage = new URL('/store/apps/details?id=com.velora.gifts', androidStore).href;

/** The app's page in the phone's store, where it is rated. */
export const storePage = perSystem({
  android: androidPage,
  ios: `${iosStore}/us/app/id${iosAppId}?ls=1&mt=8&action=write-review`,
});

/** The same where it is updated. */
export const updatePage = perSystem({ android: androidPage, ios: `${iosStore}/app/id${iosAppId}` });
