import { asRecord, asText } from '@/base/records';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { confirmPayment } from './confirming';
import type { Collect } from './way';

/**
 * Opens a page on which the shopper goes on paying, and waits until it tells how it has ended. Nothing is heard of one that is
 * left before its code has come, nor of one that cannot open, since the page that pays has closed: that counts as `left`.
 */
export const payOnPage = <End>(
  navigation: ScreenNavigation,
  left: End,
  open: (end: (how: End) => void) => void,
): Promise<End> =>
  new Promise((resolve) => {
    const end = (how: End): void => {
      stopWatching();
      resolve(how);
    };
    const stopWatching = navigation.addListener('focus', () => end(left));
    if (navigation.isFocused()) open(end);
    else end(left);
  });

/** For an order of the orchestrated road: the shopper pays on the page that the order names, and the back end looks. */
export const payOnGatewayPage =
  (navigation: ScreenNavigation): Collect =>
  async ({ orderId, reply }, _attempt, noteReturn) => {
    const webViewUrl = asText(asRecord(reply.payment).redirectURL);
    await payOnPage(navigation, undefined, (end) =>
      navigation.navigate('PaymentWV', { webViewUrl, orderId, handleCallback: () => end(undefined) }),
    );
    noteReturn();
    await confirmPayment({ orderId, gateway: AppConstant.RELAY, answer: {} });
  };
