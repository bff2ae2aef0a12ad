import { device } from './device';
import { journal } from './journal';

interface UpdateOffer {
  /** Above 1 when the store has a newer build, or the phone is installing one already. */
  updateAvailability: number;
  versionCode: string;
  /** The store may bring the update before the shopper goes on. */
  isImmediateUpdateAllowed: boolean;
}

const NOTHING_NEWER = 1;
let offer: UpdateOffer = {
  updateAvailability: NOTHING_NEWER,
  versionCode: device.buildNumber,
  isImmediateUpdateAllowed: false,
};

/** Android's service that updates an app from within. */
export const InAppUpdates = {
  checkNeedsUpdate: async (): Promise<UpdateOffer> => offer,
  /** Covers the app with an immediate update. Of the other kind, the app would start anew as soon as it is loaded. */
  startUpdate: async (): Promise<void> => journal.write('inAppUpdates', 'startUpdate'),

  /** Puts a build into the store: for tests, in the browser as `InAppUpdates.offer(...)`. */
  offer(given: UpdateOffer): void {
    offer = given;
  },
};

if (typeof window !== 'undefined') Object.assign(window, { InAppUpdates });

/** The version that Apple's store holds under an app's number; "" when it has no such app. */
export const getStoreVersion = async (appId: string): Promise<string> => {
  const response = await fetch(`https://itunes.apple.com/lookup?id=${encodeURIComponent(appId)}`);
  const { results } = (await response.json()) as { results?: { version?: string }[] };
  return results?.[0]?.version ?? '';
};
