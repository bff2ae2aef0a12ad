import { CommonActions, type NavigationState } from '@react-navigation/native';
import { parseJson } from '@/base/json';
import { type MainScreenName, navigationRef, type TabName } from '@/base/navigation';
import { ordersMade } from '@/base/payments';
import { asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { backKey } from '@/platform/backKey';
import { pageMemory } from '@/platform/pageMemory';
import { traitsOf } from './pages';

/** The tab that the back key leads to from all others. */
const HOME: TabName = 'Home';

const PAYING: unknown[] = ['PaymentPage', 'ThankYouPage'] satisfies MainScreenName[];
const ORDERS: LooseRecord = { name: 'MyOrderPage' satisfies MainScreenName };

/** The pages for paying that are open belong to an order, which has emptied the cart of those beneath. */
let isCartOrdered = false;

const isReopened = ({ name }: LooseRecord): boolean => traitsOf(name)?.survivesReload === true;

/** The tab on show, and the screens over it from the lowest up. */
const readPages = (state: NavigationState | undefined): { tab: string; screens: LooseRecord[] } => {
  const stack = asRecords(state?.routes).find(({ name }) => name === 'MainStackNavigator');
  const [main, ...screens] = asRecords(asRecord(stack?.state).routes);
  const { routes, index } = asRecord(main?.state);
  return { tab: asText(asRecords(routes)[Number(index)]?.name) || HOME, screens };
};

/** In a browser: an entry of the history for each page, and a reload finds the same ones. */
export const followPages = (state: NavigationState | undefined): void => {
  if (state?.routes[state.index]?.name !== 'MainStackNavigator') return;
  const { tab, screens } = readPages(state);
  const pages = screens.length + (tab === HOME ? 0 : 1);
  backKey.follow(pages, () => navigationRef.canGoBack() && navigationRef.goBack());
  const end = screens.findIndex((screen) => !isReopened(screen));
  const paying = screens.filter(({ name }) => PAYING.includes(name));
  isCartOrdered &&= paying.length > 0;
  const isOrdered =
    isCartOrdered ||
    paying.some(({ name, params }) => name === 'ThankYouPage' || asRecord(params).retryOrderId);
  const kept = end < 0 ? screens : screens.slice(0, end);
  const reopened = isOrdered ? [ORDERS] : kept.map(({ name, params }) => ({ name, params }));
  pageMemory.keep(JSON.stringify({ tab, screens: reopened }));
};

ordersMade.add(() => {
  isCartOrdered = true;
  followPages(navigationRef.getRootState());
});

/** The pages that a reload has closed; nothing when there was only the home page. */
const readKept = () => {
  const kept = asRecord(parseJson(pageMemory.read(), 'openPages'));
  const tab = asText(kept.tab) || HOME;
  const screens = asRecords(kept.screens).filter(isReopened);
  return tab === HOME && !screens.length ? undefined : { tab, screens };
};

export const hasKeptPages = (): boolean => readKept() !== undefined;

/** Opens the pages that a reload has closed; false when there were none. */
export const reopenPages = (): boolean => {
  const kept = readKept();
  if (!kept) return false;
  const { tab, screens } = kept;
  const routes = [
    { name: 'main', params: { screen: tab } },
    ...screens.map(({ name, params }) => ({ name: `${name}`, params: asRecord(params) })),
  ];
  const state = { index: routes.length - 1, routes };
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'MainStackNavigator', state }] }));
  return true;
};
