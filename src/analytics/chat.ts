import { logError } from '@/base/errorLog';
import { parseJson } from '@/base/json';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { Preferences } from '@/config/preferences';
import { settings } from '@/config/settings';
import { type ChatUser, chatSdk } from '@/platform/chatSdk';
import { guarded } from './guarded';

const OPTIONS = {
  appId: settings.chatAppId,
  appKey: settings.chatAppKey,
  domain: settings.chatHost || `${settings.mobileSiteDomain}/info/contact-us`,
  teamMemberInfoVisible: true,
  cameraCaptureEnabled: true,
  gallerySelectionEnabled: true,
  responseExpectationEnabled: true,
  showNotificationBanner: true,
  notificationSoundEnabled: true,
  themeName: 'CustomTheme.plist',
};

const chatUser = ({ firstName, lastName, emailAddress, phoneNum, countryCode }: LooseRecord): ChatUser => {
  const phone = asText(phoneNum);
  return {
    firstName: asText(firstName),
    lastName: asText(lastName),
    email: asText(emailAddress),
    ...(phone && { phoneCountryCode: asText(countryCode) || '+91', phone }),
  };
};

const logFailure = (error: unknown): void => logError('login', error);

/** Given the account as the server sends it after a login. */
const login = guarded('login', (account: unknown) => {
  const details = asRecord(account);
  chatSdk.setUser(chatUser(details), logFailure);
  chatSdk.identifyUser(asText(details.customerId), logFailure);
});

/** The service forgets nobody by itself; a shopper whom it does not know may have logged in before it was there. */
const isLogin = guarded('isLogin', async () => {
  const { externalId } = await chatSdk.getUser();
  if (externalId) return;
  const { IS_LOGIN, USER_DATA } = Preferences;
  const stored = new Map(await Preferences.getMultipleItems([IS_LOGIN, USER_DATA]));
  if (stored.get(IS_LOGIN) === 'true') login(parseJson(stored.get(USER_DATA), 'getUser'));
});

/** The chat with customer care. No operation throws, and none is waited for. */
export const FreshChat = {
  appOpen: guarded('appOpen', () => {
    chatSdk.start(OPTIONS);
    isLogin();
  }),
  isLogin,
  login,
  open: guarded('open', () => chatSdk.showConversations()),
  logout: guarded('logout', () => chatSdk.resetUser()),
};
