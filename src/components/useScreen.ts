import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { MainRoutes } from '@/base/navigation';
import { asRecord } from '@/base/records';

export type ScreenNavigation = NativeStackNavigationProp<MainRoutes>;

/** For a screen of the main stack: its navigator, and what it was opened with. */
export const useScreen = () => ({
  navigation: useNavigation<ScreenNavigation>(),
  params: asRecord(useRoute().params),
});
