/*
 * Renders the real root and main stacks, with the splash and the tabs replaced by mocks, then
 * drives them through the shared navigation helpers and compares the names left in the main stack.
 * Each test renders anew and calls resetToHome first, because the mocked splash never leads on by
 * itself. Each step runs inside an async act, so that React has applied the new state before it is
 * read.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { ScreenStackItem } from 'react-native-screens';
import { getCurrentRoute, navigationRef, openScreen, resetToHome } from '@/base/navigation';
import { asRecord, asRecords } from '@/base/records';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import { AppNavigator } from './AppNavigator';

/** What the screen of the tab "Home" was given. */
let home: { navigation: NavigationProp<ParamListBase>; route: { params?: object } };

const Tab = createBottomTabNavigator();

/**
 * A function declaration, because jest lifts the mock below above the constants of this file; Tab
 * is read only on rendering. The render function stores what it is given each time, so after a
 * reset `home` holds the new parameters.
 */
function MockTabs() {
  return (
    <Tab.Navigator>
      <Tab.Screen name="Home">
        {(given) => {
          home = given;
          return null;
        }}
      </Tab.Screen>
    </Tab.Navigator>
  );
}

jest.mock('./startup/SplashScreen', () => ({ SplashScreen: () => null }));
jest.mock('./BottomTabNavigator', () => ({ BottomTabNavigator: MockTabs }));

/** The screens of the main stack, from the home tabs up. */
const openScreens = () => {
  // The main stack is the nested state of the first root route, so this list means something only
  // after resetToHome.
  const [main] = asRecords(asRecord(navigationRef.getRootState()).routes);
  return asRecords(asRecord(main?.state).routes).map(({ name }) => name);
};

test('an open screen is returned to, and a name that nobody registered changes nothing', async () => {
  const complaint = jest.spyOn(console, 'error');
  render(<AppNavigator />);
  await act(async () => resetToHome());
  for (const name of ['RaiseQueryScreen', 'MyReminder', 'EditProfile'] as const)
    await act(async () => openScreen(name));
  expect(openScreens()).toEqual(['main', 'RaiseQueryScreen', 'MyReminder', 'EditProfile']);

  // Two pages lie above the first one; returning to it drops both, and four entries become two.
  await act(async () => openScreen('RaiseQueryScreen'));
  expect(openScreens()).toEqual(['main', 'RaiseQueryScreen']);

  // Sent as a bare action, so it reaches the navigators with a name none of them has. React
  // Navigation would log an error for it in development, which the spy on the console would
  // notice.
  await act(async () => navigationRef.dispatch(CommonActions.navigate('UPIPayment')));
  expect(openScreens()).toEqual(['main', 'RaiseQueryScreen']);
  expect(complaint).not.toHaveBeenCalled();
});

test('a page that calls back is not returned to for another opener', async () => {
  render(<AppNavigator />);
  await act(async () => resetToHome());
  const openGate = (pageName: ParamsInfo['pageName']) =>
    act(async () => openScreen('GateMainViewScreen', { paramsInfo: { pageName, selectedCountry: {} } }));
  await openGate('Home');
  await act(async () => openScreen('MyReminder'));
  // The gate opened for "Home" still lies beneath MyReminder. Another pageName puts a second gate
  // on top, while repeating "pdp" adds none: four entries, not five.
  await openGate('pdp');
  // A double tap.
  await openGate('pdp');
  expect(openScreens()).toEqual(['main', 'GateMainViewScreen', 'MyReminder', 'GateMainViewScreen']);
  expect(getCurrentRoute()?.params).toMatchObject({ paramsInfo: { pageName: 'pdp' } });
});

test('a swipe leads back, but not to a payment that is over', async () => {
  const { UNSAFE_getAllByType } = render(<AppNavigator />);
  await act(async () => resetToHome());
  // In tree order the last stack item belongs to the page on top.
  const maySwipe = () => UNSAFE_getAllByType(ScreenStackItem).at(-1)?.props.gestureEnabled;
  await act(async () => openScreen('MyOrderPage'));
  expect(maySwipe()).toBe(true);
  await act(async () => openScreen('MyOrderPage', { from: 'payment' }));
  expect(maySwipe()).toBe(false);
});

test('a tab can reset the stack it lies in, and hand the new home page parameters', async () => {
  render(<AppNavigator />);
  await act(async () => resetToHome());
  await act(async () => openScreen('MyReminder'));
  const params = { screen: 'Home', params: { catalogId: 'uk' } };

  // The tab navigator has no route "main", so it declines the reset, which then passes up to the
  // main stack. The nested screen and params travel on to the tab "Home".
  await act(async () => home.navigation.reset({ index: 0, routes: [{ name: 'main', params }] }));
  expect(openScreens()).toEqual(['main']);
  expect(home.route.params).toEqual({ catalogId: 'uk' });
});
