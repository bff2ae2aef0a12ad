/*
 * Orders gifts that carry the shopper's own photos, text, film or design, and checks what the shop
 * would print. Each test opens a gift, gives it a place with sendHome, adds its files through
 * choose, and ends with order, which returns the values from the cart by field name. The values
 * for files are addresses, so the tests fetch them to see that the file itself has arrived. The
 * place comes first because order needs a delivery slot to take.
 */
import type { Page } from 'playwright-core';
import { known } from '../shop/catalogue/known';
import { settle, startVisit, type Visit } from './visit';

let visit: Visit;
beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

const openGift = (productId: string) =>
  visit.openApp({
    as: 'asha',
    screen: ['Pdp', { param: { productId, currencyUomId: 'INR', catalogId: 'india' } }],
  });

const sendHome = async (page: Page) => {
  await page.getByRole('button', { name: 'Next: choose where it goes' }).click();
  // Only the visible field is filled, as a gift may have other text fields that are not shown.
  await page.getByRole('textbox').filter({ visible: true }).fill('560038');
  await page.getByRole('button', { name: /560038/ }).click();
};

interface ChosenFile {
  name: string;
  mimeType: string;
  buffer: Buffer;
}

/** A real photo that is large enough to be printed: what the page looks like. */
const photoOf = async (page: Page, name = 'asha.jpg'): Promise<ChosenFile> => {
  // The page is the picture, so it has to be at rest; quality 100 keeps the file above the 100 KB
  // that the mug test shows to be the limit.
  await settle(page);
  return { name, mimeType: 'image/jpeg', buffer: await page.screenshot({ type: 'jpeg', quality: 100 }) };
};

/** Presses the button that opens the system's picker, and chooses there. */
const choose = async (page: Page, button: string | RegExp, ...files: ChosenFile[]) => {
  // Starts to listen without awaiting, since the picker opens only with the click below. Awaiting
  // it here would wait for a click that never comes.
  const picker = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: button }).filter({ visible: true }).first().click();
  await (await picker).setFiles(files);
};

/** Takes the first slot, orders, and gives what the shop has to print, by the names of the fields. */
const order = async (page: Page): Promise<Record<string, string[]>> => {
  await page
    .getByRole('radio', { name: /am - .*pm/ })
    .first()
    .click();
  // The gift goes into the cart only after the page has taken in the chosen slot.
  await page.getByText(/^Arrives /).waitFor();
  // Emptied just before the press, so that the gift found below is the one that this test has
  // added.
  visit.asha().cart = [];
  await page.getByRole('button', { name: 'Add To Cart' }).click();
  const { personalOptions: options = [] } = await visit.giftInCart();
  // Turns the list of options into a record: a field Title with the value ['Our year'] becomes {
  // Title: ['Our year'] }. If a field name came twice, the last would win.
  return Object.fromEntries(options.map(({ fieldName, value }) => [fieldName, value]));
};

const kindAt = async (address = '') => (await fetch(address)).headers.get('content-type');

test('a photo mug is ordered with its photo, though the network was gone for a while', async () => {
  const page = await openGift(known.mugWithOnePhoto);
  await sendHome(page);
  const photo = await photoOf(page);

  await page.getByRole('button', { name: 'Select Photo' }).click();
  // The first 50,000 bytes of the photo are under the limit of 100 KB, so the size is what gets it
  // refused.
  await choose(page, 'Choose from Library', { ...photo, buffer: photo.buffer.subarray(0, 50_000) });
  await page.getByText('File size should be greater than 100 KB').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();

  await page.getByRole('button', { name: 'Select Photo' }).click();
  // The network goes before the file is chosen, so the upload has to wait and then go on by
  // itself: nothing is pressed after the network is back.
  await page.context().setOffline(true);
  await choose(page, 'Choose from Library', photo);
  await page.getByText('Waiting for the network…').waitFor();
  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Edit', exact: true }).waitFor();

  // If the field is missing, the empty list differs from the expected one and the test fails with
  // a clear message.
  const { PersonalizedImage = [] } = await order(page);
  expect(await Promise.all(PersonalizedImage.map(kindAt))).toEqual(['image/jpeg']);
});

