import { pressChoicesByKeys } from './choiceKeys.web';
import { dragStrips } from './dragStrips.web';
import { scrollPageInFront } from './frontScroll.web';
import { keepButtonsInReach } from './sheetFocus.web';

/** What people at a desk expect of every page, and React Native Web does not see to. */
export const serveDesk = (): void => {
  pressChoicesByKeys();
  dragStrips();
  scrollPageInFront();
  keepButtonsInReach();
};
