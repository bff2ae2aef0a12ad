/*
 * Drives the delivery page's model against a test shop and checks what it does with receivers,
 * senders, cards and cake messages. Navigation is only recorded, so a test reads the parameters
 * handed to the next screen and calls their callbacks itself, as that screen would. Before each
 * test the same two gifts are put in the cart, and faults are added where lost or late answers
 * matter.
 */
import { waitFor } from '@testing-library/react-native';
import type { CartAddressListScreenParams, SendersInfoPopUpParams } from '@/base/routes/deliveryDetails';
import { toastLayer } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { getStoreAddress } from '@/network/forms/addresses';
import { storeAddressDetails } from '@/network/operations/addresses';
import { fillCart } from '../../../../../scripts/fillCart';
import { testNavigation } from '../../../../../scripts/testNavigation';
import { testShop } from '../../../../../scripts/testShop';
import { known } from '../../../../../shop/catalogue/known';
import type { Fault } from '../../../../../shop/faults';
import type { CartLine } from '../../../../../shop/orderTypes';
import { People, type SavedAddress } from '../../../../../shop/people';
import { DeliveryDetailsModel } from '../deliveryDetailsModel';

const shop = testShop('2027-03-01T10:00:00+05:30');

/**
 * Each call makes a new page on the same shop, so a second call stands for leaving and coming
 * back. The state is a function because the store holds a new one after a change.
 */
const open = async () => {
  const { navigation, went } = testNavigation();
  const page = new DeliveryDetailsModel({}, navigation);
  await page.getCartDetails();
  return { page, note: page.cart.note, went, state: () => page.store.getState() };
};

beforeEach(async () => {
  // Taken from a fresh set of people, as several tests write into the addresses.
  const addresses = new People().findByFirstName('asha')?.addresses;
  const asha = Object.assign(shop.asha(), { cart: [], addresses });
  // The gift filled in last stands first: index 0 is the greeting with number 00002, and index 1
  // is the cake with number 00001.
  fillCart(shop, asha, [
    { productId: known.cakeOfThreeChoices, place: '560038', placeName: 'Bengaluru', inDays: 1 },
    { productId: known.digitalGreeting, place: '110001', placeName: 'New Delhi', inDays: 1 },
  ]);
  await shop.logInAsha();
});

test('each gift leads to those who can receive it, or to the form when nobody is known', async () => {
  const asha = shop.asha();
  // Who lives where the cake goes is known, but not which of the two is meant; nobody has an e-mail address.
  const [home] = asha.addresses;
  // A second person now lives where the cake goes, so the list has to ask. The greeting finds
  // nobody with an e-mail address and leads to the form.
  asha.addresses = [...asha.addresses, { ...(home as SavedAddress), id: '30001', name: 'Ravi Rao' }].map(
    (address) => ({ ...address, email: '' }),
  );
  const { page, note, went, state } = await open();
  note((group) => ({ ...group, addressDetails: { ...group.addressDetails, noAddress: true } }));
  page.people.changeAddress(0, true);
  page.people.changeAddress(1, false);
  expect(went).toEqual([
    [
      'navigate',
      'UpdateAddressScreen',
      expect.objectContaining({
        action: '1001',
        from: 'CheckOut',
        gift: expect.objectContaining({ key: `00002 ${known.digitalGreeting}` }),
        item: expect.objectContaining({ contactMechId: '', city: '_NA_' }),
      }),
    ],
    [
      'navigate',
      'CartAddressListScreen',
      expect.objectContaining({
        gift: expect.objectContaining({ key: `00001 ${known.cakeOfThreeChoices}` }),
        item: expect.objectContaining({ contactMechId: '' }),
      }),
    ],
  ]);
  // Going to the receiver has taken away the mark that was set above.
  expect(state().cart?.productDetails[0]?.addressDetails.noAddress).toBe(false);
});

test('a card begins with the names that are known, and keeps those that were written', async () => {
  const { page, note, went, state } = await open();
  // The first gift gets a receiver but no written sender, the second a written sender but no
  // receiver.
  note((group, index) => ({
    ...group,
    addressDetails: { noAddress: false, ...(index === 0 && { toName: 'Amma' }) },
    messageDetails: { ...group.messageDetails, sendername_card: index === 1 ? 'Your neighbours' : '' },
  }));
  page.store.setState({ senderDetails: { ...state().senderDetails, senderName: 'Asha' } });
  await page.people.changeMessageCard(0);
  await page.people.changeMessageCard(1);
  // "Dear " with nothing after it is what is suggested for a receiver without a name.
  expect(went.map(([, , params]) => params)).toMatchObject([
    { item: { recipientname_card: 'Dear Amma', sendername_card: 'From Asha' } },
    { item: { recipientname_card: 'Dear ', sendername_card: 'Your neighbours' } },
  ]);
});

