import type { ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { ServiceApi, ServiceApiForR2 } from '../serviceApi';
import type { RequestParams } from '../urls';
import { platformDocument, query, reviews, search } from './sending';

// Menus and lists

export const fetchCategories = query<'catalogId'>(ServiceApi.category);
/** India has one menu; a country abroad may have one of its own. */
export const fetchMenuDataR2 = (catalogId: string, menuId: string): Promise<ServerResponse> => {
  const menu = catalogId === AppConstant.INDIA_CATALOG ? ServiceApiForR2.defaultMenuHm : menuId;
  return platformDocument(`/${ServiceApiForR2.menuAlt}${menu ? `/${menu}` : ''}`);
};

/** The query is a finished text, since it names some fields several times. */
export const fetchProductList = (listQuery: string): Promise<ServerResponse> =>
  search(`/productList?${listQuery}`);
export const fetchPLPTopBanner = platformDocument;
export const fetchProductAttributes = platformDocument;
export const fetchGiftItemInfo = query<'productIds'>(ServiceApi.getProductSummaryDetails);
export const fetchGiftItemInfoForR2 = (idsQuery: string): Promise<ServerResponse> =>
  search(`/${ServiceApi.getProductSummaryDetailsForR2}?${idsQuery}`);

// Search

export const fetchAutoSuggestions = (fields: RequestParams): Promise<ServerResponse> =>
  search('/suggestions', fields);
export const getAutoSuggestions = query<'catalogId' | 'qs'>(ServiceApi.search_Text_Suggestion);
export const fetchPopularSearchesData = query<'catalogId'>(ServiceApi.popular_searches);

// Gifts like this one

/** The ids are joined by ",". */
export const fetchRecentlyViewed = query<'productId'>(ServiceApi.getRecentlyViewed);
export const youMayAlsoLike = query<'viewSize' | 'productId' | 'VLR_CURRENT_CATALOG_ID'>(
  ServiceApi.crossSaleProduct,
);
export const productOthersLooking = query<'catalogId' | 'isRakhiProduct' | 'productId' | 'lastViewIndex'>(
  ServiceApi.getWOAVData,
);

// Reviews: from the classic back end, and from the reviews service (R2)

export const fetchCategoryReviews = query<'categoryId'>(ServiceApi.getCategoryReviews);
export const fetchCategoryReviewsR2 = reviews<'categoryId' | 'geoId' | 'size'>(
  ServiceApi.getCategoryReviewsR2,
);
export const fetchProductReviews = query<'productId'>(ServiceApi.getProductReviews);
export const fetchProductReviewsR2 = reviews<'productId' | 'domainId' | 'size'>(
  ServiceApi.getProductReviewsR2,
);
export const fetchProductRatingsR2 = reviews<'productId'>(ServiceApi.fetchProductRatingsR2);
export const fetchCategoryRatingsR2 = reviews<'categoryId'>(ServiceApi.fetchCategoryRatingsR2);
/** One of the two ids goes with the page type "product" or "category". */
export const getTestimonials = query<'pageType' | 'productId' | 'categoryId'>(ServiceApi.getTestimonials);
export const getTestimonialsR2 = reviews<'pageType' | 'productId' | 'categoryId' | 'size' | 'page'>(
  ServiceApi.getTestimonialReviews,
);
