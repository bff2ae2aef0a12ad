import type { LooseRecord } from '@/base/records';
import type { ScreenNavigation } from '@/components/useScreen';
import type { ListGate } from './gate';
import type { GiftListStore } from './giftListState';
import type { GiftListItem, GiftListParams, PromotionalBanner } from './records';

/** Where taps on the list lead. */
export class HandOffs {
  constructor(
    private readonly list: GiftListStore,
    private readonly gate: ListGate,
    private readonly navigation: ScreenNavigation,
    private readonly params: GiftListParams,
  ) {}

  openGift = (gift: GiftListItem): void => {};
  /** A gift of the strip "Recently viewed". */
  openRecentlyViewed = (gift: GiftListItem): void => {};
  /** Opens the quick-info sheet (a long press on a tile). */
  showInfo = (gift: GiftListItem): void => {};
  closeInfo = (): void => {};

  /** A banner, pill or slide above the gifts: `onClickItem` of `TopBannerPLP`. */
  openTopBanner = (banner: LooseRecord): void => {};
  /** A banner among the gifts. */
  openBanner = (banner: PromotionalBanner, index: number): void => {};
  /** A link of the microsite page. */
  followSiteLink = (link: string): void => {};
  openReviews = (): void => {};

  openCart = (): void => {};
  openSearch = (): void => {};
  /** The logo and the title of the header. */
  toFirstScreen = (): void => {};
  back = (): void => {};
}
