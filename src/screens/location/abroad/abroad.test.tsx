/*
 * Follows a country from the list to the page it leads to, first with `CountryList` alone and then
 * with `AbroadModel` without a screen. Navigation and outside links are mocked, so the tests read
 * calls instead of moving. The model tests go through the life of the tab by hand: focus, a press,
 * then blur, since only blur carries out the way that was found.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { openScreen, resetToHome } from '@/base/navigation';
import { type CountryEntry, runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { ServiceApiForR2 } from '@/network/serviceApi';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { CountryList } from '../countries/CountryList';
import { findCountries } from '../countries/countries';
import { AbroadModel } from './abroadModel';

jest.mock('@/base/navigation', () => ({
  ...jest.requireActual('@/base/navigation'),
  openScreen: jest.fn(),
  resetToHome: jest.fn(),
}));
/**
 * Jest lifts `jest.mock` above the other statements and lets its factory refer to outer variables
 * only if their names begin with "mock". The call sits inside a function, so the variable is read
 * only when a link is opened.
 */
const mockOpenOutside = jest.fn();
jest.mock('@/platform/links', () => ({
  canOpenOutside: async () => true,
  openOutside: async (link: string) => mockOpenOutside(link),
}));

const shop = testShop();
beforeEach(() => jest.clearAllMocks());

test('the countries can be searched and asked for again; one is sold on a site of its own', async () => {
  FeatureControl.change({
    appToBrowserEnabled: true,
    singaporeCategoryID: 'singapore/gifts',
    singaporeWebURL: 'https://sg.shop.test/',
  });
  // The failing request brings up "Try Again", and the list appears after that press.
  shop.faults.add({ operation: `/lantern/v1${ServiceApiForR2.countryList}`, kind: 'fail' });
  const choose = jest.fn();
  // One of them may have come without a name.
  const load = async () =>
    (await findCountries()).map((country) =>
      country.catelogID === 'germany' ? ({ catelogID: 'germany' } as CountryEntry) : country,
    );
  render(<CountryList heading="All Countries" load={load} without="india" onChoose={choose} />);
  fireEvent.press(await screen.findByText('Try Again'));
  await screen.findByText('USA');

  const countRows = () => screen.getAllByRole('radio').length;
  const search = (text: string) => fireEvent.changeText(screen.getByLabelText('Search Country'), text);
  const all = countRows();
  expect(screen.queryByText('India')).toBeNull();
  // "ing" is in Singapore and in United Kingdom, which makes 2 rows; the nameless country must not
  // break the search.
  search('ing');
  expect(countRows()).toBe(2);
  fireEvent.press(screen.getByText('Singapore'));
  fireEvent.press(screen.getByText('United Kingdom'));
  // Singapore was pressed first but is missing here: it opens its own site instead of being
  // chosen.
  expect(choose.mock.calls).toEqual([[expect.objectContaining({ catelogID: 'uk' })]]);
  // `canOpenOutside` answers through a promise, so the link is opened a moment after the press.
  await Promise.resolve();
  expect(mockOpenOutside).toHaveBeenCalledWith('https://sg.shop.test/');
  search('');
  expect(countRows()).toBe(all);
});

// India goes home without arguments, a country with a page of its own opens it, and the last one
// goes home with its catalogue id.
test.each([
  ['india', resetToHome, []],
  ['uk', openScreen, ['GiftListScreen', { productCategoryId: 'uk/gifts', catalogId: 'uk' }]],
  ['germany', resetToHome, [{ catalogId: 'germany', fetchInternationalMicrosite: true }]],
])('the tab leads to what %s has, and the home page stands beneath', async (id, way, where) => {
  const { navigation, went } = testNavigation();
  const abroad = new AbroadModel(navigation);
  abroad.focus();
  expect(abroad.store.getState().visible).toBe(true);
  // `runValues.countryList` has to be filled by now; with no entry found, `onPressCountry` would
  // throw as it takes the entry apart.
  const entry = runValues.countryList?.find(({ catelogID }) => catelogID === id) as CountryEntry;
  await abroad.onPressCountry(entry);
  // For uk and germany the way is only stored until this blur; India has already gone home during
  // the press.
  abroad.blur();
  expect(way).toHaveBeenCalledTimes(1);
  expect(jest.mocked(way).mock.calls[0]).toMatchObject(where);
  expect([went, abroad.store.getState().visible]).toEqual([[['goBack']], false]);

  // Nobody waits for a country whose sheet has been closed.
  jest.clearAllMocks();
  // Only uk is pressed a second time, and not awaited, so that the sheet closes during the search.
  // Closing takes the turn, the late result is dropped, and the blur finds nothing to carry out.
  const late = id === 'uk' && abroad.onPressCountry(entry);
  abroad.handleClose();
  await late;
  abroad.blur();
  expect(way).not.toHaveBeenCalled();
  abroad.close();
});

test('a country of which nothing is heard has its list, which looks for its page again', async () => {
  jest.useFakeTimers();
  const abroad = new AbroadModel(testNavigation().navigation);
  const entry = runValues.countryList?.find(({ catelogID }) => catelogID === 'germany') as CountryEntry;
  shop.faults.add({ operation: '/vantor/v1/productList', kind: 'hang' });
  // Not awaited: the search ends only as the fake clock moves, so waiting here would never finish.
  abroad.onPressCountry(entry);
  await jest.advanceTimersByTimeAsync(4000);
  jest.useRealTimers();
  abroad.blur();
  expect(openScreen).toHaveBeenCalledWith(
    'GiftListScreen',
    expect.objectContaining({ catalogId: 'germany' }),
  );
  abroad.close();
});
