import { isSuccess } from '@/base/serverResponse';
import { FeatureControl } from '@/config/featureControl';
import { fetchHomeData, fetchHomePageData, getJsonFromContentId } from '@/network/operations/content';
import { loadAhead } from '@/platform/image';
import { type HomeWidget, readWidgets } from './homeWidget';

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
/** What was asked for ahead, if it came before anybody waited for it. */
let arrived: { widgets: HomeWidget[]; giftFinder: Promise<unknown> } | undefined;

/** Asks for the page while the app still starts, once it is known which server has it. Ends when it has come. */
export const askForHomeAhead = async (isPlatformKnown: Promise<void>): Promise<void> => {
  const request = isPlatformKnown.then(ask);
  asked = request;
  const { widgets, giftFinder } = await request;
  const text = await widgets;
  if (asked !== request) return;
  arrived = { widgets: readWidgets(text), giftFinder };
  // They load while the page is drawn.
  const [first] = arrived.widgets;
  loadAhead(first?.list?.flatMap(({ banner_image_url }) => banner_image_url || []) ?? []);
};

/** For a page that is drawn when its content is there already; it serves once. */
export const takeArrivedContent = (): typeof arrived => {
  const content = arrived;
  if (content) asked = undefined;
  arrived = undefined;
  return content;
};

/** What was asked for ahead serves once: whoever comes again wants another answer. */
export const takeHomeContent = async (): Promise<HomeContent> => {
  const content = asked ?? ask();
  asked = undefined;
  return content;
};
