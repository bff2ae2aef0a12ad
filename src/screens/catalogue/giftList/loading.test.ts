/*
 * Checks how a gift list loads: its pages, sorting, filters, changes of place, redirects,
 * fallbacks and failures. A randomised test taps through a list while the shop disturbs its
 * answers, keeps its own model of the choice in force, and compares the gifts shown with what the
 * shop returns for that choice in one request. The other tests lay in chosen replies or faults,
 * open a list, wait for it to rest and check its state, some also the number of requests. They
 * share one shop, so faults and recorded requests must not leak from one test into the next.
 */
import { waitFor } from '@testing-library/react-native';
import { pause } from '@/base/pause';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import type { Fault } from '../../../../shop/faults';
import { whyEmpty } from './emptyList';
import { hasMorePages } from './giftListState';
import { noteCountry } from './opening';
import type { FilterOption, GiftListParams } from './records';
import { idsOf, startListShop } from './testLists';

const LIST = '/vantor/v1/productList';

let world: Awaited<ReturnType<typeof startListShop>>;
beforeAll(async () => {
  world = await startListShop();
});
afterAll(() => world.shop.close());

interface Choice {
  sort?: string;
  /** Only what can go there. */
  pincode?: string;
  filters: { filterTag: string; filterQuery: string }[];
}

/** All that the shop has for the choice, in its order. */
const everything = async (category: string, { sort, pincode, filters }: Choice) => {
  const query = new URLSearchParams({
    size: '1000',
    geoId: 'india',
    categoryUrl: `localhost/${category}-lp`,
  });
  // The value is encoded here and again by `URLSearchParams`, so a space travels as `%2520`.
  if (sort) query.set('sortOption', encodeURIComponent(sort));
  if (pincode) query.set('pincode', pincode);
  // `append` keeps every filter as its own `fq`; `set` would leave only the last one.
  for (const { filterTag, filterQuery } of filters) query.append('fq', `${filterTag}:${filterQuery}`);
  const answer = await fetch(`${world.shop.origin}/platform${LIST}?${query}`);
  return idsOf(((await answer.json()) as { data: { productId: string }[] }).data);
};

/** Numbers from 0 to below 1, the same for the same seed. */
const randomFrom = (seed: number) => () => {
  // The parameter itself holds the state between calls. It stays from 1 to 2147483646 as long as
  // the seed is no multiple of 2147483647; a 0 would stay 0 for good. Seed 1 of the test starts at
  // 7919 and first gives 133094632 / 2147483646, about 0.062.
  seed = (seed * 16807) % 2147483647;
  return (seed - 1) / 2147483646;
};

/**
 * Setting `SEEDS` to 20 runs the seeds 1 to 20, for a longer search than the usual three.
 */
const seeds = process.env.SEEDS
  ? Array.from({ length: Number(process.env.SEEDS) }, (_, i) => i + 1)
  : [1, 2, 3];

