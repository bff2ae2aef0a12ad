import { type LocalAccount, localAccounts } from './localAccounts';

const element = (tag: string, style: string, ...content: (Node | string)[]): HTMLElement => {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.append(...content);
  return made;
};

const button = (style: string, onPress: () => void, ...content: (Node | string)[]): HTMLElement => {
  const made = element('button', `border:0;background:none;font:inherit;cursor:pointer;${style}`, ...content);
  made.onclick = onPress;
  return made;
};

const accountRow = ({ givenName, familyName, email }: LocalAccount, onPress: () => void): HTMLElement =>
  button(
    'display:flex;align-items:center;gap:12px;width:100%;min-height:64px;padding:8px 4px;text-align:left;' +
      'border-top:1px solid #E3E3E3',
    onPress,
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
  );

export const chooseAccount = (provider: string): Promise<LocalAccount> =>
  new Promise((resolve, reject) => {
    const dialog = document.createElement('dialog');
    dialog.setAttribute('aria-label', `Sign in with ${provider}`);
    dialog.style.cssText =
      'box-sizing:border-box;border:0;border-radius:16px;padding:24px 24px 12px;width:min(340px,90vw);' +
      'font:14px Inter-Regular, system-ui, sans-serif;color:#191A0B;box-shadow:0 12px 40px #00000033';
    const end = (account?: LocalAccount): void => {
      dialog.remove();
      if (account) resolve(account);
      else reject(new Error('cancelled'));
    };
    dialog.append(
      element('h2', 'margin:0 0 4px;font:600 18px Inter-SemiBold, system-ui', `Sign in with ${provider}`),
      element('p', 'margin:0 0 16px;color:#444444', 'Choose an account to continue to Velora'),
      ...localAccounts.map((account) => accountRow(account, () => end(account))),
      button(
        'display:block;min-height:44px;margin-left:auto;padding:0 12px;color:#4C4D27;font-weight:600',
        () => end(),
        'Cancel',
      ),
    );
    // Escape
    dialog.addEventListener('close', () => dialog.isConnected && end());
    dialog.addEventListener('keyup', (event) => event.stopPropagation());
    document.body.append(dialog);
    dialog.showModal();
  });
