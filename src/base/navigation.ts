import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationProp,
  type NavigatorScreenParams,
} from '@react-navigation/native';
import type { DeliveryDetailsRoutes } from './routes/deliveryDetails';
import type { ListsAndDatesRoutes } from './routes/listsAndDates';
import type { HomeTabParams, LoginAndPlaceRoutes, OnBoardingScreenParams } from './routes/loginAndPlace';
import type { OrdersAndAccountRoutes } from './routes/ordersAndAccount';
import type { PaymentRoutes } from './routes/payment';
import type { ProductAndCartRoutes } from './routes/productAndCart';

export type TabName = 'Home' | 'Same Day' | 'All Gifts' | 'Send Abroad' | 'Account';
export type TabRoutes = Record<Exclude<TabName, 'Home'>, undefined> & { Home: HomeTabParams | undefined };

/** What each screen is opened with. `undefined` among it: the screen also opens without parameters. */
export interface RouteParams
  extends LoginAndPlaceRoutes,
    ListsAndDatesRoutes,
    ProductAndCartRoutes,
    DeliveryDetailsRoutes,
    PaymentRoutes,
    OrdersAndAccountRoutes {}

/** A screen above the tabs. */
export type MainScreenName = keyof RouteParams;

export type MainRoutes = { main: NavigatorScreenParams<TabRoutes> | undefined } & {
  [Name in MainScreenName]: RouteParams[Name];
};
export type ScreenParams = RouteParams & TabRoutes;

/** A screen with its parameters: `['Pdp', { param }]`. */
export type ScreenCall<Name extends MainScreenName = MainScreenName> = Name extends unknown
  ? undefined extends RouteParams[Name]
    ? [screen: Name, params?: RouteParams[Name]]
    : [screen: Name, params: RouteParams[Name]]
  : never;

export type RootRoutes = {
  Splash: undefined;
  OnBoardingScreen: OnBoardingScreenParams | undefined;
  MainStackNavigator: NavigatorScreenParams<MainRoutes> | undefined;
};

/** Reaches the navigator from code outside screens. */
export const navigationRef = createNavigationContainerRef<RootRoutes>();

/** The route on screen; nothing before the navigator is ready. */
export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

const homeTabs = (homeParams?: HomeTabParams) => {
  const params = { screen: 'main', ...(homeParams && { params: { screen: 'Home', params: homeParams } }) };
  return { name: 'MainStackNavigator', params };
};

/** Shows the home tabs with nothing beneath them; the tab "Home" may get parameters. */
export const resetToHome = (homeParams?: HomeTabParams): void => {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [homeTabs(homeParams)] }));
};

/** Closes all screens over the home tabs, which begin anew. Unlike `resetToHome` it keeps the navigator around them. */
export const leaveToHome = (navigation: Pick<NavigationProp<MainRoutes>, 'reset'>): void =>
  navigation.reset({ index: 0, routes: [{ name: 'main' }] });

/** Draws the home tabs beneath the splash, so that they are there when it goes. */
export const drawHomeBeneathSplash = (): void => {
  const splash = getCurrentRoute();
  if (splash?.name !== 'Splash') return;
  navigationRef.dispatch(CommonActions.reset({ index: 1, routes: [homeTabs(), splash] }));
};

/** `openScreen` for a screen that is found out first, such as that of a link. */
export const openCall = ([screen, params]: ScreenCall): void => {
  if (!navigationRef.isReady()) return;
  // Right after a reset the tabs are not drawn yet: without `initial` the screen would take their place.
  const nested = { screen, params, initial: false };
  navigationRef.dispatch(CommonActions.navigate('MainStackNavigator', nested));
};

/**
 * Opens a screen of the main stack from anywhere. One that is open already is returned to, and told its new parameters;
 * without any it keeps those that it has.
 */
export const openScreen = <Name extends MainScreenName>(
  screen: Name,
  ...[params]: undefined extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]]
): void => openCall([screen, params] as ScreenCall);
