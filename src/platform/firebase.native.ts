import { FirebaseHelper as local } from './firebase.ts';
import { tellLater } from './sdk';

const tell = tellLater('Firebase', () => import('@react-native-firebase/analytics'));

/** The service refuses longer values. */
const LONGEST_VALUE = 100;

/** It also refuses a number without its country, as India's shoppers give theirs. */
const withCountry = (phone: string): string => (phone.startsWith('+') ? phone : `+91${phone}`);

const sdk: typeof local = {
  /** It takes only letters, digits and "_" in a name, and makes a 0 or 1 of `success`, which is the status of an order. */
  logEvent: (name, { success, ...parameters }) =>
    tell(({ getAnalytics, logEvent }) =>
      logEvent(getAnalytics(), name.replace(/\W/g, '_') as 'custom', {
        ...parameters,
        ...(success !== undefined && { order_status: success }),
      }),
    ),
  setCurrentScreen: (name, screenClass) =>
    tell(({ getAnalytics, logEvent }) =>
      logEvent(getAnalytics(), 'screen_view', { screen_name: name, screen_class: screenClass }),
    ),
  log: (tag, message) =>
    sdk.logEvent('error_log', {
      tag: tag.slice(0, LONGEST_VALUE),
      message: message.slice(0, LONGEST_VALUE),
    }),
  /** It stays on the phone, and only iOS has it. */
  logOdcmData: (email, phone) =>
    tell(async (firebase) => {
      const analytics = firebase.getAnalytics();
      if (email) await firebase.initiateOnDeviceConversionMeasurementWithEmailAddress(analytics, email);
      if (phone)
        await firebase.initiateOnDeviceConversionMeasurementWithPhoneNumber(analytics, withCountry(phone));
    }),
};

export const FirebaseHelper =
  process.env.EXPO_PUBLIC_FIREBASE_FILE_ANDROID && process.env.EXPO_PUBLIC_FIREBASE_FILE_IOS ? sdk : local;
