/*
 * Follows a question to the shop from a guest's form to the answered ticket and back to an open
 * one, then tracks an order and logs in from the list of tickets. The number on the thank-you page
 * links the guest's visit with Asha's. The shop's clock is moved by hand, and its stored messages
 * are compared at the end.
 */
import { ANSWER_TIME } from '../shop/tickets';
import { startVisit, type Visit } from './visit';

let visit: Visit;
beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

test('a guest asks a question, logs in to find it again, reads the answer and adds a photo', async () => {
  const contact = await visit.openApp({ screen: ['RaiseQueryScreen'] });
  const press = (name: string) => contact.getByRole('button', { name, exact: true }).click();
  await press('GENERAL QUERY');
  await press('SUBMIT');
  // Sending the empty form must name these gaps together, not one after the other.
  for (const missing of ['Name is required', 'Please select query type', 'Message is required'])
    await contact.getByText(missing).waitFor();
  await contact.getByLabel('Name*').fill('Asha Rao');
  await contact.getByLabel('Email*').fill('asha.rao@example.com');
  await contact.getByLabel('Phone*').fill('9876543210');
  await press('Select Your Query');
  await contact.getByRole('radio', { name: 'Payments and refunds' }).click();
  await contact.getByRole('radio', { name: 'I have paid twice' }).click();
  // The currency sign and the ampersand show whether the text survives the way to the shop and
  // back unchanged.
  await contact.getByLabel('Comment*').fill('Twice ₹999 & no cake?');
  await press('SUBMIT');
  const thanks = await contact.getByText(/^Ticked ID: \d+$/).innerText();
  // Leaves the bare number: "Ticked ID: 123" becomes "123".
  const id = thanks.replace('Ticked ID: ', '');

  // The answer falls due by the shop's clock, so moving it ahead replaces the waiting.
  visit.shop.clock.set(visit.shop.clock.now() + ANSWER_TIME);
  const history = await visit.openApp({ as: 'asha', screen: ['RaiseQueryListScreen'] });
  const ticket = history.getByRole('button', { name: `Reference Id : ${id}` });
  await ticket.getByText('ANSWERED').waitFor();
  await ticket.click();
  await history.getByText('Twice ₹999 & no cake?').waitFor();
  await history.getByText('The second payment is on its way back to you.').waitFor();

  const photo = { name: 'bank.jpg', mimeType: 'image/jpeg', buffer: Buffer.alloc(200_000) };
  await history.getByRole('button', { name: 'Choose File' }).click();
  // The listener must exist before the click that opens the chooser. It is awaited later, once the
  // connection is cut, so the upload begins offline.
  const chooser = history.waitForEvent('filechooser');
  await history.getByRole('button', { name: 'Choose from Library' }).click();
  await history.context().setOffline(true);
  await (await chooser).setFiles(photo);
  await history.getByText('Waiting for the network…').waitFor();
  await history.context().setOffline(false);
  await history.getByText('1 File Chosen').waitFor();
  // Playwright dismisses dialogs when nobody listens, so a question on the way to sending would be
  // answered with no.
  history.on('dialog', (dialog) => dialog.accept());
  await history.getByLabel('Additional information').fill('Here is the page of my bank.');
  await history.getByRole('button', { name: 'SUBMIT' }).click();
  // A further message turns the answered ticket back into an open one.
  await ticket.getByText('OPEN').waitFor();
  // Arrays must agree in length here: exactly the shopper's two messages are in the list, and the
  // photo has an address in the shop's storage.
  expect(visit.shop.visitors.people.findByFirstName('asha')?.tickets?.[0]?.messages).toMatchObject([
    { text: 'Twice ₹999 & no cake?', pictures: [] },
    { text: 'Here is the page of my bank.', pictures: [expect.stringContaining('/storage/')] },
  ]);
});

test('a guest finds an order by its number, and is led to the login for the tickets', async () => {
  const page = await visit.openApp({ screen: ['RaiseQueryScreen'] });
  await page.getByRole('button', { name: 'TRACK ORDER' }).click();
  await page.getByLabel('Order No*').fill('12340002');
  await page.getByLabel('Email Id*').fill('asha.rao@example.com');
  // The button that opened the form has the same name, so the last one sends it.
  await page.getByRole('button', { name: 'TRACK ORDER' }).last().click();
  await page.getByText('Qty : 1').first().waitFor();

  const guest = await visit.openApp({ screen: ['RaiseQueryListScreen'] });
  await guest.getByRole('button', { name: 'Sign Up / Login' }).click();
  await guest.getByRole('button', { name: 'Continue with Google' }).click();
  await guest.getByRole('button', { name: 'Meera Iyer' }).click();
  await guest.getByText('No tickets available').waitFor();
});
