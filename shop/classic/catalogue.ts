/*
 * Answers the requests for browsing: menus, search suggestions, lists of gifts and reviews. Each
 * operation reads text fields from the request, asks the catalogue or a helper, and wraps the
 * result in data. Lists of gifts go through items, and both lists of related gifts come from
 * alike, which filters and ranks the catalogue. Some replies carry their list as a JSON string
 * inside data, so a caller has to parse that string as well. No state is kept between calls.
 */
import { findGift, gifts } from '../catalogue';
import type { Gift } from '../catalogue/gift';
import { categoryPicture, giftTypeNames, occasionNames } from '../content/categories';
import { menu } from '../content/menu';
import { classicItem } from '../giftItems';
import type { ClassicOperation, ClassicOperations } from '../operation';
import { summariesOf } from '../platform/listing';
import { askedReviews, reviewCard, testimonial } from '../reviews';
import { catalogOf } from '../shelves';
import { isMeant, listsFor, popularSearches, type SoughtList } from '../suggesting';

/**
 * The page length of getWOAVData, and the length of crossSaleProduct when no viewSize is given.
 */
const LIST_SIZE = 10;
const REVIEWS_A_PAGE = 10;

/**
 * The index is the position in the list handed in, so it starts at 0 again on every page that was
 * cut out beforehand.
 */
const items = (list: Gift[], origin: string) => list.map((gift, index) => classicItem(gift, origin, index));

/**
 * The key of each entry becomes the value and also picks the picture. The name is just the label.
 */
const categoryOptions = (names: Record<string, string>, origin: string) =>
  Object.entries(names).map(([value, label]) => ({
    label,
    value,
    logo: `${origin}/pictures/${categoryPicture(value)}`,
  }));

/**
 * Shared by the product and the category reviews, since askedReviews reads from the request which
 * ones are wanted. Only the first page is sent.
 */
const reviewList: ClassicOperation = (request) => ({
  data: askedReviews(request)
    .reviews.slice(0, REVIEWS_A_PAGE)
    .map((review) => reviewCard(review, request.origin)),
});

/** For whom a gift is often bought; the app sells by occasion and kind, so each leads to a fitting list. */
const recipients = [
  { label: 'Gifts For Wife', category: 'anniversary' },
  { label: 'Gifts For Husband', category: 'love' },
  { label: 'Gifts For Mother', category: 'flowers' },
  { label: 'Gifts For Father', category: 'plants' },
  { label: 'Gifts For Brother', category: 'rakhi' },
  { label: 'Gifts For Kids', category: 'soft-toys' },
  { label: 'Gifts For Friends', category: 'birthday' },
];

/** Others in the same catalogue that can be bought now, those that share more occasions first. */
const alike = (gift: Gift, isSameType: boolean): Gift[] => {
  // Counts the categories both gifts are in, which is the rank used for sorting.
  const shared = (other: Gift) =>
    other.categories.filter((category) => gift.categories.includes(category)).length;
  // The gift itself and the one named by its twinId are left out. The last condition compares two
  // booleans: with isSameType true it keeps gifts of the same type, with false those of other
  // types. filter returns a new array, so sorting leaves the shared gifts list in its order. The
  // sort is stable: gifts sharing 1, 3 and 3 categories come out as second, third, first.
  return gifts
    .filter(
      (other) =>
        other.catalogId === gift.catalogId &&
        other.id !== gift.id &&
        other.id !== gift.twinId &&
        other.inStock &&
        !other.closedTo.includes('*') &&
        (other.type === gift.type) === isSameType,
    )
    .sort((one, other) => shared(other) - shared(one));
};

