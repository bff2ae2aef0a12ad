/** @jest-environment jsdom */
import { filmScript } from './filmScript';

test('a film waits in silence, tells when it plays, and stops when the app says so', () => {
  // jsdom does not play media, so `pause` is replaced, and its calls can be counted.
  const pause = jest.spyOn(HTMLMediaElement.prototype, 'pause').mockImplementation();
  const postMessage = jest.fn();
  Object.assign(window, { ReactNativeWebView: { postMessage } });
  document.body.innerHTML = '<video autoplay></video>';
  // biome-ignore lint/security/noGlobalEval: as the web view does
  const run = () => window.eval(filmScript);

  // `eval` gives the value of the last statement, the `true;` after the function.
  expect(run()).toBe(true);
  const film = document.querySelector('video');
  expect(film).toMatchObject({ autoplay: false, muted: true });
  expect(pause).toHaveBeenCalledTimes(1);

  // The replaced `pause` fires no event, so both are sent by hand.
  film?.dispatchEvent(new Event('play'));
  film?.dispatchEvent(new Event('pause'));
  expect(postMessage.mock.calls).toEqual([['play'], ['pause']]);

  // Android posts to the document, iOS to the window.
  for (const target of [document, window]) {
    target.dispatchEvent(new MessageEvent('message', { data: 'hello' }));
    target.dispatchEvent(new MessageEvent('message', { data: 'pause' }));
  }
  // One from the start and one for each target; 'hello' adds none.
  expect(pause).toHaveBeenCalledTimes(3);

  // Without a video the function returns early, yet the script still ends in `true`.
  document.body.innerHTML = '<p>No film here</p>';
  expect(run()).toBe(true);
});
