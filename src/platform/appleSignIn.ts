/*
 * Answers a sign-in from the account that `chooseAccount` gives, without calling Apple. The type
 * of this object is also the shape that the iOS form has to keep.
 */
import { Platform } from 'react-native';
import { chooseAccount } from './accountChooser';
import { journal } from './journal';

interface AppleCredential {
  user: string;
  authorizationCode: string;
  /** Apple tells the name at the first sign-in only. */
  fullName?: { givenName?: string; familyName?: string };
}

export type AppleCredentialState = 'AUTHORIZED' | 'NOT_FOUND' | 'TRANSFERRED' | 'REVOKED';

export const appleSignIn = {
  isSupported: Platform.OS === 'ios',

  /** Fails when the shopper cancels. */
  async ask(): Promise<AppleCredential> {
    journal.write('appleSignIn', 'ask');
    const { id, givenName, familyName } = await chooseAccount('Apple');
    // One account keeps one user: id "7" makes "apple.7" and the code "proof-apple.7".
    const user = `apple.${id}`;
    return { user, authorizationCode: `proof-${user}`, fullName: { givenName, familyName } };
  },

  // The user isn't looked at, so the other three states never come from here.
  stateOf: async (_user: string): Promise<AppleCredentialState> => 'AUTHORIZED',
};
