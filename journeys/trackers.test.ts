/*
 * Checks what the tracking services are told while a cake is bought. ROAD lists the steps in
 * order, each with an action and the events expected from it. The test runs them in one page,
 * empties the app's journal through listen after each step, and files the events under the step's
 * name. Steps build on the state that earlier ones have left, so they cannot be reordered or run
 * alone. Expected facts are put together from shared constants that grow with the shopper's
 * choices.
 */
import type { Page } from 'playwright-core';
import type { JournalEntry } from '@/platform/journal';
import { known } from '../shop/catalogue/known';
import { settle, startVisit, type Visit } from './visit';

let visit: Visit;
beforeAll(async () => {
  visit = await startVisit({ asksForPlace: false });
});
afterAll(() => visit.close());

/**
 * Screens further down can stay in the document while hidden, so hidden buttons are dropped before
 * the last one is taken.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();
const radio = (page: Page, name: string | RegExp) => page.getByRole('radio', { name });
/**
 * Resolves once a heading with this name is visible, which keeps the events of an opening screen
 * within the step that opened it.
 */
const isOpen = (page: Page, name: string) =>
  page.getByRole('heading', { name }).filter({ visible: true }).first().waitFor();

/** Somebody else moves to where the gift goes, and is to have it. */
const changeReceiver = async (page: Page): Promise<void> => {
  // Works on the shop's own data, before the addresses are opened. The one address is replaced by
  // a copy with the gift's pincode; the others stay as they are.
  const asha = visit.asha();
  asha.addresses = asha.addresses.map((address) =>
    address.name === 'Kamala Rao' ? { ...address, pincode: '560038' } : address,
  );
  await button(page, /^Change address/).click();
  await page.getByText('4 Temple Street').click();
  await button(page, 'Save & Continue').click();
  await page.getByText('Kamala Rao', { exact: true }).filter({ visible: true }).waitFor();
};

/**
 * These parts follow the order of the choices: cake, place, day, method, slot. An event is
 * expected to carry what has been chosen by then, so the spreads below get longer from step to
 * step.
 */
const CAKE = { pid: 'KNOW101A', product_name: 'Cake Of Your Choice', product_price: 499 };
const PLACE = { pincode: '560038', area: 'Indiranagar' };
/**
 * Tied to the day at which the shop's clock starts; "tomorrow" has to fall on this date.
 */
const DAY = { date_of_delivery: '2027-03-02T00:00:00.000Z', is_date_tomorrow: true };
const METHOD = { delivery_shipping: 'Standard Delivery', delivery_shipping_fee: 0 };
const SLOT = { delivery_slot: '01:00 pm - 05:00 pm' };
const CHOSEN = { ...CAKE, ...PLACE, ...DAY, ...METHOD, ...SLOT };
/** A cake and two packets of candles, of which store credit pays a part. */
const COSTS = { cart_value: 247, vlr_cash_discount: -350, total_product_count: 1 };

/**
 * One cake at 499 and two packets of candles at 49 make 597. Store credit takes off 350, which
 * leaves the 247 in COSTS. Ids and quantities are lists in the same order: one of the first, two
 * of the second.
 */
const BOUGHT = { af_price: 597, af_content_id: 'KNOW101A, ADDN101', af_quantity: '1, 2' };
const ON_FACEBOOK = { 'Content Type': 'CAKE', ContentId: 'KNOW101A' };

/** The delivery page gets the price of both candles. */
const cartLines = (slot: string, candles: number) => ({
  '&&products': [
    ';KNOW101;1;499;;eVar26=02-03-2027|eVar27=Standard Delivery|eVar135=499|eVar91=Cake Of Your Choice',
    `eVar93=/gift/cake-of-your-choice|eVar95=${slot}|eVar102=12|eVar107= 0|eVar88=CAKE|eVar52= N|eVar85=Y`,
    'eVar34=KNOW101|eVar79=02 Mar 2027|eVar80=Y|eVar21=560038|eVar94=|eVar49=Indiranagar',
    `eVar51=Half Kg|Eggless|Vanilla|eVar99=KNOW101A|eVar109=SUP1,;ADDN101;2;${candles};;eVar135=${candles}`,
    'eVar91=Birthday Candles|eVar52=Y|eVar22=addon|eVar51=variant:n|eVar99=normal product',
  ].join('|'),
});
/**
 * The products form one long text that is compared as a whole, so order, spaces and separators
 * count. Slot and candles are written differently on the two pages: the cart gives the price of
 * one packet, 49, the delivery page that of two, 98. The payment step expects the cart's form
 * again.
 */
