import type { Page } from 'playwright-core';
import { known } from '../shop/catalogue/known';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
  // Otherwise the list soon asks where the gifts go.
  const sheet = '/lantern/v1/global/static/app/location-lock-config/location-lock-config-platform-data';
  visit.shop.visitors.documentChanges[sheet] = { android: { isAutoPopupOn: false } };
});

afterAll(() => visit.close());

/** The pictures that can be seen, with their addresses. */
const picturesInSight = (page: Page): Promise<string[]> =>
  page.evaluate(() =>
    [...document.images]
      .filter((picture) => picture.checkVisibility({ visibilityProperty: true }) && picture.naturalWidth > 0)
      .map(({ src }) => src),
  );

test('a tap on a gift shows its picture, name and price before the shop has answered', async () => {
  const page = await visit.openApp({
    screen: ['GiftListScreen', { productCategoryId: 'cakes', catalogId: 'india' }],
  });
  const tile = page.getByRole('button').filter({ hasText: '₹' }).first();
  await tile.waitFor();
  const text = await tile.innerText();
  const [name = ''] = text.split('\n');
  const price = text
    .match(/₹[\d,]+/g)
    ?.at(-1)
    ?.replace(/\D/g, '');
  const picture = (await tile.locator('img').first().getAttribute('src')) ?? '';

  visit.shop.faults.add({ operation: 'getProductDetails', kind: 'late', ms: 2000 });
  await tile.click();
  await page.getByRole('heading', { name }).waitFor();
  await page
    .getByText(new RegExp(`₹\\s*${price}`))
    .filter({ visible: true })
    .waitFor();
  expect(await picturesInSight(page)).toContain(picture);
  expect(await page.getByRole('button', { name: 'Add To Cart' }).getAttribute('aria-busy')).toBe('true');

  const { y: before } = (await page.getByRole('heading', { name }).boundingBox()) ?? {};
  await page.getByText('Next: choose where it goes').waitFor();
  const { y: after } = (await page.getByRole('heading', { name }).boundingBox()) ?? {};
  expect(after).toBe(before);
});

test('a shared link opens the page cold, and back leads home', async () => {
  const page = await visit.openApp({ link: '/gift/cake-of-your-choice' });
  await page.getByRole('heading', { name: 'Cake Of Your Choice' }).waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});
void known;
