/*
 * Sends one-time codes and checks them, for two purposes told apart by MOBILENUMBER. With a number
 * in that field the code proves the number; without one it logs in the account found by USERNAME.
 * visitors.codes holds the state between the two calls, so sendOTP and validateCustomerOTP must
 * name the receiver in the same way.
 */
import { type ClassicOperations, type ClassicReply, failure } from '../operation';
import { DISABLED, loggedIn } from './login';

/**
 * Given both when a code is asked for and when one is checked.
 */
const BLOCKED: ClassicReply = {
  ...failure(400, 'Too many wrong codes. Please try again in 30 minutes.'),
  userStatus: 'disabled',
};

/**
 * Has one reply for each outcome other than right, so the lookup in validateCustomerOTP finds an
 * answer for each refusal.
 */
const REFUSALS: Record<'wrong' | 'expired' | 'blocked', ClassicReply> = {
  wrong: { ...failure(400, 'Incorrect OTP'), userStatus: 'enabled' },
  expired: { ...failure(400, 'This OTP has expired. Please ask for another one.'), userStatus: 'enabled' },
  blocked: BLOCKED,
};

/** One-time codes, to log in with and to prove a telephone number with. */
export const codeOperations: ClassicOperations = {
  sendOTP: ({ fields, visitors, clock }) => {
    const { USERNAME = '', MOBILENUMBER } = fields;
    const person = visitors.people.find(USERNAME);
    if (!MOBILENUMBER && !person) return failure(400, 'There is no account with this e-mail address');
    // A disabled account stops a login, but not the proving of a number.
    if (!MOBILENUMBER && person?.isDisabled) return DISABLED;
    // Who proves a number may have any: that code must not log in.
    const receiver = MOBILENUMBER ?? USERNAME;
    // Asked before sending, so a blocked receiver gets no new code.
    if (visitors.codes.isBlocked(receiver, clock.now())) return BLOCKED;
    visitors.codes.send(receiver, clock.now());
    return { data: { phoneNumber: MOBILENUMBER ?? person?.phone ?? '' } };
  },

  validateCustomerOTP: ({ fields, visitor, visitors, clock }) => {
    const { USERNAME = '', MOBILENUMBER, OTP = '' } = fields;
    // The receiver is built as in sendOTP. With any other key the check would not find the code
    // that was sent.
    const outcome = visitors.codes.check(MOBILENUMBER ?? USERNAME, OTP, clock.now());
    if (outcome !== 'right') return REFUSALS[outcome];
    // Returns before the account is looked up, so proving a number never reaches loggedIn.
    if (MOBILENUMBER) return { responseStatus: 'success', data: {} };
    const person = visitors.people.find(USERNAME);
    return person
      ? loggedIn(visitors, visitor, person)
      : failure(400, 'There is no account with this address');
  },
};
