import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';
import { Color } from '@/theme/color';

interface OpenScreen {
  route: { key: string };
  navigation: { getState(): { index: number; routes: { key: string }[] } };
}

/** Neither the Tab key nor a screen reader finds what is hidden. "visible" would shine through a navigator that is itself covered. */
const visibilityOf = ({ route, navigation }: OpenScreen): 'inherit' | 'hidden' => {
  const { index, routes } = navigation.getState();
  return routes[index]?.key === route.key ? 'inherit' : 'hidden';
};

/** A browser lays the tab on show over the others; phones take those away by themselves. */
export const hideWhenCovered = (screen: OpenScreen): BottomTabNavigationOptions =>
  Platform.OS === 'web' ? { sceneStyle: { visibility: visibilityOf(screen) } as object } : {};

/** Shows beneath a page that ends above the system's bar. */
const ground = { backgroundColor: Color.WHITE };

/**
 * Keeps the place in a screen that another one covers. Phones do so by themselves. The browser's stack takes covered
 * screens out of the layout, where a list is 0 high and forgets how far it was scrolled; beneath a transparent screen
 * they stay laid out, and need only be hidden.
 */
export const keepPlaceWhenCovered = (screen: OpenScreen): NativeStackNavigationOptions => {
  if (Platform.OS !== 'web') return { contentStyle: ground };
  return {
    presentation: 'transparentModal',
    contentStyle: { ...ground, visibility: visibilityOf(screen) } as object,
  };
};
