import { Dimensions, Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** On a wide browser window the app is a column as wide as a large phone. */
export const COLUMN_WIDTH = 480;

const { width, height } = Dimensions.get('window');

/** The window when the app started. Style sheets are made once, so later changes do not count. */
export const appWindow = {
  width: Platform.OS === 'web' ? Math.min(width, COLUMN_WIDTH) : width,
  height,
  /** Height of the system's bar under the app. */
  bottomBar: initialWindowMetrics?.insets.bottom ?? 0,
  statusBar: initialWindowMetrics?.insets.top ?? StatusBar.currentHeight ?? 0,
};
