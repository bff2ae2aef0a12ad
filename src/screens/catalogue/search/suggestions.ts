/*
 * Finds what to propose for a typed text, and loads the two lists that need no text. A feature
 * flag picks one of two back ends; both replies go through the same reading, so callers get one
 * shape and no entry without a title. Title, search words and target are worked out from a
 * suggestion when a caller asks for them. Nothing is kept between calls and no error is caught
 * here: a request that rejects rejects for the caller too.
 */
import { logError } from '@/base/errorLog';
import { parseJson } from '@/base/json';
import { asList, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import { getPopularSearchParam, getTextSuggestionsParams } from '@/network/forms/listing';
import {
  fetchAutoSuggestions,
  fetchPopularSearchesData,
  getAutoSuggestions,
} from '@/network/operations/catalogue';
import { fetchDocument } from '@/network/operations/content';
import { ServiceApi } from '@/network/serviceApi';
import { Services } from '@/network/services';
import { getCategoryIdForRedirection } from '@/utils/deepLinks';
import type { SearchCategoryItem, SearchSuggestion } from './searchState';

/** What the search service wants to know of the shopper. */
export interface Searcher {
  deviceId: string;
  /** E-mail address; "" for a guest. */
  userId: string;
}

const readSuggestion = (entry: LooseRecord): SearchSuggestion => ({
  label: asText(entry.label),
  keyword: asText(entry.keyword),
  categoryName: asText(entry.categoryName),
  targetUrl: asText(entry.targetUrl),
  suggestionResponseType: asText(entry.suggestionResponseType),
  category: asText(entry.category),
});

/** What a suggestion searches for. */
export const wordsOf = ({ categoryName, keyword }: SearchSuggestion): string => categoryName || keyword || '';

/** What its row says. */
export const titleOf = (suggestion: SearchSuggestion): string => {
  const { label, keyword, suggestionResponseType } = suggestion;
  // The keyword goes before the category name for type "RS" only. Without a label, keyword "rose"
  // and category name "Flowers" give "rose" for "RS" and "Flowers" for other types.
  return label || (suggestionResponseType === 'RS' && keyword) || wordsOf(suggestion);
};

/** The address and the category behind a suggestion; both "" when it only has words. */
export const targetOf = (suggestion: SearchSuggestion): { address: string; categoryId: string } => {
  const { targetUrl, category = '' } = suggestion;
  if (!targetUrl) return { address: '', categoryId: category };
  // A path such as "/cakes" gets the site domain in front. The category is then read from the full
  // address, and the one in the entry is not used.
  const address = targetUrl.includes('https') ? targetUrl : Services.mSiteDomain + targetUrl;
  return { address, categoryId: getCategoryIdForRedirection(address) };
};

const askService = async (text: string, catalogId: string, { deviceId, userId }: Searcher) => {
  // For a guest the empty userId spreads to nothing, so the request has no such field.
  const reply: unknown = await fetchAutoSuggestions({
    geoId: catalogId,
    keyword: text.trim(),
    domainId: Services.domainId,
    uuid: deviceId,
    lang: 'en',
    ...(userId && { userId }),
  });
  return asList(reply);
};

const askClassic = async (searchText: string, catalogId: string) => {
  const { data } = await getAutoSuggestions(getTextSuggestionsParams({ catalogId, searchText }));
  const { productType, occasion, recipient } = asRecord(asRecord(data).categories);
  return [productType, occasion, recipient].flatMap(asList);
};

/** What the shop proposes for a text; nothing for one that is still too short. */
export const findSuggestions = async (
  text: string,
  catalogId: string,
  searcher: Searcher,
): Promise<SearchSuggestion[]> => {
  const { isSearchPageR2Enable } = FeatureControl;
  // The classic back end is asked from the third character on, the other from the first: "ro"
  // gives [] on the classic one without a request. Blanks alone give [] on both.
  if (!text.trim() || text.length < (isSearchPageR2Enable ? 1 : 3)) return [];
  const found = await (isSearchPageR2Enable
    ? askService(text, catalogId, searcher)
    : askClassic(text, catalogId));
  return asRecords(found)
    .map(readSuggestion)
    .filter((suggestion) => titleOf(suggestion) !== '');
};

const readCategories = (entries: unknown): SearchCategoryItem[] =>
  asRecords(entries)
    .map(({ label, category }) => ({ label: asText(label), category: asText(category) }))
    .filter(({ label }) => label !== '');

export const loadTrendingGifts = async (): Promise<SearchCategoryItem[]> =>
  readCategories(await fetchDocument(ServiceApi.TRENDING_GIFTS_SEARCH));

export const loadPopularSearches = async (catalogId: string): Promise<SearchCategoryItem[]> => {
  const { data } = await fetchPopularSearchesData(getPopularSearchParam({ catalogId }));
  // A reply without data is logged and not thrown. The list itself is JSON text inside the data,
  // hence the second parse.
  if (!data) logError('fetchPopularResult', 'no data');
  return readCategories(parseJson(asRecord(data).popularSearch, 'fetchPopularResult'));
};
