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
