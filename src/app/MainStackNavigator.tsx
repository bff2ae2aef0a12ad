import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { MAIN_SCREENS, type MainRoutes, type MainScreenName } from '@/base/navigation';
import { BottomTabNavigator } from './BottomTabNavigator';
import { lazyScreen } from './lazyScreen';
import { PlainScreen } from './PlainScreen';
import { returnToOpenRoute } from './returnToOpenRoute';

const Main = createNativeStackNavigator<MainRoutes>();

/** The screens that the app has; every other route shows a plain page. */
const screens: Partial<Record<MainScreenName, ComponentType>> = {
  GiftListScreen: lazyScreen(
    'GiftListScreen',
    async () => (await import('@/screens/catalogue/giftList/GiftListScreen')).GiftListScreen,
  ),
  WebViewScreen: lazyScreen(
    'WebViewScreen',
    async () => (await import('@/screens/web/WebViewScreen')).WebViewScreen,
  ),
  WebViewInfo: lazyScreen('WebViewInfo', async () => (await import('@/screens/web/WebViewInfo')).WebViewInfo),
};

export const MainStackNavigator = () => (
  <Main.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={returnToOpenRoute}>
    <Main.Screen name="main" component={BottomTabNavigator} />
    {MAIN_SCREENS.map((name) => (
      <Main.Screen
        key={name}
        name={name}
        component={screens[name] ?? PlainScreen}
        // Going back from a finished order would show a payment that is over.
        options={{ gestureEnabled: name !== 'ThankYouPage' }}
      />
    ))}
  </Main.Navigator>
);
