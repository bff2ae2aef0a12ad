/*
 * Keeps one table of how each page above the tabs is loaded, returned to, closed and left. The
 * type of the table demands an entry for every name in `MainScreenName`, and `ofOpener` for pages
 * that take callbacks. `returnToOpenRoute` asks `traitsOf` whether navigating pushes a new page or
 * goes back to an open one, and `closePersonalPages` asks it which routes to drop when the shopper
 * changes. Screens stay behind dynamic imports, so reading the table loads none of them.
 */
import type { FunctionComponent } from 'react';
import type { MainScreenName, RouteParams } from '@/base/navigation';

/**
 * `ofShopper` has no default, so whoever adds a page has to decide it. The other flags are either
 * `true` or left out, and leaving one out means no.
 */
interface Page {
  /** Loaded when the page is first opened. Without it the route shows a plain page. */
  code?: () => Promise<FunctionComponent>;
  /**
   * Opened for one shopper: with an order, an address or a question of theirs, or to end their account. It closes when
   * somebody else logs in.
   */
  ofShopper: boolean;
  /**
   * What it is for is known to the page that has opened it: a place for this gift, a bank for this order. One that lies
   * beneath other pages belongs to somebody else, and is not returned to.
   */
  ofOpener?: true;
  /** Each opening is a page of its own. */
  opensAnew?: true;
  /** In a browser a reload finds it again: it makes sense without the callbacks of whoever has opened it. */
  survivesReload?: true;
  /** An iPhone's swipe would lead back to a payment that is over, or lose one under way or a picture without a question. */
  noSwipe?: true;
  /** Where most shoppers go on to, up to the order: the code of these pages is there before the tap. */
  next?: MainScreenName[];
}

/**
 * Parameters are `never[]` so that a function with any parameters matches. With `unknown[]`, one
 * that takes a string would not be recognised under strict checking.
 */
type Callback = (...given: never[]) => unknown;
/**
 * Works on each member of a union by itself, so for `{ id: string } | undefined` the `undefined`
 * adds nothing and the result is `string`.
 */
type ValueOf<Params> = Params extends object ? Params[keyof Params] : never;
/**
 * The names of the pages whose parameters hold a function. `{ onPick: (city: string) => void }`
 * keeps its name, while `{ id: string }` leaves `never`, which vanishes from the union. Only the
 * direct values of the parameters are looked at: a function inside a nested object goes unnoticed.
 */
type CallingBack = {
  [Name in MainScreenName]: Extract<ValueOf<RouteParams[Name]>, Callback> extends never ? never : Name;
}[MainScreenName];

/** These call back, too, but there is one of each, whoever opens it. */
type Shared = 'DeliveryAddress' | 'LoginScreen' | 'PaymentPage';

/**
 * A page that calls back does not compile without `ofOpener: true`, because returning to an older
 * copy would answer the wrong opener. For the rest, `& unknown` changes nothing, and the flag may
 * still be set by hand.
 */
type Pages = {
  [Name in MainScreenName]: Page & (Name extends Exclude<CallingBack, Shared> ? { ofOpener: true } : unknown);
};

