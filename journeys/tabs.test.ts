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
