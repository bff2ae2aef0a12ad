/*
 * Checks that a hasty double tap, whose second half lands on what the first has brought up, acts
 * only once. `tapTwice` taps a spot, waits until the expected thing lies there and taps again,
 * while `timeTaps` holds the event time still. It uses the raw touchscreen, because the `tap` that
 * `visit.ts` gives to locators would pause between two taps on one spot. Both tests share one
 * visit, and each opens a page of its own.
 */
import type { Locator, Page } from 'playwright-core';
import { known } from '../shop/catalogue/known';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit({ asksForPlace: false });
});
afterAll(() => visit.close());

/**
 * Pages beneath can hold a button of the same name, so hidden ones are dropped and the last in the
 * document is taken. The locator searches anew at each use.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const press = (page: Page, name: string | RegExp) => button(page, name).click();
const arrive = (page: Page, title: string) => page.getByRole('heading', { name: title }).last().waitFor();

/** Taps have the same time for as long as they are `quick`, however slow this machine is. */
const timeTaps = (page: Page, quick: boolean): Promise<void> =>
  page.evaluate((isHeld) => {
    const now = performance.now();
    // While held, events report the one instant taken above, so two taps lie 0 ms apart.
    const get = () => (isHeld ? now : performance.now());
    Object.defineProperty(Event.prototype, 'timeStamp', { configurable: true, get });
  }, quick);

/** The second tap comes when `next` is under the finger, whose place is told as a part of the button's width. */
const tapTwice = async (aim: Locator, next: string, place = 0.5): Promise<void> => {
  const page = aim.page();
  // The trial scrolls the button into view and waits until it stands still, without tapping, so
  // that the place measured next holds.
  await aim.click({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await aim.boundingBox()) ?? {};
  // With a `place` of 0.9, a button at x 20 that is 100 wide is tapped at x 110.
  const spot = { x: x + width * place, y: y + height / 2 };
  // Kept as an element, since `aim` may find another button once the first tap has worked.
  const first = await aim.elementHandle();
  await timeTaps(page, true);
  await page.touchscreen.tap(spot.x, spot.y);
  await page.waitForFunction(
    ({ x, y, first, next }) => {
      const under = document.elementFromPoint(x, y)?.closest('button, [tabindex="0"]');
      const name = under?.getAttribute('aria-label') ?? under?.textContent;
      // The name alone is not enough: from one Back to the next it is the same, and the wait would
      // end before the page changed.
      return under !== first && name?.includes(next);
    },
    { ...spot, first, next },
  );
  await page.touchscreen.tap(spot.x, spot.y);
  await timeTaps(page, false);
  // Whatever it does shows by then, and the next tap on this spot counts again.
  await page.waitForTimeout(650);
};

test('a hasty shopper gets each thing once, and reads each page on the way to the payment', async () => {
  const asha = visit.asha();
  asha.credit = 5000_00;
  const param = { productId: known.cakeOfThreeChoices, currencyUomId: 'INR', catalogId: 'india' } as const;
  const page = await visit.openApp({ as: 'asha', screen: ['Pdp', { param }] });
  await press(page, 'Next: choose where it goes');
  await page.getByRole('textbox').filter({ visible: true }).fill('560003');
  await press(page, /560003/);
  await page.getByRole('radio', { name: /^Tomorrow/ }).click();
  await page.getByRole('radio', { name: '01:00 pm - 05:00 pm' }).click();
  await press(page, 'Gift Now');
  await tapTwice(button(page, 'ADD Scented Candle'), 'One Scented Candle more', 0.9);
  await press(page, 'Continue');

  await press(page, /^Change address/);
  await tapTwice(button(page, 'Save & Continue'), 'Proceed To Pay', 0.8);
  await press(page, 'Message On cake');
  await page.getByRole('textbox', { name: 'Message on Cake' }).fill('For Amma');
  await tapTwice(button(page, 'Save Message'), 'Proceed To Pay', 0.8);
  await press(page, 'Back');
  await tapTwice(button(page, 'Go back'), 'Add To Cart');

  await press(page, /Cart, /);
  await tapTwice(button(page, 'Proceed'), 'Proceed To Pay');
  await tapTwice(button(page, 'Proceed To Pay'), 'Place Order');
  await button(page, 'Place Order').waitFor();
  // The second tap on the candle hit the button for one more, so its quantity shows whether that
  // tap counted.
  expect(asha.cart).toMatchObject([{ quantity: 1, cakeMessage: 'For Amma', addons: [{ quantity: 1 }] }]);
});

test('a tab, a row and the way back lead one page further', async () => {
  const page = await visit.openApp({ as: 'asha' });
  await tapTwice(page.getByRole('tab', { name: 'Abroad' }), 'Singapore');
  await page.getByRole('dialog', { name: 'All Countries' }).waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Account' }).click();
  await tapTwice(button(page, 'My Orders'), 'Red Roses Bouquet');
  await press(page, 'View Details');
  await tapTwice(button(page, 'Back'), 'Back');
  await arrive(page, 'My Orders');
  // Nor has Singapore's own site been opened beside the app.
  expect(page.context().pages()).toHaveLength(1);
});
