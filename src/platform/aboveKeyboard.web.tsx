import { View } from 'react-native';
import type { AboveKeyboardProps } from './aboveKeyboard';

/** A browser makes room for the keyboard by itself. */
export const AboveKeyboard = ({ enabled: _, keyboardStays: __, ...view }: AboveKeyboardProps) => (
  <View {...view} />
);
