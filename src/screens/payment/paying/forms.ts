import { AppConstant } from '@/config/constants';
import { getSalesChannel } from '@/network/forms/salesChannel';
import type { RequestParams } from '@/network/urls';
import { payuKey } from './keys';
import type { Attempt } from './way';

export const STORE_CREDIT = 'EXT_VLR_WALLET';

/** A way leaves a field out by giving it as `undefined`; on the wire it would be a text. */
const given = (fields: RequestParams): RequestParams =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));

/** What every order says, in the order in which it travels. */
const commonParams = (gateway: string, { payer, isWithoutOffer, couponCodeDetails }: Attempt) => ({
  partyId: payer.partyId,
  checkoutpage: 'paymentoptions',
  checkOutPaymentId: gateway,
  firstName: payer.firstName,
  email: payer.email,
  bankCode: undefined,
  pg: undefined,
  // With the coupon's code the shopper gives its discount up.
  promoCode: isWithoutOffer && couponCodeDetails ? couponCodeDetails.promoCode : undefined,
});

/** An order of the classic back end; `fields` are the way's own, and hold over the common ones. */
export const createOrderParams = (
  gateway: string,
  attempt: Attempt,
  fields: RequestParams,
): RequestParams => {
  const { usedAmount, VLRCashView, amount, payer } = attempt;
  return given({
    ...commonParams(gateway, attempt),
    // A second gateway id, and so behind the first.
    ...(VLRCashView && usedAmount ? { amount_EXT_VLR_WALLET: usedAmount, isWallet: STORE_CREDIT } : {}),
    [`amount_${gateway}`]: amount,
    var1: gateway === AppConstant.PAYU ? `${payuKey()}:${payer.partyId}` : undefined,
    ...fields,
  });
};

/** An order that the back end itself has paid ("relay"). */
export const initiateOrderParams = (attempt: Attempt, fields: RequestParams): RequestParams => {
  const { usedAmount, VLRCashView, amount } = attempt;
  return given({
    ...commonParams(AppConstant.RELAY, attempt),
    salesChannelEnumId: getSalesChannel(),
    ...(VLRCashView && usedAmount
      ? { amount_EXT_VLR_WALLET: usedAmount, checkoutVlrWalletId: STORE_CREDIT }
      : {}),
    amount_EXT_RELAY: amount,
    ...fields,
  });
};

/** An order that store credit pays alone. */
export const walletPaymentParam = (usedAmount: number): RequestParams => ({
  checkOutPaymentId: STORE_CREDIT,
  amount_EXT_VLR_WALLET: usedAmount,
  checkoutpage: 'paymentoptions',
});
