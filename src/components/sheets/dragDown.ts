import { Animated, Dimensions, Keyboard, type LayoutChangeEvent, PanResponder, Platform } from 'react-native';

/** A drag this far, or a flick this fast, closes; a shorter one springs back. */
const FAR = 110;
const FAST = 0.6;

/** The sheet is held by its head: further down a finger scrolls and a mouse selects text. */
const HEAD = 56;

/** Lets a sheet be pulled down. Spread the handlers on the view that the offset moves. */
export const createDragDown = (onDraggedDown: () => void) => {
  const offset = new Animated.Value(0);
  const springBack = () =>
    Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver: Platform.OS !== 'web' }).start();

  let sheetHeight = 0;
  const isOnHead = (pageY: number) =>
    !Keyboard.isVisible() && pageY < Dimensions.get('window').height - sheetHeight + HEAD;

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy, moveY }) =>
      dy > 8 && dy > 2 * Math.abs(dx) && isOnHead(moveY - dy),
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (dy > FAR || vy > FAST) onDraggedDown();
      else springBack();
    },
    onPanResponderTerminate: springBack,
  });
  return {
    offset,
    panHandlers,
    /** For the white part of the sheet, which stands on the bottom edge. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      sheetHeight = nativeEvent.layout.height;
    },
  };
};
