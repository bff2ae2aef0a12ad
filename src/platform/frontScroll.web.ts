import { findScroller } from './scrollers.web';

/** How many heights of the page a key moves it by. */
const KEYS: Record<string, number | undefined> = {
  ' ': 0.9,
  PageDown: 0.9,
  PageUp: -0.9,
  ArrowDown: 0.1,
  ArrowUp: -0.1,
  End: 1000,
  Home: -1000,
};

const PRESSED = 'a, button, [tabindex="0"]';
const TYPED_INTO = 'input, textarea, select';

/** That of the page or sheet in front, which may not reach up to the middle. */
const findInFront = (): Element | undefined => {
  for (const height of [0.5, 0.8]) {
    const scroller = findScroller(document.elementFromPoint(innerWidth / 2, innerHeight * height), 'Y');
    if (scroller) return scroller;
  }
  return undefined;
};

const turnWheel = ({ target, deltaY, ctrlKey }: WheelEvent): void => {
  if (!ctrlKey && !findScroller(target as Element, 'Y')) findInFront()?.scrollBy(0, deltaY);
};

const takeKey = (event: KeyboardEvent): void => {
  const { key, shiftKey, target } = event;
  const heights = KEYS[key];
  if (!heights || event.defaultPrevented || event.ctrlKey || event.altKey || event.metaKey) return;
  if (!(target instanceof Element) || target.matches(TYPED_INTO)) return;
  // Space presses what can be pressed.
  if ((key === ' ' && target.matches(PRESSED)) || findScroller(target, 'Y')) return;
  const scroller = findInFront();
  if (!scroller) return;
  event.preventDefault();
  const direction = key === ' ' && shiftKey ? -1 : 1;
  scroller.scrollBy({ top: direction * heights * scroller.clientHeight, behavior: 'smooth' });
};

/** Wheel and keys move the page also from beside its column, and from its header. */
export const scrollPageInFront = (): void => {
  window.addEventListener('wheel', turnWheel, { passive: true });
  window.addEventListener('keydown', takeKey);
};
