/*
 * Checks how long a receiver chosen from the saved addresses on home stays with the place in
 * India: through a change in the address book, and up to the cart of a gift. beforeEach lets a
 * GateModel make that choice against the test shop and the app's store, and each test opens a gift
 * page on top of it. The store is shared, so the reset of its pdp part keeps the tests apart.
 */
import { newLocationDetails } from '@/base/location';
import { AppConstant } from '@/config/constants';
import { AddressAction } from '@/store/addressBook';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { bookEntry } from '../../../../shop/addresses';
import { known } from '../../../../shop/catalogue/known';
import { People, type SavedAddress } from '../../../../shop/people';
import { openPage, request, takeDay, takeSlot } from '../../product/testPage';
import { GateModel } from './gateModel';

const shop = testShop('2027-05-12T10:30:00+05:30');
const KAMALA = '20012';
const placeInIndia = () => store.getState().pdp.locationDetailsList?.get('india');

/** On home the shopper chooses Kamala, one of two people at her pincode: the shop would never guess who is meant. */
beforeEach(async () => {
  shop.visitors.people = new People();
  await shop.logInAsha();
  store.dispatch(PdpAction.resetPdpData());
  const asha = shop.asha();
  const kamala = asha.addresses.find(({ id }) => id === KAMALA) as SavedAddress;
  // Meena is a copy of Kamala under another id and stands first. Whoever looked for 560003 and
  // took the first match would get 30001 instead of 20012.
  asha.addresses = [{ ...kamala, id: '30001', name: 'Meena Das' }, ...asha.addresses];
  const home = { pageName: 'Home', selectedCountry: { countryName: 'India' } } as const;
  const gate = new GateModel(home, testNavigation().navigation);
  gate.onAddressSelect(bookEntry(kamala), 1);
  gate.close();
});

const sendTo = (pincode: string): Promise<void> =>
  store.dispatch(
    PdpAction.getDateAndShippingDetails({ ...newLocationDetails(), pincode, catalogID: 'india' }),
  );
/**
 * The place ends at Kamala's pincode again, yet she must not come back with it: the change to
 * 560038 has dropped her.
 */
const goElsewhereAndBack = async (): Promise<void> => {
  await sendTo('560038');
  await sendTo('560003');
};
const deleteKamala = async () => {
  await store.dispatch(AddressAction.deleteAddress({ viewIndex: 0, postalAddress: KAMALA }));
  // Only the person goes with the deleted address. The pincode stays in force, and the label
  // shrinks to pincode and city.
  expect(placeInIndia()).toMatchObject({ pincode: '560003', name: '' });
  expect(store.getState().pdp.delivery_location_name).toBe('560003, Bengaluru');
};

test('who was chosen on home has the name and street that the address book has by now', async () => {
  const { leave } = await openPage(request(known.cakeOfThreeChoices));
  // This changes the shop's record alone; the store learns of it through the fetch that follows.
  Object.assign(shop.asha().addresses.find(({ id }) => id === KAMALA) ?? {}, {
    name: 'Kamala Iyer',
    address: '9 Lake Road',
  });
  await store.dispatch(AddressAction.fetchAddresses({ viewIndex: 0 }));
  expect(placeInIndia()).toMatchObject({
    contactMechId: KAMALA,
    name: 'Kamala Iyer',
    address: '9 Lake Road',
  });
  expect(store.getState().pdp.delivery_location_name).toBe('Kamala Iyer-560003, Bengaluru');
  leave();
});

/** What the gift asks for. */
const choose = async (): Promise<void> => {
  await takeDay(1);
  takeSlot(0);
  const { productDetails, productDetailsMain } = store.getState().pdp;
  for (const { fieldName = '', contentType } of productDetails?.personalizedInfo?.personalizedOptions ?? [])
    store.dispatch(
      PdpAction.setPersonalizedDetails({
        personalizedOptions: { fieldName, contentType: contentType ?? 'TEXT', value: ['for you'] },
        productId: productDetailsMain?.productId ?? '',
        personalizedText: '',
      }),
    );
};

// Each row names the gift, what happens between opening its page and ordering, and the address id
// expected in the cart. An empty id means that no saved address goes with the gift, as with the
// e-mail greeting, although Kamala was chosen.
test.each<[string, string, () => unknown, string]>([
  ['a cake', known.cakeOfThreeChoices, () => undefined, KAMALA],
  ['a cake whose place was changed in between', known.cakeOfThreeChoices, goElsewhereAndBack, ''],
  ['a cake after her address was deleted', known.cakeOfThreeChoices, deleteKamala, ''],
  ['a greeting by e-mail', known.digitalGreeting, () => undefined, ''],
])('who was chosen on home gets %s, or is dropped', async (_, gift, happen, receiver) => {
  const { page, leave } = await openPage(request(gift));
  await happen();
  await choose();
  await page.ordering.addToCart(AppConstant.ADDTOCART);
  expect(shop.asha().cart.map(({ addressId }) => addressId)).toEqual([receiver]);
  leave();
});
