/*
 * Holds the form in which the shopper changes who sends the gifts, from the page's parameters to
 * the copies handed back. Typing and choosing go into the form, which tidies and checks them;
 * titles and countries are loaded when the page has brought none. Saving runs the checks, asks
 * about the profile's city if it differs, and then calls the page's callback with new objects. The
 * parameters themselves are not written to, so a refusal can still return to the stored city.
 */
import type { CommonObject } from '@/base/options';
import type { SenderInfo, SendersInfoPopUpParams } from '@/base/routes/deliveryDetails';
import type { CountryCodeWithFlag } from '@/base/routes/loginAndPlace';
import { Form } from '@/components/form/form';
import { PageSheets } from '@/components/sheets/pageSheets';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { String as Texts } from '@/config/texts';
import { fetchPhoneCountries, INDIA } from '@/screens/login/phoneCountries';
import { ScreenModel } from '@/screens/screenModel';
import { typedPhone } from '@/utils/phoneNumbers';
import { getSalutationIds } from '@/utils/salutations';
import { isValidEmail, isValidPhoneNumber } from '@/utils/validation';
import { CitySuggestions } from './citySuggestions';

interface SenderValues {
  senderName: string;
  primaryContactNumber: string;
  emailAddress: string;
  senderCity: string;
  country: CountryCodeWithFlag;
  salutation: CommonObject;
  isRecipientsCity: boolean;
  /** Not typed. */
  isCitySelected: boolean;
}

type SenderText = 'senderName' | 'primaryContactNumber' | 'senderCity';

interface SenderState {
  countryList: CountryCodeWithFlag[];
  salutationObj: CommonObject[];
}

/** Names of failed checks, which may stand in a stored name. */
const OLD_FAULTS = /\b(?:Required|Invalid Type|Invalid Pattern)\b/gi;

/**
 * "+65" is looked up as "65". An empty code counts as India, and a code that the list lacks yields
 * an entry with that code and no name, so the number can still be checked against it.
 */
const findCountry = (code: string, countries: CountryCodeWithFlag[]): CountryCodeWithFlag => {
  const countryCode = code.replace('+', '');
  if (!countryCode || countryCode === INDIA.countryCode) return INDIA;
  const known = countries.find((country) => country.countryCode === countryCode);
  return known ?? { countryName: '', countryCode, catelogID: '', logo: '' };
};

const CHECKED: Partial<SenderInfo> = {
  invalidSenderName: 'check-circle',
  invalidSenderNumber: 'check-circle',
  invalidSenderEmail: 'check-circle',
  invalidSenderCity: 'check-circle',
};

/** Changes who sends the gifts. The delivery page gets the change with "Save", and closes the form. */
export class SenderModel extends ScreenModel<SenderState> {
  readonly sheets = new PageSheets<{ salutations: undefined; countries: undefined; city: undefined }>();
  readonly cities = new CitySuggestions();
  readonly form: Form<SenderValues>;
  /**
   * Found once, from the list that the page brought. Handing back compares the form's country with
   * this very object, so it must not be replaced by an equal copy.
   */
  private readonly knownCountry: CountryCodeWithFlag;

  constructor(
    private readonly params: SendersInfoPopUpParams,
    navigation: ScreenNavigation,
  ) {
    const { senderDetails, senderInfo, countryList, salutationObj = [] } = params;
    super({ countryList, salutationObj }, navigation);
    this.knownCountry = findCountry(senderDetails.primaryCountryCode ?? '', countryList);
    this.form = new Form<SenderValues>(
      {
        senderName: senderDetails.senderName ?? '',
        primaryContactNumber: senderDetails.primaryContactNumber ?? '',
        emailAddress: senderDetails.emailAddress ?? '',
        senderCity: senderDetails.senderCity ?? '',
        country: this.knownCountry,
        salutation: {
          key: senderInfo.salutationKey,
          value: senderInfo.salutationValue,
          isSelected: true,
          logo: '',
        },
        isRecipientsCity: senderInfo.defaultValueToShowCity === 'Y',
        isCitySelected: senderInfo.isCitySelected,
      },
      {
        senderName: {
          kind: 'name',
          // A stored name such as "Required" is empty after the cut and fails, while "Asha Rao
          // Required" passes and is handed back as "Asha Rao".
          check: (name) => (name.replace(OLD_FAULTS, '').trim() ? '' : 'Please enter valid name.'),
        },
        primaryContactNumber: {
          kind: 'phone',
          // Gets the number held so far as well as the new text, and reads the country from the
          // form, so the country has to be set before a number is typed.
          tidy: (text, { country, primaryContactNumber }) =>
            typedPhone(text, country.countryCode, primaryContactNumber),
          check: (number, { country }) =>
            isValidPhoneNumber(country.countryCode, number) ? '' : Texts.Please_enter_valid_10_digit_number,
        },
        emailAddress: { check: (email) => (isValidEmail(email) ? '' : 'This is required field.') },
        senderCity: { check: (city) => (city.trim() ? '' : 'Please enter sender city.') },
      },
    );
  }

  /** Somebody whose city can be the sender's, too. */
  get hasRecipient(): boolean {
    return this.params.productDetails.length > 0;
  }

  get profileCity(): string {
    return this.params.senderDetails.sCityBackup;
  }

  protected override onOpen(): void {
    this.loadChoices();
  }

