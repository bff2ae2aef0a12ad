/**
 * Looks every two seconds whether a picture within the window is still loading, and goes on at the
 * first look that finds none. Cancelling ends the looks.
 */
const QUIET_TIME = 2000;

const isOnItsWay = (picture: HTMLImageElement): boolean => {
  const { top, bottom, left, right } = picture.getBoundingClientRect();
  // A picture counts as soon as a part of it lies inside the window.
  return !picture.complete && bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
};

/** On a slow line the pictures on show come first. */
export const whenDrawn = (goOn: () => void): (() => void) => {
  const timer = setInterval(() => {
    if ([...document.images].some(isOnItsWay)) return;
    clearInterval(timer);
    goOn();
  }, QUIET_TIME);
  return () => clearInterval(timer);
};