const CART = cartLines('13:00:00-17:00:00', 49);
const DELIVERY = cartLines('13:00 - 17:00 Hrs', 98);

/**
 * Facts may be left out. They then count as an empty object, which matches whatever facts were
 * sent, so just service and event are checked.
 */
type Told = [service: string, event: string, facts?: object];

/** What a shopper does from a gift's page to its payment, and what each service then hears. */
const ROAD: [what: string, act: (page: Page) => Promise<unknown>, told: Told[]][] = [
  [
    'opens the app, and a cake',
    (page) => isOpen(page, 'Cake Of Your Choice'),
    [
      ['attribution', 'af_login'],
      ['engagement', 'Custom Session Start'],
      ['engagement', 'SplashScreen Page Viewed'],
      ['engagement', 'Home Page Viewed', { page_type: 'HOME' }],
      ['engagement', 'Bottom Navigation Nav Icon Clicked', { icon_name: 'HOME' }],
      ['webAnalytics', 'aa:vlr ind:home:india'],
      ['attribution', 'af_content_view', { af_content_id: 'KNOW101', af_price: 499 }],
      ['engagement', 'PDP Page Viewed', CAKE],
      ['facebook', 'Content View', ON_FACEBOOK],
      ['webAnalytics', 'aa:vlr ind:pdp:cake of your choice', { 'app.event.prodview': '1' }],
    ],
  ],
  [
    'chooses the place',
    async (page) => {
      // The place comes before day and time, and the facts of the later steps rely on it.
      await button(page, 'Next: choose where it goes').click();
      await page.getByRole('textbox').filter({ visible: true }).fill('560038');
      await button(page, /560038/).click();
    },
    [
      // Once more when the page is back in front.
      ['attribution', 'af_content_view'],
      ['attribution', 'af_delivery_date', { af_date: '01-03-2027', af_pin: '560038' }],
      ['attribution', 'af_pincode_visit', { af_pin: '560038', af_serviceable: 'Y' }],
      ['engagement', 'Location Clicked', CAKE],
      ['engagement', 'Location Pincode Selected', { ...CAKE, pincode: '560038' }],
      ['engagement', 'Location Popup Viewed', { page_type: 'PDP', mandatory: true }],
      ['engagement', 'Location Saved', { ...CAKE, ...PLACE }],
      ['webAnalytics', 'aa:vlr ind:pdp:india', { 'app.delpincode': '560038' }],
    ],
  ],
  [
    'chooses the day',
    (page) => radio(page, /^Tomorrow/).click(),
    [
      ['attribution', 'af_delivery_date', { af_date: '02-03-2027', af_ship_name: 'Standard Delivery' }],
      ['engagement', 'Delivery Date Selected', { ...CAKE, ...PLACE, ...DAY, ...METHOD }],
      ['engagement', 'Delivery Shipping Viewed', { ...CAKE, ...PLACE, ...DAY }],
    ],
  ],
  [
    'chooses the time',
    (page) => radio(page, '01:00 pm - 05:00 pm').click(),
    [['engagement', 'Delivery Slot Selected', CHOSEN]],
  ],
  [
    'adds it to the cart',
    async (page) => {
      await button(page, 'Add To Cart').click();
      // Waits for the page of additions, because its own events are expected in this step, too.
      await isOpen(page, 'Buy Together');
    },
    [
      ['attribution', 'af_add_to_cart', { af_content_id: 'KNOW101A', af_price: 499, af_quantity: 1 }],
      ['engagement', 'Add To Cart Clicked', CHOSEN],
      ['engagement', 'Addon Viewed', CHOSEN],
      ['facebook', 'Add to Cart', ON_FACEBOOK],
      ['firebase', 'add_to_cart', { item_name: 'Cake Of Your Choice', item_value: 499 }],
      ['webAnalytics', 'aa:vlr ind:addons:india:cake of your choice', { 'app.event.addonshown': '1' }],
      ['webAnalytics', 'pdp:addtocart', { 'app.productsku': 'KNOW101A_EX' }],
    ],
  ],
  [
    'adds candles',
    async (page) => {
      await radio(page, 'Candles').click();
      await button(page, 'About Birthday Candles').click();
      // Brings the candles to two packets, the quantity that the events of this step and the sums
      // of the later ones count on.
      await button(page, 'One Birthday Candles more').click();
      await button(page, 'Add Gifts').click();
      await button(page, 'Continue').click();
      await isOpen(page, 'My Cart');
    },
    [
      ['attribution', 'af_add_to_cart', { af_content_id: 'ADDN101', af_price: 49, af_quantity: 2 }],
      ['attribution', 'af_view_cart', BOUGHT],
      ['engagement', 'Addon Continue Clicked', { ...CHOSEN, total_addon_quantity: 2 }],
      ['engagement', 'Cart Page Viewed', { cart_value: 597, is_addon_added: true }],
      ['firebase', 'addons_selected', { item_id: 'ADDN101', value: '49' }],
      ['webAnalytics', 'aa:vlr ind:checkout:cartsummary', CART],
      ['webAnalytics', 'addons:india:birthday candles', { 'app.addonid': 'addn101_2' }],
      ['webAnalytics', 'pdp:fbt:addtocart', { 'app.event.fbtproduct': '1' }],
    ],
  ],
  [
    'goes on to the delivery details',
    async (page) => {
      await button(page, /^Proceed/).click();
      await isOpen(page, 'Delivery Details');
    },
    [
      ['attribution', 'af_initiated_checkout', BOUGHT],
      [
        'engagement',
        'DA Page Viewed',
        {
          ...COSTS,
          pid_1: 'KNOW101A',
          product_url_1: expect.stringMatching(/\/gift\/cake-of-your-choice$/),
          image_url_1: expect.stringContaining('/pictures/'),
          recipient_name_1: 'Asha Rao',
          pincode_1: '560038',
        },
      ],
      ['engagement', 'Proceed To Checkout Clicked', COSTS],
      // The name is spelled so.
      ['facebook', 'Initate Checkout', ON_FACEBOOK],
      ['webAnalytics', 'aa:vlr ind:checkout:delivery_address', DELIVERY],
    ],
  ],
  [
    'takes another saved address',
    changeReceiver,
    [
      [
        'engagement',
        'Saved Address Selected',
        {
          ...CAKE,
          ...DAY,
          ...METHOD,
          delivery_slot: '13:00 - 17:00 Hrs',
          pincode: '560038',
          city: 'Bengaluru',
          country: 'India',
          recipient_mobile: '9845012345',
          recipient_address: '4 Temple Street',
        },
      ],
      ['webAnalytics', 'aa:vlr ind:checkout:delivery_address', DELIVERY],
    ],
  ],
  [
    'goes on to the payment',
    async (page) => {
      await button(page, 'Proceed To Pay').click();
      // The ways to pay must be on show before the step ends; the next one presses this button.
      await button(page, 'Net Banking').waitFor();
    },
    [
      ['attribution', 'af_payment_option', BOUGHT],
      ['engagement', 'PO Page Viewed', { ...COSTS, total_addon_count: 2 }],
      ['engagement', 'Proceed To Pay Clicked', { ...COSTS, is_vlr_cash_applied: true }],
      ['facebook', 'Added Payment Details'],
      ['webAnalytics', 'aa:vlr ind:checkout:paymentoption', CART],
    ],
  ],
  [
    'pays',
    async (page) => {
      await button(page, 'Net Banking').click();
      await radio(page, 'HDFC Bank').click();
      await button(page, /^Pay ₹/).click();
      // A button that begins with "Pay ₹" exists in the app and again in the bank's iframe. The
      // click above reaches the first, this one the second.
      await page
        .frameLocator('iframe')
        .getByRole('button', { name: /^Pay ₹/ })
        .click();
      await isOpen(page, 'Your Order Has Been Placed!');
    },
    [
      ['attribution', 'af_add_payment_info', { af_price: '247', af_payment_method: 'Net Banking' }],
      ['attribution', 'af_purchase', { ...BOUGHT, af_revenue: 597 }],
      ['engagement', 'Pay Now Clicked', { ...COSTS, payment_mode: 'NB', payment_mode_option: 'HDFC' }],
      ['engagement', 'Payment Mode Option Selected', { ...COSTS, payment_mode_option: 'HDFC Bank' }],
      ['engagement', 'Payment Mode Selected', { ...COSTS, payment_mode: 'Net Banking' }],
      ['engagement', 'ThankYou Page Viewed', COSTS],
      ['facebook', 'purchase', { ...ON_FACEBOOK, 'Number of Items': 1, ValueToSum: 597 }],
      ['firebase', 'Repeat_ecommerce_purchase_android', { transactionValue: 597 }],
      ['firebase', 'ecommerce_purchase', { success: 'Confirmed', value: 597 }],
      [
        'webAnalytics',
        'aa:vlr ind:checkout:ordersuccess',
        { 'app.totalrevenue': '597', 'app.paymethod': 'net banking' },
      ],
      ['webAnalytics', 'checkout:pay now', { ...CART, 'app.paymethod': 'net banking' }],
    ],
  ],
];

