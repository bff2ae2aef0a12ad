import { useEffect, useState } from 'react';
import { Animated, type EasingFunction, Platform } from 'react-native';

/** A value that goes from 0 to `end` and back, again and again; `duration` is that of one way. */
export const useSwing = (end: number, duration: number, easing?: EasingFunction): Animated.Value => {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(value, { toValue, duration, easing, useNativeDriver: Platform.OS !== 'web' });
    const swing = Animated.loop(Animated.sequence([to(end), to(0)]));
    swing.start();
    return () => swing.stop();
  }, [value, end, duration, easing]);
  return value;
};
