/*
 * Draws an icon as a button for a header, with room for something on top of it.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { square } from '@/theme/layout';

interface HeaderButtonProps {
  /**
   * Goes to screen readers as the button's label and is not drawn.
   */
  name: string;
  /**
   * The number that a required image file has in the bundle, not an address.
   */
  icon: number;
  onPress: () => void;
  /** Drawn over the icon. */
  children?: ReactNode;
}

export const HeaderButton = ({ name, icon, onPress, children }: HeaderButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={name}
    onPress={onPress}
    style={commonComponentStyle.headerIconContainer}
  >
    <Image source={icon} style={square(25)} />
    {children}
  </TouchableOpacity>
);
