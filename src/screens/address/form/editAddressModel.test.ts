/*
 * Runs the form for changing a saved address against a simulated shop. open() builds an
 * EditAddressModel for the second address of the book, with a recording navigation and callback
 * beside it. The tests type into the form or alter the shop's own record, call save, and then look
 * at the book, the page state or the errors of the form. Logging in comes before open(), which
 * reads the address from the shop.
 */
import type { SavedAddress } from '@/base/addresses';
import { pause } from '@/base/pause';
import { FeatureControl } from '@/config/featureControl';
import { showNotice } from '@/platform/alert';
import { setTime } from '../../../../scripts/testClock';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { bookEntry } from '../../../../shop/addresses';
import { EditAddressModel } from './editAddressModel';

jest.mock('@/platform/alert', () => ({ showNotice: jest.fn(), showAlert: jest.fn() }));

const shop = testShop();
beforeEach(async () => {
  shop.visitors.clear();
  await shop.logInAsha();
});
// Also puts back the switches of FeatureControl that a test has set with jest.replaceProperty.
afterEach(() => jest.restoreAllMocks());

/** Kamala's address, with what a test changes about it. */
const open = (changes: Partial<SavedAddress> = {}) => {
  const [, kamala] = shop.asha().addresses;
  if (!kamala) throw new Error('Kamala is gone.');
  const { navigation, went } = testNavigation();
  const onAddressEdited = jest.fn();
  // The changes are spread last and so win. For an address in India, fromBook reads address2 as
  // the form's addressLine2, and the form's own address2 comes from landmark.
  const item = { ...bookEntry(kamala), address: '4 Temple Street', address2: 'Malleswaram West', ...changes };
  const page = new EditAddressModel({ item, sInfo: {}, onAddressEdited }, navigation);
  return { page, went, onAddressEdited };
};

test('only an address that the server has taken closes the form', async () => {
  const { page, went, onAddressEdited } = open();
  page.form.type('toName', 'Kamala Devi Rao');
  shop.faults.add({ operation: 'editAddress', kind: 'fail', reply: { status: 404 } });
  await page.save();
  expect(showNotice).toHaveBeenCalledWith('Please try after sometime');
  // send returns the refusal before it reaches the callback and goBack, so neither has run, and
  // the typed name is still there for the second try.
  expect([went, onAddressEdited.mock.calls, page.form.values.toName]).toEqual([[], [], 'Kamala Devi Rao']);

  await page.save();
  expect(went).toEqual([['goBack']]);
  expect(onAddressEdited).toHaveBeenCalledTimes(1);
  expect(shop.asha().addresses[1]).toMatchObject({
    name: 'Kamala Devi Rao',
    salutation: 'MRS',
    pincode: '560003',
  });
});

test('what another phone saves while the form is left open is not undone', async () => {
  const { page } = open();
  page.focus();
  page.form.type('address2', 'Second gate');
  // Written straight into the shop's record, past the form, as a save from elsewhere would be.
  Object.assign(shop.asha().addresses[1] ?? {}, { phone: '9000000001', altPhone: '9000000002' });
  setTime(new Date(Date.now() + 61_000).toISOString());
  page.focus();
  // Nothing hands back the promise of the renewal, so the test polls until the new number is in
  // the form.
  while (page.form.values.phone !== '9000000001') await pause(5);
  expect(page.store.getState().showAlternativeNumField).toBe(true);
  await page.save();
  // The landmark is what was typed as address2: toBook sends that field under this name. It has
  // outlived the refresh that brought both numbers.
  expect(shop.asha().addresses[1]).toMatchObject({
    phone: '9000000001',
    altPhone: '9000000002',
    landmark: 'Second gate',
  });
});

test('a second number is in sight; a wrong value in a field that is hidden brings the field', async () => {
  const { page } = open({ altPhone: '9845098450', attnName: 'kamala' });
  expect(page.store.getState()).toMatchObject({ showAlternativeNumField: true, isEmailShown: false });
  // "kamala" is no email address, so the check stops the save, and onFault brings the field into
  // sight.
  await page.save();
  expect(page.store.getState().isEmailShown).toBe(true);
  expect(page.form.store.getState().errors).toEqual({ attnName: 'Please enter valid email id.' });
});

test('what the shop has saved can be saved again as it is', () => {
  jest.replaceProperty(FeatureControl, 'enableHouseNumberLocality', true);
  // Keeps the addresses whose check fails, so that a failing test names them instead of only
  // counting them.
  const refused = shop.asha().addresses.filter((address) => {
    const params = { item: bookEntry(address), sInfo: {}, onAddressEdited: jest.fn() };
    return !new EditAddressModel(params, testNavigation().navigation).form.check();
  });
  expect(refused).toEqual([]);
});

test('houses with numbers of their own need them', async () => {
  jest.replaceProperty(FeatureControl, 'enableHouseNumberLocality', true);
  // A single space counts as empty for a required field.
  const { page } = open({ flatHouseNo: ' ' });
  await page.save();
  expect(page.form.store.getState().errors).toEqual({ flatHouseNo: '* This is required' });
});
