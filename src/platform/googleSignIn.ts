import { journal } from './journal';

export interface GoogleAccount {
  id: string;
  email: string;
  givenName: string;
  familyName: string;
  serverAuthCode: string;
}

/** The Google account of the device's owner. */
export const googleSignIn = {
  /** Lets the shopper choose an account; nothing when they do not. The local form has no account to choose yet. */
  async choose(): Promise<GoogleAccount | undefined> {
    journal.write('googleSignIn', 'choose');
    return undefined;
  },
};
