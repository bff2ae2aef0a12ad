import { type EngagementMessage, engagementSdk as local } from './engagementSdk.ts';
import { tellLater } from './sdk';

const load = () => import('clevertap-react-native');
const tell = tellLater('CleverTap', load);
/**
 * Names that already have their one listener at the service. Nothing is ever taken out, so a name
 * is registered there once at most.
 */
const heard = new Set<EngagementMessage>();

const sdk: typeof local = {
  ...local,
  /** Others wait for the answer, so a failure is one too. */
  getCleverTapID(answer) {
    // Goes round `tell` so that a failed load reaches `answer` as its error.
    load()
      .then((cleverTap) => cleverTap.getCleverTapID(answer))
      .catch(answer);
  },
  recordEvent: (name, properties) => tell((cleverTap) => cleverTap.recordEvent(name, properties)),
  onUserLogin: (profile) => tell((cleverTap) => cleverTap.onUserLogin(profile)),
  profileSet: (profile) => tell((cleverTap) => cleverTap.profileSet(profile)),
  reportNetwork: () => tell((cleverTap) => cleverTap.enableDeviceNetworkInfoReporting(true)),
  registerForPush: () => tell((cleverTap) => cleverTap.registerForPush()),
  createNotificationChannel: (...channel) =>
    tell((cleverTap) => cleverTap.createNotificationChannel(...channel)),
  defineVariables: (defaults) => tell((cleverTap) => cleverTap.defineVariables(defaults)),
  fetchVariables: (answer) =>
    tell((cleverTap) => cleverTap.fetchVariables((error, isFetched) => answer(error, Boolean(isFetched)))),
  getVariables: (answer) =>
    tell((cleverTap) =>
      cleverTap.getVariables((error, variables) => answer(error, variables as Record<string, unknown>)),
    ),
  /** The service can only end all listeners of a message at once: it has one, which passes on to ours. */
  addListener(name, hear) {
    const end = local.addListener(name, hear);
    // Two listeners for one name make two local entries but a single registration, which `deliver`
    // fans out to both.
    if (!heard.has(name)) {
      heard.add(name);
      tell((cleverTap) =>
        cleverTap.addListener(name, (payload: Record<string, unknown>) => local.deliver(name, payload)),
      );
    }
    // Ends the local listener only; the service's own stays and serves whoever listens next.
    return end;
  },
};

export const engagementSdk = process.env.EXPO_PUBLIC_ENGAGEMENT_ACCOUNT ? sdk : local;
