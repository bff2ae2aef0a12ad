/*
 * Presses the order buttons of a product page that talks to a test shop, and checks what is sent,
 * which screen or block follows and what the shopper is told. The shop keeps the requests in
 * `sent` and takes prepared replies through `faults`, so a test sets its fault before the step
 * that should meet it. Most orders first need place, day and slot, which a helper chooses in that
 * order. Store, toast and recorded mock calls are shared and are cleared before each test.
 */
import { waitFor } from '@testing-library/react-native';
import { pause } from '@/base/pause';
import type { WrittenMessageCard } from '@/base/routes/deliveryDetails';
import { runValues } from '@/base/runValues';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { showAlert } from '@/platform/alert';
import { facebookEvents } from '@/platform/facebookEvents';
import { journal } from '@/platform/journal';
import * as reachability from '@/platform/reachability';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { openPage, request, rest, sendTo, shown, takeDay, takeSlot } from './testPage';

// Jest lifts this call above the imports, so the ordering code gets the mock as well and the tests
// can read the text that it was given.
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const HOME = '560038';
const { ADDTOCART, BUYNOW } = AppConstant;
const shop = testShop('2027-05-12T10:30:00+05:30');

beforeEach(() => {
  store.dispatch(PdpAction.resetPdpData());
  hideToast();
  // Forgets the recorded calls but leaves the mocks in place. A test can therefore claim that no
  // alert was shown, whatever earlier ones did.
  jest.clearAllMocks();
});

const sentForm = () => {
  // Reads the latest addToCart request, whose form fields follow the first space of its text. If
  // none was sent, the result is an object without fields.
  const { text = '' } = shop.sent.findLast(({ operation }) => operation === 'addToCart') ?? {};
  return Object.fromEntries(new URLSearchParams(text.split(' ')[1]));
};
const lastToast = () => toastLayer.getState().toast?.text1;

/**
 * Files the entry under the main product that is on the page at the moment of the call, so a gift
 * opened later does not own it.
 */
const enter = (fieldName: string, contentType: 'TEXT' | 'IMAGE', value: string) =>
  store.dispatch(
    PdpAction.setPersonalizedDetails({
      personalizedOptions: { fieldName, contentType, value: [value] },
      productId: shown().productDetailsMain?.productId ?? '',
      personalizedText: '',
    }),
  );

/** Everything that an order of a gift at home needs. */
const choose = async () => {
  // Place and day are awaited because the slot is picked from what their replies bring.
  await sendTo(HOME);
  await takeDay(1);
  takeSlot(0);
};

// The first three rows each go one step further than the one before, to reach the next check of
// findMissing. Photo and text expect no toast, because for them `ask` only marks the field and
// shows the block.
test.each<[missing: string, gift: string, () => unknown, toast: string | undefined, block: string]>([
  ['a place', known.cakeOfThreeChoices, () => undefined, 'Please Select Delivery Location', 'place'],
  ['a day', known.cakeOfThreeChoices, () => sendTo(HOME), 'Please Select Delivery Date', 'days'],
  [
    'a slot',
    known.cakeOfThreeChoices,
    async () => {
      await sendTo(HOME);
      await takeDay(0);
    },
    'Please Select Delivery Time Slot',
    'days',
  ],
  ['a photo', known.mugWithOnePhoto, choose, undefined, 'personal'],
  ['a text', known.plaqueOfTexts, choose, undefined, 'personal'],
])(
  'an order without %s is not sent, and the page shows what is missing',
  async (_, gift, prepare, toast, block) => {
    const { page, scrolled, leave } = await openPage(request(gift));
    await prepare();
    await page.ordering.addToCart(ADDTOCART);
    expect([lastToast(), scrolled]).toEqual([toast, [block]]);
    expect(shop.sent.some(({ operation }) => operation === 'addToCart')).toBe(false);
    leave();
  },
);

