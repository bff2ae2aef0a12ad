import { Animated, PanResponder, Platform } from 'react-native';

/** A drag this far, or a flick this fast, closes; a shorter one springs back. */
const FAR = 110;
const FAST = 0.6;

/** Lets a sheet be pulled down. Spread the handlers on the view that the offset moves. */
export const createDragDown = (onDraggedDown: () => void) => {
  const offset = new Animated.Value(0);
  const springBack = () =>
    Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver: Platform.OS !== 'web' }).start();

  const { panHandlers } = PanResponder.create({
    // Only a clear move downwards: taps and sideways swipes belong to the content, and so does what it scrolls.
    onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 8 && dy > 2 * Math.abs(dx),
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (dy > FAR || vy > FAST) onDraggedDown();
      else springBack();
    },
    onPanResponderTerminate: springBack,
  });
  return { offset, panHandlers };
};
