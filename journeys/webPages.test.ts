/*
 * Follows links through the app's frame for pages of the shop's site: to another such page, out to
 * a foreign site, to a screen of the app and home after a failed load. `linkTo` needs the visit's
 * origin, so it works only once `beforeAll` is done.
 */
import type { Page } from 'playwright-core';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});

afterAll(() => visit.close());

const linkTo = (path: string): string => `/?link=${encodeURIComponent(`${visit.shop.origin}${path}`)}`;
/**
 * Looked up at each use, so it follows whichever frame is visible after a step.
 */
const shownPage = (app: Page) => app.frameLocator('iframe:visible');

test('links of a page of the site open the app’s screens, others leave the app', async () => {
  const app = await visit.openApp(linkTo('/info/links'));
  const page = shownPage(app);
  const tap = (name: string) => page.getByRole('link', { name, exact: true }).click();

  await tap('An information page');
  await page.getByRole('heading', { name: 'Questions And Answers' }).waitFor();
  await app.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('heading', { name: 'All Kinds Of Links' }).waitFor();
  await app.waitForFunction(() => document.title === 'All Kinds Of Links | Velora');

  await app.context().route('https://www.example.org/', (route) => route.fulfill({ body: 'elsewhere' }));
  // The wait starts before the tap, or the new page could open unnoticed. The route above answers
  // for the site, so no network is needed.
  const [other] = await Promise.all([app.context().waitForEvent('page'), tap('Another web site')]);
  expect(other.url()).toBe('https://www.example.org/');

  await tap('A category');
  await app.getByRole('heading', { name: /GiftListScreen|Cakes/ }).waitFor();
});

test('a page that does not arrive can be asked for again; its way to the front page leads home', async () => {
  const app = await visit.openApp();
  let isDown = true;
  // `isDown` is read at each request, so clearing it later lets the retry through.
  await app.route('**/site/blog-of-old', (route) => (isDown ? route.abort() : route.continue()));
  await app.goto(`${visit.shop.origin}${linkTo('/blog-of-old')}`);
  const retry = app.getByRole('button', { name: 'Try Again' });
  await retry.waitFor();
  isDown = false;
  await retry.click();
  await shownPage(app).getByRole('link', { name: 'To the front page' }).click();
  await app.getByRole('tab', { name: 'Home' }).waitFor();
});
