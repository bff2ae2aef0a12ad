/*
 * Answers requests for the shop's content: home page, banners, information pages, and lists such
 * as countries, cities and occasions. Two tables hold the operations under short paths, and under
 * puts the service's name and version before each path. It also wraps each operation, so that a
 * reply passes through withChanges with whatever the visitors' state holds for the requested path.
 */
import { pincodeList } from '../content/areas';
import { categoryBanners } from '../content/banners';
import { withChanges } from '../content/changes';
import { countries, countryEntries } from '../content/countries';
import { badges } from '../content/documents';
import { giftFinder } from '../content/giftFinder';
import { homeLayout } from '../content/home';
import { occasions, relations } from '../content/occasions';
import { findPage, pageContent, pageStyle } from '../content/pages';
import { storeCreditTerms } from '../content/payment';
import { locationSheet } from '../content/switches';
import type { PlatformOperation, PlatformOperations } from '../operation';

/**
 * A path that ends on a slash gives an empty text, which matches the last segment literally.
 */
const lastWord = (path: string): string => path.split('/').at(-1) ?? '';

/** An information page; one that does not exist has no main content. */
const infoPage: PlatformOperation = ({ path }) => {
  const page = findPage(path);
  return page ? { staticContent: pageStyle, mainContent: pageContent(page) } : {};
};

/**
 * Home sends its parts as JSON text within the reply, so the receiver has to parse them a second
 * time. A category's name is what follows "/category/" without a final "-lp": "/category/cakes-lp"
 * asks for the banners of "cakes".
 */
const lantern: PlatformOperations = {
  '/home': ({ origin }) => ({
    quickSearchContent: JSON.stringify(giftFinder(origin)),
    mainContent: JSON.stringify(homeLayout(origin)),
  }),
  '/category/*': ({ origin, path }) =>
    categoryBanners(origin, path.split('/category/')[1]?.replace(/-lp$/, '') ?? ''),

  '/info/*': infoPage,
  '/appinfo/*': infoPage,
  '/services/*': infoPage,
  '/offers/*': infoPage,
  '/campaigns/*': infoPage,
  '/article/*': infoPage,

  '/global/static/country/mobile/countrieslist': ({ origin }) => countryEntries(origin),
  '/global/static/pincode/*': ({ path }) => pincodeList(lastWord(path)),
  '/global/static/product_attr_tag': badges,
  '/global/static/app/splashconfig': () => ({}),
  '/global/static/app/location-lock-config/location-lock-config-platform-data': locationSheet,

  '/global/static/web/occasionlist': () => occasions.map(({ value, label }) => ({ value, label })),
  '/global/static/web/relationlist': () => relations,
  '/global/static/web/thankyoupageoccasionpopup': () => ({
    text1: 'Never miss this day again',
    text2: 'We remind you a week before',
    text3: 'Get a coupon for your next gift',
    delay: 5000,
    prefilledOccasion: 'Birthday',
    prefilledRelation: 'Friend',
  }),
  '/global/static/web/usable_balance_tnc': storeCreditTerms,
};

const harbor: PlatformOperations = {
  '/cities/country/*': ({ path }) => {
    // A country that is not in the list gives an empty data list and no error.
    const country = countries.find(({ id }) => id === lastWord(path));
    return {
      data: (country?.cities ?? []).map(({ id, name }) => ({
        cityId: id,
        cityName: name,
        countryId: country?.id,
      })),
    };
  },
};

const under = (service: string, operations: PlatformOperations): PlatformOperations =>
  Object.fromEntries(
    Object.entries(operations).map(([path, operation]) => [
      `/${service}/v1${path}`,
      (request) => withChanges(operation(request), request.visitors.documentChanges[request.path]),
    ]),
  );

export const documents: PlatformOperations = { ...under('lantern', lantern), ...under('harbor', harbor) };