test('what bears the sender waits until the shop has told them; of two taps the last one counts', async () => {
  const { navigation, went } = testNavigation();
  const { people, getCartItem } = new DeliveryDetailsModel({}, navigation);
  // Only the cart is loaded, so the first tap finds the sender still unknown.
  await getCartItem();
  // Four failures leave the tap without a sender: no page opens, and a toast says so.
  shop.faults.add({ operation: 'getCurrentSenderInfo', kind: 'fail', times: 4 });
  await people.changeMessageCard(0);
  expect([went, toastLayer.getState().toast?.text1]).toEqual([[], 'Please try after sometime']);

  jest.useFakeTimers();
  shop.faults.add({ operation: 'getCurrentSenderInfo', kind: 'hang' });
  const asking = people.changeMessageCard(0);
  // The tap has to give up within these ten seconds, because the pretended clock is gone before it
  // is awaited.
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  await asking;

  shop.faults.add({ operation: 'getCurrentSenderInfo', kind: 'late', ms: 50, times: 2 });
  // Both taps wait for the same late answer, and only the card opens, as it was tapped last. The
  // list below has just two entries, so the hanging tap has opened nothing either.
  await Promise.all([people.showSenderPopUp(), people.changeMessageCard(0)]);
  await people.showSenderPopUp();
  expect(went).toMatchObject([
    ['navigate', 'CardMessageTemplate', { item: { sendername_card: 'From Asha Rao' } }],
    ['navigate', 'SendersInfoPopUp', { senderDetails: { senderName: 'Asha Rao' } }],
  ]);
});

test('a card does not wait for long for where the sender lives', async () => {
  Object.assign(shop.asha(), { addresses: [] });
  const { navigation, went } = testNavigation();
  const { people, getCartItem } = new DeliveryDetailsModel({}, navigation);
  await getCartItem();
  // Emptied so that the search below finds only what this tap asks for.
  shop.sent = [];
  shop.faults.add({ operation: 'getSystemProperty', kind: 'hang' });
  jest.useFakeTimers();
  const asking = people.changeMessageCard(0);
  const isAsked = () => shop.sent.some(({ operation }) => operation === 'getSystemProperty');
  // Steps of 0 ms let waiting promises go on without moving the clock, so the five seconds after
  // them begin only once the request is out. The bound ends the loop if it is never sent.
  for (let turn = 0; turn < 5000 && !isAsked(); turn += 1) await jest.advanceTimersByTimeAsync(0);
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  await asking;
  expect(went).toMatchObject([['navigate', 'CardMessageTemplate', {}]]);
});

test('a card goes on to greet who gets the gift, and bears who sends it; written names stay', async () => {
  const asha = shop.asha();
  const names = [
    ['Dear old friend', 'Your neighbours'],
    ['Dear Asha Rao', 'From Asha Rao'],
  ];
  // The greeting gets names that somebody wrote. The cake gets exactly those that would be
  // suggested, which is how a name is known to follow later changes.
  asha.cart = asha.cart.map((gift, index) => {
    const [recipientname_card = '', sendername_card = ''] = names[index] ?? [];
    return { ...gift, fields: { ...gift.fields, cardMsg: 'With love', recipientname_card, sendername_card } };
  });
  const { page, went, state } = await open();
  page.people.changeAddress(1, false);
  const [, , params] = went[0] ?? [];
  Object.assign(asha.addresses[0] ?? {}, { name: 'Lakshmi Iyer' });
  // Stands for the address screen reporting success, after the receiver was renamed in the shop.
  (params as CartAddressListScreenParams).onResultReceived(AppConstant.RESULT_OK);
  const cards = () =>
    asha.cart.map(({ fields }) => [fields.cardMsg, fields.recipientname_card, fields.sendername_card]);
  // The card is stored by requests that nobody hands back, so the test has to look until they have
  // arrived.
  await waitFor(() => expect(cards()[1]).toEqual(['With love', 'Dear Lakshmi Iyer', 'From Asha Rao']));

  const { senderInfo, senderDetails } = state();
  page.people.saveMobileNumber(senderInfo, { ...senderDetails, senderName: 'Asha and Ravi' });
  await waitFor(() => expect(cards()[1]).toEqual(['With love', 'Dear Lakshmi Iyer', 'From Asha and Ravi']));
  // Checked last, when both changes have had their chance to touch it.
  expect(cards()[0]).toEqual(['With love', 'Dear old friend', 'Your neighbours']);
});

test('the message on a cake is still there when the shopper has left the page and comes back', async () => {
  const { page } = await open();
  page.people.changeCakeMessage(1, '');
  page.people.saveCakeMessage('Happy birthday');
  await page.getCartItem();
  // The second page shares no state of its own with the first, so the message must come from
  // outside the model.
  const { state } = await open();
  const messages = [page.store.getState(), state()].map(({ cart }) =>
    cart?.productDetails.map(({ messageDetails }) => messageDetails.cakeMsg || ''),
  );
  expect(messages).toEqual([
    ['', 'Happy birthday'],
    ['', 'Happy birthday'],
  ]);
});

