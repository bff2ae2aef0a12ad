/*
 * Settles the payer's e-mail address and number ahead of a payment and hands them out when one
 * starts. One function asks the server and storage, picks a text for each and stores both; the
 * other reads them back with id and first name. They share nothing but Preferences, so the first
 * must have finished before the second finds fresh values.
 */
import { asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { Preferences } from '@/config/preferences';
import { customerAccount } from '@/network/operations/account';
import { noteLoginEnd } from '@/network/relogin';

/** Who pays, as the gateways want to know it. */
export interface PaymentContact {
  partyId: string;
  firstName: string;
  email: string;
  phoneNum: string;
}

const readAll = async (...keys: string[]): Promise<string[]> => {
  // Looked up by key, so the texts come in the order asked for, on which both callers'
  // destructuring relies.
  const stored = new Map(await Preferences.getMultipleItems(keys));
  return keys.map((key) => stored.get(key) ?? '');
};

/** The first text that says something. */
const firstOf = (...texts: unknown[]): string =>
  texts.map(asText).find((text) => text !== '' && text !== 'undefined') ?? '';

/** Finds out how the payer can be reached, and keeps it for every screen that pays. */
export const getContactDetailsForPayment = async (): Promise<void> => {
  // Taken before the first wait, so that a logout during the request is noticed.
  const hasLoginEnded = noteLoginEnd();
  const reply = await customerAccount();
  const { phoneNum, emailAddress } = asRecord(isSuccess(reply) ? reply.data : undefined);
  const { PHONE_NUMBER, SENDER_PHONE, EMAIL, USER_LOGIN_ID, SENDER_EMAIL } = Preferences;
  const [phone, senderPhone, email, loginId, senderEmail] = await readAll(
    PHONE_NUMBER,
    SENDER_PHONE,
    EMAIL,
    USER_LOGIN_ID,
    SENDER_EMAIL,
  );
  if (hasLoginEnded()) return;
  // Without number from the account and under PHONE_NUMBER, SENDER_PHONE is kept; when all are
  // empty, '' replaces the older value.
  await Promise.all([
    Preferences.setItem(Preferences.PAYMENT_PHONE, firstOf(phoneNum, phone, senderPhone)),
    Preferences.setItem(Preferences.PAYMENT_EMAIL, firstOf(emailAddress, email, loginId, senderEmail)),
  ]);
};

export const readContact = async (): Promise<PaymentContact> => {
  const { USER_ID, FIRST_NAME, PAYMENT_EMAIL, PAYMENT_PHONE } = Preferences;
  const [partyId = '', firstName = '', email = '', phoneNum = ''] = await readAll(
    USER_ID,
    FIRST_NAME,
    PAYMENT_EMAIL,
    PAYMENT_PHONE,
  );
  return { partyId, firstName, email, phoneNum };
};
