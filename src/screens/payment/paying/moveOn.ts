import { CommonActions } from '@react-navigation/native';
import type { MainScreenName, RouteParams } from '@/base/navigation';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { say } from './say';

/**
 * Closes the payment page with all that lies over it, and may put another screen in their place: what is paid must not
 * be paid again from a page beneath.
 */
export const leavePayment = <Name extends MainScreenName>(
  navigation: ScreenNavigation,
  ...next: [] | [name: Name, params: RouteParams[Name]]
): void =>
  navigation.dispatch((state) => {
    const [name, params] = next;
    const at = state.routes.findIndex((route) => route.name === 'PaymentPage');
    const beneath = state.routes.slice(0, at < 0 ? undefined : at).filter((route) => route.name !== name);
    const routes = [...(beneath.length ? beneath : [{ name: 'main' }]), ...(name ? [{ name, params }] : [])];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as typeof state);
  });

/** Back from an order that was made and is not paid: the cart that it was made of is gone. */
export const leaveUnpaid = (navigation: ScreenNavigation): void => {
  leavePayment(navigation, 'MyOrderPage', { from: AppConstant.PAYMENT });
  say('infoToast', 'Your order is kept', 'It is not paid yet. You can pay for it here.');
};
