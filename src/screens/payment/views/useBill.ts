import { useAppSelector } from '@/store/store';
import { usePaymentState } from '../paymentContext';
import { billOf } from '../paymentState';

/** What is to be paid, for drawing with; `isCreditOn` tells it with store credit on, or off. */
export const useBill = (isCreditOn?: boolean) => {
  const orderTotal = usePaymentState((state) => state.orderTotal);
  const VLRCashView = usePaymentState((state) => isCreditOn ?? state.VLRCashView);
  const credit = usePaymentState((state) => state.credit);
  const offer = usePaymentState((state) => state.offer);
  const retryOrderId = usePaymentState((state) => state.retryOrderId);
  const wallet = useAppSelector(({ wallets }) => wallets.walletData);
  return billOf({ orderTotal, VLRCashView, credit, offer, retryOrderId }, wallet);
};
