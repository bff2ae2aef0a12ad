/** @jest-environment jsdom */
import { act } from 'react';
import { PlaceSuggestions } from './PlaceSuggestions';

// The browser build draws the rows as real DOM buttons, which the `mousedown` and the click below
// can be sent to.
jest.mock('react-native', () => jest.requireActual('react-native-web'));
jest.mock('react-native-safe-area-context', () => ({}));
// Named with its `.web` ending, so that the browser's way of keeping the focus is tried, whatever
// platform jest resolves for.
jest.mock('@/platform/keepFocus', () => jest.requireActual('@/platform/keepFocus.web'));
const { createRoot } = jest.requireActual('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('a suggestion is chosen while the field keeps the focus', async () => {
  const onChoose = jest.fn();
  const place = { placePrediction: { placeId: '1', text: { text: 'Indiranagar, Bengaluru' } } };
  const page = document.body.appendChild(document.createElement('div'));
  await act(async () => createRoot(page).render(<PlaceSuggestions places={[place]} onChoose={onChoose} />));
  const row = page.querySelector('button') as HTMLElement;
  // A browser moves the focus unless somebody prevents it.
  const movesFocus = row.dispatchEvent(new MouseEvent('mousedown', { bubbles: true, cancelable: true }));
  await act(async () => row.click());
  // `dispatchEvent` returns false once a handler has prevented the event, so false means that the
  // focus stays in the field.
  expect(movesFocus).toBe(false);
  expect(onChoose).toHaveBeenCalledWith(place);
});
