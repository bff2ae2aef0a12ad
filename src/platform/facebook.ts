import { chooseAccount } from './accountChooser';
import { journal } from './journal';
import type { LocalAccount } from './localAccounts';

export interface FacebookProfile {
  id?: string;
  email?: string;
  first_name?: string;
  last_name?: string;
}

let account: LocalAccount | undefined;

export const facebook = {
  /** Whether a login brings a token with which the profile can be read. */
  canLogIn: async (): Promise<boolean> => true,

  /** Asks anew for the account, and gives its access token; nothing when the shopper chooses none. */
  async logIn(permissions: string[]): Promise<string | undefined> {
    journal.write('facebook', 'logIn', permissions);
    account = await chooseAccount('Facebook').catch(() => undefined);
    return account && `proof-${account.id}`;
  },

  /** The profile of whom the access token belongs to. */
  async readProfile(_accessToken: string): Promise<FacebookProfile> {
    return {
      id: account?.id,
      email: account?.email,
      first_name: account?.givenName,
      last_name: account?.familyName,
    };
  },

  logEvent: (name: string): void => journal.write('facebook', 'logEvent', name),
};
