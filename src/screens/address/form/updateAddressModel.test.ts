/*
 * Drives the address form's model without a screen: a test opens it, types or chooses values,
 * saves, and then compares what the test shop stored, which notices were shown and which
 * navigation calls were recorded. openForBook and openForGift both build on open, which waits
 * until the form has loaded. The shop is shared by the tests of the file, so beforeEach gives it
 * new people and forgets the draft of the address book, and afterEach closes the forms that were
 * opened.
 */
import type { AddressFormStart, UpdateAddressScreenParams } from '@/base/routes/deliveryDetails';
import type { PincodeForAddress } from '@/base/routes/loginAndPlace';
import { FeatureControl } from '@/config/featureControl';
import { showNotice } from '@/platform/alert';
import { ContactPicker } from '@/platform/contactPicker';
import { AddressAction } from '@/store/addressBook';
import store from '@/store/store';
import { getAutocompletePredictions } from '@/utils/placesService';
import { testGift } from '../../../../scripts/testGift';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { makeLine } from '../../../../shop/cart';
import { gifts } from '../../../../shop/catalogue';
import { People, type SavedAddress } from '../../../../shop/people';
import type { AddressTextName } from './addressForm';
import { unsavedAddress } from './unsavedAddress';
import { UpdateAddressModel } from './updateAddressModel';

// jest lifts these mocks above the imports, so the model already gets them when it loads. The
// notices can then be read back, and a test decides which contact is picked.
jest.mock('@/platform/alert', () => ({ showNotice: jest.fn(), showAlert: jest.fn() }));
jest.mock('@/platform/contactPicker', () => ({ ContactPicker: { selectContact: jest.fn() } }));

const start = {
  action: '1001',
  isDigitalProduct: false,
  sInfo: { salutationValue: 'Mr.', salutationKey: 'MR' },
} as const;
const india = { countryGeoId: 'IND', countryName: 'India', countryCode: '91', contactMechId: '' };
const forBook = { ...start, from: 'myaccount', item: india } as const;

const shop = testShop();
/**
 * Holds the models of the running test, so that afterEach can close those that a failed test left
 * open.
 */
const opened: UpdateAddressModel[] = [];
/**
 * Each notice is one text, so flattening the argument lists gives the texts in the order they were
 * shown.
 */
const notices = () => jest.mocked(showNotice).mock.calls.flat();

beforeEach(async () => {
  // The sessions stay: a form of the last test may still be loading.
  shop.visitors.people = new People();
  // Drafts for the book live in a module-level store under one key, so text left by one test would
  // otherwise fill the form of the next.
  unsavedAddress(forBook).drop();
  await shop.logInAsha();
  // The cases type a house number and a locality and expect checks on them. The flag is set before
  // each test because restoreAllMocks puts it back afterwards.
  jest.replaceProperty(FeatureControl, 'enableHouseNumberLocality', true);
});
afterEach(() => {
  // splice(0) empties the list while handing its pages over, so the next test starts with none. A
  // page may already have been closed by its own test, so close has to bear a second call.
  for (const page of opened.splice(0)) page.close();
  jest.restoreAllMocks();
  // Forgets the recorded calls, so that notices() starts empty in the next test.
  jest.clearAllMocks();
});

/**
 * Looks again every 5 ms and has no limit of its own: a condition that is never met ends with
 * jest's timeout for the test.
 */
const until = async (isDone: () => unknown) => {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 5));
};

/**
 * Opens a form as its screen would: build the model, give it focus, then wait until no request is
 * pending. Typing earlier could race with the settings of the country.
 */
const open = async (params: UpdateAddressScreenParams) => {
  const { navigation, went } = testNavigation();
  const page = new UpdateAddressModel(params, navigation);
  opened.push(page);
  page.focus();
  // What the country asks for
  await until(() => page.store.getState().pending === 0);
  // Types the fields one by one in the order they are written in the object, through the same
  // form.type that reports each change to the model.
  const type = (texts: Partial<Record<AddressTextName, string>>) => {
    for (const [name, text] of Object.entries(texts)) page.form.type(name as AddressTextName, text);
  };
  // A function and not a value, because the errors have to be read anew after each save.
  const errors = () => page.form.store.getState().errors;
  return { page, went, type, errors };
};

