import type { ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { codeOf } from './replies';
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

/** Sent twice, these would put two gifts into the cart for one. */
export const addsToCart = (url: string): boolean =>
  isOperation(url, ServiceApi.ADD_TO_CART, ServiceApi.ADD_Addon_To_Cart, ServiceApi.addAddonsToCart);

/** Sent twice, these would keep a new address, a reminder or a question to customer care twice. */
const addsRecord = (url: string): boolean =>
  isOperation(
    url,
    ServiceApi.addNewAddress,
    ServiceApi.storeAddressDetails,
    ServiceApi.addEditReminderes,
    ServiceApi.raiseQueryCreateTicketFromContactUs,
    ServiceApi.raiseQueryCreateTicket,
    ServiceApi.RaiseQueryUpdateTickets,
  );

/** A code is good for one use: sent twice, a right one would be refused. */
const usesCode = (url: string): boolean =>
  isOperation(url, ServiceApi.validateCustomerOTP, ServiceApi.validateMobiKwikOTP);

/** Gifts are taken out by their number: sent twice, this would take out the next one, too. */
const removesFromCart = (url: string): boolean => isOperation(url, ServiceApi.deleteCartItem);

/**
 * Whether a request must not be sent again, because this reply may hide that it has done its work. A refused login is
 * no such reply. Making an order has a rule of its own for server errors: the cart tells.
 */
export const mayBeDone = (url: string, reply: ServerResponse): boolean => {
  const code = codeOf(reply);
  if (charges(url) || removesFromCart(url)) return !AppConstant.AUTH_ERROR.includes(code);
  if (addsToCart(url) || addsRecord(url) || usesCode(url)) return !code || code === 200;
  return makesOrder(url) && code === 200;
};
