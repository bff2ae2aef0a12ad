/*
 * Runs an endless movement between two poses with the browser's own animation engine. Each pose
 * becomes a CSS keyframe, and the effect starts the rounds after mounting, then cancels them on
 * unmounting or before it starts anew with changed props.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LoopedMotionProps, Pose } from './loopedMotion';

/**
 * The shift stands first in the transform, so neither scale nor rotation alters its distance or
 * direction.
 */
const toFrame = ({ opacity = 1, scale = 1, translateX = 0, rotate = '0deg' }: Pose): Keyframe => ({
  opacity,
  transform: `translateX(${translateX}px) scale(${scale}) rotate(${rotate})`,
});

/** The browser moves it: drawn by the app step by step, the page would never rest. */
export const LoopedMotion = ({
  from,
  to,
  duration,
  easing = 'ease-in-out',
  before = 0,
  after = 0,
  delay = 0,
  style,
  children,
}: LoopedMotionProps) => {
  const view = useRef<View>(null);

  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const [first, last] = [toFrame(from), toFrame(to)];
    // Must be above 0, as the offsets divide by it. With before 200, duration 600 and after 200, a
    // round takes 1000 ms and the movement runs from offset 0.2 to 0.8.
    const round = before + duration + after;
    const rounds = element.animate(
      [
        first,
        { ...first, offset: before / round, easing },
        { ...last, offset: (before + duration) / round },
        last,
      ],
      { duration: round, delay, fill: 'backwards', iterations: Number.POSITIVE_INFINITY },
    );
    return () => rounds.cancel();
  }, [from, to, duration, easing, before, after, delay]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};
