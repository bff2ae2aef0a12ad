/*
 * Answers the app's requests for lists of gifts, for suggestions while somebody types, and for
 * short summaries. A product list starts from a shelf, narrowed by search words, then by what can
 * be delivered, then by the chosen facets, and is sorted and cut into pages at the end. The
 * numbers beside the list come from different stages of that path, so the order of the steps
 * decides what they count. Old category names and microsites are answered before any shelf is
 * looked up.
 */
import { findGift } from '../catalogue';
import type { Gift } from '../catalogue/gift';
import { micrositeReply } from '../content/microsite';
import { deliveryDays } from '../delivery';
import { facetRecords, filterGifts, readChoice } from '../facets';
import { platformItem } from '../giftItems';
import type { PlatformOperation, PlatformOperations, ShopRequest } from '../operation';
import { ratingOf } from '../reviews';
import { catalogOf, categoryPath, favouritesOf, findByWords, findShelf, type Shelf } from '../shelves';
import { listsFor } from '../suggesting';

/**
 * Serves as the page size when the request names none, and as the limit on favourites shown after
 * a failed search.
 */
const PAGE_SIZE = 20;

/** Categories under a name that they once had, or that only a menu uses. */
const movedTo: Record<string, string> = {
  bakery: 'cakes',
  garden: 'flowers',
  keepsakes: 'personalised-gifts',
  sets: 'combos',
  celebrations: 'birthday',
  feelings: 'love',
  'valentines-day': 'love',
  'raksha-bandhan': 'rakhi',
};

/**
 * Follows the contract of Array.sort: a negative result puts the first gift before the other.
 */
type Compare = (one: Gift, other: Gift) => number;

/**
 * One list serves both sortBy and the options in the reply, so an option offered is also
 * understood. "Recommended" has no compare, which keeps the order of the shelf.
 */
const sorts: { level: string; value: string; compare?: Compare }[] = [
  { level: 'Recommended', value: 'recommended' },
  {
    level: 'Popularity',
    value: 'popularity desc',
    // The other gift comes first in the subtraction so that the greater count leads: 50 against 80
    // ratings gives 30, and the gift with 80 moves ahead.
    compare: (one, other) => other.ratingCount - one.ratingCount,
  },
  { level: 'Price low to high', value: 'price asc', compare: (one, other) => one.price - other.price },
  { level: 'Price high to low', value: 'price desc', compare: (one, other) => other.price - one.price },
  { level: 'Rating', value: 'rating desc', compare: (one, other) => other.rating - one.rating },
];

/** The app encodes the chosen sort once more than the rest of the query. */
const sortBy = (gifts: Gift[], option = ''): Gift[] => {
  // For example "price%20asc" becomes "price asc". An option that is not in the list sorts
  // nothing.
  const compare = sorts.find(({ value }) => value === decodeURIComponent(option))?.compare;
  // Array.sort works in place, so the copy keeps the caller's array in its order.
  return compare ? [...gifts].sort(compare) : gifts;
};

/** What the request is about before anything is filtered: a shelf, with words only the gifts that they find on it. */
const soughtShelf = ({ fields }: ShopRequest, category: string): Shelf => {
  // The shelf keeps its id, name and catalogue when words narrow it; only its gifts are replaced,
  // and in a new object.
  const shelf = findShelf(category, fields.geoId);
  return fields.qs ? { ...shelf, gifts: findByWords(fields.qs, shelf.gifts) } : shelf;
};