/** All that the navigator knows of each page above the tabs. */
export const pages: Pages = {
  GiftListScreen: {
    // As this page opens anew, `returnToOpenRoute` turns each NAVIGATE into a PUSH: a list opened
    // from a list lies on top of it, and going back shows the first one again.
    code: async () => (await import('@/screens/catalogue/giftList/GiftListScreen')).GiftListScreen,
    ofShopper: false,
    opensAnew: true,
    survivesReload: true,
  },
  MyOrderPage: {
    // Stays open when somebody else logs in, for `ofShopper` is false. Guests who follow a link
    // are kept away elsewhere, by `OF_AN_ACCOUNT` in the link router.
    code: async () => (await import('@/screens/orders/list/MyOrdersScreen')).MyOrdersScreen,
    ofShopper: false,
    survivesReload: true,
  },
  RaiseQueryScreen: {
    code: async () => (await import('@/screens/support/contact/RaiseQueryScreen')).RaiseQueryScreen,
    ofShopper: false,
    survivesReload: true,
  },
  SearchScreen: {
    code: async () => (await import('@/screens/catalogue/search/SearchScreen')).SearchScreen,
    ofShopper: false,
    survivesReload: true,
  },
  GiftFilterScreen: {
    // With `ofOpener` the navigator gets `pop: false`: a copy further down stays where it is and a
    // new one goes on top, but a double tap does not open two.
    code: async () => (await import('@/screens/catalogue/classicFilters/GiftFilterScreen')).GiftFilterScreen,
    ofShopper: false,
    ofOpener: true,
  },
  GiftSubFilterScreen: {
    code: async () =>
      (await import('@/screens/catalogue/classicFilters/GiftSubFilterScreen')).GiftSubFilterScreen,
    ofShopper: false,
    ofOpener: true,
  },
  Pdp: {
    // Does not open anew: navigating here while a `Pdp` lies further down goes back to that one,
    // closes what is above it and replaces its parameters with the new ones, if any are given.
    code: async () => (await import('@/screens/product/ProductDetails')).ProductDetails,
    ofShopper: false,
    survivesReload: true,
    next: ['AddOnsScreen'],
  },
  PdpImage: {
    code: async () => (await import('@/screens/product/gallery/PdpImages')).PdpImages,
    ofShopper: false,
  },
  DelDateAndTimeSlot: {
    code: async () =>
      (await import('@/screens/daysAndSlots/calendar/DeliveryDateAndTimeSlot')).DeliveryDateAndTimeSlot,
    ofShopper: false,
    ofOpener: true,
  },
  Calender: {
    code: async () => (await import('@/screens/daysAndSlots/calendar/CalendarView')).CalendarView,
    ofShopper: false,
    ofOpener: true,
  },
  Intl_City: {
    code: async () => (await import('@/screens/location/city/CitySelectionScreen')).CitySelectionScreen,
    ofShopper: false,
    ofOpener: true,
  },
  DelIntl: {
    code: async () => (await import('@/screens/daysAndSlots/abroad/DelIntl')).DelIntl,
    ofShopper: false,
  },
  CartScreen: {
    // From here `next` forms a chain up to the order: `CartScreen`, `DeliveryAddress`,
    // `PaymentPage`, `ThankYouPage`. Each page names just the one after it, so a page put in
    // between has to be entered on both sides.
    code: async () => (await import('@/screens/cart/CartScreen')).CartScreen,
    ofShopper: false,
    survivesReload: true,
    next: ['DeliveryAddress'],
  },
  SubCategory: {
    code: async () => (await import('@/screens/catalogue/menu/SubCategoryScreen')).SubCategoryScreen,
    ofShopper: false,
    survivesReload: true,
  },
  AddOnsScreen: {
    code: async () => (await import('@/screens/cart/addOns/AddOnsScreen')).AddOnsScreen,
    ofShopper: false,
  },
  DeliveryAddress: {
    // Takes callbacks, but is listed in `Shared`, so the type does not ask for `ofOpener` and
    // navigating returns to the open page. It also stays when somebody else logs in.
    code: async () =>
      (await import('@/screens/checkout/delivery/DeliveryDetailsScreen')).DeliveryDetailsScreen,
    ofShopper: false,
    survivesReload: true,
    next: ['PaymentPage'],
  },
  UpdateAddressScreen: {
    // The two flags act apart from each other: `ofShopper` removes the page when the shopper
    // changes, `ofOpener` keeps a second opener from landing on the form of the first.
    code: async () => (await import('@/screens/address/form/UpdateAddressScreen')).UpdateAddressScreen,
    ofShopper: true,
    ofOpener: true,
  },
  CartAddressListScreen: {
    code: async () =>
      (await import('@/screens/address/cartItem/CartAddressListScreen')).CartAddressListScreen,
    ofShopper: true,
    ofOpener: true,
  },
  WebViewScreen: {
    // Opens anew like the gift list, so a web page that leads to another one is still there on the
    // way back.
    code: async () => (await import('@/screens/web/WebViewScreen')).WebViewScreen,
    ofShopper: false,
    opensAnew: true,
    survivesReload: true,
  },
  MyAddressScreen: {
    code: async () => (await import('@/screens/address/book/MyAddressScreen')).MyAddressScreen,
    ofShopper: false,
    survivesReload: true,
  },
  EditAddressScreen: {
    code: async () => (await import('@/screens/address/form/EditAddressScreen')).EditAddressScreen,
    ofShopper: true,
    ofOpener: true,
  },
  TrackOrder: {
    // Personal, and yet found again by a reload. That is why `closePersonalPages` notes the
    // remaining routes at once: until then the order of the last shopper could still be among the
    // pages to reopen.
    code: async () => (await import('@/screens/orders/tracking/TrackOrder')).TrackOrder,
    ofShopper: true,
    survivesReload: true,
  },
  MyReminder: {
    code: async () => (await import('@/screens/account/reminders/MyReminderScreen')).MyReminderScreen,
    ofShopper: false,
    survivesReload: true,
  },
  EditReminder: {
    // Shows the same component as `MyReminder` under a route of its own, so both can be in the
    // stack at once and navigating to one never returns to the other. A change to that screen
    // affects both routes.
    code: async () => (await import('@/screens/account/reminders/MyReminderScreen')).MyReminderScreen,
    ofShopper: false,
  },
  ChangePassword: {
    code: async () => (await import('@/screens/account/profile/password/ChangePassword')).ChangePassword,
    ofShopper: true,
  },
  WebViewInfo: {
    code: async () => (await import('@/screens/web/WebViewInfo')).WebViewInfo,
    ofShopper: false,
    survivesReload: true,
  },
  MessageCard: {
    code: async () => (await import('@/screens/checkout/messageCard/MessageCardScreen')).MessageCardScreen,
    ofShopper: true,
    ofOpener: true,
  },
  PaymentPage: {
    // One of the `Shared` pages: it takes callbacks without `ofOpener`, so navigating here from
    // above goes back to the payment page that is open instead of stacking a second one.
    code: async () => (await import('@/screens/payment/PaymentPageScreen')).PaymentPageScreen,
    ofShopper: true,
    noSwipe: true,
    next: ['ThankYouPage'],
  },
  Linkwallet: {
    code: async () => (await import('@/screens/payment/wallets/linking/Linkwallet')).Linkwallet,
    ofShopper: false,
    ofOpener: true,
  },
  CreditCard: { ofShopper: false },
  ThankYouPage: {
    code: async () => (await import('@/screens/thankYou/ThankYouPageScreen')).ThankYouPageScreen,
    ofShopper: true,
    noSwipe: true,
  },
  WebViewWallet: {
    code: async () => (await import('@/screens/payment/wallets/linking/WebViewWallet')).WebViewWallet,
    ofShopper: false,
    ofOpener: true,
  },
  NetBankPayment: {
    // A payment at one bank must not turn up again for another order, so a copy beneath other
    // pages is left alone, and a change of shopper closes it.
    code: async () =>
      (await import('@/screens/payment/netBanking/NetBankPaymentScreen')).NetBankPaymentScreen,
    ofShopper: true,
    ofOpener: true,
    noSwipe: true,
  },
  LazyPay: {
    code: async () =>
      (await import('@/screens/payment/payLater/LazyPayOtpAndPayScreen')).LazyPayOtpAndPayScreen,
    ofShopper: true,
    ofOpener: true,
    noSwipe: true,
  },
  RaiseQueryListScreen: {
    code: async () => (await import('@/screens/support/tickets/RaiseQueryListScreen')).RaiseQueryListScreen,
    ofShopper: false,
    survivesReload: true,
  },
  RaiseQueryListDetail: {
    code: async () => (await import('@/screens/support/tickets/RaiseQueryListDetail')).RaiseQueryListDetail,
    ofShopper: true,
    ofOpener: true,
  },
  PinSelectionScreen: {
    code: async () => (await import('@/screens/location/pincode/PinSelectionScreen')).PinSelectionScreen,
    ofShopper: false,
    ofOpener: true,
  },
  PersonalizedImageScreen: {
    // Here `noSwipe` protects a picture that is being worked on, not a payment as on the other
    // pages that have it.
    code: async () =>
      (await import('@/screens/product/personal/PersonalizedImageScreen')).PersonalizedImageScreen,
    ofShopper: false,
    ofOpener: true,
    noSwipe: true,
  },
  DigitalProductScreen: {
    code: async () => (await import('@/screens/product/personal/DigitalProductScreen')).DigitalProductScreen,
    ofShopper: false,
  },
  CountryCategorySelectionScreen: {
    code: async () =>
      (await import('@/screens/location/countries/CountryCategorySelectionScreen'))
        .CountryCategorySelectionScreen,
    ofShopper: false,
  },
  CategoryScreen: {
    code: async () => (await import('@/screens/catalogue/menu/CategoryScreen')).CategoryScreen,
    ofShopper: false,
  },
  EditProfile: {
    code: async () => (await import('@/screens/account/profile/EditProfileScreen')).EditProfileScreen,
    ofShopper: false,
    survivesReload: true,
  },
  BNPLPaymentScreen: {
    code: async () => (await import('@/screens/payment/payLater/BNPLPaymentScreen')).BNPLPaymentScreen,
    ofShopper: true,
    ofOpener: true,
    noSwipe: true,
  },
  MyAccountPage: {
    code: async () => (await import('@/screens/account/MyAccountPageScreen')).MyAccountPageScreen,
    ofShopper: false,
  },
  ReviewScreen: {
    code: async () => (await import('@/screens/product/reviews/ReviewScreen')).ReviewScreen,
    ofShopper: false,
    survivesReload: true,
  },
  DeleteVlrAccount: {
    code: async () =>
      (await import('@/screens/account/profile/deletion/DeleteVlrAccountScreen')).DeleteVlrAccountScreen,
    ofShopper: true,
    ofOpener: true,
  },
  GateMainViewScreen: {
    code: async () => (await import('@/screens/location/gate/GateMainViewScreen')).GateMainViewScreen,
    ofShopper: false,
    ofOpener: true,
  },
  LoginOtpScreen: {
    code: async () => (await import('@/screens/login/code/LoginOtpScreen')).LoginOtpScreen,
    ofShopper: false,
    ofOpener: true,
  },
  WalletStatementScreen: {
    code: async () => (await import('@/screens/account/wallet/WalletStatementScreen')).WalletStatementScreen,
    ofShopper: false,
    survivesReload: true,
  },
  CardMessageTemplate: {
    code: async () =>
      (await import('@/screens/checkout/messageCard/CardMessageTemplate')).CardMessageTemplate,
    ofShopper: true,
    ofOpener: true,
  },
  LoginScreen: {
    // Were this page `ofShopper`, a login by somebody else would remove it from the stack while it
    // may still be in front.
    code: async () => (await import('@/screens/login/LoginScreen')).LoginScreen,
    ofShopper: false,
  },
  DaCalenderView: {
    code: async () => (await import('@/screens/daysAndSlots/calendar/DaCalenderView')).DaCalenderView,
    ofShopper: false,
    ofOpener: true,
  },
  SendersInfoPopUp: {
    code: async () => (await import('@/screens/checkout/sender/SendersInfoPopUp')).SendersInfoPopUp,
    ofShopper: true,
    ofOpener: true,
  },
  LinkWalletWithPhoneNumberScreen: {
    code: async () =>
      (await import('@/screens/payment/wallets/linking/LinkWalletWithPhoneNumberScreen'))
        .LinkWalletWithPhoneNumberScreen,
    ofShopper: false,
    ofOpener: true,
  },
  PaymentWV: {
    code: async () => (await import('@/screens/payment/gatewayPage/PaymentWV')).PaymentWV,
    ofShopper: false,
    ofOpener: true,
    noSwipe: true,
  },
};

/**
 * The cast is sound because `Pages` allows exactly the names in `MainScreenName`; `Object.keys` by
 * itself gives plain strings. The order is that of the table.
 */
export const pageNames = Object.keys(pages) as MainScreenName[];

/** Of a route, whatever it is; nothing for the tabs. */
export const traitsOf = (name: unknown): Page | undefined =>
  Object.hasOwn(pages, `${name}`) ? pages[name as MainScreenName] : undefined;
