/** Goes on when the splash is on the screen; a phone shows it by itself. */
export const afterFirstPaint = (goOn: () => void): void => goOn();
