/*
 * Shares one PaymentModel with the components beneath PaymentProvider: usePayment hands out the
 * model itself, usePaymentState a value that a selector picks from its state.
 */
import { createModelContext, usePageModel, usePageState } from '../modelContext';
import type { PaymentModel } from './paymentModel';
import type { PaymentState } from './paymentState';

const PaymentContext = createModelContext<PaymentModel>();

export const PaymentProvider = PaymentContext.Provider;
export const usePayment = (): PaymentModel => usePageModel(PaymentContext);
export const usePaymentState = <Value>(select: (state: PaymentState) => Value): Value =>
  usePageState(PaymentContext, select);
