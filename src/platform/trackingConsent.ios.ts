import {
  getTrackingPermissionsAsync,
  isAvailable,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type { trackingConsent as shared } from './trackingConsent';

const answerOf = async (answer: ReturnType<typeof getTrackingPermissionsAsync>) => {
  if (!isAvailable()) return 'unavailable';
  return (await answer).granted ? 'authorized' : 'denied';
};

export const trackingConsent: typeof shared = {
  status: () => answerOf(getTrackingPermissionsAsync()),
  /** The system shows its question once; later it gives the same answer again. */
  ask: () => answerOf(requestTrackingPermissionsAsync()),
};
