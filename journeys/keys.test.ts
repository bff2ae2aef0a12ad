/*
 * Uses the app with the keyboard, and in the last test with the mouse, to prove that what matters
 * can be reached and that the focus goes where a user expects it. The helpers build on each other:
 * readFocus names the focused thing, goTo presses Tab until that name fits, and press and choose
 * act on what goTo has found. They all start from where the focus is now, so the order of the
 * calls in a test is the order of the stops on the page. One visit with its shop serves all the
 * tests.
 */
import type { Page } from 'playwright-core';
import { settle, startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

/** More presses of the Tab key than anybody has patience for. */
const PATIENCE = 45;

/** What a screen reader calls the thing that has the focus, also on a bank's page within the page. */
const readFocus = async (page: Page): Promise<string> => {
  // Each frame has an active element of its own. The outer page reports the iframe itself when the
  // focus is inside it, which counts as nothing here, so joining the answers leaves the name from
  // the inner page.
  const names = await Promise.all(
    page.frames().map((frame) =>
      frame.evaluate(() => {
        const thing = document.activeElement;
        return thing && !thing.matches('body, iframe') ? (thing.ariaLabel ?? thing.textContent) : '';
      }),
    ),
  );
  return names.join('').trim();
};

/** Goes from stop to stop until the focus is on what has the name. */
const goTo = async (page: Page, name: RegExp): Promise<void> => {
  await settle(page);
  // The present focus counts as the first stop, so no key is pressed when it already fits.
  const stops = [await readFocus(page)];
  while (!name.test(stops.at(-1) ?? '')) {
    // With 45 as the limit, the 45th Tab may still succeed; if it does not, the list holds 46
    // names and the error prints them in order, which shows where the focus went instead.
    if (stops.length > PATIENCE) throw new Error(`The Tab key does not reach ${name}: ${stops.join(' | ')}`);
    await page.keyboard.press('Tab');
    stops.push(await readFocus(page));
  }
};

const press = async (page: Page, name: RegExp): Promise<void> => {
  await goTo(page, name);
  await page.keyboard.press('Enter');
};

/** A group of choices is one stop, in which arrows lead on. */
const choose = async (page: Page, first: RegExp, name: string): Promise<void> => {
  await goTo(page, first);
  // The arrow only moves the focus within the group. The name is checked before Space makes the
  // choice, so a wrong neighbour fails here and not some steps later.
  await page.keyboard.press('ArrowRight');
  expect(await readFocus(page)).toContain(name);
  await page.keyboard.press('Space');
};

test('a gift is ordered by keys alone', async () => {
  const asha = visit.asha();
  asha.cart = [];
  const page = await visit.openApp({ as: 'asha' });
  await press(page, /^Cakes$/);
  await press(page, /^Chocolate Truffle Cake/);
  // A newly opened page puts the focus on its heading, so that a reader starts at the top of it.
  await page.getByRole('heading', { name: 'Chocolate Truffle Cake' }).and(page.locator(':focus')).waitFor();
  expect(await page.title()).toBe('Chocolate Truffle Cake | Velora');
  await page.goBack();
  await settle(page);
  // Going back returns the focus to the cake that was opened, which is why Enter alone opens it
  // again.
  expect(await readFocus(page)).toContain('₹549');
  await page.keyboard.press('Enter');

  await press(page, /^Gift Receiver’s Location/);
  await goTo(page, /^Enter Receiver’s pincode/);
  await page.keyboard.type('560038');
  await press(page, /^560038/);
  await choose(page, /^Today/, 'Tomorrow');
  await choose(page, /09:00 am/, '01:00 pm - 05:00 pm');
  await press(page, /^Gift Now$/);
  await press(page, /^Skip & Continue$/);

  await press(page, /^Proceed To Pay$/);
  await goTo(page, /^CVV$/);
  await page.keyboard.type('683');
  await press(page, /^Pay ₹199$/);
  // This second Pay is on the bank's page in the iframe, which goTo can reach because readFocus
  // looks into every frame.
  await press(page, /^Pay ₹/);
  await page.getByText('Your Order Has Been Placed!').waitFor();
  expect(asha.orders.at(-1)).toMatchObject({ paidAt: expect.any(Number) });
});

test('a banner stays for who has come to it by keys, and occasions are one stop', async () => {
  const page = await visit.openApp();
  await goTo(page, /^Flowers Of Today$/);
  // Moves the page's clock on by 9 s without waiting for it; the banner must still be the second
  // of four.
  await page.clock.fastForward(9000);
  await settle(page);
  expect(await page.getByText('2/4').count()).toBe(1);

  await press(page, /^Occasion$/);
  await choose(page, /^Birthday$/, 'Anniversary');
  await page.getByRole('radiogroup', { name: 'Gift Type' }).waitFor();
});

test('a field with a wrong text keeps the focus', async () => {
  const page = await visit.openApp({ screen: ['LoginScreen'] });
  await goTo(page, /Email/);
  await page.keyboard.type('nobody');
  await page.keyboard.press('Enter');
  await page.getByRole('alert').waitFor();
  await settle(page);
  expect(await readFocus(page)).toMatch(/Email/);

  // Where no keyboard lies over the page also when the shop refuses the text.
  const desk = (await page.context().browser()?.newPage()) as Page;
  await desk.goto(page.url());
  await desk.getByLabel(/Email/).waitFor();
  await goTo(desk, /Email/);
  await desk.keyboard.type('asha.rao@example.com');
  // Added only once the form is there and filled in, so that the refusal meets the sending and not
  // the loading.
  visit.shop.faults.add({ operation: '*', kind: 'fail', reply: { status: 400 } });
  await desk.keyboard.press('Enter');
  await desk.getByText('Something went wrong.').waitFor();
  expect(await readFocus(desk)).toMatch(/Email/);
});

test('a sheet holds the focus, a column of it is one stop, and what has opened it stays in reach', async () => {
  const page = await visit.openApp({ as: 'asha', screen: ['EditProfile'] });
  await press(page, /^Date of Birth/);
  await page.getByRole('radio', { name: '1990' }).waitFor();
  // Going back from where the sheet puts the focus wraps round to its last stop. The Tab after it
  // returns to the start, from which the loop counts Close, the three columns and Done.
  await page.keyboard.press('Shift+Tab');
  expect(await readFocus(page)).toBe('Done');
  await page.keyboard.press('Tab');
  for (const stop of ['Close', '5', 'Aug', '1990', 'Done']) {
    await page.keyboard.press('Tab');
    expect(await readFocus(page)).toBe(stop);
  }
  await page.keyboard.press('Escape');
  await page.getByRole('radio').first().waitFor({ state: 'hidden' });
  // One step away and one back shows that the field is still a stop in the order of the page, not
  // merely focused by the sheet as it closed.
  for (const key of ['Shift+Tab', 'Tab']) await page.keyboard.press(key);
  expect(await readFocus(page)).toMatch(/^Date of Birth/);

  await press(page, /^Country code/);
  await page.getByRole('radio', { name: '+91 India' }).waitFor();
  await page.keyboard.press('Shift+Tab');
  expect(await readFocus(page)).toBe('+91 India');
});

test('at a desk the wheel and keys move the page from beside its column, and the mouse drags a strip', async () => {
  const page = await visit.openApp();
  await page.setViewportSize({ width: 1280, height: 800 });
  const cakes = page.getByRole('button', { name: 'Cakes', exact: true }).first();
  const placeOf = async () => (await cakes.boundingBox()) ?? { x: 0, y: 0 };
  await cakes.waitFor();
  await settle(page);
  const { x, y } = await placeOf();

  // The drag goes from 20 px inside the button to 40 px left of its edge, in steps, so that the
  // page sees movement. The title is checked afterwards because letting go must not count as a tap
  // on Cakes.
  await page.mouse.move(x + 20, y + 20);
  await page.mouse.down();
  await page.mouse.move(x - 40, y + 20, { steps: 4 });
  await page.mouse.up();
  await settle(page);
  expect(await page.title()).toBe('Home | Velora');
  expect((await placeOf()).x).toBeLessThan(x);

  // At a width of 1280 this point lies left of the column, where the wheel and the click have to
  // work on the page all the same.
  await page.mouse.move(100, 400);
  await page.mouse.wheel(0, 100);
  await settle(page);
  const afterWheel = (await placeOf()).y;
  expect(afterWheel).toBeLessThan(y);
  await page.mouse.click(100, 400);
  await page.keyboard.press('PageDown');
  await settle(page);
  expect((await placeOf()).y).toBeLessThan(afterWheel);
});
