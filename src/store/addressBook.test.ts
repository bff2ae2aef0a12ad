/*
 * Runs the address book's actions through the real store against a test shop, whose addresses and
 * faults each test changes as another phone or a bad connection would. Most checks compare the ids
 * in the store with those the shop holds at that moment. The store outlives a single test, so the
 * list is reset and loaded again before each.
 */
import { testShop } from '../../scripts/testShop';
import { AddressAction } from './addressBook';
import { PdpAction } from './pdp/pdpAction';
import { forgetShopper } from './shopper';
import store from './store';

const shop = testShop();
/** Ids of the addresses that the server keeps for Asha. */
const kept = () => shop.asha().addresses.map(({ id }) => id);
/**
 * Reads the store anew at each call. A result that is held on to stays as it was, since the
 * reducer returns new objects instead of changing old ones.
 */
const book = () => store.getState().addressReducer;
const listed = () => book().addressList.map((address) => address.postalAddress);

/** Every test begins with both pages of Asha's book. */
beforeEach(async () => {
  shop.visitors.clear();
  await shop.logInAsha();
  await store.dispatch(AddressAction.resetList({ viewIndex: 0 }));
  await store.dispatch(AddressAction.fetchMoreAddresses({ viewIndex: 1 }));
  // With five addresses a page, fewer than six would leave the second page empty and the tests of
  // further pages would prove nothing.
  expect(kept().length).toBeGreaterThan(5);
  expect(listed()).toEqual(kept());
});

test('a page that is loaded again stands once, and begins the list anew only when another phone has changed it', async () => {
  const [first, ...others] = shop.asha().addresses;
  Object.assign(first ?? {}, { name: 'Asha Iyer' });
  // The first page comes last on purpose: its ids and the count of nine are unchanged, so the
  // second page is kept, and the new name appears in its old place.
  for (const viewIndex of [1, 0]) await store.dispatch(AddressAction.fetchAddresses({ viewIndex }));
  expect(listed()).toEqual(kept());
  expect(book()).toMatchObject({
    page: 1,
    addressList: [{ toName: 'Asha Iyer' }, {}, {}, {}, {}, {}, {}, {}, {}],
  });

  shop.asha().addresses = others;
  // The shop now counts eight where the book knows nine, so the list is dropped and only the first
  // five are loaded.
  await store.dispatch(AddressAction.fetchAddresses({ viewIndex: 0 }));
  expect(listed()).toEqual(kept().slice(0, 5));
  expect(book().page).toBe(0);
});

test('a page that fails to load says so, and changes nothing else', async () => {
  const before = book();
  // A fault is used up by one request, which is why it is added again below and the last reset
  // succeeds.
  shop.faults.add({ operation: 'userSavedAddresses', kind: 'fail', reply: { status: 404 } });
  const more = store.dispatch(AddressAction.fetchMoreAddresses({ viewIndex: 2 }));
  // The flag is set before the request is awaited, so it can be checked without waiting.
  expect(book().loading).toBe(true);
  await more;
  expect(book()).toEqual({ ...before, error: true });

  shop.faults.add({ operation: 'userSavedAddresses', kind: 'fail', reply: { status: 404 } });
  await store.dispatch(AddressAction.resetList({ viewIndex: 0 }));
  expect(book()).toMatchObject({ addressList: [], error: true, addressFetched: false, showProgress: false });
  await store.dispatch(AddressAction.resetList({ viewIndex: 0 }));
  expect(book()).toMatchObject({ error: false, addressFetched: true });
});

test('nothing of a shopper who logs out is left or comes late', async () => {
  // These are started but not awaited, so that the logout overtakes all three. In the book, a page
  // is dropped once it is no longer the latest, and a deletion reports nothing once the owner has
  // changed.
  const late = [
    store.dispatch(AddressAction.fetchAddresses({ viewIndex: 0 })),
    store.dispatch(AddressAction.deleteAddress({ viewIndex: 0, postalAddress: kept()[5] ?? '' })),
    store.dispatch(PdpAction.getSavedAddress(0)),
  ];
  forgetShopper('logout');
  await Promise.all(late);
  expect(book()).toMatchObject({ addressList: [], addressFetched: false, totalResults: 0 });
  expect(store.getState().pdp.savedAddress).toEqual([]);
});

