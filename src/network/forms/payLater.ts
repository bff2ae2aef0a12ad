/**
 * Both functions here hand their arguments back unchanged, as an object keyed by the parameter
 * names.
 */
export const checkAutoDebitOrOtpFlow = (
  orderId: string,
  eligibilityResponseId: string,
  accessToken: string,
  refreshToken: string,
) => ({ orderId, eligibilityResponseId, accessToken, refreshToken });

export const doLazyPayPayment = (orderId: string, OTP: string, txnRefNo: string) => ({
  orderId,
  OTP,
  txnRefNo,
});
