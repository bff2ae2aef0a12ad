/*
 * Loads the shopper's account into an editable form and saves it back, with a code step in between
 * when the phone number is not yet proved. Once the account has come, its profile fills the form
 * and its number joins the proved ones; titles and countries are fetched separately. Submitting
 * looks the form's number up among the proved ones and either saves or opens the code screen,
 * which reports back through takeProof. That proof does not save by itself: the shopper submits
 * again, and this time the number is found. The raw account stays in the state because
 * writeProfile needs it beside the edited profile.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import type { CommonObject } from '@/base/options';
import { asRecord, asText } from '@/base/records';
import type { CountryCodeWithFlag } from '@/base/routes/loginAndPlace';
import { isSuccess } from '@/base/serverResponse';
import { Form } from '@/components/form/form';
import { PageSheets } from '@/components/sheets/pageSheets';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { getSalesChannel } from '@/network/forms/salesChannel';
import { checkLoginOtpUserExists, customerAccount } from '@/network/operations/account';
import { Api } from '@/network/transport';
import { system } from '@/platform/system';
import { MyAccountAction } from '@/store/account';
import { noteShopper } from '@/store/shopper';
import store from '@/store/store';
import { typedPhone } from '@/utils/phoneNumbers';
import { getSalutationIds } from '@/utils/salutations';
import { isValidPhoneNumber } from '@/utils/validation';
import { closeCodeScreen } from '../../login/closeScreens';
import { tellFailure } from '../../login/failure';
import { fetchPhoneCountries } from '../../login/phoneCountries';
import { ScreenModel } from '../../screenModel';
import { type Profile, readProfile, writeProfile } from './accountRecord';

interface EditProfileState {
  /** The account as the server holds it; missing until it has come. */
  account?: unknown;
  hasFailed: boolean;
  titles: CommonObject[];
  countries: CountryCodeWithFlag[];
  /** Numbers that are known to be the shopper's: that of the account, and those with an accepted code. */
  provedNumbers: string[];
}

/**
 * What each sheet is opened with. Only the date sheet needs a value: one sheet serves both dates,
 * and the value says which of them is being chosen.
 */
interface ProfileSheets {
  title: undefined;
  gender: undefined;
  countries: undefined;
  date: 'birthday' | 'anniversary';
}

/**
 * The key by which proved numbers are compared: country code "91" with phone "9876543210" gives
 * "+91 9876543210". The same phone under another country code is therefore a different number and
 * needs its own code.
 */
export const numberOf = ({ country, phone }: Profile): string => `+${country.countryCode} ${phone}`;

/** The shopper's own details. A new number is proved with a code before it can be saved. */
export class EditProfileModel extends ScreenModel<EditProfileState> {
  readonly sheets = new PageSheets<ProfileSheets>();
  /**
   * Taken when the model is made, so that replies arriving later can be checked against the
   * shopper for whom the page was opened.
   */
  private readonly isSameShopper = noteShopper();
  readonly form = new Form<Profile>(readProfile({}), {
    name: { kind: 'name', check: (name) => (name.trim() ? '' : '*Name  is required') },
    phone: {
      kind: 'phone',
      // Both phone rules read the country from the form's other values, so the same digits can
      // pass for one country and fail for another.
      tidy: (text, { country, phone }) => typedPhone(text, country.countryCode, phone),
      check: (phone, { country }) => {
        if (!phone) return '*Phone number is required';
        return isValidPhoneNumber(country.countryCode, phone) ? '' : 'Enter a valid Phone number';
      },
    },
  });

  constructor(navigation: ScreenNavigation) {
    super({ hasFailed: false, titles: [], countries: [], provedNumbers: [] }, navigation);
  }

  protected override onOpen(): void {
    this.loadTitles();
    this.load();
    AnalyticsTracker.setUserScreen('Edit Account', 'edit_profile', 'my_account');
    CleverTapTracker.common.pageViewed(AppConstant.CLEVERTAP.EditProfile_Page_Viewed, {
      page_type: AppConstant.EditProfile,
      platform: system,
    });
  }

  /**
   * Asks for the account as it is now: the whole of it is saved, and another phone may have changed it. Without an answer
   * there is nothing to edit.
   */
  readonly load = async (): Promise<void> => {
    this.set({ hasFailed: false });
    const { valid, data } = await store.dispatch(MyAccountAction.customerAccount());
    if (valid && data) {
      this.take(data);
      // Draft keeping starts after take has filled the form, so it begins from the account's
      // details and not from the blank profile.
      this.untilClosed(this.form.keepDraft('profile'));
    } else this.set({ hasFailed: true });
  };

  /** What another phone has saved while this form was left open. */
  protected override async renew(): Promise<boolean> {
    // Before the first account has come there is nothing to bring up to date; fetching it is the
    // work of load.
    if (!this.state.account) return true;
    const reply = await customerAccount();
    // A reply that failed, or that came after another shopper took over, must not touch the form
    // or the account that will be saved.
    if (!isSuccess(reply) || !this.isSameShopper()) return false;
    this.take(reply.data);
    return true;
  }

