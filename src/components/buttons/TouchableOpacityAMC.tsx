import { type ReactNode, useState } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { logError } from '@/base/errorLog';
import { createPressGap } from './pressGap';

interface TouchableOpacityAMCProps {
  onPress?: () => void;
  disabled?: boolean;
  /** What screen readers say in place of the texts inside. */
  label?: string;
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
  label,
  isBusy = false,
  style,
  children,
}: TouchableOpacityAMCProps) => {
  const [isMeant] = useState(createPressGap);

  const press = () => {
    if (isBusy || !isMeant()) return;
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
      aria-label={label}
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
