import { Animated, Platform } from 'react-native';

const PASSES = 1000;

/** Sweeps the light strip of a `ButtonPage` again and again, each time from where the number stands now. */
export const animatedStrip = (startValue: Animated.Value, toValue: number, duration: number): void => {
  const pass = Animated.timing(startValue, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });
  Animated.loop(pass, { iterations: PASSES }).start();
};

export const AnimatedUtils = { animatedStrip };
