/*
 * Exercises the two stored lists, gifts seen lately and gifts bought again, through their public
 * functions and the preferences beneath them. The clock stands still, so the age of an entry
 * depends only on the date that a test gives it. Some tests write raw text under the list's key to
 * set up old or damaged entries, which the saving functions would not produce. The last test
 * follows a saved visit into the navigation to the product page.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Preferences } from '@/config/preferences';
import { moveToPDP } from './openProduct';
import {
  addGiftAgainProductID,
  deleteGiftAgainProductID,
  getCatalogAndCategoryIdRecentlyViewed,
  getProductRecentlyViewed,
  saveProductAsRecentlyViewed,
} from './storedProducts';

// Months count from 0, so today is 31 March 2027. queueMicrotask stays real, so that work queued
// through it still runs while the clock is stopped.
beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 2, 31, 9), doNotFake: ['queueMicrotask'] }));
afterAll(() => jest.useRealTimers());
beforeEach(() => AsyncStorage.clear());

const store = (entries: unknown) =>
  Preferences.setItem(Preferences.RECENTLY_VIEWED_LIST, JSON.stringify(entries));
const storedAgain = () => Preferences.getItem(Preferences.GIFT_AGAIN_PRODUCTS);

test('a gift seen again moves to the front with the place where it was found', async () => {
  expect(await getProductRecentlyViewed()).toBe('');
  await saveProductAsRecentlyViewed({ productId: 'P1', catalogId: 'india' }, 'cakes');
  await saveProductAsRecentlyViewed({ productId: 'P2' });
  // The third argument wins over the product's own id, so this visit replaces the older P1 entry
  // instead of adding P1-VARIANT, and brings its own catalogue and category.
  await saveProductAsRecentlyViewed({ productId: 'P1-VARIANT', catalogId: 'uae' }, 'birthday', 'P1');
  expect(await getProductRecentlyViewed()).toBe('P1,P2');
  expect(await getCatalogAndCategoryIdRecentlyViewed('P1')).toEqual({
    productId: 'P1',
    date: '03-31-2027',
    prodCatalogId: 'uae',
    prodCategoryId: 'birthday',
  });
  // A list is stored here but lacks P3, hence undefined; with no list at all the answer would be
  // {}.
  expect(await getCatalogAndCategoryIdRecentlyViewed('P3')).toBeUndefined();
});

test('gifts leave the list after 30 days, or when 30 newer ones are in it', async () => {
  // From 1 March to 31 March is 30 days, which is still kept; from 28 February it is 31, one too
  // many. An unreadable date does not pass the comparison either.
  await store([
    { productId: 'TODAY', date: '03-31-2027' },
    { productId: 'DAY-30', date: '03-01-2027' },
    { productId: 'DAY-31', date: '02-28-2027' },
    { productId: 'NO-DAY', date: 'soon' },
  ]);
  // Old entries are dropped while saving, not while reading, so a save has to come first.
  await saveProductAsRecentlyViewed({ productId: 'NEW' });
  expect(await getProductRecentlyViewed()).toBe('NEW,TODAY,DAY-30');

  // P0 to P29 and NEW make 31 entries; the cut to 30 takes P29, the last one.
  const ids = Array.from({ length: 30 }, (_, index) => `P${index}`);
  await store(ids.map((productId) => ({ productId, date: '03-31-2027' })));
  await saveProductAsRecentlyViewed({ productId: 'NEW' });
  expect(await getProductRecentlyViewed()).toBe(['NEW', ...ids.slice(0, 29)].join(','));
});

test('changes at the same time all count', async () => {
  // Each call queues its change before the first one has read the storage, so they run in call
  // order and the last ends up in front.
  await Promise.all(['P1', 'P2', 'P3'].map((productId) => saveProductAsRecentlyViewed({ productId })));
  expect(await getProductRecentlyViewed()).toBe('P3,P2,P1');

  // Step by step: P1; P1 and P2; the same again, as the set drops the second P1; then P1 alone.
  await Promise.all([
    addGiftAgainProductID('P1'),
    addGiftAgainProductID('P2'),
    addGiftAgainProductID('P1'),
    deleteGiftAgainProductID('P2'),
  ]);
  expect(await storedAgain()).toBe('["P1"]');
});

test('a damaged list is replaced by the next save', async () => {
  // The first text is no valid JSON; the other two are valid but hold no list. All must read as
  // empty.
  for (const text of ['{"productId":', '{}', 'null']) {
    await Preferences.setItem(Preferences.RECENTLY_VIEWED_LIST, text);
    expect(await getProductRecentlyViewed()).toBe('');
    // Without a product the save returns before it queues a change, so even the damaged text stays
    // as it was.
    await saveProductAsRecentlyViewed(undefined);
    expect(await Preferences.getItem(Preferences.RECENTLY_VIEWED_LIST)).toBe(text);
    await saveProductAsRecentlyViewed({ productId: 'P1' });
    expect(await getProductRecentlyViewed()).toBe('P1');
  }
});

test('the last gift deleted leaves an empty list, and none leaves nothing', async () => {
  // With nothing stored the change yields no list, so nothing is written. Once a list exists,
  // filtering out its last id gives an empty array, which is written.
  await deleteGiftAgainProductID('P1');
  expect(await storedAgain()).toBe('');
  await addGiftAgainProductID('P1');
  await deleteGiftAgainProductID('P1');
  expect(await storedAgain()).toBe('[]');
});

test('a gift opens where it was last found', async () => {
  const navigation = { navigate: jest.fn(), replace: jest.fn() };
  const handedOver = () => Preferences.getMultipleItems([Preferences.IS_SEARCHED, Preferences.PRODUCT_ID]);
  await saveProductAsRecentlyViewed({ productId: 'P1', catalogId: 'uae' }, 'birthday');

  await moveToPDP({ productId: 'P1', url: '/gift/p1', pos: 2 }, 'CART', navigation, true, true);
  const opened = { productId: 'P1', currencyUomId: 'INR', url: '/gift/p1', pos: 2, fromScreen: 'CART' };
  expect(navigation.replace).toHaveBeenCalledWith('Pdp', {
    param: { ...opened, catalogId: 'uae', categoryId: 'birthday' },
  });
  expect(await handedOver()).toEqual([
    ['IS_SEARCHED', null],
    ['PRODUCT_ID', null],
  ]);

  // P2 was not viewed before, so its catalogue and category come out as "". The false in fourth
  // place leads to navigate instead of replace, and this time both keys are filled.
  await moveToPDP({ productId: 'P2' }, 'home', navigation, false, true);
  expect(navigation.navigate.mock.calls).toEqual([
    [
      'Pdp',
      {
        param: {
          productId: 'P2',
          currencyUomId: 'INR',
          catalogId: '',
          categoryId: '',
          fromScreen: 'home',
          url: '',
          pos: 0,
        },
      },
    ],
  ]);
  expect(await handedOver()).toEqual([
    ['IS_SEARCHED', 'true'],
    ['PRODUCT_ID', 'P2'],
  ]);
});