export const catalogueOperations: ClassicOperations = {
  category: ({ fields, origin }) => ({
    data: { CATEGORY_LIST: JSON.stringify(menu(origin, catalogOf(fields.catalogId))) },
  }),

  searchTextSuggesions: ({ fields }) => {
    // Put in lower case once, so that the lists and the recipients are matched against the same
    // text.
    const typed = (fields.qs ?? '').trim().toLowerCase();
    const catalogId = catalogOf(fields.catalogId);
    const lists = listsFor(typed, catalogId);
    // The last part of the path decides: for a/b it is b. Object.hasOwn keeps names that every
    // object inherits, such as constructor, from counting as occasions.
    const isOccasion = ({ category }: SoughtList) =>
      Object.hasOwn(occasionNames, category.split('/').at(-1) ?? '');
    // Each list lands in exactly one of the first two groups. Recipients are offered in the india
    // catalogue alone.
    return {
      data: {
        categories: {
          productType: lists.filter((list) => !isOccasion(list)),
          occasion: lists.filter(isOccasion),
          recipient: catalogId === 'india' ? recipients.filter(({ label }) => isMeant(typed, label)) : [],
        },
      },
    };
  },

  getPopularSearchData: ({ fields }) => ({
    data: { popularSearch: JSON.stringify(popularSearches(catalogOf(fields.catalogId))) },
  }),

  occasionList: ({ origin }) => ({
    data: { occasionList: JSON.stringify(categoryOptions(occasionNames, origin)) },
  }),
  giftTypeList: ({ origin }) => ({
    data: { giftTypeList: JSON.stringify(categoryOptions(giftTypeNames, origin)) },
  }),

  getSalutations: () => ({
    data: JSON.stringify([
      { key: 'MR', alt: 'Mr.' },
      { key: 'MRS', alt: 'Mrs.' },
      { key: 'MS', alt: 'Ms.' },
      { key: 'DR', alt: 'Dr.' },
    ]),
  }),

  getRecentlyViewed: ({ fields, origin }) => {
    // Ids that lead to no gift vanish, because flatMap flattens the empty array away.
    const seen = (fields.productId ?? '').split(',').flatMap((id) => findGift(id.trim()) ?? []);
    // The set compares gift objects and not ids, so two ids that lead to the same object give one
    // entry, at the place of the first.
    return { data: { productResults: items([...new Set(seen)], origin) } };
  },

  /** Things of another kind that go well with a gift. */
  crossSaleProduct: ({ fields, origin }) => {
    const gift = findGift(fields.productId ?? '');
    // Text that is no number becomes NaN, which slice takes as 0, so the list is then empty.
    const size = Number(fields.viewSize ?? LIST_SIZE);
    return { data: { productResults: gift ? items(alike(gift, false).slice(0, size), origin) : [] } };
  },

  /** What others look at beside a gift: more of its kind. The first page has the number 0. */
  getWOAVData: ({ fields, origin }) => {
    const gift = findGift(fields.productId ?? '');
    const all = gift ? alike(gift, true) : [];
    // lastViewIndex is a page number and not a position: 2 starts at 20, so of 23 gifts the last 3
    // are sent. Negative numbers count as the first page, and a page past the end is empty.
    const start = Math.max(0, Number(fields.lastViewIndex ?? 0)) * LIST_SIZE;
    // Counted before the page is cut out, so that the caller can tell how many pages there are. It
    // is sent both inside data and beside it.
    const totalSize = all.length;
    return {
      data: { productResults: items(all.slice(start, start + LIST_SIZE), origin), totalSize },
      totalSize,
    };
  },

  getProductSummaryDetails: ({ fields }) => ({
    data: { productSummaryDetails: summariesOf(fields.productIds) },
    productSummaryDetails: summariesOf(fields.productIds),
  }),

  getProductReviews: reviewList,
  getCategoryReviews: reviewList,
  getTestimonials: (request) => {
    // Unlike reviewList this sends the reviews uncut and gives the page size along with them.
    const { reviews, rating } = askedReviews(request);
    return {
      data: {
        reviews: { testimonialReviews: reviews.map(testimonial) },
        numberOfReviewsPerPage: REVIEWS_A_PAGE,
        reviewSummary: rating,
      },
    };
  },
};