const openForBook = async () => {
  const onAddNewAddress = jest.fn();
  const form = await open({ ...forBook, onAddNewAddress });
  // Plays the pincode screen: the model pushes it with a callback among its parameters, and
  // calling that with a pincode and its area is what a choice there does. The wait covers the
  // lookup that may follow.
  const choosePincode = (pincode: string, area: string) => {
    form.page.place.choosePincode();
    const [, , asking] = form.went.at(-1) as [string, string, PincodeForAddress];
    asking.savePincodeAndLocation({ [pincode]: area });
    return until(() => form.page.store.getState().pending === 0);
  };
  return { ...form, onAddNewAddress, choosePincode };
};

/**
 * Passes the checks as it stands, apart from the pincode, which is chosen and not typed.
 */
const kamala = {
  toName: 'Kamala Rao',
  phone: '9845012345',
  flatHouseNo: '4',
  address1: '4 Temple Street',
  addressLine2: 'Malleswaram West',
  directions: 'Malleswaram',
};

describe('for the address book', () => {
  test('a refused or lost address stays in the form; a saved one closes it, once', async () => {
    const { page, went, type, onAddNewAddress, choosePincode } = await openForBook();
    type(kamala);
    await choosePincode('560003', 'Malleswaram');
    const before = page.form.values;
    // Meant for the first save alone; the save further down goes through with the same values.
    shop.faults.add({ operation: 'addNewAddress', kind: 'fail', reply: { status: 400 } });
    await page.save();
    expect(notices()).toEqual(['Please try after sometime']);
    // The first recorded call is the push of the pincode screen, so an empty rest means that the
    // form stayed open. The values must equal those from before the refusal.
    expect([onAddNewAddress.mock.calls, went.slice(1), page.form.values]).toEqual([[], [], before]);

    const count = shop.asha().addresses.length;
    await page.save();
    // Saving again is deliberate: the model remembers that it is done and sends nothing, so the
    // shop has one more address, not two, and the opener is told once.
    await page.save();
    expect(shop.asha().addresses).toHaveLength(count + 1);
    expect(shop.asha().addresses[0]).toMatchObject({
      name: 'Kamala Rao',
      city: 'Bengaluru',
      pincode: '560003',
      salutation: 'MR',
      altCountryCode: '91',
    });
    expect(onAddNewAddress).toHaveBeenCalledTimes(1);
    expect(went.slice(1)).toEqual([['goBack']]);
    expect(notices().at(-1)).toBe('Address added successfully!');
  });

  test('the position of an area goes with it, also when that is chosen right before', async () => {
    const { page, type, choosePincode } = await openForBook();
    type(kamala);
    await choosePincode('560038', 'Indiranagar');
    const [area] = await getAutocompletePredictions('indiranagar');
    // Not awaited on purpose: the position may still be loading when the save starts, and the save
    // itself has to wait for it.
    if (area) page.areas.choose(area);
    await page.save();
    expect(shop.sent.find(({ operation }) => operation === 'addNewAddress')?.text).toMatch(/latitude=12\.9/);
  });

  test('an address is kept once, however often the answer to it is lost', async () => {
    const { page, type, went, choosePincode } = await openForBook();
    type(kamala);
    await choosePincode('560003', 'Malleswaram');
    const count = shop.asha().addresses.length;
    // The shop's answer is unreadable here, so the form cannot tell whether the address was
    // stored. The count of nine leaves room for repeated requests within the one save.
    shop.faults.add({ operation: 'addNewAddress', kind: 'malformed', times: 9 });
    await page.save();
    expect([notices(), went.at(-1)?.[0]]).toEqual([['Please try after sometime'], 'push']);
    shop.faults.clear();
    await page.save();
    // Both saves together may add one address, so the second must not store a copy of what the
    // first may already have brought to the shop.
    expect([shop.asha().addresses.length, went.at(-1)?.[0]]).toEqual([count + 1, 'goBack']);
  });

  test('the city always belongs to the pincode', async () => {
    const { page, type, errors, choosePincode } = await openForBook();
    type(kamala);
    await choosePincode('560003', 'Malleswaram');
    expect(page.form.values.city).toBe('Bengaluru');
    // Nobody knows its city.
    await choosePincode('999999', '');
    // The missing city is what stops this save, before anything is sent: the same pincode passes
    // below as soon as an area comes with it, and that area then serves as the city.
    await page.save();
    expect(errors()).toEqual({ pincode: 'Please enter valid pincode' });
    expect(shop.sent.some(({ operation }) => operation === 'addNewAddress')).toBe(false);
    await choosePincode('999999', 'Ladakh');
    await page.save();
    expect(shop.asha().addresses[0]).toMatchObject({ pincode: '999999', city: 'Ladakh' });
  });

  test('each check shows its reason, in the order of the form', async () => {
    const { page, type, errors, choosePincode } = await openForBook();
    // Each step expects exactly one error and then types the cure, which uncovers the next one.
    // Blanks count as empty, so the name fails twice. '4 Temple S' has 10 characters and just
    // passes, while the empty addressLine2 fails the same minimum. An e-mail address may be empty
    // here, but not malformed. The last cure is empty because the pincode is chosen, not typed.
    const steps: [fault: object, cure: Partial<Record<AddressTextName, string>>][] = [
      [{ toName: '* This is required' }, { toName: '  ' }],
      [{ toName: '* This is required' }, { toName: 'Kamala' }],
      [{ phone: '* This is required' }, { phone: '98450' }],
      [{ phone: 'Please enter valid mobile no.' }, { phone: '+91 98450 12345', attnName: 'kamala @' }],
      [{ attnName: 'Please enter valid email id.' }, { attnName: '' }],
      [{ flatHouseNo: '* This is required' }, { flatHouseNo: '4', address1: '4 Temple S' }],
      [{ addressLine2: '* Min 10 characters required' }, { addressLine2: 'Malleswaram' }],
      [{ directions: '* This is required' }, { directions: 'West' }],
      [{ pincode: '* This is required' }, {}],
    ];
    for (const [fault, cure] of steps) {
      await page.save();
      expect(errors()).toEqual(fault);
      type(cure);
    }
    // Six digits and an area are not enough: this pincode, which begins with 0, is still refused.
    await choosePincode('060003', 'Nowhere');
    await page.save();
    expect(errors()).toEqual({ pincode: 'Please enter valid pincode' });
  });

  test('a name keeps its letters, or says which ones it can have', async () => {
    const { page, type, errors } = await openForBook();
    type({ toName: 'Jürgen' });
    // The ü of the first text became ue. The second text has letters that cannot be rewritten, so
    // it is refused as a whole: the field keeps 'Juergen' and the error shows without a save.
    type({ toName: 'Jürgen मा' });
    expect(page.form.values.toName).toBe('Juergen');
    expect(errors()).toEqual({ toName: 'Please use English letters' });
  });

  test('a contact fills in what is missing, and gives way to the next one', async () => {
    const { page, type } = await openForBook();
    // Queues one contact for the next call of the picker and then picks it for the given number
    // field.
    const pick = async (name: string, contactNumber: string, target: 'phone' | 'altPhone' = 'phone') => {
      jest.mocked(ContactPicker.selectContact).mockResolvedValueOnce({ name, contactNumber });
      await page.selectContact(target);
    };
    await pick('Rohan', '098200-98200');
    // The name 'Rohan' came from a contact, so the next contact may replace it. The heart is
    // dropped, and +91 is taken off the number.
    await pick('Maa ❤️', '+91 98450 12345');
    await pick('Papa', '098450-11111', 'altPhone');
    // A picker that fails must neither reject selectContact nor change what the form holds.
    jest.mocked(ContactPicker.selectContact).mockRejectedValueOnce(new Error('Contacts permission denied'));
    await page.selectContact('phone');
    expect(page.form.values).toMatchObject({ toName: 'Maa', phone: '9845012345', altPhone: '9845011111' });

    // From here on the name was typed, so the contacts that follow change the numbers but leave
    // 'Kamala' alone. The +44 of the second number moves into altCountryCode.
    type({ toName: 'Kamala' });
    await pick('Siobhán', '+44 7700 900123', 'altPhone');
    await pick('Rohan', '098200-98200');
    expect(page.form.values).toMatchObject({
      toName: 'Kamala',
      phone: '9820098200',
      altPhone: '7700900123',
      altCountryCode: '44',
    });
  });

  test('what was typed is there again after a step back, until it is saved', async () => {
    const first = await openForBook();
    first.type(kamala);
    // Closed without a save, so the draft remains. The next form finds it because its parameters
    // give the same key and the same place; with no postal code, that place is 'IND,'.
    first.page.close();
    const again = await openForBook();
    expect(again.page.form.values).toMatchObject(kamala);
    await again.choosePincode('560003', 'Malleswaram');
    await again.page.save();
    // The save dropped the draft, so a third form starts with an empty name.
    expect((await openForBook()).page.form.values.toName).toBe('');
  });
});

