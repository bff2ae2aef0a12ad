/*
 * Takes a new shopper from the filled form to a stored login. When start finds that the number
 * needs a proof, it checks the form, opens the code screen and has a code sent; the callbacks
 * given to that screen change the number or record the proof and submit the sign-up. Otherwise the
 * form is submitted at once. The form is the shared state: sendCode, typedNumber and the sign-up
 * take the number from it, so a change must be set there first.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { asRecord } from '@/base/records';
import type { CountryCodeWithFlag } from '@/base/routes/loginAndPlace';
import { isSuccess } from '@/base/serverResponse';
import { Form } from '@/components/form/form';
import { PageSheets } from '@/components/sheets/pageSheets';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { getSalesChannel } from '@/network/forms/salesChannel';
import { checkLoginOtpUserExists, registerUSer } from '@/network/operations/account';
import { codeOf } from '@/network/replies';
import { facebookEvents } from '@/platform/facebookEvents';
import { typedPhone } from '@/utils/phoneNumbers';
import { closeCodeScreen } from '../closeScreens';
import { tellFailure } from '../failure';
import { checkNumber, INDIA } from '../phoneCountries';
import { saveUserData } from '../storedLogin';
import type { RegistrationFormProps, RegistrationValues } from './registration';

type Opening = Omit<RegistrationFormProps, 'countryList' | 'children'>;

const { userLoginJourney, userProfile, validations } = CleverTapTracker;

const INVALID_NUMBER = 'Please enter valid 10 digit mobile no.';

/**
 * Only the name and the number have a check, so whatever is not the name is reported as the
 * number.
 */
const reportFault = (name: keyof RegistrationValues): void =>
  validations.validationViewed({
    page_name: 'Registration',
    page_type: 'Registration',
    ...(name === 'name'
      ? { validation_text: String.Please_enter_valid_name, validation_for: String.Name }
      : { validation_text: String.Please_enter_valid_mobile, validation_for: String.mobile }),
  });

/** Belongs to the login page: a look back at the e-mail address leaves it as it is. */
export const newRegistration = (): Form<RegistrationValues> =>
  new Form(
    { name: '', mobileNum: '', placeHolder: INDIA },
    {
      name: { kind: 'name', check: (name) => (name.trim() ? '' : String.Please_enter_valid_name) },
      mobileNum: {
        kind: 'phone',
        // Gets the country and the number held so far along with the new text, since what may be
        // typed depends on the country.
        tidy: (text, { placeHolder, mobileNum }) => typedPhone(text, placeHolder.countryCode, mobileNum),
        // The country is read at each check, so the same digits can pass for one and fail for
        // another: 81234567 is accepted for code 65, while India wants ten digits.
        check: (number, { placeHolder }) => checkNumber(placeHolder, number, INVALID_NUMBER),
      },
    },
    reportFault,
  );

/** Signs a new shopper up, after the number was proved where the shop wants that. */
export class RegistrationModel {
  readonly sheets = new PageSheets<{ changeEmail: undefined; countries: undefined }>();
  readonly form: Form<RegistrationValues>;
  /** The number for which a code was accepted, with its country. */
  private provedNumber = '';

  /**
   * The form comes from outside and keeps its values when this model is replaced. The proof does
   * not: a new model starts without one and asks for a code again where the shop wants it.
   */
  constructor(private readonly opening: Opening) {
    this.form = opening.form;
  }

  /**
   * The country is part of it, because the same digits under another code are another number. For
   * India it reads "91 9812345678"; the space means that it can never equal the empty provedNumber
   * of the start.
   */
  private get typedNumber(): string {
    const { mobileNum, placeHolder } = this.form.values;
    return `${placeHolder.countryCode} ${mobileNum}`;
  }

  /** Another country has other numbers. */
  chooseCountry = (placeHolder: CountryCodeWithFlag): void => {
    const isOther = placeHolder.countryCode !== this.form.values.placeHolder.countryCode;
    // With the same country code the spread adds nothing and the typed number stays; with another
    // code the number is emptied in the same step.
    this.form.set({ placeHolder, ...(isOther && { mobileNum: '' }) });
    this.sheets.close('countries');
  };

