/*
 * Checks where taps on an opened gift list lead: to the page of a gift, into the cart, to screens
 * behind links, out of the app, or back. The tests run the list's real code against one shop
 * started for them all, and read the outcome from the navigation calls in `went`, the mocked
 * platform calls, the shared store and the requests in `world.asked`. Shop, store and cart live on
 * from test to test, so a test sets the saved place it relies on, empties the record of requests
 * or counts from a known start. Each opened list is closed with `leave`.
 */
import { waitFor } from '@testing-library/react-native';
import { openCall } from '@/base/navigation';
import { pause } from '@/base/pause';
import { asRecord, asRecords } from '@/base/records';
import { runValues } from '@/base/runValues';
import { isSoldFromTile } from '@/components/gifts/AddToCartButton';
import { FeatureControl } from '@/config/featureControl';
import { fetchCartItems } from '@/network/operations/cart';
import { showAlert } from '@/platform/alert';
import { openOutside } from '@/platform/links';
import { ActionTypes } from '@/store/actionTypes';
import { CartCountAction } from '@/store/cartCount';
import { LoginAction } from '@/store/login';
import { changeSavedPlace } from '@/store/pdp/savedPlaces';
import store from '@/store/store';
import type { GiftListItem, GiftListParams } from './records';
import { idsOf, startListShop } from './testLists';

