import { showAlert } from './alert';
import { type LocalAccount, localAccounts } from './localAccounts';

/** The window in which a sign-in provider lets the shopper choose an account; it fails when none is chosen. */
export const chooseAccount = (provider: string): Promise<LocalAccount> =>
  new Promise((resolve, reject) => {
    showAlert(`Sign in with ${provider}`, 'Choose an account', [
      ...localAccounts.map((account) => ({ text: account.givenName, onPress: () => resolve(account) })),
      { text: 'Cancel', onPress: () => reject(new Error('cancelled')) },
    ]);
  });
