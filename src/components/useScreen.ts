import { useRoute } from '@react-navigation/native';
import type { ScreenParams } from '@/base/navigation';
import { asRecord } from '@/base/records';
import { type ScreenNavigation, usePageNavigation } from './PageNavigation';

export type { ScreenNavigation };

/**
 * For a screen of the main stack or a tab: its navigator, and what it was opened with. The parameters are those of the
 * first opening; the model hears of later ones in `onReopened`.
 */
export const useScreen = <Name extends keyof ScreenParams>() => ({
  navigation: usePageNavigation(),
  params: asRecord(useRoute().params) as NonNullable<ScreenParams[Name]>,
});
