import { parseJson } from '@/base/json';
import { asRecord, asRecords, type LooseRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { checkforLp } from '@/network/forms/listing';
import {
  fetchCategoryReviews,
  fetchCategoryReviewsR2,
  fetchPLPTopBanner,
  fetchProductAttributes,
} from '@/network/operations/catalogue';
import { fetchDocument, getJsonFromContentId } from '@/network/operations/content';
import { ServiceApiForR2 } from '@/network/serviceApi';
import { Services } from '@/network/services';
import { OFFLINE } from '@/network/transport';
import { parsePLPBanner } from '@/utils/listingBanners';
import type { GiftListState, GiftListStore } from './giftListState';
import { isOnPlatform } from './platformRule';
import { buildRows } from './rows';

const { GIFTLIST_CATEGORY_BANNER, GIFTLIST_CATEGORY_FIRST, PRODUCT_ATTR_TAG } = AppConstant;

const REVIEWS_SHOWN = 5;

/** Some categories are paths themselves. */
const bannerPath = (categoryId: string): string => {
  const path = categoryId.includes('category') ? categoryId : `/category/${categoryId}`;
  return path.endsWith('-lp') ? path : `${path}-lp`;
};

type Banners = Pick<GiftListState, 'topBanners' | 'noOfColumnsTopBanners'>;

/** Nothing when there is nothing to show. */
const gridOf = (source: unknown, isCarousel = false): Banners | undefined => {
  const { arrayOfBanners, noOfColumns } = parsePLPBanner(source, isCarousel);
  return arrayOfBanners.length
    ? { topBanners: arrayOfBanners, noOfColumnsTopBanners: noOfColumns }
    : undefined;
};

/** The platform may send several kinds; the first one is shown. */
const platformBanners = ({ PLPBanner, capsuleData, categoryBanner }: LooseRecord): Banners | undefined => {
  if (PLPBanner) return gridOf(parseJson(PLPBanner, 'setupBanner', []), true);
  if (capsuleData) return { topBanners: asRecord(parseJson(capsuleData, 'setupBanner')) };
  return categoryBanner ? gridOf(categoryBanner) : undefined;
};

/** Loads what stands around the gifts. Nothing waits for it, and a list without it is still a list. */
export class Surroundings {
  private hasAskedForBanners = false;
  private reviewedCategory = '';

  constructor(private readonly list: GiftListStore) {}

  /**
   * The banners of the category that the list was opened with; they stay while the shopper sorts and filters. What has not
   * arrived is asked for again when the list begins anew.
   */
  loadBanners = async (): Promise<void> => {
    const { categoryId, ...state } = this.list.getState();
    if (this.hasAskedForBanners || !categoryId) return;
    this.hasAskedForBanners = true;
    if (!isOnPlatform({ ...state, categoryId })) {
      const ctId = GIFTLIST_CATEGORY_BANNER + checkforLp(categoryId) + GIFTLIST_CATEGORY_FIRST;
      const reply = await getJsonFromContentId({ ctId });
      this.hasAskedForBanners = isSuccess(reply);
      if (isSuccess(reply) && reply.data) this.list.setState({ ...gridOf(reply.data) });
      return;
    }
    const reply = await fetchPLPTopBanner(bannerPath(categoryId));
    this.hasAskedForBanners = !reply.error && reply !== OFFLINE;
    this.list.setState({ ...platformBanners(reply) });
    const banners = asRecords(parseJson(reply.plpPromotionalBanners, 'setPromotionalbanner', []));
    if (!banners.length) return;
    this.list.setState(({ giftList }) => ({
      plpPromotionalBanners: banners,
      rows: buildRows(giftList, banners),
    }));
  };

  /** What others say about the category. */
  loadReviews = async (): Promise<void> => {
    const categoryId = checkforLp(this.list.getState().categoryId);
    if (categoryId === this.reviewedCategory) return;
    const reply = FeatureControl.verdictEnabled
      ? await fetchCategoryReviewsR2({ categoryId, geoId: Services.domainId, size: REVIEWS_SHOWN })
      : await fetchCategoryReviews({ categoryId });
    const reviews = asRecords(reply.data);
    // Meanwhile the list may have gone on to another category.
    if (!reviews.length || categoryId !== checkforLp(this.list.getState().categoryId)) return;
    this.reviewedCategory = categoryId;
    this.list.setState({ ratingReviews: [...reviews, { type: 'viewAllReviews' }] });
  };

  loadBadges = async (): Promise<void> => {
    const productAttrs = isOnPlatform(this.list.getState())
      ? await fetchProductAttributes(ServiceApiForR2.productAttributeTag)
      : await fetchDocument(PRODUCT_ATTR_TAG);
    this.list.setState({ productAttrs: asRecord(productAttrs) });
  };
}
