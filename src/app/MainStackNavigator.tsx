/*
 * Registers the tabs and every page of the table `pages` in one stack, and loads the code of
 * likely next pages in advance. The table decides for each page which component it gets, what may
 * follow it and whether it can be swiped away. The map `screens` serves both the navigator and
 * Frame, so what is fetched ahead is the very component shown later.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, useEffect } from 'react';
import type { MainRoutes, MainScreenName } from '@/base/navigation';
import { asRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { whenDrawn } from '@/platform/whenDrawn';
import { BottomTabNavigator } from './BottomTabNavigator';
import { keepPlaceWhenCovered } from './coveredScreens';
import { lazyScreen } from './lazyScreen';
import { PlainScreen } from './PlainScreen';
import { pageNames, pages, traitsOf } from './pages';
import { returnToOpenRoute } from './returnToOpenRoute';
import { ScreenFrame } from './ScreenFrame';

const Main = createNativeStackNavigator<MainRoutes>();

/** What is there for each page; the others show a plain one. */
const screens = new Map(
  pageNames.flatMap((name) => {
    // A page without code yields no pair and is absent from the map, which leads to PlainScreen
    // below. The map is made once on loading; components made anew while rendering would be
    // mounted afresh each time.
    const { code } = pages[name];
    return code ? [[name, lazyScreen(name, code)]] : [];
  }),
);

/** Where most shoppers go on to from the tabs. */
const NEXT_FROM_TABS: MainScreenName[] = ['SearchScreen', 'GiftListScreen', 'Pdp', 'CartScreen'];

const Frame = ({ route, children }: ComponentProps<typeof ScreenFrame>) => {
  useEffect(() => {
    const fetchNext = () => {
      // The home tabs use the fixed list, other pages their own. A page without a list fetches
      // nothing, and names missing from the map are skipped.
      const next = route.name === 'main' ? NEXT_FROM_TABS : traitsOf(route.name)?.next;
      for (const name of next ?? []) screens.get(name)?.fetchAhead();
    };
    // What whenDrawn returns becomes the effect's cleanup.
    return whenDrawn(fetchNext);
  }, [route.name]);
  return <ScreenFrame route={route}>{children}</ScreenFrame>;
};

/** Whether an iPhone's shopper may swipe the page away, which goes round what "back" does there. */
const maySwipe = ({ name, params }: { name: string; params?: object }): boolean =>
  !traitsOf(name)?.noSwipe && !(name === 'MyOrderPage' && asRecord(params).from === AppConstant.PAYMENT);

/**
 * The options are worked out from the route, because swiping may depend on its parameters:
 * MyOrderPage may be swiped away when opened plainly, but not when `from` is the payment constant.
 */
export const MainStackNavigator = () => (
  <Main.Navigator
    screenOptions={(screen) => ({ headerShown: false, ...keepPlaceWhenCovered(screen) })}
    screenLayout={(screen) => <Frame {...screen} />}
    UNSTABLE_router={returnToOpenRoute}
  >
    <Main.Screen name="main" component={BottomTabNavigator} />
    {pageNames.map((name) => (
      <Main.Screen
        key={name}
        name={name}
        component={screens.get(name) ?? PlainScreen}
        options={({ route }) => ({ gestureEnabled: maySwipe(route) })}
      />
    ))}
  </Main.Navigator>
);
