/*
 * Lends the sum of an order through LazyPay, either at once with tokens from an earlier payment or
 * after a one-time code. The check operation picks the road: without both tokens it sends a code,
 * which the payment operation then has to find right before it takes the money. A payment made
 * with a code hands out the tokens that let the next one skip it.
 */
import { dayWords } from '../days';
import type { ClassicOperations, ShopRequest } from '../operation';
import { payDirectly } from './directPayment';

const LAZYPAY = 'EXT_LAZYPAY';

/**
 * Codes are sent and checked under this one text, so both sides must build it here; a phone number
 * changed in between makes a different text.
 */
const receiverOf = ({ visitor }: ShopRequest): string => `lazypay ${visitor.person?.phone}`;
const sendCode = (request: ShopRequest): void =>
  request.visitors.codes.send(receiverOf(request), request.clock.now());

/** LazyPay, which lends the money of an order until the middle of the next month. */
export const payLaterOperations: ClassicOperations = {
  getLazyPayDueDate: ({ clock }) => {
    const [, month, year] = clock.dayText().split('-').map(Number);
    const words = dayWords(`15-${Number(month) + 1}-${year}`);
    return { dueDate: `${words.day} ${words.month} ${words.year}` };
  },

  /** With the tokens of an earlier payment it takes the money at once, whoever sends them. */
  checkLazyPayAutoDebitOrOtpFlow: (request) => {
    const { orderId, accessToken, refreshToken } = request.fields;
    if (!accessToken || !refreshToken) {
      sendCode(request);
      return { data: { flowType: 'otpflow', txnRefNo: `lazy-${orderId}` } };
    }
    if (!accessToken.startsWith('access-')) return { data: { flowType: 'error' } };
    return { data: { flowType: payDirectly(request, LAZYPAY) ? 'autodebit' : 'declined' } };
  },

  doLazyPayPayment: (request) => {
    const { fields, visitor, visitors, clock } = request;
    const outcome = visitors.codes.check(receiverOf(request), fields.OTP ?? '', clock.now());
    if (outcome === 'wrong' || outcome === 'expired')
      return { responseData: { lazyPayPaymentResponse: 'invalidotp' } };
    // The order matters: a blocked code ends here before payDirectly is called, so no payment is
    // tried for it.
    if (outcome === 'blocked' || !payDirectly(request, LAZYPAY))
      return { responseData: { lazyPayPaymentResponse: 'failed' } };
    const id = visitor.person?.partyId;
    return {
      responseData: {
        lazyPayPaymentResponse: 'success',
        accessToken: `access-${id}`,
        refreshToken: `refresh-${id}`,
      },
    };
  },

  resendLazyPayOTP: (request) => {
    sendCode(request);
    return { responseData: { responseStatus: 'success' } };
  },
};