test.each(seeds)(
  'whoever scrolls, sorts and filters in a bad network gets each gift once (seed %i)',
  async (seed) => {
    // Taps and faults draw from this one sequence. The timing of requests therefore also decides
    // which of them gets which number.
    const random = randomFrom(seed * 7919);
    // Gives `undefined` for an empty list, which the taps take as nothing to tap on yet.
    const pick = <Value>(values: readonly Value[]): Value | undefined =>
      values[Math.floor(random() * values.length)];
    const { shop, rest, openList } = world;
    let answers = 0;
    const faults = jest.spyOn(shop.faults, 'take').mockImplementation((name): Fault | undefined => {
      if (name === LIST) answers += 1;
      // Disturbs the third, sixth, ninth and so on of the list requests and leaves other
      // operations alone.
      if (name !== LIST || answers % 3) return undefined;
      // A late answer takes 10 to 50 ms while taps are less than 12 ms apart, so it can arrive
      // after the choice has changed.
      return pick([
        { operation: LIST, kind: 'fail' },
        { operation: LIST, kind: 'malformed' },
        { operation: LIST, kind: 'late', ms: 10 + random() * 40 },
      ] as const);
    });

    const { list, leave, state } = openList({ productCategoryId: 'gifts', catalogId: 'india' });
    // The test's own account of what the list should show. Each tap has to change it just as the
    // list changes, or the comparisons at the end fail.
    const choice: Choice = { filters: [] };
    /** What the shopper saw, by the choice that was in force. */
    const seen: [choice: string, ids: unknown[]][] = [];
    list.store.subscribe(({ giftList }, before) => {
      // The choice is stored as text because the object goes on changing. Empty lists are skipped,
      // as they say nothing about order or repeats.
      if (giftList !== before.giftList && giftList.length)
        seen.push([JSON.stringify(choice), idsOf(giftList)]);
    });

    const taps = {
      scroll: list.pages.loadMore,
      sort: () => {
        const option = pick(state().sortOptions);
        if (!option) return;
        list.filters.sortBy(option, state().sortOptions.indexOf(option));
        choice.sort = option.value;
      },
      filter: () => {
        const facet = pick(state().filterOptions);
        const options = (facet?.filterOptions ?? []) as FilterOption[];
        const filterQuery = pick(options)?.value;
        if (!facet || !filterQuery) return;
        // A filter from the sheet replaces all earlier ones, whereas a quick filter is added to
        // them.
        choice.filters = [{ filterTag: facet.filterFacetField ?? '', filterQuery }];
        list.filters.receive({ filterStatus: AppConstant.FILTER_APPLIED, allFilters: choice.filters });
      },
      quickFilter: () => {
        const pill = pick(state().quickFilters);
        if (!pill || pill.type) return;
        const { facetFieldName: filterTag, value: filterQuery = '' } = pill;
        // Taking the pill's value out shows whether it was on. With one filter of that value,
        // `others` has 0 entries against 1, so the tap turns it off; if nothing was taken out, the
        // tap turns it on.
        const others = choice.filters.filter((filter) => filter.filterQuery !== filterQuery);
        const isOn = others.length < choice.filters.length;
        choice.filters = isOn ? others : [...others, { filterTag, filterQuery }];
        list.filters.togglePill(pill);
      },
      // Promises what is available.
      reset: () => {
        choice.filters = [];
        // From here on the expected gifts are only those that can go to the list's place. Until a
        // first reset the model sets no such limit.
        choice.pincode = state().pinCode;
        list.filters.reset();
      },
      changePlace: () => {
        // The gate tells of a place twice.
        list.gate.handleLocation(true, '560038');
        list.gate.backToPlp({ isRefresh: true, pinCode: '560038' });
        // A new place drops the sorting but keeps the filters. The limit to a place moves along
        // only if a reset has set it before.
        choice.sort = undefined;
        if (choice.pincode !== undefined) choice.pincode = '560038';
      },
    };
    const { scroll, ...others } = taps;
    for (let tap = 0; tap < 60; tap += 1) {
      // Six taps in ten scroll, and the other five kinds share the rest, about 8 in 100 each.
      (random() < 0.6 ? scroll : pick(Object.values(others)))?.();
      await pause(random() * 12);
    }

    await rest();
    // Scrolls on until no page is missing. The faults are still active, so pages can fail here
    // too; `retry` is then chosen about half the time.
    while (state().failedPage !== undefined || hasMorePages(state())) {
      if (state().failedPage === undefined || random() < 0.5) scroll();
      else list.pages.retry();
      await rest();
    }

    // The shop must answer undisturbed before `everything` asks it, since those requests go to the
    // same operation.
    faults.mockRestore();
    // Equal ids in equal order mean that no gift was lost, repeated or left over from another
    // choice.
    expect(idsOf(state().giftList)).toEqual(await everything('gifts', choice));
    expect(state()).toMatchObject({
      showProgress: false,
      loading: false,
      totalResults: state().giftList.length,
    });
    // Keeps the full list of a choice, so that the shop is asked once for it however often it was
    // seen.
    const whole = new Map<string, unknown[]>();
    for (const [asked, ids] of seen) {
      const all = whole.get(asked) ?? (await everything('gifts', JSON.parse(asked)));
      whole.set(asked, all);
      // What was on screen at any moment must be the beginning of the full list for the choice
      // then in force: 40 gifts shown have to be its first 40.
      expect(ids).toEqual(all.slice(0, ids.length));
    }
    leave();
  },
);

interface Opening {
  params: GiftListParams;
  /** The country whose gifts were looked at before. */
  browsed?: string;
  /** In place of the shop's own first replies. */
  replies?: object[];
  /** What the shopper gets to see. */
  seen: object;
  /** How many lists were asked for. */
  asked: number;
}

const noGifts = { data: [], total: 0, geoId: 'india' };
/**
 * Stands for the way from a product page whose gift is gone: a search for its kind, which may fall
 * back to all gifts when nothing is found.
 */
const likeAGift: GiftListParams = {
  fromScreen: 'pdp',
  pageType: 'search',
  catalogId: 'india',
  filterApplied: true,
  productTypeFilter: [{ filterTag: 'product_type_tags', filterQuery: 'sold-out' }],
};
const today: GiftListParams = {
  isSame: 'Y',
  productCategoryId: 'same-day-delivery-gifts',
  catalogId: 'india',
};
const allGifts = { categoryId: 'gifts-lp', allFilters: [], pageType: '' };

