/** A phone's browser opens a keyboard on the screen, over the page. */
export const hasScreenKeyboard = window.matchMedia?.('(pointer: coarse)').matches ?? false;
