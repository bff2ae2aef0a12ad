import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { type Shop, startShop } from '../shop/server';

/** The window of a common phone. */
export const PHONE = { width: 390, height: 844 };

const webBuild = join(__dirname, '..', 'dist', 'web');

export interface Visit {
  shop: Shop;
  /** A fresh phone: a page of its own, on which nothing is stored. */
  openApp(path?: string): Promise<Page>;
  close(): Promise<void>;
}

/** A running shop with the app's web build and a browser to walk through it. */
export const startVisit = async (): Promise<Visit> => {
  const shop = await startShop({ webBuild });
  const browser: Browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [
      '--disable-quic',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
    ],
  });
  return {
    shop,
    async openApp(path = '/') {
      const context = await browser.newContext({ viewport: PHONE, deviceScaleFactor: 2, hasTouch: true });
      const page = await context.newPage();
      await page.goto(`${shop.origin}${path}`);
      return page;
    },
    async close() {
      await browser.close();
      await shop.close();
    },
  };
};
