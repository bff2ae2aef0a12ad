/*
 * Plays a change of pincode at checkout for one of two equal cakes and checks what the cart holds
 * once the gift is ordered again. Each test goes from the address form to the product page by
 * changePincode and orders there with order. Where the question about the old gift opens, the
 * order hangs until it is answered, so those tests keep the promise, answer, and only then await
 * it. All share one shop and one store, whose cart, addresses and product data are set anew before
 * each test.
 */
import { waitFor } from '@testing-library/react-native';
import { newLocationDetails } from '@/base/location';
import type { CartAddressListScreenParams, UpdateAddressScreenParams } from '@/base/routes/deliveryDetails';
import type { PdpParams } from '@/base/routes/productAndCart';
import { toastLayer } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { fillCart } from '../../../scripts/fillCart';
import { testNavigation } from '../../../scripts/testNavigation';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { People } from '../../../shop/people';
import { UpdateAddressModel } from '../address/form/updateAddressModel';
import { DeliveryDetailsModel } from '../checkout/delivery/deliveryDetailsModel';
import { openPage, sendTo, takeDay, takeSlot } from './testPage';

const OLD = '560003';
const NEW = '110001';
const cake = { productId: known.cakeOfThreeChoices, placeName: 'A town', inDays: 1 };
const shop = testShop('2027-05-12T10:30:00+05:30');
/**
 * Place and message are enough to tell the cakes apart, as the product is the same. A newly
 * ordered gift stands first.
 */
const cart = () => shop.asha().cart.map(({ place, cakeMessage }) => [place, cakeMessage]);

/** What the address form of the gift at a place in the cart starts with. */
const openForm = async (cartIndex: number) => {
  const { navigation, went } = testNavigation();
  const delivery = new DeliveryDetailsModel({}, navigation);
  await delivery.getCartDetails();
  delivery.people.changeAddress(cartIndex, false);
  const { navigation: ofForm, went: wentOn } = testNavigation();
  // The form gets just what the delivery page handed over in its last navigation, callbacks
  // included.
  const form = new UpdateAddressModel(went.at(-1)?.[2] as UpdateAddressScreenParams, ofForm);
  const close = () => {
    form.close();
    delivery.close();
  };
  // Closing is left to the caller, since the form has to stay alive while it is filled in and
  // navigates.
  return { form, wentOn, close };
};

/** Two cakes for one pincode: the second is to go elsewhere. "Change Pincode?" leads to its page. */
const changePincode = async (reload = (params: unknown) => params) => {
  const { form, wentOn, close } = await openForm(1);
  // This name is only typed in, not saved as an address. It has to travel with the gift to the new
  // pincode.
  form.form.set({ toName: 'Lakshmi Iyer' });
  await form.navigateToPdp();
  close();
  const [, , params] = wentOn.at(-1) ?? [];
  // By default the params arrive untouched, with their callbacks; a test can pass a function that
  // changes them on the way.
  return openPage((reload(params) as PdpParams).param);
};

const order = async (opened: Awaited<ReturnType<typeof openPage>>, pincode: string) => {
  // The steps build on each other: takeSlot finds no slots until a day is selected, and the days
  // are those of the place.
  await sendTo(pincode);
  await takeDay(1);
  takeSlot(0);
  return opened.page.ordering.addToCart(AppConstant.ADDTOCART);
};

beforeEach(async () => {
  // The store outlives a test, so the product data of the last one has to go first.
  store.dispatch(PdpAction.resetPdpData());
  await shop.logInAsha();
  Object.assign(shop.asha(), { cart: [], addresses: [] });
  fillCart(shop, shop.asha(), [
    { ...cake, place: OLD },
    { ...cake, place: OLD },
  ]);
  const [first, second] = shop.asha().cart;
  Object.assign(first ?? {}, { cakeMessage: 'For Ravi' });
  // The second cake is the one that openForm(1) moves. Its message and card words mark what must
  // reach the new gift, while "For Ravi" must stay untouched.
  Object.assign(second ?? {}, { cakeMessage: 'For Lakshmi' });
  Object.assign(second?.fields ?? {}, { cardMsg: 'Happy birthday!', recipientname_card: 'Dear sister' });
});

