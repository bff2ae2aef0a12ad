import { CommonActions } from '@react-navigation/native';
import type { MainScreenName } from '@/base/navigation';
import type { ScreenNavigation } from '@/components/useScreen';

const takeAway = (navigation: ScreenNavigation, closed: MainScreenName[]): void =>
  navigation.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !(closed as string[]).includes(name));
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });

/** Takes the login's own screens from the stack, however many there are, and no other. */
export const closeLoginScreens = (navigation: ScreenNavigation): void =>
  takeAway(navigation, ['LoginScreen', 'LoginOtpScreen']);

/** For those who have opened the code screen: it never closes itself after a code was accepted. */
export const closeCodeScreen = (navigation: ScreenNavigation): void =>
  takeAway(navigation, ['LoginOtpScreen']);