const productList: PlatformOperation = (request) => {
  const { fields, clock, origin } = request;
  const path = categoryPath((fields.categoryUrl ?? '').replace(`${fields.domainId}/`, ''));
  // None of the new names is itself a key of movedTo, so a redirect is done after one step.
  const movedPath = movedTo[path];
  if (movedPath) return { redirectUrl: `${origin}/${movedPath}` };
  const microsite = micrositeReply(origin, path);
  if (microsite) return microsite;

  const shelf = soughtShelf(request, path);
  const { catalogId } = shelf;
  // Without a pincode each gift counts as deliverable; with one it needs at least one delivery day
  // there.
  const reaches = (gift: Gift) => !fields.pincode || deliveryDays(gift, fields.pincode, clock).length > 0;
  // The stock is taken before the facet choices, because the facets and the serviceable flag must
  // know what could be had without them.
  const stock = shelf.gifts.filter(reaches);
  const choices = request.all('fq').map(readChoice);
  const found = sortBy(filterGifts(stock, catalogId, choices, clock), fields.sortOption);
  // A search without a match shows what others like instead.
  const isMiss = fields.qs !== undefined && shelf.gifts.length === 0;
  // A miss is judged by the words alone. If they find gifts that the pincode or the facets then
  // remove, the list stays empty and no favourites step in. Favourites obey the pincode, but
  // neither the facets nor the sorting.
  const shown = isMiss ? favouritesOf(catalogId).filter(reaches).slice(0, PAGE_SIZE) : found;

  const size = Number(fields.size ?? PAGE_SIZE);
  // Pages count from 0: page 2 with a size of 20 starts at 40 and shows the entries 40 to 59.
  const start = Number(fields.page ?? 0) * size;
  // Rated over the shelf before pincode and facets, so that filtering does not move the category's
  // rating.
  const rating = ratingOf(shelf.gifts);
  // Only the text "false" turns facets off; a missing field leaves them on. The quick filters are
  // picked from this list and vanish with it.
  const facets = fields.isFacetEnabled === 'false' ? [] : facetRecords(stock, catalogId, choices, clock);
  // The total counts what is shown before it is cut into pages. An empty shelf alone does not make
  // a place unserviceable: one favourite that reaches the pincode is enough. Category details are
  // left out of a search.
  return {
    data: shown.slice(start, start + size).map((gift) => platformItem(gift, origin)),
    total: shown.length,
    noResultsFound: isMiss,
    serviceable: stock.length > 0 || !fields.pincode || favouritesOf(catalogId).some(reaches),
    geoId: catalogId,
    ...(fields.categoryUrl && !fields.qs
      ? {
          productCategoryId: shelf.id,
          productCategoryName: shelf.name,
          categoryRatingValue: rating.ratingValue,
          categoryTotalReview: rating.reviewCount,
        }
      : {}),
    sortOptions: sorts.map(({ level, value }) => ({ level, value })),
    facetDetailList: facets,
    quickFilters: facets.filter(({ facetFieldName }) => ['listprice', 'badge'].includes(facetFieldName)),
  };
};

/** Lists with a word that begins as typed, then gifts by their names. */
const suggestions: PlatformOperation = ({ fields, origin }) => {
  const typed = (fields.keyword ?? '').trim().toLowerCase();
  // Blank input ends here, before an empty word is looked up among lists and gifts.
  if (!typed) return [];
  const catalogId = catalogOf(fields.geoId);
  const lists = listsFor(typed, catalogId)
    .slice(0, 4)
    .map(({ label, category }) => ({
      keyword: label.toLowerCase(),
      categoryName: label,
      // Only the path counts, and only of an address that is safe.
      targetUrl: `${origin.replace(/^http:/, 'https:')}/${category.replace(/^\//, '')}?src=suggestion`,
    }));
  // Gifts fill what the lists leave of ten places: after four lists at most six gifts, without
  // lists up to ten.
  const gifts = findByWords(typed, findShelf('gifts', catalogId).gifts)
    .slice(0, 10 - lists.length)
    .map(({ name }) => ({ keyword: name.toLowerCase(), categoryName: name, suggestionResponseType: 'PR' }));
  return [...lists, ...gifts];
};

/** A few words about each gift, as HTML. */
export const summariesOf = (productIds = ''): Record<string, string> =>
  Object.fromEntries(
    productIds
      .split(',')
      .flatMap((id) => findGift(id) ?? [])
      .map((gift) => [gift.id, `<p>${gift.description}</p>`]),
  );

export const listing: PlatformOperations = {
  '/vantor/v1/productList': productList,
  '/vantor/v1/suggestions': suggestions,
  '/vantor/v1/products/product-spotlights': ({ fields }) => ({
    productSummaryDetails: summariesOf(fields.productIds),
  }),
};
