import { waitFor } from '@testing-library/react-native';
import { pause } from '@/base/pause';
import { asRecord } from '@/base/records';
import type { WrittenMessageCard } from '@/base/routes/deliveryDetails';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { addToCart } from '@/network/operations/cart';
import { showAlert } from '@/platform/alert';
import { facebookEvents } from '@/platform/facebookEvents';
import * as reachability from '@/platform/reachability';
import { CartCountAction } from '@/store/cartCount';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { openPage, request, sendTo, shown, takeDay, takeSlot } from './testPage';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const HOME = '560038';
const { ADDTOCART, BUYNOW } = AppConstant;
const shop = testShop('2027-05-12T10:30:00+05:30');

beforeEach(() => {
  store.dispatch(PdpAction.resetPdpData());
  hideToast();
  jest.clearAllMocks();
});

const sentForm = () => {
  const { text = '' } = shop.sent.findLast(({ operation }) => operation === 'addToCart') ?? {};
  return Object.fromEntries(new URLSearchParams(text.split(' ')[1]));
};
const lastToast = () => toastLayer.getState().toast?.text1;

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
  await sendTo(HOME);
  await takeDay(1);
  takeSlot(0);
};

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
  const { selectedDeliveryDate, sTimeSlotId, productDetails, productPrice } = shown();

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
  expect(went).toEqual([
    [
      'push',
      'AddOnsScreen',
      expect.objectContaining({ isBuyNow: 'Y', orderItemSeqId: expect.any(String), pos: 3 }),
    ],
  ]);
  expect(lastToast()).toBe('This Gift has been added to cart');
  await waitFor(async () =>
    expect(await Preferences.getItem(Preferences.GIFT_AGAIN_PRODUCTS)).toBe(
      `["${known.cakeOfThreeChoices}"]`,
    ),
  );

  const isBlank = () =>
    expect([shown().personalizedOptions, state().messagecardDetails]).toEqual([[], undefined]);
  isBlank();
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
  jest.spyOn(reachability, 'isConnected').mockRejectedValueOnce(new Error('No answer'));
  await page.ordering.addToCart(ADDTOCART);
  expect(went).toEqual([]);
  await pause(510);
  await page.ordering.addToCart(ADDTOCART);
  expect(went).toHaveLength(1);
  leave();
});

test('a second press does not order again while the phone still looks for its network', async () => {
  const { page, leave } = await openPage(request(known.cakeOfThreeChoices));
  await choose();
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
  expect(scrolled).toEqual(['top']);
  leave();
});

test('a digital gift needs neither place nor slot', async () => {
  const { page, went, leave } = await openPage(request(known.digitalGreeting));
  for (const { fieldName = '', contentType } of shown().productDetails?.personalizedInfo
    ?.personalizedOptions ?? [])
    enter(fieldName, contentType === 'TEXT' ? 'TEXT' : 'IMAGE', 'something');
  await page.ordering.addToCart(ADDTOCART);
  expect(sentForm()).toMatchObject({ pinCode: '110001', deliveryLocation: 'New Delhi' });
  expect(went[0]?.[1]).toBe('AddOnsScreen');
  leave();
});

test('a gift that comes on several days is ordered for all of them', async () => {
  const { page, leave } = await openPage(request(known.threeDaySurprise));
  await choose();
  await page.ordering.addToCart(ADDTOCART);
  const { itemDesiredDeliveryDate, itemDesiredDeliveryDatesList } = sentForm();
  expect(itemDesiredDeliveryDatesList?.split(',')).toEqual([
    itemDesiredDeliveryDate,
    '14-05-2027',
    '15-05-2027',
  ]);
  leave();
});

test.each([
  ['refused', { kind: 'fail', reply: { status: 200, data: { itemIndex: 1 } } } as const, false],
  ['lost on the way there', { kind: 'fail', reply: {} } as const, false],
  ['lost on the way back', { kind: 'malformed' } as const, true],
])('an order that was %s is reported as what it is', async (_, fault, isInCart) => {
  const { page, went, state, leave } = await openPage(request(known.cakeOfThreeChoices));
  await choose();
  shop.faults.add({ operation: 'addToCart', ...fault });
  await page.ordering.addToCart(ADDTOCART);
  await pause(510);
  expect(went.length > 0).toBe(isInCart);
  expect(jest.mocked(showAlert).mock.calls).toEqual(
    isInCart ? [] : [['Product not added to cart. Please change your delivery date or time.']],
  );
  expect([state().isOrdering, shown().sTimeSlotId !== '']).toEqual([false, true]);
  expect(asRecord(shown().productDetails).productId).toBeTruthy();
  leave();
});

test.each([
  ['is done', '', ['AddOnsScreen'], undefined],
  ['says that the cart has it otherwise', 'For Ravi', [], /as you had chosen it before/],
])('while nobody can say whether it has arrived, the next try %s', async (_, message, pages, told) => {
  const { page, went, leave } = await openPage(request(known.cakeOfThreeChoices));
  await choose();
  const sent = () => shop.sent.filter(({ operation }) => operation === 'addToCart').length;
  const before = sent();
  shop.faults.add({ operation: 'addToCart', kind: 'malformed' });
  shop.faults.add({ operation: 'isBuyNowOrGoToCart', kind: 'fail', reply: {}, times: 9 });
  await page.ordering.addToCart(ADDTOCART);
  await pause(510);
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Please try after sometime']]);
  expect([went, shown().sTimeSlotId !== '']).toEqual([[], true]);

  shop.faults.clear();
  jest.mocked(showAlert).mockClear();
  if (message) enter('msgOnCake', 'TEXT', message);
  await page.ordering.addToCart(ADDTOCART);
  await pause(510);
  expect([went.map(([, name]) => name), sent() - before]).toEqual([pages, 1]);
  expect(jest.mocked(showAlert).mock.calls).toEqual(told ? [[expect.stringMatching(told)]] : []);
  leave();
});

test('nor does one piece in the cart pass for a second one that was lost on the way there', async () => {
  const { page, went, leave } = await openPage(request(known.cakeOfThreeChoices));
  await choose();
  await page.ordering.addToCart(ADDTOCART);
  await waitFor(() => expect(shown().isProductAddedToCart).toBe(true));
  await pause(510);
  shop.faults.add({ operation: 'addToCart', kind: 'fail', reply: {} });
  await page.ordering.addToCart(ADDTOCART);
  expect([went.length, jest.mocked(showAlert).mock.calls.length]).toEqual([1, 0]);
  leave();
});

test('older gifts do not pass for one that never reached the cart', async () => {
  await addToCart({ product_id: known.cakeFromTomorrow, quantity: 1, pinCode: HOME });
  const { page, went, leave } = await openPage(request(known.cakeOfThreeChoices));
  await choose();
  shop.faults.add({ operation: 'cartItemCount', kind: 'fail', times: 9 });
  await store.dispatch(CartCountAction.fetchCartCount());
  shop.faults.clear();
  shop.faults.add({ operation: 'addToCart', kind: 'fail', reply: {} });
  await page.ordering.addToCart(ADDTOCART);
  expect(store.getState().cartCount.count).toBeGreaterThan(0);
  expect(went).toEqual([]);
  leave();
});
