/*
 * Checks the lists, facets, search, product details and uploads of the shop over HTTP. One shop
 * serves all tests here, so a test that changes its clock must set it back. `list` asks the
 * content platform and `classic` the classic back end, while `allPages` follows a list to its end.
 * What a category should hold is worked out from the catalogue with `idsWhere` rather than written
 * down.
 */
import { gifts, known } from './catalogue';
import { drawPicture } from './pictures';
import { type Shop, startShop } from './server';

interface Item {
  productId: string;
  price: { price: number };
  urlIdentifier: string;
}
interface List {
  data: Item[];
  total: number;
  noResultsFound: boolean;
  serviceable: boolean;
  productCategoryId?: string;
  facetDetailList: { facetFieldName: string; facetOptions: { value: string; count: number }[] }[];
}
type Query = [name: string, value: string][];

let shop: Shop;
beforeAll(async () => {
  shop = await startShop();
});
afterAll(() => shop.close());

/**
 * Pairs instead of a record, because a name such as "fq" may occur several times. The sort options
 * below arrive here already encoded and are encoded once more: "price desc" is sent as
 * "price%2520desc".
 */
const encoded = (query: Query): string =>
  query.map((pair) => pair.map(encodeURIComponent).join('=')).join('&');

const list = async (query: Query): Promise<List> =>
  (await fetch(`${shop.origin}/platform/vantor/v1/productList?${encoded(query)}`)).json() as Promise<List>;

const classic = async (operation: string, query: Query) =>
  (await (await fetch(`${shop.origin}/api/v1.3/${operation}?${encoded(query)}`)).json()) as {
    status: number;
    data: Record<string, unknown>;
  };

const inCategory = (category: string, geoId = 'india'): Query => [
  ['categoryUrl', `localhost/${category}-lp`],
  ['geoId', geoId],
];

/**
 * Reads on until a page comes back empty, then checks that the promised total was really
 * delivered. If a page holds 20 gifts, 45 of them take pages 0 to 2, and page 3 ends the loop.
 */
const allPages = async (query: Query): Promise<Item[]> => {
  const found: Item[] = [];
  for (let page = 0; ; page++) {
    const { data, total } = await list([['page', `${page}`], ['size', '20'], ...query]);
    found.push(...data);
    if (data.length === 0) {
      expect(found.length).toBe(total);
      return found;
    }
  }
};

const idsWhere = (holds: (gift: (typeof gifts)[number]) => boolean) =>
  gifts
    .filter(holds)
    .map(({ id }) => id)
    .sort();

test.each([
  ['gifts', inCategory('gifts'), idsWhere(({ catalogId }) => catalogId === 'india')],
  [
    'cakes',
    inCategory('cakes'),
    idsWhere(({ catalogId, type }) => catalogId === 'india' && type === 'cakes'),
  ],
  [
    'an occasion, by price',
    [...inCategory('love'), ['sortOption', encodeURIComponent('price desc')]] as Query,
    idsWhere(({ catalogId, categories }) => catalogId === 'india' && categories.includes('love')),
  ],
  ['a country', inCategory('uk/gifts', 'uk'), idsWhere(({ catalogId }) => catalogId === 'uk')],
])('the pages of %s hold each gift once', async (_, query, expected) => {
  // Both sides are sorted but not freed of duplicates, so a gift that stands on two pages makes
  // the test fail as surely as one that is missing.
  expect((await allPages(query)).map(({ productId }) => productId).sort()).toEqual(expected);
});

test('each option of a facet counts what choosing it shows, also beside other choices', async () => {
  const choices: Query[] = [
    [],
    [['fq', 'occasion:birthday']],
    [
      ['fq', 'listprice:0TO499'],
      ['fq', 'rating:4TO5'],
    ],
  ];
  for (const chosen of choices) {
    const query = [...inCategory('gifts'), ...chosen];
    const { facetDetailList } = await list(query);
    // Without this, a reply with no facets would pass, as the loops below would have nothing to
    // check.
    expect(facetDetailList.length).toBeGreaterThan(3);
    const fields = chosen.map(([, value]) => value.split(':')[0]);
    // Facets that are already chosen are left out: a second filter of the same facet widens the
    // list, so its total would not be the count of that option alone.
    for (const { facetFieldName, facetOptions } of facetDetailList.filter(
      (f) => !fields.includes(f.facetFieldName),
    ))
      for (const { value, count } of facetOptions) {
        const { total } = await list([...query, ['fq', `${facetFieldName}:${value}`]]);
        // The value stands on both sides only so that a failure names the option.
        expect([value, total]).toEqual([value, count]);
      }
  }
});

