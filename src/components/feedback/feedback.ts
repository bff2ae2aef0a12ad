/*
 * Holds the rules of the feedback form and shapes the details that go with a comment.
 * createFeedbackForm tidies and checks what is typed; asGuest and readShopper say who is writing,
 * the one from the form's values, the other from Preferences. Both give a Sender, which
 * getFeedBackDetails merges with the comment, the device's data and a payment problem into one
 * flat object. With an empty `origin` its pncEmail is the text 'false', otherwise 'true'.
 */
import { asList, asRecord, asText } from '@/base/records';
import { Form } from '@/components/form/form';
import { Preferences } from '@/config/preferences';
import { fetchDocument } from '@/network/operations/content';
import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { system } from '@/platform/system';
import { phoneDigits } from '@/utils/phoneNumbers';
import { isValidEmail, isValidPhoneNumber } from '@/utils/validation';

interface DiallingCode {
  label: string;
  code: string;
}

export const INDIA: DiallingCode = { label: '+91 India', code: '91' };

/**
 * Starting values of the form and the source of the FeedbackValues type, so a field added here
 * becomes part of what the checks and asGuest receive.
 */
const NOTHING = { name: '', emailID: '', country: INDIA, mobileNumber: '', comment: '' };

type FeedbackValues = typeof NOTHING;
export type FeedbackForm = Form<FeedbackValues>;

export const COMMENT_LENGTH = 500;

/** Why an order was not paid: the payment option, and what went wrong with it. */
interface PaymentProblem {
  option: string;
  subCategory: string;
}

export const noProblem: PaymentProblem = { option: '', subCategory: '' };

/** Guests may leave out how to be reached, but not get it wrong. */
export const createFeedbackForm = (): FeedbackForm =>
  new Form<FeedbackValues>(
    NOTHING,
    {
      comment: { kind: 'message', check: (text) => (text.trim() ? '' : '*This is required') },
      name: { kind: 'name' },
      emailID: {
        kind: 'email',
        check: (text) => (!text || isValidEmail(text) ? '' : 'Enter Valid Email ID'),
      },
      mobileNumber: {
        kind: 'phone',
        // Takes the code of the country held in the form, '91' at the start, as the check below
        // does, so a number is tidied and judged by the same country.
        tidy: (text, { country }) => phoneDigits(text, country.code),
        check: (text, { country }) =>
          !text || isValidPhoneNumber(country.code, text) ? '' : 'Enter Valid Mobile Number',
      },
    },
    (name, message) => name !== 'comment' && showAlert(message),
  );

/** The payment options with their kinds of problem, in the order of the document. */
export const fetchPaymentProblems = async (): Promise<Record<string, string[]>> => {
  const document = asRecord(await fetchDocument('PNC_FEEDBACK_OPTIONS'));
  return Object.fromEntries(
    Object.entries(document).map(([option, problems]) => [option, asList(problems).map(asText)]),
  );
};

/**
 * getFeedBackDetails spreads these fields under their own names, so renaming one here renames a
 * key of its result.
 */
interface Sender {
  userName: string;
  emailId: string;
  phoneNo: string;
  userPartyId: string;
}

export const asGuest = ({ name, emailID, mobileNumber }: FeedbackValues): Sender => ({
  userName: name,
  emailId: emailID,
  phoneNo: mobileNumber,
  userPartyId: '',
});

export const readShopper = async (): Promise<Sender> => {
  const { USER_ID, EMAIL, PHONE_NUMBER, FIRST_NAME } = Preferences;
  // The stored items come as pairs of key and value; the map finds each by its key, so their order
  // does not matter.
  const stored = new Map(await Preferences.getMultipleItems([USER_ID, EMAIL, PHONE_NUMBER, FIRST_NAME]));
  // A key with nothing stored reads as an empty text, which keeps the fields of Sender strings.
  const read = (key: string) => stored.get(key) ?? '';
  return {
    userName: read(FIRST_NAME),
    emailId: read(EMAIL),
    phoneNo: read(PHONE_NUMBER),
    userPartyId: read(USER_ID),
  };
};

/** What the back end makes a ticket of. `origin` starts the ticket's subject. */
export const getFeedBackDetails = (
  { userPartyId, ...sender }: Sender,
  comment: string,
  origin: string,
  { option, subCategory }: PaymentProblem,
) => ({
  ...sender,
  comment,
  appVersion: device.appVersion,
  deviceOsVersion: device.osVersion,
  deviceBrand: device.brand,
  deviceModel: device.model,
  deviceManufacture: device.manufacturer,
  userPartyId,
  deviceOS: system,
  subject: `${origin}${system} app feedback`,
  paymentOption: option,
  subCategory,
  pncEmail: `${origin !== ''}`,
});
