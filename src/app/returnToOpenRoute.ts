import type { CommonNavigationAction, NavigationState, Router } from '@react-navigation/native';
import type { MainScreenName, RouteParams } from '@/base/navigation';

/** Each opening of these is a page of its own. */
const PAGES_OF_THEIR_OWN: readonly string[] = ['GiftListScreen', 'WebViewScreen'] satisfies MainScreenName[];

type Callback = (...given: never[]) => unknown;
type ValueOf<Params> = Params extends object ? Params[keyof Params] : never;
type CallingBack = {
  [Name in MainScreenName]: Extract<ValueOf<RouteParams[Name]>, Callback> extends never ? never : Name;
}[MainScreenName];

/** These call back, too, but there is one of each, whoever opens it. */
type Shared = 'DeliveryAddress' | 'LoginScreen' | 'PaymentPage';

/**
 * What these are for is known to the page that has opened them: a place for this gift, a bank for this order. One that
 * lies beneath other pages belongs to somebody else.
 */
const PAGES_OF_THEIR_OPENER: Record<Exclude<CallingBack, Shared> | 'GateMainViewScreen' | 'LazyPay', true> = {
  BNPLPaymentScreen: true,
  Calender: true,
  CardMessageTemplate: true,
  CartAddressListScreen: true,
  DaCalenderView: true,
  DelDateAndTimeSlot: true,
  DeleteVlrAccount: true,
  EditAddressScreen: true,
  GateMainViewScreen: true,
  GiftFilterScreen: true,
  GiftSubFilterScreen: true,
  Intl_City: true,
  LazyPay: true,
  Linkwallet: true,
  LinkWalletWithPhoneNumberScreen: true,
  LoginOtpScreen: true,
  MessageCard: true,
  NetBankPayment: true,
  PaymentWV: true,
  PersonalizedImageScreen: true,
  PinSelectionScreen: true,
  RaiseQueryListDetail: true,
  SendersInfoPopUp: true,
  UpdateAddressScreen: true,
  WebViewWallet: true,
};

type Navigate = Extract<CommonNavigationAction, { type: 'NAVIGATE' }>;

/** The navigator itself would put a second copy on top, and wipe the parameters of a route named without any. */
const asMeant = ({ payload, ...action }: Navigate) => {
  const { name, params, merge = params === undefined } = payload;
  if (PAGES_OF_THEIR_OWN.includes(name)) return { ...action, type: 'PUSH', payload };
  // Without `pop` only the page in front is returned to, after a double tap.
  return { ...action, payload: { ...payload, pop: !(name in PAGES_OF_THEIR_OPENER), merge } };
};

/** Navigating to a route that is open returns to it, but for the pages above. */
export const returnToOpenRoute = <State extends NavigationState, Action extends { type: string }>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      (action.type === 'NAVIGATE' ? asMeant(action as unknown as Navigate) : action) as Action,
      options,
    ),
});
