/*
 * Drives a RegistrationModel against the test shop, with mocks for the callbacks of the login
 * screen. The setUp function fills in a name and an Indian number that pass the checks, so each
 * test changes only what it is about. Results are read from three places: the operations that the
 * shop was sent, the navigation steps in went, and the mocks.
 */
import type { CodeToProveNumber } from '@/base/routes/loginAndPlace';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import { FeatureControl } from '@/config/featureControl';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { INDIA } from '../phoneCountries';
import { newRegistration, RegistrationModel } from './registrationModel';

const shop = testShop();
const NEW = 'mira.joshi@example.com';
/**
 * Differs from INDIA in the country code, which is what chooseCountry compares; the tests use
 * eight digits for it.
 */
const SINGAPORE = { ...INDIA, countryName: 'Singapore', countryCode: '65', catelogID: 'singapore' };

// The toast layer outlives a test, and a toast left behind would end the wait of a later one too
// early. Restoring the mocks also puts the replaced feature flag back.
afterEach(() => {
  jest.restoreAllMocks();
  hideToast();
});

const setUp = (email = NEW) => {
  const { navigation, went } = testNavigation();
  const checkLoginNavigation = jest.fn();
  const findAccount = jest.fn();
  const registration = new RegistrationModel({
    form: newRegistration(),
    email,
    getLogintoken: () => 'reg-1',
    navigation,
    checkLoginNavigation,
    isLoginView: () => undefined,
    findAccount,
  });
  // The leading space is deliberate: the first test expects it in the request as %20, since the
  // check trims the name but the value is sent as typed.
  registration.form.type('name', ' Mira Joshi');
  registration.form.type('mobileNum', '9812345678');
  return { registration, went, checkLoginNavigation, findAccount };
};

/**
 * Looks again every 5 ms. It has no limit of its own, so a condition that never comes true ends in
 * the timeout of jest.
 */
const until = async (isDone: () => boolean) => {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 5));
};
const operations = () => shop.sent.map(({ operation }) => operation);

test('without a proof of the number the sign-up goes out at once', async () => {
  const { registration, went, checkLoginNavigation } = setUp();
  await registration.start([]);
  expect(checkLoginNavigation).toHaveBeenCalledWith('signup');
  expect(went).toEqual([]);
  expect(shop.sent.find(({ operation }) => operation === 'signUp')?.text).toMatch(
    /logintoken=reg-1&.*USER_FIRST_NAME=%20Mira%20Joshi&countryCode=91&.*=9812345678&salutation=$/,
  );
  expect(shop.visitors.people.find(NEW)?.phone).toBe('9812345678');
});

test('a proved number signs up by itself; after a refusal another number needs a proof of its own', async () => {
  jest.replaceProperty(FeatureControl, 'isMobileNumberValidationEnable', true);
  const { registration, went, checkLoginNavigation, findAccount } = setUp('asha.rao@example.com');
  // The list only says what the code screen can offer. The form still holds India, so the code is
  // asked for 9812345678.
  await registration.start([SINGAPORE]);
  const [way, screen, params] = went[0] as [string, string, CodeToProveNumber];
  expect([way, screen, params.phoneNum]).toEqual(['navigate', 'LoginOtpScreen', '9812345678']);
  expect(operations()).not.toContain('signUp');

  params.handleChangeMobileNum?.('81234567', SINGAPORE);
  params.mobileNumberValidated();
  // mobileNumberValidated does not hand back the promise of the sign-up, so the test waits for the
  // toast that its refusal shows.
  await until(() => toastLayer.getState().toast !== undefined);
  expect(toastLayer.getState().toast?.text1).toBe('There is already an account with this e-mail address');
  // The code screen is taken away, and the form keeps the number that was proved.
  expect(went.at(-1)?.[0]).toBe('dispatch');
  expect(registration.form.values).toMatchObject({ mobileNum: '81234567', placeHolder: SINGAPORE });
  expect(checkLoginNavigation).not.toHaveBeenCalled();
  // An earlier try may have made the account.
  expect(findAccount.mock.calls).toEqual([['asha.rao@example.com']]);

  // The proof was for "65 81234567" and the form now gives "65 81234568", so start opens the code
  // screen again and the count of sign-ups stays at one.
  registration.form.type('mobileNum', '81234568');
  await registration.start([]);
  expect(went.at(-1)?.[1]).toBe('LoginOtpScreen');
  expect(operations().filter((operation) => operation === 'signUp')).toHaveLength(1);
});

test('another country in the form clears the number, and its numbers have another length', () => {
  const { registration } = setUp();
  registration.chooseCountry(SINGAPORE);
  expect(registration.form.values.mobileNum).toBe('');
  registration.form.type('mobileNum', '81234567');
  expect(registration.form.check()).toBe(true);
  registration.chooseCountry(INDIA);
  // Nine digits, one short of an Indian number.
  registration.form.type('mobileNum', '981234567');
  expect(registration.form.check()).toBe(false);
});
