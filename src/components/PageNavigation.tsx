import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { MainRoutes } from '@/base/navigation';

export type ScreenNavigation = NativeStackNavigationProp<MainRoutes>;

const Navigation = createContext<ScreenNavigation | undefined>(undefined);

const stay = () => undefined;

/**
 * `dispatch` still leads on, as long as the navigator is the same: a payment that ends after its page has closed shows what
 * has become of it. After a notification, which opens the pages anew, the order stands in "My Orders".
 */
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

/**
 * Stands around a page, and gives it a navigator that leads nowhere once the page has closed: what it still waited for would
 * take the shopper away from another one. What is drawn in the page may go and come back meanwhile, as with a login.
 */
export const PageNavigation = ({ children }: { children: ReactNode }) => {
  const navigation = useNavigation<ScreenNavigation>();
  const [own] = useState(() => ({ ...navigation }));
  useEffect(() => open(own, navigation), [own, navigation]);
  return <Navigation value={own}>{children}</Navigation>;
};

export const usePageNavigation = (): ScreenNavigation => {
  const navigation = useNavigation<ScreenNavigation>();
  return useContext(Navigation) ?? navigation;
};
