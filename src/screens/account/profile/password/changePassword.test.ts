/*
 * Checks which fault is named for a pair of passwords, and then walks one model through a refused,
 * an accepted and an unfocused save. The three saves share a page, a shop and a list of navigation
 * steps, so their order matters.
 */
import { Preferences } from '@/config/preferences';
import { testNavigation } from '../../../../../scripts/testNavigation';
import { testShop } from '../../../../../scripts/testShop';
import { ChangePasswordModel, findFault } from './changePasswordModel';

const shop = testShop();

// Several rows break more than one rule and so pin the priority: "12345678" lacks both kinds of
// letter, and the lower case one is named.
test.each([
  ['Abcdefg1', 'Abcdefg1', ''],
  ['', 'Abcdefg1', 'Password is required, at least 8 characters'],
  ['Abcdefg1', '', 'Please re-enter new password'],
  ['abc', 'abd', 'Password and confirm password not matched'],
  ['Abcdef1', 'Abcdef1', 'Password Must Contain At least 8 characters'],
  ['12345678', '12345678', 'Password Must Contain At least 1 lower case letter'],
  ['éabcdefg1', 'éabcdefg1', 'Password Must Contain At least 1 upper case letter'],
  ['Abcdefgh', 'Abcdefgh', 'Password Must Contain At least 1 number'],
])('%j and %j: %j', (newPwd, retypePwd, fault) => {
  expect(findFault({ newPwd, retypePwd })).toBe(fault);
});

test('a refused password can be corrected; an accepted one logs in', async () => {
  await shop.logInAsha();
  shop.asha().password = 'Abcdefg1';
  const { navigation, went } = testNavigation();
  const response = { status: 200, data: { customerId: '100234', firstName: 'Asha' } };
  const page = new ChangePasswordModel({ response }, navigation);
  const save = (password: string) => {
    page.form.set({ newPwd: password, retypePwd: password });
    return page.save();
  };
  // The password Asha already has passes the local rules, so the refusal comes from the shop and
  // nothing is navigated.
  await save('Abcdefg1');
  expect([page.store.getState().message, went]).toEqual(['Please choose a password that is new', []]);

  await save('Abcdefg2');
  expect([shop.asha().password, went]).toEqual(['Abcdefg2', [['goBack']]]);
  expect(await Preferences.getItem(Preferences.LOGIN_TYPE)).toBe('forgot_Login');

  jest.spyOn(navigation, 'isFocused').mockReturnValue(false);
  await save('Abcdefg3');
  // The password has changed, yet the list still holds only the earlier goBack: an unfocused page
  // does not leave.
  expect([shop.asha().password, went]).toEqual(['Abcdefg3', [['goBack']]]);
});
