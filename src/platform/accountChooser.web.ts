/*
 * Offers the local accounts in a browser dialog and hands the promise of `choose` straight to the
 * caller. `draw` makes the content of a row from one account: a round badge with the first letter
 * of the given name, then the full name above the email.
 */
import { choose, element } from './choiceDialog.web';
import { type LocalAccount, localAccounts } from './localAccounts';

const draw = ({ givenName, familyName, email }: LocalAccount): HTMLElement[] => [
  element(
    'span',
    'flex:none;width:36px;height:36px;border-radius:18px;background:#4C4D27;color:#FFFFFF;line-height:36px;' +
      'text-align:center;font-weight:600',
    givenName.charAt(0),
  ),
  element(
    'span',
    'color:#191A0B;line-height:1.4',
    element('b', 'font-weight:600', `${givenName} ${familyName}`),
    element('br', ''),
    element('span', 'color:#666666', email),
  ),
];

export const chooseAccount = (provider: string): Promise<LocalAccount> =>
  choose({
    title: `Sign in with ${provider}`,
    hint: 'Choose an account to continue to Velora',
    items: localAccounts,
    rowStyle: 'display:flex;align-items:center;gap:12px;min-height:64px;padding:8px 4px',
    draw,
  });
