import type { PickedContact } from './contactPicker';

/** A browser has no contacts: these stand in for them, written as people write them. */
const contacts: PickedContact[] = [
  { name: 'Maa ❤️', contactNumber: '+91 98450 12345' },
  { name: 'Rohan Mehta', contactNumber: '098200-98200' },
  { name: 'Siobhán O’Neill', contactNumber: '+44 7700 900123' },
  { name: 'Jürgen Müller', contactNumber: '+49 151 23456789' },
  { name: 'Emily Carter', contactNumber: '(212) 555-0147' },
];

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

export const ContactPicker = {
  isAvailable: true,

  selectContact: (): Promise<PickedContact> =>
    new Promise((resolve, reject) => {
      const dialog = document.createElement('dialog');
      dialog.setAttribute('aria-label', 'Contacts');
      dialog.style.cssText =
        'box-sizing:border-box;border:0;border-radius:16px;padding:24px 24px 12px;width:min(340px,90vw);' +
        'font:14px Inter-Regular, system-ui, sans-serif;color:#191A0B;box-shadow:0 12px 40px #00000033';
      const end = (contact?: PickedContact): void => {
        dialog.remove();
        if (contact) resolve(contact);
        else reject(new Error('cancelled'));
      };
      dialog.append(
        element('h2', 'margin:0 0 12px;font:600 18px Inter-SemiBold, system-ui', 'Contacts'),
        ...contacts.map((contact) =>
          button(
            'display:block;width:100%;min-height:56px;padding:8px 4px;text-align:left;border-top:1px solid #E3E3E3',
            () => end(contact),
            element('b', 'display:block;font-weight:600;line-height:1.4', contact.name),
            element('span', 'color:#666666', contact.contactNumber),
          ),
        ),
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
    }),
};
