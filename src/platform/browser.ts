import { Linking } from 'react-native';

/** Opens a link in the app that it is for; a web page in the browser. */
export const openByLink = async (link: string): Promise<void> => {
  await Linking.openURL(link);
};
