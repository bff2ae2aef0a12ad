import { InAppReview as local } from './inAppReview.ts';
import { tellLater } from './sdk';

const tell = tellLater('review', () => import('expo-store-review'));

const sdk: typeof local = {
  show: () => tell((store) => store.requestReview()),
};

/** The store asks only in an app that came from it. */
export const InAppReview = process.env.EXPO_PUBLIC_ANDROID_STORE ? sdk : local;
