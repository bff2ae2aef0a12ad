/*
 * Checks two typed passwords, sends them and, once they are accepted, stores the login and leaves
 * the page. A save first looks for a local fault and shows it without any request; only a
 * faultless pair goes through the form's submit to send. Faults, refusals and advice share one
 * message, so each replaces the one before.
 */
import { Keyboard } from 'react-native';
import { AnalyticsTracker } from '@/analytics/facade';
import { asRecord, asText } from '@/base/records';
import type { ChangePasswordParams } from '@/base/routes/ordersAndAccount';
import { isSuccess } from '@/base/serverResponse';
import { Form } from '@/components/form/form';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { setNewPassword } from '@/network/operations/account';
import { showNotice } from '@/platform/alert';
import { noteShopper } from '@/store/shopper';
import { saveUserData } from '../../../login/storedLogin';
import { ScreenModel } from '../../../screenModel';

interface Passwords {
  newPwd: string;
  retypePwd: string;
}

/** What a password must contain, in the order of the page. */
export const passwordRules = [
  { name: 'length', pattern: /.{8}/s, text: 'At least 8 characters' },
  { name: 'capital', pattern: /[A-Z]/, text: 'At least 1 upper case letter (A-Z)' },
  { name: 'small', pattern: /[a-z]/, text: 'At least 1 lower case letter (a-z)' },
  { name: 'digit', pattern: /\d/, text: 'At least 1 number (0-9)' },
];

/** The order in which a password is told what it lacks. */
const ORDER = ['length', 'small', 'capital', 'digit'];

/** What is wrong with the two passwords; "" when they can be sent. */
export const findFault = ({ newPwd, retypePwd }: Passwords): string => {
  // Missing entries are named before a mismatch, and a mismatch before any broken rule: "abc" with
  // "abd" is told that they differ, not that they are too short.
  if (!newPwd) return String.pswdRequired;
  if (!retypePwd) return String.reEnterPwd;
  if (newPwd !== retypePwd) return String.pwdNotMatch;
  const broken = passwordRules.filter(({ pattern }) => !pattern.test(newPwd)).map(({ name }) => name);
  // Picks by ORDER, not by the order on the page. For "12345678" the broken rules are capital and
  // small, and small comes first in ORDER. With nothing broken the name sought is undefined, so no
  // rule is found.
  const first = passwordRules.find(({ name }) => name === ORDER.find((rule) => broken.includes(rule)));
  // Cuts the bracketed part off the page's text: "At least 1 number (0-9)" becomes "At least 1
  // number".
  return first ? `Password Must Contain ${first.text.replace(/ \(.*/, '')}` : '';
};

/** A new password for somebody who has just proved with a code who they are. */
export class ChangePasswordModel extends ScreenModel<{ message: string }> {
  readonly form = new Form<Passwords>(
    { newPwd: '', retypePwd: '' },
    { newPwd: { kind: 'newPassword' }, retypePwd: { kind: 'newPassword' } },
  );

  constructor(
    private readonly params: ChangePasswordParams,
    navigation: ScreenNavigation,
  ) {
    super({ message: '' }, navigation);
  }

  protected override onOpen(): void {
    AnalyticsTracker.setUserScreen('Change Password', 'change_password', 'my_account');
  }

  readonly advise = (): void => this.set({ message: 'Do not use 3 previously used password' });

  readonly save = async (): Promise<void> => {
    Keyboard.dismiss();
    const message = findFault(this.form.values);
    // Set even when it is empty, which clears the advice or an earlier refusal before the request
    // starts.
    this.set({ message });
    if (!message) await this.form.submit((passwords) => this.send(passwords));
  };

  private async send({ newPwd, retypePwd }: Passwords): Promise<void> {
    // Noted before the request, so that the check after it can tell whether the shopper has
    // changed meanwhile.
    const isSameShopper = noteShopper();
    const reply = await setNewPassword({ newpassword: newPwd, verifypassword: retypePwd });
    if (!isSameShopper()) return;
    const success = asText(asRecord(reply.data).successMessage);
    // A successful reply without a success message also counts as a refusal, since there would be
    // nothing to show.
    if (!isSuccess(reply) || !success) {
      this.set({ message: asText(reply.errorMessage) || String.some_thing_went_wrong });
      return;
    }
    showNotice(success);
    // The login comes from the reply handed over with the route, not from the one just received.
    saveUserData(this.params.response?.data, AppConstant.FORGOT_LOGIN);
    // Whoever has gone back meanwhile would leave another page.
    if (this.navigation.isFocused()) this.leave();
  }
}
