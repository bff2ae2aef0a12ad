/*
 * Chooses between the New Relic agent, when there is a token, and the local form, which writes to
 * the journal. Calls to the agent go through `tell`, which gets a loader for the package. `start`
 * has to come before `requestSent`, which takes from the options whether a request is recorded and
 * what of its body.
 */
import { monitoring as local, type MonitoringOptions } from './monitoring.ts';
import { tellLater } from './sdk';
import { perSystem } from './system';

const tell = tellLater('New Relic', async () => (await import('newrelic-react-native-agent')).default);
let options: MonitoringOptions | undefined;

const sdk: typeof local = {
  start(token, given) {
    // Kept outside `tell`, so that a request sent right after the start already finds the options.
    options = given;
    tell((agent) =>
      agent.startAgent(token, {
        analyticsEventEnabled: given.analyticsEvents,
        crashReportingEnabled: given.crashReporting,
        nativeCrashReportingEnabled: given.crashReporting,
        interactionTracingEnabled: given.interactionTracing,
        networkRequestEnabled: given.networkRequests,
        networkErrorRequestEnabled: given.networkErrors,
        // Nobody could take the secrets out of an answer before it leaves the phone.
        httpResponseBodyCaptureEnabled: false,
        webViewInstrumentation: given.webViews,
        loggingEnabled: given.logLevel !== 'off',
        logLevel: agent.LogLevel.INFO,
      }),
    );
  },
  setAppVersion: (version) => tell((agent) => agent.setJSAppVersion(version)),
  /** The agent sees requests by itself, but not their bodies. */
  requestSent(url, body) {
    const kept = options?.networkRequests && options.captureBody(url, body);
    if (kept)
      tell((agent) =>
        agent.recordBreadcrumb('request', new Map(Object.entries({ url: url.split('?', 1)[0], body: kept }))),
      );
  },
};

/**
 * Expo fills in such variables only where the whole name is written out, so they cannot be looked
 * up by a computed key.
 */
const token = perSystem({
  android: process.env.EXPO_PUBLIC_MONITORING_TOKEN_ANDROID,
  ios: process.env.EXPO_PUBLIC_MONITORING_TOKEN_IOS,
});

export const monitoring = token ? sdk : local;
