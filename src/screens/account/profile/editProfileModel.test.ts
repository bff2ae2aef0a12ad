/*
 * Drives the profile model without its view, against a test shop, and looks at what reaches the
 * shop, the phone's storage, the store and the navigation. Each test starts from the same shopper,
 * logged in afresh. The tests follow the rules that are easy to break: nothing local changes
 * before the shop has agreed, a profile stays with its owner, and a new phone number is saved only
 * after it has been proved.
 */
import type { CodeToProveNumber } from '@/base/routes/loginAndPlace';
import { Preferences } from '@/config/preferences';
import { MyAccountAction } from '@/store/account';
import store from '@/store/store';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { EditProfileModel } from './editProfileModel';

const shop = testShop();

/**
 * Stands in for opening the screen: it focuses the model and polls until the account has come or
 * failed, so a test does not begin with a half-loaded profile. Titles and countries may still be
 * on their way.
 */
const open = async () => {
  const { navigation, went } = testNavigation();
  const profile = new EditProfileModel(navigation);
  profile.focus();
  const state = () => profile.store.getState();
  while (!state().account && !state().hasFailed) await new Promise((resolve) => setTimeout(resolve, 5));
  return { profile, went, state };
};
const sentForm = (operation: string) => {
  // The form follows the first blank. If no such request was sent, the text is empty, indexOf
  // gives -1, the slice starts at 0 and the result is an empty object, which a test below uses to
  // show that nothing was saved.
  const text = shop.sent.findLast((request) => request.operation === operation)?.text ?? '';
  return Object.fromEntries(new URLSearchParams(text.slice(text.indexOf(' ') + 1)));
};
const storedNames = () =>
  Promise.all([Preferences.FIRST_NAME, Preferences.PHONE_NUMBER].map((key) => Preferences.getItem(key)));

beforeEach(async () => {
  // The store is shared by the tests, so an account left by one would otherwise greet the next.
  store.dispatch(MyAccountAction.resetUserData());
  // The details are replaced as a whole, which also removes an anniversary saved by an earlier
  // test.
  Object.assign(shop.asha(), {
    firstName: 'Asha',
    lastName: 'Rao',
    phone: '9876543210',
    countryCode: '+91',
    details: { salutation: 'Ms.', gender: 'F', dateOfBirth: '1990-08-05' },
  });
  await shop.logInAsha();
  await Preferences.setItem(Preferences.FIRST_NAME, 'Asha');
  await Preferences.setItem(Preferences.PHONE_NUMBER, '9876543210');
});

test('a changed profile reaches the shop, with all that was left alone, and then the phone', async () => {
  const { profile, went } = await open();
  profile.form.type('name', 'Asha Menon');
  profile.chooseDate('anniversary', '2015-12-31');

  // The first attempt is refused, and then neither the stored name nor the page may have changed.
  shop.faults.add({ operation: 'customer', kind: 'fail', reply: { status: 400 } });
  await profile.submit();
  expect([await storedNames(), went]).toEqual([['Asha', '9876543210'], []]);

  await profile.submit();
  // The one name typed is split by the shop, and the gender and birthday that nobody touched are
  // still there.
  expect(shop.asha()).toMatchObject({
    firstName: 'Asha',
    lastName: 'Menon',
    details: { salutation: 'Ms.', gender: 'F', dateOfBirth: '1990-08-05', anniversaryDate: '2015-12-31' },
  });
  // What is stored under the first name is the full name.
  expect([await storedNames(), went]).toEqual([['Asha Menon', '9876543210'], [['goBack']]]);
  expect(store.getState().CustomerAccountDetails.customerAccountResponse?.data).toMatchObject({
    customerName: 'Asha Menon',
  });
});

