import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether somebody has asked their phone, or browser, for less motion. */
export const useLessMotion = (): boolean => {
  const [isAskedFor, setAskedFor] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setAskedFor);
    const listener = AccessibilityInfo.addEventListener('reduceMotionChanged', setAskedFor);
    return () => listener.remove();
  }, []);
  return isAskedFor;
};
