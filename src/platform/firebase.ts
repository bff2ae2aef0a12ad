import { journal } from './journal';

/** The analytics service: named events, the current screen, the lines of the error log, conversion data. */
export const FirebaseHelper = {
  logEvent: (name: string, parameters: Record<string, unknown>): void =>
    journal.write('firebase', 'logEvent', name, parameters),
  setCurrentScreen: (name: string, screenClass: string): void =>
    journal.write('firebase', 'setCurrentScreen', name, screenClass),
  log: (tag: string, message: string): void => journal.write('firebase', 'log', tag, message),
  logOdcmData: (email: string, phone: string): void => journal.write('firebase', 'logOdcmData', email, phone),
};
