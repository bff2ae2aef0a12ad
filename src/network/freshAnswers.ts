import type { ServerResponse } from '@/base/serverResponse';
import { isHarmless, isOperation, makesOrder } from './repeating';
import type { ServerRequest } from './replies';
import { ServiceApi } from './serviceApi';

/** What pages show of the things that a shopper changes. */
const isReading = (url: string): boolean =>
  isOperation(
    url,
    ServiceApi.viewCart,
    ServiceApi.getCartItems,
    ServiceApi.getPromoApplicableBankDetails,
    ServiceApi.getSenderInfo,
    ServiceApi.customerAccount,
    ServiceApi.userSavedAddresses,
    ServiceApi.getItemBasedAddressList,
    ServiceApi.getMySubOrders,
    ServiceApi.listReminders,
    ServiceApi.userRPaySavedCards,
  );

/** Making an order empties the cart, and the payment page still tells what was in it. */
const isChange = (asked: ServerRequest): boolean => !isHarmless(asked) && !makesOrder(asked.url);

let changes = 0;

/**
 * An answer that was made before a change may arrive after it, and would bring back what was before. So what was being read
 * when a change was answered is read once more.
 */
export const askFresh = async (
  asked: ServerRequest,
  send: () => Promise<ServerResponse>,
): Promise<ServerResponse> => {
  const before = changes;
  const reply = await send();
  if (isReading(asked.url)) return changes === before ? reply : askFresh(asked, send);
  if (isChange(asked)) changes += 1;
  return reply;
};
