import { asList, asNumber, asRecord, asRecords, asText } from '@/base/records';
import type { ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { getCategoryIdForRedirection } from '@/utils/deepLinks';
import { readQuickFilters } from './facets';
import type { GiftListState } from './giftListState';
import type { GiftListItem } from './records';

/** What the listing service has to say to a request for a page. */
export type ListReply =
  | {
      kind: 'gifts';
      gifts: GiftListItem[];
      isCategory: boolean;
      facets: unknown;
      about: Partial<GiftListState>;
    }
  /** A page of the site stands in the place of the gifts. */
  | { kind: 'microsite'; about: Partial<GiftListState> }
  /** The gifts are listed under another category. */
  | { kind: 'moved'; categoryId: string }
  | { kind: 'nothing'; serviceable: boolean }
  /** No word of the service at all: the request did not get through. */
  | { kind: 'failed' };

const { HTML_PAGE, NORMAL_LIST } = AppConstant;

const readMicrosite = ({ htmlDOM, productCategoryName }: ServerResponse): ListReply => {
  const { dataType, catalogId } = asRecord(htmlDOM);
  return {
    kind: 'microsite',
    about: {
      noResultsFound: false,
      categoryName: asText(productCategoryName),
      dataType: asText(dataType) || HTML_PAGE,
      htmlDOM: asText(htmlDOM),
      ...(catalogId ? { catalogId: asText(catalogId) } : {}),
    },
  };
};

const readGifts = (reply: ServerResponse): ListReply => ({
  kind: 'gifts',
  gifts: asRecords(reply.data),
  isCategory: Boolean(reply.productCategoryId),
  facets: reply.facetDetailList,
  about: {
    dataType: NORMAL_LIST,
    catalogId: asText(reply.geoId),
    totalResults: asNumber(reply.total),
    noResultsFound: Boolean(reply.noResultsFound),
    serviceable: Boolean(reply.serviceable),
    categoryName: asText(reply.productCategoryName),
    categoryRatingValue: asNumber(reply.categoryRatingValue),
    categoryTotalReview: asNumber(reply.categoryTotalReview),
    sortOptions: asRecords(reply.sortOptions),
    // A reply without them leaves the row as it is.
    ...(asList(reply.quickFilters).length ? { quickFilters: readQuickFilters(reply.quickFilters) } : {}),
  },
});

export const readReply = (reply: ServerResponse): ListReply => {
  if (reply.htmlDOM) return readMicrosite(reply);
  if (Array.isArray(reply.data)) return readGifts(reply);
  if (reply.redirectUrl) {
    const categoryId = getCategoryIdForRedirection(reply.redirectUrl);
    return categoryId ? { kind: 'moved', categoryId } : { kind: 'nothing', serviceable: true };
  }
  if (typeof reply.serviceable === 'boolean') return { kind: 'nothing', serviceable: reply.serviceable };
  return { kind: 'failed' };
};
