/*
 * Takes a shopper without addresses through the address form: typing, a failing save, a change and
 * a deletion. `typeAll` fills the form by keyboard alone in a window as low as a phone's keyboard
 * leaves it, and measures that the field in use stays in sight. The shop's faults are switched on
 * and off around one save, to see that the form keeps what was typed.
 */
import type { Page } from 'playwright-core';
import { startVisit, type Visit } from './visit';

let visit: Visit;
beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

/** What a phone's keyboard leaves of the page. */
const ABOVE_KEYBOARD = { width: 390, height: 480 };

/** Types into one field after the other, as a thumb does: the key of the keyboard leads on. */
const typeAll = async (page: Page, texts: string[]): Promise<void> => {
  // Nothing names a field here: a text goes to whatever has the focus. So the caller has to click
  // the first field and give the texts in the form's order.
  for (const text of texts) {
    await page.keyboard.type(text);
    // A field without a box counts as 0 and fails the next check. One at 450 that is 40 high would
    // end at 490, behind the keyboard that begins at 480.
    const { y = 0, height = 0 } = (await page.locator(':focus').boundingBox()) ?? {};
    expect(y).toBeGreaterThan(0);
    expect(y + height).toBeLessThan(ABOVE_KEYBOARD.height);
    await page.keyboard.press('Enter');
    // The form scrolls to the next field.
    await page.waitForTimeout(300);
  }
};

test('a first address is typed without leaving the keyboard, survives a lost save, is changed and deleted', async () => {
  const page = await visit.openApp({ as: 'vikram', screen: ['MyAddressScreen'] });
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true }).last();
  await page.getByText('No saved addresses yet').waitFor();
  await button('Add Address').click();

  await page.getByLabel('Receiver’s Name*').click();
  // The window shrinks after the click, as a keyboard comes up once a field has the focus.
  await page.setViewportSize(ABOVE_KEYBOARD);
  await typeAll(page, [
    'Kamala Rao',
    'kamala@example.com',
    '9845012345',
    '4',
    '4 Temple Street',
    'Malleswaram West',
    'Behind the temple',
    'Malleswaram',
  ]);
  // The key has left out none of them.
  expect(await page.locator('input[value=""]:visible').count()).toBe(0);
  await page.setViewportSize({ width: 390, height: 844 });
  // The pincode was not among the texts, so this first save has to be refused.
  await button('Save & Continue').click();
  await page.getByText('* This is required').waitFor();
  await button('* Select Pincode').click();
  await page.getByLabel('* Enter Pincode').or(page.getByPlaceholder('* Enter Pincode')).fill('560003');
  await button(/560003/).click();
  // Nobody types the city: it has to follow from the pincode. `and` wants label and value on the
  // same field.
  await page.getByLabel('City').and(page.locator('[value="Bengaluru"]')).waitFor();

  // Nine failures leave enough for attempts that may be repeated; `clear()` takes away the rest
  // before the save that has to succeed.
  visit.shop.faults.add({ operation: 'addNewAddress', kind: 'fail', times: 9 });
  await button('Save & Continue').click();
  await page.getByText('Please try after sometime').waitFor();
  await page.getByText('Please try after sometime').waitFor({ state: 'hidden' });
  expect(await page.getByLabel('Receiver’s Name*').inputValue()).toBe('Kamala Rao');
  visit.shop.faults.clear();
  await button('Save & Continue').click();
  await page.getByText('Mr. Kamala Rao').waitFor();

  await button('Edit').click();
  await page.getByLabel('Landmark').fill('Second gate');
  await button('Title, Mr.').click();
  await page.getByRole('radio', { name: 'Mrs.' }).click();
  await button('Save & Continue').click();
  await page.getByText('Mrs. Kamala Rao').waitFor();

  await button('Delete').click();
  await button('Yes, Delete').click();
  await page.getByText('No saved addresses yet').waitFor();
});
