/*
 * Checks the password rule on single examples, then follows one form from the first hint to a
 * saved password and a refused repeat. The second test uses a test shop with a logged-in shopper,
 * and its steps build on each other: later ones rely on what was typed and saved before.
 */
import { Preferences } from '@/config/preferences';
import { showNotice } from '@/platform/alert';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { isValidPassword, PasswordForm, savePassword } from './newPassword';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(), showNotice: jest.fn() }));

const shop = testShop();

// The refused rows fail in turn by having five characters, no digit, no letter, a space, and a
// length of 22. Six characters with both kinds are enough.
test.each([
  ['rose1', false],
  ['roses1', true],
  ['roseses', false],
  ['123456', false],
  ['rose 12', false],
  ['r1'.repeat(11), false],
])('%s is a password: %s', (password, isValid) => expect(isValidPassword(password)).toBe(isValid));

test('a new password is typed twice, saved, and its shopper stored', async () => {
  await shop.logInAsha();
  const form = new PasswordForm();
  const { navigation, went } = testNavigation();
  const host = {
    response: { data: { firstName: 'Asha' } },
    showLoader: jest.fn(),
    hideLoader: jest.fn(),
    checkLoginNavigation: jest.fn(),
    navigation,
  };
  const errors = () => form.store.getState().errors;

  form.turnTo('newPwd');
  expect(errors().newPwd).toMatch('Recommended to use 8 alphanumeric characters');
  // The second field takes no text while the first is empty: its value stays '' and an error says
  // why.
  form.type('retypePwd', 'roses1');
  expect([form.values.retypePwd, errors().retypePwd]).toEqual(['', 'First enter new password']);
  form.type('newPwd', 'roses1');
  form.type('retypePwd', 'roses2');
  // Differing entries stop here with an error on the second field.
  await savePassword(form, host);
  expect(errors().retypePwd).toBe('Password and confirm password not matched');

  form.type('retypePwd', 'roses1');
  await savePassword(form, host);
  expect(shop.asha().password).toBe('roses1');
  expect(showNotice).toHaveBeenCalledWith('Your password has been changed');
  expect(host.checkLoginNavigation.mock.calls).toEqual([['setNewPwd']]);
  expect(await Preferences.getItem(Preferences.LOGIN_TYPE)).toBe('forgot_Login');

  // The same password again is refused.
  await savePassword(form, { ...host, isCheckout: true });
  // The form still holds 'roses1', which is the shopper's password by now.
  expect(errors().newPwd).toBe('Please choose a password that is new');
  // Neither save pushed a screen itself; after the successful one, going on was left to
  // checkLoginNavigation.
  expect(went).toEqual([]);
});
