import type { StoreApi } from 'zustand/vanilla';
import type { CountryChoice, LocationDetails } from '@/base/location';
import type { HomePageTimer } from '@/store/homePageTimer';
import type { GiftFinderOption, HomeWidget } from './homeWidget';

export type FinderTab = 'occasion' | 'giftType';

export interface GiftFinderState {
  openTab?: FinderTab;
  /** What each tab offers; a choice on one narrows the other. */
  occasions: GiftFinderOption[];
  giftTypes: GiftFinderOption[];
  occasion?: GiftFinderOption;
  giftType?: GiftFinderOption;
  /** The occasion was chosen before the kind; not known before the first choice. */
  isOccasionFirst?: boolean;
  /** The shopper asked for gifts without a choice. */
  isChoiceMissing: boolean;
}

/** Where gifts of the page's catalogue go. */
export interface HomeLocation {
  isAbroad: boolean;
  /** The saved place; its fields are empty while none is chosen. */
  place: LocationDetails;
  /** The saved place, or what the country list says of the country; empty when neither is known. */
  country: CountryChoice;
}

export interface HomeState {
  /** "india", or the country abroad whose page this is. */
  catalogId: string;
  /** The page from top to bottom; empty until its layout has arrived. */
  widgets: HomeWidget[];
  /** The layout did not arrive; it is asked for again by itself, and when the shopper wants it. */
  hasLayoutFailed: boolean;
  /** A country's own page as HTML, which stands in the place of the widgets. */
  countryPage: string;
  /** Positions of the widgets that came near while the shopper scrolled; only then are their gifts loaded. */
  nearWidgets: readonly number[];
  giftFinder: GiftFinderState;
  /** The time left to order for the next delivery: empty when none is shown, missing until the server has answered. */
  countdown?: HomePageTimer;
  location: HomeLocation;
  /** Words that the search bar types; none when the shop has switched them off. */
  searchWords: string[];
  /** How many times the page came to the front. */
  visits: number;
  /** The page is behind another one. */
  isLeft: boolean;
  /** The page is scrolled so far that the search bar is gone; the header searches instead. */
  isSearchBarGone: boolean;
  isEndNear: boolean;
  isLocationPromptShown: boolean;
}

export type HomeStore = StoreApi<HomeState>;

export const newHomeState = (catalogId: string, location: HomeLocation): HomeState => ({
  catalogId,
  widgets: [],
  hasLayoutFailed: false,
  countryPage: '',
  nearWidgets: [],
  giftFinder: { occasions: [], giftTypes: [], isChoiceMissing: false },
  location,
  searchWords: [],
  visits: 0,
  isLeft: false,
  isSearchBarGone: false,
  isEndNear: false,
  isLocationPromptShown: false,
});