// Only `openCall` is replaced; the rest of the module stays real. Links that lead to a screen go
// through `openCall` instead of the navigation object, so its recorded calls are the sole trace of
// them here.
jest.mock('@/base/navigation', () => ({
  ...jest.requireActual('@/base/navigation'),
  openCall: jest.fn(),
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
// Outside addresses are reported as openable, so the code goes on to `openOutside`, where the
// address is recorded and no browser starts.
jest.mock('@/platform/links', () => ({ canOpenOutside: async () => true, openOutside: jest.fn() }));

let world: Awaited<ReturnType<typeof startListShop>>;
beforeAll(async () => {
  world = await startListShop();
});
afterAll(() => world.shop.close());
// Forgets the recorded calls but keeps the mocks in place. The tests compare whole call lists, so
// a call left from an earlier test would make them fail.
beforeEach(() => jest.clearAllMocks());

/**
 * Opens the cakes of India, with `params` laid over that, and waits for the first gifts before it
 * hands one out. An empty list throws at once, as the tests could otherwise go on with an
 * undefined gift.
 */
const openCakes = async (params: GiftListParams = {}) => {
  const opened = world.openList({ productCategoryId: 'cakes', catalogId: 'india', ...params });
  await world.rest();
  const [first] = opened.state().giftList;
  if (!first) throw new Error('no gifts');
  return { ...opened, first };
};

/** After a restart only the saved place is known. */
const sendTo = (pincode: string) =>
  store.dispatch(changeSavedPlace('india', { pincode, deliveryLocation: 'Indiranagar' }));

// The third value changes the first gift of the list and the fourth is what the page must receive
// besides the common part. A gift without `pos` gets `index + 1`, here 1, while a `pos` of 7 is
// kept. `undefined` as the expectation means that no page opens.
test.each<[string, GiftListParams, Partial<GiftListItem>, object | undefined]>([
  ['a gift', {}, {}, { pos: 1, isSameDayDelivery: undefined, previousScreen: 'plp' }],
  ['one that the shop has numbered', {}, { pos: 7 }, { pos: 7 }],
  ['one for today', { isSame: 'Y' }, {}, { isSameDayDelivery: 'Y' }],
  ['one without an id', {}, { productId: undefined }, undefined],
])('%s opens its page', async (_, params, changes, expected) => {
  const { list, went, leave, first } = await openCakes(params);
  // An explicit `productId: undefined` in the changes overwrites the real id. `openGift` then
  // reads it as an empty string and returns before it navigates.
  list.handOffs.openGift({ ...first, ...changes });
  const common = {
    productId: first.productId,
    currencyUomId: 'INR',
    catalogId: 'india',
    categoryId: 'cakes',
    fromScreen: 'plp~cakes',
    url: first.url,
  };
  expect(went).toEqual(
    expected ? [['push', 'Pdp', { param: expect.objectContaining({ ...common, ...expected }) }]] : [],
  );
  leave();
});

test('a gift seen before opens with its place in the strip', async () => {
  const { list, went, leave, first } = await openCakes();
  list.handOffs.openRecentlyViewed(first, 3);
  // The strip goes through `moveToPDP`, which may navigate later than the tap, hence the wait. It
  // uses `navigate`, unlike the `push` of a tile.
  await waitFor(() => expect(went).toMatchObject([['navigate', 'Pdp', { param: { pos: 3 } }]]));
  leave();
});

test('the product page can send the list to another place, and to gifts of another kind', async () => {
  const { list, went, leave, state, first } = await openCakes();
  list.handOffs.openGift(first);
  // `went` holds one call, `['push', 'Pdp', { param }]`. Flattened, its third element is the
  // route's parameters with the callbacks that the list gave to the product page.
  const handedOver = went.flat()[2] as { param: Record<string, (info: object) => void> };
  const { backToPlp, getDatafromPDP } = handedOver.param;
  // Emptied in place, because the world goes on writing to this same array.
  world.asked.length = 0;
  // Both calls name the same place, but only the second asks for a refresh. Together they may cost
  // one request.
  backToPlp?.({ pinCode: '400001' });
  backToPlp?.({ isRefresh: true, intl: false, pinCode: '400001' });
  await world.rest();
  expect([world.asked.length, state().pinCode, idsOf(state().giftList)[0]]).toEqual([
    1,
    '400001',
    first.productId,
  ]);

  // No cake gets to the islands, but other gifts do. The list itself was not promised to show only those.
  sendTo('744101');
  // Leaves a search in the list that `showOthers` has to clear. If it stayed, `qs` would turn up
  // in the requests below.
  list.store.setState({ searchString: 'hundred red roses' });
  const productTypeFilter = [{ filterTag: 'product_type_tags', filterQuery: 'cakes' }];
  const others = { catalogId: 'india', pageType: 'search', filterApplied: true, productTypeFilter };
  getDatafromPDP?.({ ...others, pinCode: '744101' });
  await world.rest();
  // Cuts each value down to what follows its last slash, so `localhost/cakes-lp` becomes
  // `cakes-lp`. A parameter that was not sent gives `undefined`.
  const asked = world.asked.map((query) =>
    ['categoryUrl', 'qs', 'fq', 'pageType', 'pincode'].map((name) => query.get(name)?.replace(/^.*\//, '')),
  );
  // The first request is the refresh from `backToPlp`. The second looks for the wanted kind
  // without the list's own category or search, and finds nothing for 744101. The third therefore
  // drops the filter and asks for all gifts, still for that place.
  expect(asked).toEqual([
    ['cakes-lp', undefined, undefined, undefined, undefined],
    [undefined, undefined, 'product_type_tags:cakes', 'search', '744101'],
    ['gifts-lp', undefined, undefined, undefined, '744101'],
  ]);
  expect(state().giftList).not.toEqual([]);

  // On the way home the gift's page closes with the list.
  leave();
  // The product page still holds `backToPlp` after the list has closed. The same kind of call that
  // led to a request above must now ask for nothing.
  world.asked.length = 0;
  backToPlp?.({ isRefresh: true, intl: false, pinCode: '560038' });
  await world.rest();
  expect(world.asked).toEqual([]);
});

const RAKHI = 'RAKH101';
/** What the cart makes of the form. */
const expectedLine = {
  productId: RAKHI,
  price: 349,
  pincode: '560038',
  deliveryLocation: 'Indiranagar',
  productCategoryId: 'rakhi',
  shippingDetails: { shippingMethodId: 'COURIER', shippingPrice: 49 },
};
const withData = (data: unknown) => ({ status: 200, data });

// `operation` and `reply` replace one answer of the shop on the way into the cart, and `ends`
// names the single place where the shopper may end up. Without an `operation` the shop answers by
// itself.
test.each<
  [
    string,
    { pincode?: string; operation?: string; reply?: object; ends: 'cart' | 'alert' | 'page' | 'question' },
  ]
>([
  ['nobody knows where to', { pincode: '', ends: 'question' }],
  [
    'it is sold out',
    {
      operation: 'isProductStockAvailable',
      reply: withData([{ isProductStockAvailable: 'N' }]),
      ends: 'alert',
    },
  ],
  [
    'the shop does not know its stock',
    { operation: 'isProductStockAvailable', reply: withData([]), ends: 'alert' },
  ],
  ['no day is proposed', { operation: 'getPriceAndEarliestShipDetails', reply: withData({}), ends: 'page' }],
  ['the cart refuses it', { operation: 'addToCart', reply: withData({ isSuccess: false }), ends: 'page' }],
  ['all is well', { ends: 'cart' }],
])(
  'a gift is put into the cart from its tile while %s',
  async (_, { pincode = '560038', operation, reply, ends }) => {
    // The default of 560038 applies only where a row has no `pincode`. The empty string of the
    // first row is kept and stands for an unknown place.
    sendTo(pincode);
    if (operation) world.shop.faults.add({ operation, kind: 'fail', reply });
    const { list, went, leave, state } = world.openList({ productCategoryId: 'rakhi', catalogId: 'india' });
    await world.rest();
    const rakhi = state().giftList.find(({ productId }) => productId === RAKHI) ?? {};
    // Not awaited yet, so that the next line can see the loader while the gift is being added. The
    // loader must be on as soon as `add` returns its promise, except when the place has to be
    // asked for first.
    const adding = list.quickAdd.add(rakhi);
    expect(state().showLoader).toBe(ends !== 'question');
    await adding;
    // The replaced answers go before the cart is read, so that the check sees the shop's own cart.
    world.shop.faults.clear();

    // The whole cart is counted and nothing in this test empties it, so the row that ends in the
    // cart has to stay last.
    const cart = asRecords(asRecord((await fetchCartItems()).data).items);
    const { addedProductIds } = store.getState().cartCount;
    // All outcomes are compared at once. A row thus also fails when something happens besides its
    // expected end, such as an alert and a page together, or when the loader stays on.
    expect({
      alert: jest.mocked(showAlert).mock.calls.length,
      page: went.filter(([, route]) => route === 'Pdp').length,
      question: went.filter(([, route]) => route === 'GateMainViewScreen').length,
      cart: cart.length,
      added: idsOf(addedProductIds),
      isBusy: state().showLoader,
    }).toEqual({
      alert: ends === 'alert' ? 1 : 0,
      page: ends === 'page' ? 1 : 0,
      question: ends === 'question' ? 1 : 0,
      cart: ends === 'cart' ? 1 : 0,
      added: ends === 'cart' ? [RAKHI] : [],
      isBusy: false,
    });
    if (ends === 'cart') expect(cart[0]).toMatchObject(expectedLine);
    leave();
  },
);

test('a tile adds its gift once, whatever answers were lost', async () => {
  FeatureControl.change({ plpAddToCartEnable: false });
  sendTo('560001');
  // The comparisons of `addedProductIds` below are exact and leave no room for an id from an
  // earlier test.
  store.dispatch(CartCountAction.fetchCartProductIds([]));
  const { list, went, leave, state } = world.openList({ productCategoryId: 'rakhi', catalogId: 'india' });
  await world.rest();
  const [first = {}, second = {}] = state().giftList.filter(isSoldFromTile);
  // Counts the cart lines of the two gifts, not their quantities. The cart may hold lines from
  // earlier tests, so only the difference from `before` is checked.
  const inCart = async () =>
    asRecords(asRecord((await fetchCartItems()).data).items).filter(({ productId }) =>
      [first.productId, second.productId].includes(`${productId}`),
    ).length;
  const before = await inCart();

  // One unreadable answer must not lose the gift: once `add` has resolved, its id is among the
  // added ones.
  world.shop.faults.add({ operation: 'addToCart', kind: 'malformed' });
  await list.quickAdd.add(first);
  expect(idsOf(store.getState().cartCount.addedProductIds)).toEqual([first.productId]);

  // No answer comes at all, nor does the cart ever say whether the gift has arrived: the next tap asks for the same.
  world.shop.faults.add({ operation: 'addToCart', kind: 'malformed', times: 4 });
  world.shop.faults.add({ operation: 'isBuyNowOrGoToCart', kind: 'fail', reply: {}, times: 9 });
  await list.quickAdd.add(second);
  expect(idsOf(store.getState().cartCount.addedProductIds)).toEqual([first.productId]);
  // After the first tap the gift was not noted as added. This tap completes it, and the count
  // below shows that two taps still made only one line.
  await list.quickAdd.add(second);
  world.shop.faults.clear();
  // Two gifts make two more lines, and an empty `went` shows that no tap fell back to the product
  // page.
  expect([went, (await inCart()) - before]).toEqual([[], 2]);

  // In the next run the switches come after the list.
  const stored = store.getState().cartCount.addedProductIds;
  expect(idsOf(stored)).toEqual([first.productId, second.productId]);
  // The ids are emptied before the switch is turned on. Otherwise the last check would hold
  // without anything having been brought back.
  store.dispatch({ type: ActionTypes.CART_ADDED_PRODUCTIDS, payload: [] });
  FeatureControl.change({ plpAddToCartEnable: true });
  await waitFor(() => expect(store.getState().cartCount.addedProductIds).toEqual(stored));
  leave();
});

/**
 * Builds the route name and parameters of a gift list opened from the cakes. A table row puts
 * `push` in front where the list navigates by itself, and leaves it out where `openCall` is used.
 */
const list = (productCategoryId: string, more: object = {}) => [
  'GiftListScreen',
  expect.objectContaining({ productCategoryId, fromScreen: 'plp~cakes', catalogId: 'india', ...more }),
];

/** Links begin with "/" here, and with the shop's address in the list. */
test.each<[string, Record<string, string>, unknown[][]]>([
  ['a pill', { type: 'capsules', categoryId: 'birthday' }, [['push', ...list('birthday')]]],
  ['a slide', { category_link: '/love?promo=x' }, [list('love')]],
  ['a slide abroad', { category_link: '/uk/gifts' }, [list('uk/gifts', { catalogId: 'uk' })]],
  [
    'the page of a gift',
    { category_link: '/gift/red-roses' },
    [['Pdp', { param: expect.objectContaining({ urlIdentifier: 'india/red-roses' }) }]],
  ],
  [
    'the reviews of the category',
    { category_link: '/info/testimonials?pageType=category&categoryId=cakes' },
    [['push', 'ReviewScreen', { categoryId: 'cakes' }]],
  ],
  ['the orders', { category_link: '/account/my-order' }, [['MyOrderPage', undefined]]],
])('%s leads to its screen', async (_, { category_link: link, ...entry }, ways) => {
  // With `uk` known as a country, `/uk/gifts` leads to the catalogue `uk`, while `/love` stays in
  // `india`.
  runValues.countryCatalogIdArray = ['uk'];
  const { list: cakes, went, leave } = await openCakes();
  // The shop's address is only known once the shop runs, so it is added here and not in the table.
  // The pill has no link; its entry gets no `category_link` at all and opens by its category.
  cakes.handOffs.openTopBanner({ ...entry, ...(link && { category_link: world.shop.origin + link }) });
  // `openTopBanner` returns nothing to wait for, although the link is parsed asynchronously before
  // a screen opens.
  await pause(50);
  // Joins both ways of opening a screen. `flat` takes each screen out of the argument list of its
  // call, and the exact comparison rules out a second screen.
  expect([...went, ...jest.mocked(openCall).mock.calls.flat()]).toEqual(ways);
  leave();
});

test('a banner that leads to another site opens outside the app', async () => {
  const { list: cakes, went, leave } = await openCakes();
  // The address lacks the shop's domain, so it is not parsed as a link into the app. The 4 is only
  // the banner's index for the report.
  cakes.handOffs.openBanner({ redirectionLink: 'https://elsewhere.example/cakes' }, 4);
  await pause(5);
  expect([jest.mocked(openOutside).mock.calls, went]).toEqual([[['https://elsewhere.example/cakes']], []]);
  leave();
});

test.each<[string, GiftListParams, number, unknown[]]>([
  ['the screen before', {}, 0, [['goBack']]],
  [
    'the home page after a link',
    { isFromDeepLink: true },
    0,
    [['reset', { index: 0, routes: [{ name: 'main' }] }]],
  ],
  ['the screen before, also after a login that was given up', {}, 1, [['goBack']]],
])('back leads to %s', async (_, params, toValue, ways) => {
  // A login that was given up can leave a 1 here. `back` must set it to 0 and still leave the list
  // with one step.
  store.dispatch(LoginAction.setToValue(toValue));
  const { list: cakes, went, leave } = await openCakes(params);
  cakes.back();
  expect([went, store.getState().login.toValue]).toEqual([ways, 0]);
  leave();
});
