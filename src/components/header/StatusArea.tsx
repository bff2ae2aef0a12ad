import { StatusBar } from 'expo-status-bar';
import { View } from 'react-native';
import { appWindow } from '@/platform/window';

/** Keeps a header's content clear of the system's status bar, which is drawn over it with dark signs. */
export const StatusArea = () => (
  <>
    <StatusBar style="dark" />
    <View style={{ height: appWindow.statusBar }} />
  </>
);