test('a cake goes into the cart as it stands on the page, and its message with it only', async () => {
  const { page, went, state, leave } = await openPage(
    request(known.cakeOfThreeChoices, { categoryId: 'cakes', pos: 3, isGiftAgain: true }),
  );
  await choose();
  const [onCake = {}] = shown().productDetails?.personalizedInfo?.personalizedOptions ?? [];
  page.personal.setpersonalisedMessage(onCake, 'Happy birthday, Amma');
  // Removes whatever the steps so far have shown, so that the toast read further down belongs to
  // the order.
  hideToast();
  const card: WrittenMessageCard = {
    cardMsg: 'With love',
    recipientname_card: 'Dear Amma',
    sendername_card: 'From Asha',
    occasion: 'BIRTHDAY',
    dontShowSName: 'N',
    wish_card: '',
  };
  page.store.setState({ messagecardDetails: card });
  // Read before the press, as the form has to match what the page showed then.
  const { selectedDeliveryDate, sTimeSlotId, productDetails, productPrice } = shown();

  // Both presses start in the same turn. The first sets isResting before it waits for anything, so
  // the second returns at once and a single request goes out.
  await Promise.all([page.ordering.addToCart(BUYNOW), page.ordering.addToCart(BUYNOW)]);
  expect(shop.sent.filter(({ operation }) => operation === 'addToCart')).toHaveLength(1);
  expect(sentForm()).toMatchObject({
    product_id: known.cakeOfThreeChoices,
    add_product_id: productDetails?.productId,
    price: `${productPrice?.price}`,
    pinCode: HOME,
    itemDesiredDeliveryDate: selectedDeliveryDate,
    timeSlotId: sTimeSlotId,
    add_category_id: 'cakes',
    cardMsg: 'With love',
    personalizedOptions: expect.stringContaining('Happy birthday, Amma'),
  });
  // BUYNOW opens the same screen as ADDTOCART would; the difference in the parameters is isBuyNow,
  // 'Y' instead of 'N'.
  expect(went).toEqual([
    [
      'push',
      'AddOnsScreen',
      expect.objectContaining({ isBuyNow: 'Y', orderItemSeqId: expect.any(String), pos: 3 }),
    ],
  ]);
  expect(lastToast()).toBe('This Gift has been added to cart');
  // The order does not wait for this list to be stored, so the test has to poll for it.
  await waitFor(async () =>
    expect(await Preferences.getItem(Preferences.GIFT_AGAIN_PRODUCTS)).toBe(
      `["${known.cakeOfThreeChoices}"]`,
    ),
  );

  const isBlank = () =>
    expect([shown().personalizedOptions, state().messagecardDetails]).toEqual([[], undefined]);
  isBlank();
  // The card is put back to show that opening another gift drops it too, not just an order.
  page.store.setState({ messagecardDetails: card });
  await page.loads.show(request(known.cakeFromTomorrow));
  isBlank();
  leave();
});

test('whatever breaks after a press, the next one orders', async () => {
  const { page, went, leave } = await openPage(request(known.cakeOfThreeChoices));
  await choose();
  jest.spyOn(facebookEvents, 'logEvent').mockImplementationOnce(() => {
    throw new Error('No such event');
  });
  // The rejection ends in the catch of order(), whose finally clears isSending. Without that the
  // later press would be dropped for good.
  jest.spyOn(reachability, 'isConnected').mockRejectedValueOnce(new Error('No answer'));
  await page.ordering.addToCart(ADDTOCART);
  expect(went).toEqual([]);
  // Just past the 500 ms in which a second tap is ignored; an earlier press would not reach the
  // order at all.
  await pause(510);
  await page.ordering.addToCart(ADDTOCART);
  expect(went).toHaveLength(1);
  leave();
});

test('a second press does not order again while the phone still looks for its network', async () => {
  const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
  await choose();
  // The network check takes 600 ms, longer than the 500 ms rest. At 510 ms isResting is false
  // again, and it is isSending that holds the second press back.
  jest.spyOn(reachability, 'isConnected').mockImplementationOnce(() => pause(600).then(() => true));
  const first = page.ordering.addToCart(ADDTOCART);
  await pause(510);
  await Promise.all([first, page.ordering.addToCart(ADDTOCART)]);
  expect(shop.sent.filter(({ operation }) => operation === 'addToCart')).toHaveLength(1);
  leave();
});

test('what was entered for one gift is neither sent with another nor counted for it', async () => {
  const { page, scrolled, leave } = await openPage(request(known.mugWithOnePhoto));
  enter('photo', 'IMAGE', 'https://example.com/asha.jpg');
  await page.loads.show(request(known.plantByHand));
  await choose();
  await page.ordering.addToCart(ADDTOCART);
  expect(sentForm().personalizedOptions).not.toContain('asha.jpg');
  // A photo asked for in vain would add 'personal' here. 'top' alone shows that the entries of the
  // mug do not count for the plant, and that nothing is missing.
  expect(scrolled).toEqual(['top']);
  leave();
});

test('a digital gift needs neither place nor slot', async () => {
  const { page, went, leave } = await openPage(request(known.digitalGreeting));
  // Photo and text are checked for digital gifts as well, so every field is filled before the
  // press.
  for (const { fieldName = '', contentType } of shown().productDetails?.personalizedInfo
    ?.personalizedOptions ?? [])
    enter(fieldName, contentType === 'TEXT' ? 'TEXT' : 'IMAGE', 'something');
  await page.ordering.addToCart(ADDTOCART);
  // No place was chosen: both values come from the defaultGeoDetails of the gift.
  expect(sentForm()).toMatchObject({ pinCode: '110001', deliveryLocation: 'By E-mail' });
  expect(went[0]?.[1]).toBe('AddOnsScreen');
  leave();
});

