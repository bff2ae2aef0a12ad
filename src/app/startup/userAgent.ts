import { logError } from '@/base/errorLog';
import { runValues } from '@/base/runValues';
import { Preferences } from '@/config/preferences';
import { device } from '@/platform/device';
import { system } from '@/platform/system';
import { webViewUserAgent } from '@/platform/webViewUserAgent';

export const UserAgent = {
  /** Keeps what the servers are told about the app with each request, and the version that update rules ask for. */
  async getUserAgent(): Promise<void> {
    runValues.appVersion = device.appVersion;
    Preferences.setItem(Preferences.APP_VERSION, device.appVersion);
    if (system === 'android') Preferences.setItem(Preferences.APP_VERSION_CODE, device.buildNumber);
    try {
      const userAgent = `RN ${device.appVersion} ${await webViewUserAgent()}`;
      await Preferences.setItem(Preferences.USER_AGENT, userAgent);
    } catch (error) {
      logError('getUserAgent', error);
    }
  },
};