  /**
   * Shared by the first load and by renew, so the form, the raw account and the proved numbers
   * stay in step. Numbers are added and none is dropped, so one proved by a code survives a
   * renewal; a duplicate does no harm, as the list is only searched.
   */
  private take(account: unknown): void {
    const profile = readProfile(account);
    this.form.refresh(profile);
    this.set({ account, provedNumbers: [...this.state.provedNumbers, numberOf(profile)] });
    this.loadCountries();
  }

  private async loadCountries(): Promise<void> {
    const countries = await fetchPhoneCountries();
    this.set({ countries });
    // Name and flag of the account's own country.
    const { country } = this.form.values;
    const listed = countries.find(({ countryCode }) => countryCode === country.countryCode);
    // Fills in the full country entry when the profile brought only a code. A country that already
    // has its name is left alone, as the shopper may have chosen it while the list was on its way.
    if (listed && !country.countryName) this.form.refresh({ country: listed });
  }

  private async loadTitles(): Promise<void> {
    this.set({ titles: await getSalutationIds() });
  }

  readonly openTitles = (): void => {
    this.sheets.open('title');
    // Asks again when the list is still empty, so opening the sheet also serves as a retry.
    if (!this.state.titles.length) this.loadTitles();
  };

  /**
   * Writes the form only; unlike the choices of gender, country and date, it does not close its
   * sheet.
   */
  readonly chooseTitle = (title: string): void => this.form.set({ title });

  readonly chooseGender = (gender: string): void => {
    this.form.set({ gender });
    this.sheets.close('gender');
  };

  readonly openCountries = (): void => {
    this.sheets.open('countries');
    if (!this.state.countries.length) this.loadCountries();
  };

  readonly chooseCountry = (country: CountryCodeWithFlag): void => {
    this.form.set({ country });
    // The phone is entered anew after the country is set, because its rules depend on the country
    // code. In the reverse order it would be judged by the old country.
    this.form.type('phone', this.form.values.phone);
    this.form.forgive();
    this.sheets.close('countries');
  };

  readonly chooseDate = (name: 'birthday' | 'anniversary', day: string): void => {
    this.form.set({ [name]: day });
    this.sheets.close('date');
  };

  /** Saves the profile, or has a code sent to a new number first. */
  readonly submit = (): Promise<void> =>
    this.form.submit((profile) =>
      this.state.provedNumbers.includes(numberOf(profile)) ? this.save(profile) : this.sendCode(profile),
    );

  private async sendCode({ email, phone, country }: Profile): Promise<void> {
    const reply = await checkLoginOtpUserExists({
      MOBILENUMBER: phone,
      USERNAME: email,
      countryCode: country.countryCode,
      vlrSalesChannelEnumId: getSalesChannel(),
    });
    if (!isSuccess(reply)) return tellFailure(reply);
    // The shopper may have left while the request was running; the code screen must not open over
    // another page.
    if (!this.navigation.isFocused()) return;
    // Another number may have been typed meanwhile, which no code will prove.
    this.form.set({ phone, country });
    this.navigation.navigate('LoginOtpScreen', {
      email,
      phoneNum: phone,
      placeHolder: country,
      countryList: this.state.countries,
      isNewUserFlow: true,
      isFromEditProfie: true,
      // The code screen can change the number too. Writing it into the form keeps the form equal
      // to the number being proved, which takeProof relies on.
      handleChangeMobileNum: (number, itsCountry) => this.form.set({ phone: number, country: itsCountry }),
      mobileNumberValidated: this.takeProof,
    });
  }

  /**
   * Run by the code screen once the number is accepted. It reads the number from the form, so the
   * form must still hold the one that the code was sent to.
   */
  private readonly takeProof = (): void => {
    this.set({ provedNumbers: [...this.state.provedNumbers, numberOf(this.form.values)] });
    closeCodeScreen(this.navigation);
    showToast({
      type: 'infoToast',
      text1: 'Mobile number updated.',
    });
  };

  private async save(profile: Profile): Promise<void> {
    const reply = await store.dispatch(
      MyAccountAction.customerSaveDetails(writeProfile(profile, this.state.account)),
    );
    // The answer belongs to whoever asked: after a change of shopper, neither the stored
    // preferences nor the analytics identity may be written from it.
    if (!this.isSameShopper()) return;
    if (!reply.valid) return tellFailure(reply);
    Preferences.setItem(Preferences.PHONE_NUMBER, profile.phone);
    Preferences.setItem(Preferences.FIRST_NAME, profile.name);
    // The form has a single name field, stored whole as the first name, so an older last name has
    // to be emptied.
    Preferences.setItem(Preferences.LAST_NAME, '');
    // The store now holds the answer to the saving. Whether the new profile comes or not, it is saved.
    const { data } = await store.dispatch(MyAccountAction.customerAccount());
    // The email as the server now holds it goes first; the typed one stands in when the second
    // fetch brings none.
    const email = asText(asRecord(data).emailAddress) || profile.email;
    CleverTapTracker.userProfile.profileSet({ Identity: email, Email: email });
    Api.CTApiCall({ profile: { identity: email } });
    showToast({ type: 'sucessToast', text1: 'Profile edited successfully' });
    if (this.navigation.isFocused()) this.leave();
  }
}
