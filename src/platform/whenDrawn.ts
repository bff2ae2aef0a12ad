/** Milliseconds after which a page has been drawn. */
const QUIET_TIME = 2000;

/** Goes on when the page is there, with what may wait; to be cancelled when the page goes. */
export const whenDrawn = (goOn: () => void): (() => void) => {
  const timer = setTimeout(goOn, QUIET_TIME);
  return () => clearTimeout(timer);
};