test('a gift that comes on several days is ordered for all of them', async () => {
  const { page, leave } = await openPage(request(known.threeDaySurprise));
  await choose();
  await page.ordering.addToCart(ADDTOCART);
  const { itemDesiredDeliveryDate, itemDesiredDeliveryDatesList } = sentForm();
  // The list begins with the chosen day itself and goes on with the days after it, joined by
  // commas into one field.
  expect(itemDesiredDeliveryDatesList?.split(',')).toEqual([
    itemDesiredDeliveryDate,
    '14-05-2027',
    '15-05-2027',
  ]);
  leave();
});

test('after a refusal the shopper reads why, and the page shows what is left; all that was chosen stays', async () => {
  const { page, went, state, leave } = await openPage(request(known.cakeOfThreeChoices));
  await choose();
  const { selectedDeliveryDate, sTimeSlotId } = shown();
  const errorMessage = 'This gift is sold out.';
  // A gift counts as added only with itemIndex 0, so a reply with status 200 and itemIndex 1 is a
  // refusal too. It brings no errorMessage and therefore gets the default text.
  for (const [reply, told] of [
    [{ status: 404, errorMessage }, errorMessage],
    [
      { status: 200, data: { itemIndex: 1 } },
      'Product not added to cart. Please change your delivery date or time.',
    ],
  ] as const) {
    // Emptied in each round, so that `asked` holds nothing from before this press.
    shop.sent = [];
    shop.faults.add({ operation: 'addToCart', kind: 'fail', reply });
    await page.ordering.addToCart(ADDTOCART);
    // The alert opens 500 ms after the refusal, and by then the rest between two taps is over as
    // well, so the next round can press.
    await pause(510);
    await rest();
    expect(jest.mocked(showAlert)).toHaveBeenLastCalledWith(told);
    const asked = shop.sent.map(({ operation }) => operation);
    expect(asked).toEqual(
      expect.arrayContaining(['getPriceAndEarliestShipDetails', 'isProductStockAvailable']),
    );
  }
  expect([went, state().isOrdering]).toEqual([[], false]);
  expect(shown()).toMatchObject({ selectedDeliveryDate, sTimeSlotId });
  leave();
});

describe('a lost answer', () => {
  beforeEach(async () => {
    await shop.logInAsha();
    shop.asha().cart = [];
  });
  const inCart = () => shop.asha().cart.map(({ productId }) => productId);
  const pages = (went: unknown[][]) => went.map(([, name]) => name);

  test('leaves one gift, and the next one is added, too', async () => {
    const { page, went, leave } = await openPage(request(known.cakeOfThreeChoices));
    await choose();
    const { productId } = shown().productDetails ?? {};
    shop.faults.add({ operation: 'addToCart', kind: 'cut', ms: 100 });
    await page.ordering.addToCart(ADDTOCART);
    expect([pages(went), inCart()]).toEqual([['AddOnsScreen'], [productId]]);

    // For all sends of a press: nobody knows, and the cart tells.
    await pause(510);
    await page.loads.show(request(known.cakeFromTomorrow));
    await choose();
    shop.faults.add({ operation: 'addToCart', kind: 'cut', ms: 100, times: 4 });
    await page.ordering.addToCart(ADDTOCART);
    // A reply without a status says nothing about the cart, so the shopper is led there instead of
    // being told of a refusal.
    expect([pages(went).at(-1), lastToast()]).toEqual([
      'CartScreen',
      'Please see here whether your gift has arrived',
    ]);
    await pause(510);
    await page.ordering.addToCart(ADDTOCART);
    expect(pages(went).at(-1)).toBe('AddOnsScreen');
    // Three presses make two lines: the press after the lost answer must not put the second cake
    // in twice.
    expect(inCart()).toHaveLength(2);
    leave();
  });

  test('of a server without ids leads to the cart', async () => {
    shop.once.isOn = false;
    const { page, went, leave } = await openPage(request(known.cakeOfThreeChoices));
    await choose();
    runValues.areRequestIdsKnown = false;
    shop.faults.add({ operation: 'addToCart', kind: 'malformed' });
    await page.ordering.addToCart(ADDTOCART);
    // Both switches outlive the test, so they are set back before the checks, where a failure
    // would skip the rest.
    shop.once.isOn = true;
    runValues.areRequestIdsKnown = true;
    expect([pages(went), inCart().length]).toEqual([['CartScreen'], 1]);
    expect(jest.mocked(showAlert)).not.toHaveBeenCalled();
    leave();
  });
});

