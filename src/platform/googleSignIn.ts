import { chooseAccount } from './accountChooser';
import { journal } from './journal';

export interface GoogleAccount {
  id: string;
  email: string;
  givenName: string;
  familyName: string;
  serverAuthCode: string;
}

/** The Google accounts on the device. */
export const googleSignIn = {
  /** Lets the shopper choose an account; fails when none is chosen. */
  async choose(): Promise<GoogleAccount> {
    journal.write('googleSignIn', 'choose');
    const account = await chooseAccount('Google');
    return { ...account, serverAuthCode: `proof-${account.id}` };
  },

  /** The next choice starts anew, and does not take the account chosen last. */
  async signOut(): Promise<void> {
    journal.write('googleSignIn', 'signOut');
  },
};
