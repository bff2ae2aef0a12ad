import { FirebaseHelper } from '@/platform/firebase';
import { getString } from './getString';
import { maskSecrets } from './masking';
import type { LooseRecord } from './records';

const lineOf = (error: unknown): string => {
  if (error === undefined || error === null) return '';
  const masked = maskSecrets(error);
  return error instanceof Error ? `${masked}` : (getString(masked) ?? '');
};

/** The app's one error log. Never throws, whatever it is given, and writes no secret. */
export const logError = (tag: string, error?: unknown): void => {
  try {
    FirebaseHelper.log(`${maskSecrets(tag) ?? ''}`, lineOf(error));
  } catch {
    // Nobody is left to tell.
  }
};

/** Reports a server error as an analytics event, masked like the error log. */
export const trackServerError = (name: string, details: LooseRecord): void => {
  const masked = maskSecrets(details);
  FirebaseHelper.logEvent(name, typeof masked === 'object' && masked !== null ? { ...masked } : {});
};
