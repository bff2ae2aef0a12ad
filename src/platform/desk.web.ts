import { Keyboard } from 'react-native';
import { pressChoicesByKeys } from './choiceKeys.web';
import { dragStrips } from './dragStrips.web';
import { scrollPageInFront } from './frontScroll.web';
import { hasScreenKeyboard } from './screenKeyboard.web';
import { keepButtonsInReach, leadBackToEnd } from './sheetFocus.web';

/** What people at a desk expect of every page, and React Native Web does not see to. */
export const serveDesk = (): void => {
  pressChoicesByKeys();
  dragStrips();
  scrollPageInFront();
  keepButtonsInReach();
  leadBackToEnd();
  // Putting it away would only take the focus from the field.
  if (!hasScreenKeyboard) Keyboard.dismiss = () => undefined;
};
