/*
 * Draws a heading with a strip of gradient running across it and a group of three stars at its
 * side. `LoopedMotion` does all the moving from the ends and pauses given here. The only state is
 * the measured width of the title, which sets how far the gradient travels. The stars have two
 * motions, one inside the other: the group fades in and grows as a whole, while each star turns on
 * its own.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { LoopedMotion } from '@/platform/loopedMotion';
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
/**
 * Both the width of the sheen and how far left of the title it starts, so that it begins just out
 * of sight.
 */
const SHEEN_WIDTH = 40;

const BEFORE_TITLE = { translateX: -SHEEN_WIDTH };
const UNSEEN = { opacity: 0, scale: 0 };
const WHOLE = { opacity: 1, scale: 1 };
const UPRIGHT = { rotate: '0deg' };
const TURNED = { rotate: '-180deg' };

/**
 * The pause, the turn and the rest add up to `ANIMATION_INTERVAL`: 1000 + 300 + 700 = 2000.
 * `before` and the turn together must stay within that interval, or `after` becomes negative.
 */
const Star = ({ style }: { style: object }) => (
  <LoopedMotion
    from={UPRIGHT}
    to={TURNED}
    duration={ROTATION_DURATION}
    easing="linear"
    delay={ANIMATION_INTERVAL}
    before={SPIN_TIMING_DELAY}
    after={ANIMATION_INTERVAL - SPIN_TIMING_DELAY - ROTATION_DURATION}
    style={style}
  >
    <Image source={icons.star} style={styles.picture} />
  </LoopedMotion>
);

/** A title that asks to be noticed: a sheen sweeps over it, and stars beside it pop in and turn. */
export const ShimmerStarComponent = ({ text }: { text: string }) => {
  // Stays 0 until the first layout. For a title 180 wide the sheen then runs from -40 to 180,
  // which is just past the right edge.
  const [width, setWidth] = useState(0);
  return (
    <View style={[pdpPersonalisationEntries.animationMainView, styles.label]}>
      <View style={styles.title} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <Text role="heading" style={textStyle.lPrimaryBlackBold}>
          {text}
        </Text>
        <LoopedMotion
          from={BEFORE_TITLE}
          to={{ translateX: width }}
          duration={SHIMMER_DURATION}
          easing="linear"
          after={SHIMMER_PAUSE_DURATION}
          style={styles.sheen}
        >
          <LinearGradient
            colors={[Color.SHIMMER_GRADIENT_2, Color.SHIMMER_GRADIENT_1, Color.SHIMMER_GRADIENT_2]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.picture}
          />
        </LoopedMotion>
      </View>
      <LoopedMotion
        from={UNSEEN}
        to={WHOLE}
        duration={ZOOM_IN_DURATION}
        easing="ease-out"
        after={ZOOM_IN_ITERATION_DELAY}
        style={pdpPersonalisationEntries.starAnimationView}
      >
        <View style={styles.pair}>
          <Star style={pdpPersonalisationEntries.starAnimationImageFirst} />
          <Star style={pdpPersonalisationEntries.starAnimationImageSecond} />
        </View>
        <Star style={pdpPersonalisationEntries.starAnimationImageThird} />
      </LoopedMotion>
    </View>
  );
};

/**
 * `title` clips the sheen outside its edges, and `sheen` lets touches through to what lies below.
 * `picture` only fills its parent, so the gradient and the stars take their size from the motion
 * around them.
 */
const styles = StyleSheet.create({
  // The room beside the title is for the stars.
  label: { alignSelf: 'flex-start', paddingRight: scaled(40) },
  pair: { flexDirection: 'row' },
  title: { overflow: 'hidden' },
  sheen: { position: 'absolute', top: 0, bottom: 0, width: SHEEN_WIDTH, pointerEvents: 'none' },
  picture: { flex: 1 },
});
