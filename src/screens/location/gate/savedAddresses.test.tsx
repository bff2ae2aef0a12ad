/*
 * Opens the gate against a test shop and checks which saved addresses it offers and which one is
 * ticked. Each test changes the shop's address book or adds a fault before opening, because the
 * gate asks for the addresses as it opens. The last table checks the height of the list by
 * calculation alone, without a screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AddressAction } from '@/store/addressBook';
import store from '@/store/store';
import { renderScreen } from '../../../../scripts/renderScreen';
import { testShop } from '../../../../scripts/testShop';
import { ADDRESS_HEIGHT, heightOfList } from './addressesInIndia';
import { GateMainViewScreen } from './GateMainViewScreen';

const shop = testShop();

const openGate = async () => {
  await shop.logInAsha();
  store.dispatch(AddressAction.resetData());
  renderScreen(GateMainViewScreen, 'GateMainViewScreen', {
    paramsInfo: { pageName: 'Home', selectedCountry: { countryName: 'India' } },
  });
};

test('addresses that did not arrive are no empty address book: they can be asked for again', async () => {
  shop.faults.add({ operation: 'userSavedAddresses', kind: 'fail', reply: { status: 404 } });
  await openGate();
  fireEvent.press(await screen.findByRole('button', { name: 'Try Again' }));
  // She stands on the second page, which nobody can scroll for yet.
  await screen.findByRole('radio', { name: /Priya Sen/ });
});

// Removing the first address moves Kamala Rao up one position, so a tick remembered by position
// would land on somebody else.
test('who was chosen stays ticked when somebody above is deleted', async () => {
  await openGate();
  fireEvent.press(await screen.findByRole('radio', { name: /Kamala Rao/ }));
  const { addresses } = shop.asha();
  shop.asha().addresses = addresses.slice(1);
  await openGate();
  await screen.findByRole('radio', { name: /Kamala Rao/, checked: true });
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  // The tests of this file share one shop object, so the full list goes back for those that
  // follow.
  shop.asha().addresses = addresses;
});

test('those in India are found behind a whole page of others', async () => {
  const { addresses } = shop.asha();
  const abroad = addresses.filter(({ countryGeoId }) => countryGeoId !== 'IND');
  // The prefix keeps the three copies of an address apart: an id '7' becomes '17', '27' and '37'.
  const more = [1, 2, 3].flatMap((copy) =>
    abroad.map((address) => ({ ...address, id: `${copy}${address.id}` })),
  );
  shop.asha().addresses = [...more, ...addresses];
  await openGate();
  await screen.findByRole('radio', { name: /Priya Sen/ });
  shop.asha().addresses = addresses;
});

test('the field comes with the addresses above it, which would push it down; some take too long', async () => {
  // A function, so that each call searches the screen as it is after the latest opening. The first
  // time, the address is then read without waiting, which fails unless it arrived no later than
  // the field.
  const findField = () => screen.findByLabelText(/pincode/);
  await openGate();
  await findField();
  screen.getByRole('radio', { name: /Kamala Rao/ });
  // This reply never comes, yet the field still has to appear.
  shop.faults.add({ operation: 'userSavedAddresses', kind: 'hang' });
  await openGate();
  await findField();
});

// Columns are rows, room and rows shown. Nine rows in a room of 40 still get 2.5, while two rows
// are shown whole.
test.each([
  ['all fit', 3, 300, 3],
  ['some do not', 9, 300, 3.5],
  ['hardly any does', 9, 40, 2.5],
  ['there are few', 2, 40, 2],
])('the list ends within a row unless it is whole: %s', (_, rows, room, shown) =>
  expect(heightOfList(rows, room) / ADDRESS_HEIGHT).toBe(shown),
);
