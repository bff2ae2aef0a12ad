import { useWindowDimensions, View } from 'react-native';
import type { AboveKeyboardProps } from './aboveKeyboard';
import { appWindow } from './window';

/** Of the lowest keyboard; the bars of a phone's browser are lower. */
const KEYBOARD_HEIGHT = 180;

/** A browser makes room for the keyboard by itself: its window gets lower. */
export const AboveKeyboard = ({ enabled: _, keyboardStays: __, style, ...view }: AboveKeyboardProps) => {
  const isOpen = useWindowDimensions().height < appWindow.height - KEYBOARD_HEIGHT;
  return <View {...view} style={[style, isOpen && { paddingBottom: 0 }]} />;
};
