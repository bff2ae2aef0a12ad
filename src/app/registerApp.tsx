import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { AppRoot } from './AppRoot';
import { startCrashReports } from './crashReporting';
import { startMonitoring } from './monitoring';

export const registerApp = (): void => {
  LogBox.ignoreAllLogs();
  startCrashReports();
  startMonitoring();
  registerRootComponent(AppRoot);
};
