import { parseJson } from '@/base/json';
import { asList, asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { Preferences } from '@/config/preferences';
import { getJsonFromContentId } from '@/network/operations/content';
import { device } from '@/platform/device';
import { system } from '@/platform/system';
import { isValidEmail, isValidPhoneNumber } from '@/utils/validation';

/** What the fields of the form hold. */
export interface FeedbackTexts {
  name: string;
  emailID: string;
  mobileNumber: string;
  comment: string;
}

export const noTexts: FeedbackTexts = { name: '', emailID: '', mobileNumber: '', comment: '' };

export const COMMENT_LENGTH = 500;

/** Why an order was not paid: the payment option, and what went wrong with it. */
interface PaymentProblem {
  option: string;
  subCategory: string;
}

export const noProblem: PaymentProblem = { option: '', subCategory: '' };

/** What may stand in a telephone number: no Latin letters and none of the marks of a keyboard. */
export const asPhoneNumber = (text: string): string =>
  text.replace(/[A-Za-z`~!@#$%^&*()_|+\-=?;:'",.<>{}[\]\\/]/g, '');

/** The first thing that keeps a guest's details from being sent. Both fields may stay empty. */
export const findFault = ({ emailID, mobileNumber }: FeedbackTexts, countryCode: string): string => {
  if (emailID && !isValidEmail(emailID)) return 'Enter Valid Email ID';
  if (mobileNumber && !isValidPhoneNumber(countryCode, mobileNumber)) return 'Enter Valid Mobile Number';
  return '';
};

/** The payment options with their kinds of problem, in the order of the document. */
export const fetchPaymentProblems = async (): Promise<Record<string, string[]>> => {
  const reply = await getJsonFromContentId({ ctId: 'PNC_FEEDBACK_OPTIONS' });
  if (!isSuccess(reply)) return {};
  const document = asRecord(parseJson(reply.data, 'PNC_FEEDBACK_OPTIONS'));
  return Object.fromEntries(
    Object.entries(document).map(([option, problems]) => [option, asList(problems).map(asText)]),
  );
};

export interface Sender {
  userName: string;
  emailId: string;
  phoneNo: string;
  userPartyId: string;
}

export const asGuest = ({ name, emailID, mobileNumber }: FeedbackTexts): Sender => ({
  userName: name,
  emailId: emailID,
  phoneNo: mobileNumber,
  userPartyId: '',
});

export const readShopper = async (): Promise<Sender> => {
  const { USER_ID, EMAIL, PHONE_NUMBER, FIRST_NAME } = Preferences;
  const stored = new Map(await Preferences.getMultipleItems([USER_ID, EMAIL, PHONE_NUMBER, FIRST_NAME]));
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
