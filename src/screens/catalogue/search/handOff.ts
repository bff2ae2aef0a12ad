import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { GiftListScreenParams, SearchScreenParams } from '@/base/routes/listsAndDates';
import { runValues } from '@/base/runValues';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { shouldRedirectToSingapore } from '@/utils/queries';
import { handleBrowserForIos } from '@/utils/systemCalls';

const { QUERY, SUGGESTION, POPULAR, PLP, SEARCH } = AppConstant;

/** What the shopper has decided for. */
export interface Search {
  /** Words are searched; a suggestion or a popular search opens its category. */
  searchType: typeof QUERY | typeof SUGGESTION | typeof POPULAR;
  searchString?: string;
  categoryId?: string;
  /** For analytics, like all that follows. */
  categoryName?: string;
  /** Place in its list, from 0. */
  index?: number;
  typedText: string;
  /** Words of the suggestion that was tapped. */
  suggestion?: string;
  deviceId: string;
}

const clickLabel = ({ searchType, searchString, categoryName }: Search): string => {
  if (searchType === QUERY) return `${searchString}:Search`;
  const origin = searchType === SUGGESTION ? 'Auto Suggest' : 'Popular Searches';
  return `${categoryName}:${origin}_${categoryName}`;
};

const report = (search: Search, category: string, fromScreen: string): void => {
  const { searchType, searchString = '', categoryName = '', index, typedText } = search;
  FirebaseAnalyticsTracker.updateSearchEvent(FirebaseConstant.Event_Searched_Text, categoryName);
  AdobeAnalyticsTracker.userClicks(`${fromScreen}:${clickLabel(search)}`);
  runValues.widgetClicked = SEARCH;
  CDPAnalyticsTracker.cdp_search(
    fromScreen,
    searchType === QUERY ? PLP : `${PLP}~${category}`,
    SEARCH,
    '',
    searchType === SUGGESTION ? typedText.toLowerCase() : searchString,
    categoryName,
    index === undefined ? '' : index + 1,
    'Other',
  );
};

/** Hands the search over to the list of gifts, which takes the page's place. */
export class HandOff {
  private isDone = false;

  constructor(
    private readonly navigation: ScreenNavigation,
    private readonly params: SearchScreenParams,
    private readonly catalogId: string,
  ) {}

  navigateAccordingly = (search: Search): void => {
    const { searchType, searchString, typedText, suggestion = '', deviceId } = search;
    const { fromScreen = '' } = this.params;
    const productCategoryId = search.categoryId?.replace(/^\//, '') ?? '';
    report(search, productCategoryId, fromScreen);
    // A second tap while the page goes away.
    if (this.isDone) return;

    const origin = { from: searchType, fromScreen, sourcePath: fromScreen, catalogId: this.catalogId };
    if (searchType === QUERY) this.showGifts({ searchString, ...origin });
    // The page stays, so the shopper can go on searching.
    else if (shouldRedirectToSingapore(productCategoryId))
      handleBrowserForIos(FeatureControl.singaporeWebURL);
    else {
      const typed = { isFromSearch: true, keyword: typedText, suggestion, deviceId };
      this.showGifts({ productCategoryId, ...origin, ...typed });
    }
  };

  private showGifts(gifts: GiftListScreenParams): void {
    this.isDone = true;
    this.navigation.replace('GiftListScreen', gifts);
  }
}
