import type { ScreenNavigation } from '@/components/useScreen';
import type { GiftListStore } from './giftListState';
import type { ListPages } from './loading';
import type { GiftListParams, PlpRefreshInfo } from './records';

/** Where the gifts go. */
export class ListGate {
  constructor(
    private readonly list: GiftListStore,
    private readonly pages: ListPages,
    private readonly navigation: ScreenNavigation,
    private readonly params: GiftListParams,
  ) {}

  /** Asks for the place of delivery: the strip above the list, "Try Different Location". */
  open = (): void => {};

  /** The product page or the gate has another place. */
  backToPlp = (info: PlpRefreshInfo): void => {};
}
