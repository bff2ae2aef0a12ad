import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';
import { Color } from '@/theme/color';

interface OpenScreen {
  navigation: { isFocused(): boolean };
}

/**
 * Keeps the place in a screen that another one covers. Phones do so by themselves. The browser's stack takes covered
 * screens out of the layout, where a list is 0 high and forgets how far it was scrolled; beneath a transparent screen
 * they stay laid out, and need only be hidden.
 */
export const keepPlaceWhenCovered = ({ navigation }: OpenScreen): NativeStackNavigationOptions => {
  if (Platform.OS !== 'web') return {};
  const contentStyle = {
    backgroundColor: Color.WHITE,
    visibility: navigation.isFocused() ? 'visible' : 'hidden',
  };
  return { presentation: 'transparentModal', contentStyle };
};
