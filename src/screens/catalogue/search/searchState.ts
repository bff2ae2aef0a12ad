/** What the shop proposes for the typed text. The classic back end fills `label` and `category` only. */
export interface SearchSuggestion {
  label?: string;
  keyword?: string;
  categoryName?: string;
  /** An address, or a path of the mobile site. */
  targetUrl?: string;
  /** "RS": searched before; "PR": searched by many; anything else: a category. */
  suggestionResponseType?: string;
  category?: string;
}

/** A category that the shop recommends to whoever searches. */
export interface SearchCategoryItem {
  label: string;
  category: string;
}

export interface SearchHistoryEntry {
  text: string;
  isFromVoice: boolean;
}

export interface SearchState {
  searchText: string;
  searchedList: SearchSuggestion[];
  trendingGifts: SearchCategoryItem[];
  searchHistoryList: SearchHistoryEntry[];
  /** Of the classic back end. */
  popularSearchList: SearchCategoryItem[];

  /** The text was spoken. */
  isFormVoice: boolean;
  /** The voice sheet is open. */
  isVoicePressed: boolean;
  /** What it has understood. */
  results: string;
  /** "error": it has understood nothing. */
  error: '' | 'error';
}

export const newSearchState = (): SearchState => ({
  searchText: '',
  searchedList: [],
  trendingGifts: [],
  searchHistoryList: [],
  popularSearchList: [],
  isFormVoice: false,
  isVoicePressed: false,
  results: '',
  error: '',
});
