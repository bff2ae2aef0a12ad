/*
 * Runs the cart's address list model against a test shop and checks what the shopper is told, what
 * the cart holds and what the delivery page hears. Each test opens a page through `open`, which
 * records the callbacks in `calls` and the navigation in `went`, then drives the model as the
 * screen would. The shop, the mocked notices and the app's store are shared by the tests;
 * `beforeEach` sets up the shop and empties the record of notices.
 */
import type { UpdateAddressScreenParams } from '@/base/routes/deliveryDetails';
import { showNotice } from '@/platform/alert';
import { AddressAction } from '@/store/addressBook';
import store from '@/store/store';
import { testGift } from '../../../../scripts/testGift';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { makeLine } from '../../../../shop/cart';
import { gifts } from '../../../../shop/catalogue';
import { CartAddressListModel } from './cartAddressListModel';

jest.mock('@/platform/alert', () => ({ showNotice: jest.fn(), showAlert: jest.fn() }));

const shop = testShop();
/**
 * Flattens the arguments of every `showNotice` call into one list, oldest first, so tests can
 * compare messages directly.
 */
const notices = () => jest.mocked(showNotice).mock.calls.flat();

/** Three people live where the gift goes; it is for the one in the middle. */
beforeEach(async () => {
  // Without this the notices of one test would be counted in the next, as the mock lives as long
  // as the module.
  jest.clearAllMocks();
  shop.visitors.clear();
  await shop.logInAsha();
  const asha = shop.asha();
  asha.addresses = asha.addresses.map((address, index) =>
    index < 3 ? { ...address, pincode: '560038' } : address,
  );
  const [gift] = gifts;
  if (!gift) throw new Error('The shop is empty.');
  const where = { place: '560038', placeName: 'Bengaluru', booking: undefined };
  asha.cart = [makeLine(gift, gift.id, where, shop.clock, { contactMechId: '20012' })];
});

/**
 * Polls every 5 ms and has no limit of its own: a condition that never comes true ends with Jest's
 * timeout.
 */
const until = async (isDone: () => unknown) => {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 5));
};

const open = async (contactMechId = '20012') => {
  const { navigation, went } = testNavigation();
  const calls: unknown[][] = [];
  const page = new CartAddressListModel(
    {
      gift: testGift,
      item: {
        contactMechId,
        city: 'Bengaluru',
        countryGeoId: 'IND',
        countryName: 'India',
        postalcode: '560038',
        countryCode: '+91',
      },
      isDigitalProduct: false,
      productInfo: [],
      deliveryDetails: { isDateAvailable: true, isDateNotAdded: false, expiredTime: false },
      // The arguments are kept exactly as passed, which tells a save, `[-1]`, from a deletion,
      // `[-1, true, false]`.
      onResultReceived: (...result) => void calls.push(result),
      isMobileNumber: () => void calls.push(['isMobileNumber']),
    },
    navigation,
  );
  // Focus starts the first load; the list is ready only once `addressList` is set, hence the wait
  // below.
  page.focus();
  const state = () => page.store.getState();
  await until(() => state().addressList);
  // Looks in the current list, so an address has to be picked before it is deleted; a missing one
  // throws at once.
  const choose = (id: string) => {
    const address = state().addressList?.find((known) => known.contactMechId === id);
    if (!address) throw new Error(`no address ${id}`);
    return address;
  };
  return { page, went, calls, state, choose };
};

test('another address is chosen, and sent only when the shopper goes on', async () => {
  const { page, calls, state, choose } = await open();
  expect(state().addressList?.map(({ contactMechId }) => contactMechId)).toEqual(['20011', '20012', '20013']);
  page.select(choose('20013'));
  // Choosing changes the page's state alone; the cart still holds the old address until `save`.
  expect(shop.asha().cart[0]?.addressId).toBe('20012');

  // The fault hits the first `save` only: it gives the notice and no callback, and the second
  // attempt goes through.
  shop.faults.add({ operation: 'storeAddressDetails', kind: 'fail', reply: { status: 400 } });
  await page.save();
  expect([calls, notices()]).toEqual([[], ['Please try after sometime']]);
  await page.save();
  expect(shop.asha().cart[0]?.addressId).toBe('20013');
  expect([calls, notices().at(-1)]).toEqual([[[-1]], 'Address changed']);
});

test('after a deletion the next address is chosen, then the last, then none; the delivery page hears of it', async () => {
  const { page, calls, state, choose } = await open();
  // Fills the address book first, so that finding it empty later shows that the deletions reset
  // it.
  await store.dispatch(AddressAction.fetchAddresses({ viewIndex: 0 }));
  // From 20011, 20012, 20013: deleting the second moves 20013 into its place; deleting that leaves
  // nothing behind it, so the last one left, 20011, is taken; then the list is empty.
  for (const [deleted, next] of [
    ['20012', '20013'],
    ['20013', '20011'],
    ['20011', ''],
  ] as const) {
    await page.delete(choose(deleted));
    expect(state().selectedContactMechId).toBe(next);
  }
  // The address book loads them anew.
  expect(store.getState().addressReducer.addressList).toEqual([]);
  // As a swipe does, which nothing else hears of.
  page.close();
  // Three deletions lead to a single report, made on closing.
  expect(calls).toEqual([[-1, true, false], ['isMobileNumber']]);
});

test('after a deletion and a save the delivery page is told once; what another phone has deleted is gone, too', async () => {
  const { page, calls, state, choose } = await open();
  const asha = shop.asha();
  // Removes the address in the shop while the page still lists it, so the page's own deletion
  // finds nothing to delete.
  asha.addresses = asha.addresses.filter(({ id }) => id !== '20012');
  await page.delete(choose('20012'));
  expect([state().selectedContactMechId, notices()]).toEqual(['20013', ['Address deleted']]);
  await page.save();
  page.close();
  // The save has already reported, so closing adds no second result for the deletion.
  expect(calls).toEqual([[-1], ['isMobileNumber']]);
});

test('an address that is gone is not chosen, and nothing is sent', async () => {
  // No address has the id '1', so the load clears the choice and `save` stops before it sends
  // anything.
  const { page, calls, state } = await open('1');
  expect(state().selectedContactMechId).toBe('');
  await page.save();
  expect(notices()).toEqual(['Please add delivery address']);
  page.close();
  expect(calls).toEqual([['isMobileNumber']]);
});

test('a new address closes the list after the form, a changed one does not', async () => {
  const { page, went, calls, choose } = await open();
  // Plays the form's part: takes the parameters of the latest navigation and answers with -1, the
  // result for success.
  const saveForm = () => {
    const [, , form] = went.at(-1) as [string, string, UpdateAddressScreenParams];
    form.onResultReceived?.(-1);
  };
  page.edit(choose('20012'));
  expect(went.at(-1)).toMatchObject([
    'navigate',
    'UpdateAddressScreen',
    { action: '1002', gift: testGift, item: { countryName: 'India', toName: 'Kamala Rao' } },
  ]);
  saveForm();
  // The one entry in `went` is the way to the form; no `goBack` followed.
  expect([went.length, calls]).toEqual([1, [[-1]]]);
  page.add();
  saveForm();
  expect(went.at(-1)).toEqual(['goBack']);
  expect(calls).toEqual([[-1], [-1]]);
});
