import { logError } from '@/base/errorLog';
import { payments } from '@/base/payments';
import { openPayments } from '@/store/openPayments';

/** Banks confirm some payments late, when the shopper has left the page that waits for it. Most times there is none. */
export const followPayments = async (): Promise<void> => {
  if (payments.isUnderWay() || !(await openPayments.list()).length) return;
  try {
    await (await import('@/screens/thankYou/latePayments')).followPayments();
  } catch (error) {
    logError('followPayments', error);
  }
};
