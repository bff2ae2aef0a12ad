import { randomUUID } from 'node:crypto';
import { localAccounts } from '@/platform/localAccounts';
import { type ClassicOperation, type ClassicOperations, type ClassicReply, failure } from '../operation';
import type { Person } from '../people';
import { openSessionText, sealedSessionKeys } from '../sessionKeys';
import type { Visitor, Visitors } from '../visitors';

/** Each login has a token of its own, which begins with the person's: two phones renew theirs apart. */
export const userRecord = (
  person: Person,
  isNewAccount = false,
  token = `${person.accessToken}.${randomUUID()}`,
) => ({
  customerId: person.partyId,
  emailAddress: person.email,
  emailAddressExists: !isNewAccount,
  firstName: person.firstName,
  lastName: person.lastName,
  phoneNum: person.phone,
  countryCode: person.countryCode,
  userLoginId: person.loginId,
  vlrAccessToken: token,
  responseMessage: 'success',
});

export const DISABLED: ClassicReply = {
  ...failure(400, 'This account has been closed. Please write to us to open it again.'),
  userStatus: 'disabled',
};

export const loggedIn = (
  visitors: Visitors,
  before: Visitor,
  person: Person,
  isNewAccount = false,
  token?: string,
): ClassicReply =>
  person.isDisabled
    ? DISABLED
    : {
        JSESSIONID: visitors.logIn(before, person).session,
        isLoggedIn: true,
        responseStatus: 'success',
        data: userRecord(person, isNewAccount, token),
      };

/** Login ids by the code or token that proves them: the app's local sign-in providers make it of the account's id. */
const byAddress = new Map(localAccounts.map(({ id, email }) => [`proof-${id}`, email]));
/** Apple names no address. */
const byAppleId = new Map(localAccounts.map(({ id }) => [`proof-apple.${id}`, `apple.${id}`]));

/**
 * Login with an account of a sign-in provider. Only the provider tells whose it is: whatever else the form says, anybody may
 * have written. Who is unknown gets an account.
 */
const providerLogin =
  (proof: string, loginIds: Map<string, string>): ClassicOperation =>
  ({ fields, visitor, visitors }) => {
    const { firstName = '', lastName = '' } = fields;
    const loginId = loginIds.get(fields[proof] ?? '');
    if (!loginId) return failure(400, 'We could not check your sign-in. Please try again.');
    const known = visitors.people.find(loginId);
    const person = known ?? visitors.people.add(loginId, { firstName, lastName });
    return loggedIn(visitors, visitor, person, !known);
  };

export const loginOperations: ClassicOperations = {
  getHashParams: () => ({ data: sealedSessionKeys }),

  loginByAccessToken: ({ fields, visitor, visitors }) => {
    const person = visitors.people.find(openSessionText(fields.uli ?? ''));
    const token = openSessionText(fields.fat ?? '');
    const login = token.replace(/\++$/, '');
    if (!person || !token.startsWith(person.accessToken) || !token.startsWith(person.renewals[login] ?? ''))
      return { ...failure(401, 'Please log in again'), responseStatus: 'error' };
    // Older ones are refused from now on; this one is not until the next was used, since its reply may be lost. Since tokens
    // grow, none is refused that was given before the shop was started anew.
    person.renewals[login] = token;
    return loggedIn(visitors, visitor, person, false, `${token}+`);
  },

  fvId: ({ visitor }) => ({ data: { fvId: `fv-${visitor.session.slice(1, 13).toLowerCase()}` } }),

  usl: ({ fields, visitors }) => {
    const { un } = fields;
    if (!un?.includes('@')) return failure(400, 'Please enter a valid e-mail address');
    const person = visitors.people.find(un);
    if (!person) return { data: { eae: 0, lgt: `reg-${Buffer.from(un).toString('hex').slice(0, 16)}` } };
    return { data: { eae: 1, le: !person.isDisabled } };
  },

  signUp: ({ fields, visitor, visitors }) => {
    const { USERNAME, USER_FIRST_NAME, CUSTOMER_MOBILE_CONTACT, countryCode = '91' } = fields;
    // Anything but an address may be the id of an Apple account that is still to come.
    if (!USERNAME?.includes('@') || !USER_FIRST_NAME)
      return failure(400, 'Please tell us your name and e-mail address');
    if (visitors.people.find(USERNAME))
      return failure(400, 'There is already an account with this e-mail address');
    const [firstName = '', ...lastNames] = USER_FIRST_NAME.trim().split(/\s+/);
    const person = visitors.people.add(USERNAME, {
      firstName,
      lastName: lastNames.join(' '),
      phone: CUSTOMER_MOBILE_CONTACT ?? '',
      countryCode: `+${countryCode.replace('+', '')}`,
    });
    return loggedIn(visitors, visitor, person, true);
  },

  loginOrSignupGoogleUser: providerLogin('authCode', byAddress),
  loginOrSignupFacebookUser: providerLogin('accessToken', byAddress),
  loginOrSignupAppleUser: providerLogin('authorizationCode', byAppleId),

  logout: ({ visitor, visitors }) => {
    visitors.forget(visitor.session);
    return { JSESSIONID: visitors.open().session };
  },

  updatePwd: ({ fields, visitor }) => {
    const { newpassword = '', verifypassword } = fields;
    if (!visitor.person) return failure(401, 'Please log in again');
    if (newpassword.length < 6) return failure(400, 'A password needs at least 6 characters');
    if (newpassword !== verifypassword) return failure(400, 'The two passwords are not the same');
    if (newpassword === visitor.person.password) return failure(400, 'Please choose a password that is new');
    visitor.person.password = newpassword;
    return { data: { successMessage: 'Your password has been changed' } };
  },

  /** Asked after an order, so somebody with a single one is a new buyer. */
  userType: ({ visitor }) => ({ data: visitor.orders.length > 1 ? 'Repeat' : 'New' }),
};