test('a message that nobody saved stands in its sheet again, and is not ordered', async () => {
  const { page, state } = await open();
  const { people, sheets } = page;
  people.changeCakeMessage(1, '');
  people.typeCakeMessage('Happy birth');
  // Closed without saving: the text is kept for the sheet but must not appear in the cart.
  sheets.close('cakeMessage');
  await page.getCartItem();
  expect(state().cart?.productDetails[1]?.messageDetails.cakeMsg).toBe('');
  people.changeCakeMessage(1, '');
  expect(sheets.opened).toMatchObject({ about: { text: 'Happy birth' } });
  // Saving an empty text also clears what was typed before, so the sheet opens empty.
  people.saveCakeMessage('');
  people.changeCakeMessage(1, '');
  expect(sheets.opened).toMatchObject({ about: { text: '' } });
});

const HAS_CHANGED = 'Your cart has changed meanwhile. Please look at it again.';
/**
 * What becomes of the shop's cart between opening the page and sending the address.
 */
type Happening = (cart: CartLine[]) => CartLine[];

// Each try names the outcome and the index that the address was sent to, or no index when nothing
// may be sent. With another gift in front the cake moves from index 1 to 2, and the request has to
// follow it.
test.each<[string, Happening, Partial<Fault>[], tries: [told: string, sentTo?: number][]]>([
  ['nothing has happened', (cart) => cart, [], [['done', 1]]],
  ['another gift has come', (cart) => [...cart.slice(0, 1), ...cart], [], [['done', 2]]],
  ['the gift is gone', (cart) => cart.slice(0, 1), [], [[HAS_CHANGED]]],
  ['the answer is lost', (cart) => cart, [{ operation: 'storeAddressDetails' }], [['done', 1]]],
  [
    'no answer comes at all',
    (cart) => cart,
    [{ operation: 'storeAddressDetails', times: 4 }],
    [
      ['Please try after sometime', 1],
      ['done', 1],
    ],
  ],
  [
    'it never arrives while the gift changes otherwise',
    (cart) => cart.map((line) => ({ ...line, cakeMessage: `${line.cakeMessage}!` })),
    [{ operation: 'storeAddressDetails', kind: 'fail', reply: {}, times: 4 }],
    [
      ['Please try after sometime', 1],
      ['done', 1],
    ],
  ],
])('an address is saved for the second gift, and %s', async (_, happen, faults, tries) => {
  const { page, went } = await open();
  page.people.changeAddress(1, false);
  const [, , params] = went[0] ?? [];
  const { gift } = params as CartAddressListScreenParams;
  const asha = shop.asha();
  // Unless a case says otherwise, the answer is unreadable.
  for (const fault of faults) shop.faults.add({ operation: '*', kind: 'malformed', ...fault });
  // Moved to the pincode of the cake, since the receiver has to live where the gift goes.
  const neha = asha.addresses[2]?.id ?? '';
  Object.assign(asha.addresses[2] ?? {}, { pincode: '560038' });
  for (const [told, sentTo] of tries) {
    shop.sent = [];
    // Applied before each try, so the gift that changes has changed once more when the second one
    // starts.
    asha.cart = happen(asha.cart);
    const outcome = await gift.send((cartItemIndex) =>
      storeAddressDetails(getStoreAddress({ cartItemIndex, selectedContactMechId: neha, userId: '' })),
    );
    // The first request of this try; when none was sent the number stays undefined, like the
    // missing index in the table.
    const [sent] = shop.sent.filter(({ operation }) => operation === 'storeAddressDetails');
    const number = sent && Number(/cartItemIndex=(\d)/.exec(sent.text)?.[1]);
    expect([outcome.isDone ? 'done' : outcome.why, number]).toEqual([told, sentTo]);
    // A reported success counts only if the shop has really stored the address on that line.
    if (outcome.isDone) expect(asha.cart[number ?? 0]?.addressId).toBe(neha);
  }
});

test('only the form of the sender is closed when it has something new', async () => {
  const { page, went, state } = await open();
  const { senderInfo, senderDetails } = state();
  // No form is open now, so nothing may be closed: a step back would leave the delivery page
  // itself.
  page.people.saveMobileNumber(senderInfo, { ...senderDetails, primaryContactNumber: '9876512345' });
  expect(went).toEqual([]);

  await page.people.showSenderPopUp();
  const [, , params] = went[0] ?? [];
  (params as SendersInfoPopUpParams).updateSenderDetails(senderInfo, {
    ...state().senderDetails,
    senderName: 'Asha and Ravi',
  });
  expect(went.at(-1)).toEqual(['goBack']);
  // As after a login in between, or on the way back from the payment.
  await page.getCartDetails();
  // Loading the page again must keep both changes, the number from the dialog and the name from
  // the form.
  expect(state().senderDetails).toMatchObject({
    senderName: 'Asha and Ravi',
    primaryContactNumber: '9876512345',
  });
});
