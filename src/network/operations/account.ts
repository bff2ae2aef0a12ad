import type { ServerResponse } from '@/base/serverResponse';
import { ServiceApi } from '../serviceApi';
import { form, query } from './sending';

// Login and registration

/** Whether an account exists for an e-mail address. */
export const checkLogin = form<'un'>(ServiceApi.userLogin);
/** Sends a one-time code. */
export const checkLoginOtpUserExists = form<
  'USERNAME' | 'MOBILENUMBER' | 'countryCode' | 'vlrSalesChannelEnumId'
>(ServiceApi.sendOtp);
export const validatingOtpExists = form<'OTP' | 'USERNAME' | 'MOBILENUMBER'>(ServiceApi.validateCustomerOTP);
export const facebookUser = form<'firstName' | 'lastName' | 'emailAddress' | 'fbId' | 'accessToken'>(
  ServiceApi.loginOrSignupFacebookUser,
);
export const googleUser = form<'firstName' | 'lastName' | 'emailAddress' | 'googleUserId' | 'authCode'>(
  ServiceApi.loginOrSignupGoogleUser,
);
export const loginWithApple = form<'authorizationCode' | 'firstName' | 'lastName' | 'user'>(
  ServiceApi.loginOrSignupAppleUser,
);
/** The login token comes from `checkLogin`. */
export const registerUSer = form<
  'logintoken' | 'USERNAME' | 'USER_FIRST_NAME' | 'countryCode' | 'CUSTOMER_MOBILE_CONTACT' | 'salutation'
>(ServiceApi.signUp);
export const logout = form<'userLoginId' | 'vlrAccessToken'>(ServiceApi.logout);
export const setNewPassword = form<'newpassword' | 'verifypassword'>(ServiceApi.updatePwd);

// Profile

export const customerAccount = query(ServiceApi.customerAccount);
export const customer = form<string>(ServiceApi.customer);
/** Whether the shopper buys for the first time. */
export const getUserType = query<'partyId'>(ServiceApi.userType);
export const accountDelete = form<'deletion_reason' | 'deletion_reason_comment'>(ServiceApi.deleteUserLogin);

// Store credit

/** The balance; with an order, as far as it can be used for that one. */
export const getVlrWalletPrice = (orderId?: string): Promise<ServerResponse> =>
  query<'orderId'>(ServiceApi.gwb)(orderId ? { orderId } : {});
export const getStatment = query<'viewSize' | 'page'>(ServiceApi.gws);

// Occasion reminders

export const myReminder = query<'viewIndex'>(ServiceApi.listReminders);
export const saveReminder = form<
  'occasion' | 'note' | 'occasionReminderId' | 'partyId' | 'day' | 'month' | 'year' | 'name' | 'relation'
>(ServiceApi.addEditReminderes);
export const deleteReminders = form<'occasionReminderId' | 'viewIndex'>(ServiceApi.deleteReminders);
