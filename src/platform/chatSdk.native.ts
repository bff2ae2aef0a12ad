/*
 * Puts Freshchat behind the shape of the local chat; the chat's app id in the build picks between
 * them. Most calls go through `tell`, while `getUser` and `showConversations` await the package
 * themselves, so their promises fail if it can't be loaded.
 */
import { chatSdk as local } from './chatSdk.ts';
import { tellLater } from './sdk';

const load = () => import('react-native-freshchat-sdk');
const tell = tellLater('Freshchat', load);

const sdk: typeof local = {
  // The options are copied over the new config, and `themeName` comes last so that null replaces
  // the name they bring.
  start: ({ appId, appKey, ...options }) =>
    tell(({ Freshchat, FreshchatConfig }) =>
      // The iOS project has no file for a theme, so it must not name one.
      Freshchat.init(Object.assign(new FreshchatConfig(appId, appKey), options, { themeName: null })),
    ),
  async getUser() {
    const { Freshchat } = await load();
    return new Promise((resolve) => {
      Freshchat.getUser(({ externalId }) => resolve({ externalId: externalId ?? '' }));
    });
  },
  setUser: (details, failed) =>
    tell(({ Freshchat, FreshchatUser }) =>
      Freshchat.setUser(Object.assign(new FreshchatUser(), details), failed),
    ),
  identifyUser: (externalId, failed) =>
    tell(({ Freshchat }) => Freshchat.identifyUser(externalId, null, failed)),
  async showConversations() {
    (await load()).Freshchat.showConversations();
  },
  resetUser: () => tell(({ Freshchat }) => Freshchat.resetUser()),
};

export const chatSdk = process.env.EXPO_PUBLIC_CHAT_APP_ID ? sdk : local;
