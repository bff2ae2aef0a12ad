import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

export interface SweepProps {
  distance: number;
  /** Milliseconds of one pass. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Moves its content to the right, again and again, without work for the app. */
export const Sweep = ({ distance, duration, style, children }: SweepProps) => {
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    offset.setValue(0);
    const pass = Animated.timing(offset, {
      toValue: distance,
      duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    });
    const passes = Animated.loop(pass);
    passes.start();
    return () => passes.stop();
  }, [offset, distance, duration]);

  return <Animated.View style={[style, { transform: [{ translateX: offset }] }]}>{children}</Animated.View>;
};
