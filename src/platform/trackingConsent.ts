type TrackingConsent = 'authorized' | 'denied' | 'unavailable';

/** Only iOS has its shoppers asked whether an app may follow them to other apps and sites. */
export const trackingConsent = {
  status: async (): Promise<TrackingConsent> => 'authorized',
  ask: async (): Promise<TrackingConsent> => 'authorized',
};
