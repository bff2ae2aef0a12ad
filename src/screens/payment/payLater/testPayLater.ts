import { AppConstant } from '@/config/constants';
import type { PaymentModel } from '../paymentModel';
import { LazyPayModel } from './lazyPay';
import { BNPLPaymentModel } from './payLater';

/** A page with a button that pays. */
export interface PayingPage {
  press: () => Promise<void>;
  back: () => void;
  isPaying: () => boolean;
}

const paramsOf = (payment: PaymentModel) => ({
  ...payment.bill(),
  title: '',
  cartExpiryNavigation: () => undefined,
});

/** Opens the pay-later services over a payment page; the shopper takes the first. */
export const openPayLater = (payment: PaymentModel): PayingPage => {
  const page = new BNPLPaymentModel({ ...paramsOf(payment), PG: AppConstant.RPAY }, payment.navigation);
  return {
    press: () => page.payWith({ providerCode: 'icic', appName: 'ICICI PayLater', icon: '' }),
    back: page.back,
    isPaying: () => page.payment.store.getState().step !== undefined,
  };
};

/** Opens LazyPay; the shopper types `code` when one was sent, and gives up when it is refused. */
export const openLazyPay = (payment: PaymentModel, code: string): PayingPage => {
  const page = new LazyPayModel(paramsOf(payment), payment.navigation);
  return {
    press: async () => {
      const isSent = new Promise<boolean>((resolve) => {
        page.store.subscribe(({ sentCode }) => sentCode && resolve(true));
      });
      const ended = page.createOrder().then(() => false);
      if (!(await Promise.race([isSent, ended]))) return;
      page.form.set({ otp: code });
      await page.payWithOtp();
      if (!page.form.store.getState().errors.otp) await ended;
    },
    back: page.back,
    isPaying: () => page.payment.store.getState().step !== undefined,
  };
};
