/*
 * Collects the money for the wallets that need no linking. Paytm is paid in its own app with a
 * token that the shop requests, and its answer is then confirmed with the shop. Ola Money first
 * passes an eligibility check and then, like Freecharge, goes through the shared makePayment. Each
 * collector receives an order that is already made, and calls noteReturn itself or hands it on.
 */
import { logError } from '@/base/errorLog';
import { parseJson } from '@/base/json';
import { asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { initiatePaytmTransaction, payUHash } from '@/network/operations/payment';
import { paytm } from '@/platform/paytm';
import { PAYU_COMMANDS, payu } from '@/platform/payu';
import { system } from '@/platform/system';
import { makePayment, reportFailure } from '../paying/checkout';
import { confirmPayment, untilAnswered } from '../paying/confirming';
import { payuKey } from '../paying/keys';
import type { Collect } from '../paying/way';
import type { PaymentPage } from '../paymentPage';

const { EXT_PAYTM } = AppConstant;

/** What the Paytm app has to be told; empty when the shop could not begin the payment, and the app then refuses. */
const beginWithPaytm = async (orderId: string, orderPartyId: string) => {
  const reply = await untilAnswered(() => initiatePaytmTransaction({ orderId, orderPartyId }));
  // Anything but 'N' in isTestMode means staging, so a failed reply, which leaves it undefined,
  // gives staging with empty texts.
  const { callbackUrl, mid, isTestMode, paytmResponse } = asRecord(isSuccess(reply) ? reply.data : undefined);
  // The answer may come as JSON text or already as a record.
  const answer = typeof paytmResponse === 'string' ? parseJson(paytmResponse, 'Paytm') : paytmResponse;
  return {
    callbackUrl: asText(callbackUrl),
    mid: asText(mid),
    isStaging: isTestMode !== 'N',
    token: asText(asRecord(asRecord(answer).body).txnToken),
  };
};

export const createPaytmToken: Collect = async ({ orderId, reply }, { amount, payer }, noteReturn) => {
  const { callbackUrl, mid, isStaging, token } = await beginWithPaytm(orderId, payer.partyId);
  const txnId = asText(asRecord(reply.data).TxnId);
  // noteReturn runs first, whether the app answered or failed. Only then is the answer confirmed
  // or the failure reported. Since both handlers sit in one then, an error from confirmPayment is
  // not reported as a failure of the app.
  await paytm
    .startTransaction(
      txnId,
      mid,
      token,
      `${amount}`,
      callbackUrl,
      isStaging,
      system === 'ios' || isStaging,
      `paytm${mid}`,
    )
    .finally(noteReturn)
    .then(
      (answer) => confirmPayment({ orderId, gateway: EXT_PAYTM, answer }),
      (error) => {
        logError('Paytm', error);
        return reportFailure(orderId, EXT_PAYTM);
      },
    );
};

/** Ola Money says first whether it lends to this shopper, then PayU takes the money. */
export const payWithOlaMoney =
  (page: PaymentPage): Collect =>
  async (order, attempt, noteReturn) => {
    const { email, firstName, phoneNum: phone } = attempt.payer;
    const { processAmount, TxnId, productInfo } = asRecord(order.reply.data);
    // This is what the shop signs for the check, sent as JSON text in var1. Amount and id are made
    // into text here, while the check below gets them as they came.
    const question = {
      amount: `${processAmount}`,
      txnid: `${TxnId}`,
      mobile_number: phone,
      first_name: firstName,
      bankCode: 'OLAM',
      email,
      last_name: '',
      ...(system === 'ios' && { productInfo: `${productInfo}` }),
    };
    const reply = await untilAnswered(() =>
      payUHash({ command: PAYU_COMMANDS.olaEligibility, var1: JSON.stringify(question) }),
    );
    // Without the hash the check cannot be asked, so the attempt ends as not begun.
    if (!isSuccess(reply)) {
      page.say('error', String.some_thing_went_wrong, 'Nothing was paid. Please try again.');
      return 'not begun';
    }
    // Any error of the check, not just a refusal, ends the attempt as given up, and makePayment is
    // never reached.
    try {
      await payu.checkEligibilityWithOla({
        key: payuKey(),
        hash: asRecord(reply.data).hash,
        amount: processAmount,
        firstName,
        phone,
        email,
        txnId: TxnId,
        productInfo,
        lastName: '',
      });
    } catch (error) {
      logError('checkEligibilityWithOla', error);
      page.say('infoToast', String.try_with_other_po);
      return 'given up';
    }
    return makePayment({ razorpay: {}, payu: { mode: 'olam', bankcode: 'OLAM' } })(
      order,
      attempt,
      noteReturn,
    );
  };

/**
 * An empty customer id leaves customer_id out of the Razorpay fields instead of sending it blank.
 */
export const payWithFreecharge = (rPayCustomerId: string): Collect =>
  makePayment({
    razorpay: {
      method: 'wallet',
      wallet: 'freecharge',
      ...(rPayCustomerId && { customer_id: rPayCustomerId }),
    },
    payu: { mode: 'cash', bankcode: 'FREC' },
  });
