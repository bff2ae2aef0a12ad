import { logError } from '@/base/errorLog';

/**
 * Makes a tracker's operation harmless: whatever goes wrong in it, at once or later, is logged under the tag and
 * never reaches the shopper.
 */
export const guarded =
  <Inputs extends unknown[]>(tag: string, work: (...inputs: Inputs) => unknown) =>
  (...inputs: Inputs): void => {
    try {
      Promise.resolve(work(...inputs)).catch((error) => logError(tag, error));
    } catch (error) {
      logError(tag, error);
    }
  };
