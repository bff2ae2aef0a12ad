import type { ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { codeOf, type ServerRequest } from './replies';
import { ServiceApi } from './serviceApi';
import { UrlBuilder } from './urls';

export const isOperation = (url: string, ...names: string[]): boolean =>
  names.some((name) => url.split('?', 1)[0] === UrlBuilder.getUrl(name));

/** Sent twice, these would order twice. */
export const makesOrder = (url: string): boolean =>
  isOperation(url, ServiceApi.creteOrderId, ServiceApi.initiateRelayPayment);

/** Sent twice, these would take the money twice. Pay-later may debit as soon as it is asked how to go on. */
const charges = (url: string): boolean =>
  isOperation(
    url,
    ServiceApi.retryPayment,
    ServiceApi.retryInitiatePayment,
    ServiceApi.withdrawMoneyFromMobikwikWallet,
    ServiceApi.checkLazyPayAutoDebitOrOtpFlow,
    ServiceApi.doLazyPayPayment,
  );

export const addsToCart = (url: string): boolean =>
  isOperation(url, ServiceApi.ADD_TO_CART, ServiceApi.ADD_Addon_To_Cart, ServiceApi.addAddonsToCart);

/** These change nothing that is there already. */
export const addsSomething = (url: string): boolean =>
  addsToCart(url) ||
  isOperation(
    url,
    ServiceApi.addNewAddress,
    ServiceApi.raiseQueryCreateTicketFromContactUs,
    ServiceApi.raiseQueryCreateTicket,
    ServiceApi.RaiseQueryUpdateTickets,
    ServiceApi.appFeedbackSubmit,
  );

/** A code that only proves a number brings no session. */
export const logsIn = (url: string): boolean =>
  isOperation(
    url,
    ServiceApi.validateCustomerOTP,
    ServiceApi.signUp,
    ServiceApi.loginOrSignupGoogleUser,
    ServiceApi.loginOrSignupFacebookUser,
    ServiceApi.loginOrSignupAppleUser,
  );

export const sendsCode = (url: string): boolean =>
  isOperation(url, ServiceApi.sendOtp, ServiceApi.sendMobiKwikOTP, ServiceApi.resendLazyPayOTP);

/** Gifts are taken out by their number: sent twice, this would take out the next one, too. */
const removesFromCart = (url: string): boolean => isOperation(url, ServiceApi.deleteCartItem);

/** Nothing changes when it is done twice; but lost, it would leave somebody with the full price. */
const changesCoupon = (url: string): boolean =>
  isOperation(url, ServiceApi.APPLY_COUPON_Code, ServiceApi.removeCouponCode);

/** Done twice, these would count twice. So 200 ends them, also beside a lost login; all else is sent again after the next. */
const countsTwice = (url: string): boolean =>
  addsSomething(url) ||
  removesFromCart(url) ||
  isOperation(
    url,
    ServiceApi.storeAddressDetails,
    ServiceApi.addEditReminderes,
    ServiceApi.validateCustomerOTP,
    ServiceApi.validateMobiKwikOTP,
  );

/**
 * Whether it does not matter how often it is sent, and who is logged in by then. A query reads, a form changes something;
 * the others are named here.
 */
export const isHarmless = ({ url, method }: ServerRequest): boolean =>
  method === 'Post'
    ? isOperation(
        url,
        ServiceApi.userLogin,
        ServiceApi.logout,
        ServiceApi.storePaymentGatewayResponse,
        ServiceApi.GETPAYUHASHDETAILS,
        ServiceApi.checkCardType,
        ServiceApi.checkMobiKwikBalance,
        ServiceApi.CHECK_LAZY_ElIGIBILITY,
      )
    : !removesFromCart(url) && !changesCoupon(url) && !isOperation(url, ServiceApi.removeMyOrder);

/** What makes an order or takes money has none, and rules of its own. */
export const needsId = (asked: ServerRequest): boolean =>
  !isHarmless(asked) && !makesOrder(asked.url) && !charges(asked.url);

/**
 * Whether a request must not be sent again, because this reply may hide that it has done its work. A refused login is
 * no such reply. Making an order has a rule of its own for server errors: the cart tells.
 */
export const mayBeDone = (asked: ServerRequest, reply: ServerResponse): boolean => {
  const { url, wish } = asked;
  const code = codeOf(reply);
  if (charges(url) || (removesFromCart(url) && !wish)) return !AppConstant.AUTH_ERROR.includes(code);
  if (code === 200) return makesOrder(url) || countsTwice(url);
  return !code && !wish && needsId(asked) && !changesCoupon(url);
};
