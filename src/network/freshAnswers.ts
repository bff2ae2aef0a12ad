import { isSuccess, type ServerResponse } from '@/base/serverResponse';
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

/**
 * On the way to the payment the next page reads while these are still under way, and would be held for nothing. The step from
 * the cart changes nothing: only the delivery page sends details with it. And the message on a cake, once saved, stays until
 * the shop shows it.
 */
const leavesAnswersTrue = ({ url, body = '' }: ServerRequest): boolean =>
  isOperation(url, ServiceApi.setItemAttributeForOrderItem) ||
  (isOperation(url, ServiceApi.updateCartAndGetNext) && !body.includes('checkoutpage='));

/** Making an order empties the cart, and the payment page still tells what was in it. */
const isChange = (asked: ServerRequest): boolean =>
  !isHarmless(asked) && !makesOrder(asked.url) && !leavesAnswersTrue(asked);

let changes = 0;

/**
 * An answer that was made before a change may arrive after it, and would bring back what was before. So what was being read
 * when a change was answered is read once more. One that has failed can bring nothing back.
 */
export const askFresh = async (
  asked: ServerRequest,
  send: () => Promise<ServerResponse>,
): Promise<ServerResponse> => {
  const before = changes;
  const reply = await send();
  if (isReading(asked.url)) return changes === before || !isSuccess(reply) ? reply : askFresh(asked, send);
  if (isChange(asked)) changes += 1;
  return reply;
};
