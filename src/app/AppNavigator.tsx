/*
 * Holds the app's outermost stack of splash, onboarding and main stack, and ties it to crash
 * reports. The container fills the shared navigationRef, through which code outside the components
 * navigates. Once it is ready, crash reports get that ref; after each change the new state goes
 * first to registerScreen and then to followPages.
 */
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { logError } from '@/base/errorLog';
import { navigationRef, type RootRoutes } from '@/base/navigation';
import { asRecord } from '@/base/records';
import { settings } from '@/config/settings';
import { crashReports } from '@/platform/crashReports';
import { keepPlaceWhenCovered } from './coveredScreens';
import { lazyScreen } from './lazyScreen';
import { MainStackNavigator } from './MainStackNavigator';
import { followPages } from './openPages';
import { returnToOpenRoute } from './returnToOpenRoute';
import { SplashScreen } from './startup/SplashScreen';

/**
 * The import sits inside a function, so loading this module does not load the onboarding code.
 */
const OnBoardingScreen = lazyScreen(
  'OnBoardingScreen',
  async () => (await import('./onboarding/OnBoardingScreen')).OnBoardingScreen,
);

const Root = createNativeStackNavigator<RootRoutes>();

/** Notes the way through the app for crash reports. */
const registerScreen = (state: NavigationState | undefined): void => {
  // An error here is logged and goes no further, as followPages still has to run in the same
  // handler.
  try {
    // Reads the nested target from the parameters of the focused root route: { screen: 'Pdp' }
    // notes "Pdp". A route opened without such a name, as the splash is, leaves no note.
    const name = asRecord(state?.routes[state.index]?.params).screen;
    if (typeof name !== 'string') return;
    crashReports.addBreadcrumb({ category: 'navigation', level: 'info', message: `Navigated to ${name}` });
    crashReports.setContext('screen', { name });
  } catch (error) {
    logError('registerScreen:Sentry', error);
  }
};

const Navigator = () => (
  <NavigationContainer
    ref={navigationRef}
    onReady={() => crashReports.watchNavigation(navigationRef.current)}
    onStateChange={(state) => {
      registerScreen(state);
      followPages(state);
    }}
    // Some screens name routes that nobody registers; asking for one changes nothing.
    onUnhandledAction={() => undefined}
    // Each page names the browser's window by its heading.
    documentTitle={{ enabled: false }}
  >
    <Root.Navigator
      screenOptions={(screen) => ({ headerShown: false, ...keepPlaceWhenCovered(screen) })}
      UNSTABLE_router={returnToOpenRoute}
    >
      <Root.Screen
        name="Splash"
        component={SplashScreen}
        options={{ animation: 'fade', gestureEnabled: false }}
      />
      <Root.Screen name="OnBoardingScreen" component={OnBoardingScreen} />
      <Root.Screen name="MainStackNavigator" component={MainStackNavigator} />
    </Root.Navigator>
  </NavigationContainer>
);

/**
 * Chosen once on loading, so the component stays the same one between renders and the navigation
 * state is not lost by a remount.
 */
export const AppNavigator = settings.isSentryEnable ? crashReports.wrap(Navigator) : Navigator;
