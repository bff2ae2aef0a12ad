import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});

afterAll(() => visit.close());

test('the app opens on its tabs; each leads somewhere and back returns', async () => {
  const page = await visit.openApp();
  const tab = (name: string) => page.getByRole('tab', { name });
  const heading = (name: string) => page.getByRole('heading', { name });

  await heading('Gift Finder').waitFor();
  expect(await page.getByRole('tablist').last().getByRole('tab').allInnerTexts()).toEqual([
    'Home',
    'Same Day',
    'All Gifts',
    'Abroad',
    'Account',
  ]);

  await tab('All Gifts').click();
  await heading('All Gifts').waitFor();

  await tab('Same Day').click();
  await heading('Same Day Delivery Gifts').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await heading('All Gifts').waitFor();
});

test('the browser’s back button closes the sheet, the page and the tab; a reload keeps the tab', async () => {
  const page = await visit.openApp();
  const tab = (name: string) => page.getByRole('tab', { name });
  const country = page.getByRole('dialog', { name: 'All Countries' });
  const gifts = page.getByRole('heading', { name: 'All Gifts' });

  await tab('Abroad').click();
  await country.waitFor();
  await page.goBack();
  await country.waitFor({ state: 'hidden' });

  await tab('All Gifts').click();
  await page.getByRole('button', { name: 'Same Day Delivery' }).click();
  await page.getByRole('button', { name: 'Sort' }).click();
  await page.getByRole('radio', { name: 'Popularity' }).waitFor();
  await page.goBack();
  await page.getByRole('radio', { name: 'Popularity' }).waitFor({ state: 'hidden' });
  await page.goBack();
  await gifts.waitFor();

  await page.reload();
  await gifts.waitFor();
  await page.goBack();
  await page.getByRole('heading', { name: 'Gift Finder' }).waitFor();
});
