import { CommonActions, type NavigationState } from '@react-navigation/native';
import { type MainScreenName, navigationRef } from '@/base/navigation';
import { shopperChanges } from '@/store/shopper';
import { followPages } from './openPages';

/** Opened for one shopper: with an order, an address or a question of theirs, or to end their account. */
const OF_ONE_SHOPPER = [
  'TrackOrder',
  'RaiseQueryListDetail',
  'EditAddressScreen',
  'UpdateAddressScreen',
  'CartAddressListScreen',
  'SendersInfoPopUp',
  'CardMessageTemplate',
  'MessageCard',
  'ChangePassword',
  'DeleteVlrAccount',
  'PaymentPage',
  'NetBankPayment',
  'BNPLPaymentScreen',
  'LazyPay',
  'ThankYouPage',
] satisfies MainScreenName[];

export const closePages = (): void => {
  if (!navigationRef.isReady()) return;
  const stack = navigationRef.getRootState()?.routes.find(({ name }) => name === 'MainStackNavigator')?.state;
  if (!stack?.key) return;
  const routes = stack.routes.filter(({ name }) => !(OF_ONE_SHOPPER as string[]).includes(name));
  const left = { ...stack, routes, index: routes.length - 1 } as NavigationState;
  navigationRef.dispatch({ ...CommonActions.reset(left), target: stack.key });
  // Noted at once: a reload may follow.
  followPages(navigationRef.getRootState());
};

/** Closes such pages when somebody else logs in. Gives the way to end that. */
export const closePagesOfLastShopper = (): (() => void) =>
  shopperChanges.add((change) => {
    if (change === 'somebody else') closePages();
  });
