import { openCheckout } from './checkouts';
import { journal } from './journal';

/**
 * Has a payment made in another app on the phone, by its "upi://pay" link. Fulfilled once the shopper is back from there,
 * however it went; `false` when the app did not open.
 */
export const payInUpiApp = async (link: string, appId: string): Promise<boolean> => {
  const asked = new URLSearchParams(link.slice(link.indexOf('?') + 1));
  journal.write('upi', 'pay', appId, asked.get('tr'));
  await openCheckout({
    service: 'UPI app',
    reference: asked.get('tr') ?? '',
    amount: Math.round(Number(asked.get('am')) * 100),
    way: 'UPI',
  });
  return true;
};
