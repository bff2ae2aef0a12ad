import { type ReactNode, useRef } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { logError } from '@/base/errorLog';

/** Milliseconds after a press that ran, in which further presses do not count. */
const PRESS_GAP = 500;

interface TouchableOpacityAMCProps {
  onPress?: () => void;
  disabled?: boolean;
  /** What the last press began still runs: further presses do not count. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Brings the lowest buttons to the height of a thumb. */
const AROUND = { top: 4, bottom: 4 };

/** A press area for what must not happen twice: a hasty second press is dropped, a failing handler is logged. */
export const TouchableOpacityAMC = ({
  onPress,
  disabled = false,
  isBusy = false,
  style,
  children,
}: TouchableOpacityAMCProps) => {
  const lastRun = useRef(Number.NEGATIVE_INFINITY);

  const press = () => {
    if (isBusy) return;
    const now = Date.now();
    const gap = now - lastRun.current;
    // A negative gap means that the device's clock was set back.
    if (gap >= 0 && gap < PRESS_GAP) return;
    lastRun.current = now;
    try {
      if (!onPress) throw new Error('A button without a press handler');
      onPress();
    } catch (error) {
      logError('TouchableOpacityAMC', error);
    }
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isBusy}
      disabled={disabled}
      hitSlop={AROUND}
      onPress={press}
      style={style}
    >
      {children}
    </TouchableOpacity>
  );
};
