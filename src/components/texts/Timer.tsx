import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useSecondsLeft } from '@/components/useSecondsLeft';

interface TimerProps {
  secondsRemaining: number | string;
  /** Called once, when the time is up. */
  removeTimer: () => void;
  textStyle?: StyleProp<TextStyle>;
}

/** Counts the seconds down, as before a code can be sent again. */
export const Timer = ({ secondsRemaining, removeTimer, textStyle }: TimerProps) => {
  const left = useSecondsLeft(Number(secondsRemaining), removeTimer, true);
  return <Text style={textStyle}>{` ${left}s`}</Text>;
};
