import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

/** How something is drawn at one end of its way. */
export interface Pose {
  opacity?: number;
  scale?: number;
  translateX?: number;
  /** "90deg" */
  rotate?: string;
}

export interface LoopedMotionProps {
  from: Pose;
  /** Names the same as `from`. */
  to: Pose;
  /** Milliseconds of the way. */
  duration: number;
  easing?: 'linear' | 'ease-in-out' | 'ease-out';
  /** Milliseconds at rest before each way, and after it. */
  before?: number;
  after?: number;
  /** Milliseconds until all that begins. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const curves = {
  linear: Easing.linear,
  'ease-in-out': Easing.inOut(Easing.ease),
  'ease-out': Easing.out(Easing.quad),
};

/** Moves its content the same way again and again, without work for the app. */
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
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    progress.setValue(0);
    const way = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: curves[easing],
      useNativeDriver: true,
    });
    // A way without rests is repeated by the phone itself.
    const round =
      before || after ? Animated.sequence([Animated.delay(before), way, Animated.delay(after)]) : way;
    const rounds = Animated.loop(round);
    const all = delay ? Animated.sequence([Animated.delay(delay), rounds]) : rounds;
    all.start();
    return () => all.stop();
  }, [progress, duration, easing, before, after, delay]);

  const at = (name: keyof Pose) =>
    progress.interpolate({
      inputRange: [0, 1],
      outputRange: [from[name], to[name]] as number[],
    });
  const { opacity, ...moves } = from;
  const names = Object.keys(moves) as (keyof typeof moves)[];
  const motion = {
    ...(opacity !== undefined && { opacity: at('opacity') }),
    transform: names.map((name) => ({ [name]: at(name) })),
  };
  return <Animated.View style={[style, motion as object]}>{children}</Animated.View>;
};
