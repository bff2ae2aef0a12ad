import { useEffect, useState } from 'react';
import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { Metrics } from 'react-native-safe-area-context';
import { appWindow, barsOf } from './window';

interface SafeArea extends TurboModule {
  getConstants(): { initialWindowMetrics?: Metrics | null };
}

/** `initialWindowMetrics` of the package stays as it was when first read; its module answers anew each time. */
const measureBars = (): boolean => {
  const metrics =
    TurboModuleRegistry.get<SafeArea>('RNCSafeAreaContext')?.getConstants().initialWindowMetrics;
  if (metrics) Object.assign(appWindow, barsOf(metrics));
  return Boolean(metrics);
};

/** Milliseconds, after which the app starts without. */
const LONGEST_WAIT = 500;

/** Whether the phone has laid out its window, and knows how high its bars are. A quick start comes before that. */
export const useFirstLayout = (): boolean => {
  const [isOver, setOver] = useState(measureBars);
  useEffect(() => {
    if (isOver) return;
    const end = Date.now() + LONGEST_WAIT;
    const look = setInterval(() => setOver(measureBars() || Date.now() >= end), 10);
    return () => clearInterval(look);
  }, [isOver]);
  return isOver;
};
