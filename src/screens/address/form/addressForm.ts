import type { SalutationPair } from '@/base/addresses';
import { Form, type NameIn, type Rules, type TextNameIn } from '@/components/form/form';
import { String as Texts } from '@/config/texts';
import { disableNumericValue } from '@/utils/deliveryPage';
import { callingCodeOf, phoneDigits } from '@/utils/phoneNumbers';
import {
  getPincodeError,
  isInValidPostalCode,
  isValidAddress,
  isValidEmail,
  isValidPhoneNumber,
} from '@/utils/validation';
import { plainText } from '../plainText';

export const INDIA = 'IND';

/** Who receives a gift, and where: the one record that all address forms hold. */
export interface AddressValues {
  toName: string;
  /** The receiver's e-mail. */
  attnName: string;
  phone: string;
  altPhone: string;
  /** India: house, flat, building or block. */
  flatHouseNo: string;
  /** The street. */
  address1: string;
  /** India: the area. */
  addressLine2: string;
  /** House number, in countries whose streets are looked up. */
  address3: string;
  /** The landmark, or the second line. */
  address2: string;
  /** India: locality or town. */
  directions: string;
  /** The name on it. */
  doorbell: string;
  pincode: string;

  // Chosen, or given with the gift
  city: string;
  countryGeoId: string;
  /** Dialling codes without "+". */
  countryCode: string;
  altCountryCode: string;
  addressType: string;
  sInfo: SalutationPair;
  /** Id of the street that was looked up. */
  addressId: string;
  /** The one looked up had no street: it is typed. */
  isAddressEditable: boolean;
  /** The postal code came without a street that was looked up. */
  isPinEditable: boolean;
}

export type AddressName = NameIn<AddressValues>;
export type AddressTextName = TextNameIn<AddressValues>;

/** What the form asks for, as far as that is found out while it is open. */
export interface Asked {
  /** The gift comes by e-mail. */
  isDigital: boolean;
  /** The postal code can be typed or chosen here. */
  hasPincode: boolean;
  hasHouseNumber: boolean;
  /** The country's couriers look for a name on the doorbell. */
  isDoorbell: boolean;
  /** Streets are looked up. */
  isGermanAddress: boolean;
}

export const REQUIRED = '* This is required';
const TOO_SHORT = '* Min 10 characters required';
const FEWEST_LETTERS = 10;

const filledIn = (text: string): string => (text.trim() ? '' : REQUIRED);
const longEnough = (text: string): string => (text.trim().length < FEWEST_LETTERS ? TOO_SHORT : '');

const validPhone = (countryCode: string, phone: string): string =>
  isValidPhoneNumber(countryCode, phone) ? '' : Texts.enter_valid_mobile_no;

/** A street that was looked up cannot be typed over. */
export const isStreetLocked = (
  { addressId, isAddressEditable }: AddressValues,
  { isGermanAddress }: Pick<Asked, 'isGermanAddress'>,
): boolean => isGermanAddress && addressId !== '' && !isAddressEditable;

const rulesFor = (asked: () => Asked) =>
  ({
    toName: { kind: 'name', check: filledIn },
    phone: {
      kind: 'phone',
      check: (phone, { countryCode }) => filledIn(phone) || validPhone(countryCode, phone),
    },
    altPhone: {
      kind: 'phone',
      check: (phone, { altCountryCode }) => (phone ? validPhone(altCountryCode, phone) : ''),
    },
    attnName: {
      kind: 'email',
      check: (email) => {
        if (!email) return asked().isDigital ? REQUIRED : '';
        return isValidEmail(email) ? '' : Texts.enter_valid_email;
      },
    },
    doorbell: { check: (name) => (asked().isDoorbell ? filledIn(name) : '') },
    flatHouseNo: { check: (house) => (asked().hasHouseNumber ? filledIn(house) : '') },
    address1: {
      kind: 'street',
      check: (street, values) => (isStreetLocked(values, asked()) ? '' : longEnough(street)),
    },
    addressLine2: {
      check: (area, { countryGeoId }) => (countryGeoId === INDIA ? longEnough(area) : ''),
    },
    directions: { check: (town) => (asked().hasHouseNumber ? filledIn(town) : '') },
    pincode: {
      kind: 'postalCode',
      check: (code, { countryGeoId }) =>
        (asked().hasPincode && filledIn(code)) ||
        (isInValidPostalCode(countryGeoId, code.trim())
          ? `Please enter valid ${getPincodeError(countryGeoId)}`
          : ''),
    },
  }) satisfies Rules<AddressValues>;

type RuleName = keyof ReturnType<typeof rulesFor>;

/** The rules in the order in which a form checks them. Its other fields are typed in the same way. */
const inOrder = (rules: Rules<AddressValues>, checked: RuleName[]): Rules<AddressValues> => ({
  ...Object.fromEntries(checked.map((name) => [name, rules[name]])),
  ...Object.fromEntries(
    Object.entries(rules)
      .filter(([name]) => !checked.includes(name as RuleName))
      .map(([name, { kind }]) => [name, { kind }]),
  ),
});

export interface AddressFormSetup {
  initial: AddressValues;
  /** The fields that are typed into, as they stand on the page. */
  order: readonly AddressTextName[];
  /** The fields that are checked, in their order. */
  checked: RuleName[];
  asked: () => Asked;
  onFault: (name: AddressName, message: string) => void;
  onTyped: (name: AddressTextName, text: string) => void;
}

/** The first fields of a receiver with a street. */
export const CONTACT_FIELDS = ['toName', 'attnName', 'phone', 'altPhone'] as const;

const onPage = ({ initial, order }: AddressFormSetup): AddressValues => ({
  ...(Object.fromEntries(order.map((name) => [name, initial[name]])) as Partial<AddressValues>),
  ...initial,
});

/** Lines that end up on a label: they hold the letters that can be printed there. */
const PRINTED: AddressName[] = ['toName', 'address1', 'address2', 'address3', 'addressLine2', 'doorbell'];

/** A receiver and where they live. What is typed is taken as the servers know it, or refused with the reason. */
export class AddressForm extends Form<AddressValues> {
  constructor(private readonly setup: AddressFormSetup) {
    super(onPage(setup), inOrder(rulesFor(setup.asked), setup.checked), setup.onFault);
  }

  override type(name: AddressTextName, text: string): void {
    // A second number may be one of another country, which then goes with it.
    const code = name === 'altPhone' && callingCodeOf(text);
    if (code) this.set({ altCountryCode: code });
    const typed = this.read(name, text);
    const refusal = this.refusalOf(name, typed);
    if (refusal) {
      this.refuse(name, refusal);
      return;
    }
    super.type(name, typed);
    this.setup.onTyped(name, typed);
  }

  /** The outside service knows streets by their own letters. */
  private isFree(name: AddressName): boolean {
    return !PRINTED.includes(name) || (name === 'address1' && this.setup.asked().isGermanAddress);
  }

  private read(name: AddressTextName, text: string): string {
    const { countryCode, altCountryCode } = this.values;
    switch (name) {
      case 'phone':
        return phoneDigits(text, countryCode);
      case 'altPhone':
        return phoneDigits(text, altCountryCode);
      case 'attnName':
        return text.replace(/\s/g, '');
      case 'pincode':
        return text.toUpperCase();
      default:
        return this.isFree(name) ? text : plainText(text);
    }
  }

  private refusalOf(name: AddressName, text: string): string {
    if (!text || this.isFree(name)) return '';
    if (name === 'doorbell') return disableNumericValue().test(text) ? '' : 'Please use letters only';
    return isValidAddress(text) ? '' : 'Please use English letters';
  }
}
