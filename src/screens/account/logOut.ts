/*
 * Ends a session in a fixed order: the stored login is read, the server is told, Google is signed
 * out where it was the way in, the shopper is forgotten, and a toast and the home page follow.
 * Without a stored login it stops after the first step.
 */
import { logError } from '@/base/errorLog';
import { resetToHome } from '@/base/navigation';
import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { logout } from '@/network/operations/account';
import { ParameterBuilder } from '@/network/parameterBuilder';
import { googleSignIn } from '@/platform/googleSignIn';
import { LoginAction } from '@/store/login';
import { forgetShopper } from '@/store/shopper';
import store from '@/store/store';
import { logOutToastMsg } from '@/utils/systemCalls';

/** Logs the shopper out, whatever the server says to it, and shows the home page as a guest sees it. */
export const logOut = async (isAccountDeleted = false): Promise<void> => {
  const { USER_ID, USER_LOGIN_TOKEN, LOGIN_TYPE } = Preferences;
  // Read before the shopper is forgotten, because these pairs serve twice: as the server's form
  // and, as a Map, to tell a Google login.
  const login = await Preferences.getMultipleItems([USER_ID, USER_LOGIN_TOKEN, LOGIN_TYPE]);
  if (!login) return;
  await logout(ParameterBuilder.getLogout(login));

  const isFromGoogle = new Map(login).get(LOGIN_TYPE) === AppConstant.GOOGLE_LOGIN;
  // Not awaited, so a slow or failing Google sign-out is at most logged and does not hold up the
  // rest.
  if (isFromGoogle) googleSignIn.signOut().catch((error) => logError('MY_Account_Google_SignOut', error));
  forgetShopper('logout');
  store.dispatch(LoginAction.setToValue(0, 'Success'));
  if (isAccountDeleted) showToast({ type: 'sucessToast', text1: 'Account deletion initiated' });
  else logOutToastMsg();
  resetToHome();
};
