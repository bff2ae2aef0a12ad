import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { serveDesk } from '@/platform/desk';
import { useFirstLayout } from '@/platform/firstLayout';
import { AppRoot } from './AppRoot';
import { startCrashReports } from './crashReporting';
import { startMonitoring } from './monitoring';
import { SplashUtils } from './startup/documents';

/** Styles are made once, with room for the system's bars. Until they can be, its splash stays. */
const Start = () => (useFirstLayout() ? <AppRoot /> : null);

export const registerApp = (): void => {
  LogBox.ignoreAllLogs();
  startCrashReports();
  startMonitoring();
  serveDesk();
  // On its way while the app is drawn.
  SplashUtils.askForHome();
  const open = () => registerRootComponent(Start);
  // Named in full, so that the bundler leaves all of it out of the app that people get.
  if (process.env.EXPO_PUBLIC_TRY_OUT) import('./tryOut').then(({ tryOut }) => tryOut()).then(open);
  else open();
};
