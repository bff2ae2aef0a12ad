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
  note = ({ product_id, add_product_id, pinCode }: RequestParams, isInCart: boolean): void => {
    const gift = { baseProductId: product_id, productId: add_product_id, pincode: pinCode };
    this.page.state.setState(({ sent }) => ({ sent: [...sent, { gift, isInCart }] }));
  };

  /** The day does not count: it can be changed at checkout. */
  check = async (): Promise<void> => {
    const { state } = this.page;
    const { sent } = state.getState();
    const isLatest = this.takeTurn();
    const checked = sent.map(async ({ gift, isInCart }) => {
      const { data } = await isProductAddedToCart(gift);
      return { gift, isInCart: isRecord(data) ? Boolean(data.itemExist) : isInCart };
    });
    const now = await Promise.all(checked);
    // Another gift may be on the page by then.
    if (isLatest() && sent === state.getState().sent) state.setState({ sent: now });
  };
}
