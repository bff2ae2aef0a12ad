/*
 * Plays a shopper's ways through the account pages in a browser: logging out, changing a profile
 * and reminders, logging in halfway, and deleting the account. One visit is started before the
 * tests and closed after them, so they share its shop. A test opens the app for itself, as a known
 * shopper or as a guest, and presses what a reader of the page would find by name. Some checks
 * look past the page, into the browser's storage or the shop's own records.
 */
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
  // Turns the whole storage into one text, so that a single pattern searches the keys as well as
  // the values.
  const stored = () => page.evaluate(() => JSON.stringify(localStorage));

  await account.click();
  await page.getByRole('heading', { name: 'Asha Rao' }).waitFor();
  await button('Store Cash New ₹350').waitFor();
  // Shows that the name is stored while logged in; without this, its absence after the logout
  // would prove nothing.
  expect(await stored()).toContain('Asha');

  await button('Log Out').click();
  // The second "Log Out" can only be pressed if "Cancel" has left the login as it was.
  await button('Cancel').click();
  await button('Log Out').click();
  await button('Yes, Log Out').click();
  await page.getByRole('heading', { name: 'Gift Finder' }).waitFor();
  expect(await stored()).not.toMatch(/Asha|Rao|"(user_|email|phone_|is_login)/);

  await account.click();
  await button('Sign Up / Login').waitFor();
  // `count()` does not wait, so the login button has to be there first; otherwise this could count
  // on a page that is not drawn yet.
  expect(await page.getByText(/Asha|₹350|Log Out/).count()).toBe(0);

  await button('Sign Up / Login').click();
  await button('Continue with Google').click();
  await page.getByRole('button', { name: 'Meera Iyer' }).click();
  await page.getByRole('heading', { name: 'Meera Iyer' }).waitFor();
  expect(await button('Sign Up / Login').count()).toBe(0);
});

test('a profile and a reminder are changed, and keep their days west of Greenwich', async () => {
  // Los Angeles lies behind UTC, so a day taken for midnight UTC would show as the one before:
  // 1990-08-05 would become 4 August.
  const page = await visit.openApp({ as: 'asha', timeZone: 'America/Los_Angeles' });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const choose = (name: string) => page.getByRole('radio', { name, exact: true }).click();

  await page.getByRole('tab', { name: 'Account' }).click();
  await button('Personal Information').click();
  // The button's name joins its label and its value, so waiting for the name checks the date as
  // well.
  await button('Date of Birth, 1990-08-05').waitFor();
  await page.getByLabel('Name', { exact: true }).fill('Asha Menon');
  await page.getByLabel('Mobile Number').fill('9123456780');
  await button('Date of Anniversary, DD/MM/YYYY').click();
  // Day, month and year are radios of their own. The last day of a year shows a slip in either
  // direction: one day on would be 2016.
  for (const part of ['31', 'Dec', '2015']) await choose(part);
  await button('Done').click();
  await button('Send OTP For Verification').click();
  await page.getByLabel('One-time code').fill('1234');
  await button('Save & Continue').click();
  await page.getByRole('heading', { name: 'Asha Menon' }).waitFor();
  await page.getByText('9123456780').waitFor();
  await button('Personal Information').click();
  await button('Date of Birth, 1990-08-05').waitFor();
  await button('Date of Anniversary, 2015-12-31').waitFor();
  await button('Back').click();

  await button('Reminders').click();
  await button('Edit or remove the reminder for Kamala Rao').click();
  await button('Edit').click();
  // The date is only looked at, not changed, and has to reach the shop again as 5 March when the
  // other fields are saved.
  await button('Date, 5 Mar').waitFor();
  await page.getByLabel("Gift Receiver's Name").fill('Amma');
  await button('Occasion, Birthday').click();
  await choose('Thank You');
  await button('Save').click();
  // The list writes the name in capitals, while the button's name below keeps "Amma" as typed. An
  // exact text minds the difference.
  await page.getByText('AMMA', { exact: true }).waitFor();
  // Looks into the shop's own record, since the page could show a change that was never saved.
  expect(visit.shop.visitors.people.findByFirstName('asha')?.reminders[0]).toMatchObject({
    occasion: 'Thank You',
    day: '2026-03-05',
  });

  await button('Edit or remove the reminder for Amma').click();
  await button('Remove').click();
  await page.getByText('AMMA', { exact: true }).waitFor({ state: 'detached' });
  // The "Thank You" reminder is gone by now, so the first link left has to search for "Birthday".
  await page.getByRole('link', { name: 'Send Gifts' }).first().click();
  await page.getByText('Search results for Birthday').waitFor();
});

// The reminders are opened directly, without a login. Nothing leads back to them after it: the
// form's first field has to be there by itself.
test('a guest logs in on the way to the reminders, and saves the first one', async () => {
  const page = await visit.openApp({ screen: ['MyReminder'] });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('Sign Up / Login').click();
  await button('Continue with Google').click();
  await page.getByRole('button', { name: 'Meera Iyer' }).click();

  await page.getByLabel("Gift Receiver's Name").fill('Appa');
  await button('Relation').click();
  await page.getByRole('radio', { name: 'Father' }).click();
  await button('Occasion').click();
  await page.getByRole('radio', { name: 'Birthday' }).click();
  await button('Date (DD-MM)').click();
  // The spaces around 15 pick the day, and not the same digits inside a longer number.
  await page.getByRole('radio', { name: / 15 / }).click();
  await button('Save').click();
  await page.getByText('APPA', { exact: true }).waitFor();
});

test('a shopper reads where the store credit went, and deletes the account', async () => {
  const page = await visit.openApp({ as: 'asha' });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await page.getByRole('tab', { name: 'Account' }).click();
  await button('Store Cash New ₹350').click();
  await page.getByText('Refund for a late delivery').waitFor();
  // The text stands in an iframe, which a search on the page itself does not enter.
  await page.frameLocator('iframe').getByText('Store Cash is money').waitFor();
  await button('Terms & Conditions').click();
  // The page below may still hold its own iframe, so the last one is taken. Two steps back then
  // leave the terms and the store cash.
  await page.frameLocator('iframe').last().getByText('It cannot be given').waitFor();
  await button('Back').click();
  await button('Back').click();

  await button('Delete VLR Account').click();
  await page.getByRole('checkbox', { name: 'I have another account' }).click();
  await button('DELETE ACCOUNT').click();
  await page.getByText('Account deletion initiated').waitFor();
  await page.getByRole('heading', { name: 'Gift Finder' }).waitFor();
  await page.getByRole('tab', { name: 'Account' }).click();
  // The account page has to offer the login again, as it does to a guest.
  await button('Sign Up / Login').waitFor();
});