describe('a press while days and prices are on their way', () => {
  const PRESSED = ['Add to Cart'];
  // Gives one entry for each 'Add to Cart' event in the journal. Comparing it with PRESSED proves
  // that a press is reported once, even if it goes on later.
  const told = () =>
    journal.of('facebook').flatMap(({ details }) => (details[0] === PRESSED[0] ? PRESSED : []));
  const sent = () => shop.sent.filter(({ operation }) => operation === 'addToCart').length;
  type Opened = Awaited<ReturnType<typeof openPage>>;
  // The kind 'fail' puts the given reply in place of the real one; with status 200 the page reads
  // it as a good answer with another price.
  const setPrice = (price: number) =>
    shop.faults.add({
      operation: 'getDeliveryDateAndGeoPrice',
      kind: 'fail',
      reply: { status: 200, data: { price } },
    });
  // Keeps the first delivery method as it is and changes its cost alone. The gift's own price
  // stays equal, so the difference has to show in the arrival string, which ends with the shipping
  // amount.
  const setDelivery = (price: number) => {
    const [[id, method] = ['']] = Object.entries(shown().currentShippingData?.[0] ?? {});
    const data = [{ [id]: { ...method, priceDetails: { price } } }];
    shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'fail', reply: { status: 200, data } });
  };

  // Each row acts after the press and before the replies; `orders` is the number of requests that
  // follow. The two price rows are stopped by takeUp, which compares price and arrival with those
  // noted at the press.
  test.each<[what: string, happens: (opened: Opened) => unknown, orders: number]>([
    ['goes on with them', () => undefined, 1],
    ['is none for another price', () => setPrice(9999), 0],
    ['is none for dearer delivery', () => setDelivery(999), 0],
    ['ends with another choice', ({ page }) => page.days.chooseDay(shown().calenderList[3] ?? ''), 0],
    ['ends with a look at something else', ({ page }) => page.sheets.open('price'), 0],
    ['ends with the page', ({ page }) => page.blur(), 0],
  ])('%s', async (_, happens, orders) => {
    journal.clear();
    const opened = await openPage(request(known.cakeOfThreeChoices));
    await choose();
    const [, heavier] = shown().productVariants;
    // Not awaited: the loader has to be busy at the press, or the order would go out at once
    // instead of being kept in `pressed`.
    const chosen = opened.page.variants.onVariantSelect(heavier?.variantKey ?? '', 1);
    await opened.page.ordering.addToCart(ADDTOCART);
    expect([opened.state().pressed?.press, sent()]).toEqual([ADDTOCART, 0]);
    happens(opened);
    await chosen;
    await rest();
    // A kept press is taken up by a timer after loading has ended, and nobody awaits the order
    // that it starts. Hence the pause, and another rest for the requests.
    await pause(50);
    await rest();
    expect([opened.state().pressed, sent(), told()]).toEqual([undefined, orders, PRESSED]);
    opened.leave();
  });

  test('orders the slot that was chosen meanwhile', async () => {
    const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
    await choose();
    const [, heavier] = shown().productVariants;
    const chosen = page.variants.onVariantSelect(heavier?.variantKey ?? '', 1);
    takeSlot(1);
    const { sTimeSlotId } = shown();
    // The press has to fall while the slot is empty, when followArrival keeps the arrival noted
    // last. That gap may be short, so the store is looked at every millisecond.
    await waitFor(() => expect(shown().sTimeSlotId).toBe(''), { interval: 1 });
    await page.ordering.addToCart(ADDTOCART);
    await chosen;
    await waitFor(() => expect(sent()).toBe(1));
    expect(sentForm()).toMatchObject({ timeSlotId: sTimeSlotId });
    leave();
  });

  test('is none for the last day when the one that was tapped is lost', async () => {
    const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
    await choose();
    shop.sent = [];
    // Only the reply for the tapped day fails. The previous day stays in force and nothing is
    // missing, so it is failedLoads.day that keeps takeUp from ordering.
    shop.faults.add({ operation: 'shippingAndTimeSlot', kind: 'fail', reply: { status: 502 } });
    page.days.chooseDay(shown().calenderList[3] ?? '');
    await page.ordering.addToCart(ADDTOCART);
    await rest();
    await pause(50);
    expect([shown().failedLoads.day, sent()]).toEqual([true, 0]);
    leave();
  });

  test('on a gift that has just opened leads to what it lacks', async () => {
    const { page, scrolled, leave } = await openPage(request(known.plantByHand));
    // Left running so that the press meets a busy loader. takeUp later goes on even if the price
    // has changed, because findMissing names the place, and order() then asks for it instead of
    // sending.
    const loading = page.loads.show(request(known.cakeOfThreeChoices));
    await page.ordering.addToCart(BUYNOW);
    await loading;
    await pause(50);
    // Opening a gift scrolls as well, so just the last move is compared.
    expect([lastToast(), scrolled.at(-1)]).toEqual(['Please Select Delivery Location', 'place']);
    leave();
  });
});
