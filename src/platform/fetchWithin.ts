/** Thrown when an answer takes too long. Whoever was asked may have done what it was asked for. */
export const TOO_LATE = new Error('no reply in time');

/**
 * Asks an address and reads what it answers, in so many milliseconds. The time ends the waiting by itself: an iPhone never
 * tells that a connection was lost in the middle of an answer, nor that the request was given up.
 */
export const fetchWithin = async <Answer>(
  limit: number,
  url: string,
  request: RequestInit,
  read: (response: Response) => Promise<Answer>,
): Promise<Answer> => {
  const asking = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      reject(TOO_LATE);
      asking.abort();
    }, limit);
  });
  const answer = async () =>
    read(await fetch(url, { ...request, credentials: 'omit', signal: asking.signal }));
  try {
    return await Promise.race([answer(), tooLate]);
  } finally {
    clearTimeout(timer);
  }
};
