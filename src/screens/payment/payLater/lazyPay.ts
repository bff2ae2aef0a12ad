import { asRecord, asText, type LooseRecord } from '@/base/records';
import type { LazyPayParams } from '@/base/routes/payment';
import { isSuccess } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { Form } from '@/components/form/form';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import {
  checkAutoDebitOrOtpFlow,
  doLazyPayPayment,
  getDueDate,
  resendLazyPayOTP,
} from '@/network/operations/payment';
import { noteLoginEnd } from '@/network/relogin';
import { showAlert } from '@/platform/alert';
import { openLogin } from '../../login/openLogin';
import { ScreenModel } from '../../screenModel';
import { onceConnected } from '../paying/confirming';
import { readContact } from '../paying/contact';
import { createOrderParams } from '../paying/forms';
import { isPaid } from '../paying/orders';
import { SinglePayment } from '../paying/singlePayment';
import type { Attempt, Collect, Payment, PaymentWay } from '../paying/way';
import { getAccessAndRefreshToken, keepTokens, type LazyPayTokens, NO_TOKENS } from './lazyPayTokens';

const LAZYPAY = 'EXT_LAZYPAY';

/** The page does not wait longer for the day: it can be paid without. */
const LONGEST_LOOK = 3000;

/** Whoever has mistyped a code does not wait longer to read so. */
const LONGEST_CHECK = 5000;

/** A code that was sent for an order. */
interface SentCode {
  orderId: string;
  txnRefNo: string;
}

interface LazyPayState {
  isReady: boolean;
  /** When the shopper has to pay the money back; "" when nobody knows. */
  dueDate: string;
  phoneNum: string;
  tokens: LazyPayTokens;
  sentCode?: SentCode;
  /** Another code was asked for. */
  isResending: boolean;
}

/** LazyPay takes the money at once with the tokens of an earlier payment; without them it sends a code first. */
export class LazyPayModel extends ScreenModel<LazyPayState> implements PaymentWay {
  readonly payment: SinglePayment;
  readonly form = new Form(
    { otp: '' },
    { otp: { kind: 'oneTimeCode', check: (otp) => (otp.trim() ? '' : 'Please enter otp') } },
  );
  private finishCodeStep = (): void => undefined;
  /** Who closes the page has not begun to pay, unless a code is on its way: then the thank-you page asks. */
  private readonly closing = new Promise<'not begun' | undefined>((end) =>
    this.untilClosed(() => end(this.form.store.getState().isBusy ? undefined : 'not begun')),
  );
  private isPayerGone = noteLoginEnd();

  constructor(
    private readonly params: LazyPayParams,
    navigation: ScreenNavigation,
  ) {
    super({ isReady: false, dueDate: '', phoneNum: '', tokens: NO_TOKENS, isResending: false }, navigation);
    this.payment = new SinglePayment(params, navigation);
  }

  protected override onOpen(): void {
    void this.lookUp();
  }

  protected override onLoginEnded(): void {
    openLogin();
  }

  protected override onBack(): void {
    this.payment.back();
  }

  private async lookUp(): Promise<void> {
    const [tokens, { phoneNum }] = await Promise.all([
      getAccessAndRefreshToken(),
      readContact(),
      waitAtMost('LazyPay due date', this.loadDueDate(), LONGEST_LOOK),
    ]);
    this.set({ isReady: true, tokens, phoneNum });
  }

  private async loadDueDate(): Promise<void> {
    const reply = await getDueDate();
    if (isSuccess(reply)) this.set({ dueDate: asText(reply.dueDate) });
  }

  /** Makes the order; what follows is LazyPay's to say. */
  readonly createOrder = (): Promise<void> => {
    this.isPayerGone = noteLoginEnd();
    return this.payment.pay(this);
  };

  readonly findMissing = (): undefined => undefined;

  readonly pay = (attempt: Attempt): Payment => ({
    gateway: LAZYPAY,
    form: createOrderParams(LAZYPAY, attempt, {
      pg: '',
      partyId: undefined,
      firstName: undefined,
      email: undefined,
    }),
    collect: this.initiatePayment,
    payType: String.payType_LazyPay,
    reports: { failedOn: 'LAZY', page: AppConstant.LazyPay, name: String.payType_LATER, mode: {} },
  });

  private readonly initiatePayment: Collect = async ({ orderId }, _attempt, noteReturn) => {
    noteReturn();
    let answer = await this.askForFlow(orderId);
    if (answer.flowType === 'error') {
      // The tokens are worth nothing any more.
      this.set({ tokens: NO_TOKENS });
      answer = await this.askForFlow(orderId);
    }
    if (answer.flowType !== 'otpflow') return undefined;
    return this.awaitCode({ orderId, txnRefNo: asText(answer.txnRefNo) });
  };

  private async askForFlow(orderId: string): Promise<LooseRecord> {
    const { eligibilityResponseId = '' } = this.params;
    const reply = await checkAutoDebitOrOtpFlow({ orderId, eligibilityResponseId, ...this.state.tokens });
    return isSuccess(reply) ? asRecord(reply.data) : {};
  }

  /** The payment goes on once a code was accepted, or LazyPay has refused for good. */
  private awaitCode(sentCode: SentCode): Promise<'not begun' | undefined> {
    // Whoever turns back now finds the order among the others.
    this.payment.keepOrder(sentCode.orderId);
    this.payment.showStep();
    this.set({ sentCode });
    const paying = new Promise<undefined>((end) => {
      this.finishCodeStep = () => end(undefined);
    });
    return Promise.race([paying, this.closing]);
  }

  readonly payWithOtp = (): Promise<void> =>
    this.form.submit(async ({ otp }) => {
      const { orderId = '', txnRefNo = '' } = this.state.sentCode ?? {};
      this.payment.showStep('confirming', this.payment.bill().total);
      const reply = await onceConnected(() => doLazyPayPayment({ orderId, OTP: otp.trim(), txnRefNo }));
      const answer = asRecord(isSuccess(reply) ? reply.responseData : undefined);
      const { lazyPayPaymentResponse: outcome } = answer;
      // A browser may have sent it twice, and the first one has paid.
      if (outcome === 'invalidotp' && !(await waitAtMost('LazyPay paid', isPaid(orderId), LONGEST_CHECK))) {
        this.payment.showStep();
        this.form.refuse('otp', 'Please enter correct OTP.');
        return;
      }
      const tokens = { accessToken: asText(answer.accessToken), refreshToken: asText(answer.refreshToken) };
      // With them the next shopper would pay from this account.
      if (outcome === AppConstant.success && !this.isPayerGone()) await keepTokens(tokens);
      this.finishCodeStep();
    });

  readonly resendOtp = async (): Promise<void> => {
    const { sentCode, isResending } = this.state;
    if (isResending) return;
    const reply = await this.whileBusy('isResending', () =>
      resendLazyPayOTP({ txnRefNo: sentCode?.txnRefNo ?? '' }),
    );
    const isSent = isSuccess(reply) && asRecord(reply.responseData).responseStatus === AppConstant.success;
    showAlert(isSent ? 'OTP sent successfully handle this' : String.Something_Went_Wrong_Please_try_Again);
  };
}
