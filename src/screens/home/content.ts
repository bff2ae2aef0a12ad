import { isSuccess } from '@/base/serverResponse';
import { FeatureControl } from '@/config/featureControl';
import { fetchHomeData, fetchHomePageData, getJsonFromContentId } from '@/network/operations/content';

/** What the home page is made of; each part as a text, or nothing when it did not arrive. */
interface HomeContent {
  widgets: Promise<unknown>;
  giftFinder: Promise<unknown>;
}

const fromPlatform = (): HomeContent => {
  const page = fetchHomePageData();
  return {
    widgets: page.then(({ mainContent }) => mainContent),
    giftFinder: page.then(({ quickSearchContent }) => quickSearchContent),
  };
};

const fromDocuments = (): HomeContent => ({
  widgets: fetchHomeData().then(({ data }) => data),
  giftFinder: getJsonFromContentId({ ctId: 'app_quick_search' }).then(
    (reply) => isSuccess(reply) && reply.data,
  ),
});

const ask = (): HomeContent => (FeatureControl.isHomePageR2Enable ? fromPlatform() : fromDocuments());

let asked: Promise<HomeContent> | undefined;

/** Asks for the page while the app still starts, once it is known which server has it. */
export const askForHomeAhead = (isPlatformKnown: Promise<void>): void => {
  asked = isPlatformKnown.then(ask);
};

/** What was asked for ahead serves once: whoever comes again wants another answer. */
export const takeHomeContent = async (): Promise<HomeContent> => {
  const content = asked ?? ask();
  asked = undefined;
  return content;
};