// A redirect or a fallback costs a further request, so `asked` also shows which way was taken. The
// categories that lead to each other stop after 4 requests with page 0 failed, although 9 replies
// lie ready.
test.each<[string, Opening]>([
  [
    'a category that has moved',
    {
      params: { productCategoryId: 'bakery' },
      seen: { categoryId: 'cakes', dataType: 'normalList' },
      asked: 2,
    },
  ],
  [
    'a country that opens soon',
    {
      params: { productCategoryId: 'australia/gifts', catalogId: 'australia' },
      seen: { dataType: 'htmlpage' },
      asked: 1,
    },
  ],
  [
    'categories that lead to each other',
    {
      params: { productCategoryId: 'a' },
      replies: Array(9).fill({ redirectUrl: 'https://shop.example/a' }),
      seen: { failedPage: 0, showProgress: false },
      asked: 4,
    },
  ],
  ['gifts like one that is gone', { params: likeAGift, replies: [noGifts], seen: allGifts, asked: 2 }],
  [
    'the same while there are none at all',
    { params: likeAGift, replies: [noGifts, noGifts], seen: { ...allGifts, rows: [] }, asked: 2 },
  ],
  [
    'the gifts for today of a country that has some',
    { params: today, browsed: 'uk', seen: { catalogId: 'uk' }, asked: 1 },
  ],
  [
    'and of one that has none',
    {
      params: today,
      browsed: 'germany',
      seen: { catalogId: 'india', categoryName: 'Same Day Delivery Gifts', noResultsFound: false },
      asked: 2,
    },
  ],
  [
    'a place where the shop does not deliver',
    {
      params: { productCategoryId: 'cakes' },
      replies: [{ serviceable: false }],
      seen: { failedPage: undefined, serviceable: false, showPinCodeSelection: false },
      asked: 1,
    },
  ],
])('%s', async (_, { params, browsed = 'india', replies = [], seen, asked }) => {
  // The country looked at outlasts a list, so each row sets it, to India unless it says otherwise.
  // The gifts for today open in `uk` although the parameters name `india`, but return to `india`
  // when `germany` has none.
  noteCountry(browsed);
  // Each reply answers one request, in this order. After the last one the shop answers by itself.
  for (const reply of replies) world.shop.faults.add({ operation: LIST, kind: 'fail', reply });
  world.asked.length = 0;
  const { leave, state } = world.openList(params);
  await world.rest();
  leave();
  // Removes replies that were not used, which would otherwise answer the next row.
  world.shop.faults.clear();
  expect(state()).toMatchObject(seen);
  expect(world.asked).toHaveLength(asked);
});

test('gifts like one that is gone are narrowed to nothing as others are', async () => {
  const productTypeFilter = [{ filterTag: 'product_type_tags', filterQuery: 'cakes' }];
  const { list, leave, state } = world.openList({ ...likeAGift, productTypeFilter });
  await world.rest();
  // The fallback to all gifts belongs to the opening only. Once the shopper narrows the list to
  // nothing, it stays empty and keeps both filters.
  const allFilters = [...productTypeFilter, { filterTag: 'occasion', filterQuery: 'nothing' }];
  list.filters.receive({ filterStatus: AppConstant.FILTER_APPLIED, allFilters });
  await world.rest();
  expect(state()).toMatchObject({ allFilters, rows: [] });
  leave();
});

test('the switch of the listing service may come with the first gifts', async () => {
  // The list opens with the switch off, and it is turned on before the first answer is awaited.
  // The list must take over the new value and still get its gifts.
  FeatureControl.change({ isPlpSwitchToR2: false });
  const { leave, state } = world.openList({ productCategoryId: 'cakes' });
  FeatureControl.change({ isPlpSwitchToR2: true });
  await world.rest();
  expect([state().isPlpListR2, state().giftList.length > 0]).toEqual([true, true]);
  leave();
});

test('a first page that fails is told from a place that is not served, and comes with the next try', async () => {
  world.shop.faults.add({ operation: LIST, kind: 'malformed' });
  // The category's own request fails as well, so the banners at the end can only come from a
  // second try.
  world.shop.faults.add({ operation: '/lantern/v1/category/cakes-lp', kind: 'malformed' });
  const { list, leave, state } = world.openList({ productCategoryId: 'cakes' });
  await world.rest();
  expect(whyEmpty(state(), '560038, Bengaluru', '560038')).toBe('failed');
  list.pages.retry();
  // Checked before anything is awaited: the retry has to show progress at once.
  expect(state().showProgress).toBe(true);
  await world.rest();
  // A first page that failed is recorded as 0, which is falsy, so success is told by `undefined`.
  // The banners have a request of their own and may come after the gifts.
  expect([state().failedPage, state().giftList.length]).toEqual([undefined, 20]);
  await waitFor(() => expect(state().topBanners).not.toEqual([]));
  leave();
});

test('a search without a match says that it shows other gifts', async () => {
  const { leave, state } = world.openList({ searchString: 'submarine' });
  await world.rest();
  expect(toastLayer.getState().toast).toMatchObject({
    text1: "No results found with 'submarine'",
    text2: 'Showing these products instead',
  });
  // The search text stays although the 20 gifts shown do not match it.
  expect([state().searchString, state().giftList.length]).toEqual(['submarine', 20]);
  // The toast layer is shared beyond this list, so the toast is taken away here.
  hideToast();
  leave();
});
