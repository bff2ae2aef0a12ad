import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, useEffect } from 'react';
import { MAIN_SCREENS, type MainRoutes, type MainScreenName } from '@/base/navigation';
import { asRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { BottomTabNavigator } from './BottomTabNavigator';
import { keepPlaceWhenCovered } from './coveredScreens';
import { lazyScreen } from './lazyScreen';
import { PlainScreen } from './PlainScreen';
import { returnToOpenRoute } from './returnToOpenRoute';
import { ScreenFrame } from './ScreenFrame';

const Main = createNativeStackNavigator<MainRoutes>();

/** The screens that the app has; every other route shows a plain page. */
const screens: Partial<Record<MainScreenName, ReturnType<typeof lazyScreen>>> = {
  GiftListScreen: lazyScreen(
    'GiftListScreen',
    async () => (await import('@/screens/catalogue/giftList/GiftListScreen')).GiftListScreen,
  ),
  SearchScreen: lazyScreen(
    'SearchScreen',
    async () => (await import('@/screens/catalogue/search/SearchScreen')).SearchScreen,
  ),
  GiftFilterScreen: lazyScreen(
    'GiftFilterScreen',
    async () => (await import('@/screens/catalogue/classicFilters/GiftFilterScreen')).GiftFilterScreen,
  ),
  GiftSubFilterScreen: lazyScreen(
    'GiftSubFilterScreen',
    async () => (await import('@/screens/catalogue/classicFilters/GiftSubFilterScreen')).GiftSubFilterScreen,
  ),
  CategoryScreen: lazyScreen(
    'CategoryScreen',
    async () => (await import('@/screens/catalogue/menu/CategoryScreen')).CategoryScreen,
  ),
  SubCategory: lazyScreen(
    'SubCategory',
    async () => (await import('@/screens/catalogue/menu/SubCategoryScreen')).SubCategoryScreen,
  ),
  GateMainViewScreen: lazyScreen(
    'GateMainViewScreen',
    async () => (await import('@/screens/location/gate/GateMainViewScreen')).GateMainViewScreen,
  ),
  CountryCategorySelectionScreen: lazyScreen(
    'CountryCategorySelectionScreen',
    async () =>
      (await import('@/screens/location/countries/CountryCategorySelectionScreen'))
        .CountryCategorySelectionScreen,
  ),
  PinSelectionScreen: lazyScreen(
    'PinSelectionScreen',
    async () => (await import('@/screens/location/pincode/PinSelectionScreen')).PinSelectionScreen,
  ),
  Intl_City: lazyScreen(
    'Intl_City',
    async () => (await import('@/screens/location/city/CitySelectionScreen')).CitySelectionScreen,
  ),
  UpdateAddressScreen: lazyScreen(
    'UpdateAddressScreen',
    async () => (await import('@/screens/address/form/UpdateAddressScreen')).UpdateAddressScreen,
  ),
  EditAddressScreen: lazyScreen(
    'EditAddressScreen',
    async () => (await import('@/screens/address/form/EditAddressScreen')).EditAddressScreen,
  ),
  MyAddressScreen: lazyScreen(
    'MyAddressScreen',
    async () => (await import('@/screens/address/book/MyAddressScreen')).MyAddressScreen,
  ),
  CartAddressListScreen: lazyScreen(
    'CartAddressListScreen',
    async () => (await import('@/screens/address/cartItem/CartAddressListScreen')).CartAddressListScreen,
  ),
  Pdp: lazyScreen('Pdp', async () => (await import('@/screens/product/ProductDetails')).ProductDetails),
  PdpImage: lazyScreen(
    'PdpImage',
    async () => (await import('@/screens/product/gallery/PdpImages')).PdpImages,
  ),
  DigitalProductScreen: lazyScreen(
    'DigitalProductScreen',
    async () => (await import('@/screens/product/personal/DigitalProductScreen')).DigitalProductScreen,
  ),
  PersonalizedImageScreen: lazyScreen(
    'PersonalizedImageScreen',
    async () => (await import('@/screens/product/personal/PersonalizedImageScreen')).PersonalizedImageScreen,
  ),
  ReviewScreen: lazyScreen(
    'ReviewScreen',
    async () => (await import('@/screens/product/reviews/ReviewScreen')).ReviewScreen,
  ),
  AddOnsScreen: lazyScreen(
    'AddOnsScreen',
    async () => (await import('@/screens/cart/addOns/AddOnsScreen')).AddOnsScreen,
  ),
  CartScreen: lazyScreen('CartScreen', async () => (await import('@/screens/cart/CartScreen')).CartScreen),
  DeliveryAddress: lazyScreen(
    'DeliveryAddress',
    async () => (await import('@/screens/checkout/delivery/DeliveryDetailsScreen')).DeliveryDetailsScreen,
  ),
  DaCalenderView: lazyScreen(
    'DaCalenderView',
    async () => (await import('@/screens/daysAndSlots/calendar/DaCalenderView')).DaCalenderView,
  ),
  Calender: lazyScreen(
    'Calender',
    async () => (await import('@/screens/daysAndSlots/calendar/CalendarView')).CalendarView,
  ),
  DelIntl: lazyScreen('DelIntl', async () => (await import('@/screens/daysAndSlots/abroad/DelIntl')).DelIntl),
  DelDateAndTimeSlot: lazyScreen(
    'DelDateAndTimeSlot',
    async () =>
      (await import('@/screens/daysAndSlots/calendar/DeliveryDateAndTimeSlot')).DeliveryDateAndTimeSlot,
  ),
  CardMessageTemplate: lazyScreen(
    'CardMessageTemplate',
    async () => (await import('@/screens/checkout/messageCard/CardMessageTemplate')).CardMessageTemplate,
  ),
  MessageCard: lazyScreen(
    'MessageCard',
    async () => (await import('@/screens/checkout/messageCard/MessageCardScreen')).MessageCardScreen,
  ),
  SendersInfoPopUp: lazyScreen(
    'SendersInfoPopUp',
    async () => (await import('@/screens/checkout/sender/SendersInfoPopUp')).SendersInfoPopUp,
  ),
  LoginScreen: lazyScreen(
    'LoginScreen',
    async () => (await import('@/screens/login/LoginScreen')).LoginScreen,
  ),
  MyAccountPage: lazyScreen(
    'MyAccountPage',
    async () => (await import('@/screens/account/MyAccountPageScreen')).MyAccountPageScreen,
  ),
  EditProfile: lazyScreen(
    'EditProfile',
    async () => (await import('@/screens/account/profile/EditProfileScreen')).EditProfileScreen,
  ),
  ChangePassword: lazyScreen(
    'ChangePassword',
    async () => (await import('@/screens/account/profile/password/ChangePassword')).ChangePassword,
  ),
  DeleteVlrAccount: lazyScreen(
    'DeleteVlrAccount',
    async () =>
      (await import('@/screens/account/profile/deletion/DeleteVlrAccountScreen')).DeleteVlrAccountScreen,
  ),
  WalletStatementScreen: lazyScreen(
    'WalletStatementScreen',
    async () => (await import('@/screens/account/wallet/WalletStatementScreen')).WalletStatementScreen,
  ),
  MyReminder: lazyScreen(
    'MyReminder',
    async () => (await import('@/screens/account/reminders/MyReminderScreen')).MyReminderScreen,
  ),
  EditReminder: lazyScreen(
    'EditReminder',
    async () => (await import('@/screens/account/reminders/MyReminderScreen')).MyReminderScreen,
  ),
  RaiseQueryScreen: lazyScreen(
    'RaiseQueryScreen',
    async () => (await import('@/screens/support/contact/RaiseQueryScreen')).RaiseQueryScreen,
  ),
  RaiseQueryListScreen: lazyScreen(
    'RaiseQueryListScreen',
    async () => (await import('@/screens/support/tickets/RaiseQueryListScreen')).RaiseQueryListScreen,
  ),
  RaiseQueryListDetail: lazyScreen(
    'RaiseQueryListDetail',
    async () => (await import('@/screens/support/tickets/RaiseQueryListDetail')).RaiseQueryListDetail,
  ),
  MyOrderPage: lazyScreen(
    'MyOrderPage',
    async () => (await import('@/screens/orders/list/MyOrdersScreen')).MyOrdersScreen,
  ),
  TrackOrder: lazyScreen(
    'TrackOrder',
    async () => (await import('@/screens/orders/tracking/TrackOrder')).TrackOrder,
  ),
  PaymentPage: lazyScreen(
    'PaymentPage',
    async () => (await import('@/screens/payment/PaymentPageScreen')).PaymentPageScreen,
  ),
  NetBankPayment: lazyScreen(
    'NetBankPayment',
    async () => (await import('@/screens/payment/netBanking/NetBankPaymentScreen')).NetBankPaymentScreen,
  ),
  PaymentWV: lazyScreen(
    'PaymentWV',
    async () => (await import('@/screens/payment/gatewayPage/PaymentWV')).PaymentWV,
  ),
  BNPLPaymentScreen: lazyScreen(
    'BNPLPaymentScreen',
    async () => (await import('@/screens/payment/payLater/BNPLPaymentScreen')).BNPLPaymentScreen,
  ),
  LazyPay: lazyScreen(
    'LazyPay',
    async () => (await import('@/screens/payment/payLater/LazyPayOtpAndPayScreen')).LazyPayOtpAndPayScreen,
  ),
  LinkWalletWithPhoneNumberScreen: lazyScreen(
    'LinkWalletWithPhoneNumberScreen',
    async () =>
      (await import('@/screens/payment/wallets/linking/LinkWalletWithPhoneNumberScreen'))
        .LinkWalletWithPhoneNumberScreen,
  ),
  Linkwallet: lazyScreen(
    'Linkwallet',
    async () => (await import('@/screens/payment/wallets/linking/Linkwallet')).Linkwallet,
  ),
  WebViewWallet: lazyScreen(
    'WebViewWallet',
    async () => (await import('@/screens/payment/wallets/linking/WebViewWallet')).WebViewWallet,
  ),
  WebViewScreen: lazyScreen(
    'WebViewScreen',
    async () => (await import('@/screens/web/WebViewScreen')).WebViewScreen,
  ),
  WebViewInfo: lazyScreen('WebViewInfo', async () => (await import('@/screens/web/WebViewInfo')).WebViewInfo),
  LoginOtpScreen: lazyScreen(
    'LoginOtpScreen',
    async () => (await import('@/screens/login/code/LoginOtpScreen')).LoginOtpScreen,
  ),
  ThankYouPage: lazyScreen(
    'ThankYouPage',
    async () => (await import('@/screens/thankYou/ThankYouPageScreen')).ThankYouPageScreen,
  ),
};

/** Where most shoppers go on to, up to the order: the code of these pages is there before the tap. */
const NEXT_PAGES: Record<string, MainScreenName[] | undefined> = {
  main: ['SearchScreen', 'GiftListScreen', 'Pdp', 'CartScreen'],
  Pdp: ['AddOnsScreen'],
  CartScreen: ['DeliveryAddress'],
  DeliveryAddress: ['PaymentPage'],
  PaymentPage: ['ThankYouPage'],
};
/** Milliseconds after which a page has been drawn. */
const QUIET_TIME = 2000;

const Frame = ({ route, children }: ComponentProps<typeof ScreenFrame>) => {
  useEffect(() => {
    const fetchNext = () => {
      for (const name of NEXT_PAGES[route.name] ?? []) screens[name]?.fetchAhead();
    };
    const timer = setTimeout(fetchNext, QUIET_TIME);
    return () => clearTimeout(timer);
  }, [route.name]);
  return <ScreenFrame route={route}>{children}</ScreenFrame>;
};

/** A swipe would lead back to a payment that is over, or lose one under way or a picture without a question. */
const NO_SWIPE = [
  'PaymentPage',
  'NetBankPayment',
  'BNPLPaymentScreen',
  'LazyPay',
  'PaymentWV',
  'ThankYouPage',
  'PersonalizedImageScreen',
];

/** Whether an iPhone's shopper may swipe the page away, which goes round what "back" does there. */
const maySwipe = ({ name, params }: { name: string; params?: object }): boolean =>
  !NO_SWIPE.includes(name) && !(name === 'MyOrderPage' && asRecord(params).from === AppConstant.PAYMENT);

export const MainStackNavigator = () => (
  <Main.Navigator
    screenOptions={(screen) => ({ headerShown: false, ...keepPlaceWhenCovered(screen) })}
    screenLayout={(screen) => <Frame {...screen} />}
    UNSTABLE_router={returnToOpenRoute}
  >
    <Main.Screen name="main" component={BottomTabNavigator} />
    {MAIN_SCREENS.map((name) => (
      <Main.Screen
        key={name}
        name={name}
        component={screens[name] ?? PlainScreen}
        options={({ route }) => ({ gestureEnabled: maySwipe(route) })}
      />
    ))}
  </Main.Navigator>
);
