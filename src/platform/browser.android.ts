import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { openByLink as openByAnyApp } from './browser.ts';

const ownHosts = (process.env.EXPO_PUBLIC_OWN_HOSTS ?? '').split(',');

const isOwnPage = (link: string): boolean =>
  /^https:/i.test(link) && ownHosts.includes(new URL(link).hostname);

/**
 * Links to the shop's own site open this app. So a page that belongs in the browser names the browser, or it would come
 * straight back.
 */
export const openByLink: typeof openByAnyApp = async (link) => {
  const { preferredBrowserPackage: browserPackage } = isOwnPage(link)
    ? await getCustomTabsSupportingBrowsersAsync()
    : {};
  await (browserPackage ? openBrowserAsync(link, { browserPackage }) : openByAnyApp(link));
};
