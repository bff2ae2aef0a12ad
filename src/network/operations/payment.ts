import type { ServerResponse } from '@/base/serverResponse';
import { ServiceApi } from '../serviceApi';
import type { RequestParams } from '../urls';
import { form, postText, query } from './sending';

// Ways to pay, and the order

/** Which gateway serves each way to pay, and the gateways' keys. */
export const getPaymentGatewaysAndKey = query(ServiceApi.getPaymentGatewaysAndKey);
export const paymentOption = query<'versioncode' | 'NB' | 'WLT'>(ServiceApi.paymentMethods);
export const payUHash = form<'command' | 'var1'>(ServiceApi.GETPAYUHASHDETAILS);

/** Makes the order, or pays anew for one that was made before. */
export const creteOrderId = (order: RequestParams, retryOrderId?: string): Promise<ServerResponse> =>
  retryOrderId
    ? form<string>(ServiceApi.retryPayment)({ ...order, orderId: retryOrderId })
    : form<string>(ServiceApi.creteOrderId)(order);
export const getRetryInfoUrl = query<'orderId' | 'encryptedData'>(ServiceApi.RETRY_ORDER_INFO);

/** Hands a gateway's answer to the back end; the bare id of the order when the shopper turned back there. */
export const storePaymentGatewayResponse = (
  answer: RequestParams | string,
  gateway: string,
  asJson = false,
): Promise<ServerResponse> => {
  const operation = `${ServiceApi.storePaymentGatewayResponse}?checkOutPaymentId=${gateway}`;
  if (asJson) return postText(operation, JSON.stringify(answer));
  return typeof answer === 'string'
    ? postText(operation, encodeURIComponent(answer))
    : form<string>(operation)(answer);
};

// Cards, net banking and UPI

export const checkCardType = form<'cardNumber'>(ServiceApi.checkCardType);
/** Its `status` is a record; code 500 in there asks for `checkCardType` in its place. */
export const checkPaymentCardType = query<'cardNumber'>(ServiceApi.checkPaymentCardType);
export const getRazorPayNetBankingList = query(ServiceApi.getRpayNetBankingList);
export const userRPaySavedCards = query(ServiceApi.userRPaySavedCards);
/** Forgets a saved card or a saved UPI id. */
export const deleteRPaySavedCard = form<'cardToken'>(ServiceApi.deleteRPayCard);

// The Mobikwik wallet, and Paytm

export const sendWalletOtp = form<'phone'>(ServiceApi.sendMobiKwikOTP);
export const validateWalletOTP = form<'otp' | 'phone'>(ServiceApi.validateMobiKwikOTP);
export const checkWalletBalance = form<'token' | 'phone'>(ServiceApi.checkMobiKwikBalance);
export const withDrawWalletMoney = form<'token' | 'phone' | 'orderId'>(
  ServiceApi.withdrawMoneyFromMobikwikWallet,
);
export const tokenRegenerateForMobikwik = form<'token' | 'phone'>(ServiceApi.tokenRegenerateForMobikwik);
export const addWalletMoney = form<'token' | 'phone' | 'amount' | 'orderid' | 'txnId'>(
  ServiceApi.addMobikwikMoney,
);
export const initiatePaytmTransaction = form<'orderId' | 'orderPartyId'>(ServiceApi.initiatePaytmTransaction);

// Pay later

/** Whether the provider debits at once or asks for a one-time code. */
export const checkAutoDebitOrOtpFlow = form<
  'orderId' | 'eligibilityResponseId' | 'accessToken' | 'refreshToken'
>(ServiceApi.checkLazyPayAutoDebitOrOtpFlow);
export const doLazyPayPayment = form<'orderId' | 'OTP' | 'txnRefNo'>(ServiceApi.doLazyPayPayment);
export const resendLazyPayOTP = form<'txnRefNo'>(ServiceApi.resendLazyPayOTP);
export const getDueDate = query(ServiceApi.getLazyPayDueDate);

// Payments that the back end itself carries through ("relay")

export const initiateRelayPayment = form<string>(ServiceApi.initiateRelayPayment);
export const retryRelayPayment = form<string>(ServiceApi.retryInitiatePayment);
export const verifyPaymentForRelay = query<'orderId'>(ServiceApi.verifyPaymentForRelay);
export const getUPIValidationForRelay = query<'upiId'>(ServiceApi.validateUpi);
export const getPollingStatusForRelay = query<'orderId'>(ServiceApi.pollingStatus);
export const relaySavedCards = query<'partyId'>(ServiceApi.fetchUserSavedCards);
export const getNetBankingListForRelay = query(ServiceApi.getRelayNetBankingList);