/**
 * Undefined stands for no open sheet as well as for a different one, so it can be polled until the
 * question appears.
 */
const question = ({ page }: Awaited<ReturnType<typeof openPage>>) => {
  const { opened } = page.sheets;
  return opened?.name === 'sameGift' ? opened.about : undefined;
};

/** It goes on after the page has: a later test would find the words in its own cart. */
const wordsAreHandedOver = () =>
  waitFor(() =>
    expect(shop.asha().cart.find(({ place }) => place === NEW)).toMatchObject({
      cakeMessage: 'For Lakshmi',
      fields: { cardMsg: 'Happy birthday!', recipientname_card: 'Dear sister' },
    }),
  );

test('the old gift gives way to the one for the new pincode, with what was written for it', async () => {
  const opened = await changePincode();
  // Not awaited here: the order cannot finish before the question is answered below.
  const ordering = order(opened, NEW);
  await waitFor(() => expect(question(opened)).toMatchObject({ pincode: OLD }));
  // The page must not move on while the question is open.
  expect(opened.went).toEqual([]);
  // Meanwhile another phone puts a gift in: all numbers move.
  shop.asha().cart = [
    { ...shop.asha().cart[0], seqId: '00009', place: '400001' } as never,
    ...shop.asha().cart,
  ];
  // The gift put in front has moved the old cake one place down. A removal by its former index
  // would take out its neighbour instead.
  question(opened)?.remove();
  await ordering;
  expect(opened.went.at(-1)?.[1]).toBe('AddOnsScreen');
  opened.leave();
  await wordsAreHandedOver();
  expect(cart()).toEqual([
    ['400001', expect.anything()],
    [NEW, 'For Lakshmi'],
    [OLD, 'For Ravi'],
  ]);
  // Index 1 is the new cake, as the gift from the other phone stands at 0.
  const { form, close } = await openForm(1);
  expect(form.form.values).toMatchObject({ toName: 'Lakshmi Iyer', pincode: NEW, city: 'New Delhi' });
  close();
});

/**
 * Fills the columns of the tables below where a case has nothing to do.
 */
const nothing = () => undefined;
/** The only person known at the new pincode. */
const chooseNeha = () =>
  store.dispatch(
    PdpAction.getDateAndShippingDetails({
      ...newLocationDetails(),
      pincode: NEW,
      contactMechId: shop.asha().addresses[0]?.id ?? '',
    }),
  );

// The last column is the receiver that the delivery page shows for the new gift before anybody is
// picked there.
test.each<[string, choose: () => unknown, string | undefined]>([
  ['who was typed in for the new pincode is not taken for the only person known there', nothing, undefined],
  ['a saved person who was chosen there is not asked for again', chooseNeha, 'Neha Kapoor'],
])('%s', async (_, choose, first) => {
  // The addresses were emptied before the test; this puts back those at the new pincode. It must
  // come before choose, because chooseNeha reads the id of the first one.
  shop.asha().addresses =
    new People().findByFirstName('asha')?.addresses.filter(({ pincode }) => pincode === NEW) ?? [];
  const opened = await changePincode();
  await choose();
  const ordering = order(opened, NEW);
  await answerBy('remove')(opened);
  await ordering;
  opened.leave();
  await wordsAreHandedOver();

  const { navigation, went } = testNavigation();
  const delivery = new DeliveryDetailsModel({}, navigation);
  await delivery.getCartDetails();
  const receiver = () => delivery.store.getState().cart?.productDetails[0]?.addressDetails.toName;
  expect(receiver()).toBe(first);
  delivery.people.changeAddress(0, false);
  const [, , params] = went.at(-1) ?? [];
  // Plays the return from the address list with a person chosen. Nothing here awaits what the
  // callback starts, hence the waitFor on the next line.
  (params as CartAddressListScreenParams).onResultReceived(AppConstant.RESULT_OK);
  await waitFor(() => expect(receiver()).toBe('Neha Kapoor'));
  delivery.close();
});

