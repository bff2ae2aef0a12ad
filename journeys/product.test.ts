/*
 * Takes gifts from their page into the cart and compares what the page promised with what
 * giftInCart returns. The tests share one visit, so Asha's cart is emptied before each of them.
 * Openings go through openGift, a list or a link; then come place, day, hours and the order.
 * Faults and a held route delay answers, to show what the page does in the meantime.
 */
import type { Page } from 'playwright-core';
import { known } from '../shop/catalogue/known';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit({ asksForPlace: false });
});

afterAll(() => visit.close());

/**
 * Opens the gift's page directly with Asha logged in. The currency stays INR for the catalogue
 * abroad, too.
 */
const openGift = (productId: string, catalogId = 'india') =>
  visit.openApp({ as: 'asha', screen: ['Pdp', { param: { productId, currencyUomId: 'INR', catalogId } }] });

beforeEach(() => {
  // The shop outlives a test: a cake left from an earlier one would break the check below that the
  // cart is still empty.
  visit.asha().cart = [];
});

/**
 * The place becomes a pattern as it stands, so it must hold no characters that are special there;
 * a pincode is fine. Hidden text boxes are passed over.
 */
const sendTo = async (page: Page, place: string) => {
  await page.getByRole('button', { name: 'Next: choose where it goes' }).click();
  await page.getByRole('textbox').filter({ visible: true }).fill(place);
  await page.getByRole('button', { name: new RegExp(place) }).click();
};

test('a tap on a gift shows its picture, name and price before the shop has answered', async () => {
  const page = await visit.openApp({
    screen: ['GiftListScreen', { productCategoryId: 'cakes', catalogId: 'india' }],
  });
  const tile = page.getByRole('button').filter({ hasText: '₹' }).first();
  await tile.waitFor();
  const text = await tile.innerText();
  // The first line of the tile is taken as the gift's name, which the heading of its page must
  // then contain.
  const [name = ''] = text.split('\n');
  // The last price in the tile counts, stripped to digits: of "₹1,499" and "₹1,299" this leaves
  // "1299".
  const price = text
    .match(/₹[\d,]+/g)
    ?.at(-1)
    ?.replace(/\D/g, '');
  const picture = (await tile.locator('img').first().getAttribute('src')) ?? '';

  // The delay has to be in place before the tap that sends the request.
  visit.shop.faults.add({ operation: 'getProductDetails', kind: 'late', ms: 2000 });
  await tile.click();
  await page.getByRole('heading', { name }).waitFor();
  await page
    .getByText(new RegExp(`₹\\s*${price}`))
    .filter({ visible: true })
    .waitFor();
  await page.locator(`img[src="${picture}"]`).filter({ visible: true }).waitFor();

  // The top of the heading is read before and after the button for the next step is there. Equal
  // numbers mean that what came in between has not pushed the heading down.
  const { y: before } = (await page.getByRole('heading', { name }).boundingBox()) ?? {};
  await page.getByText('Next: choose where it goes').waitFor();
  const { y: after } = (await page.getByRole('heading', { name }).boundingBox()) ?? {};
  expect(after).toBe(before);
});

test('a shared link opens the page cold, and back leads home', async () => {
  const page = await visit.openApp({ link: '/gift/cake-of-your-choice' });
  await page.getByRole('heading', { name: 'Cake Of Your Choice' }).waitFor();
  // No page of the app was open before this one, so Back must bring up the home page instead.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('a cake, found in the list, goes out with its weight and message', async () => {
  const page = await visit.openApp({
    as: 'asha',
    screen: ['GiftListScreen', { productCategoryId: 'cakes', catalogId: 'india' }],
  });
  await page.getByRole('button').filter({ hasText: '₹' }).first().click();
  const weight = page.getByRole('radio', { name: /^1 Kg/ });
  // Reads the digits right after the sign, "₹899" as 899. A comma would end the match, so this
  // suits prices below a thousand. Without a price the result is NaN, and the wait below fails.
  const price = Number((await weight.innerText()).match(/₹(\d+)/)?.[1]);
  await weight.click();
  // The anchors demand a text that is nothing but the price, so the label of the weight itself
  // does not satisfy this.
  await page.getByText(new RegExp(`^₹\\s+${price}$`)).waitFor();

  // Nothing is ordered while something is missing; the page shows what.
  await page.getByRole('button', { name: 'Add To Cart' }).click();
  await page.getByText('Please Select Delivery Location').waitFor();
  await sendTo(page, '560038');
  await page.getByRole('button', { name: 'Message On Cake' }).click();
  await page.getByRole('textbox').filter({ visible: true }).fill('Happy birthday, Amma');
  await page.getByRole('button', { name: 'Save Message' }).click();
  await page.getByRole('radio', { name: /^Tomorrow/ }).click();
  await page.getByRole('radio', { name: '01:00 pm - 05:00 pm' }).click();
  await page.getByText('Arrives Tomorrow, 01:00 pm - 05:00 pm').waitFor();
  await page.getByRole('button', { name: 'Add To Cart' }).click();
  // The page shows rupees and the cart holds hundredths of them: 899 becomes 89900. The day is
  // counted from the shop's clock, not the machine's.
  expect(await visit.giftInCart()).toMatchObject({
    price: price * 100,
    place: '560038',
    cakeMessage: 'Happy birthday, Amma',
    booking: { day: visit.shop.clock.dayText(1) },
  });
  // Whoever turns back on the next page reads that another press buys a second cake.
  await page.getByRole('button', { name: 'Skip & Continue' }).waitFor();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();
  await page.getByText('In your cart. Another: Tomorrow, 01:00 pm - 05:00 pm').waitFor();
});

