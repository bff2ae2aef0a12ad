/** @jest-environment jsdom */
import { pressWithSpace } from './spaceKey.web';

test('Space presses a choice once, and leaves text boxes and buttons alone', () => {
  pressWithSpace();
  document.body.innerHTML = '<div role="radio"></div><div role="checkbox"></div><input><button></button>';
  const pressed: string[] = [];
  document.addEventListener('click', ({ target }) =>
    pressed.push((target as Element).getAttribute('role') ?? ''),
  );

  // dispatchEvent gives false when a listener has prevented the default, so false means that Space
  // was taken from the page.
  const wasKept = [...document.body.children].map((element) => {
    const press = (repeat: boolean) =>
      element.dispatchEvent(
        new KeyboardEvent('keydown', { key: ' ', repeat, bubbles: true, cancelable: true }),
      );
    const isLeft = press(false);
    // A key held down repeats: its default is prevented too, but it must not click again, hence
    // one entry for each choice below.
    press(true);
    return isLeft;
  });
  expect(pressed).toEqual(['radio', 'checkbox']);
  expect(wasKept).toEqual([false, false, true, true]);
});
