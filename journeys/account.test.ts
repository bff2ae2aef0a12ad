import { startVisit, type Visit } from './visit';

let visit: Visit;
beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

test('a shopper logs out, and the next person at the phone finds a guest’s app', async () => {
  const page = await visit.openApp({ as: 'asha' });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const account = page.getByRole('tab', { name: 'Account' });
  const stored = () => page.evaluate(() => JSON.stringify(localStorage));

  await account.click();
  await page.getByRole('heading', { name: 'Asha Rao' }).waitFor();
  await button('Store Cash New ₹350').waitFor();
  expect(await stored()).toContain('Asha');

  await button('Log Out').click();
  await button('Cancel').click();
  await button('Log Out').click();
  await button('Yes, Log Out').click();
  await page.getByRole('heading', { name: 'Gift Finder' }).waitFor();
  expect(await stored()).not.toMatch(/Asha|Rao|"(user_|email|phone_|is_login)/);

  await account.click();
  await button('Sign Up / Login').waitFor();
  expect(await page.getByText(/Asha|₹350|Log Out/).count()).toBe(0);

  await button('Sign Up / Login').click();
  await button('Continue with Google').click();
  await page.getByRole('button', { name: 'Meera Iyer' }).click();
  await page.getByRole('heading', { name: 'Meera Iyer' }).waitFor();
  expect(await button('Sign Up / Login').count()).toBe(0);
});
