import { useSyncExternalStore } from 'react';
import { FeatureControl, type Features, featureListeners } from './featureControl';

/**
 * A remote switch for drawing with: the component is drawn again when it changes. `read` must pick values out of
 * the features, not build new records or lists.
 */
export const useFeature = <Value>(read: (features: Features) => Value): Value =>
  useSyncExternalStore(featureListeners.add, () => read(FeatureControl));
