import { requireOptionalNativeModule } from 'expo';
import { askPermission } from './askPermission';

export interface PickedContact {
  name: string;
  /** As it stands in the phone's contacts, with blanks and dashes; "" without one. */
  contactNumber: string;
}

interface Permission {
  granted: boolean;
  canAskAgain: boolean;
}

/** The part of the package `expo-contacts` that is used here. */
interface ContactsModule {
  getPermissionsAsync: () => Promise<Permission>;
  requestPermissionsAsync: () => Promise<Permission>;
  /** Nothing when the shopper closes the picker. */
  presentContactPickerAsync: () => Promise<
    { name?: string; phoneNumbers?: { number?: string }[] } | null | undefined
  >;
}

/** Missing in builds of the app that are made without the package. */
const contacts = requireOptionalNativeModule<ContactsModule>('ExpoContacts');

/** Lets the shopper take somebody from the phone's contacts. */
export const ContactPicker = {
  isAvailable: contacts !== null,

  /** Fails when the shopper chooses nobody, or may not. */
  selectContact: async (): Promise<PickedContact> => {
    if (!contacts) throw new Error('there is no contact picker');
    const isAllowed = await askPermission(
      'contacts',
      () => contacts.getPermissionsAsync(),
      () => contacts.requestPermissionsAsync(),
    );
    if (!isAllowed) throw new Error('Contacts permission denied');
    const contact = await contacts.presentContactPickerAsync();
    if (!contact) throw new Error('cancelled');
    return { name: contact.name ?? '', contactNumber: contact.phoneNumbers?.[0]?.number ?? '' };
  },
};
