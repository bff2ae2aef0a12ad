/** @jest-environment jsdom */
import { pressChoicesByKeys } from './choiceKeys.web';

// Once is enough for both tests: the listeners sit on the document and outlast each new body.
beforeAll(pressChoicesByKeys);

const all = () => [...document.body.querySelectorAll<HTMLElement>('[tabindex], input, button')];
/** Whether the browser is left to do what it does with the key. */
const press = (target: Element, key: string, repeat = false) =>
  target.dispatchEvent(new KeyboardEvent('keydown', { key, repeat, bubbles: true, cancelable: true }));

test('Space presses a choice once, and leaves text boxes and buttons alone', () => {
  document.body.innerHTML =
    '<div role="radio" tabindex="0"></div><div role="checkbox" tabindex="0"></div><input><button></button>';
  const pressed: string[] = [];
  document.addEventListener('click', ({ target }) =>
    pressed.push((target as Element).getAttribute('role') ?? ''),
  );
  // Each element gets Space twice, the second time as a held key, which must not click again.
  // False means that the browser's own action was prevented.
  const wasLeft = all().map((element) => {
    const isLeft = press(element, ' ');
    press(element, ' ', true);
    return isLeft;
  });
  expect(pressed).toEqual(['radio', 'checkbox']);
  expect(wasLeft).toEqual([false, false, true, true]);
});

test('a group is one stop, and arrows pass over what can’t be chosen', () => {
  // Leaving a group restores its stops in a timeout; fake timers hold that back so that the state
  // in between can be checked.
  jest.useFakeTimers();
  const radio = (name: string, place = 0) => `<div role="radio" id="${name}" tabindex="${place}"></div>`;
  document.body.innerHTML = `<div role="radiogroup">${radio('a')}${radio('b', -1)}${radio('c')}</div><button></button>`;
  const [a, b, c, next] = all() as [HTMLElement, HTMLElement, HTMLElement, HTMLElement];
  a.focus();
  // Nothing has a size in jsdom, so no next line is found and the arrow takes the next choice in
  // order. `b` has -1 and is passed over.
  press(a, 'ArrowDown');
  expect(document.activeElement).toBe(c);
  press(c, 'ArrowLeft');
  expect(document.activeElement).toBe(a);

  const places = () => [a, b, c, next].map(({ tabIndex }) => tabIndex);
  press(a, 'Tab');
  // `a` keeps its stop because the focus leaves from it, and `c` is out until the timers run.
  expect(places()).toEqual([0, -1, -1, 0]);
  jest.runAllTimers();
  expect(places()).toEqual([0, -1, 0, 0]);
});