type Opened = Awaited<ReturnType<typeof openPage>>;
const takeOutOld = () => {
  // Filters by message, since both cakes have the same place.
  shop.asha().cart = shop.asha().cart.filter(({ cakeMessage }) => cakeMessage !== 'For Lakshmi');
};
/**
 * Written before the order, so the new cake has words of its own, which those of the old one must
 * not replace.
 */
const writeAnew = ({ page }: Opened) =>
  page.personal.setpersonalisedMessage({ fieldName: 'msgOnCake', contentType: 'TEXT' }, 'For Amma');
/**
 * Takes the answer first and the page later, so that it fits into a table. Going back closes the
 * sheet without a call of remove, which SameGift takes as a no.
 */
const answerBy = (name: 'remove' | 'close') => async (opened: Opened) => {
  await waitFor(() => expect(question(opened)).toBeDefined());
  if (name === 'remove') question(opened)?.remove();
  else opened.page.back();
};
const RAVI = [OLD, 'For Ravi'];
const TWO = [RAVI, [OLD, 'For Lakshmi']];

// After the title come what happens before the order, the pincode ordered for, the answer to the
// question, and the cart that is left, newest gift first.
test.each<
  [string, before: (opened: Opened) => unknown, string, answer: (opened: Opened) => unknown, unknown[]]
>([
  ['both stay when the question is closed', nothing, NEW, answerBy('close'), [[NEW, ''], ...TWO]],
  ['a new message on the cake stays', writeAnew, NEW, answerBy('remove'), [[NEW, 'For Amma'], RAVI]],
  ['nobody is asked about the same pincode', nothing, OLD, nothing, [[OLD, ''], ...TWO]],
  ['nor about a gift that is gone', takeOutOld, NEW, nothing, [[NEW, ''], RAVI]],
])('%s', async (_, before, pincode, answer, left) => {
  const opened = await changePincode();
  before(opened);
  const ordering = order(opened, pincode);
  await answer(opened);
  await ordering;
  // The shopper reaches the add-ons in each case, whether or not a question was asked.
  expect([opened.went.at(-1)?.[1], cart()]).toEqual(['AddOnsScreen', left]);
  opened.leave();
});

test('a refused removal is told, and the shopper goes on with both', async () => {
  const errorMessage = 'Not now.';
  shop.faults.add({ operation: 'deleteCartItem', kind: 'fail', reply: { status: 400, errorMessage } });
  const opened = await changePincode();
  const ordering = order(opened, NEW);
  await answerBy('remove')(opened);
  await ordering;
  expect(toastLayer.getState().toast?.text1).toBe(errorMessage);
  // Three gifts: the new one and both old ones, as the refused removal changed nothing.
  expect([opened.went.at(-1)?.[1], cart().length]).toEqual(['AddOnsScreen', 3]);
  opened.leave();
});

test('what was written stays when nobody hears that the old gift is gone', async () => {
  // Only the answers are lost: the cart below ends without the old cake, so its words must have
  // reached the new one all the same.
  shop.faults.add({ operation: 'deleteCartItem', kind: 'cut', ms: 0, times: 4 });
  const opened = await changePincode();
  const ordering = order(opened, NEW);
  await answerBy('remove')(opened);
  await ordering;
  opened.leave();
  await waitFor(() => expect(cart()).toEqual([[NEW, 'For Lakshmi'], RAVI]));
});

test('a reload of the browser in between leaves both', async () => {
  // The round trip through JSON drops functions. Without its isThere callback the old gift raises
  // no question, which is why the order can be awaited directly.
  const opened = await changePincode((params) => JSON.parse(JSON.stringify(params)));
  await order(opened, NEW);
  expect([opened.went.at(-1)?.[1], cart().length]).toEqual(['AddOnsScreen', 3]);
  opened.leave();
});
