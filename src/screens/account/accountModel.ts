/*
 * Holds the state and actions of the account page. Opening it starts the loads that are needed
 * once, while each focus brings the shopper's data up to date or, for a guest, starts a short
 * timer that makes this page the target of a login. Taps arrive either through the `open...`
 * fields or by label through `handlePress`, which looks the action up in `entries`. Sheets,
 * customer care and pages to read have helpers of their own, created here and shared with the
 * views.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { openScreen } from '@/base/navigation';
import type { CommonObject } from '@/base/options';
import { asRecord, asText } from '@/base/records';
import type { MyAccountPageParams } from '@/base/routes/ordersAndAccount';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { getSalesChannel } from '@/network/forms/salesChannel';
import { checkLoginOtpUserExists } from '@/network/operations/account';
import { system } from '@/platform/system';
import { MyAccountAction } from '@/store/account';
import { AppConfigAction } from '@/store/appConfig';
import { LoginAction } from '@/store/login';
import { shopperChanges } from '@/store/shopper';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { WalletAction } from '@/store/wallets';
import { getSalutationIds } from '@/utils/salutations';
import { openLogin } from '../login/openLogin';
import { readStoredLogin, type Shopper } from '../login/storedLogin';
import { ScreenModel } from '../screenModel';
import { CustomerCare } from './customerCare';
import { InfoPages, privacyPolicy } from './infoPages';
import { logOut } from './logOut';

const { MyAccountPage, MyAddressScreen, MyOrderPage, MyReminderPage, WalletStatementScreen, CLEVERTAP } =
  AppConstant;

/** Milliseconds until the page asks for a login: only a shopper who stays is to be led back to it. */
const LOGIN_CHECK = 200;

interface AccountState {
  /** As of the login: shown until the profile has come, and when it does not. */
  loggedInAs: Shopper;
  /**
   * Raised while a code for a new password is being requested.
   */
  isLoading: boolean;
  isLoggingOut: boolean;
}

interface AccountSheets {
  /**
   * Sheets typed `undefined` open without data; only `changePassword` has to be given some.
   */
  logOut: undefined;
  contact: undefined;
  corporate: undefined;
  rating: undefined;
  feedback: undefined;
  /** A code has been sent to both. */
  changePassword: { email: string; phoneNum: string };
}

/** A guest is led on to the page by the login. */
const forShopper = (open: () => void, flag: string) => (): void => (isLoggedIn() ? open() : openLogin(flag));

/**
 * Shown before the stored login has been read, and again as soon as the shopper changes.
 */
const NOBODY: Shopper = { name: '', email: '', phoneNum: '' };

const openAddressForm = (salutationObj: CommonObject[]): void =>
  openScreen('UpdateAddressScreen', {
    from: 'myaccount',
    action: '1001',
    item: { countryGeoId: 'IND', countryName: 'India', countryCode: '91', contactMechId: '' },
    isDigitalProduct: false,
    sInfo: { salutationValue: 'Mr.', salutationKey: 'MR' },
    salutationObj,
  });

/** The account tab: who the shopper is, and the ways to all that is theirs. */
export class AccountModel extends ScreenModel<AccountState> {
  readonly care = new CustomerCare();
  readonly sheets = new PageSheets<AccountSheets>();
  /**
   * Has to stand below `sheets`: fields are set up in order, and this one takes both the sheets
   * and the `navigation` that the base class has received by then.
   */
  readonly info = new InfoPages(this.navigation, this.sheets);
  /**
   * At most one check is pending, because `checkLogin` clears the old timer before it sets
   * another.
   */
  private loginCheck?: ReturnType<typeof setTimeout>;
  /**
   * Empty until the titles have come; an address page opened sooner gets the empty list.
   */
  private salutationObj: CommonObject[] = [];

  constructor(
    private readonly params: MyAccountPageParams,
    navigation: ScreenNavigation,
  ) {
    super({ loggedInAs: NOBODY, isLoading: false, isLoggingOut: false }, navigation);
  }

  protected override onOpen(): void {
    // Keeps the name and mail address of one shopper from staying on the page for the next. The
    // subscription is handed to `untilClosed` so that it ends with the page.
    this.untilClosed(shopperChanges.add(() => this.set({ loggedInAs: NOBODY })));
    this.care.load();
    getSalutationIds().then((titles) => {
      this.salutationObj = titles;
    });
    // Asked for only if the store has no wallets yet; the balance is brought at every focus by
    // `refresh`.
    if (!store.getState().wallets.walletInfo.wallet) store.dispatch(WalletAction.walletsInfo());
    AnalyticsTracker.setUserScreen('My Account', 'profile', 'my_account');
    AdobeAnalyticsTracker.onSelectCategory('app_footer_my_account', 'app_footer_my_account');
    CleverTapTracker.common.pageViewed(CLEVERTAP.MyAccount_Page_Viewed, {
      page_type: MyAccountPage,
      platform: system,
    });
    // The first params take the same way as those of a later link, so `openChatbot` works whether
    // or not the page was already open.
    this.onReopened(this.params);
  }

  override onReopened({ openChatbot }: MyAccountPageParams): void {
    if (openChatbot) this.care.composeMail();
  }

  /**
   * Also runs on the return from another page, which is why what may have changed there is fetched
   * here and not in `onOpen`.
   */
  protected override onFocus(): void {
    store.dispatch(AppConfigAction.setSelectedTabName(MyAccountPage));
    this.refresh();
  }

