/*
 * Checks that what is typed about a receiver survives the whole way: through the form, the request
 * and the shop, and back into form values. Each row of the table pairs a function that opens a
 * form with one that reads the saved address again through fromBook or fromCart. The test fills in
 * every field, saves, and compares both sides, with the fields listed in the last column expected
 * to be empty. At the end it makes sure that the masked requests hold none of the personal values.
 */
import type { SavedAddress } from '@/base/addresses';
import { maskSecrets } from '@/base/masking';
import { asRecord, asRecords, asText } from '@/base/records';
import type { UpdateAddressScreenParams } from '@/base/routes/deliveryDetails';
import { fetchAddress, fetchItemBasedAddress } from '@/network/operations/addresses';
import { parseCartAddressList } from '@/utils/addressLists';
import { testGift } from '../../../../scripts/testGift';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { bookEntry } from '../../../../shop/addresses';
import { makeLine } from '../../../../shop/cart';
import { gifts } from '../../../../shop/catalogue';
import type { AddressName, AddressValues } from './addressForm';
import { EditAddressModel } from './editAddressModel';
import { fromBook, fromCart } from './receiver';
import { UpdateAddressModel } from './updateAddressModel';

jest.mock('@/platform/alert', () => ({ showNotice: jest.fn(), showAlert: jest.fn() }));

const shop = testShop();
/**
 * Only the key, without the text of the title: fromBook and fromCart look titles up in an empty
 * list, so no text comes back.
 */
const sInfo = { salutationKey: 'MRS' };

/** Something else in each field. Whoever adds one to the forms adds it here, too. */
const inIndia: AddressValues = {
  toName: 'Kamala Devi Rao',
  attnName: 'kamala@example.com',
  phone: '9845099999',
  altPhone: '501234567',
  flatHouseNo: 'Flat 9',
  address1: '5 Temple Street',
  addressLine2: 'Malleswaram West',
  address3: '17',
  address2: 'Behind the temple',
  directions: 'Ninth Cross',
  doorbell: 'Rao',
  pincode: '560003',
  city: 'Bengaluru',
  countryGeoId: 'IND',
  countryCode: '91',
  altCountryCode: '971',
  addressType: 'office',
  sInfo,
  addressId: 'S-12',
  isAddressEditable: false,
  isPinEditable: true,
};
/**
 * Outside India the pincode is read from address2 and addressLine2 is left empty, which is why the
 * rows for abroad list addressLine2 as not asked.
 */
const inLondon = { ...inIndia, countryGeoId: 'GBR', countryCode: '44', pincode: 'N1 1RU', city: 'London' };

const params = {
  action: '1001' as const,
  isDigitalProduct: false,
  sInfo,
  // The test reads the outcome from the shop, so the callback has nothing to do.
  onResultReceived: () => undefined,
  productInfo: [],
  deliveryDetails: { isDateAvailable: true, isDateNotAdded: false, expiredTime: false },
};
/**
 * All that a form knows of a new receiver: the country, and for a gift in the cart also the place.
 * The other fields start empty.
 */
const startOf = ({ countryGeoId, countryCode }: AddressValues, postalcode?: string) => ({
  contactMechId: '',
  countryName: '',
  countryGeoId,
  countryCode,
  postalcode,
});
/**
 * The typed name finds the saved address again. inLondon copies it from inIndia, so one check
 * serves both.
 */
const isReceiver = ({ toName }: SavedAddress) => toName === inIndia.toName;

/**
 * Asks the shop itself, not the store of the app. If nobody is found, fromBook gets no item and
 * gives empty values, and the comparison fails.
 */
const inBook = async () => {
  const { data } = await fetchAddress({ viewIndex: 0 });
  const item = asRecords(asRecord(data).addressList).find(isReceiver) as SavedAddress;
  return fromBook({ item, sInfo: {} });
};
/**
 * No postal code is passed on, so the form starts without one.
 */
const newInBook = (typed: AddressValues) =>
  new UpdateAddressModel({ ...params, from: 'myaccount', item: startOf(typed) }, testNavigation().navigation);
const changedInBook = (typed: AddressValues) => {
  const [, kamala] = shop.asha().addresses;
  const siobhan = shop.asha().addresses.at(-1);
  // The entry must be of the same country as the typed values, because the form settles its checks
  // by the country it starts with.
  const known = typed.countryGeoId === 'IND' ? kamala : siobhan;
  if (!known) throw new Error('She is gone.');
  // Leaves one entry in the book, so the one found afterwards can only be the one that was
  // changed.
  shop.asha().addresses = [known];
  const asked = { item: bookEntry(known), sInfo, onAddressEdited: () => undefined };
  return new EditAddressModel(asked, testNavigation().navigation);
};

