/*
 * Plays the native recogniser's events by hand and checks what the listener is told. A silent end
 * counts as an empty result only after a "nomatch" that no error has followed.
 */
import { speechRecognition } from './speechRecognition';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables whose names begin
 * with "mock".
 */
const mockListeners = new Map<string, (heard?: object) => void>();
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    addListener: (event: string, listener: () => void) => {
      mockListeners.set(event, listener);
      return { remove: () => undefined };
    },
    start: () => undefined,
  }),
}));

const ROSES = { results: [{ transcript: 'red roses' }] };

test.each<[events: string[], told: unknown[]]>([
  [['nomatch', 'error', 'end'], ['error']],
  [['nomatch', 'end'], [[]]],
  [['result', 'end'], [['red roses']]],
  [['error', 'end'], ['error']],
])('after %j the search hears %j', async (events, expected) => {
  const told: unknown[] = [];
  await speechRecognition.start('en-US', {
    onResults: (texts) => told.push(texts),
    onError: () => told.push('error'),
  });
  for (const event of events) mockListeners.get(event)?.(event === 'result' ? ROSES : undefined);
  expect(told).toEqual(expected);
});
