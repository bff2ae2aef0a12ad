import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { type ClockTime, deviceNow, indiaNow, startOf } from './clockTime';

const MINUTE = 60_000;

/** Calls back as each minute begins, and when the app comes to the front again: timers rest in the background. */
export const followClock = (tell: () => void): (() => void) => {
  const waitForMinute = () =>
    setTimeout(
      () => {
        timer = waitForMinute();
        tell();
      },
      MINUTE - (Date.now() % MINUTE),
    );
  let timer = waitForMinute();
  const returns = AppState.addEventListener('change', (state) => {
    if (state === 'active') tell();
  });
  return () => {
    clearTimeout(timer);
    returns.remove();
  };
};

/**
 * What a clock says, for drawing with: the component is drawn again when that changes. Read in any other way, React
 * Compiler would remember the first answer for ever. `read` gives the same for at least a minute: a text, or the start of
 * a day, never the bare time.
 */
export const useClock = <Value extends string | number | boolean>(read: () => Value): Value =>
  useSyncExternalStore(followClock, read);

const today = (): ClockTime => startOf(deviceNow(), 'days');

/** The day on the phone's calendar, by which a page says "Today" and "Tomorrow". */
export const useToday = (): ClockTime => useClock(today);

const indianMinute = (): ClockTime => startOf(indiaNow(), 'minutes');

/** The time in India, by which it is still early enough for today or too late. */
export const useIndianMinute = (): ClockTime => useClock(indianMinute);
