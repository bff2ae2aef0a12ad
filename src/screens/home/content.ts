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

interface ArrivedContent {
  widgets: HomeWidget[];
  giftFinder: Promise<unknown>;
}

/** What came last in this run. The page begins anew with each place that is chosen, and has it on show from the first. */
let last: ArrivedContent & { text?: unknown } = { widgets: [], giftFinder: Promise.resolve() };

/** The widgets of an answer; those of the last one, where nothing has changed. */
export const readContent = async ({ widgets, giftFinder }: HomeContent): Promise<HomeWidget[]> => {
  const text = await widgets;
  if (text === last.text) return last.widgets;
  const read = readWidgets(text);
  if (read.length) last = { text, widgets: read, giftFinder };
  return read;
};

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
let arrived: ArrivedContent | undefined;

/** Asks for the page while the app still starts, once it is known which server has it. Ends when it has come. */
export const askForHomeAhead = async (isPlatformKnown: Promise<void>): Promise<void> => {
  const request = isPlatformKnown.then(ask);
  asked = request;
  const content = await request;
  const widgets = await readContent(content);
  if (asked !== request) return;
  arrived = { widgets, giftFinder: content.giftFinder };
  // They load while the page is drawn.
  const [first] = widgets;
  loadAhead(first?.list?.flatMap(({ banner_image_url }) => banner_image_url || []) ?? []);
};

/** For a page that is drawn when there is content already. What was asked for ahead serves once; the rest may be old. */
export const takeArrivedContent = (): ArrivedContent & { isFresh: boolean } => {
  const content = { ...(arrived ?? last), isFresh: Boolean(arrived?.widgets.length) };
  if (arrived) asked = undefined;
  arrived = undefined;
  return content;
};

/** What was asked for ahead serves once: whoever comes again wants another answer. */
export const takeHomeContent = async (): Promise<HomeContent> => {
  const content = asked ?? ask();
  asked = undefined;
  return content;
};
