import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { AppRoot } from './AppRoot';
import { startCrashReports } from './crashReporting';
import { startMonitoring } from './monitoring';

const App = () => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <AppRoot />
  </GestureHandlerRootView>
);

export const registerApp = (): void => {
  LogBox.ignoreAllLogs();
  startCrashReports();
  startMonitoring();
  registerRootComponent(App);
};
