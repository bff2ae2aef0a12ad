import { CommonActions, type NavigationState } from '@react-navigation/native';
import { type MainScreenName, navigationRef } from '@/base/navigation';
import { asRecord, asRecords, type LooseRecord } from '@/base/records';
import { backKey } from '@/platform/backKey';
import { pageMemory } from '@/platform/pageMemory';

/** Screens that make sense without the callbacks of those that have opened them. */
const REOPENED = [
  'GiftListScreen',
  'Pdp',
  'CartScreen',
  'DeliveryAddress',
  'SubCategory',
  'SearchScreen',
  'WebViewScreen',
  'WebViewInfo',
  'ReviewScreen',
  'MyOrderPage',
  'TrackOrder',
  'MyReminder',
  'MyAddressScreen',
  'RaiseQueryScreen',
  'RaiseQueryListScreen',
  'WalletStatementScreen',
  'EditProfile',
  'ChangePassword',
] satisfies MainScreenName[];

const isReopened = ({ name }: LooseRecord): boolean => (REOPENED as unknown[]).includes(name);

/** The screens over the home tabs, from the lowest up. */
const screensAbove = (state: NavigationState | undefined): LooseRecord[] => {
  const main = asRecords(state?.routes).find(({ name }) => name === 'MainStackNavigator');
  return asRecords(asRecord(main?.state).routes).filter(({ name }) => name !== 'main');
};

/** In a browser: an entry of the history for each screen, and a reload finds the same pages. */
export const followPages = (state: NavigationState | undefined): void => {
  if (state?.routes[state.index]?.name !== 'MainStackNavigator') return;
  const screens = screensAbove(state);
  backKey.follow(screens.length, () => navigationRef.canGoBack() && navigationRef.goBack());
  const end = screens.findIndex((screen) => !isReopened(screen));
  const kept = end < 0 ? screens : screens.slice(0, end);
  pageMemory.keep(kept.map(({ name, params }) => ({ name, params })));
};

/** Opens the pages that a reload has closed; false when there were none. */
export const reopenPages = (): boolean => {
  const screens = asRecords(pageMemory.read()).filter(isReopened);
  if (!screens.length) return false;
  const routes = [
    { name: 'main' },
    ...screens.map(({ name, params }) => ({ name: `${name}`, params: asRecord(params) })),
  ];
  const state = { index: routes.length - 1, routes };
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'MainStackNavigator', state }] }));
  return true;
};
