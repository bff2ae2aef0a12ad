/*
 * Runs the voice search through a real SearchModel, with the recogniser and the alerts replaced by
 * mocks. Each test calls speak, which opens the sheet, and then plays the recogniser by calling
 * the listener that was handed to start. Time is faked, so the wait before a search is stepped
 * over by hand. What is checked is the state of the store, the navigation that was recorded and,
 * once, the stored history.
 */
import { showAlert, showNotice } from '@/platform/alert';
import { type SpeechListener, type SpeechPermission, speechRecognition } from '@/platform/speechRecognition';
import { testNavigation } from '../../../../scripts/testNavigation';
import { SearchModel } from './searchModel';
import { SearchUtils } from './searchUtils';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(), showNotice: jest.fn() }));
jest.mock('@/platform/speechRecognition', () => ({
  speechRecognition: {
    isAvailable: jest.fn(() => true),
    askForMicrophone: jest.fn(async () => 'granted'),
    askForRecognition: jest.fn(async () => 'granted'),
    start: jest.fn(async () => undefined),
    stop: jest.fn(async () => undefined),
    cancel: jest.fn(async () => undefined),
  },
}));

const recogniser = jest.mocked(speechRecognition);

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the implementations, so permissions are "granted" again in
  // each test unless it says otherwise.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const speak = async () => {
  const { navigation, went } = testNavigation();
  const search = new SearchModel({ fromScreen: 'home' }, navigation);
  await search.voice.handleVoiceSearchPermissions();
  /** What the recogniser tells its last listener. */
  const hear = (tell: (listener: SpeechListener) => void) => {
    // Looked up at each call, since a new start brings a new listener. Without any start there is
    // none, and nothing is told.
    const [, listener] = recogniser.start.mock.lastCall ?? [];
    if (listener) tell(listener);
    // 100 ms let the pending promises settle, yet stay well below the 2000 ms for which a result
    // is held.
    return jest.advanceTimersByTimeAsync(100);
  };
  return { search, went, hear, state: () => search.store.getState() };
};

test('what was said is shown, then searched and remembered', async () => {
  const { hear, state, went } = await speak();
  await hear(({ onResults }) => onResults([]));
  // An empty result starts the recogniser a second time and leaves the sheet open.
  expect([recogniser.start.mock.calls.length, state().isVoicePressed]).toEqual([2, true]);
  await hear(({ onResults }) => onResults(['red roses', 'red rows']));
  expect(state()).toMatchObject({ isFormVoice: true, searchText: 'red roses', results: 'red roses' });
  expect(went).toEqual([]);
  // Up to here the result is shown but not searched; these 2000 ms carry the clock past the hold.
  await jest.advanceTimersByTimeAsync(2000);
  expect(state().isVoicePressed).toBe(false);
  expect(went).toMatchObject([['replace', 'GiftListScreen', { searchString: 'red roses', from: 'QUERY' }]]);
  expect((await SearchUtils.getRecentlySearchedText())[0]).toEqual({ text: 'red roses', isFromVoice: true });
});

test('a sheet that is closed searches nothing', async () => {
  const { search, hear, state, went } = await speak();
  await hear(({ onResults }) => onResults(['red roses']));
  search.voice.cancel();
  // Far beyond the hold: a timer that had outlived the closing would have searched by now.
  await jest.advanceTimersByTimeAsync(5000);
  expect([went, state().searchText, state().isVoicePressed]).toEqual([[], 'red roses', false]);
  // The next one listens, and does not show what the last has heard.
  search.onClearPressed();
  await search.voice.handleVoiceSearchPermissions();
  expect(state()).toMatchObject({ isVoicePressed: true, isFormVoice: false, results: '' });
});

test('when nothing was understood the shopper can try again', async () => {
  const { search, hear, state } = await speak();
  await hear(({ onError }) => onError());
  expect(state().error).toBe('error');
  await search.voice.start();
  expect(state().error).toBe('');
  await hear(({ onResults }) => onResults(['cake']));
  // An error that comes after a result must not replace it by the error page.
  await hear(({ onError }) => onError());
  expect(state()).toMatchObject({ error: '', isFormVoice: true });
});

const ASKS_FOR_MICROPHONE = expect.stringContaining('access of Microphone');
const ASKS_FOR_RECOGNITION = expect.stringContaining('access of Speech Recognition');

// The first row needs a system of "ios": elsewhere recognition is not asked for and counts as
// granted. The last row expects no alert, since a microphone that is "denied" and not "blocked"
// ends without a word.
test.each<[SpeechPermission, SpeechPermission, unknown]>([
  ['granted', 'denied', ASKS_FOR_RECOGNITION],
  ['blocked', 'granted', ASKS_FOR_MICROPHONE],
  ['denied', 'granted', undefined],
])('microphone %s, recognition %s: nobody listens', async (microphone, recognition, message) => {
  recogniser.askForMicrophone.mockResolvedValueOnce(microphone);
  recogniser.askForRecognition.mockResolvedValueOnce(recognition);
  const { state } = await speak();
  expect(state().isVoicePressed).toBe(false);
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toEqual(message);
});

test('a phone without speech recognition says so', async () => {
  recogniser.isAvailable.mockReturnValueOnce(false);
  const { state } = await speak();
  expect(showNotice).toHaveBeenCalledWith(expect.stringContaining('not available'));
  expect([recogniser.askForMicrophone.mock.calls, state().isVoicePressed]).toEqual([[], false]);
});
