/*
 * Turns typing, speech and taps into suggestions and, in the end, into a move to the gifts. Typed
 * text waits out a pause before it is looked up, whereas the search key, a spoken text or a tapped
 * proposal goes through navigateAccordingly to HandOff. A pending timer and a running lookup are
 * both dropped by forgetTyping, which is called on new typing, clearing, choosing and closing.
 * Reports and the hand-off read the typed text from the state, so it may be cleared only after
 * them.
 */
import { getSearchList } from '@/analytics/customerData/productRecords';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { latestOnly } from '@/base/latestOnly';
import type { SearchScreenParams } from '@/base/routes/listsAndDates';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { device } from '@/platform/device';
import { facebookEvents } from '@/platform/facebookEvents';
import { system } from '@/platform/system';
import { ScreenModel } from '../../screenModel';
import { HandOff, type Search } from './handOff';
import {
  newSearchState,
  type SearchCategoryItem,
  type SearchHistoryEntry,
  type SearchState,
  type SearchSuggestion,
} from './searchState';
import { SearchUtils } from './searchUtils';
import {
  findSuggestions,
  loadPopularSearches,
  loadTrendingGifts,
  type Searcher,
  targetOf,
  wordsOf,
} from './suggestions';
import { VoiceSearch } from './voiceSearch';

const { QUERY, SUGGESTION, POPULAR } = AppConstant;

/** How long the shopper has to pause before the text is looked up. */
const QUIET_PERIOD = 500;
/** The page has come in by then. */
const VOICE_START = 300;

/** Kinds of suggestions, for analytics. */
const CLICKED = new Map([
  ['RS', 'Recent'],
  ['PR', 'Popular'],
]);
const PLAIN_SEARCH = {
  is_popular_search: false,
  is_recent_search: false,
  is_manual_boost: false,
  is_voice_used: false,
};

const tellFacebook = (searchString: string): void =>
  facebookEvents.logEvent(String.FBEVENT_SEARCH, { searchString });

/** Finds what the shopper types or says, and proposes something to whoever does not know yet. */
export class SearchModel extends ScreenModel<SearchState> {
  readonly voice: VoiceSearch;

  private readonly catalogId: string;
  private readonly handOff: HandOff;
  /**
   * Taking a turn outdates the one before, and the function returned tells whether its turn is
   * still the latest.
   */
  private readonly takeTurn = latestOnly();
  private quietPeriod?: ReturnType<typeof setTimeout>;
  /**
   * Stays blank until identify has finished; a lookup or tap before that goes out without the ids
   * instead of waiting for them.
   */
  private searcher: Searcher = { deviceId: '', userId: '' };

  constructor(
    private readonly params: SearchScreenParams,
    navigation: ScreenNavigation,
  ) {
    super(newSearchState(), navigation);
    // An empty catalogId falls back as well as a missing one, which ?? would not do.
    this.catalogId = params.catalogId || AppConstant.INDIA_CATALOG;
    this.handOff = new HandOff(navigation, params, this.catalogId);
    this.voice = new VoiceSearch(this.store, this.searchForSpoken);
    this.untilClosed(this.voice.close);
    // Without this, a pause that ends after closing would still send a lookup for a page that is
    // gone.
    this.untilClosed(() => this.forgetTyping());
  }

  protected override get pageName(): string {
    return AppConstant.SEARCH;
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Search_Page;
  }

  protected override onOpen(): void {
    this.followFeature(({ isSearchPageR2Enable }) => isSearchPageR2Enable, this.fetchPopularResult);
    this.followFeature(
      ({ isSearchPageHistoryR2Enable }) => isSearchPageHistoryR2Enable,
      this.fetchSearchHistory,
    );
    if (this.params.fromVoice) {
      const timer = setTimeout(this.voice.handleVoiceSearchPermissions, VOICE_START);
      // Leaving within those 300 ms must not start the voice search afterwards.
      this.untilClosed(() => clearTimeout(timer));
    }
    // Neither call is awaited, so the page is usable at once and the two results may arrive in
    // either order.
    this.identify();
    this.getTrendingGifts();
  }

