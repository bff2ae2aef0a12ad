import { logError } from './errorLog';

/** How long a start may wait for one answer, whoever gives it. */
const LONGEST_WAIT = 10_000;

/**
 * Waits for work that the app can go on without, but not for ever. What fails or takes too long is logged and gives
 * nothing; work that is late still does its part.
 */
export const waitAtMost = async <Value>(
  tag: string,
  work: Promise<Value>,
  longestWait = LONGEST_WAIT,
): Promise<Value | undefined> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLong = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('no answer in time')), longestWait);
  });
  try {
    return await Promise.race([work, tooLong]);
  } catch (error) {
    logError(tag, error);
    return undefined;
  } finally {
    clearTimeout(timer);
  }
};
