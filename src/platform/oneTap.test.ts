/** @jest-environment jsdom */
import './oneTap.web';

test('a dropped tap neither clicks nor takes the focus; keys still do', () => {
  document.body.innerHTML = '<button>Proceed</button><input aria-label="Coupon">';
  const [first, second] = document.body.children;
  // These listeners sit on the document, which the capture phase reaches after the window, so they
  // hear only what the module's own listeners let through.
  const heard: string[] = [];
  for (const type of ['pointerdown', 'touchstart', 'mousedown', 'click'])
    document.addEventListener(
      type,
      ({ target }) => heard.push(`${type} ${(target as Element).tagName}`),
      true,
    );
  /** Whether the browser does what it does by itself. */
  const send = (type: string, target?: Element, detail = 1) => {
    // `isPrimary` is added by hand below, since a pointer without it is not judged. A `detail` of
    // 0 marks a click made by keys.
    const event = new MouseEvent(type, { detail, bubbles: true, cancelable: true });
    // False means that something called `preventDefault`.
    return target?.dispatchEvent(Object.assign(event, { isPrimary: true }));
  };
  const tap = (target?: Element) =>
    ['pointerdown', 'touchstart', 'mousedown', 'click'].map((type) => send(type, target));

  expect(tap(first)).toEqual([true, true, true, true]);
  expect(heard.splice(0)).toEqual([
    'pointerdown BUTTON',
    'touchstart BUTTON',
    'mousedown BUTTON',
    'click BUTTON',
  ]);
  // The finger may still scroll.
  expect(tap(second)).toEqual([false, true, false, false]);
  // The touchstart returned true and is still missing here: its default stays, but it is stopped
  // on its way.
  expect(heard.splice(0)).toEqual(['pointerdown INPUT']);
  // The tap before is still marked as dropped; only the 0 lets this click through.
  expect(send('click', second, 0)).toBe(true);
  expect(heard).toEqual(['click INPUT']);
});
