import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';
import { Color } from '@/theme/color';

interface OpenScreen {
  route: { key: string };
  navigation: { getState(): { index: number; routes: { key: string }[] } };
}

/** Shows beneath a page that ends above the system's bar. */
const ground = { backgroundColor: Color.WHITE };

/**
 * Keeps the place in a screen that another one covers. Phones do so by themselves. The browser's stack takes covered
 * screens out of the layout, where a list is 0 high and forgets how far it was scrolled; beneath a transparent screen
 * they stay laid out, and need only be hidden.
 */
export const keepPlaceWhenCovered = ({ route, navigation }: OpenScreen): NativeStackNavigationOptions => {
  if (Platform.OS !== 'web') return { contentStyle: ground };
  const { index, routes } = navigation.getState();
  // "visible" would shine through a stack that is itself covered.
  const visibility = routes[index]?.key === route.key ? 'inherit' : 'hidden';
  return {
    presentation: 'transparentModal',
    contentStyle: { ...ground, visibility } as object,
  };
};
