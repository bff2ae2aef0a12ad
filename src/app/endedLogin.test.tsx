/*
 * Runs two tests over a table of pages: the login ends while a page is open, then either the same
 * shopper logs in again or another one does. openPage types a marker text, endLogin lets the app
 * find out that the login is gone, and returnAs logs in by whatever way the page offers. The same
 * shopper has to find the page and the text again; another one must see none of it, and pages
 * marked isHers must have closed. The login is shared state, so every test starts with a login as
 * Asha and finishes with a logout.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { navigationRef, type ScreenCall } from '@/base/navigation';
import type { SupportTicket } from '@/base/routes/ordersAndAccount';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { getUserType } from '@/network/operations/account';
import { chooseAccount } from '@/platform/accountChooser';
import { type LocalAccount, localAccounts } from '@/platform/localAccounts';
import { logOut } from '@/screens/account/logOut';
import { DeleteVlrAccountScreen } from '@/screens/account/profile/deletion/DeleteVlrAccountScreen';
import { EditProfileScreen } from '@/screens/account/profile/EditProfileScreen';
import { ChangePassword } from '@/screens/account/profile/password/ChangePassword';
import { MyReminderScreen } from '@/screens/account/reminders/MyReminderScreen';
import { WalletStatementScreen } from '@/screens/account/wallet/WalletStatementScreen';
import { MyAddressScreen } from '@/screens/address/book/MyAddressScreen';
import { EditAddressScreen } from '@/screens/address/form/EditAddressScreen';
import { UpdateAddressScreen } from '@/screens/address/form/UpdateAddressScreen';
import { CartScreen } from '@/screens/cart/CartScreen';
import { DeliveryDetailsScreen } from '@/screens/checkout/delivery/DeliveryDetailsScreen';
import { providerLogins } from '@/screens/login/providerLogins';
import { MyOrdersScreen } from '@/screens/orders/list/MyOrdersScreen';
import { TrackOrder } from '@/screens/orders/tracking/TrackOrder';
import { NetBankPaymentScreen } from '@/screens/payment/netBanking/NetBankPaymentScreen';
import { PaymentPageScreen } from '@/screens/payment/PaymentPageScreen';
import { BNPLPaymentScreen } from '@/screens/payment/payLater/BNPLPaymentScreen';
import { LazyPayOtpAndPayScreen } from '@/screens/payment/payLater/LazyPayOtpAndPayScreen';
import { RaiseQueryScreen } from '@/screens/support/contact/RaiseQueryScreen';
import { RaiseQueryListDetail } from '@/screens/support/tickets/RaiseQueryListDetail';
import { RaiseQueryListScreen } from '@/screens/support/tickets/RaiseQueryListScreen';
import { ThankYouPageScreen } from '@/screens/thankYou/ThankYouPageScreen';
import { isLoggedIn } from '@/store/user';
import { renderScreen } from '../../scripts/renderScreen';
import { testShop } from '../../scripts/testShop';
import { closePagesOfLastShopper } from './pagesOfShopper';

// Jest lifts these calls above the imports, so the screens already load with the mocks. The web
// view and the PDF view render nothing.
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('react-native-pdf-renderer', () => () => null);
jest.mock('@/platform/accountChooser', () => ({ chooseAccount: jest.fn() }));
jest.mock('expo-font', () => ({ isLoaded: () => true }));

const shop = testShop('2027-03-01T10:00:00+05:30');

/**
 * The cast only quiets the compiler: with fewer than two accounts in the list, meera would be
 * undefined and the second test would have nobody to log in.
 */
const [asha, meera] = localAccounts as [LocalAccount, LocalAccount];

/**
 * Logs in past any screen. The mocked chooser answers undefined until an account is set, so that
 * has to come first; whileLoading just runs the work, and the steps reported are dropped.
 */
const logIn = (account: LocalAccount) => {
  jest.mocked(chooseAccount).mockResolvedValue(account);
  return providerLogins.google({ whileLoading: (work) => work(), reportStep: () => undefined });
};

