import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Counts seconds down by the clock: ticks come late, or not at all, while the app is in the background. At the end the last
 * one stays, and `onEnd` is called each second, until there are fresh ones or the countdown is taken away. One that
 * `isFinal` runs to 0 and calls it once.
 */
export const useSecondsLeft = (seconds: number, onEnd: () => void, isFinal = false): number => {
  const [count, setCount] = useState({ seconds, left: seconds });
  // Fresh seconds show at once: an effect would draw the page without them first, and it would jump.
  if (count.seconds !== seconds) setCount({ seconds, left: seconds });
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (!(seconds > 0)) return;
    const start = Date.now();
    const timer = setInterval(() => {
      const now = seconds - Math.round((Date.now() - start) / 1000);
      setCount({ seconds, left: Math.max(now, isFinal ? 0 : 1) });
      if (now > 0) return;
      if (isFinal) clearInterval(timer);
      end();
    }, 1000);
    return () => clearInterval(timer);
  }, [seconds, isFinal]);

  return count.left;
};
