import { payInUpiApp as payLocally } from './upiApps.ts';

/**
 * Ends when the shopper is back from the other app, however it went there; fails when no app takes the link. Where
 * several do, Android asks once more: the launcher cannot hand a link to an app by its package alone.
 */
const payInApp: typeof payLocally = async (link) => {
  const { startActivityAsync } = await import('expo-intent-launcher');
  await startActivityAsync('android.intent.action.VIEW', { data: link });
  return true;
};

/** Razorpay finds the apps on the phone; its local form names some that are not there. */
export const payInUpiApp = process.env.EXPO_PUBLIC_RAZORPAY_KEY ? payInApp : payLocally;
