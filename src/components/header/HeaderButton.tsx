import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { commonComponentStyle } from '@/theme/commonComponentStyle';

interface HeaderButtonProps {
  /** For screen readers. */
  name: string;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** An icon of a header. */
export const HeaderButton = ({ name, disabled, onPress, style, children }: HeaderButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={name}
    disabled={disabled}
    // The tap's event is nothing for the callers.
    onPress={() => onPress?.()}
    style={[commonComponentStyle.headerIconContainer, style]}
  >
    {children}
  </TouchableOpacity>
);