/**
 * An entry of the journal counts if its service is in this list and its call in the next. Other
 * notes, such as the context for crash reports, drop out that way.
 */
const SERVICES = ['attribution', 'engagement', 'facebook', 'firebase', 'webAnalytics'];
const EVENTS = ['logEvent', 'logPurchase', 'recordEvent', 'trackAction', 'trackState'];

/**
 * Heard and expected events are sorted by this same text, so that equal events stand at equal
 * places when the lists are compared.
 */
const nameOf = ([service, event]: Told): string => `${service} ${event}`;
/** Events of one moment come in any order. */
const sorted = (told: Told[]): Told[] =>
  told.toSorted((one, other) => (nameOf(one) < nameOf(other) ? -1 : 1));

/** What the services were told since the last time; that a screen has opened is left out. */
const listen = async (page: Page): Promise<Told[]> => {
  const text = await page.evaluate(() => {
    const { journal } = window as unknown as { journal: { entries: unknown[] } };
    // splice(0) hands over the entries and empties the journal in place, so the next call starts
    // after them. They travel as text, which leaves plain data on this side.
    return JSON.stringify(journal.entries.splice(0));
  });
  const entries: JournalEntry[] = JSON.parse(text);
  return entries
    .filter(({ service, call }) => SERVICES.includes(service) && EVENTS.includes(call))
    .map(({ service, call, details: [name, ...facts] }): Told => {
      // A purchase is logged without a name of its own, so it gets one here, and its facts stand
      // one place further on. With details [a, b, c] the facts of a purchase are c; for the other
      // calls a is the name and b the facts.
      const isPurchase = call === 'logPurchase';
      return [service, isPurchase ? 'purchase' : `${name}`, (facts[isPurchase ? 1 : 0] ?? {}) as object];
    })
    .filter(([, event]) => event !== 'af_page_visit');
};

