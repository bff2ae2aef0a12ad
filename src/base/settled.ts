import { logError } from './errorLog';

/** How long a start may wait for one answer, whoever gives it. */
const LONGEST_WAIT = 10_000;

/**
 * Waits for work that the app can go on without, but not for ever: what fails or takes too long is logged. Work that
 * is late still does its part.
 */
export const settled = async (
  tag: string,
  work: Promise<unknown>,
  longestWait = LONGEST_WAIT,
): Promise<void> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLong = new Promise((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('no answer in time')), longestWait);
  });
  try {
    await Promise.race([work, tooLong]);
  } catch (error) {
    logError(tag, error);
  } finally {
    clearTimeout(timer);
  }
};
