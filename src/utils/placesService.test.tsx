/*
 * Runs the suggestions, the lookups and the place search against a test shop whose record of
 * requests shows which keys were sent. While the search is on screen, its promise settles once a
 * place has been looked up or the search is closed, so the helpers start it, act on the screen and
 * only then wait for its end. The key of the search lives in the service's module and outlasts a
 * test, which is why each row about keys sets it anew before it searches.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { addressesOn, settings } from '@/config/settings';
import { journal } from '@/platform/journal';
import { choosePlace, type FoundPlace, PlaceSearch } from '@/platform/placeSearch';
import { testShop } from '../../scripts/testShop';
import {
  getAutocompletePredictions,
  initialiseGoogleApiKey,
  lookUpPlaceByID,
  openSearchModal,
} from './placesService';

// Jest lifts this call above the imports, so whatever loads the library afterwards gets its mock.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const shop = testShop();
/** Keys that the places service was asked with. */
const keys = () => shop.sent.flatMap(({ headers }) => headers.get('x-goog-api-key') ?? []);

// Some tests point the places service at a dead address, so the addresses are put back and the log
// is emptied before each one.
beforeEach(() => {
  Object.assign(settings, addressesOn(shop.origin));
  journal.clear();
});

test('a typed place is suggested and looked up', async () => {
  const [first] = await getAutocompletePredictions('indiranagar');
  expect(first?.placePrediction?.text?.text).toMatch(/^Indiranagar, Bengaluru/);
  const id = first?.placePrediction?.placeId;
  expect((await lookUpPlaceByID(id, true))?.addressComponents).toContainEqual({
    longText: '560038',
    types: ['postal_code'],
  });
  // Without the flag the field mask names only the location, so no address may come back.
  expect(Object.keys((await lookUpPlaceByID(id)) ?? {})).toEqual(['location']);
});

test('a service that fails or is out of reach gives nothing, and one line in the log without its key', async () => {
  expect(await lookUpPlaceByID('')).toBeUndefined();
  // Has to stand before the next lookup, which does send a request.
  expect(shop.sent).toEqual([]);
  expect(await lookUpPlaceByID('nowhere', true)).toEqual({});
  settings.placesHost = 'http://127.0.0.1:9';
  expect(await getAutocompletePredictions('pune')).toEqual([]);
  expect(journal.of('firebase', 'log').map(({ details }) => details[0])).toEqual([
    'lookUpPlaceByID',
    'getAutocompletePredictions',
  ]);
  // Guards the loop below, which would pass without checking a thing if no key had been sent.
  expect(keys()).toHaveLength(2);
  for (const key of keys()) expect(JSON.stringify(journal.entries)).not.toContain(key);
});

/** Opens the place search, does something in it and gives what it ends with. */
const search = async (inSearch: () => Promise<void>) => {
  const ended = jest.fn();
  // The promise is not awaited: it settles only when the search ends, and waiting here would keep
  // inSearch from running.
  await act(async () => void openSearchModal().then(ended));
  await inSearch();
  await waitFor(() => expect(ended).toHaveBeenCalledTimes(1));
  return ended.mock.calls[0][0];
};
const choose = async () => {
  fireEvent.changeText(screen.getByLabelText('Search for a place'), 'cubbon');
  fireEvent.press(await screen.findByText(/^Cubbon Park/));
};

test('the place search gives the chosen place, and null when it is closed', async () => {
  // Has to come before the render: with no PlaceSearch on screen the call gives null at once.
  expect(await openSearchModal()).toBeNull();
  render(<PlaceSearch />);
  expect(await search(choose)).toMatchObject({ name: 'Cubbon Park', location: { latitude: 12.976 } });
  expect(await search(async () => fireEvent.press(screen.getByText('Close')))).toBeNull();
  expect(screen.queryByText('Close')).toBeNull();
});

test('until a place is looked up, the search stays in front and takes no other; "Close" still ends it', async () => {
  render(<PlaceSearch />);
  const park = { id: '1', text: 'Cubbon Park' };
  const hill = { id: '2', text: 'Signal Hill' };
  // Holds the resolver of each lookup in the order of the calls, so the test decides when a place
  // arrives.
  const arrivals: ((pincode: string) => void)[] = [];
  const lookUp = jest.fn((_place: FoundPlace) => new Promise<string>((arrive) => arrivals.push(arrive)));
  const ended = jest.fn();
  const chooseIn = async (text: string) => {
    await act(async () => void choosePlace(async () => [park, hill], lookUp).then(ended));
    fireEvent.changeText(screen.getByLabelText('Search for a place'), 'bengaluru');
    fireEvent.press(await screen.findByText(text));
    // This second press comes while the first lookup is still pending and must not start another.
    fireEvent.press(screen.getByText(hill.text));
  };

  await chooseIn(park.text);
  expect([lookUp.mock.calls, ended.mock.calls]).toEqual([[[park]], []]);
  fireEvent.press(screen.getByText('Close'));
  await waitFor(() => expect(ended).toHaveBeenLastCalledWith(null));
  // What comes too late ends neither the search that is open by then, nor the last one a second time.
  await chooseIn(park.text);
  // Answers the lookup of the search that was closed: the new one must stay open, and the only end
  // so far is the null.
  await act(async () => arrivals[0]?.('560001'));
  expect([screen.queryAllByText('Close').length, ended.mock.calls.length]).toEqual([1, 1]);
  await act(async () => arrivals[1]?.('560001'));
  expect(ended).toHaveBeenLastCalledWith('560001');
  expect(screen.queryByText('Close')).toBeNull();
});

test('the place search tells a place that nobody knows from a search that failed', async () => {
  render(<PlaceSearch />);
  const type = (words: string) => fireEvent.changeText(screen.getByLabelText('Search for a place'), words);
  await search(async () => {
    type('xyzzy');
    expect(await screen.findByText(/^No place found/)).toBeOnTheScreen();
    settings.placesHost = 'http://127.0.0.1:9';
    type('cubbon');
    expect(await screen.findByText(/^The search did not work/)).toBeOnTheScreen();
    settings.placesHost = addressesOn(shop.origin).placesHost;
    // Nothing is typed anew, so the retry has to repeat "cubbon" by itself.
    fireEvent.press(screen.getByText('Try again'));
    fireEvent.press(await screen.findByText(/^Cubbon Park/));
  });
});

const buildKey = settings.placesKeyIos;

// A spare key goes before the usual one, and that before the key of the build. With a single spare
// the random choice has only one index, so the row is predictable.
test.each([
  ['the document', { ios_place_key: 'usual', ios_more_key: [] }, 'usual'],
  ['its spare keys', { ios_place_key: 'usual', ios_more_key: ['spare'] }, 'spare'],
  ['the build without a key in the document', {}, buildKey],
  ['the build when the document cannot be read', 'no JSON', buildKey],
  ['the build when there is no document', undefined, buildKey],
])('the place search takes its key from %s', async (_from, document, key) => {
  const data = typeof document === 'string' ? document : JSON.stringify(document);
  const reply = document === undefined ? { status: 404 } : { status: 200, data };
  shop.faults.add({ operation: 'getJsonFromContentId', kind: 'fail', reply });
  await initialiseGoogleApiKey();
  render(<PlaceSearch />);
  await search(choose);
  // One request for the suggestions and one for the chosen place; both must carry the key.
  expect(keys()).toEqual([key, key]);
});