test('the form begins with what a second phone has saved, and is not taken for somebody else’s', async () => {
  // Fills the store with the older account before the shop's record changes, so the form has to
  // take the newer one.
  await store.dispatch(MyAccountAction.customerAccount());
  Object.assign(shop.asha(), { lastName: 'Menon', phone: '9123456780' });
  const { profile } = await open();
  expect(profile.form.values).toMatchObject({ name: 'Asha Menon', phone: '9123456780' });

  const vikram = shop.visitors.people.findByFirstName('vikram');
  if (!vikram) throw new Error('The shop does not know Vikram.');
  // Somebody else is now logged in while the old form is open; submitting it must leave his record
  // as it was.
  await shop.logIn(vikram);
  await profile.submit();
  expect([vikram.firstName, vikram.phone]).toEqual(['Vikram', '9825011223']);
});

test('an account abroad keeps its country, also when the list of countries does not come', async () => {
  Object.assign(shop.asha(), { lastName: '', phone: '50123456', countryCode: '+971' });
  // Keeps failing, so the country can come only from the code in the account itself.
  shop.faults.add({ operation: 'getJsonFromContentId', kind: 'fail', times: 9, reply: { status: 400 } });
  const { profile } = await open();
  // The blank waits for a last name; the saved first name below is without it.
  expect(profile.form.values.name).toBe('Asha ');
  await profile.submit();
  expect(shop.asha()).toMatchObject({ firstName: 'Asha', phone: '50123456', countryCode: '+971' });
});

test('a new number is proved before it is saved, and its country decides how long it is', async () => {
  const { profile, went, state } = await open();
  // Eight digits are too few for the Indian number this account begins with, but right for
  // Singapore, chosen below. The hyphen is gone by the time the code is asked for.
  profile.form.type('phone', '9123-4567');
  await profile.submit();
  expect(profile.form.store.getState().errors).toEqual({ phone: 'Enter a valid Phone number' });

  while (!state().countries.length) await new Promise((resolve) => setTimeout(resolve, 5));
  const singapore = state().countries.find(({ countryCode }) => countryCode === '65');
  if (!singapore) throw new Error('The shop does not know Singapore.');
  profile.chooseCountry(singapore);
  await profile.submit();
  expect(sentForm('sendOTP')).toMatchObject({ MOBILENUMBER: '91234567', countryCode: '65' });
  // The code was asked for, but the profile has not been sent yet.
  expect(sentForm('customer')).toEqual({});

  const [way, screen, params] = went[0] ?? [];
  expect([way, screen]).toEqual(['navigate', 'LoginOtpScreen']);
  const { handleChangeMobileNum, mobileNumberValidated } = params as CodeToProveNumber;
  // On the page for the code the number can still be changed; the one proved and then saved is
  // this later one, not the one first typed.
  handleChangeMobileNum?.('81234567', singapore);
  mobileNumberValidated();
  await profile.submit();
  expect(shop.asha()).toMatchObject({ phone: '81234567', countryCode: '+65' });
});

test('a number typed while the code for another one is on its way is not proved by it', async () => {
  const { profile, went } = await open();
  profile.form.type('phone', '9123456780');
  // Left unawaited on purpose, so that the next edit falls between asking for the code and the
  // answer.
  const sending = profile.submit();
  profile.form.type('phone', '9000000000');
  await sending;
  const [, , params] = went[0] ?? [];
  (params as CodeToProveNumber).mobileNumberValidated();
  await profile.submit();
  // The proof belongs to the number the code was sent to, and that one is saved, not the one typed
  // meanwhile.
  expect(shop.asha().phone).toBe('9123456780');
});

test('a profile that did not come is not edited, and titles that did not are asked for again', async () => {
  // Both the titles and the account fail at first; loading again brings the account, and opening
  // the titles asks for them anew.
  shop.faults.add({ operation: 'getSalutations', kind: 'fail', reply: { status: 400 } });
  shop.faults.add({ operation: 'customerAccount', kind: 'fail', reply: { status: 400 } });
  const { profile, state } = await open();
  expect(state()).toMatchObject({ hasFailed: true });
  await profile.load();
  expect(profile.form.values).toMatchObject({ name: 'Asha Rao', birthday: '1990-08-05' });
  expect(state().titles).toEqual([]);
  profile.openTitles();
  // This loop is the check itself: if the titles were not asked for again, it would not end and
  // the test would time out.
  while (!state().titles.length) await new Promise((resolve) => setTimeout(resolve, 5));
});