test('of several photos one is taken out again, and the others are printed in their order', async () => {
  const page = await openGift(known.photoGrid);
  await sendHome(page);
  const photo = await photoOf(page);
  await page.getByRole('button', { name: 'Upload 4 Photos' }).click();
  // Pressed with no photo chosen, to see that the page holds the shopper back.
  await page.getByRole('button', { name: 'CONTINUE' }).click();
  await page.getByText('Please upload all photos to continue.').waitFor();

  // Each upload is to take a second longer, or the progress bar could be gone before the test
  // looks for it.
  visit.shop.faults.add({ operation: 'upload', kind: 'late', ms: 1000 });
  await choose(page, 'Add photos', photo, photo, photo);
  await page.getByRole('progressbar', { name: 'Upload' }).first().waitFor();
  await page.getByText('3 Photos Uploaded').waitFor();
  await page.getByRole('button', { name: 'Remove photo 2' }).click();
  await page.getByRole('button', { name: 'YES' }).click();
  await page.getByText('2 Photos Uploaded').waitFor();
  await page.getByRole('button', { name: 'CONTINUE' }).click();

  const { PersonalizedImage = [] } = await order(page);
  // Three photos went up and one was removed, so two must be left, each fetched as a JPEG.
  expect(await Promise.all(PersonalizedImage.map(kindAt))).toEqual(['image/jpeg', 'image/jpeg']);
});

test('an album takes photos, a title and a film; one of another kind is refused', async () => {
  const page = await openGift(known.albumOfManyFields);
  await sendHome(page);
  const photo = await photoOf(page);
  await page.getByRole('button', { name: 'Customize Product' }).click();
  await choose(page, 'Add photos', photo, photo);
  await page.getByText('2 Photos Uploaded').waitFor();
  await page.getByRole('button', { name: 'CONTINUE' }).click();

  // The title is still empty, and the page has to say so instead of saving.
  await page.getByRole('button', { name: 'Save & Continue' }).click();
  await page.getByText('Please add details').waitFor();
  await page.getByRole('textbox', { name: '*Title' }).fill('Our year');
  // The content is only 20,000 equal bytes, not a film. The same bytes are refused as mov and
  // taken as mp4, so name and type decide.
  const film = { name: 'trip.mov', mimeType: 'video/quicktime', buffer: Buffer.alloc(20_000, 7) };
  await choose(page, /^Your Film/, film);
  await page.getByText('Please choose a file of this kind: mp4').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await choose(page, /^Your Film/, { ...film, name: 'trip.mp4', mimeType: 'video/mp4' });
  // Saving waits for the film to be stored; pressed sooner, the button could find the album
  // incomplete.
  await page.getByText('Saved').waitFor();
  await page.getByRole('button', { name: 'Save & Continue' }).click();

  const { PersonalizedText, PersonalizedVideo } = await order(page);
  expect([PersonalizedText, await kindAt(PersonalizedVideo?.[0])]).toEqual([['Our year'], 'video/mp4']);
});

test('a poster is designed on its own page, and the design is what gets printed', async () => {
  const page = await openGift(known.posterFromWebTool);
  await sendHome(page);
  await page.getByRole('button', { name: 'Upload Photo and Customize' }).click();
  // A frame locator is looked up at each use, so it can be made before the tool has loaded.
  const tool = page.frameLocator('iframe');
  await tool.getByRole('textbox').fill('For Maya, with love');
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  // Back asks before it leaves. Cancel must keep the tool open with its text, as the design is
  // finished from there without typing again.
  await page.getByRole('button', { name: 'Cancel' }).click();
  await tool.getByRole('button').click();
  await page.getByRole('button', { name: 'Edit', exact: true }).waitFor();

  const { PersonalizedImage = [] } = await order(page);
  // The stored design is readable as text, so the words typed in the tool can be looked for in it.
  expect(await (await fetch(PersonalizedImage[0] ?? '')).text()).toContain('For Maya');
});
