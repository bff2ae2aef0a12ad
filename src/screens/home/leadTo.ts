import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { openCall, openScreen } from '@/base/navigation';
import type { GiftListScreenParams } from '@/base/routes/listsAndDates';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import store from '@/store/store';
import { type DeepLinkTarget, parseDeepLink } from '@/utils/deepLinks';
import { findScreen, findWebPage, followLink } from '@/utils/linkScreens';
import { shouldRedirectToSingapore } from '@/utils/queries';
import { sameDayListParams } from '@/utils/sameDayList';
import { handleBrowserForIos } from '@/utils/systemCalls';
import { LatestTap } from '../latestTap';
import type { HomeStore } from './homeState';
import type { HomeWidgetItem } from './homeWidget';

const { HOME, CDP_HOME, INR, INDIA_CATALOG, SAME_DAY_DELIVERY } = AppConstant;

/** What a tap on a banner, an icon or a whole widget needs of it. */
type Lead = Pick<
  HomeWidgetItem,
  'category_id' | 'category_link' | 'category_Name' | 'categoryId' | 'targetScreen'
>;

/** A gift tile that was tapped. */
export interface TappedGift {
  productId: string;
  /** The gift's page on the site. */
  url?: string;
  /** The widget's number or tab, for analytics. */
  group?: string | number;
  /** Counted from 1. */
  position?: number;
  /** Kind of widget in the link names of analytics; without it the tap is not reported as a link. */
  tag?: 'sgp' | 'tfyo_occ';
}

const ON_HOME = { page_name: CDP_HOME, page_type: CDP_HOME };

const reportHeader = (menu_name: string): void =>
  CleverTapTracker.home.headerClicked({ ...ON_HOME, menu_name });

const reportLink = ({ categoryId, targetScreen }: Lead = {}): void =>
  FirebaseAnalyticsTracker.updateEvent(
    FirebaseConstant.Event_Select_Content,
    categoryId,
    categoryId,
    targetScreen,
  );

export const openGiftList = (params: GiftListScreenParams): void => {
  if (shouldRedirectToSingapore(params.productCategoryId))
    handleBrowserForIos(FeatureControl.singaporeWebURL);
  else openScreen('GiftListScreen', params);
};

/** Where taps on the home page lead. */
export class LeadTo {
  readonly latestTap = new LatestTap();

  constructor(private readonly home: HomeStore) {}

  /** Follows the entry's link when that leads to a list or a page; without a link it opens the entry's category. */
  banner = (entry: Lead, campaign = '', linkName = ''): Promise<void> =>
    this.latestTap.follow((isLatest) => this.followBanner(isLatest, entry, campaign, linkName));

  private async followBanner(
    isLatest: () => boolean,
    entry: Lead,
    campaign: string,
    linkName: string,
  ): Promise<void> {
    AdobeAnalyticsTracker.onSelectCategory(linkName, campaign);
    const { category_id, category_link, category_Name: title } = entry;
    if (!category_link) return openGiftList({ productCategoryId: category_id, title });

    const target = await parseDeepLink(category_link);
    reportLink(entry);
    // Some links have to load what they lead to; by then the shopper may have gone elsewhere.
    if (!isLatest() || this.home.getState().isLeft) return;
    const page = { fromScreen: HOME };
    const screen = findScreen(category_link, target, {
      GiftListScreen: { ...page, title },
      WebViewScreen: page,
    });
    const isList = screen?.[0] === 'GiftListScreen';
    if (!isList && screen?.[0] !== 'WebViewScreen') return;
    const webPage = findWebPage(screen);
    if (webPage) handleBrowserForIos(webPage);
    // The list of the keepsake plan waits for the shopper who comes back.
    if (!webPage || (isList && webPage === AppConstant.KEEPSAKE_PLAN_URL)) openCall(screen);
  }

  /**
   * Follows a link in a country's own page, which can lead almost anywhere. The screens of an account ask for the login
   * themselves.
   */
  pageLink = (category_link: string, target: DeepLinkTarget): void => {
    runValues.widgetClicked = 'microsite';
    reportLink();
    followLink(category_link, target, openCall, {
      GiftListScreen: { fromScreen: HOME },
      WebViewScreen: { fromScreen: HOME },
      Pdp: { fromScreen: HOME, isFrom: HOME, url: target.url || ' ' },
    });
  };

  gift = ({ productId, url, group = '', position = 0, tag }: TappedGift): void => {
    if (tag) {
      const link = `app_hp_${tag}_${group}_pid_`;
      AdobeAnalyticsTracker.onSelectCategory(`${link}${productId}`, `${link}${position}`);
    }
    openScreen('Pdp', { param: { productId, currencyUomId: INR, fromScreen: HOME, url } });
  };

  /** The gifts that still arrive today, wherever they go. */
  sameDayGifts = (): void => openScreen('GiftListScreen', { productCategoryId: SAME_DAY_DELIVERY });

  /** The gifts that still arrive today at the shopper's place in India, which is asked for first when it is missing. */
  sameDayGiftsNearby = (): void => {
    const list = sameDayListParams(store.getState().pdp.locationDetailsList);
    if (list) openScreen('GiftListScreen', list);
    else {
      openScreen('GateMainViewScreen', {
        paramsInfo: {
          pageName: 'sameDay',
          fromR2: true,
          selectedCountry: { countryName: INDIA_CATALOG },
        },
      });
    }
  };

  /** The choice of where gifts go. */
  location = (): void => {
    const { catalogId, location } = this.home.getState();
    const { locationDetails, pinCode } = store.getState().pdp;
    openScreen('GateMainViewScreen', {
      paramsInfo: {
        selectedCity: '',
        selectedCountryLogo: locationDetails?.logo ?? '',
        catalogId,
        pageName: AppConstant.Home,
        fromR2: true,
        selectedCountry: { countryName: 'India', ...location.country },
      },
    });
    CleverTapTracker.location.locationClicked({
      ...ON_HOME,
      // Spelt as the service's reports know it.
      is_location_avialable: Boolean(locationDetails?.pincode),
    });
    const { plpGatePopUpUserAction } = AdobeAnalyticsTracker;
    plpGatePopUpUserAction('home:india', catalogId, String.deliver_to, pinCode, true, false, HOME);
    AnalyticsTracker.gateButtonClicked(HOME);
  };

  cart = (): void => {
    reportHeader('CART');
    openScreen('CartScreen', { fromScreen: HOME, isUrgencyToastClicked: false });
  };

  search = (from: 'header' | 'bar' | 'microphone'): void => {
    if (from === 'header') reportHeader('search');
    openScreen('SearchScreen', {
      fromScreen: HOME,
      fromVoice: from === 'microphone',
      catalogId: this.home.getState().catalogId,
    });
  };
}
