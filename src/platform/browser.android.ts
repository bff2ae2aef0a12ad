import { requireOptionalNativeModule } from 'expo';
import { openByLink as openByAnyApp } from './browser.ts';

/** The part of the package `expo-web-browser` that is used here. */
interface BrowserModule {
  getCustomTabsSupportingBrowsersAsync: () => Promise<{ preferredBrowserPackage?: string | null }>;
  openBrowserAsync: (page: string, options: { browserPackage: string }) => Promise<unknown>;
}

/** Missing in builds of the app that are made without the package. */
const browser = requireOptionalNativeModule<BrowserModule>('ExpoWebBrowser');

const ownHosts = (process.env.EXPO_PUBLIC_OWN_HOSTS ?? '').split(',');

const isOwnPage = (link: string): boolean =>
  /^https:/i.test(link) && ownHosts.includes(new URL(link).hostname);

const findBrowser = async (): Promise<string | null | undefined> =>
  (await browser?.getCustomTabsSupportingBrowsersAsync())?.preferredBrowserPackage;

/**
 * Links to the shop's own site open this app. So a page that belongs in the browser names the browser, or it would come
 * straight back.
 */
export const openByLink: typeof openByAnyApp = async (link) => {
  const browserPackage = isOwnPage(link) && (await findBrowser());
  await (browserPackage ? browser?.openBrowserAsync(link, { browserPackage }) : openByAnyApp(link));
};