describe('for a gift in the cart', () => {
  // Replaces the whole cart with one line, so cart[0] is the gift under test. A catalogue without
  // a matching gift fails here with a clear message and not later in the save.
  const putInCart = (catalogId: string, place: string, placeName: string, isDigital = false): void => {
    const gift = gifts.find((known) => known.catalogId === catalogId && known.isDigital === isDigital);
    if (!gift) throw new Error(`no gift for ${catalogId}`);
    shop.asha().cart = [makeLine(gift, gift.id, { place, placeName, booking: undefined }, shop.clock)];
  };

  // The values of item are laid over those of India, and more comes last, so a test can change the
  // action, the title or the kind of gift.
  const openForGift = async (
    item: Partial<AddressFormStart>,
    more: Partial<UpdateAddressScreenParams> = {},
  ) => {
    const onResultReceived = jest.fn();
    const form = await open({
      ...start,
      from: 'CheckOut',
      gift: testGift,
      item: { ...india, ...item },
      productInfo: [],
      deliveryDetails: { isDateAvailable: true, isDateNotAdded: false, expiredTime: false },
      onResultReceived,
      ...more,
    } as UpdateAddressScreenParams);
    return { ...form, onResultReceived };
  };

  // In order: the title of the test, the catalogue that supplies the gift, where the form starts,
  // what is typed, and what the shop must have stored.
  type Case = [
    string,
    string,
    Partial<AddressFormStart>,
    Partial<Record<AddressTextName, string>>,
    Partial<SavedAddress>,
  ];
  // In India the stored pincode is that of the street. In the other two cases it is the key of the
  // city, and the typed code goes to address2: 'n1 1ru ' is stored as 'N1 1RU' next to 'LON'. In
  // the American case the typed address2, 'Apt 7', therefore ends up as the landmark.
  const cases: Case[] = [
    [
      'India',
      'india',
      { postalcode: '560003', city: 'Bengaluru' },
      kamala,
      {
        address: '4 Temple Street',
        address2: 'Malleswaram West',
        pincode: '560003',
        locality: 'Malleswaram',
      },
    ],
    [
      'Britain',
      'uk',
      { countryGeoId: 'GBR', countryCode: '+44', postalcode: 'LON', city: 'London' },
      {
        toName: 'Siobhán',
        phone: '7700900123',
        address1: '221 Upper Street',
        doorbell: 'Neill',
        pincode: 'n1 1ru ',
      },
      {
        name: 'Siobhan',
        countryCode: '44',
        address2: 'N1 1RU',
        pincode: 'LON',
        city: 'London',
        doorBell: 'Neill',
      },
    ],
    [
      'the United States',
      'usa',
      { countryGeoId: 'USA', countryCode: '+1', postalcode: 'NYC', city: 'New York' },
      {
        toName: 'Emily',
        phone: '(212) 555-0147',
        address1: '350 Fifth Avenue',
        address2: 'Apt 7',
        pincode: '10118',
      },
      { phone: '2125550147', address2: '10118', landmark: 'Apt 7', pincode: 'NYC' },
    ],
  ];
  test.each(cases)('an address in %s', async (_, catalogId, item, typed, saved) => {
    putInCart(catalogId, item.postalcode ?? '', item.city ?? '');
    const { page, type, errors, went, onResultReceived } = await openForGift(item);
    // Fills the list of the address book first; otherwise the empty list after the save would
    // prove nothing.
    await store.dispatch(AddressAction.fetchAddresses({ viewIndex: 0 }));
    type(typed);
    await page.save();
    expect(errors()).toEqual({});
    // The address book loads them anew.
    expect(store.getState().addressReducer.addressList).toEqual([]);
    // A new address stands first in the shop's list, and the line in the cart must point to it.
    const [address] = shop.asha().addresses;
    expect(address).toMatchObject(saved);
    expect(shop.asha().cart[0]?.addressId).toBe(address?.id);
    expect(onResultReceived.mock.calls).toEqual([[-1]]);
    // The opener closes the form.
    expect(went).toEqual([]);
  });

  test('in Germany a street from the list may be short, and can be taken back', async () => {
    putInCart('uk', 'BER', 'Berlin');
    const { page, type, errors } = await openForGift({
      countryGeoId: 'DEU',
      countryCode: '+49',
      postalcode: 'BER',
      city: 'Berlin',
    });
    type({ toName: 'Jürgen', phone: '15123456789', doorbell: 'Mueller', address1: 'Am Zoo' });
    const found = () => page.streets.store.getState().allAddress;
    // The search that typing address1 starts runs on its own, so the list has to be awaited before
    // a hit can be chosen.
    await until(() => found().length);
    const [hit] = found();
    if (hit) await page.chooseStreet(hit);
    // The hit brings the house number and the postal code along. 'Am Zoo' has 6 characters, fewer
    // than the 10 that a typed street needs, yet the save below finds no error.
    expect(page.form.values).toMatchObject({ address1: 'Am Zoo', address3: '5', pincode: '10787' });
    await page.save();
    expect(errors()).toEqual({});
    expect(shop.asha().addresses[0]).toMatchObject({ address: 'Am Zoo', houseNo: '5', address2: '10787' });

    page.streets.clear();
    expect(page.form.values).toMatchObject({ address1: '', address3: '', pincode: '', isPinEditable: true });
    // Submitting with work that does nothing runs the checks alone. Clearing the street also ended
    // its exemption, so the minimum of 10 applies again.
    await page.form.submit(async () => undefined);
    expect(errors()).toEqual({ address1: '* Min 10 characters required' });
  });

  test('a street that the list cannot tell more about stays as it was typed', async () => {
    const { page, type } = await openForGift({ countryGeoId: 'GBR', countryCode: '44', city: 'London' });
    type({ address1: 'The Mall' });
    const found = () => page.streets.store.getState().allAddress;
    await until(() => found().length);
    const [hit] = found();
    shop.faults.add({ operation: '*', kind: 'fail', times: 9 });
    // With an unknown place and failing requests the lookup gets no details. The typed text has to
    // survive, and the empty addressId shows that no street from the list was taken over.
    if (hit) await page.chooseStreet({ ...hit, placePrediction: { placeId: 'gone' } });
    expect(page.form.values).toMatchObject({ address1: 'The Mall', addressId: '' });
  });

  test('a change keeps the title and the country of the second number', async () => {
    putInCart('india', '560003', 'Bengaluru');
    // sInfo is empty, so the title can come from salutationId alone. The item carries the second
    // address line as address2, which the form calls addressLine2, and the +971 of the second
    // number is stored as 971.
    const { page, errors } = await openForGift(
      {
        ...kamala,
        address2: kamala.addressLine2,
        postalcode: '560003',
        city: 'Bengaluru',
        contactMechId: '20012',
        salutationId: 'MRS',
        altPhone: '501234567',
        altCountryCode: '+971',
      },
      { action: '1002', sInfo: {} },
    );
    await page.save();
    expect(errors()).toEqual({});
    // Found by its id and not by its position, since a change must alter the existing address.
    const address = shop.asha().addresses.find(({ id }) => id === '20012');
    expect(address).toMatchObject({ salutation: 'MRS', altPhone: '501234567', altCountryCode: '971' });
    expect(notices()).toEqual(['Address changed']);
  });

  test('whoever gets an e-mail keeps the street where parcels go', async () => {
    putInCart('india', '110001', 'New Delhi', true);
    // The form is given no street of this address, yet the comparison at the end expects its other
    // fields as they were: just the name, the e-mail address and the title differ.
    const siobhan = shop.asha().addresses.at(-1);
    const { page, type } = await openForGift(
      { ...india, contactMechId: siobhan?.id ?? '', city: 'London', countryGeoId: 'GBR', countryCode: '44' },
      { action: '1002', isDigitalProduct: true },
    );
    type({ toName: 'Siobhan Murphy', phone: '7700900123', attnName: 'murphy@example.com' });
    await page.save();
    expect(notices()).toEqual(['Address changed']);
    const changed = { name: 'Siobhan Murphy', email: 'murphy@example.com', salutation: 'MR' };
    expect(shop.asha().addresses.at(-1)).toMatchObject({ ...siobhan, ...changed });
  });

  test('a digital gift needs an e-mail address and no street', async () => {
    putInCart('india', '', '', true);
    // '_NA_' is a placeholder for a missing city and must not reach the shop, which stores an
    // empty city. The e-mail address, optional for a parcel, is required here.
    const { page, type, errors } = await openForGift({ city: '_NA_' }, { isDigitalProduct: true });
    type({ toName: 'Kamala', phone: '9845012345' });
    await page.save();
    expect(errors()).toEqual({ attnName: '* This is required' });
    type({ attnName: 'kamala@example.com' });
    await page.save();
    expect(shop.asha().addresses[0]).toMatchObject({ email: 'kamala@example.com', address: '', city: '' });
  });
});
