/*
 * Logs shoppers in by a code, by registering and by a Google account, against one shop that all
 * the tests share. An email address decides the way: a known one leads to the code, a new one to
 * the form for name and number. The first test starts from the Account tab and must end there; the
 * others open the login directly and end at home, where isHomeAs looks up the stored first name.
 */
import type { Page } from 'playwright-core';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});

afterAll(() => visit.close());

/** The login over a list of cakes. */
const openLogin = () => visit.openApp({ link: '/cakes', screen: ['LoginScreen'] });

/**
 * The exact name keeps Continue apart from Continue with Google, and last() picks the latest of
 * several buttons with that name.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

const enterEmail = async (page: Page, email: string) => {
  const field = page.getByLabel('Enter Email Address');
  await field.fill(email);
  await field.press('Enter');
};

/** Home again, and the app knows who this is. */
const isHomeAs = async (page: Page, firstName: string) => {
  await page.getByRole('heading', { name: 'Gift Finder' }).waitFor();
  // The heading alone would also show for a guest, so the stored name is what proves the login.
  expect(await page.evaluate(() => localStorage.getItem('first_name'))).toBe(firstName);
};

test('a known shopper logs in with a code; a wrong one and a lost network are told as such', async () => {
  const page = await visit.openApp();
  await page.getByRole('tab', { name: 'Account' }).click();
  await press(page, 'Sign Up / Login');
  await page.getByLabel('Enter Email Address').waitFor();
  await press(page, 'Back');
  // A hasty second press does not count.
  await page.waitForTimeout(500);
  await press(page, 'Sign Up / Login');

  await enterEmail(page, 'asha');
  await page.getByText('Please enter valid email ID').waitFor();

  // The network goes before the address is sent. Once it is back, Continue sends the text that is
  // still in the field, so nothing is typed again.
  await page.context().setOffline(true);
  await enterEmail(page, 'asha.rao@example.com');
  await page.getByRole('alertdialog', { name: 'No Internet connection' }).waitFor();
  await press(page, 'OK');
  await page.context().setOffline(false);
  await press(page, 'Continue');

  const code = page.getByLabel('One-time code');
  await code.fill('4321');
  await press(page, 'Confirm OTP');
  await page.getByText('Incorrect OTP').waitFor();
  await code.fill('1234');
  // This pause is here for the same reason as the one above: the button was pressed a moment ago.
  await page.waitForTimeout(500);
  await press(page, 'Confirm OTP');
  // Back where the login was asked for, with nothing of it left beneath.
  await page.getByText('Asha Rao').waitFor();
  expect(await page.getByRole('tab', { name: 'Account' }).getAttribute('aria-selected')).toBe('true');
});

test('a new shopper registers', async () => {
  const page = await openLogin();
  await enterEmail(page, 'kabir.das@example.com');
  await page.getByLabel('Name', { exact: true }).fill('Kabir Das');
  await page.getByLabel('Enter mobile number').fill('9811098110');
  await press(page, 'Start Gifting');
  await isHomeAs(page, 'Kabir');
  // Looks in the shop itself, to see that the number from the form has arrived there.
  expect(visit.shop.visitors.people.find('kabir.das@example.com')).toMatchObject({ phone: '9811098110' });
});

test('an account of Google logs in too', async () => {
  const page = await openLogin();
  await press(page, 'Continue with Google');
  // Giving up the choice of an account must leave the login usable for a second try.
  await press(page, 'Cancel');
  await press(page, 'Continue with Google');
  await page.getByRole('button', { name: /Meera Iyer/ }).click();
  await isHomeAs(page, 'Meera');
});
