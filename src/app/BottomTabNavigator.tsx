/*
 * Builds the bottom bar from a single record, whose entries give each tab its screen, title and
 * icons. TabCell draws the button in place of the package's own, and ScreenFrame stands around
 * each tab's screen. Home is loaded together with this module, while the code of the other real
 * pages is imported through lazyScreen. "Same Day" leaves that path: its press is cancelled and
 * opens a page of the main stack instead.
 */
import { type BottomTabBarButtonProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FirebaseAnalyticsTracker } from '@/analytics/firebaseAnalytics';
import { icons } from '@/assets/icons';
import { openScreen, type TabName, type TabRoutes } from '@/base/navigation';
import { AppConstant } from '@/config/constants';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { HomeScreen } from '@/screens/home/HomeScreen';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import { hideWhenCovered } from './coveredScreens';
import { lazyScreen } from './lazyScreen';
import { ScreenFrame } from './ScreenFrame';

const Tab = createBottomTabNavigator<TabRoutes>();

/**
 * The title is both shown and read out, and may differ from the route's name: "Send Abroad" is
 * shown as "Abroad". The icons are the numbers by which React Native knows bundled images; a tab
 * may use the same one for both states.
 */
interface TabLook {
  screen: ComponentType;
  title: string;
  icon: number;
  focusedIcon: number;
  size: { width: number; height: number };
}

/**
 * The navigator demands a component for every tab, even for one whose press never brings it to the
 * front.
 */
const NothingToShow = () => null;

/**
 * The order of the entries is the order on the bar, and the first one is where the navigator
 * starts. The Record type makes the compiler ask for an entry whenever TabName gains a name.
 */
const tabs: Record<TabName, TabLook> = {
  Home: {
    screen: HomeScreen,
    title: 'Home',
    icon: icons.tabVlrLogo,
    focusedIcon: icons.activeVlrLogo,
    size: { width: scaled(36), height: 24 },
  },
  'Same Day': {
    screen: NothingToShow,
    title: 'Same Day',
    icon: icons.truckFastGrey,
    focusedIcon: icons.truckFastGrey,
    size: { width: scaled(20), height: scaled(20) },
  },
  'All Gifts': {
    screen: lazyScreen(
      'All Gifts',
      async () => (await import('@/screens/catalogue/menu/CategoryScreen')).CategoryScreen,
    ),
    title: 'All Gifts',
    icon: icons.tabGift,
    focusedIcon: icons.activeGift,
    size: { width: 24, height: 24 },
  },
  'Send Abroad': {
    screen: lazyScreen(
      'Send Abroad',
      async () => (await import('@/screens/location/abroad/AbroadScreen')).AbroadScreen,
    ),
    title: 'Abroad',
    icon: icons.tabGlobal,
    focusedIcon: icons.tabGlobal,
    size: { width: 24, height: 24 },
  },
  Account: {
    screen: lazyScreen(
      'Account',
      async () => (await import('@/screens/account/MyAccountPageScreen')).MyAccountPageScreen,
    ),
    title: 'Account',
    icon: icons.tabUserSquare,
    focusedIcon: icons.activeUserSquare,
    size: { width: 24, height: 24 },
  },
};

const TabCell = ({ name, button }: { name: TabName; button: BottomTabBarButtonProps }) => {
  const { title, icon, focusedIcon, size } = tabs[name];
  // The package marks the tab on show through this property; if it is missing, the tab counts as
  // not focused.
  const isFocused = button['aria-selected'] === true;
  // The package's own onPress has to be passed on: it sends the tabPress event, on which both the
  // switch of tabs and the "Same Day" listener depend. The line at the top is drawn in white when
  // not focused rather than left out, so the cell keeps its layout.
  return (
    <Pressable
      role="tab"
      accessibilityLabel={title}
      aria-selected={isFocused}
      onPress={button.onPress}
      style={homeStyles.tabIconContainer}
    >
      <View
        style={[homeStyles.tabTopBorder, { backgroundColor: isFocused ? Color.PRIMARY_GREEN : Color.WHITE }]}
      />
      <Image source={isFocused ? focusedIcon : icon} style={size} contentFit="contain" />
      <Text style={[isFocused ? textStyle.sPrimaryGreenMedium : textStyle.sGrey5, styles.title]}>
        {title}
      </Text>
    </Pressable>
  );
};

/** The "Same Day" tab is no page of its own: it opens today's gifts over the tab on show. */
const openSameDayGifts = (): void => {
  // Counted on each press, before the page opens.
  FirebaseAnalyticsTracker.samedayDeliveryEvent('same_day_delivery');
  // Goes through the shared navigation helper, since this runs in a listener and not in a
  // component. The title comes from the record, so the page and the tab bear the same one.
  openScreen('GiftListScreen', {
    title: tabs['Same Day'].title,
    isSame: 'Y',
    productCategoryId: AppConstant.SAME_DAY_DELIVERY,
    catalogId: AppConstant.INDIA_CATALOG,
  });
};

/**
 * The cast is needed because Object.keys gives plain strings. As none of the names is a whole
 * number, JavaScript keeps the order in which they were written.
 */
export const BottomTabNavigator = () => (
  <Tab.Navigator
    screenLayout={ScreenFrame}
    screenOptions={(screen) => ({
      headerShown: false,
      tabBarStyle: styles.bar,
      // Without one the package would need its colour conversion, which browsers go without.
      tabBarInactiveTintColor: Color.GREY_5,
      ...hideWhenCovered(screen),
    })}
  >
    {(Object.keys(tabs) as TabName[]).map((name) => (
      <Tab.Screen
        key={name}
        name={name}
        component={tabs[name].screen}
        options={{ tabBarButton: (button) => <TabCell name={name} button={button} /> }}
        listeners={
          name === 'Same Day'
            ? {
                tabPress: (event) => {
                  // Without this the navigator would also switch to the empty tab, and the shopper
                  // would find a blank page on coming back from the gifts.
                  event.preventDefault();
                  openSameDayGifts();
                },
              }
            : undefined
        }
      />
    ))}
  </Tab.Navigator>
);

/**
 * The bar grows by the height of the system's own bar: with a bottomBar of 34 it is 96 high, which
 * leaves 62 for the cells.
 */
const styles = StyleSheet.create({
  bar: {
    height: 62 + appWindow.bottomBar,
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.58,
    shadowRadius: 8,
    elevation: 5,
  },
  title: { textAlign: 'center' },
});
