/*
 * Loads one page of reviews at a time for a product or a category and keeps it in the screen's
 * state beside the rating. Opening, turning a page and trying again all go through showPage, which
 * picks one of two back ends by a feature switch. Both loaders answer with a partial state, or
 * with undefined for a failure, and showPage merges the answer in.
 */
import { latestOnly } from '@/base/latestOnly';
import { asNumber, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import type { ReviewScreenParams } from '@/base/routes/productAndCart';
import { isSuccess } from '@/base/serverResponse';
import type { ScreenNavigation } from '@/components/useScreen';
import { FeatureControl } from '@/config/featureControl';
import {
  fetchCategoryRatingsR2,
  fetchProductRatingsR2,
  getTestimonials,
  getTestimonialsR2,
} from '@/network/operations/catalogue';
import { ScreenModel } from '../../screenModel';

/**
 * Asked for from the paged service, and used for the classic back end when its reply names no page
 * size.
 */
const PAGE_SIZE = 10;

interface TestimonialEntry {
  id: string;
  reviewerName: string;
  reviewText: string;
  respondedDateMillis: number;
  /** Out of ten. */
  overallRating: number;
}

interface ReviewsState {
  /** Those of the current page. */
  reviews: TestimonialEntry[];
  /** From 1. */
  currentPage: number;
  /**
   * Changes only with a reply of the classic back end; loadPage leaves it at PAGE_SIZE.
   */
  pageSize: number;
  /** Reviews on all pages. */
  totalCount: number;
  /** Average, out of five. */
  ratingValue: number;
  reviewCount: number;
  isLoading: boolean;
  hasFailed: boolean;
}

const readReviews = (list: unknown): TestimonialEntry[] =>
  asRecords(list).map((entry) => ({
    id: asText(entry.id),
    reviewerName: asText(entry.reviewerName),
    reviewText: asText(entry.reviewText),
    respondedDateMillis: asNumber(entry.respondedDateMillis),
    overallRating: asNumber(entry.overallRating),
  }));

/**
 * A rating that reads as 0 gives an empty object, so merging it leaves the rating and count
 * already in the state.
 */
const readRating = ({ ratingValue, reviewCount }: LooseRecord): Partial<ReviewsState> =>
  asNumber(ratingValue) ? { ratingValue: asNumber(ratingValue), reviewCount: asNumber(reviewCount) } : {};

/** What buyers say of a gift, or of the gifts of a category. */
export class ReviewsModel extends ScreenModel<ReviewsState> {
  private readonly takeTurn = latestOnly();

  constructor(
    private readonly params: ReviewScreenParams,
    navigation: ScreenNavigation,
  ) {
    const nothing = { reviews: [], totalCount: 0, ratingValue: 0, reviewCount: 0 };
    super({ ...nothing, currentPage: 1, pageSize: PAGE_SIZE, isLoading: true, hasFailed: false }, navigation);
  }

  protected override onOpen(): void {
    this.showPage(1);
  }

  showPage = async (currentPage: number): Promise<void> => {
    // Taken before anything is awaited: a later call then makes this one outdated, and its slow
    // answer is dropped instead of replacing the newer page.
    const isLatest = this.takeTurn();
    // The number is set before the reply comes, so after page 3 has failed tryAgain asks for page
    // 3 again.
    this.set({ currentPage, isLoading: true, hasFailed: false });
    const found = await (FeatureControl.verdictEnabled
      ? this.loadPage(currentPage, isLatest)
      : this.loadAll(currentPage));
    // Spreading undefined adds nothing, so a failure empties the list but keeps the total and the
    // rating.
    if (isLatest()) this.set({ reviews: [], ...found, isLoading: false, hasFailed: !found });
  };

  tryAgain = (): Promise<void> => this.showPage(this.state.currentPage);

  private subject() {
    const { from, productId = '', categoryId = '' } = this.params;
    return from ? { pageType: 'product', productId } : { pageType: 'category', categoryId };
  }

  /** The reviews service sends one page, and the rating on its own. */
  private async loadPage(
    currentPage: number,
    isLatest: () => boolean,
  ): Promise<Partial<ReviewsState> | undefined> {
    // Not awaited, so the reviews need not wait for the rating. It shares the turn of its page and
    // is dropped with it.
    this.loadRating().then((rating) => isLatest() && this.set(rating));
    // The service counts pages from 0: page 1 here is page 0 there.
    const { data, total } = await getTestimonialsR2({
      ...this.subject(),
      size: PAGE_SIZE,
      page: currentPage - 1,
    });
    // An empty array is a success without reviews; anything but an array counts as a failure.
    return Array.isArray(data) ? { reviews: readReviews(data), totalCount: asNumber(total) } : undefined;
  }

  private async loadRating(): Promise<Partial<ReviewsState>> {
    const { from, productId = '', categoryId = '' } = this.params;
    return readRating(
      await (from ? fetchProductRatingsR2({ productId }) : fetchCategoryRatingsR2({ categoryId })),
    );
  }

  /** The classic back end sends all reviews at once. */
  private async loadAll(currentPage: number): Promise<Partial<ReviewsState> | undefined> {
    const reply = await getTestimonials(this.subject());
    if (!isSuccess(reply)) return;
    const { reviews, numberOfReviewsPerPage, reviewSummary } = asRecord(reply.data);
    const all = readReviews(asRecord(reviews).testimonialReviews);
    const pageSize = asNumber(numberOfReviewsPerPage) || PAGE_SIZE;
    // With 25 reviews and 10 a page, page 3 is slice(20, 30), which gives the last 5.
    return {
      reviews: all.slice((currentPage - 1) * pageSize, currentPage * pageSize),
      totalCount: all.length,
      pageSize,
      ...readRating(asRecord(reviewSummary)),
    };
  }
}
