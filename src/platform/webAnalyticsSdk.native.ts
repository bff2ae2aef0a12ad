/*
 * Passes page views and taps to Adobe's SDK if an app id is set; otherwise the local form is
 * exported. The package is imported by the starting function, which initializes it with the id
 * before it hands over the core.
 */
import { once, tellLater } from './sdk';
import { webAnalyticsSdk as local } from './webAnalyticsSdk.ts';

const appId = process.env.EXPO_PUBLIC_WEB_ANALYTICS_APP_ID;

const tell = tellLater(
  'Adobe',
  once(async () => {
    const { MobileCore } = await import('@adobe/react-native-aepcore');
    await MobileCore.initializeWithAppId(appId ?? '');
    return MobileCore;
  }),
);

/** The service takes texts only. */
const asTexts = (data: Record<string, string | number>): Record<string, string> =>
  Object.fromEntries(Object.entries(data).map(([name, value]) => [name, `${value}`]));

/**
 * Has the type of the local form, so callers use either alike.
 */
const sdk: typeof local = {
  trackState: (name, data) => tell((core) => core.trackState(name, asTexts(data))),
  trackAction: (name, data) => tell((core) => core.trackAction(name, asTexts(data))),
};

export const webAnalyticsSdk = appId ? sdk : local;