const sInfo = { salutationValue: 'Mrs.', salutationKey: 'MRS' };
const kamala = { postalAddress: '20012', toName: 'Kamala Rao', countryGeoId: 'IND', countryCode: '91' };
const newAddress = { countryGeoId: 'IND', countryName: 'India', countryCode: '91', contactMechId: '' };
const ticket: SupportTicket = {
  seqId: '500001',
  subject: 'Where is it?',
  status: 'open',
  customerEmailId: '',
  order_no: '',
  sub_order_no: '',
  created_at: '',
  last_modified_date: '',
  communications: [],
};
/**
 * Shared by the rows for NetBankPayment, BNPLPaymentScreen and LazyPay, which each hand it to
 * their page in both tests, so no page may change it.
 */
const bill = {
  total: 499,
  VLRCashView: false,
  retryOrderId: '',
  title: '',
  PG: AppConstant.RPAY,
  cartExpiryNavigation: () => undefined,
};
const subOrderDetailData = { orderId: '12340002', subOrderId: '22340002' };

interface Row {
  Screen: ComponentType;
  /**
   * The route name and its params, as navigation takes them. The name is also the title of the
   * tests and the route that has to be current after the login.
   */
  open: ScreenCall;
  /** A field by its label: what is typed there has to outlast the login. */
  field?: string;
  /** To be pressed before the field is there. */
  press?: string;
  /** Opened with what is only Asha's: closes when somebody else logs in. */
  isHers?: boolean;
}

/**
 * A page may have several rows, one for each form that can be typed into, as TrackOrder has. Rows
 * without a field check only the offered login and the route.
 */
const pages: Row[] = [
  { Screen: MyOrdersScreen, open: ['MyOrderPage'] },
  {
    Screen: TrackOrder,
    open: ['TrackOrder', { subOrderId: '22340002', subOrderDetailData }],
    field: 'Receiver’s Name*',
    press: 'Edit the receiver',
    isHers: true,
  },
  {
    Screen: TrackOrder,
    open: ['TrackOrder', { subOrderId: '22340002', subOrderDetailData }],
    field: 'Message On Cake',
    press: 'Message On Cake',
    isHers: true,
  },
  { Screen: MyReminderScreen, open: ['EditReminder'], field: "Gift Receiver's Name" },
  { Screen: WalletStatementScreen, open: ['WalletStatementScreen'] },
  { Screen: EditProfileScreen, open: ['EditProfile'], field: 'Name' },
  { Screen: ChangePassword, open: ['ChangePassword', { response: {} }], isHers: true },
  {
    Screen: DeleteVlrAccountScreen,
    open: ['DeleteVlrAccount', { handlePress: () => undefined }],
    isHers: true,
  },
  { Screen: RaiseQueryScreen, open: ['RaiseQueryScreen'], field: 'Comment*', press: 'GENERAL QUERY' },
  { Screen: RaiseQueryListScreen, open: ['RaiseQueryListScreen'] },
  {
    Screen: RaiseQueryListDetail,
    open: ['RaiseQueryListDetail', { item: ticket }],
    field: 'Additional information',
    isHers: true,
  },
  { Screen: MyAddressScreen, open: ['MyAddressScreen'] },
  {
    Screen: EditAddressScreen,
    open: ['EditAddressScreen', { item: kamala, sInfo, onAddressEdited: () => undefined }],
    field: 'Receiver’s Name*',
    isHers: true,
  },
  {
    Screen: UpdateAddressScreen,
    open: [
      'UpdateAddressScreen',
      { from: 'myaccount', action: '1001', item: newAddress, isDigitalProduct: false, sInfo },
    ],
    field: 'Receiver’s Name*',
    isHers: true,
  },
  { Screen: CartScreen, open: ['CartScreen', {}] },
  { Screen: DeliveryDetailsScreen, open: ['DeliveryAddress', {}] },
  {
    Screen: PaymentPageScreen,
    open: ['PaymentPage', { total: 499, orderId: '12340004', retryOrderId: '12340004', isRetry: true }],
    isHers: true,
  },
  {
    Screen: NetBankPaymentScreen,
    open: ['NetBankPayment', { ...bill, options: [], selectNetBankingOption: () => undefined }],
    isHers: true,
  },
  { Screen: BNPLPaymentScreen, open: ['BNPLPaymentScreen', bill], isHers: true },
  { Screen: LazyPayOtpAndPayScreen, open: ['LazyPay', bill], isHers: true },
  {
    Screen: ThankYouPageScreen,
    open: ['ThankYouPage', { orderId: '', total: 499, VLRCashView: false }],
    isHers: true,
  },
];

