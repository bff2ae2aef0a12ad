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

const { width: oneSide, height: otherSide } = Dimensions.get('screen');

/**
 * The window when the app started. Style sheets are made once, so later changes do not count: in a browser, who opens the
 * app sideways gets a column that also fits once the phone is upright.
 */
export const appWindow = {
  width: Platform.OS === 'web' ? Math.min(width, COLUMN_WIDTH, oneSide, otherSide) : width,
  height,
  ...barsOf(initialWindowMetrics),
};

/** How wide the app is now, for what would be cut once the phone is turned. */
export const useAppWidth = (): number => {
  const { width: now } = useWindowDimensions();
  return Platform.OS === 'web' ? Math.min(now, appWindow.width) : now;
};
