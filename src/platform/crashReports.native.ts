import type { reactNavigationIntegration, Breadcrumb as SentryBreadcrumb } from '@sentry/react-native';
import { type Breadcrumb, crashReports as local } from './crashReports.ts';
import { tellLater } from './sdk';

const tell = tellLater('Sentry', () => import('@sentry/react-native'));
let navigation: ReturnType<typeof reactNavigationIntegration> | undefined;

/** What we call "warn", the service calls "warning". */
const inOurWords = (breadcrumb: SentryBreadcrumb): Breadcrumb => {
  const level = breadcrumb.level === 'warning' ? 'warn' : breadcrumb.level;
  return { ...breadcrumb, level } as Breadcrumb;
};

const sdk: typeof local = {
  start: ({ beforeBreadcrumb, ...options }) =>
    tell((sentry) => {
      navigation = sentry.reactNavigationIntegration();
      sentry.init({
        ...options,
        integrations: [navigation],
        beforeBreadcrumb: (breadcrumb) => beforeBreadcrumb(inOurWords(breadcrumb)) && breadcrumb,
      });
    }),
  addBreadcrumb: ({ level, ...breadcrumb }) =>
    tell((sentry) => sentry.addBreadcrumb({ ...breadcrumb, level: level === 'warn' ? 'warning' : level })),
  setContext: (name, context) => tell((sentry) => sentry.setContext(name, context)),
  watchNavigation: (container) => tell(() => navigation?.registerNavigationContainer(container)),
  wrap: (Root) => Root,
};

export const crashReports = process.env.EXPO_PUBLIC_CRASH_REPORT_ADDRESS ? sdk : local;
