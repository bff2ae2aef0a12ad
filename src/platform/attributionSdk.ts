import { journal } from './journal';

type Details = Record<string, unknown>;
type Failed = (error: unknown) => void;

export interface AttributionOptions {
  devKey: string;
  isDebug: boolean;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
  /** Seconds that iOS gives the shopper to allow tracking before the first report goes out. */
  timeToWaitForATTUserAuthorization: number;
  appId?: string;
}

/** What the service knows about the link that opened the app. */
export interface AttributionResult {
  /** "FOUND" when there is such a link. */
  status: string;
  /** The app was installed through the link, and this is its first start. */
  isDeferred: boolean;
  data: Details;
}

type Hear = (result: AttributionResult) => void;

const listeners = new Set<Hear>();
let linkPath: string[] = [];

/** The service that tells which campaign an install, a visit or a purchase goes back to. */
export const attributionSdk = {
  start: ({ devKey, ...options }: AttributionOptions, _failed: Failed): void =>
    journal.write('attribution', 'start', options),
  /** Where in the payload of a message its link stands. */
  addPushNotificationDeepLinkPath(path: string[], _failed: Failed): void {
    linkPath = path;
  },
  /** Gives back the way to end it. */
  onDeepLink(hear: Hear): () => void {
    listeners.add(hear);
    return () => listeners.delete(hear);
  },
  logEvent: (name: string, values: Details): void => journal.write('attribution', 'logEvent', name, values),
  setCustomerUserId: (id: string, _answer: () => void): void =>
    journal.write('attribution', 'setCustomerUserId', id),
  /** Resolves the link of a message; the listeners hear of it. */
  sendPushNotificationData(payload: Details, _failed: Failed): void {
    journal.write('attribution', 'sendPushNotificationData', payload);
    const link = linkPath.reduce<unknown>((value, key) => (value as Details | undefined)?.[key], payload);
    if (link) attributionSdk.deliver({ status: 'FOUND', isDeferred: false, data: { af_dp: link } });
  },

  /** Brings a link as the service would: for tests, in the browser as `attributionSdk.deliver(...)`. */
  deliver(result: AttributionResult): void {
    for (const hear of [...listeners]) hear(result);
  },
};

if (typeof window !== 'undefined') Object.assign(window, { attributionSdk });
