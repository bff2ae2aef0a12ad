import { Animated, type GestureResponderEvent, PanResponder, Platform } from 'react-native';

const MOST = 3;
const TAPPED = 2;
/** Two taps within this time are one double tap. */
const DOUBLE_TAP = 300;

interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Point {
  x: number;
  y: number;
}

/** How a picture lies in its frame: its size, and how far its centre is off that of the frame. */
interface View extends Point {
  scale: number;
}

const WHOLE: View = { scale: 1, x: 0, y: 0 };

const between = (value: number, lowest: number, highest: number): number =>
  Math.min(Math.max(value, lowest), highest);

/**
 * The view after the fingers have moved from one point of the frame to another and spread by `factor`: what lay under
 * them stays there, as far as the picture still fills its frame. Points count from the centre.
 */
export const moveView = (view: View, frame: Frame, from: Point, to: Point, factor: number): View => {
  const scale = between(view.scale * factor, 1, MOST);
  const growth = scale / view.scale;
  const [roomX, roomY] = [frame.width, frame.height].map((side) => ((scale - 1) * side) / 2) as [
    number,
    number,
  ];
  return {
    scale,
    x: between(to.x - (from.x - view.x) * growth, -roomX, roomX),
    y: between(to.y - (from.y - view.y) * growth, -roomY, roomY),
  };
};

/** Where the fingers are, and how far apart. */
const gripOf = ({ nativeEvent }: GestureResponderEvent, frame: Frame): Point & { spread: number } => {
  const { pageX, pageY, touches = [] } = nativeEvent;
  const [one = { pageX, pageY }, other = one] = touches;
  return {
    x: (one.pageX + other.pageX) / 2 - frame.x - frame.width / 2,
    y: (one.pageY + other.pageY) / 2 - frame.y - frame.height / 2,
    spread: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY),
  };
};

/** Lets a picture be enlarged with two fingers or a double tap, and moved while it is large. */
export const createZoom = () => {
  const scale = new Animated.Value(1);
  const x = new Animated.Value(0);
  const y = new Animated.Value(0);
  let frame: Frame = { x: 0, y: 0, width: 1, height: 1 };
  let view = WHOLE;
  let grip: ReturnType<typeof gripOf> | undefined;
  let lastTap = 0;

  const show = (next: View, isSmooth = false) => {
    view = next;
    const values = [
      [scale, next.scale],
      [x, next.x],
      [y, next.y],
    ] as const;
    for (const [value, toValue] of values) {
      if (isSmooth)
        Animated.timing(value, { toValue, duration: 200, useNativeDriver: Platform.OS !== 'web' }).start();
      else value.setValue(toValue);
    }
  };

  const tap = (point: Point) => {
    const now = Date.now();
    const isSecond = now - lastTap < DOUBLE_TAP;
    lastTap = isSecond ? 0 : now;
    if (isSecond) show(view.scale > 1 ? WHOLE : moveView(view, frame, point, point, TAPPED), true);
  };

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant: () => {
      grip = undefined;
    },
    onPanResponderMove: (event) => {
      const next = gripOf(event, frame);
      // A finger that comes or goes begins a new grip.
      const isSameGrip = grip !== undefined && grip.spread > 0 === next.spread > 0;
      if (grip && isSameGrip) show(moveView(view, frame, grip, next, next.spread / grip.spread || 1));
      grip = next;
    },
    onPanResponderRelease: (event, { dx, dy }) => {
      if (Math.hypot(dx, dy) < 8) tap(gripOf(event, frame));
    },
  });
  return {
    panHandlers,
    transform: [{ translateX: x }, { translateY: y }, { scale }],
    setFrame: (...[left, top, width, height]: [number, number, number, number]) => {
      frame = { x: left, y: top, width, height };
    },
  };
};
