import { maskSecrets } from '@/base/masking';
import { asRecord, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { settings } from '@/config/settings';
import { appVersion } from '@/platform/appVersion';
import { monitoring } from '@/platform/monitoring';
import { perSystem } from '@/platform/system';

/** Operations that carry card data, passwords or one-time codes. */
const PRIVATE_OPERATIONS =
  /createOrder|payment|pay|card|otp|login|signup|updatePwd|usl|upi|mobikwik|wallet|hash/i;

/** What the monitoring service may see of a request's body: no secrets, and no persons. */
export const captureBody = (url: string, body: string): string | undefined =>
  PRIVATE_OPERATIONS.test(url.split('?', 1)[0] ?? '')
    ? undefined
    : asText(asRecord(maskSecrets({ body })).body);

export const startMonitoring = (): void => {
  if (!settings.isNewRelicEnabled) return;
  monitoring.start(
    perSystem({ android: AppConstant.NEW_RELIC_ANDROID_KEY, ios: AppConstant.NEW_RELIC_IOS_KEY }),
    {
      analyticsEvents: true,
      crashReporting: true,
      interactionTracing: false,
      networkRequests: true,
      networkErrors: true,
      webViews: true,
      logLevel: 'info',
      captureBody,
    },
  );
  monitoring.setAppVersion(appVersion.name);
};
