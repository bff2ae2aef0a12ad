import { perSystem } from '@/platform/system';
import { settings } from './settings';

/** The app's page in the phone's store, where it is rated. */
export const storePage = perSystem({
  android: `${settings.androidStore}/store/apps/details?id=com.velora.gifts`,
  ios: `${settings.iosStore}/us/app/id${settings.iosAppId}?ls=1&mt=8&action=write-review`,
});
