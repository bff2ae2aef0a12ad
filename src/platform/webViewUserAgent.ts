import Constants from 'expo-constants';

/** By what name the pages that the app shows ask their servers. */
export const webViewUserAgent = async (): Promise<string> =>
  (await Constants.getWebViewUserAgentAsync()) ?? '';
