/*
 * Writes a message card from the product page and follows it into the cart. The card is written
 * before the delivery time is chosen, and opened a second time to see that it was kept. At the end
 * the shop's cart line has to carry the card's texts.
 */
import { known } from '../shop/catalogue/known';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});

afterAll(() => visit.close());

test('a card is written in a minute, looked at, and goes out with the gift', async () => {
  const page = await visit.openApp({
    as: 'asha',
    screen: ['Pdp', { param: { productId: known.plantByHand, currencyUomId: 'INR', catalogId: 'india' } }],
  });
  // Hidden fields are left out, since a page underneath may have a field of the same name.
  const shown = (name: string) => page.getByRole('textbox', { name }).filter({ visible: true });
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true }).click();
  await press('Next: choose where it goes');
  await page.getByRole('textbox').filter({ visible: true }).fill('560038');
  await press(/560038/);

  await press('Add Free Message Card');
  await page.getByRole('radio', { name: 'Birthday' }).click();
  await press('Select Message Template');
  await page.getByRole('radio', { name: /cake first/ }).click();
  // `fill` replaces the template's text instead of adding to it, so the counter has to show this
  // message alone: 45 characters of 250.
  await shown('Message').fill('Happy birthday, Amma! The cake is on its way.');
  await shown('Dear').fill('Dear Amma');
  await shown('From').fill('Your Asha');
  await page.getByText('45/ 250').waitFor();

  // The card shows each word as it is written, and is there again from the product page.
  await page.getByRole('img', { name: 'The card' }).getByText('Your Asha').waitFor();
  await press('Continue');
  await page.getByText('Free message card added!').waitFor();
  // The button's name now goes on with the message, which tells that the product page knows the
  // card.
  await press(/^Add Free Message Card, Happy birthday, Amma!/);
  expect(await shown('From').inputValue()).toBe('Your Asha');
  await press('Back');

  await page.getByRole('radio', { name: /^Tomorrow/ }).click();
  await page.getByRole('radio', { name: /am|pm/ }).first().click();
  await press('Add To Cart');
  // The occasion arrives in small letters, though the radio says "Birthday".
  expect((await visit.giftInCart()).fields).toMatchObject({
    cardMsg: 'Happy birthday, Amma! The cake is on its way.',
    occasion: 'birthday',
    recipientname_card: 'Dear Amma',
    sendername_card: 'Your Asha',
  });
});
