/*
 * Hands lists in HTML and ready slides to `parsePLPBanner` and checks the banners and the number
 * of columns that come back. The second argument says which of the two is given: true for slides,
 * false for HTML. `pill` and `picture` write list items in two styles of markup, so that the
 * reading is not tied to one of them.
 */
import { journal } from '@/platform/journal';
import { bannerHtml, categoryBanners } from '../../shop/content/banners';
import { parsePLPBanner } from './listingBanners';

const pill = (name: string) => `<li><a href="/${name}?promo=x"><span>${name}</span></a></li>`;
/**
 * Single quotes, a line break, a self-closed tag and "&amp;" are all here on purpose of variety;
 * the expected image address has a plain "&".
 */
const picture = (name: string) =>
  `<li class='tile'>\n<a class="t" href='${name}'><img alt="" width="9" src="/${name}.png?w=1&amp;h=2"/></a></li>`;

test("the shop's pills become a grid of three columns in its colours", () => {
  const { arrayOfBanners, noOfColumns } = parsePLPBanner(bannerHtml('cakes'), false);
  expect(noOfColumns).toBe(3);
  expect(arrayOfBanners).toHaveLength(6);
  expect(arrayOfBanners[0]).toEqual({
    type: 'capsules',
    categoryId: 'birthday-cakes',
    categoryName: 'Birthday',
    backGroundDetail: { backGroundColor: '#F2F3E8', textColor: '#4C4D27' },
  });
});

test('pictures keep their own addresses', () => {
  const banner = (name: string) => ({
    type: 'banners',
    categoryId: name,
    categoryName: '',
    backGroundDetail: { imageUrl: `/${name}.png?w=1&h=2` },
  });
  expect(parsePLPBanner(`<ul>${picture('cakes')}${picture('uk/roses')}</ul>`, false)).toEqual({
    arrayOfBanners: [banner('cakes'), banner('uk/roses')],
    noOfColumns: 2,
  });
});

// Inner tags vanish and known entities are decoded, but "&unknown;" stays as written.
test('names are read as people write them', () => {
  const html = '<li><span class="pill"><b>Mother&#39;s Day</b> &amp; more &unknown;</span></li>';
  expect(parsePLPBanner(html, false).arrayOfBanners).toMatchObject([
    { categoryName: "Mother's Day & more &unknown;" },
  ]);
});

// Three pills stand in three columns, as do the shop's six above. Six items with a picture among
// them get two, and so does an empty list, although 0 can be divided by three as well.
test.each([
  ['three pills', pill('a').repeat(3), 3, 3],
  ['four pills', pill('a').repeat(4), 4, 2],
  ['pills with a picture', pill('a').repeat(5) + picture('b'), 6, 2],
  ['no list', '<p>Closed for Holi</p>', 0, 2],
  ['nothing', '', 0, 2],
])('%s', (_, html, count, columns) => {
  const { arrayOfBanners, noOfColumns } = parsePLPBanner(html, false);
  expect([arrayOfBanners.length, noOfColumns]).toEqual([count, columns]);
});

test('slides become one carousel', () => {
  // `JSON.parse` throws on "", so a shop without slides fails here at once.
  const slides = JSON.parse(categoryBanners('https://shop.test', 'gifts').PLPBanner ?? '');
  expect(slides).toHaveLength(3);
  expect(parsePLPBanner(slides, true)).toEqual({ arrayOfBanners: [{ type: 'caurosel', list: slides }] });
});

test('what is no text gives no banners', () => {
  // The first entry of the log is read below, so nothing older may be left in it.
  journal.clear();
  expect(parsePLPBanner({ html: '' }, false)).toEqual({ arrayOfBanners: [] });
  expect(journal.of('firebase', 'log')[0]?.details[0]).toBe('parseHelper');
});

// A search for the end of an element that has none would go through all that follows, once for each element.
test('an element that is never closed ends where the next one begins', () => {
  // The third item is empty, because `pill` brings its own "<li>"; it still counts as a banner
  // without a name. "Roses" comes from the picture's `alt`, as that item has no text.
  const html = `<ul><li><a href="/cakes"><span>Cakes<li><a href="/roses"><img alt="Roses"><li>${pill('pens')}`;
  expect(parsePLPBanner(html, false).arrayOfBanners).toMatchObject([
    { categoryId: 'cakes', categoryName: 'Cakes' },
    { categoryId: 'roses', categoryName: 'Roses' },
    { categoryId: '', categoryName: '' },
    { categoryId: 'pens', categoryName: 'pens' },
  ]);
});
