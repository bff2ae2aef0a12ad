/*
 * Drives the two menu models without rendering a screen, against a test shop and the real store.
 * Navigation is observed in two places: pushes made through a screen's own navigation collect in
 * went, while those made through navigationRef are caught by the dispatch spy. Since loading and
 * opening pages are asynchronous, the tests wait for their effects, and check at once what must
 * happen in the same step.
 */
import { waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/base/navigation';
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { journal } from '@/platform/journal';
import { openOutside } from '@/platform/links';
import { CategoryAction } from '@/store/category';
import { setSelectedCountry } from '@/store/pdp/location';
import store from '@/store/store';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { CategoryModel } from './categoryModel';
import { filterListData } from './menuEntries';
import { SubCategoryModel } from './subCategoryModel';

// Jest lifts this call above the imports, so the models already receive the mock. No link leaves
// the test, and each counts as one that can be opened.
jest.mock('@/platform/links', () => ({ canOpenOutside: async () => true, openOutside: jest.fn() }));

const shop = testShop();
/**
 * Swallows the action and keeps it for inspection. With isReady returning true, code that asks
 * first finds the navigation ready.
 */
const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue(undefined);
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);

// The store and runValues are shared by all tests here. Clearing the spy keeps a dispatch of an
// earlier test from satisfying a later wait, and the empty category list makes hasMenu false.
beforeEach(() => {
  dispatch.mockClear();
  runValues.countryCatalogIdArray = ['uk', 'germany'];
  store.dispatch(setSelectedCountry('india', ''));
  store.dispatch(CategoryAction.setCategories([]));
});

const openMenu = () => {
  const { navigation, went } = testNavigation();
  const menu = new CategoryModel(navigation);
  return { menu, went, state: () => menu.store.getState() };
};
/**
 * Name and id are the same, which keeps the expected values easy to trace.
 */
const named = (productCategoryId: string) => ({ productCategoryId, categoryName: productCategoryId });
const menuNames = () => {
  const { categoryList } = store.getState().category;
  return filterListData(categoryList, 'shop by category').map(({ categoryName }) => categoryName);
};

// One row for each source loadMenu can use: the menu file of the platform, or the category
// operation. The fault has to name the request that the setting selects.
test.each([
  [true, '/lantern/v1/menus-alt/default-menu-hm'],
  [false, 'category'],
])('a menu that was lost is asked for again on the next visit (platform: %s)', async (page, operation) => {
  FeatureControl.setR2Configuration({ menu: { page } });
  shop.faults.add({ operation, kind: 'fail', times: 4 });
  const { menu, state } = openMenu();
  menu.focus();
  await waitFor(() => expect(state().hasFailed).toBe(true));
  shop.faults.clear();
  menu.blur();
  menu.focus();
  await waitFor(() => expect(menuNames()).toContain('Cakes And Sweets'));
  // Emptied so that the third visit can be judged alone. The menu is in the store by now, so
  // loadMissing must send nothing.
  shop.sent = [];
  menu.blur();
  menu.focus();
  expect([state().hasFailed, shop.sent]).toEqual([false, []]);
  menu.close();
});

test('one card is open, and one inside it', () => {
  const { menu, state } = openMenu();
  const tap = (...path: string[]) => {
    menu.onPressListTitle(path);
    return state().selectedCategoryIds.join();
  };
  // Tapping a, 2 again closes just the inner card and leaves "a", since the last id is cut off the
  // path. Tapping b replaces the whole path, and tapping it again leaves none open.
  expect([tap('a'), tap('a', '1'), tap('a', '2'), tap('a', '2'), tap('b'), tap('b')]).toEqual([
    ...['a', 'a,1', 'a,2', 'a', 'b', ''],
  ]);
});

/**
 * Compared as a whole with went, so it demands exactly one push. Params beyond those named are not
 * checked.
 */
const list = (productCategoryId: string, catalogId: string) => [
  [
    'push',
    'GiftListScreen',
    expect.objectContaining({ productCategoryId, catalogId, fromScreen: 'bottomnavmenu' }),
  ],
];

test('entries lead to their gifts, to a page of the site or out of the app', async () => {
  FeatureControl.change({ appToBrowserEnabled: true, singaporeWebURL: 'https://sg.example' });
  const tap = (id: string) => {
    const { menu, went } = openMenu();
    menu.onPressEntry(named(id), 0);
    return went;
  };
  // "uk" is among the country ids set before each test, so it becomes the catalogId; "cakes" names
  // no country and gets an empty one.
  expect(tap('cakes')).toEqual(list('cakes', ''));
  expect(tap('uk/flowers')).toEqual(list('uk/flowers', 'uk'));
  // Nothing is pushed for an entry sold outside the app or for a page of the site. The first opens
  // a link, the second goes through navigationRef to the web view.
  expect(tap('singapore/gifts')).toEqual([]);
  await waitFor(() => expect(openOutside).toHaveBeenCalledWith('https://sg.example'));
  expect(tap('info/faq')).toEqual([]);
  await waitFor(() => expect(dispatch).toHaveBeenCalled());
  expect(JSON.stringify(dispatch.mock.lastCall)).toContain('WebViewScreen');
});

test('web analytics hears the whole campaign of an entry', async () => {
  const { menu } = openMenu();
  // The link name drops the last two characters of the promo and adds the category's name:
  // "menu_cakes_1" becomes "app_menu_cakes" plus "cakes". The campaign keeps the promo whole.
  menu.onPressEntry({ ...named('cakes'), promo: 'menu_cakes_1' }, 0);
  const clicks = () => journal.of('webAnalytics', 'trackAction').map(({ details }) => details[1]);
  await waitFor(() =>
    expect(clicks()).toContainEqual(
      expect.objectContaining({
        'app.linkname': 'app_menu_cakescakes',
        'app.internalcampaign': 'app_menu_cakes_1',
      }),
    ),
  );
});

test('abroad a category can be a page of its own, which the home tab shows', async () => {
  // A browsed country other than India makes openList ask for a country page before it falls back
  // on the list.
  store.dispatch(setSelectedCountry('germany', 'germany/gifts-lp-hm'));
  const { menu, went } = openMenu();
  // No page comes for this entry, so it ends in an ordinary push. The next one has a page, which
  // is opened through navigationRef and not through the screen's navigation.
  menu.onPressEntry(named('uk/cakes'), 0);
  await waitFor(() => expect(went).toEqual(list('uk/cakes', 'uk')));
  menu.onPressEntry(named('germany/gifts'), 0);
  await waitFor(() => expect(dispatch).toHaveBeenCalled());
  expect(JSON.stringify(dispatch.mock.lastCall)).toContain(
    '"productCategoryId":"germany/gifts","catalogId":"germany","fetchInternationalMicrosite":true',
  );
});

test('of the sub-categories only the one named for it is sold outside', () => {
  FeatureControl.change({ appToBrowserEnabled: true, singaporeCategoryID: 'singapore/gifts' });
  const { navigation, went } = testNavigation();
  const page = new SubCategoryModel({ categoryDetails: [] }, navigation);
  page.navigateAccordingly(named('singapore/gifts'), 0);
  expect(went).toEqual([]);
  // Shares its first part with the id in the setting but is not equal to it, so it opens as a
  // list. The catalogId is empty because "singapore" is not among the country ids of this test.
  page.navigateAccordingly(named('singapore/cakes'), 0);
  expect(went).toEqual(list('singapore/cakes', ''));
});
