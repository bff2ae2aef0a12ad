import { logError } from '@/base/errorLog';
import { settings } from '@/config/settings';
import { type Breadcrumb, crashReports } from '@/platform/crashReports';
import { device } from '@/platform/device';

/** Released versions have three parts, such as 5.1.3; test builds have more. */
const isReleased = (): boolean => {
  try {
    return device.appVersion.split('.').length === 3;
  } catch (error) {
    logError('App Initialise', error);
    return false;
  }
};

/** Console chatter would push the steps that matter out of a report. */
const keepBreadcrumb = (breadcrumb: Breadcrumb): Breadcrumb | null =>
  breadcrumb.category === 'console' && !['error', 'warn'].includes(breadcrumb.level) ? null : breadcrumb;

export const startCrashReports = (): void => {
  if (!settings.isSentryEnable) return;
  crashReports.start({
    dsn: settings.crashReportAddress,
    environment: isReleased() ? 'production' : 'development',
    tracesSampleRate: 0.5,
    profilesSampleRate: 0.5,
    enableAppHangTracking: true,
    enableAutoPerformanceTracing: true,
    enableAppStartTracking: true,
    enableStallTracking: true,
    beforeBreadcrumb: keepBreadcrumb,
  });
};
