/*
 * Turns taps on gifts, banners, pills and the header into analytics events. The caller hands in
 * the list's state, from which each report takes the category for its page fields; the gift report
 * also looks up the badge there. Nothing is remembered between reports.
 */
import { home, plp } from '@/analytics/engagement/browsing';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { Services } from '@/network/services';
import { system } from '@/platform/system';
import { shownPrice } from '@/utils/prices';
import type { GiftListState } from './giftListState';
import { browsedCatalogue, isAbroad } from './places';
import type { GiftListItem, PromotionalBanner } from './records';

const { CAPSULES, CDP_PLP, INR } = AppConstant;

const onPage = ({ categoryId }: GiftListState) => ({ page_name: categoryId, page_type: CDP_PLP });

/** The badge of the gift, as shoppers read it in the list. */
const badgeOf = ({ productAttributes = [] }: GiftListItem, productAttrs: LooseRecord): string =>
  asText(asRecord(productAttrs[productAttributes[0] ?? '']).description);

/**
 * A gift of the list is tagged with the description that productAttrs holds for its first
 * attribute, a recently viewed one with that attribute itself. A missing percentSaved is reported
 * as 0, and 12.5 as 13. A strike price of 0 gives way to the list price, and a review count of 0
 * leaves its field out.
 */
export const reportGift = (state: GiftListState, gift: GiftListItem, isRecentlyViewed = false): void => {
  const { price = {}, rating = {}, productAttributes = [] } = gift;
  plp.productClicked({
    ...onPage(state),
    currency: price.currencyUsed || INR,
    product_category: gift.vlrProductType || gift.primaryCategoryId,
    product_tag: isRecentlyViewed ? productAttributes[0] : badgeOf(gift, state.productAttrs),
    discount_percentage: Math.round(price.percentSaved ?? 0),
    pid: gift.productId,
    product_name: gift.productName,
    is_international: isAbroad(browsedCatalogue() ?? ''),
    product_rating: rating.ratingValue,
    product_price: shownPrice(gift),
    strike_price: price.mrp || price.listPrice,
    sku_id: gift.sku,
    platform: system,
    image_url: `https://${Services.getDomain()}${gift.productImage?.imageUrl ?? ''}`,
    ...(rating.ratingCount ? { product_review_count: rating.ratingCount } : {}),
  });
};

/**
 * The index goes out as given; buildRows numbers a banner by the gift it precedes, from 0.
 */
export const reportBanner = (state: GiftListState, banner: PromotionalBanner, index: number): void =>
  home.bannerClicked({
    ...onPage(state),
    banner_name: AppConstant.promotionalBanner,
    banner_position: index,
    is_hype: true,
    is_having_image: true,
    is_having_video: false,
    image_name: banner.productImageTile,
    image_position: banner.index ?? 0,
    is_carousel: false,
  });

export const reportPill = (state: GiftListState, pill: LooseRecord): void => {
  // The type is put in lower case first, so CAPSULES has to be in lower case too.
  if (asText(pill.type).toLowerCase() !== CAPSULES) return;
  // indexOf compares by identity: the pill must be the very object held in topBanners, as a copy
  // would be reported at -1. So is any pill when topBanners is no array.
  const topBanners: unknown = state.topBanners;
  plp.pillClicked({
    ...onPage(state),
    pill_name: pill.categoryName,
    pill_position: Array.isArray(topBanners) ? topBanners.indexOf(pill) : -1,
    // The service knows the word so.
    is_carousal: false,
  });
};

export const reportHeader = (state: GiftListState, menu_name: 'CART' | 'search'): void =>
  plp.headerClicked({ ...onPage(state), menu_name });