const inCart = async () => {
  const reply = await fetchItemBasedAddress({ cartItemIndex: 0, sdl: 'Y' });
  const address = parseCartAddressList(reply).find(({ toName }) => toName === inIndia.toName);
  // The address from the cart lies over the start values, so its own country wins: "GBR" replaces
  // the "IND" of inIndia.
  const item = { ...startOf(inIndia), ...address };
  return fromCart({ ...params, from: 'AddressList', gift: testGift, item, sInfo: {} });
};
const newInCart = (typed: AddressValues) => {
  const isIndian = typed.countryGeoId === 'IND';
  const gift = gifts.find(
    ({ catalogId, isDigital }) => catalogId === (isIndian ? 'india' : 'uk') && !isDigital,
  );
  if (!gift) throw new Error('The shop has no such gift.');
  // In India the place of a gift is the postal code, here "560003"; for the other catalogue it is
  // the code of a city.
  const place = isIndian ? typed.pincode : 'LON';
  const where = { place, placeName: typed.city, booking: undefined };
  // The cart gets exactly one line, which is the one inCart asks for with index 0.
  shop.asha().cart = [makeLine(gift, gift.id, where, shop.clock)];
  const form: UpdateAddressScreenParams = {
    ...params,
    from: 'CheckOut',
    gift: testGift,
    item: startOf(typed, place),
  };
  return new UpdateAddressModel(form, testNavigation().navigation);
};

/** What a report of a failed request may tell: it leads to nobody. */
const HARMLESS = [
  ...['pincode', 'city', 'countryGeoId', 'countryCode', 'altCountryCode'],
  ...['addressType', 'addressId'],
];
/** The texts of all that was sent, as such a report has them. */
const reported = () =>
  shop.sent.flatMap(({ text }) => [
    ...new URLSearchParams(asText(asRecord(maskSecrets({ body: text })).body)).values(),
  ]);

/** The last column: what the form does not ask for there, and nobody keeps. */
test.each<
  [
    string,
    AddressValues,
    (typed: AddressValues) => UpdateAddressModel | EditAddressModel,
    () => Promise<AddressValues>,
    AddressName[],
  ]
>([
  ['a new one of the book', inIndia, newInBook, inBook, ['address3', 'doorbell', 'addressId']],
  ['a changed one of the book', inIndia, changedInBook, inBook, ['address3', 'doorbell', 'addressId']],
  ['a changed one of the book, abroad', inLondon, changedInBook, inBook, ['addressLine2', 'addressId']],
  ['one of a gift in the cart', inIndia, newInCart, inCart, []],
  ['one of a gift in the cart, abroad', inLondon, newInCart, inCart, ['addressLine2']],
])('every field of a receiver is sent, kept and read again: %s', async (_, typed, open, reopen, notAsked) => {
  shop.visitors.clear();
  await shop.logInAsha();
  const page = open(typed);
  page.focus();
  // pending counts only the work that covers the page, and loading the titles is not part of it,
  // so both are awaited. Otherwise titles that arrive late could still refresh the form after it
  // has been filled.
  while (page.store.getState().pending || !page.store.getState().salutationObj.length)
    await new Promise((resolve) => setTimeout(resolve, 5));
  // Sets every field at once, including those that the page does not ask for, to show which of
  // them are kept.
  page.form.set(typed);
  await page.save();
  page.close();
  // Laid over the typed values below: for a new address of the book, address3 is typed as "17" but
  // expected as "".
  const nothing = Object.fromEntries(notAsked.map((name) => [name, '']));
  // These two flags say what may be edited in the form and are worked out anew on reading, so they
  // are left out on both sides.
  const { isPinEditable, isAddressEditable, ...read } = await reopen();
  const { isPinEditable: __, isAddressEditable: ___, ...expected } = { ...typed, ...nothing };
  expect(read).toEqual(expected);
  const told = reported();
  // Empty values are dropped, since "" would match any blank parameter of a request. The rest are
  // compared as whole values with the decoded parameters.
  const personal = Object.entries(typed).filter(([name, value]) => value && !HARMLESS.includes(name));
  expect(personal.filter(([, value]) => told.includes(value))).toEqual([]);
});
