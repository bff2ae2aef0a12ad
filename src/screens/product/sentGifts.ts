import { latestOnly } from '@/base/latestOnly';
import { isRecord } from '@/base/records';
import { isProductAddedToCart } from '@/network/operations/product';
import type { RequestParams } from '@/network/urls';
import type { PdpPage } from './pdpPage';

/** The page's gift as it went to the cart. Whoever chooses it otherwise and orders again pays for both. */
export class SentGifts {
  private readonly takeTurn = latestOnly();

  constructor(private readonly page: PdpPage) {}

  /** One whose answer was lost may be there, too: the cart tells when the shopper comes back. */
  note = ({ product_id, add_product_id, pinCode }: RequestParams, isAdded: boolean): void => {
    const { state } = this.page;
    const { sent, isInCart } = state.getState();
    const gift = { baseProductId: product_id, productId: add_product_id, pincode: pinCode };
    state.setState({ sent: [...sent, gift], isInCart: isInCart || isAdded });
  };

  /** The day does not count: it can be changed at checkout. */
  check = async (): Promise<void> => {
    const { state } = this.page;
    const { sent } = state.getState();
    const isLatest = this.takeTurn();
    const replies = await Promise.all(sent.map(isProductAddedToCart));
    const answers = replies.flatMap(({ data }) => (isRecord(data) ? Boolean(data.itemExist) : []));
    // Another gift may be on the page by now.
    const isTrue = isLatest() && sent === state.getState().sent && answers.length === sent.length;
    if (isTrue) state.setState({ isInCart: answers.includes(true) });
  };
}
