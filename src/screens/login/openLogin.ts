import { openScreen } from '@/base/navigation';
import { AppConstant } from '@/config/constants';
import { LoginAction } from '@/store/login';
import store from '@/store/store';

/** `flag` tells where a login leads. Without one the page that asks is in front again, and sees to itself. */
export const openLogin = (flag: string = AppConstant.MyAccountPage): void => {
  store.dispatch(LoginAction.setToValue(1, flag));
  openScreen('LoginScreen');
};
