import { Linking } from 'react-native';

/** Links that the system hands to the app. */
export const openingLinks = {
  /** One may follow soon after the start: of a message, or of a campaign. */
  mayComeLate: true,

  /** The one that started the app; nothing when it was started by itself. */
  first: (): Promise<string | null> => Linking.getInitialURL(),

  /** The start has come to where it leads. */
  followed: (): void => undefined,

  /** Hears of each later one. Gives back the way to end it. */
  onLater(hear: (link: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => hear(url));
    return () => subscription.remove();
  },
};
