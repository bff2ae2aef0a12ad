/** Milliseconds after a press that ran, in which further presses do not count. */
const PRESS_GAP = 500;

/** For what must not happen twice. The answer is asked with each press: false for a hasty second one. */
export const createPressGap = (): (() => boolean) => {
  let lastRun = Number.NEGATIVE_INFINITY;
  return () => {
    const now = Date.now();
    const gap = now - lastRun;
    // A negative gap means that the device's clock was set back.
    if (gap >= 0 && gap < PRESS_GAP) return false;
    lastRun = now;
    return true;
  };
};
