import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { pageNames } from '@/app/pages';
import { returnToOpenRoute } from '@/app/returnToOpenRoute';
import {
  getCurrentRoute,
  type MainRoutes,
  navigationRef,
  type RootRoutes,
  type ScreenCall,
} from '@/base/navigation';
import { PageNavigation } from '@/components/PageNavigation';
import store from '@/store/store';

const Root = createNativeStackNavigator<RootRoutes>();
const Main = createNativeStackNavigator<MainRoutes>();
const options = { headerShown: false };

const Frame = ({ children }: { children: ReactNode }) => <PageNavigation>{children}</PageNavigation>;

/** Every other screen, and the home tabs beneath. */
const Elsewhere = () => null;

/**
 * Draws one screen, opened over the home tabs, with all routes of the app around it:
 * `const { route } = renderScreen(ReviewScreen, 'ReviewScreen', { productId: '7' })`. Whatever it opens stays empty;
 * `route()` tells which screen is on show, and with which parameters.
 */
export const renderScreen = (Screen: ComponentType, ...[name, params]: ScreenCall) => {
  const MainStack = () => (
    <Main.Navigator screenOptions={options} screenLayout={Frame} UNSTABLE_router={returnToOpenRoute}>
      <Main.Screen name="main" component={Elsewhere} />
      {pageNames.map((other) => (
        <Main.Screen key={other} name={other} component={other === name ? Screen : Elsewhere} />
      ))}
    </Main.Navigator>
  );
  const state = { index: 1, routes: [{ name: 'main' }, { name, params }] };
  const drawn = render(
    <Provider store={store}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: 'MainStackNavigator', state }] }}
      >
        <Root.Navigator screenOptions={options}>
          <Root.Screen name="MainStackNavigator" component={MainStack} />
        </Root.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const route = (): { name?: string; params?: object } => {
    const { name, params } = getCurrentRoute() ?? {};
    return { name, params };
  };
  return { ...drawn, route };
};
