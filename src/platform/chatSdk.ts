/*
 * Plays the chat service from two values in memory: who is identified and which page to open.
 * `start` has to come before `showConversations`, because it sets that page. Calls that change or
 * show something are written to the journal.
 */
import { journal } from './journal';
import { openOutside } from './links';

type Failed = (error: unknown) => void;

interface ChatOptions {
  appId: string;
  appKey: string;
  domain: string;
  teamMemberInfoVisible: boolean;
  cameraCaptureEnabled: boolean;
  gallerySelectionEnabled: boolean;
  responseExpectationEnabled: boolean;
  showNotificationBanner: boolean;
  notificationSoundEnabled: boolean;
  themeName: string;
}

export interface ChatUser {
  firstName: string;
  lastName: string;
  email: string;
  phoneCountryCode?: string;
  phone?: string;
}

/**
 * `identifyUser` puts a new object in `user` instead of changing this one, so `resetUser` can come
 * back to it.
 */
const NOBODY = { externalId: '' };
let user = NOBODY;
let page = '';

/** The service in which shoppers write with customer care. Its local form shows a page with the ways to reach them. */
export const chatSdk = {
  // The id and the key are taken out first, so the journal gets only the remaining options.
  start({ appId, appKey, ...options }: ChatOptions): void {
    page = options.domain;
    journal.write('chat', 'start', options);
  },
  getUser: async (): Promise<{ externalId: string }> => user,
  // The details go to the journal alone; what `getUser` answers changes only with `identifyUser`
  // and `resetUser`.
  setUser: (details: ChatUser, _failed: Failed): void => journal.write('chat', 'setUser', details),
  identifyUser(externalId: string, _failed: Failed): void {
    user = { externalId };
    journal.write('chat', 'identifyUser', externalId);
  },
  showConversations(): Promise<void> {
    journal.write('chat', 'showConversations');
    return openOutside(page);
  },
  resetUser(): void {
    user = NOBODY;
    journal.write('chat', 'resetUser');
  },
};
