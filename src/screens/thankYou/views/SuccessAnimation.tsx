/*
 * Plays a tick on a growing disc for one and a half seconds, then calls the model's
 * onAnimationEnd, which ends the celebration and goes on with what follows a paid order. A single
 * animated value drives both sizes and the opacity, so they stay in step.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, Text, View } from 'react-native';
import { useAnnouncement } from '@/components/texts/useAnnouncement';
import { Color } from '@/theme/color';
import { centred, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useThankYou } from '../thankYouContext';

const SIZE = 120;
const DURATION = 1500;

/** A tick that grows on a green disc, once. */
export const SuccessAnimation = () => {
  const { onAnimationEnd } = useThankYou();
  useAnnouncement('Your order has been placed');
  // The initializer makes the value once, and it outlives redraws; a new one each time would
  // restart the effect below.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Runs to 2 and not to 1: disc and opacity are clamped and complete at 1, while the tick takes
    // the raw value as its scale and grows on to double size.
    const move = Animated.timing(progress, {
      toValue: 2,
      duration: DURATION,
      useNativeDriver: Platform.OS !== 'web',
    });
    // finished is false when stop() below cuts the move short, so a page left halfway does not
    // report an end.
    move.start(({ finished }) => finished && onAnimationEnd());
    return () => move.stop();
  }, [progress, onAnimationEnd]);

  // Slow at first, then fast: at 0.4 the disc has a quarter of its size, at 0.7 it has 0.625. The
  // tick lies inside it, so the scales multiply: at 0.4 the tick shows at 0.4 × 0.25 = 0.1.
  const disc = progress.interpolate({
    inputRange: [0, 0.4, 1],
    outputRange: [0, 0.25, 1],
    extrapolate: 'clamp',
  });
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View role="status" style={styles.page}>
      <Animated.View style={[styles.disc, { transform: [{ scale: disc }] }]}>
        <Animated.View style={{ opacity, transform: [{ scale: progress }] }}>
          <MaterialIcons aria-hidden name="check" size={36} color={Color.WHITE} />
        </Animated.View>
      </Animated.View>
      <Text style={[textStyle.lPrimaryBlackBold, styles.text]}> Your order has been placed </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { ...centred, flex: 1 },
  disc: { ...centred, ...square(SIZE), borderRadius: SIZE / 2, backgroundColor: Color.GREEN },
  text: { marginTop: 100 },
});
