/*
 * Runs the code screen for two purposes, told apart by isNewUserFlow: proving a phone number, or
 * logging in by email. A CodeCheck does the typing, checking and resending, and calls back into
 * the model, which builds the requests, reports to analytics and passes an accepted code on.
 * Another number is typed in a form of its own and enters the state only after it has passed the
 * check. From then on, sending and checking use the new number, since both read the state when
 * they are called.
 */
import { Keyboard } from 'react-native';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { asRecord } from '@/base/records';
import type { CountryCodeWithFlag, LoginOtpScreenParams } from '@/base/routes/loginAndPlace';
import type { ServerResponse } from '@/base/serverResponse';
import { Form } from '@/components/form/form';
import { PageSheets } from '@/components/sheets/pageSheets';
import { hideToast, showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { getSalesChannel } from '@/network/forms/salesChannel';
import { checkLoginOtpUserExists, validatingOtpExists } from '@/network/operations/account';
import { facebookEvents } from '@/platform/facebookEvents';
import { ScreenModel } from '@/screens/screenModel';
import { typedPhone } from '@/utils/phoneNumbers';
import { checkNumber, INDIA } from '../phoneCountries';
import { saveUserData } from '../storedLogin';
import { CodeCheck, type CodeFault } from './codeCheck';

interface LoginOtpState {
  /** The number that the code went to, and its country. */
  mobileNum: string;
  placeHolder: CountryCodeWithFlag;
}

const { userLoginJourney, userProfile, validations } = CleverTapTracker;

export class LoginOtpModel extends ScreenModel<LoginOtpState> {
  readonly sheets = new PageSheets<{ number: undefined; countries: undefined }>();
  /** Another number, while it is being typed. */
  readonly change = new Form<LoginOtpState>(
    { mobileNum: '', placeHolder: INDIA },
    {
      mobileNum: {
        kind: 'phone',
        // The result depends on the country as well as the text, so a change of country has to
        // type the number again, as chooseCountry() does.
        tidy: (text, { placeHolder, mobileNum }) => typedPhone(text, placeHolder.countryCode, mobileNum),
        check: (number, { placeHolder }) => checkNumber(placeHolder, number),
      },
    },
  );
  /**
   * These functions read params and state when called, not when built. After a change of number
   * the next check and the next code therefore use the new one.
   */
  readonly code = new CodeCheck({
    check: (code) =>
      validatingOtpExists({
        OTP: code,
        ...(this.params.isNewUserFlow
          ? { MOBILENUMBER: this.state.mobileNum }
          : { USERNAME: this.params.email }),
      }),
    send: () => this.sendCode(),
    onAccepted: (reply) => this.accept(reply),
    onFault: (fault) => this.reportFault(fault),
  });

  constructor(
    private readonly params: LoginOtpScreenParams,
    navigation: ScreenNavigation,
  ) {
    // Without a country in the params the number is taken as an Indian one.
    super({ mobileNum: params.phoneNum, placeHolder: params.placeHolder ?? INDIA }, navigation);
    // Who leaves may change the number before it counts as proved; a login that the server accepts has happened.
    this.untilClosed(() => this.code.close(!params.isNewUserFlow));
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.OTP_SCREEN;
  }

  /**
   * Sends nothing: the toast speaks of a code already on its way, and only the wait for its
   * message begins here.
   */
  protected override onOpen(): void {
    userLoginJourney.oTPVerificationViewed();
    showToast({
      type: 'sucessToast',
      text1: 'OTP sent to mobile & email ID.',
    });
    this.code.readMessage();
  }

  /**
   * The email is part of each request; number and country code are added in the new user flow
   * alone. Otherwise the spread adds no fields.
   */
  private sendCode(): Promise<ServerResponse> {
    const { mobileNum, placeHolder } = this.state;
    return checkLoginOtpUserExists({
      USERNAME: this.params.email,
      vlrSalesChannelEnumId: getSalesChannel(),
      ...(this.params.isNewUserFlow && { MOBILENUMBER: mobileNum, countryCode: placeHolder.countryCode }),
    });
  }

  /**
   * Runs at most once for a model, because CodeCheck checks nothing more after an accepted code.
   */
  private accept(reply: ServerResponse): void {
    // The notice of the code sent is of no use on the next page.
    hideToast();
    userLoginJourney.oTPVerificationDone();
    if (this.params.isNewUserFlow) {
      facebookEvents.logEvent(String.FBEVENT_REGISTRATION);
      // A proved number is no login: this branch stores no user data and leaves the next step to
      // the caller.
      this.params.mobileNumberValidated();
      return;
    }
    const { emailAddress } = asRecord(reply.data);
    // First, since each event tells whether somebody is logged in.
    saveUserData(reply.data, AppConstant.OTP_LOGIN);
    userProfile.onUserLogin({ Identity: emailAddress, Email: emailAddress, login_src: 'OTPL' });
    userLoginJourney.loginSuccess({ login_method: 'email', phone_number_available: true });
    // Must follow saveUserData(), so that whatever the caller does next finds the login type
    // stored.
    this.params.checkLoginNavigation('loginOtp');
    facebookEvents.logEvent(String.FBEVENT_LOGIN);
  }

  private reportFault(fault: CodeFault): void {
    // Only a missing or refused code is reported. "lost" means that no usable answer came, which
    // is no verdict on the code.
    if (fault !== 'empty' && fault !== 'refused') return;
    validations.validationViewed({
      page_name: 'login',
      page_type: 'login',
      validation_text: fault === 'empty' ? String.Please_Enter_OTP : String.incorrect_otp,
      validation_for: 'OTP verification',
    });
  }

  /**
   * Each press is recorded, also one on the words before the countdown, but a code is sent only
   * once isTimerRemove is set. The check has to be here, since resend() of the CodeCheck does not
   * look at the countdown.
   */
  resend = (): void => {
    userLoginJourney.resendOTPSelected();
    if (this.code.store.getState().isTimerRemove) this.code.resend();
  };

  confirm = (): void => {
    Keyboard.dismiss();
    this.code.confirm();
  };

  openChange = (): void => {
    Keyboard.dismiss();
    // The notice of the code sent would lie over the field.
    hideToast();
    // Hands over the country in use, so that the form does not start from its default.
    this.change.reset({ placeHolder: this.state.placeHolder });
    this.sheets.open('number');
  };

  chooseCountry = (placeHolder: CountryCodeWithFlag): void => {
    this.change.set({ placeHolder });
    // Typing the same number again runs tidy under the new country, which must be set first.
    this.change.type('mobileNum', this.change.values.mobileNum);
    this.sheets.open('number');
  };

  /** From the countries, whether one was chosen or not. */
  returnToNumber = (): void => {
    this.sheets.open('number');
    this.change.focus('mobileNum');
  };

  /**
   * The order matters: check, store, start over, send. A number that fails leaves the sheet open
   * and the state as it was.
   */
  changeNumber = (): void => {
    if (!this.change.check()) return;
    const { mobileNum, placeHolder } = this.change.values;
    this.sheets.close('number');
    // Before startOver() and resend(), because sendCode() takes number and country from the state.
    this.set({ mobileNum, placeHolder });
    // Drops the old code and any check of it; otherwise resend() would wait for that answer first.
    this.code.startOver();
    if (this.params.isFromEditProfie) {
      userLoginJourney.resendOTPSelected();
      // Not the resend() of the model: startOver() has just begun a countdown, during which that
      // one would send nothing.
      this.code.resend();
    }
    // Told in either case. Outside the profile flow no code has been sent by this method.
    this.params.handleChangeMobileNum?.(mobileNum, placeHolder);
  };
}
