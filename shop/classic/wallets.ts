/*
 * Plays the part of an outside wallet: a code sent to a phone is exchanged for a token, and phone
 * and token together open the account for its balance, a top-up or a payment. Codes are kept in
 * visitors.codes and accounts in visitors.mobikwik. Amounts are held in paise and turned into
 * rupees only for showing. The Paytm operation stands apart and touches no account.
 */
import { WALLET_CODE } from '../codes';
import { inRupees } from '../money';
import { type ClassicOperations, failure } from '../operation';
import { TOP_UP, TOPPED_UP } from '../walletPages';
import { payDirectly } from './directPayment';

/**
 * Bare, unlike REFUSED, because most answers spread it together with further fields.
 */
const DONE = { statuscode: '0' };
const REFUSED = { data: { statuscode: '1' } };

/** Codes for the wallet are another matter than those for the login. */
const receiverOf = (phone = ''): string => `mobikwik ${phone}`;

/** Wallets that the shopper has with other companies. */
export const walletOperations: ClassicOperations = {
  sendMobikwikOTP: ({ fields: { phone = '' }, visitors, clock }) => {
    // Ten digits, the first from 6 to 9. A phone blocked after too many wrong codes gets no new
    // one until the block ends.
    if (!/^[6-9]\d{9}$/.test(phone) || visitors.codes.isBlocked(receiverOf(phone), clock.now()))
      return REFUSED;
    // The code is passed explicitly because send would otherwise use the four-digit one of the
    // login.
    visitors.codes.send(receiverOf(phone), clock.now(), WALLET_CODE);
    return { data: DONE };
  },

  // A right code is used up by the check, so sending it again is refused. Wrong, expired and
  // blocked all give the same answer.
  generateTokenForMobikwik: ({ fields: { phone = '', otp = '' }, visitors, clock }) =>
    visitors.codes.check(receiverOf(phone), otp, clock.now()) === 'right'
      ? { data: { ...DONE, token: visitors.mobikwik.renewToken(phone) } }
      : REFUSED,

  checkBalanceForMobiKwik: ({ fields: { phone, token }, visitors }) => {
    const account = visitors.mobikwik.open(phone, token);
    if (!account) return REFUSED;
    return { data: { ...DONE, balanceamount: inRupees(account.balance).toFixed(2) } };
  },

  addMobikwikMoney: ({ fields: { phone = '', token, amount }, visitors, origin }) => {
    // Rounding removes the error of floating point: 19.99 times 100 is slightly below 1999. An
    // amount that is no number becomes NaN, which the test for more than 0 below turns down.
    const paise = Math.round(Number(amount) * 100);
    if (!visitors.mobikwik.open(phone, token) || !(paise > 0)) return failure(400);
    // Only plans the top-up; the number it gets travels in the address of the page that the app
    // opens next.
    const topUp = visitors.mobikwik.planTopUp(phone, paise);
    return {
      data: {
        mobiKwikRequestUrl: `${origin}${TOP_UP}?topUp=${topUp}`,
        redirectUrl: `${origin}${TOPPED_UP}`,
      },
    };
  },

  withdrawMoneyFromMobikwikWallet: (request) => {
    const { fields, visitors } = request;
    const account = visitors.mobikwik.open(fields.phone, fields.token);
    // payDirectly is given the way to take the money and supplies the amount. Without an account
    // or enough balance the callback returns false and takes nothing; with 50000 paise and an
    // amount of 49900, 100 are left.
    const isPaid = payDirectly(request, 'EXT_MBKWK', (amount) => {
      if (!account || account.balance < amount) return false;
      account.balance -= amount;
      return true;
    });
    return isPaid ? { data: DONE } : REFUSED;
  },

  // The present token must still open the account before another is handed out, so no new code is
  // needed.
  tokenRegenerateForMobikwik: ({ fields: { phone = '', token }, visitors }) =>
    visitors.mobikwik.open(phone, token)
      ? { data: { ...DONE, token: visitors.mobikwik.renewToken(phone) } }
      : REFUSED,

  initiatePaytmTransaction: ({ fields: { orderId }, origin }) => ({
    data: {
      callbackUrl: `${origin}/gateway/paytm`,
      mid: 'VELORA',
      isTestMode: 'Y',
      paytmResponse: { body: { txnToken: `paytm-${orderId}` } },
    },
  }),
};
