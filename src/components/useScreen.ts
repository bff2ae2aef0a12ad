import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import type { MainRoutes, ScreenParams } from '@/base/navigation';
import { asRecord } from '@/base/records';

export type ScreenNavigation = NativeStackNavigationProp<MainRoutes>;

const stay = () => undefined;

/** `dispatch` still leads on: a payment that ends after its page has closed shows what has become of it. */
const CLOSED = {
  navigate: stay,
  push: stay,
  replace: stay,
  reset: stay,
  goBack: stay,
  pop: stay,
  popTo: stay,
  popToTop: stay,
};

const open = (own: ScreenNavigation, navigation: ScreenNavigation): (() => void) => {
  Object.assign(own, navigation);
  return () => void Object.assign(own, CLOSED);
};

/** Leads nowhere once the page has closed: what it still waited for would take the shopper away from another one. */
const useOwnNavigation = (): ScreenNavigation => {
  const navigation = useNavigation<ScreenNavigation>();
  const [own] = useState(() => ({ ...navigation }));
  useEffect(() => open(own, navigation), [own, navigation]);
  return own;
};

/**
 * For a screen of the main stack or a tab: its navigator, and what it was opened with. The parameters are those of the
 * first opening; the model hears of later ones in `onReopened`.
 */
export const useScreen = <Name extends keyof ScreenParams>() => ({
  navigation: useOwnNavigation(),
  params: asRecord(useRoute().params) as NonNullable<ScreenParams[Name]>,
});
