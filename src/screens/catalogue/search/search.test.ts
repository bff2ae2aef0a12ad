/*
 * Runs SearchModel and SearchUtils against a test shop that records requests and can delay
 * answers, and a test navigation that records each move. The model's real timers are used, so the
 * waits of 450, 550 and 600 ms are chosen around its pause of 500 ms and have to change along with
 * it. The feature settings are shared between the tests, which is why the platform's search page
 * is switched on again before each.
 */
import { waitFor } from '@testing-library/react-native';
import { pause } from '@/base/pause';
import type { SearchScreenParams } from '@/base/routes/listsAndDates';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { journal } from '@/platform/journal';
import { openOutside } from '@/platform/links';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { SearchModel } from './searchModel';
import { SearchUtils } from './searchUtils';

jest.mock('@/platform/links', () => ({ canOpenOutside: async () => true, openOutside: jest.fn() }));

const shop = testShop();
const SERVICE = '/vantor/v1/suggestions';

const usePlatform = (isOn: boolean) => FeatureControl.setR2Configuration({ searchPage: { page: isOn } });
beforeEach(() => usePlatform(true));

const openSearch = (params: Partial<SearchScreenParams> = {}) => {
  const { navigation, went } = testNavigation();
  const search = new SearchModel({ fromScreen: 'home', ...params }, navigation);
  return { search, went, state: () => search.store.getState() };
};
/**
 * Both spellings in the pattern count as a lookup, so an empty result means that neither kind was
 * sent.
 */
const asked = () =>
  shop.sent.filter(({ text }) => /suggestions|Suggesions/.test(text)).map(({ text }) => text);

test('suggestions follow the typing: one question for a pause, and no answer for a text of before', async () => {
  const { search, state } = openSearch();
  // No time passes between these changes, so each cancels the timer of the one before and only
  // "cake" outlives the pause.
  for (const text of ['c', 'ca', 'cake']) search.onSetSearchText(text);
  await waitFor(() => expect(state().searchedList.length).toBeGreaterThan(1));
  expect(asked()).toEqual([expect.stringContaining('keyword=cake')]);
  const cakes = state().searchedList;

  // The answer for "cake r" takes 400 ms, and "cake ro" is typed before it comes. After 450 ms
  // that answer has arrived, but the new pause of 500 ms is not over, so the list has to be the
  // very same array as before.
  shop.faults.add({ operation: SERVICE, kind: 'late', ms: 400 });
  search.onSetSearchText('cake r');
  await waitFor(() => expect(asked()).toHaveLength(2));
  search.onSetSearchText('cake ro');
  await pause(450);
  // Those of the last pause stay meanwhile.
  expect(state().searchedList).toBe(cakes);
  await waitFor(() => expect(state().searchedList).not.toBe(cakes));

  // Clearing cancels the timer just started: after 600 ms the count is still 3, for "cake", "cake
  // r" and "cake ro".
  search.onSetSearchText('cake ros');
  search.onClearPressed();
  await pause(600);
  expect([state().searchText, state().searchedList, asked().length]).toEqual(['', [], 3]);
});

test('the classic back end is asked from three letters on, and proposes categories', async () => {
  usePlatform(false);
  const { search, state, went } = openSearch();
  search.onSetSearchText('ca');
  // This outlasts the pause, so it is the length of the text that prevents the question, not the
  // timer.
  await pause(550);
  expect(asked()).toEqual([]);
  search.onSetSearchText('cak');
  await waitFor(() => expect(state().searchedList[0]).toMatchObject({ label: 'Cakes', category: 'cakes' }));
  // The hand-off strips the leading slash, and the keyword is the typed "cak" because the model
  // clears the text only after handing over.
  search.onClickItem({ label: 'Cakes', category: '/cakes' }, 0);
  expect(went).toMatchObject([['replace', 'GiftListScreen', { productCategoryId: 'cakes', keyword: 'cak' }]]);
});

const words = (searchString: string) => ({ searchString, from: 'QUERY' });
const category = (productCategoryId: string, from: string) => ({
  productCategoryId,
  from,
  isFromSearch: true,
  keyword: 'Ros',
});

