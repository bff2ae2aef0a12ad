/*
 * Runs the screen in a small real navigator and checks that SKIP, DONE and a missing list of
 * pictures all lead to MainStackNavigator and store that the introduction was shown. Each round
 * goes through open, which clears that mark and mounts everything anew, and ends in expectHome.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getCurrentRoute, navigationRef, type RootRoutes } from '@/base/navigation';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { OnBoardingScreen } from './OnBoardingScreen';

const Root = createNativeStackNavigator<RootRoutes>();
const Empty = () => null;

const open = async (images?: string[]) => {
  // Without this, the mark left by an earlier round would satisfy expectHome.
  await Preferences.removeItem(Preferences.ONBOARD_SCREEN_SHOW);
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="Splash" component={Empty} />
        <Root.Screen name="OnBoardingScreen" component={OnBoardingScreen} />
        <Root.Screen name="MainStackNavigator" component={Empty} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  // Only a mounted container can navigate, so the screen is opened after the render, from Splash.
  act(() => navigationRef.navigate('OnBoardingScreen', { images }));
};

const expectHome = async () => {
  expect(getCurrentRoute()?.name).toBe('MainStackNavigator');
  expect(await Preferences.getItem(Preferences.ONBOARD_SCREEN_SHOW)).toBe('true');
};

test('the pictures can be skipped, and the last one leads home', async () => {
  const pictures = ['https://shop.test/1', 'https://shop.test/2'];
  await open(pictures);
  fireEvent.press(screen.getByText('SKIP'));
  await expectHome();

  await open(pictures);
  // On the first of two pictures the button still says NEXT.
  expect(screen.queryByText('DONE')).toBeNull();
  // Nothing scrolls by itself in a test. The event goes up from the picture to the ScrollView,
  // where an offset of one width counts as page 1, the last.
  fireEvent.scroll(screen.getByLabelText('Picture 1 of 2'), {
    nativeEvent: { contentOffset: { x: AppConstant.DEVICE_WIDTH } },
  });
  fireEvent.press(screen.getByText('DONE'));
  await expectHome();
});

test('without pictures there is nothing to wait for', async () => {
  await open();
  await expectHome();
});