  /**
   * Who leaves within 200 ms is not led back: a blur after 150 ms cancels the check before it has
   * noted anything.
   */
  protected override onBlur(): void {
    clearTimeout(this.loginCheck);
  }

  /** Brings profile and store credit: another page may have changed either. */
  private refresh(): void {
    // For a guest there is nothing to fetch, only the login to prepare for.
    if (!isLoggedIn()) {
      this.checkLogin();
      return;
    }
    // Not awaited: the stored login fills in the name while the requests below are still on their
    // way.
    readStoredLogin().then((loggedInAs) => this.set({ loggedInAs }));
    store.dispatch(WalletAction.walletPrice(true));
    store.dispatch(MyAccountAction.customerAccount());
  }

  /**
   * The page stays open when the login ends, so no new focus would start the check.
   */
  protected override onLoginEnded(): void {
    this.checkLogin();
  }

  /** A login that is opened from here comes back here. */
  private checkLogin(): void {
    clearTimeout(this.loginCheck);
    // After the delay the store holds the value 1 with `MyAccountPage`, unless a blur or a newer
    // check has cleared the timer.
    this.loginCheck = setTimeout(() => store.dispatch(LoginAction.setToValue(1, MyAccountPage)), LOGIN_CHECK);
  }

  readonly logIn = (): void => {
    const page = MyAccountPage.toUpperCase();
    CleverTapTracker.userLoginJourney.loginClicked({ page_name: page, page_type: page });
    openLogin();
  };

  // What is the shopper's own. Who logs in on the way goes on to it.

  readonly openOrders = forShopper(() => openScreen('MyOrderPage'), MyOrderPage);
  readonly openReminders = forShopper(() => openScreen('MyReminder'), MyReminderPage);
  /**
   * The list is read at the tap, not when the field is set up, so titles that came in the meantime
   * are included.
   */
  readonly openAddresses = forShopper(
    () => openScreen('MyAddressScreen', { salutationObj: this.salutationObj }),
    MyAddressScreen,
  );
  readonly openStoreCredit = forShopper(() => openScreen('WalletStatementScreen'), WalletStatementScreen);
  readonly openProfile = (): void => openScreen('EditProfile');
  /**
   * The deletion page gets `handlePress` and can run an entry of this model by its label, such as
   * `logout_delete`.
   */
  readonly openDeletion = (): void => openScreen('DeleteVlrAccount', { handlePress: this.handlePress });

  /**
   * Shoppers with a login get the rating sheet, guests the feedback form.
   */
  readonly shareFeedback = (): void => this.sheets.open(isLoggedIn() ? 'rating' : 'feedback');

  // Logout

  readonly logOut = (): void => {
    // Starts the logout without waiting for it; the tracking call goes out while it is still
    // running.
    this.handlePress(String.logout);
    CleverTapTracker.myAccount.logout({ page_type: 'logout' });
  };

  private async endLogin(isAccountDeleted: boolean): Promise<void> {
    // A second tap during a logout is dropped, so `logOut` does not run twice at once.
    if (this.state.isLoggingOut) return;
    await this.whileBusy('isLoggingOut', () => logOut(isAccountDeleted));
  }

  // Change of the password

  /** Sends a code to the shopper; the sheet that opens then asks for it. */
  private async sendOtp(): Promise<void> {
    // The mail address comes from the stored preferences, while the telephone number is known only
    // from the reply below.
    const email = await Preferences.getItem(Preferences.EMAIL);
    const reply = await checkLoginOtpUserExists({
      USERNAME: email,
      vlrSalesChannelEnumId: getSalesChannel(),
    });
    // Without a success no sheet opens, as there would be no code to enter.
    if (!isSuccess(reply)) return;
    const phoneNum = asText(asRecord(reply.data).phoneNumber);
    this.sheets.open('changePassword', { email: email ?? '', phoneNum });
  }

  /**
   * The sheet is closed first, so it does not lie over this page when the shopper comes back. The
   * reply goes on to the next screen.
   */
  readonly handleSetPassword = (response: ServerResponse): void => {
    this.sheets.close('changePassword');
    openScreen('ChangePassword', { response });
  };

  /** What the page does by the name of an entry. Some entries are not on the menu at present. */
  private readonly entries = new Map<string, () => unknown>([
    [String.Delete_VLR_Account, this.openDeletion],
    [String.view_all_orders, this.openOrders],
    [String.all_reminders, this.openReminders],
    [String.add_new_reminder, () => openScreen('EditReminder')],
    [String.privacy_policy, () => this.info.open(privacyPolicy)],
    [String.view_all_addresses, this.openAddresses],
    [String.add_new_address, () => openAddressForm(this.salutationObj)],
    [String.change_password, () => this.whileBusy('isLoading', () => this.sendOtp())],
    [String.raise_query, this.openOrders],
    [String.my_ticket, () => openScreen('RaiseQueryListScreen', { isFromRaiseQuery: false })],
    [String.logout, () => this.endLogin(false)],
    [String.logout_delete, () => this.endLogin(true)],
  ]);

  /**
   * A label without an entry does nothing. The map holds `openOrders` and its like by value, so it
   * has to stay below those fields. Labels are its keys: if two texts were ever equal, the later
   * entry would win.
   */
  readonly handlePress = (label: string): void => {
    this.entries.get(label)?.();
  };
}