test('hours have their room before they come, and an order that is pressed too early waits for its price', async () => {
  const page = await openGift(known.cakeOfThreeChoices);
  await sendTo(page, '560038');
  // Collects addresses from here on; requests made while the place was chosen are not in the list.
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  visit.shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'late', ms: 2500 });
  const tomorrow = page.getByRole('radio', { name: /^Tomorrow/ });
  // Two taps fall into the 2.5 seconds of waiting and a third follows once the hours are there.
  // Together they may cause one request.
  await tomorrow.click();
  await tomorrow.click();
  // Both at once: the page may be scrolling.
  const findRoom = async () =>
    page
      .getByText('Message On Cake')
      .evaluate(
        (below, above) =>
          Math.round(below.getBoundingClientRect().top - (above?.getBoundingClientRect().top ?? 0)),
        await page.getByText('Select a Date').elementHandle(),
      );
  // The distance from the date heading down to the cake message while the hours are still out:
  // tops at 300 and 620 give 320. If the hours needed more or less room than was kept, the second
  // measurement would differ.
  const room = await findRoom();
  const slot = page.getByRole('radio', { name: '01:00 pm - 05:00 pm' });
  await slot.waitFor();
  expect(await findRoom()).toBe(room);
  await tomorrow.click();
  expect(asked.filter((url) => url.includes('shippingAndTimeSlot'))).toHaveLength(1);

  await slot.click();
  // The promise's function runs at once and puts its resolve here, so the call further down lets
  // the price through. The empty function merely gives the variable a value until then.
  let bringPrice = (): void => undefined;
  const price = new Promise<void>((resolve) => {
    bringPrice = resolve;
  });
  // Set up before the weight is changed, so that the request for the new price is held. Once the
  // promise is resolved, later requests pass without delay.
  await page.route(/getPriceAndEarliestShipDetails/, (route) => price.then(() => route.continue()));
  await page.getByRole('radio', { name: /^1 Kg/ }).click();
  const add = page.getByRole('button', { name: 'Add To Cart' });
  await add.click();
  // The press is acknowledged as busy, yet nothing has been ordered while the price is out.
  expect([await add.getAttribute('aria-busy'), visit.asha().cart]).toEqual(['true', []]);
  bringPrice();
  // 899_00 is ₹899 in hundredths, the price for the weight chosen last.
  expect(await visit.giftInCart()).toMatchObject({ price: 899_00, booking: { slotId: '12' } });
});

test('a gift that is sold both ways changes from hand to courier, with day and price', async () => {
  const page = await openGift(known.plantByHand);
  await sendTo(page, '560038');
  const courier = page.getByRole('radio', { name: /^Courier Delivery/ });
  const price = Number((await courier.innerText()).match(/₹(\d+)/)?.[1]);
  await courier.click();
  await page.getByText(new RegExp(`^₹\\s+${price}$`)).waitFor();
  await page.getByRole('radio', { name: /am|pm/ }).first().click();
  await page.getByText(/^Arrives /).waitFor();
  await page.getByRole('button', { name: 'Gift Now' }).click();
  // The courier's version is a product with its own id, so the change of delivery must also change
  // what is ordered.
  expect(await visit.giftInCart()).toMatchObject({ productId: known.plantByCourier, price: price * 100 });
});

test('a gift abroad is ordered for the day, the slot and the costs of delivery that the page names', async () => {
  const page = await openGift(known.abroad, 'uk');
  // Abroad the place is a city picked from buttons, so sendTo, which types into a box, does not
  // fit.
  await page.getByRole('button', { name: 'Next: choose where it goes' }).click();
  await page.getByRole('button', { name: 'London' }).click();
  await page.getByText('Select Date & Time').click();
  await page.getByRole('radio', { name: /^Fixed Time Delivery/ }).click();
  // A day of the next month is taken, the first that can be chosen, so the test needs no fixed
  // date.
  await page.getByRole('button', { name: 'Next month' }).click();
  await page.getByRole('radio', { disabled: false }).first().click();
  await page.getByRole('radio', { name: /am|pm/ }).first().click();
  await page.getByText(/^Arrives /).waitFor();
  // Skips the whole match and keeps the digits: "₹ 250" gives "250", which the cart must hold as
  // 25000. Without a match the cost is undefined, the number NaN, and the comparison fails.
  const [, cost] =
    (await page.getByRole('button', { name: /Fixed Time Delivery/ }).innerText()).match(/₹\s*(\d+)/) ?? [];
  await page.getByRole('button', { name: 'Add To Cart' }).click();
  expect(await visit.giftInCart()).toMatchObject({
    productId: known.abroad,
    placeName: 'London',
    booking: { methodName: 'Fixed Time Delivery', price: Number(cost) * 100 },
  });
});
