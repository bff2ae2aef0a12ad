import { asRecord, asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { Form } from '@/components/form/form';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { setNewPassword } from '@/network/operations/account';
import { showNotice } from '@/platform/alert';
import { saveUserData } from '@/screens/login/storedLogin';

const { PASSWORD_VALIDATION, PASSWORD_VALIDATION_LINE_TWO, FORGOT_LOGIN, MAX_PASSWORD_LENGTH } = AppConstant;

export interface NewPassword {
  newPwd: string;
  retypePwd: string;
}

export interface SetNewPasswordProps {
  /** The reply of the login that the password is set after: its shopper is stored once the password is saved. */
  response: ServerResponse;
  showLoader: () => void;
  hideLoader: () => void;
  checkLoginNavigation: (kind: 'setNewPwd') => void;
  /** The checkout has asked for the login, and goes on at once. */
  isCheckout?: boolean;
  navigation: ScreenNavigation;
}

export const isValidPassword = (password: string): boolean =>
  /^(?=.*\d)(?=.*[a-z])\S{6,}$/i.test(password) && password.length <= MAX_PASSWORD_LENGTH;

const ADVICE = `${PASSWORD_VALIDATION}\n${PASSWORD_VALIDATION_LINE_TWO}`;

const checkNew = (password: string): string => {
  if (!password) return String.pwdRequired;
  return isValidPassword(password) ? '' : ADVICE;
};

const checkAgain = (again: string, { newPwd }: NewPassword): string => {
  if (!again) return String.reEnterPwd;
  return again === newPwd ? '' : String.pwdNotMatch;
};

/** The two fields of a new password. The second opens itself to typing once the first holds a good one. */
export class PasswordForm extends Form<NewPassword> {
  constructor() {
    super(
      { newPwd: '', retypePwd: '' },
      {
        newPwd: { kind: 'newPassword', check: checkNew },
        retypePwd: { kind: 'newPassword', check: checkAgain },
      },
    );
  }

  override type(name: keyof NewPassword, text: string): void {
    super.type(name, text);
    const advice = this.adviceAt(name);
    if (advice && name === 'retypePwd') this.set({ retypePwd: '' });
    if (advice) this.refuse(name, advice);
    else if (!text) this.refuse(name, 'Enter confirm password');
  }

  /** The shopper has turned to a field, and reads what it needs before typing in vain. */
  turnTo(name: keyof NewPassword): void {
    const advice = this.adviceAt(name);
    if (advice) this.refuse(name, advice);
    else this.forgive();
  }

  /** Nothing while the new password is a good one. */
  private adviceAt(name: keyof NewPassword): string {
    const { newPwd } = this.values;
    if (isValidPassword(newPwd)) return '';
    return name === 'retypePwd' && !newPwd ? 'First enter new password' : ADVICE;
  }
}

/** Sends a password that has passed the checks; a refused one is told at its field. */
export const savePassword = (form: PasswordForm, host: SetNewPasswordProps): Promise<void> =>
  form.submit(async ({ newPwd, retypePwd }) => {
    host.showLoader();
    const reply = await setNewPassword({ newpassword: newPwd, verifypassword: retypePwd }).finally(
      host.hideLoader,
    );
    const message = asText(asRecord(reply.data).successMessage);
    if (!isSuccess(reply) || !message) {
      form.refuse('newPwd', asText(reply.errorMessage) || String.some_thing_went_wrong);
      return;
    }
    showNotice(message);
    saveUserData(host.response.data, FORGOT_LOGIN);
    if (host.isCheckout) host.navigation.replace('DeliveryAddress', { isFromLogin: true });
    else host.checkLoginNavigation(String.setNewPwd);
  });
