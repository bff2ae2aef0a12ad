import { LinearGradient } from 'expo-linear-gradient';
import { Sweep } from '@/platform/sweep';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';

interface AnimatedStripProps {
  stripWidth?: number;
  stripHeight?: number;
  /** Milliseconds of one pass. */
  duration?: number;
}

const DISTANCE = 200;

/** A light that runs over its parent again and again. */
export const AnimatedStrip = ({
  stripWidth = 100,
  stripHeight = 20,
  duration = 2000,
}: AnimatedStripProps) => (
  <Sweep distance={DISTANCE} duration={duration} style={giftStyle.animatedStrip}>
    <LinearGradient
      colors={[Color.SHIMMER_GRADIENT_1, Color.SHIMMER_GRADIENT_2]}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 0 }}
      style={{ width: stripWidth, height: stripHeight }}
    />
  </Sweep>
);
