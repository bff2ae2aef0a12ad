import { forgetTap, isSlip } from './taps';

/** What takes a tap. All else belongs to its sheet, or to the page. */
const TAPPED =
  'a, button, input, select, textarea, [tabindex="0"], [aria-disabled="true"], [aria-modal="true"]';

/** All that a browser makes of one tap. */
const EVENTS = [
  ...['pointerdown', 'pointerup', 'pointercancel', 'touchstart', 'touchmove', 'touchend', 'touchcancel'],
  ...['mousedown', 'mouseup', 'click'],
];

let isDropped = false;

const judge = ({ target, isPrimary, clientX: x, clientY: y, timeStamp: time }: PointerEvent): void => {
  if (!isPrimary) return;
  const view = (target as Element).closest(TAPPED);
  const name = view?.getAttribute('aria-label') ?? view?.textContent ?? '';
  isDropped = isSlip({ view, name, x, y, time });
};

const listen = (event: Event): void => {
  if (event.type === 'pointerdown') judge(event as PointerEvent);
  if (event.type === 'pointercancel') forgetTap();
  // Keys and screen readers click without a finger.
  if (!isDropped || ((event as UIEvent).detail === 0 && event.type === 'click')) return;
  // Pointer events press nothing, and whoever waits for the taps to end hears them all, as on a phone.
  if (!event.type.startsWith('pointer')) event.stopImmediatePropagation();
  // No link opens, and no field takes the focus. A finger can still scroll.
  if (!event.type.startsWith('touch')) event.preventDefault();
};

// Before all others: React, the browser's own links and fields.
for (const type of EVENTS) window.addEventListener?.(type, listen, { capture: true });

/** For the view around everything: a quick second tap that hits something else than the first does not count. */
export const oneTap: object = {};