  /** The page hands over what it has; what is missing is asked for. */
  private async loadChoices(): Promise<void> {
    const { countryList, salutationObj } = this.state;
    // Not awaited, so titles and countries load side by side.
    if (!salutationObj.length) this.loadTitles();
    if (!countryList.length) this.set({ countryList: await fetchPhoneCountries() });
  }

  /** The page may have known the sender's title by its key only. */
  private async loadTitles(): Promise<void> {
    const salutationObj = await getSalutationIds();
    this.set({ salutationObj });
    // Looks for the key that the form holds now, not the one it began with, so a title chosen
    // while the list was loading is kept.
    const own = salutationObj.find(({ key }) => key === this.form.values.salutation.key);
    if (own) this.form.set({ salutation: own });
  }

  readonly openSalutations = (): void => {
    // Asks again for whatever is still empty, for instance after an earlier load brought nothing.
    this.loadChoices();
    this.sheets.open('salutations');
  };

  readonly openCountries = (): void => {
    this.loadChoices();
    this.sheets.open('countries');
  };

  readonly chooseSalutation = (salutation: CommonObject): void => this.form.set({ salutation });

  readonly chooseCountry = (country: CountryCodeWithFlag): void => {
    this.form.set({ country });
    // Types the present number once more, so that it is tidied for the country set just before.
    // The other order would fit it to the old code.
    this.form.type('primaryContactNumber', this.form.values.primaryContactNumber);
    this.sheets.close('countries');
  };

  readonly typeText = (name: SenderText, text: string): void => {
    this.form.type(name, text);
    if (name !== 'senderCity') return;
    // Typing by hand ends both the link to the recipient's city and the mark of a chosen one.
    this.form.set({ isRecipientsCity: false, isCitySelected: false });
    this.cities.follow(text);
  };

  readonly enterField = (): void => {
    if (this.sheets.opened?.name === 'salutations') this.params.handleSalutation?.(false);
  };

  /** Says at once what is wrong with a field, and leads nowhere: the shopper is on the way to another. */
  readonly leaveField = (name: SenderText): void => {
    if (name === 'senderCity') this.cities.close();
    const fault = this.form.faultOf(name);
    // Replaces the entry of this field alone; the faults of the others stay.
    this.form.store.setState(({ errors }) => ({ errors: { ...errors, [name]: fault } }));
  };

  readonly chooseCity = (senderCity: string): void => {
    this.cities.close();
    // Set directly instead of typed, so the choice does not start a new search for cities.
    this.form.set({ senderCity, isRecipientsCity: false, isCitySelected: true });
  };

  readonly toggleRecipientsCity = (): void => {
    this.cities.close();
    const [gift] = this.params.productDetails;
    if (!gift) return;
    const isRecipientsCity = !this.form.values.isRecipientsCity;
    const { city, countryGeoId } = gift.addressInfo ?? {};
    // The first gift counts: "Mumbai" with "IND" becomes "Mumbai, IND". Switching off, or a gift
    // without a city, empties the field.
    const senderCity = isRecipientsCity && city ? `${city}, ${countryGeoId}` : '';
    this.form.set({ isRecipientsCity, senderCity, isCitySelected: true });
  };

  readonly explainEmail = (): void =>
    showToast({
      type: 'infoToast',
      text1: 'Email is not editable',
      bottomOffset: 100,
    });

  readonly save = (): void => {
    const { sCityBackup } = this.params.senderDetails;
    if (!this.form.check()) return;
    // With no stored city there is nothing to compare, so the form is handed back without a
    // question. Spaces around the typed city make no difference.
    if (sCityBackup && sCityBackup !== this.form.values.senderCity.trim()) this.sheets.open('city');
    else this.handBack();
  };

  /** The answer to whether the profile gets the new city, too. */
  readonly answerCity = (isNewCityTaken: boolean): void => {
    this.sheets.close('city');
    if (!isNewCityTaken) {
      // Must come before handing back, which reads the city from the form.
      this.form.set({ senderCity: this.params.senderDetails.sCityBackup, isRecipientsCity: false });
    }
    this.handBack();
  };

  /**
   * The old records are spread first, so fields that the form does not know, such as an id,
   * survive. An untouched country returns the stored code as it was, "+91" with its plus, while a
   * newly chosen one returns "65". An empty stored city stays empty; otherwise it takes the city
   * of the form.
   */
  private handBack(): void {
    const { senderDetails, senderInfo, updateSenderDetails } = this.params;
    const { senderName, primaryContactNumber, country, salutation, ...values } = this.form.values;
    const title = { salutationKey: salutation.key ?? '', salutationValue: salutation.value ?? '' };
    const city = values.senderCity.trim();
    updateSenderDetails(
      {
        ...senderInfo,
        ...CHECKED,
        ...title,
        defaultValueToShowCity: values.isRecipientsCity ? 'Y' : 'N',
        isCitySelected: values.isCitySelected,
      },
      {
        ...senderDetails,
        ...title,
        senderName: senderName.replace(OLD_FAULTS, '').trim(),
        primaryContactNumber,
        primaryCountryCode:
          country === this.knownCountry ? senderDetails.primaryCountryCode : country.countryCode,
        senderCity: city,
        sCityBackup: senderDetails.sCityBackup && city,
      },
    );
  }
}