test('deleting takes out that very address, also when the list changes meanwhile', async () => {
  const [, second = ''] = kept();
  const deletion = store.dispatch(AddressAction.deleteAddress({ viewIndex: 1, postalAddress: second }));
  expect(book().progressLoaderVisible).toBe(true);
  // Waits until the shop has removed the address. The deletion itself still pauses for a second,
  // and the page fetched in that time shortens the list to five.
  while (kept().includes(second)) await new Promise((resolve) => setTimeout(resolve, 10));
  await store.dispatch(AddressAction.fetchAddresses({ viewIndex: 0 }));
  await deletion;

  expect(listed()).toEqual(kept().slice(0, 5));
  expect(book()).toMatchObject({ progressLoaderVisible: false, totalResults: kept().length });
});

test('only an address that is still there has not been deleted', async () => {
  const before = book();
  const [first = '', ...others] = kept();
  const last = others.at(-1) ?? '';
  shop.faults.add({ operation: 'deleteAddress', kind: 'fail', reply: { status: 404 } });
  // After the refusal the address is looked up and found, so the answer is false and the list
  // stays.
  expect(await store.dispatch(AddressAction.deleteAddress({ viewIndex: 1, postalAddress: first }))).toBe(
    false,
  );
  expect(book()).toEqual(before);

  // Nor has one of which nobody can tell.
  shop.faults.add({ operation: 'deleteAddress', kind: 'fail', reply: { status: 404 } });
  shop.faults.add({ operation: 'userSavedAddresses', kind: 'fail', reply: { status: 404 } });
  // Here the lookup fails too. It then gives undefined and not null, and only null counts as gone.
  expect(await store.dispatch(AddressAction.deleteAddress({ viewIndex: 1, postalAddress: first }))).toBe(
    false,
  );

  // On another phone, from which the server refuses it here.
  shop.asha().addresses = shop.asha().addresses.slice(0, -1);
  // The address was ninth, so the lookup begins on page 1 (8 / 5, rounded down), then goes through
  // both pages that eight addresses fill before it reports it gone.
  expect(await store.dispatch(AddressAction.deleteAddress({ viewIndex: 1, postalAddress: last }))).toBe(true);
  expect(listed()).toEqual(kept());
});

test('no address is missing after another phone has removed some from the pages before', async () => {
  const asha = shop.asha();
  await store.dispatch(AddressAction.resetList({ viewIndex: 0 }));
  asha.addresses = asha.addresses.slice(2);
  // Seven are left, so page 1 now holds just the last two, and two others have moved up to page 0.
  // The differing count makes the book load page 0 again as well.
  await store.dispatch(AddressAction.fetchMoreAddresses({ viewIndex: 1 }));
  expect(listed()).toEqual(kept());

  asha.addresses = asha.addresses.slice(1);
  const [postalAddress = ''] = kept();
  // Five are left where the book, which knew of seven, expects six. The deletion is therefore not
  // the only change, and the pages are loaded again.
  await store.dispatch(AddressAction.deleteAddress({ viewIndex: 1, postalAddress }));
  expect(listed()).toEqual(kept());
});

test.each([
  ['here, and it comes first', { operation: 'deleteAddress', kind: 'late', ms: 200 }],
  ['on another phone, and it comes last', { operation: 'userSavedAddresses', kind: 'late', ms: 1500 }],
] as const)(
  'no address is missing after one was deleted while a further page was on its way: %s',
  async (where, fault) => {
    const asha = shop.asha();
    // Doubles the nine addresses to eighteen, so that pages remain beyond the second. The copies
    // need ids of their own because the book keeps one entry for each id.
    asha.addresses = [
      ...asha.addresses,
      ...asha.addresses.map((address) => ({ ...address, id: `${address.id}-2` })),
    ];
    await store.dispatch(AddressAction.resetList({ viewIndex: 0 }));
    const [, second = ''] = kept();
    // The deletion pauses for 1000 ms: a page held up for 1500 ms is still on its way after that,
    // while a deletion held up for 200 ms lets the page come first.
    shop.faults.add(fault);
    const nextPage = store.dispatch(AddressAction.fetchMoreAddresses({ viewIndex: 1 }));
    if (where.startsWith('on another')) asha.addresses = asha.addresses.filter(({ id }) => id !== second);
    await Promise.all([
      nextPage,
      store.dispatch(AddressAction.deleteAddress({ viewIndex: 0, postalAddress: second })),
    ]);
    // Two full pages are expected, with the address that moved up from the third page closing the
    // gap.
    expect(listed()).toEqual(kept().slice(0, 10));
    expect(book()).toMatchObject({ loading: false, totalResults: kept().length });
  },
);
