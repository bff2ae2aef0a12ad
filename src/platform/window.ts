import { Dimensions, Platform, StatusBar, useWindowDimensions } from 'react-native';
import { initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';

/** On a wide browser window the app is a column as wide as a large phone. */
export const COLUMN_WIDTH = 480;

const { width, height } = Dimensions.get('window');

export const barsOf = (metrics: Metrics | null) => ({
  /** Height of the system's bar under the app. */
  bottomBar: metrics?.insets.bottom ?? 0,
  statusBar: metrics?.insets.top ?? StatusBar.currentHeight ?? 0,
});

const widthIn = (window: number): number => (Platform.OS === 'web' ? Math.min(window, COLUMN_WIDTH) : window);

/** How wide the app is now, for what would be cut once the phone is turned. */
export const useAppWidth = (): number => widthIn(useWindowDimensions().width);

/** The window when the app started. Style sheets are made once, so later changes do not count. */
export const appWindow = {
  width: widthIn(width),
  height,
  ...barsOf(initialWindowMetrics),
};
