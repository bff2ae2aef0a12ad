/*
 * Slides a gradient bar sideways in an endless `LoopedMotion`; the caller sets its size and pace,
 * not its path.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { LoopedMotion } from '@/platform/loopedMotion';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';

interface AnimatedStripProps {
  stripWidth?: number;
  stripHeight?: number;
  /** Milliseconds of one pass. */
  duration?: number;
}

const START = { translateX: 0 };
/**
 * The distance is the same whatever the strip's width: the default strip covers 0 to 100 at first
 * and 200 to 300 at the end.
 */
const END = { translateX: 200 };

/** A light that runs over its parent again and again. */
export const AnimatedStrip = ({
  stripWidth = 100,
  stripHeight = 20,
  duration = 2000,
}: AnimatedStripProps) => (
  <LoopedMotion from={START} to={END} duration={duration} style={giftStyle.animatedStrip}>
    <LinearGradient
      colors={[Color.SHIMMER_GRADIENT_1, Color.SHIMMER_GRADIENT_2]}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 0 }}
      style={{ width: stripWidth, height: stripHeight }}
    />
  </LoopedMotion>
);
