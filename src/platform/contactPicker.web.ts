/*
 * Lets a browser user pick one of a few fixed contacts, so the contact flow works where no address
 * book can be read. `draw` turns a contact into the two elements of its row, and `choose` shows
 * the rows and settles the promise.
 */
import { choose, element } from './choiceDialog.web';
import type { PickedContact } from './contactPicker';

/** A browser has no contacts: these stand in for them, written as people write them. */
const contacts: PickedContact[] = [
  { name: 'Maa ❤️', contactNumber: '+91 98450 12345' },
  { name: 'Rohan Mehta', contactNumber: '098200-98200' },
  { name: 'Siobhán O’Neill', contactNumber: '+44 7700 900123' },
  { name: 'Jürgen Müller', contactNumber: '+49 151 23456789' },
  { name: 'Emily Carter', contactNumber: '(212) 555-0147' },
];

const draw = ({ name, contactNumber }: PickedContact): HTMLElement[] => [
  element('b', 'display:block;font-weight:600;line-height:1.4', name),
  element('span', 'color:#666666', contactNumber),
];

export const ContactPicker = {
  isAvailable: true,
  // The promise is the one `choose` returns, so that dialog alone decides what closing it without
  // a choice gives.
  selectContact: (): Promise<PickedContact> =>
    choose({
      title: 'Contacts',
      items: contacts,
      rowStyle: 'display:block;min-height:56px;padding:8px 4px',
      draw,
    }),
};
