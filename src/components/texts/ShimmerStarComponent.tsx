import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { pdpPersonalisationEntries } from '@/theme/pdpPersonalisationEntries';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';

const ROTATION_DURATION = 300;
const SPIN_TIMING_DELAY = 1000;
const ANIMATION_INTERVAL = 2000;
const ZOOM_IN_DURATION = 2000;
const ZOOM_IN_ITERATION_DELAY = 2000;
const SHIMMER_DURATION = 1000;
const SHIMMER_PAUSE_DURATION = 1000;
const SHEEN_WIDTH = 40;

const { sequence, delay, loop } = Animated;

const run = (value: Animated.Value, duration: number, easing: (part: number) => number) =>
  Animated.timing(value, { toValue: 1, duration, easing, useNativeDriver: Platform.OS !== 'web' });

/** A title that asks to be noticed: a sheen sweeps over it, and stars beside it pop in and turn. */
export const ShimmerStarComponent = ({ text }: { text: string }) => {
  const [sheen] = useState(() => new Animated.Value(0));
  const [zoom] = useState(() => new Animated.Value(0));
  const [turn] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);

  useEffect(() => {
    const sweeping = loop(
      sequence([run(sheen, SHIMMER_DURATION, Easing.linear), delay(SHIMMER_PAUSE_DURATION)]),
    );
    const popping = loop(
      sequence([run(zoom, ZOOM_IN_DURATION, Easing.out(Easing.quad)), delay(ZOOM_IN_ITERATION_DELAY)]),
    );
    const turning = sequence([
      delay(ANIMATION_INTERVAL),
      loop(
        sequence([
          delay(SPIN_TIMING_DELAY),
          run(turn, ROTATION_DURATION, Easing.linear),
          delay(ANIMATION_INTERVAL - SPIN_TIMING_DELAY - ROTATION_DURATION),
        ]),
      ),
    ]);
    const all = Animated.parallel([sweeping, popping, turning]);
    all.start();
    return () => all.stop();
  }, [sheen, zoom, turn]);

  const translateX = sheen.interpolate({ inputRange: [0, 1], outputRange: [-SHEEN_WIDTH, width] });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-180deg'] });
  const star = (style: object) => (
    <Animated.View style={[style, { transform: [{ rotate }] }]}>
      <Image source={icons.star} style={styles.picture} />
    </Animated.View>
  );

  return (
    <View style={[pdpPersonalisationEntries.animationMainView, styles.label]}>
      <View style={styles.title} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <Text role="heading" style={textStyle.lPrimaryBlackBold}>
          {text}
        </Text>
        <Animated.View style={[styles.sheen, { transform: [{ translateX }] }]}>
          <LinearGradient
            colors={[Color.SHIMMER_GRADIENT_2, Color.SHIMMER_GRADIENT_1, Color.SHIMMER_GRADIENT_2]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.picture}
          />
        </Animated.View>
      </View>
      <Animated.View
        style={[pdpPersonalisationEntries.starAnimationView, { opacity: zoom, transform: [{ scale: zoom }] }]}
      >
        <View style={styles.pair}>
          {star(pdpPersonalisationEntries.starAnimationImageFirst)}
          {star(pdpPersonalisationEntries.starAnimationImageSecond)}
        </View>
        {star(pdpPersonalisationEntries.starAnimationImageThird)}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  // The room beside the title is for the stars.
  label: { alignSelf: 'flex-start', paddingRight: scaled(40) },
  pair: { flexDirection: 'row' },
  title: { overflow: 'hidden' },
  sheen: { position: 'absolute', top: 0, bottom: 0, width: SHEEN_WIDTH, pointerEvents: 'none' },
  picture: { flex: 1 },
});
