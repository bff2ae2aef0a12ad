/*
 * Hands attribution calls to AppsFlyer where a key is set for the system, and otherwise exports
 * the local form. Calls go through `tell`, which passes the package to a callback, so a caller
 * can't take the work as done when a method returns.
 */
import { type AttributionOptions, attributionSdk as local } from './attributionSdk.ts';
import { tellLater } from './sdk';
import { perSystem } from './system';

type Details = Record<string, unknown>;
type Ended = (result?: unknown) => void;

/** The part of `react-native-appsflyer` that is used here. Its own types stand in sources that our compiler refuses. */
interface AppsFlyer {
  initSdk: (options: AttributionOptions, started: Ended, failed: Ended) => void;
  addPushNotificationDeepLinkPath: (path: string[], added: Ended, failed: Ended) => void;
  onDeepLink: (
    hear: (link: { deepLinkStatus: string; isDeferred: boolean; data: Details }) => void,
  ) => () => void;
  logEvent: (name: string, values: Details) => Promise<string>;
  setCustomerUserId: (id: string, answer: Ended) => void;
  sendPushNotificationData: (payload: Details, failed: Ended) => void;
}

/**
 * The cast goes unchecked: the compiler won't notice when the interface above and the package
 * differ.
 */
const tell = tellLater('AppsFlyer', async () => require('react-native-appsflyer').default as AppsFlyer);
const nothing = (): void => undefined;

/**
 * `deliver` comes over from the local form as it is. It reaches the local listeners, not those
 * that `onDeepLink` registers with the package.
 */
const sdk: typeof local = {
  ...local,
  start: (options, failed) => tell((appsFlyer) => appsFlyer.initSdk(options, nothing, failed)),
  addPushNotificationDeepLinkPath: (path, failed) =>
    tell((appsFlyer) => appsFlyer.addPushNotificationDeepLinkPath(path, nothing, failed)),
  onDeepLink(hear) {
    let end = nothing;
    // The caller may end this before the package is there. The flag then keeps the listener from
    // being registered at all; later, `end` is the package's own way to remove it.
    let isOver = false;
    tell((appsFlyer) => {
      if (isOver) return;
      end = appsFlyer.onDeepLink(({ deepLinkStatus, isDeferred, data }) =>
        hear({ status: deepLinkStatus, isDeferred, data }),
      );
    });
    return () => {
      isOver = true;
      end();
    };
  },
  logEvent: (name, values) => tell((appsFlyer) => appsFlyer.logEvent(name, values)),
  setCustomerUserId: (id, answer) => tell((appsFlyer) => appsFlyer.setCustomerUserId(id, answer)),
  sendPushNotificationData: (payload, failed) =>
    tell((appsFlyer) => appsFlyer.sendPushNotificationData(payload, failed)),
};

const devKey = perSystem({
  android: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY_ANDROID,
  ios: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY_IOS,
});

/**
 * The key only decides between the two forms here. The package gets its key from the options of
 * `start`.
 */
export const attributionSdk = devKey ? sdk : local;
