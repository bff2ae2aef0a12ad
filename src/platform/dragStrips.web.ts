import { findScroller } from './scrollers.web';

/** Pixels after which a mouse means to drag. */
const DRAG = 10;

interface Drag {
  strip: Element;
  /** Where the mouse and the strip were when it began. */
  mouse: number;
  offset: number;
  hasMoved: boolean;
}

let drag: Drag | undefined;

/** One that turns slide by slide can't rest between two of them. */
const isSnapping = (strip: Element): boolean => getComputedStyle(strip).scrollSnapType !== 'none';

const begin = ({ pointerType, button, target, clientX }: PointerEvent): void => {
  const strip = pointerType === 'mouse' && button === 0 ? findScroller(target as Element, 'X') : undefined;
  drag = strip && { strip, mouse: clientX, offset: strip.scrollLeft, hasMoved: false };
};

const move = ({ buttons, clientX }: PointerEvent): void => {
  // The button may have come up outside the window.
  if (!drag || !buttons) return;
  const distance = clientX - drag.mouse;
  drag.hasMoved ||= Math.abs(distance) > DRAG;
  if (drag.hasMoved && !isSnapping(drag.strip)) drag.strip.scrollLeft = drag.offset - distance;
};

const letGo = (): void => {
  if (!drag?.hasMoved) drag = undefined;
};

/** The browser takes the end of a drag for a click. */
const end = (click: MouseEvent): void => {
  // A key clicks, too, at no place.
  if (!drag?.hasMoved || !click.detail) return;
  click.stopPropagation();
  click.preventDefault();
  const { strip, mouse } = drag;
  drag = undefined;
  if (isSnapping(strip))
    strip.scrollBy({ left: Math.sign(mouse - click.clientX) * strip.clientWidth, behavior: 'smooth' });
};

/** A browser scrolls sideways by finger, not by mouse. */
export const dragStrips = (): void => {
  window.addEventListener('pointerdown', begin, { capture: true });
  window.addEventListener('pointermove', move);
  window.addEventListener('pointerup', letGo);
  window.addEventListener('click', end, { capture: true });
  // It would mark the texts of the strip, or carry a link away.
  for (const type of ['selectstart', 'dragstart'])
    window.addEventListener(type, (event) => drag && event.preventDefault());
};
