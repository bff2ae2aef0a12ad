import type { CurrentPlace } from './currentPlace';

const LONGEST_WAIT = 15_000;
/** A position found a minute ago will do. */
const OLDEST = 60_000;

/** A browser knows the position, but no address. */
export const currentPlace = (): Promise<CurrentPlace> =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      ({ message }) => reject(new Error(message)),
      { timeout: LONGEST_WAIT, maximumAge: OLDEST },
    ),
  );
