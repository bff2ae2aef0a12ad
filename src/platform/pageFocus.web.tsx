import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';

const HEADING = 'h1, h2, [role="heading"]';

const isDialogOpen = (): boolean => document.querySelector('[aria-modal="true"]') !== null;

/** Somebody goes from one thing to the next by keys, and has to see where the focus is. */
let isByKeys = false;
addEventListener('keydown', ({ key }) => (isByKeys ||= key === 'Tab'), true);
addEventListener('pointerdown', () => (isByKeys = false), true);

const focus = (place: HTMLElement): void => {
  place.focus({ preventScroll: true });
  if (isByKeys) return;
  // After typing, browsers draw a frame around whatever gets the focus next.
  const { outline } = place.style;
  place.style.outline = 'none';
  place.addEventListener('blur', () => (place.style.outline = outline), { once: true });
};

/** The last thing on a page that had the focus. */
interface Trace {
  current: HTMLElement | null;
}

/**
 * Leads whoever uses keys or a screen reader to a page that has come to the front, also from a sheet: to where they were
 * before, else to its heading, unless a field of the page has the focus already. The heading also names the window, or a
 * page of the site that is shown without one. Ends with the answer.
 */
const leadTo = (page: Element, trace: Trace): (() => void) => {
  let place: Element | null = null;
  const look = () => {
    const heading = page.querySelector<HTMLElement>(HEADING);
    const title = heading?.textContent?.trim() || page.querySelector('iframe')?.title;
    document.title = title ? `${title} | Velora` : 'Velora';

    if (isDialogOpen()) place = null;
    // What takes the place of a page that has loaded has a heading of its own.
    else if (!place?.isConnected) {
      const isHere = page.contains(document.activeElement);
      place = isHere ? document.activeElement : trace.current?.isConnected ? trace.current : heading;
      if (isHere || !(place instanceof HTMLElement)) return;
      if (place === heading) Object.assign(heading, { tabIndex: -1 }).style.outline = 'none';
      focus(place);
    }
  };
  look();
  // A heading may come late, and change. Sheets are drawn beside the page.
  const observer = new MutationObserver(look);
  observer.observe(page, { childList: true, characterData: true, attributeFilter: ['title'], subtree: true });
  observer.observe(document.body, { childList: true });
  return () => observer.disconnect();
};

/** Stands around a page. */
export const PageFocus = ({ children }: { children: ReactNode }) => {
  const isInFront = useIsFocused();
  const page = useRef<HTMLDivElement>(null);
  const trace = useRef<HTMLElement>(null);

  useEffect(() => {
    const element = page.current;
    if (!isInFront || !element) return undefined;
    const endLeading = leadTo(element, trace);
    const follow = ({ target }: FocusEvent) => {
      // Coming back to a text box would open a phone's keyboard.
      trace.current = (target as Element).matches('input, textarea') ? null : (target as HTMLElement);
    };
    element.addEventListener('focusin', follow);
    return () => {
      endLeading();
      element.removeEventListener('focusin', follow);
    };
  }, [isInFront]);
  return (
    <div ref={page} style={{ display: 'contents' }}>
      {children}
    </div>
  );
};
