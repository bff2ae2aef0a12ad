/** The part of the package that is used here; it brings no types of its own. */
declare module 'react-native-freshchat-sdk' {
  interface User {
    firstName: string | null;
    lastName: string | null;
    email: string | null;
    phone: string | null;
    phoneCountryCode: string | null;
  }
  type Failed = (error: unknown) => void;

  /** Refuses fields that it does not know. */
  export const FreshchatConfig: new (appId: string, appKey: string) => object;
  export const FreshchatUser: new () => User;
  export const Freshchat: {
    init: (config: object) => void;
    getUser: (answer: (user: { externalId?: string | null }) => void) => void;
    setUser: (user: User, failed: Failed) => void;
    identifyUser: (externalId: string, restoreId: string | null, failed: Failed) => void;
    showConversations: () => void;
    resetUser: () => void;
  };
}
