/*
 * Draws a ring whose size and opacity both hang on one animated value, which runs from 0 to 1 in a
 * loop from mounting to unmounting.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { Color } from '@/theme/color';
import { square } from '@/theme/layout';

const CYCLE = 1500;

/** A ring that pulses as long as it is there. */
export const CircleWave = ({ size }: { size: number }) => {
  const [cycle] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const pulse = Animated.timing(cycle, {
      toValue: 1,
      duration: CYCLE,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    });
    const pulses = Animated.loop(pulse);
    pulses.start();
    return () => pulses.stop();
  }, [cycle]);
  // Halfway through a cycle a ring of 90 measures 135, and it is back at 90 at the end. Meanwhile
  // the opacity falls from 1 to 0.
  const scale = cycle.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.5, 1] });
  return (
    <Animated.View
      style={[
        styles.ring,
        square(size),
        { borderRadius: size / 2, opacity: Animated.subtract(1, cycle), transform: [{ scale }] },
      ]}
    />
  );
};

const styles = StyleSheet.create({ ring: { borderWidth: 2, borderColor: Color.C_GRAY } });
