import { useLayoutEffect, useState } from 'react';

/** Milliseconds in which nobody has read what has come up. */
const TO_READ = 1200;
/** Milliseconds between the taps of somebody who taps on without reading. */
const DRUMMING = 800;

/** Whether it is too early for a finger to mean what is on show. Each tap is to be told with `hear`. */
export const useReadingTime = (isOnShow: boolean) => {
  const [waits, setWaits] = useState(0);
  const [wait] = useState(() => (milliseconds: number) => {
    setWaits((count) => count + 1);
    setTimeout(() => setWaits((count) => count - 1), milliseconds);
  });
  useLayoutEffect(() => {
    if (isOnShow) wait(TO_READ);
  }, [isOnShow, wait]);
  const isTooEarly = waits > 0;
  return { isTooEarly, hear: () => isTooEarly && wait(DRUMMING) };
};