// Each row gives a choice and the params expected from it. Address and path both come down to
// "cakes/rose", without host, leading slash and query. The suggestion of words has no target, so
// it becomes a search, and its categoryName wins over its keyword.
test.each<[string, (search: SearchModel) => void, object]>([
  ['the search key', (search) => search.searchPressed(), words('Ros')],
  [
    'a suggestion with an address',
    (search) => search.onClickItem({ keyword: 'red', targetUrl: 'https://shop.example/cakes/rose?src=s' }, 1),
    { ...category('cakes/rose', 'SUGGESTION'), suggestion: 'red' },
  ],
  [
    'a suggestion with a path',
    (search) => search.onClickItem({ keyword: 'red', targetUrl: '/cakes/rose?src=s' }, 1),
    category('cakes/rose', 'SUGGESTION'),
  ],
  [
    'a suggestion of words',
    (search) => search.onClickItem({ keyword: 'red', categoryName: 'Red Roses' }, 1),
    words('Red Roses'),
  ],
  [
    'a trending gift',
    (search) => search.onPressTrending({ label: 'Roses', category: '/flowers' }, 0),
    category('flowers', 'popular'),
  ],
  [
    'a search of before',
    (search) => search.onPressHistory({ text: 'lilies', isFromVoice: false }, 0),
    words('lilies'),
  ],
])('%s leads to its gifts, once', (_, choose, list) => {
  const { search, went } = openSearch({ catalogId: '' });
  // Typing starts the timer, and the line after it puts the trimmed text into the store directly,
  // so the choice is made while a lookup is still pending.
  search.onSetSearchText(' Ros ');
  search.store.setState({ searchText: 'Ros' });
  choose(search);
  // A second tap: the first has marked the hand-off as done, so only one move is recorded.
  choose(search);
  const origin = { fromScreen: 'home', sourcePath: 'home', catalogId: 'india' };
  expect(went).toEqual([['replace', 'GiftListScreen', expect.objectContaining({ ...list, ...origin })]]);
});

test('Facebook hears of a search once, whether the search key follows at once or after a pause', async () => {
  // With no wait the timer is still pending, so the search key reports the text and cancels it.
  // After 550 ms the timer has already reported, and the key stays silent. The last pause gives a
  // second report time to show up.
  for (const wait of [0, 550]) {
    journal.clear();
    const { search } = openSearch();
    search.onSetSearchText('roses');
    await pause(wait);
    search.searchPressed();
    await pause(550);
    expect(journal.of('facebook')).toMatchObject([{ details: ['Search', { searchString: 'roses' }] }]);
  }
});

test('blanks are not searched; gifts for Singapore open outside, and the search goes on', () => {
  FeatureControl.change({ appToBrowserEnabled: true, singaporeWebURL: 'https://sg.example' });
  const { search, went } = openSearch();
  search.onSetSearchText('  ');
  search.searchPressed();
  search.onPressTrending({ label: 'Singapore', category: 'singapore/gifts' }, 0);
  expect(went).toEqual([]);
  // Opening the browser does not mark the hand-off as done, so this choice still replaces the
  // page.
  search.onPressTrending({ label: 'Cakes', category: 'cakes' }, 1);
  expect(went).toHaveLength(1);
  return waitFor(() => expect(openOutside).toHaveBeenCalledWith('https://sg.example'));
});

test('the last five searches are kept, each once', async () => {
  // A stored value that is no list must not keep later searches from being saved.
  await Preferences.setItem(Preferences.SEARCH_HISTORY, 'damaged');
  // The saves are not awaited, so they have to take effect in the order of the calls. After "e"
  // the list is e, d, c, b, a; "B" differs from "b" by case, goes in front and pushes out "a"; "c"
  // then moves to the front, which gives c, B, e, d, b.
  for (const text of ['a', 'b', 'c', 'd', 'e', 'B', 'c']) SearchUtils.saveSearchedText(text, text === 'B');
  const entry = (text: string) => ({ text, isFromVoice: text === 'B' });
  const texts = async () => (await SearchUtils.getRecentlySearchedText()).map(({ text }) => text).join('');
  await SearchUtils.removeSearchString(entry('none'));
  expect(await texts()).toBe('cBedb');
  // Two taps at once.
  await Promise.all([SearchUtils.removeSearchString(entry('e')), SearchUtils.removeSearchString(entry('B'))]);
  expect(await texts()).toBe('cdb');
});