test('all services hear of an order, from the gift to its payment, and of each step once', async () => {
  // Quantities and sums are expected for this one cake and its candles, so the cart must start
  // empty.
  visit.asha().cart = [];
  const param = { productId: known.cakeOfThreeChoices, currencyUomId: 'INR', catalogId: 'india' } as const;
  // The expected day is midnight in UTC, and a browser in another time zone could tell a different
  // moment. The journal is not emptied between this opening and the first step, so the events of
  // the start belong to that step.
  const page = await visit.openApp({ as: 'asha', screen: ['Pdp', { param }], timeZone: 'UTC' });
  const heard: Record<string, Told[]> = {};
  const expected: Record<string, Told[]> = {};
  // The name of the step is the key in both records, so no two steps may share one: the later
  // would replace the earlier.
  for (const [what, act, told] of ROAD) {
    await act(page);
    // Events can come a little after the action. Read too early, they would be missing here and
    // turn up in the next step.
    await settle(page);
    heard[what] = sorted(await listen(page));
    expected[what] = sorted(told).map(([service, event, facts = {}]) => [service, event, facts]);
  }
  // Compared once at the end, so a failure shows the differences of the whole road. Lists must
  // agree in length: a missing or repeated event fails the test, while additional facts within an
  // event are accepted.
  expect(heard).toMatchObject(expected);
});
