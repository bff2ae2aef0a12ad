import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { MainRoutes, ScreenParams } from '@/base/navigation';
import { asRecord } from '@/base/records';

export type ScreenNavigation = NativeStackNavigationProp<MainRoutes>;

/**
 * For a screen of the main stack or a tab: its navigator, and what it was opened with. The parameters are those of the
 * first opening; the model hears of later ones in `onReopened`.
 */
export const useScreen = <Name extends keyof ScreenParams>() => ({
  navigation: useNavigation<ScreenNavigation>(),
  params: asRecord(useRoute().params) as NonNullable<ScreenParams[Name]>,
});
