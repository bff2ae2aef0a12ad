/*
 * Serves reviews, ratings and testimonials, each taken from what askedReviews makes of the
 * request. Product and category paths therefore share their operations. Review cards are the first
 * five unless a size is given, while testimonials can also be paged.
 */
import type { PlatformOperation, PlatformOperations } from '../operation';
import { askedReviews, reviewCard, testimonial } from '../reviews';

const cards: PlatformOperation = (request) => ({
  data: askedReviews(request)
    .reviews.slice(0, Number(request.fields.size ?? 5))
    .map((review) => reviewCard(review, request.origin)),
});

const rating: PlatformOperation = (request) => askedReviews(request).rating;

export const reviews: PlatformOperations = {
  '/verdict/v1/product/reviews': cards,
  '/verdict/v1/category/reviews': cards,
  '/verdict/v1/product/rating': rating,
  '/verdict/v1/category/ratings': rating,

  '/verdict/v1/testimonials': (request) => {
    const { reviews: all } = askedReviews(request);
    const size = Number(request.fields.size ?? 10);
    // Page 1 with the usual size of 10 starts at the eleventh testimonial.
    const start = Number(request.fields.page ?? 0) * size;
    return { data: all.slice(start, start + size).map(testimonial), total: all.length };
  },
};