  /** The countries are on offer again when the number is changed beside its code. */
  start = async (countryList: CountryCodeWithFlag[]): Promise<void> => {
    this.opening.onTyping?.(false);
    // False when the shop wants no proof, or when the very number in the form was proved before. A
    // second press after a refused sign-up therefore needs no new code unless the number or the
    // country has changed.
    const isProofNeeded =
      FeatureControl.isMobileNumberValidationEnable && this.provedNumber !== this.typedNumber;
    if (!isProofNeeded) await this.form.submit(this.signUp);
    else if (this.form.check()) await this.prove(countryList);
  };

  private prove(countryList: CountryCodeWithFlag[]): Promise<void> {
    const { mobileNum, placeHolder } = this.form.values;
    userLoginJourney.registrationDetailEntered({
      is_name_available: true,
      is_phone_avialable: true,
      country_code: placeHolder.countryCode,
      is_email_avialable: true,
    });
    // The screen opens before the code is asked for, so a slow reply does not hold the shopper on
    // the form.
    this.opening.navigation.navigate('LoginOtpScreen', {
      email: this.opening.email,
      phoneNum: mobileNum,
      placeHolder,
      countryList,
      isNewUserFlow: true,
      handleChangeMobileNum: (number, country) => {
        // Set before sendCode, which reads the number and the country from the form; the other way
        // round the code would go to the old number.
        this.form.set({ mobileNum: number, placeHolder: country });
        this.sendCode();
      },
      mobileNumberValidated: () => {
        // Read at this moment, so it is the number as last changed on the code screen. It is kept
        // even if the sign-up is then refused.
        this.provedNumber = this.typedNumber;
        this.form.submit(this.signUp);
      },
    });
    return this.sendCode();
  }

  private async sendCode(): Promise<void> {
    const { mobileNum, placeHolder } = this.form.values;
    const reply = await checkLoginOtpUserExists({
      MOBILENUMBER: mobileNum,
      USERNAME: this.opening.email,
      countryCode: placeHolder.countryCode,
      vlrSalesChannelEnumId: getSalesChannel(),
    });
    // A failure is only told; the code screen stays open, and changing the number there sends a
    // new request.
    if (!isSuccess(reply)) tellFailure(reply);
  }

  /**
   * An arrow function, since it is handed to submit as a value and still needs this.
   */
  private signUp = async ({ name, mobileNum, placeHolder }: RegistrationValues): Promise<void> => {
    const { email, getLogintoken, navigation, adobePdpTacking, checkLoginNavigation, findAccount } =
      this.opening;
    const reply = await registerUSer({
      logintoken: getLogintoken(),
      USERNAME: email,
      USER_FIRST_NAME: name,
      countryCode: placeHolder.countryCode,
      CUSTOMER_MOBILE_CONTACT: mobileNum,
      salutation: '',
    });
    // Stands before the test of the reply, so refused registrations are passed on as well.
    AdobeAnalyticsTracker.onRegister(reply);
    if (!isSuccess(reply)) {
      // Its code is used up, and what is wrong stands in the form.
      closeCodeScreen(navigation);
      tellFailure(reply);
      // An earlier try may have made the account, and its answer was lost.
      if (codeOf(reply)) await findAccount(email);
      return;
    }
    const { emailAddress, firstName, phoneNum } = asRecord(reply.data);
    saveUserData(reply.data, AppConstant.SIGNUP_LOGIN);
    userProfile.onUserLogin({ Identity: emailAddress, Email: emailAddress, login_src: 'OTPL' });
    userLoginJourney.loginSuccess({ login_method: 'email', phone_number_available: true });
    facebookEvents.setUserData({ fn: firstName, em: emailAddress, ph: phoneNum });
    adobePdpTacking?.('loginFlow', AppConstant.SIGNUP_LOGIN);
    // Comes last, when the login is stored and the events are out, because the login screen takes
    // over from here.
    checkLoginNavigation('signup');
  };
}
