import { CommonActions, type NavigationState } from '@react-navigation/native';
import { navigationRef } from '@/base/navigation';
import { shopperChanges } from '@/store/shopper';
import { followPages } from './openPages';
import { traitsOf } from './pages';

export const closePersonalPages = (): void => {
  if (!navigationRef.isReady()) return;
  const stack = navigationRef.getRootState()?.routes.find(({ name }) => name === 'MainStackNavigator')?.state;
  if (!stack?.key) return;
  const routes = stack.routes.filter(({ name }) => !traitsOf(name)?.ofShopper);
  const left = { ...stack, routes, index: routes.length - 1 } as NavigationState;
  navigationRef.dispatch({ ...CommonActions.reset(left), target: stack.key });
  // Noted at once: a reload may follow.
  followPages(navigationRef.getRootState());
};

/** Closes the pages of the last shopper when somebody else logs in. Gives the way to end that. */
export const closePagesOfLastShopper = (): (() => void) =>
  shopperChanges.add((change) => {
    if (change === 'somebody else') closePersonalPages();
  });
