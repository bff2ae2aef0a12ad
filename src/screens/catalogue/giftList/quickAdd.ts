import type { GiftListStore } from './giftListState';
import type { HandOffs } from './handOffs';
import type { GiftListItem } from './records';

/** Puts a gift into the cart from its tile. */
export class QuickAdd {
  constructor(
    private readonly list: GiftListStore,
    private readonly handOffs: HandOffs,
  ) {}

  add = async (gift: GiftListItem): Promise<void> => {};
}
