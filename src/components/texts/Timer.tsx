import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

interface TimerProps {
  secondsRemaining: number | string;
  /** Called when the time is up. */
  removeTimer: () => void;
  textStyle?: StyleProp<TextStyle>;
}

/** Counts the seconds down, as before a code can be sent again. */
export const Timer = ({ secondsRemaining, removeTimer, textStyle }: TimerProps) => {
  const seconds = Number(secondsRemaining);
  const [left, setLeft] = useState(seconds);
  const end = useEffectEvent(removeTimer);

  useEffect(() => {
    let count = seconds;
    const tick = setInterval(() => {
      count -= 1;
      setLeft(count);
      if (count > 0) return;
      clearInterval(tick);
      end();
    }, 1000);
    return () => clearInterval(tick);
  }, [seconds]);

  return <Text style={textStyle}>{` ${left}s`}</Text>;
};
