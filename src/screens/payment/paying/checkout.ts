/*
 * Takes an order that the back end has just created to the checkout of Razorpay or PayU, and
 * reports the outcome. `makePayment` builds the options from the server's reply and the payer,
 * adds what the way of paying brings, and opens the gateway. Money taken goes through
 * `confirmPayment`, which sends until it is heard; a failure goes through `reportFailure`, which
 * sends once.
 */
import { logError } from '@/base/errorLog';
import { parseJson } from '@/base/json';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import type { ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { storePaymentGatewayResponse } from '@/network/operations/payment';
import { Services } from '@/network/services';
import { payu } from '@/platform/payu';
import { razorpay } from '@/platform/razorpay';
import { system } from '@/platform/system';
import { confirmPayment, onceConnected } from './confirming';
import type { PaymentContact } from './contact';
import { payuKey, razorpayKey } from './keys';
import type { Collect } from './way';

const { RPAY, PAYU } = AppConstant;

/**
 * Amount and gateway order come from the server's reply, not from the cart. `order_id` is
 * Razorpay's own id; the shop's `TxnId` travels in the notes.
 */
const getRPayOptions = ({ email, phoneNum }: PaymentContact, reply: ServerResponse): LooseRecord => {
  const { TxnId, productInfo } = asRecord(reply.data);
  const { amountToPay, rpayOrderId } = asRecord(reply.OrderPaymentService);
  return {
    description: productInfo,
    currency: AppConstant.INR,
    key_id: razorpayKey(),
    amount: amountToPay,
    email,
    contact: phoneNum,
    order_id: rpayOrderId,
    'notes[order_id]': TxnId,
    'notes[platform]': system,
  };
};

/**
 * The hash comes ready from the server. PayU checks it against fields such as key, transaction,
 * amount, product, name and email, so these must go out just as the server hashed them.
 */
const getPayUOptions = (payer: PaymentContact, reply: ServerResponse): LooseRecord => {
  const { TxnId, productInfo, processAmount } = asRecord(reply.data);
  const { hash, udf1 } = asRecord(reply.hashDetails);
  return {
    payUMode: Services.PAYU_MODE,
    key: payuKey(),
    userId: payer.partyId,
    amount: processAmount,
    productInfo,
    firstName: payer.firstName,
    email: payer.email,
    phone: payer.phoneNum,
    txnId: TxnId,
    surl: Services.PaymentUrl,
    furl: Services.PaymentUrl,
    hash,
    ...(asText(udf1) && { udf1 }),
  };
};

const TURNED_BACK = ['User pressed back button', 'Network Failure'];

/** A refusal in the back end's words. On Android it comes as a JSON text in the description. */
const readRefusal = (failure: LooseRecord, orderId: string): LooseRecord => {
  // On Android a description of `{"error":{"code":"X"}}` gives the record with code X; on iOS the
  // failure holds these fields itself.
  const error =
    system === 'ios'
      ? failure
      : asRecord(asRecord(parseJson(failure.description, 'Razor_Pay_Failure_Error')).error);
  const metadata =
    system === 'ios'
      ? { order_id: asText(failure.order_id), payment_id: asText(failure.payment_id) }
      : (error.metadata ?? '');
  return {
    'error[source]': asText(error.source),
    'error[metadata]': metadata,
    orderId,
    'error[description]': asText(error.description),
    'error[step]': asText(error.step),
    'error[reason]': asText(error.reason),
    'error[code]': asText(error.code),
  };
};

/** Tells the back end of a payment that failed, once: later it could undo an order that was paid meanwhile. */
export const reportFailure = (
  ...failure: Parameters<typeof storePaymentGatewayResponse>
): Promise<ServerResponse> => onceConnected(() => storePaymentGatewayResponse(...failure));

type PayByGateway = (options: LooseRecord, orderId: string, noteReturn: () => void) => Promise<unknown>;

/**
 * `noteReturn` runs as soon as the checkout closes, however it ended, and before the back end is
 * told. Both handlers stand in one `then` on purpose: in a `catch` behind it, an error while
 * confirming would be reported as a failed payment although money was taken.
 */
const payByRazorpay: PayByGateway = (options, orderId, noteReturn) =>
  razorpay
    .open(options)
    .finally(noteReturn)
    .then(
      (reply) => {
        // Without an answer there is nothing to tell: the thank-you page asks.
        if (!reply) return;
        // Only these three fields are passed on, whatever else the reply holds.
        const { razorpay_payment_id, razorpay_order_id, razorpay_signature } = reply;
        const answer = { razorpay_payment_id, razorpay_order_id, razorpay_signature };
        return confirmPayment({ orderId, gateway: RPAY, answer });
      },
      (error) => {
        const failure = asRecord(error);
        logError('Razor Pay', failure.description ?? error);
        // The text must match exactly. After "Network Failure" the order id alone is sent; any
        // other description sends the full refusal.
        const hasTurnedBack = TURNED_BACK.includes(asText(failure.description));
        return reportFailure(hasTurnedBack ? orderId : readRefusal(failure, orderId), RPAY, true);
      },
    );

const payByPayU: PayByGateway = (options, orderId, noteReturn) =>
  payu
    .open(options)
    .finally(noteReturn)
    .then(
      (answer) => confirmPayment({ orderId, gateway: PAYU, answer }),
      (error) => {
        logError('Pay U', error);
        const failure = asRecord(error);
        // An error without any fields has nothing to tell, so the order id stands in for it.
        return reportFailure(Object.keys(failure).length ? failure : orderId, PAYU);
      },
    );

/** What a way adds to the checkout of each gateway, such as the bank. */
interface CheckoutExtras {
  /**
   * Spread after the common options, so a field given here replaces one of the same name.
   */
  razorpay: LooseRecord;
  payu: LooseRecord;
}

/** Opens the checkout of the gateway that the order names, and tells the back end how it ended. */
export const makePayment =
  (extras: CheckoutExtras): Collect =>
  async ({ orderId, reply }, { payer }, noteReturn) => {
    // The server's reply decides, not the gateway that the way asked for; whatever is not Razorpay
    // goes to PayU.
    if (reply.checkOutPaymentId === RPAY)
      await payByRazorpay({ ...getRPayOptions(payer, reply), ...extras.razorpay }, orderId, noteReturn);
    else await payByPayU({ ...getPayUOptions(payer, reply), ...extras.payu }, orderId, noteReturn);
  };
