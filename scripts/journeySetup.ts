import type { Browser } from 'playwright-core';
import { lookAtPictures, lostPictures, settle } from '../journeys/visit';

// Each step of a journey gives up by itself and is named then; a limit for the whole would only hide which one it was.
jest.setTimeout(180_000);

/** All that a shopper came by could be seen, also on the last page. */
afterEach(async () => {
  const { openVisit } = globalThis as { openVisit?: { browser: Browser } };
  const pages = openVisit?.browser.contexts().flatMap((phone) => phone.pages()) ?? [];
  for (const page of pages) {
    await settle(page);
    await lookAtPictures(page, 'at the end');
  }
  expect(lostPictures.splice(0)).toEqual([]);
});
