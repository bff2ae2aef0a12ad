import { CommonActions } from '@react-navigation/native';
import type { ScreenNavigation } from '@/components/useScreen';

/** For those who have opened the code screen: it never closes itself after a code was accepted. */
export const closeCodeScreen = (navigation: ScreenNavigation): void =>
  navigation.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => name !== 'LoginOtpScreen');
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
