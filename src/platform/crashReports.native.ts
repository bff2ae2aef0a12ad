import type { reactNavigationIntegration, Breadcrumb as SentryBreadcrumb } from '@sentry/react-native';
import { type ComponentType, createElement, useState } from 'react';
import { type Breadcrumb, crashReports as local } from './crashReports.ts';
import { tellLater } from './sdk';

const tell = tellLater('Sentry', () => import('@sentry/react-native'));
let navigation: ReturnType<typeof reactNavigationIntegration> | undefined;

/** What we call "warn", the service calls "warning". */
const inOurWords = (breadcrumb: SentryBreadcrumb): Breadcrumb => {
  const level = breadcrumb.level === 'warning' ? 'warn' : breadcrumb.level;
  return { ...breadcrumb, level } as Breadcrumb;
};

const withoutQuery = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutQuery);
  return typeof value === 'string' ? value.split('?', 1)[0] : value;
};

/** What the service notes by itself has whole addresses, and a query may hold the number of a card. */
const withoutQueries = <Note extends { message?: string; data?: object }>(note: Note): Note => ({
  ...note,
  ...(note.message && { message: withoutQuery(note.message) }),
  ...(note.data && {
    data: Object.fromEntries(Object.entries(note.data).map(([name, value]) => [name, withoutQuery(value)])),
  }),
});

/** An iPhone's own part of the service would note each request once more, and nobody could change what it notes. */
const ON_IPHONES = { enableNetworkBreadcrumbs: false, enableNetworkTracking: false };

const sdk: typeof local = {
  start: ({ beforeBreadcrumb, ...options }) =>
    tell((sentry) => {
      navigation = sentry.reactNavigationIntegration({ enableTimeToInitialDisplay: true });
      sentry.init({
        ...options,
        ...ON_IPHONES,
        integrations: [navigation],
        beforeBreadcrumb: (breadcrumb) =>
          beforeBreadcrumb(inOurWords(breadcrumb)) && withoutQueries(breadcrumb),
        beforeSendSpan: withoutQueries,
      });
    }),
  addBreadcrumb: ({ level, ...breadcrumb }) =>
    tell((sentry) => sentry.addBreadcrumb({ ...breadcrumb, level: level === 'warn' ? 'warning' : level })),
  setContext: (name, context) => tell((sentry) => sentry.setContext(name, context)),
  watchNavigation: (container) => tell(() => navigation?.registerNavigationContainer(container)),
  /** Only what the service draws around the app tells it that the start is over. It is loaded at the first drawing. */
  wrap: <Props extends object>(Root: ComponentType<Props>) =>
    function WatchedRoot(props: Props) {
      const [Wrapped] = useState(() => require('@sentry/react-native').wrap(Root));
      return createElement(Wrapped, props);
    },
};

export const crashReports = process.env.EXPO_PUBLIC_CRASH_REPORT_ADDRESS ? sdk : local;
