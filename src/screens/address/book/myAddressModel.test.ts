/*
 * Runs the address book's model against a test shop and the real store, to check what edit does
 * when the address has changed since it was listed. Each case logs in, lets the first page load,
 * alters the shop's data behind the model's back and then calls edit. The outcome is read from the
 * last navigation and from the notices shown.
 */
import { showNotice } from '@/platform/alert';
import store from '@/store/store';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { People, type Person } from '../../../../shop/people';
import { MyAddressModel } from './myAddressModel';

jest.mock('@/platform/alert', () => ({ showNotice: jest.fn(), showAlert: jest.fn() }));

const shop = testShop();
const PRIYA = '20016';
const listed = () => store.getState().addressReducer.addressList.map(({ postalAddress }) => postalAddress);

/** Another phone has moved Priya to the second page, and then something else has happened. */
test.each<[string, (asha: Person) => void, unknown, string[]]>([
  ['is changed', () => undefined, expect.objectContaining({ postalAddress: PRIYA, phone: '9000000000' }), []],
  [
    'is gone',
    (asha) => {
      // Finding no such address is a different answer from failing to ask, and each has its own
      // notice.
      asha.addresses = asha.addresses.filter(({ id }) => id !== PRIYA);
    },
    undefined,
    ['This address has been deleted'],
  ],
  [
    'cannot be asked for',
    () => shop.faults.add({ operation: 'userSavedAddresses', kind: 'fail', reply: { status: 404 } }),
    undefined,
    ['Please try after sometime'],
  ],
])('the form opens with an address as it is by now: it %s', async (_, happen, item, notices) => {
  // The mocked notices, the shop's people and the store outlast a case, so calls and data are
  // renewed before each one.
  jest.clearAllMocks();
  shop.visitors.people = new People();
  await shop.logInAsha();
  const asha = shop.asha();
  const [first, ...others] = asha.addresses;
  // Puts Priya at the head and leaves the first address out, so that she is on the page that
  // loads.
  asha.addresses = [...others.filter(({ id }) => id === PRIYA), ...others.filter(({ id }) => id !== PRIYA)];
  const { navigation, went } = testNavigation();
  const page = new MyAddressModel({}, navigation);
  page.focus();
  while (!listed().length) await new Promise((resolve) => setTimeout(resolve, 5));

  if (first) asha.addresses = [...others, first].map((known) => ({ ...known, phone: '9000000000' }));
  happen(asha);
  // edit reads just the id from this record. The old phone number in it would show up in the
  // result if the form were opened with what was listed.
  await page.edit({ postalAddress: PRIYA, phone: '9830098300' });
  const [, , params] = went.at(-1) ?? [];
  expect([(params as { item?: unknown })?.item, jest.mocked(showNotice).mock.calls.flat()]).toEqual([
    item,
    notices,
  ]);
  page.close();
});
