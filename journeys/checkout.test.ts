/*
 * Goes from the cart through the delivery details to the button that asks for the payment, for
 * gifts at home and abroad, with a login that ends and a delivery time that runs out. `proceed`
 * puts one gift into a person's cart in the shop and opens the app there; the small helpers then
 * press, type and wait. `person` is the shop's own record, so tests both prepare it and read from
 * it what the app has saved. The tests share one visit.
 */
import type { Page } from 'playwright-core';
import { type CartWish, fillCart } from '../scripts/fillCart';
import { known } from '../shop/catalogue/known';
import type { Person } from '../shop/people';
import { settle, startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

const cakeForMalleswaram: CartWish = {
  productId: known.cakeOfThreeChoices,
  place: '560003',
  placeName: 'Malleswaram, Bengaluru',
  inDays: 1,
};

/** Somebody with a gift in the cart goes on to the delivery details. */
const proceed = async (name: string, gift: CartWish): Promise<{ page: Page; person: Person }> => {
  const person = visit.shop.visitors.people.findByFirstName(name);
  if (!person) throw new Error(`The shop knows nobody called ${name}.`);
  // Several tests use the same person, so what an earlier one left in the cart has to go first.
  person.cart = [];
  fillCart(visit.shop, person, [gift]);
  const page = await visit.openApp({ as: name, screen: ['CartScreen', {}] });
  await press(page, 'Proceed');
  return { page, person };
};

/**
 * Of several visible buttons with one name the last is pressed, as a dialog or newer page tends to
 * stand later in the document. `exact` counts for texts only, not for patterns.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

/**
 * The keys are the fields' names and need only be a part of them; `fill` replaces what a field
 * already holds.
 */
const type = async (page: Page, texts: Record<string, string>): Promise<void> => {
  for (const [name, text] of Object.entries(texts))
    await page.getByRole('textbox', { name }).filter({ visible: true }).last().fill(text);
};

const isToReceive = (page: Page, name: string) => page.getByText(name, { exact: true }).last().waitFor();

/**
 * The amount has to be written as the button writes it: "449.10" with paise, but "149" without.
 */
const isAskedFor = (page: Page, rupees: string) =>
  page.getByRole('button', { name: `Pay ₹${rupees}`, exact: true }).waitFor();

test('a first order: who receives it, who sends it, what it says, a coupon, and on to the payment', async () => {
  const { page, person } = await proceed('vikram', cakeForMalleswaram);

  // The only gift has no address, so its form opens by itself.
  await type(page, {
    'Receiver’s Name*': 'Kamala Rao',
    'Receiver’s mobile number*': '9845012345',
    'House, Flat, Building, Block No.*': '4',
    'Flat No, Tower No, House No, House Name': '4 Temple Street',
    'Apartment, Street, Area, Sector, Village': 'Malleswaram West',
    Landmark: 'Behind the temple',
    '*Locality/Town': 'Malleswaram',
  });
  await press(page, 'Save & Continue');
  await isToReceive(page, 'Kamala Rao');

  await press(page, /^Sender's Details/);
  await press(page, 'Edit Details');
  await type(page, { 'Enter City': 'Surat' });
  await press(page, 'Save');
  await page.getByText('Surat').waitFor();

  await press(page, 'Add Free Message Card');
  await page.getByRole('radio', { name: 'Birthday' }).click();
  await type(page, { Message: 'Happy birthday, Amma!' });
  await press(page, 'Continue');
  await page.getByText('Free message card added!').waitFor();
  await press(page, 'Message On cake');
  await type(page, { 'Message on Cake': 'For Amma' });
  await press(page, 'Save Message');

  await press(page, /^Apply Coupon/);
  await type(page, { 'Coupon Code': 'SAVE10' });
  await press(page, 'Apply');
  // Ten per cent of ₹499 are ₹49.9, which leaves ₹449.1. The button for the payment writes the
  // same sum as 449.10.
  await page.getByText('Coupon Saving ₹49.9 (SAVE10)').waitFor();
  await page.getByText('₹ 449.1').first().waitFor();

  await press(page, 'Proceed To Pay');
  await isAskedFor(page, '449.10');
  // Nobody typed the card's "Dear Kamala Rao" and "From Vikram Shah": they have to come from the
  // receiver and the sender. The cart line has to point to the address that was just saved.
  expect(person).toMatchObject({
    sender: { senderCity: 'Surat' },
    addresses: [{ name: 'Kamala Rao', phone: '9845012345' }],
    cart: [
      {
        addressId: person.addresses[0]?.id,
        cakeMessage: 'For Amma',
        fields: {
          cardMsg: 'Happy birthday, Amma!',
          recipientname_card: 'Dear Kamala Rao',
          sendername_card: 'From Vikram Shah',
        },
      },
    ],
  });
});

// Unlike vikram, asha has an address for this place. Her store cash of ₹350 is taken off the
// cake's ₹499, which leaves ₹149.
test('when everything is known, one press leads to the payment', async () => {
  const { page } = await proceed('asha', cakeForMalleswaram);
  await isToReceive(page, 'Kamala Rao');
  await press(page, 'Proceed To Pay');
  await isAskedFor(page, '149');
});

test('a gift goes abroad', async () => {
  const london = { productId: known.abroad, place: 'LON', placeName: 'London', inDays: 6 };
  const { page, person } = await proceed('vikram', london);
  // The form for London has fields that the one for Bengaluru was not asked for, such as the
  // doorbell and the zip code.
  await type(page, {
    'Receiver’s Name*': 'Maya Shah',
    'Receiver’s mobile number*': '7700900456',
    'Flat No, Tower No, House No, House Name': 'Flat 3, Regent House',
    'House No.': '84',
    'Apartment, Street, Area, Sector, Village': 'Marylebone High Street',
    '* Doorbell Name': 'Shah',
    '* Zip Code': 'W1U 4QW',
  });
  await press(page, 'Save & Continue');
  await isToReceive(page, 'Maya Shah');
  await press(page, 'Proceed To Pay');
  await page.getByRole('button', { name: /^Pay ₹/ }).waitFor();
  // Country and city were not typed; they have to follow from the place the gift goes to.
  expect(person.addresses[0]).toMatchObject({ name: 'Maya Shah', countryGeoId: 'GBR', city: 'London' });
});

test('the login runs out on the way to the payment: after a new one the order is still there', async () => {
  const { page, person } = await proceed('asha', cakeForMalleswaram);
  await isToReceive(page, 'Kamala Rao');
  const { accessToken } = person;
  // The session has ended, and the key that renews it does not count any more.
  visit.shop.faults.add({ operation: 'getCartItems', kind: 'fail', reply: { status: 401 } });
  // Changed only after the page has loaded, so that the app holds a token the shop no longer knows
  // when it goes on to the payment.
  person.accessToken = 'another';
  await press(page, 'Proceed To Pay');

  await page.getByLabel('Enter Email Address').fill(person.email);
  // The former token has to count again before the login is completed, so that the requests after
  // it are accepted.
  person.accessToken = accessToken;
  await press(page, 'Continue');
  await page.getByLabel('One-time code').fill('1234');
  // No step leads back here: the login itself has to return to the delivery details, with the
  // receiver still chosen.
  await isToReceive(page, 'Kamala Rao');
  await press(page, 'Proceed To Pay');
  await isAskedFor(page, '149');
});

test('when the time for today runs out, the gift that needs another day comes into view', async () => {
  // Set before the app opens. The 150 seconds below then lead from 17:58 to half a minute past
  // 18:00.
  visit.setTime('2027-03-01T17:58:00+05:30');
  const { page } = await proceed('asha', { ...cakeForMalleswaram, inDays: 0 });
  await page.getByText('Time left to get delivered today').waitFor();
  await page.clock.fastForward(150_000);
  await page.getByText(/^Selected timeslot has expired/).waitFor();
  // The page scrolls to the gift, so places are measured only once it has come to rest.
  await settle(page);
  const header = await page.getByRole('heading', { name: 'Delivery Details' }).boundingBox();
  const field = await page.getByText('Delivery Date & Time Slot').last().boundingBox();
  // In sight means below the header's lower edge, not merely on the page. A field without a box
  // gives undefined and fails.
  expect(field?.y).toBeGreaterThan((header?.y ?? 0) + (header?.height ?? 0));
});
