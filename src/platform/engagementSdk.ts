import { device } from './device';
import { journal } from './journal';

type Details = Record<string, unknown>;
type Answer<Value> = (error: unknown, value?: Value) => void;

/** What the service sends to the app: a tapped push, a tapped button of a message in the app, banners for the home page. */
export type EngagementMessage =
  | 'CleverTapPushNotificationClicked'
  | 'CleverTapInAppNotificationButtonTapped'
  | 'CleverTapDisplayUnitsLoaded';

interface Listener {
  name: EngagementMessage;
  hear: (payload: Details) => void;
}

const listeners = new Set<Listener>();
let variables: Details = {};

/** The engagement service: it records events and shopper profiles, and sends messages and settings. */
export const engagementSdk = {
  /** The service's id of this installation. */
  getCleverTapID: (answer: Answer<string>): void => {
    device.uniqueId().then((id) => answer(null, id), answer);
  },
  /** Takes date values as they are. */
  recordEvent: (name: string, properties: Details): void =>
    journal.write('engagement', 'recordEvent', name, properties),
  onUserLogin: (profile: Details): void => journal.write('engagement', 'onUserLogin', profile),
  profileSet: (profile: Details): void => journal.write('engagement', 'profileSet', profile),

  /** Lets the service note which kind of network the device is on. */
  reportNetwork: (): void => journal.write('engagement', 'reportNetwork'),
  registerForPush: (): void => journal.write('engagement', 'registerForPush'),
  createNotificationChannel: (
    id: string,
    name: string,
    description: string,
    importance: number,
    showBadge: boolean,
  ): void =>
    journal.write('engagement', 'createNotificationChannel', id, name, description, importance, showBadge),

  defineVariables(defaults: Details): void {
    variables = defaults;
  },
  fetchVariables: (answer: Answer<boolean>): void => answer(null, true),
  getVariables: (answer: Answer<Details>): void => answer(null, variables),

  /** Gives back the way to end it. */
  addListener(name: EngagementMessage, hear: Listener['hear']): () => void {
    const listener = { name, hear };
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  /** Without a name it ends all listeners. */
  removeListener(name?: EngagementMessage): void {
    for (const listener of listeners) if (!name || listener.name === name) listeners.delete(listener);
  },

  /** Brings a message as the service would: for tests, in the browser as `engagementSdk.deliver(...)`. */
  deliver(name: EngagementMessage, payload: Details): void {
    for (const listener of [...listeners]) if (listener.name === name) listener.hear(payload);
  },
};

if (typeof window !== 'undefined') Object.assign(window, { engagementSdk });
