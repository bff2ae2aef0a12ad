import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { readJson } from '@/base/json';
import { drawHomeBeneathSplash, navigationRef } from '@/base/navigation';
import { pause } from '@/base/pause';
import { asList, asRecord, asRecords, asText } from '@/base/records';
import { type CountryEntry, runValues } from '@/base/runValues';
import { sharedLoad } from '@/base/sharedLoad';
import { waitAtMost } from '@/base/waitAtMost';
import { AppConstant } from '@/config/constants';
import { findPlatform } from '@/network/platformHost';
import { Api } from '@/network/transport';
import { fetchWithin } from '@/platform/fetchWithin';
import { isConnected } from '@/platform/reachability';
import { appUpdates } from '@/screens/home/appUpdates';
import { askForHomeAhead } from '@/screens/home/content';
import { AppUpdateUtils } from '@/utils/appUpdate';
import { hasKeptPages } from '../openPages';

const { CLEVERTAP, SPLASH } = AppConstant;

const fetchJson = (address: string): Promise<unknown> =>
  fetchWithin(Api.timeout, address, {}, async (response) => readJson(await response.text()));

const loadCity = async (): Promise<void> => {
  runValues.browsingCity = asText(asRecord(await fetchJson(AppConstant.geoApi)).city);
};

/** The links of gifts and lists begin with the catalogue of a country. */
const loadCountries = sharedLoad('countries_list', async () => {
  const list = asList(await fetchJson(AppConstant.CountryListURL));
  if (!list.length) return;
  const countries = asRecords(list).filter(({ catelogID }) => catelogID) as CountryEntry[];
  runValues.countryList = countries;
  runValues.countryCatalogIdArray = countries.map(({ catelogID }) => catelogID);
});

/** Milliseconds that a server in trouble is left alone. */
const REST = 3000;

let stopAskingAgain = (): void => undefined;

/** Milliseconds for which the home page waits for its content, to be drawn once and whole. */
const CONTENT_WAIT = 500;
let homeContent = Promise.resolve();

export const SplashUtils = {
  /** Every event names the city, so the first one waits for it. */
  async fetchLocationData(): Promise<void> {
    await waitAtMost('fetchLocationData', loadCity());
    CleverTapTracker.common.pageViewed(CLEVERTAP.SplashScreen_Page_Viewed, {
      page_name: SPLASH,
      page_type: SPLASH,
    });
  },

  /** Waits for what the first screen has to know, and a link a little more. What has come once in this run will do. */
  async getR2Info(link?: string): Promise<void> {
    const loads: Promise<void>[] = [];
    if (!runValues.host) loads.push(findPlatform());
    if (link && !runValues.countryCatalogIdArray.length) loads.push(loadCountries());
    await Promise.all(loads);
  },

  /** The home page lies beneath every first screen. Which server has it stands in the platform's document. */
  async askForHome(): Promise<void> {
    if (await isConnected()) homeContent = askForHomeAhead(SplashUtils.getR2Info());
  },

  /** Draws the home page beneath the splash, unless a reload is going to open other pages. */
  async drawHome(): Promise<void> {
    if (hasKeptPages() || !(await isConnected())) return;
    await Promise.race([homeContent, pause(CONTENT_WAIT)]);
    drawHomeBeneathSplash();
  },

  /**
   * Loads the remote switches. What fails is asked for again when the shopper goes on to another page, until it has
   * come; open screens then follow.
   */
  loadSwitches(): void {
    let hasFeatures = false;
    let mayAskAgain = false;
    const noteFeatures = () => {
      hasFeatures = true;
    };
    const load = async (): Promise<void> => {
      mayAskAgain = false;
      // Nobody has asked for these, or wants an alert about them when there is no network.
      if (await isConnected())
        await Promise.all([
          hasFeatures || AppUpdateUtils.getFeatureControlData(noteFeatures),
          AppUpdateUtils.getSameDayLinkInfo(),
          SplashUtils.getR2Info(),
        ]);
      setTimeout(() => {
        mayAskAgain = true;
      }, REST);
    };
    load();
    // Android can open the app anew in the same run.
    stopAskingAgain();
    stopAskingAgain = navigationRef.addListener('state', () => {
      if (hasFeatures && runValues.host) stopAskingAgain();
      // The rules on updates have come with them, too late for the home page to ask.
      else if (mayAskAgain) load().then(() => (hasFeatures ? appUpdates.check() : undefined));
    });
  },
};