/** The login itself, or a button that leads there. */
const isLoginOffered = () =>
  navigationRef.getCurrentRoute()?.name === 'LoginScreen' ||
  screen.queryByLabelText('Enter Email Address') !== null ||
  screen.queryByRole('button', { name: 'Sign Up / Login' }) !== null;

/**
 * Must differ from whatever the pages show by themselves, or finding it would not prove that the
 * field was kept.
 */
const TYPED = 'Typed by Asha';

/**
 * The press comes first because it brings up the field; both are awaited, since a page may still
 * be fetching its data.
 */
const openPage = async ({ Screen, open, field, press }: Row) => {
  const page = renderScreen(Screen, ...open);
  if (press) fireEvent.press(await screen.findByRole('button', { name: press }));
  if (!field) return page;
  // The last one: what opens a sheet may be called like the field in it.
  const box = (await screen.findAllByLabelText(field)).at(-1);
  // findAllByLabelText rejects when nothing matches, so a wrong label in a row fails there instead
  // of going on with nothing typed. The check here only satisfies the type of at(-1).
  if (box) fireEvent.changeText(box, TYPED);
  return page;
};

/** Any request may be the one that finds out. */
const endLogin = () =>
  act(async () => {
    // Ends the login in the shop alone, while the app still counts on it. The request must follow:
    // made earlier, it would have nothing to find out.
    shop.visitors.endLogins(shop.asha());
    await getUserType();
  });

/**
 * Takes the way that is open: the Google button when the page shows the login itself, otherwise a
 * login past the screen. Both ask the chooser, so its answer is set before either.
 */
const returnAs = async (account: LocalAccount) => {
  jest.mocked(chooseAccount).mockResolvedValue(account);
  const button = screen.queryByRole('button', { name: 'Continue with Google' });
  if (button) {
    fireEvent.press(button);
    // The press gives no promise to wait for, so the store is polled until the login has arrived.
    await waitFor(() => expect(isLoggedIn()).toBe(true));
    return;
  }
  // The open page renders again when the login changes, hence act.
  await act(() => logIn(account));
  // This login did not go through the login page, which may therefore still lie on top of the page
  // under test.
  if (navigationRef.getCurrentRoute()?.name === 'LoginScreen') act(() => navigationRef.goBack());
};

/**
 * What closePagesOfLastShopper returns stops it again. It has to be listening before the first
 * login, or the pages marked isHers would stay open for the next shopper.
 */
let endClosing: () => void;
beforeAll(() => {
  // The two TrackOrder rows open the forms for the receiver and the cake message, which need these
  // features on.
  FeatureControl.change({ editRecipientInfo: true, editCakeCardMsg: true });
  endClosing = closePagesOfLastShopper();
});
afterAll(() => endClosing());

// Returning the promise makes Jest wait, so no page opens before Asha is logged in.
beforeEach(() => logIn(asha));
// While a login is being renewed, only a logout makes room for the next one.
afterEach(() => logOut());

// The title takes only the route name, so both TrackOrder rows run under the same one. The tuple
// made by as const gives name and page their own types.
describe.each(pages.map((page) => [page.open[0], page] as const))('%s', (name, page) => {
  const { field, isHers } = page;

  test('when the login ends it offers another, and Asha goes on where she was', async () => {
    await openPage(page);
    await endLogin();
    await waitFor(() => expect(isLoginOffered()).toBe(true));
    // As long as the login is offered, the text must be out of sight, though it is kept for Asha.
    // Rows without a field pass this trivially.
    expect(screen.queryByDisplayValue(TYPED)).toBeNull();

    await returnAs(asha);
    await waitFor(() => expect(isLoginOffered()).toBe(false));
    expect(navigationRef.getCurrentRoute()?.name).toBe(name);
    // Waits, because the field may come back only after the page has loaded its data again.
    if (field) await screen.findByDisplayValue(TYPED);
  });

  // Unlike the test above, this one does not wait until a login is offered; returnAs copes with
  // either state.
  test('somebody else finds nothing of hers', async () => {
    await openPage(page);
    await endLogin();
    await returnAs(meera);
    // Pages opened with Asha's own params have to give way to the tabs. The others stay open, as
    // MyOrderPage does, and go on for the new shopper.
    expect(navigationRef.getCurrentRoute()?.name).toBe(isHers ? 'main' : name);
    await waitFor(() => expect(isLoginOffered()).toBe(false));
    expect(screen.queryByDisplayValue(TYPED)).toBeNull();
  });
});
