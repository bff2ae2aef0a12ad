/*
 * Plays keyboard events to a rendered view and reads the padding that results. The native
 * measurement is replaced by a fixed frame, so the room is plain arithmetic: the foot of the view
 * less the top of the keyboard. React Native's keyboard module outlives each render and remembers
 * a shown keyboard, which some tests use and the clean-up after each test undoes.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, type KeyboardEventName, StyleSheet, View } from 'react-native';
import { AboveKeyboard, type AboveKeyboardProps } from './aboveKeyboard';
import { PageAboveKeyboard } from './pageAboveKeyboard';
import { webViewUserAgent } from './webViewUserAgent';

jest.mock('./webViewUserAgent', () => ({ webViewUserAgent: jest.fn() }));

/**
 * The view's foot is at 100 + 744 = 844, so a keyboard whose top is at 508 covers 336.
 */
const UP = { screenX: 0, screenY: 508, width: 390, height: 336 };
const DOWN = { ...UP, screenY: 844 };
/** As an iPhone tells it where things fade instead of moving. */
const FADED = { screenX: 0, screenY: 0, width: 0, height: 0 };

const move = (name: KeyboardEventName, endCoordinates: typeof UP) =>
  act(() => void DeviceEventEmitter.emit(name, { endCoordinates, duration: 0, easing: 'keyboard' }));

const show = (props?: AboveKeyboardProps) => render(<AboveKeyboard testID="page" {...props} />);
const room = () => StyleSheet.flatten(screen.getByTestId('page').props.style).paddingBottom;

beforeEach(() => {
  // It stands below a header, in a window 844 points high.
  const measureInWindow = (tell: (...place: number[]) => void) => tell(0, 100, 390, 744);
  Object.assign(View.prototype, { measureInWindow });
});
// Without this, `Keyboard.metrics()` would still report the keyboard, and the next test would
// begin with room already made.
afterEach(() => move('keyboardDidHide', DOWN));

test('what stands below a header makes room for all of the keyboard, and takes it back', async () => {
  await show();
  const rooms = [room()];
  for (const [name, place] of [
    ['keyboardWillShow', UP],
    ['keyboardWillHide', DOWN],
    ['keyboardDidShow', UP],
    ['keyboardWillHide', FADED],
  ] as const) {
    await move(name, place);
    rooms.push(room());
  }
  // `FADED` has its top at 0, which would give 844 if its height of 0 were not looked at first.
  expect(rooms).toEqual([0, 336, 0, 336, 0]);
});

test('the keyboard takes the place of a padding at the foot', async () => {
  await show({ style: { paddingBottom: 80 } });
  expect(room()).toBe(80);
  await move('keyboardDidShow', UP);
  // The larger padding replaces the view's own: 336, not 336 + 80.
  expect(room()).toBe(336);
  await move('keyboardDidHide', DOWN);
  expect(room()).toBe(80);
});

test('a keyboard that was there first counts, unless it is about to go', async () => {
  await move('keyboardDidShow', UP);
  await show();
  expect(room()).toBe(336);
  await screen.unmount();
  // The keyboard is still up, but `keyboardStays: false` leaves out the first look at it; later
  // events count as usual.
  await show({ keyboardStays: false });
  expect(room()).toBe(0);
  await move('keyboardDidShow', UP);
  expect(room()).toBe(336);
});

test.each([
  ['an older web view of Android', 'Linux; Android 14; wv) Chrome/138.0.7204.179 Mobile Safari/537.36', 336],
  [
    'one that makes room by itself',
    'Linux; Android 14; wv) Chrome/139.0.7258.62 Mobile Safari/537.36',
    undefined,
  ],
  ['an iPhone', 'iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148', undefined],
])('a web page in %s', async (_what, agent, expected) => {
  jest.mocked(webViewUserAgent).mockResolvedValue(`Mozilla/5.0 (${agent}`);
  await move('keyboardDidShow', UP);
  render(<PageAboveKeyboard>{null}</PageAboveKeyboard>);
  // Lets the promise of the mocked user agent settle before the padding is read.
  await act(async () => undefined);
  expect(StyleSheet.flatten(screen.root.props.style).paddingBottom).toBe(expected);
});
