import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { Color } from '@/theme/color';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';

/** What an empty field of the usual kind says. */
export const restingLabel = { fontFamily: 'Inter-Regular', fontSize: scaled(12), color: Color.GREY_5 };

interface FloatingLabelProps {
  label: string;
  isMandatory?: boolean;
  /** The field has the focus or a text. */
  isRaised: boolean;
  /** Without it the label jumps up, out of the way of what is typed, and only sinks slowly. */
  isRisingSlowly?: boolean;
  /** Where the resting label's middle is, from the field's top edge; the middle of the field otherwise. */
  restingAt?: number;
  /** Where the field's text begins, from the left edge of that box. */
  inset?: number;
  style?: StyleProp<TextStyle>;
}

/**
 * Rests in a field like a placeholder and stands on its top edge while there is something else to see. It lies over
 * a box as high as the field. The text box carries its name for screen readers.
 */
export const FloatingLabel = ({
  label,
  isMandatory = false,
  isRaised,
  isRisingSlowly = false,
  restingAt,
  inset = 0,
  style,
}: FloatingLabelProps) => {
  const [height] = useState(() => new Animated.Value(isRaised ? 1 : 0));

  useEffect(() => {
    // The layout moves, which the native driver cannot do.
    const slide = Animated.timing(height, {
      toValue: isRaised ? 1 : 0,
      duration: isRaised && !isRisingSlowly ? 0 : 200,
      useNativeDriver: false,
    });
    slide.start();
    return () => slide.stop();
  }, [isRaised, isRisingSlowly, height]);

  const middle = height.interpolate({
    inputRange: [0, 1],
    outputRange: restingAt === undefined ? ['50%', '0%'] : [restingAt, 0],
  });
  return (
    <Animated.Text
      aria-hidden
      numberOfLines={1}
      style={[textStyle.lLightBlack, styles.label, style, { left: inset - GAP, top: middle }]}
    >
      {label.trim()}
      {isMandatory && <Text style={styles.mandatory}>*</Text>}
    </Animated.Text>
  );
};

/** Between the raised label and the line that it interrupts. */
const GAP = 4;

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    maxWidth: '100%',
    paddingHorizontal: GAP,
    transform: [{ translateY: '-50%' }],
    backgroundColor: Color.WHITE,
    pointerEvents: 'none',
  },
  mandatory: { color: Color.ERROR_RED },
});
