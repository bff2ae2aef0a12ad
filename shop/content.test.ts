/*
 * Checks the shop's content over HTTP against a running server: each document can be read, links
 * lead to something, and a changed switch lasts until a reset. One shop is started for all the
 * tests, so whatever a test changes in it stays for the next ones. The links are gathered from the
 * replies, but whether they open is decided by opens from the catalogue, pages and shelves
 * directly, without fetching them.
 */
import { gifts } from './catalogue';
import { countries } from './content/countries';
import { contentDocuments } from './content/documents';
import { findPage } from './content/pages';
import { type Shop, startShop } from './server';
import { findShelf } from './shelves';

let shop: Shop;
beforeAll(async () => {
  shop = await startShop();
});
afterAll(() => shop.close());

const readDocument = async (id: string): Promise<unknown> => {
  const url = `${shop.origin}/api/v1.3/getJsonFromContentId?ctId=${encodeURIComponent(id)}`;
  const { data } = (await (await fetch(url)).json()) as { data: string };
  // The reply carries each document as text: HTML begins with "<" and is returned as it stands,
  // the rest is JSON.
  return data.startsWith('<') ? data : JSON.parse(data);
};

const readPlatform = async (path: string): Promise<Record<string, string>> =>
  (await (await fetch(`${shop.origin}/platform/lantern/v1${path}`)).json()) as Record<string, string>;

test.each(Object.keys(contentDocuments))('the document %s can be decoded', async (id) => {
  // Works for HTML too, since Object.keys of a string gives an index for each character.
  expect(Object.keys((await readDocument(id)) as object).length).toBeGreaterThan(0);
});

/** Whether a path of the web site, without its first "/", opens a gift, a page or a list with something in it. */
const opens = (path: string): boolean => {
  // A gift's path is decided here alone, so an unknown slug fails and is not tried as a page or a
  // list.
  if (path.startsWith('gift/')) return gifts.some(({ slug }) => path === `gift/${slug}`);
  // A country's category counts as open even if its shelf is empty, as for those that are opening
  // soon.
  if (findPage(path) || countries.some(({ category }) => category === path)) return true;
  return findShelf(path).gifts.length > 0;
};

test('every link of the home page, the menus and the banners opens something', async () => {
  const texts = await Promise.all([
    readDocument('app_home_india'),
    readDocument('TRENDING_GIFTS_SEARCH'),
    readDocument('cs-listing/cakes_0'),
    readPlatform('/menus-alt/default-menu-hm'),
    readPlatform('/menus-alt/uk/gifts-lp-hm'),
    ...['gifts', 'birthday', 'cakes'].map((category) => readPlatform(`/category/${category}-lp`)),
  ]);
  // Some documents hold JSON as text, whose quotes come out escaped; without the backslashes one
  // set of patterns fits every depth.
  const text = JSON.stringify(texts).replaceAll('\\', '');
  // Each pattern captures the path without its first slash and query: "/combos?promo=x" gives
  // "combos". The one for productCategoryId takes only entries without children, and may not run
  // past the next productCategoryId, so that an id is not paired with another entry's empty list.
  const links = [
    ...text.matchAll(/"category_link":"http:\/\/[^/]+\/([^"?]+)/g),
    ...text.matchAll(/"redirectionLink":"http:\/\/[^/]+\/([^"?]+)/g),
    ...text.matchAll(/"(?:category|categoryId)":"\/?([^"]+)"/g),
    ...text.matchAll(/"productCategoryId":"([^"]+)"(?:(?!productCategoryId).)*?"childCategoryLists":\[\]/g),
    ...text.matchAll(/href="\/([^"?]+)/g),
  ].map((match) => match[1] ?? '');
  // Guards the next check, which would pass with no links at all if the patterns stopped matching.
  expect(links.length).toBeGreaterThan(80);
  // Comparing with an empty list makes a failure name the dead paths.
  expect([...new Set(links)].filter((path) => !opens(path))).toEqual([]);
});

test('a changed switch opens the other road until the shop is reset', async () => {
  const homeSwitch = async () => {
    const { app } = (await readDocument('R2_API_CONFIG')) as { app: Record<string, unknown> };
    return { home: app.homePage, info: app.infoPage };
  };
  const post = (path: string, body: unknown) =>
    fetch(`${shop.origin}/shop/${path}`, { method: 'POST', body: JSON.stringify(body) });
  // Only homePage is sent: changes are merged field by field, so infoPage must keep its value.
  await post('documents', { R2_API_CONFIG: { app: { homePage: { page: true } } } });
  expect(await homeSwitch()).toEqual({ home: { page: true }, info: { page: true } });
  // Also leaves the shared shop as it was for other tests.
  await post('reset', {});
  expect(await homeSwitch()).toEqual({ home: { page: false }, info: { page: true } });
});
