import { Dimensions, Platform, StatusBar } from 'react-native';
import { initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';

/** On a wide browser window the app is a column as wide as a large phone. */
export const COLUMN_WIDTH = 480;

const { width, height } = Dimensions.get('window');

export const barsOf = (metrics: Metrics | null) => ({
  /** Height of the system's bar under the app. */
  bottomBar: metrics?.insets.bottom ?? 0,
  statusBar: metrics?.insets.top ?? StatusBar.currentHeight ?? 0,
});

/** The window when the app started. Style sheets are made once, so later changes do not count. */
export const appWindow = {
  width: Platform.OS === 'web' ? Math.min(width, COLUMN_WIDTH) : width,
  height,
  ...barsOf(initialWindowMetrics),
};