  private async identify(): Promise<void> {
    // Both ids are read side by side. A device id that cannot be had is replaced by a blank one,
    // so the user id still gets through.
    const [deviceId, userId] = await Promise.all([
      system === 'ios' ? Preferences.getItem(Preferences.IOS_DEVICE_ID) : device.uniqueId().catch(() => ''),
      Preferences.getItem(Preferences.EMAIL),
    ]);
    this.searcher = { deviceId: deviceId ?? '', userId: userId ?? '' };
  }

  private async getTrendingGifts(): Promise<void> {
    this.set({ trendingGifts: await loadTrendingGifts() });
  }

  private fetchPopularResult = async (isOnPlatform: boolean): Promise<void> => {
    const popularSearchList = isOnPlatform ? [] : await loadPopularSearches(this.catalogId);
    // The feature can change while the list loads. If a load begun with false ends after the
    // switch to true, the values differ and the late list is dropped, so it cannot overwrite the
    // empty one.
    if (isOnPlatform === FeatureControl.isSearchPageR2Enable) this.set({ popularSearchList });
  };

  private fetchSearchHistory = async (isOnPlatform: boolean): Promise<void> => {
    const searchHistoryList = isOnPlatform ? [] : await SearchUtils.getRecentlySearchedText();
    // The same check as for the popular searches: a history read under the former setting is not
    // shown.
    if (isOnPlatform === FeatureControl.isSearchPageHistoryR2Enable) this.set({ searchHistoryList });
  };

  onSetSearchText = (searchText: string): void => {
    // Each change starts the 500 ms anew and also outdates a lookup that is already under way.
    this.forgetTyping();
    this.set({ searchText, isFormVoice: false });
    this.quietPeriod = setTimeout(() => {
      // This has to run before the lookup. It empties quietPeriod, by which searchPressed knows
      // that the text has been reported, and it takes a turn of its own, which would discard the
      // answer if it came after.
      this.forgetTyping();
      this.onSearchText(searchText);
    }, QUIET_PERIOD);
  };

  onClearPressed = (): void => {
    this.forgetTyping();
    this.set({ searchText: '', searchedList: [], isFormVoice: false });
  };

  /** What is still to be looked up, or to arrive, belongs to a text that nobody waits for any more. */
  private forgetTyping(): void {
    clearTimeout(this.quietPeriod);
    this.quietPeriod = undefined;
    this.takeTurn();
  }

  /** The suggestions for the last text stay until those for this one are there. */
  private async onSearchText(text: string): Promise<void> {
    tellFacebook(text);
    const isLatest = this.takeTurn();
    const searchedList = await findSuggestions(text, this.catalogId, this.searcher);
    // Besides newer typing, clearing, a choice or closing the page also outdates the turn, so a
    // late answer changes neither the list nor the analytics.
    if (!isLatest()) return;
    this.set({ searchedList });
    if (searchedList.length) {
      const { fromScreen } = this.params;
      CDPAnalyticsTracker.cdp_searchlist(fromScreen, '', '', text, getSearchList(searchedList));
    }
  }

  /** The search key. */
  searchPressed = (): void => {
    // Only the search itself is trimmed; the state keeps the text as typed. Blanks alone end here,
    // before anything is reported or saved.
    const text = this.state.searchText.trim();
    if (!text) return;
    // The pause after which it would be told does not come.
    if (this.quietPeriod) tellFacebook(this.state.searchText);
    this.report({});
    SearchUtils.saveSearchedText(text, false);
    // This clears quietPeriod, so the check for a pending report has to stay above it.
    this.navigateAccordingly({ searchType: QUERY, searchString: text, categoryName: text });
    this.set({ searchedList: [], isFormVoice: false });
  };

