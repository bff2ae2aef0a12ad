/*
 * Builds the shell around the navigator, with the store, the safe area, the window and the layers
 * on top, and runs the listeners that live as long as the root. App draws nothing until the store
 * is ready, but the effect in AppRoot does not wait for that. Payments are followed both at the
 * start and on every return from the background.
 */
import { useEffect } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { useStore } from 'zustand';
import { AppsFlyer } from '@/analytics/attribution';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { getCurrentRoute } from '@/base/navigation';
import { PagesStopped } from '@/components/sheets/Layer';
import { CustomToastMSg } from '@/components/toasts/CustomToastMSg';
import { engagementSdk } from '@/platform/engagementSdk';
import { oneTap } from '@/platform/oneTap';
import { PlaceSearch } from '@/platform/placeSearch';
import { appWindow } from '@/platform/window';
import { appUpdates } from '@/screens/home/appUpdates';
import { UpdatePrompt } from '@/screens/home/UpdatePrompt';
import store, { useIsStoreReady } from '@/store/store';
import { Color } from '@/theme/color';
import { AppNavigator } from './AppNavigator';
import { followOtherTabs } from './followOtherTabs';
import { followPayments } from './followPayments';
import { closePagesOfLastShopper } from './pagesOfShopper';

/** Coming back from the background may begin a new visit. The start itself counts its own. */
const watchReturns = () => {
  // Kept between events and updated only after the comparison, so that each event is judged
  // against the one before it. "background", "inactive", "active" therefore does nothing, while
  // "background", "active" counts as a return.
  let lastState = AppState.currentState;
  return AppState.addEventListener('change', (state) => {
    const route = getCurrentRoute()?.name;
    if (lastState === 'background' && state === 'active') {
      if (route !== 'Splash') CleverTapTracker.checkSessionStart(undefined, route);
      // Outside the test for the splash: payments are followed whichever page is open.
      void followPayments();
    }
    lastState = state;
  });
};

const App = () => {
  // The selector yields a plain boolean, so other changes to the update state do not render the
  // whole app again. Like the hook below, it must run before the early return, to keep the order
  // of hooks the same.
  const isStopped = useStore(appUpdates.state, ({ prompt }) => prompt === 'forced');
  // The splash depends on what an earlier run has kept.
  if (!useIsStoreReady()) return null;
  // The toasts and the forced prompt come after PagesStopped and outside it, so they lie over the
  // pages and its value does not reach them. PlaceSearch is outside the column and may use the
  // full window.
  return (
    // Without them its first frame is empty, and the system's splash would give way to that.
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <View {...oneTap} style={styles.window}>
        <View style={styles.app}>
          <PagesStopped value={isStopped}>
            <AppNavigator />
          </PagesStopped>
          <CustomToastMSg />
          <UpdatePrompt form="forced" />
        </View>
        <PlaceSearch />
      </View>
    </SafeAreaProvider>
  );
};

export const AppRoot = () => {
  // Runs once for each mount. The listener hears only later changes, hence the separate call of
  // followPayments for the start itself.
  useEffect(() => {
    engagementSdk.reportNetwork();
    void followPayments();
    const subscription = watchReturns();
    const endClosing = closePagesOfLastShopper();
    const leaveOtherTabs = followOtherTabs();
    // Undoes what this effect began, and also removes the listeners of the two trackers, which are
    // not registered here.
    return () => {
      endClosing();
      leaveOtherTabs();
      subscription.remove();
      AppsFlyer.removeAppsFlyerListener();
      CleverTapTracker.removeClevertapListeners();
    };
  }, []);
  return (
    <Provider store={store}>
      <App />
    </Provider>
  );
};

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: Color.PRIMARY_GREY_BG },
  // A column on a wide browser window.
  app: { flex: 1, width: '100%', maxWidth: appWindow.width, backgroundColor: Color.WHITE },
});
