/*
 * Drives the gift finder through its tabs and choices and looks at what it offers, reports and
 * opens. One finder and one store serve all the tests; beforeEach fills them with the same data
 * and clears the choices, so no test depends on the one before.
 */
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { openScreen } from '@/base/navigation';
import { testNavigation } from '../../../scripts/testNavigation';
import { GiftFinder } from './giftFinder';
import { HomeModel } from './homeModel';

jest.mock('@/base/navigation', () => ({ openScreen: jest.fn() }));

const option = (label: string, value: string) => ({ label, value });
/**
 * The value differs from the key "birthday" in the data below by its capital and hyphen; the
 * finder has to match the two all the same.
 */
const birthday = option('Birthday', 'Birth-day');
const wedding = option('Wedding', 'wedding');
const cakes = option('Cakes', 'cakes');
const plants = option('Plants', 'plants');

const { store } = new HomeModel({}, testNavigation().navigation);
/**
 * The second argument is a function that does nothing, as these tests look only at the store and
 * the mocks.
 */
const finder = new GiftFinder(store, () => undefined);
const offered = () => {
  const { occasions, giftTypes } = store.getState().giftFinder;
  return [occasions, giftTypes].map((options) => options.map(({ label }) => label));
};

beforeEach(() => {
  jest.clearAllMocks();
  finder.fill(
    JSON.stringify({
      occassions: [birthday, wedding],
      giftTypes: [cakes, plants],
      appNotSupporing: ['plants'],
      combinations: { birthdaycakes: 'birthday-cakes', cakes: 'all-cakes' },
      birthday: [cakes, plants],
      cakes: [birthday],
    }),
  );
  finder.clear();
});

test('a choice leaves what goes with it, and opens the next tab', () => {
  finder.openTab('occasion');
  finder.choose(birthday);
  expect(store.getState().giftFinder.openTab).toBe('giftType');
  // The occasion narrows the gift types to its own list, cakes and plants, and plants drops out
  // because it is named under appNotSupporing.
  expect(offered()).toEqual([['Birthday', 'Wedding'], ['Cakes']]);

  finder.choose(cakes);
  // Cakes in turn lists only Birthday, so Wedding goes. The pair is then looked up as
  // "birthdaycakes", which gives the category "birthday-cakes".
  expect(offered()).toEqual([['Birthday'], ['Cakes']]);
  finder.showGifts();
  expect(openScreen).toHaveBeenCalledWith('GiftListScreen', {
    productCategoryId: 'birthday-cakes',
    fromScreen: 'home',
  });

  finder.clear();
  // Plants is back: while nothing is chosen, the full list is offered, with the unsupported type
  // in it.
  expect(offered()).toEqual([
    ['Birthday', 'Wedding'],
    ['Cakes', 'Plants'],
  ]);
});

test('reports tell which came first', () => {
  const report = jest.spyOn(AdobeAnalyticsTracker, 'onSelectCategory');
  finder.openTab('giftType');
  finder.choose(cakes);
  finder.showGifts();
  finder.openTab('occasion');
  finder.choose(birthday);
  finder.showGifts();
  // The first text names the occasion before the gift type whatever the order of choice. The
  // ending tells the order: "pt_occ" means that the gift type came first.
  expect(report.mock.calls).toEqual([
    ['app_hp_quicksearch_Cakes', 'app_hp_quicksearch_pt'],
    ['app_hp_quicksearch_Birthday_Cakes', 'app_hp_quicksearch_pt_occ'],
  ]);
});

test('asking for gifts without a choice says what is missing until a tab is opened', () => {
  finder.showGifts();
  expect(store.getState().giftFinder.isChoiceMissing).toBe(true);
  expect(openScreen).not.toHaveBeenCalled();
  finder.openTab('occasion');
  expect(store.getState().giftFinder.isChoiceMissing).toBe(false);
});
