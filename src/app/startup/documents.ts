import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { parseJson } from '@/base/json';
import { asList, asRecord, asRecords, asText } from '@/base/records';
import { type CountryEntry, runValues } from '@/base/runValues';
import { isSuccess } from '@/base/serverResponse';
import { settled } from '@/base/settled';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { getJsonFromContentId } from '@/network/operations/content';

const { CLEVERTAP, SPLASH } = AppConstant;

const readJson = async (address: string): Promise<unknown> =>
  (await fetch(address, { credentials: 'omit' })).json();

const loadCity = async (): Promise<void> => {
  runValues.browsingCity = asText(asRecord(await readJson(AppConstant.geoApi)).city);
};

/** Which screens the content platform serves, and where it is. */
const loadPlatform = async (): Promise<void> => {
  const reply = await getJsonFromContentId({ ctId: 'R2_API_CONFIG' });
  if (!isSuccess(reply) || !reply.data) return;
  const { app, discoveryConfig } = asRecord(parseJson(reply.data, 'R2_API_CONFIG'));
  if (!app) return;
  FeatureControl.setR2Configuration(app);
  runValues.host = asText(asRecord(discoveryConfig).host) || runValues.host;
};

/** The links of gifts and lists begin with the catalogue of a country. */
const loadCountries = async (): Promise<void> => {
  const list = asList(await readJson(AppConstant.CountryListURL));
  if (!list.length) return;
  const countries = asRecords(list).filter(({ catelogID }) => catelogID) as CountryEntry[];
  runValues.countryList = countries;
  runValues.countryCatalogIdArray = countries.map(({ catelogID }) => catelogID);
};

/** Who asks while the document is on its way waits for the same one. */
const shared = (tag: string, load: () => Promise<void>) => {
  let loading: Promise<void> | undefined;
  return (): Promise<void> => {
    loading ??= settled(tag, load()).finally(() => {
      loading = undefined;
    });
    return loading;
  };
};

const platform = shared('R2_API_CONFIG', loadPlatform);
const countries = shared('countries_list', loadCountries);

export const SplashUtils = {
  /** Every event names the city, so the first one waits for it. */
  async fetchLocationData(): Promise<void> {
    await settled('fetchLocationData', loadCity());
    CleverTapTracker.common.pageViewed(CLEVERTAP.SplashScreen_Page_Viewed, {
      page_name: SPLASH,
      page_type: SPLASH,
    });
  },

  /** Waits for what the first screen has to know, and a link a little more. What has come once in this run will do. */
  async getR2Info(link?: string): Promise<void> {
    const loads: Promise<void>[] = [];
    if (!runValues.host) loads.push(platform());
    if (link && !runValues.countryCatalogIdArray.length) loads.push(countries());
    await Promise.all(loads);
  },
};
