import { asRecord, asText } from '@/base/records';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { confirmPayment } from './confirming';
import type { Collect } from './way';

/** For an order of the orchestrated road: the shopper pays on the page that the order names, and the back end looks. */
export const payOnGatewayPage =
  (navigation: ScreenNavigation): Collect =>
  async ({ orderId, reply }, _attempt, noteReturn) => {
    const webViewUrl = asText(asRecord(reply.payment).redirectURL);
    await new Promise<void>((handleCallback) =>
      navigation.navigate('PaymentWV', { webViewUrl, orderId, handleCallback }),
    );
    noteReturn();
    await confirmPayment({ orderId, gateway: AppConstant.RELAY, answer: {} });
  };