  /**
   * An arrow function, because VoiceSearch receives it in the constructor and calls it later on
   * its own.
   */
  private searchForSpoken = (text: string): void => {
    this.report({ is_voice_used: true });
    SearchUtils.saveSearchedText(text, true);
    this.navigateAccordingly({ searchType: QUERY, searchString: text });
  };

  onClickItem = (suggestion: SearchSuggestion, index: number): void => {
    this.report({ is_popular_search: true, is_voice_used: this.state.isFormVoice });
    const words = wordsOf(suggestion);
    const { address, categoryId } = targetOf(suggestion);
    if (FeatureControl.isSearchPageR2Enable) this.reportSuggestion(suggestion, index, address);
    // A suggestion with a category opens it: "/cakes/rose?src=s" leads to "cakes/rose". On the
    // platform, one without a category becomes a search for its words, such as "Red Roses".
    this.navigateAccordingly({
      // The classic back end proposes categories only.
      ...(categoryId || !FeatureControl.isSearchPageR2Enable
        ? { searchType: SUGGESTION, categoryId }
        : { searchType: QUERY, searchString: words }),
      categoryName: suggestion.categoryName,
      suggestion: words,
      index,
    });
    // Comes last, since the reports and the hand-off take the typed text from the state. It
    // matters when the page stays open because the gifts are shown in the browser.
    this.onClearPressed();
  };

  /**
   * Differs from a popular search only by this report; for the hand-off both are of the type
   * POPULAR.
   */
  onPressTrending = (gifts: SearchCategoryItem, index: number): void => {
    this.report({ is_manual_boost: true, is_voice_used: this.state.isFormVoice });
    this.onPressPopular(gifts, index);
  };

  /**
   * The index counts from 0 here, and the hand-off adds 1 when it reports it.
   */
  onPressPopular = ({ category: categoryId, label: categoryName }: SearchCategoryItem, index: number): void =>
    this.navigateAccordingly({ searchType: POPULAR, categoryId, categoryName, index });

  onPressHistory = ({ text }: SearchHistoryEntry, index: number): void => {
    this.report({ is_recent_search: true, is_voice_used: this.state.isFormVoice });
    this.navigateAccordingly({ searchType: QUERY, searchString: text, index });
  };

  /**
   * The list shown is the one that removeSearchString returns, so the page follows the stored
   * history and not its own copy.
   */
  removeSearchStrPressed = async (entry: SearchHistoryEntry): Promise<void> =>
    this.set({ searchHistoryList: await SearchUtils.removeSearchString(entry) });

  private navigateAccordingly(search: Omit<Search, 'typedText' | 'deviceId'>): void {
    // Otherwise suggestions could still arrive after the choice and fill the list again on a page
    // that stays open.
    this.forgetTyping();
    const { deviceId } = this.searcher;
    this.handOff.navigateAccordingly({ ...search, deviceId, typedText: this.state.searchText });
  }

  /**
   * The later spread wins: all four marks start as false and kind overrides its own. With
   * is_voice_used alone the other three stay false, and an empty kind reports a plain search.
   */
  private report(kind: Partial<Record<keyof typeof PLAIN_SEARCH, boolean>>): void {
    CleverTapTracker.home.searched({ search: this.state.searchText, ...PLAIN_SEARCH, ...kind });
  }

  private reportSuggestion(suggestion: SearchSuggestion, clickedIndex: number, targetUrl: string): void {
    const { fromScreen } = this.params;
    // A type other than "RS" or "PR", or none at all, is reported as "Category".
    const details = {
      page: fromScreen,
      clicked: CLICKED.get(suggestion.suggestionResponseType ?? '') ?? 'Category',
      suggestion: wordsOf(suggestion),
      keyword: this.state.searchText,
      deviceid: this.searcher.deviceId,
      clickedIndex,
      targetUrl,
    };
    AnalyticsTracker.searchSuggestionClicked(fromScreen, details);
  }
}
