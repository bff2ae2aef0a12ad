/*
 * Checks two rules about who gets a parcel: when the shop may fill in a receiver by itself, and
 * which details an address needs before a gift can go there. Cart lines are built from real
 * catalogue gifts, and the people are variations of one saved address.
 */
import { canReceive, withKnownReceivers } from './addresses';
import { makeLine } from './cart';
import { findGift } from './catalogue';
import { known } from './catalogue/known';
import { ShopClock } from './clock';
import { People, type SavedAddress } from './people';

const clock = new ShopClock();
/**
 * The leading comma skips the first address and takes the second.
 */
const [, kamala] = new People().findByFirstName('asha')?.addresses ?? [];
/**
 * Only id and name differ from Kamala's, so both live at the same place; the case with two people
 * depends on it.
 */
const meena = { ...kamala, id: '30001', name: 'Meena Das' } as SavedAddress;
/** Got a greeting by e-mail from London, once. */
const byMail = { ...meena, email: 'meena@example.com', address: '', pincode: '', city: 'London' };

/**
 * An id that the catalogue lacks stops the test here with a clear message.
 */
const line = (productId: string, place: string, placeName = place) => {
  const gift = findGift(productId);
  if (!gift) throw new Error(`There is no ${productId}.`);
  return makeLine(gift, productId, { place, placeName, booking: undefined }, clock);
};
const cake = line(known.cakeOfThreeChoices, '560003');
const greeting = line(known.digitalGreeting, '560003');
const bouquet = line(known.abroad, 'LON', 'London');

// Each row gives a title, the cart, the saved addresses and the expected address id for each line
// in cart order. An empty text means that nobody was guessed.
test.each([
  ['the only person at the place of the only parcel', [cake], [meena], ['30001']],
  ['nobody, when two people live there', [cake], [meena, kamala as SavedAddress], ['']],
  ['nobody, when another parcel goes there', [cake, line(known.plantByHand, '560003')], [meena], ['', '']],
  [
    'the same beside a parcel to elsewhere',
    [cake, line(known.plantByHand, '560038')],
    [meena],
    ['30001', ''],
  ],
  ['nobody who has deleted their address', [{ ...cake, hasLostReceiver: true }], [meena], ['']],
  ['nobody by e-mail', [cake, greeting], [{ ...meena, email: 'meena@example.com' }], ['30001', '']],
])('the shop guesses %s', (_, cart, addresses, receivers) =>
  expect(withKnownReceivers(cart, addresses).map(({ addressId }) => addressId)).toEqual(receivers),
);

test('a parcel needs a street, an e-mail needs none', () => {
  expect([greeting, bouquet].map((gift) => canReceive(byMail, gift))).toEqual([true, false]);
  // Adding the street alone is enough, though the pincode stays empty.
  expect(canReceive({ ...byMail, address: '221 Upper Street' }, bouquet)).toBe(true);
});
