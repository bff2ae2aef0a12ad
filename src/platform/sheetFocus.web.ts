import { UIManager } from 'react-native';

/** The parts of React Native Web's `UIManager` that its types leave out. */
const manager = UIManager as unknown as { focus: (element: HTMLElement) => void };

/**
 * A sheet that closes gives the focus back. React Native Web does not count buttons to what takes the focus by itself,
 * and would from then on keep the Tab key from them.
 */
export const keepButtonsInReach = (): void => {
  const { focus } = manager;
  manager.focus = (element) => (element.matches('button') ? element.focus() : focus(element));
};

/**
 * Shift and Tab lead from a sheet's start on to its end. React Native Web has an unseen stop before and behind each
 * sheet, and goes from both to the start.
 */
export const leadBackToEnd = (): void => {
  const goOn = ({ target, relatedTarget }: FocusEvent): void => {
    if (!(target instanceof Element && target.matches('[role="presentation"][tabindex="0"]'))) return;
    const sheet = target.nextElementSibling;
    if (!sheet?.contains(relatedTarget as Node | null)) return;
    const places = [...sheet.querySelectorAll<HTMLElement>('*')].filter(({ tabIndex }) => tabIndex >= 0);
    places.reverse().find((place) => {
      place.focus();
      // A group of choices gives it to the one that is taken.
      return sheet.contains(document.activeElement);
    });
  };
  // Before React Native Web hears of it.
  window.addEventListener('focus', goOn, { capture: true });
};
