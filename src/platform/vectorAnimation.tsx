import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet } from 'react-native';

export interface VectorAnimationProps {
  json: Record<string, unknown>;
  speed: number;
  isLooping: boolean;
  /** It has played to its end, or cannot be played. */
  onEnd: () => void;
}

/** Plays over all the room that there is. */
export const VectorAnimation = ({ json, speed, isLooping, onEnd }: VectorAnimationProps) => (
  <LottieView
    source={json as unknown as AnimationObject}
    autoPlay
    speed={speed}
    loop={isLooping}
    resizeMode="cover"
    onAnimationFinish={onEnd}
    onAnimationFailure={onEnd}
    style={StyleSheet.absoluteFill}
  />
);