test('late in the evening no filter promises a gift for today', async () => {
  const arrivals = async (time: string) => {
    shop.clock.set(Date.parse(`2027-03-01T${time}:00+05:30`));
    const { facetDetailList } = await list(inCategory('gifts'));
    const facet = facetDetailList.find(({ facetFieldName }) => facetFieldName === 'arrival');
    return facet?.facetOptions.map(({ value }) => value);
  };
  // At 22:00 the whole facet is gone, not just its option "today"; hence `undefined` instead of a
  // list.
  expect([await arrivals('10:00'), await arrivals('22:00')]).toEqual([['today', 'later'], undefined]);
  // The tests that follow use the same shop and must not find it late in the evening.
  shop.clock.set();
});

test('filters of one facet widen, and the sort holds over all pages', async () => {
  const prices = async (...filters: string[]) =>
    (
      await allPages([
        ...inCategory('gifts'),
        ['sortOption', encodeURIComponent('price asc')],
        ...filters.map((filter): [string, string] => ['fq', filter]),
      ])
    ).map(({ price }) => price.price);
  const cheap = await prices('listprice:0TO499');
  const cheapOrDear = await prices('listprice:0TO499', 'listprice:2000TO*');
  expect(Math.max(...cheap)).toBeLessThan(500);
  expect(cheapOrDear).toEqual([...cheapOrDear].sort((one, other) => one - other));
  // The cheap gifts come first and in the same order as alone, so adding a filter does not
  // reshuffle gifts of equal price.
  expect(cheapOrDear.slice(0, cheap.length)).toEqual(cheap);
  // The first gift after the cheap ones already costs 2000 or more: the two ranges are joined, and
  // nothing between them slips in.
  expect(cheapOrDear[cheap.length]).toBeGreaterThanOrEqual(2000);
});

test.each([
  ['chocolate cake', 'CAKE101'],
  ['red roses', 'FLOW101'],
  ['photo mug', 'PERS101'],
  ['teddy', 'TOYS101'],
  ['rakhi for brother', 'RAKH101'],
  ['choclate cak', 'CAKE101'],
])('a search for "%s" begins with %s', async (words, first) => {
  const found = await list([
    ['qs', words],
    ['geoId', 'india'],
  ]);
  // The last value makes sure that a search is not reported as a category.
  expect([found.data[0]?.productId, found.noResultsFound, found.productCategoryId]).toEqual([
    first,
    false,
    undefined,
  ]);
});

test('a list tells why it has nothing to show', async () => {
  const miss = await list([['qs', 'submarine']]);
  // A search without a match still fills a page of 20 gifts; only the flag tells that they are not
  // what was asked for.
  expect([miss.noResultsFound, miss.data.length]).toEqual([true, 20]);
  const unknownCity = await list([...inCategory('uk/gifts', 'uk'), ['pincode', 'ATLANTIS']]);
  expect([unknownCity.data, unknownCity.serviceable]).toEqual([[], false]);
  // Empty like the list before, but `serviceable` stays true: the place is known, only cakes do
  // not get there.
  const noCakesThere = await list([...inCategory('cakes'), ['pincode', known.closedPincode]]);
  expect([noCakesThere.data, noCakesThere.serviceable]).toEqual([[], true]);
});

test('every gift opens by its address, with a picture that can be drawn', async () => {
  const listed = [...(await allPages(inCategory('gifts'))), ...(await allPages(inCategory('uae/gifts')))];
  for (const { productId, urlIdentifier, price } of listed) {
    const { data } = await classic('getProductDetails', [['urlIdentifier', urlIdentifier]]);
    // The price in the list and the one on the gift's own page come from different back ends and
    // must agree.
    expect(data).toMatchObject({ productId, productPrice: { price: price.price } });
    const { productImages } = data.productContent as { productImages: string[] };
    const picture = drawPicture(productImages[0] ?? '');
    const ids = new Set([...picture.matchAll(/ id="([^"]+)"/g)].map(([, id]) => id));
    // A reference inside the drawing, such as "url(#a)", needs an element with the id "a";
    // otherwise that part would not be painted.
    const missing = [...picture.matchAll(/(?:url\(|href=")#([^")]+)/g)].filter(([, id]) => !ids.has(id));
    expect([productImages[0], missing, /NaN|undefined/.test(picture)]).toEqual([productImages[0], [], false]);
  }
}, 30_000);

test('a file is stored under its signed address only, and a refused one can be sent again', async () => {
  const { data } = await classic('getAWSPreSignedUrl', [['fileName', 'IMG_1 a.jpg']]);
  const signed = `${data.presignedUrl}`;
  const [address = ''] = signed.split('?');
  const put = async (url: string) =>
    (await fetch(url, { method: 'PUT', body: 'bytes', headers: { 'content-type': 'image/jpeg' } })).status;
  shop.faults.add({ operation: 'upload', kind: 'fail' });
  // The first upload meets the fault, the second lacks the signature, and the 404 shows that
  // neither left a file behind. The requests run one after another, so the fault is used up before
  // the signed address is tried again.
  expect([await put(signed), await put(address), (await fetch(address)).status]).toEqual([403, 403, 404]);
  expect([await put(signed), await (await fetch(address)).text()]).toEqual([200, 'bytes']);
});
