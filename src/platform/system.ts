import { Platform } from 'react-native';

/** The phone system that the app counts as; in a browser it is the Android app everywhere. */
export const system: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';

/** This system's value of a setting that is kept per platform. */
export const perSystem = <Value>(values: { android: Value; ios: Value }): Value => values[system];
