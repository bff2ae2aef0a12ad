/*
 * Turns the outcome of a search into page views and a tapped suggestion into an action. The result
 * reports choose their own keys and hand them to one shared helper, which adds the count and
 * passes them to baseTagging; that reads the shopper from the device's store, records the page as
 * the previous one and sends the hit. The suggestion report reads the shopper itself and leaves
 * the previous page name as it was.
 */
import { asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { system } from '@/platform/system';
import type { GiftFinderChoice } from '@/utils/engagementTexts';
import { guarded } from '../guarded';
import type { Known } from '../known';
import { AdobeAnalyticsAPI, type AdobeContextData } from './bridge';
import { baseTagging, getAdobeTrackOSType, getInLowerCase, withShopper } from './tagging';

/**
 * The keys in data come after the count, so one named app.searchresults would replace it. The
 * shopper, page name and channel keys are added later by baseTagging and win over data.
 */
const resultPage = (pageName: string, count: number, data: AdobeContextData): void =>
  baseTagging(pageName, { 'app.searchresults': asText(count), ...data }, 'search results', 'search page');

/** What the product list knows about itself. */
export interface ListRecord extends GiftFinderChoice {
  catalogId?: string;
  /** How the list was reached: by a search, the gift finder or a category. */
  from?: string;
  totalResults?: number;
  categoryName?: string;
  categoryId?: string;
  searchString?: string;
  noResultsFound?: boolean;
  giftList?: unknown;
  selectedCountry?: { pincode?: string };
}

/** The results of a typed search or of one of the popular ones. */
export const searchResult = guarded(
  'searchResult',
  (pageName: string, term: Known, count: number, list: ListRecord) => {
    // A popular search with an empty term goes out under the list's category name; a typed one has
    // no such fallback.
    const isPopular = list.from === AppConstant.POPULAR;
    // An empty result replaces the search event of a typed term, while a popular one keeps its
    // autosearch event and gets nullSearch beside it.
    resultPage(pageName, count, {
      ...(isPopular
        ? {
            'app.autosuggestterm': getInLowerCase(term || list.categoryName),
            'app.event.autosearch': '1',
          }
        : { 'app.searchterm': getInLowerCase(term) }),
      ...(list.noResultsFound
        ? { 'app.event.nullSearch': '1' }
        : isPopular
          ? {}
          : { 'app.event.search': '1' }),
    });
  },
);

/**
 * Lower-cases before it cuts the label out, so capitals in the suggestion don't matter: "Products
 * Matched Cakes " ends as "cakes".
 */
export const searchAutoSelectResult = guarded(
  'searchAutoSelectResult',
  (pageName: string, suggestion: string, count: number) =>
    resultPage(pageName, count, {
      'app.autosuggestterm': getInLowerCase(suggestion)
        .replace(AppConstant.PRODUCTS_MATCHED.toLowerCase(), '')
        .trim(),
      'app.event.autosearch': '1',
    }),
);

export const giftFinderResult = guarded(
  'giftFinderResult',
  (pageName: string, choice: string, count: number) =>
    resultPage(pageName, count, {
      'app.giftfinderdetail': getInLowerCase(choice),
      'app.event.giftfinder': '1',
    }),
);

/** A tapped search suggestion. */
export interface SuggestionDetails {
  clickedIndex?: Known;
  suggestion?: string;
  keyword?: string;
  clicked?: Known;
  targetUrl?: string;
  deviceid?: string;
}

/**
 * The position goes through asText because getInLowerCase would turn the first one, 0, into an
 * empty text.
 */
export const baseTaggingForSearchSuggestions = guarded(
  'baseTaggingForSearchSuggestions',
  (pageName: string, details: SuggestionDetails, linkName: string, category: string) =>
    // Without the campaign that the other actions carry.
    withShopper(({ identity, loginType }) =>
      AdobeAnalyticsAPI.trackAction(linkName.toLowerCase(), {
        ...identity,
        'app.platform': `${system}RN`,
        'app.loginmethod': getInLowerCase(loginType),
        'app.pagecategory': getInLowerCase(category),
        'app.linkpagename': `${getAdobeTrackOSType()}${pageName}`,
        'app.linkname': linkName,
        'app.event.search': '1',
        'app.event.searchPosition': asText(details.clickedIndex),
        'app.event.searchKeyword': asText(details.suggestion),
        'app.event.userKeyword': asText(details.keyword),
        'app.event.searchType': asText(details.clicked),
        'app.pageURL': asText(details.targetUrl),
        'app.deviceid': asText(details.deviceid),
      }),
    ),
);
