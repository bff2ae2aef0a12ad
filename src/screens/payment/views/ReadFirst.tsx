import { type ReactNode, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Milliseconds in which nobody has read what has come up. */
const TO_READ = 1200;
/** Milliseconds between the taps of somebody who taps on without reading. Slower ones are aimed at what is there. */
const DRUMMING = 800;

interface ReadFirstProps {
  /** The time to read begins when this becomes true. */
  isOnShow?: boolean;
  /** Whether one press orders. */
  isNeeded?: boolean;
  /** It also takes the money, and nothing asks again: who taps on has to pause first. */
  takesMoney?: boolean;
  children: ReactNode;
}

/**
 * Stands around what orders by one press. Who taps on from the page before would press it unread, so it is pale at first,
 * and takes no taps. Keys and screen readers press what they have come to.
 */
export const ReadFirst = ({
  isOnShow = true,
  isNeeded = true,
  takesMoney = false,
  children,
}: ReadFirstProps) => {
  const [waits, setWaits] = useState(0);
  const [wait] = useState(() => (milliseconds: number) => {
    setWaits((count) => count + 1);
    setTimeout(() => setWaits((count) => count - 1), milliseconds);
  });
  useLayoutEffect(() => {
    if (isOnShow) wait(TO_READ);
  }, [isOnShow, wait]);
  const isTooEarly = waits > 0;
  const hear = () => takesMoney && isTooEarly && wait(DRUMMING);
  return (
    <View onTouchStart={hear} onPointerDown={hear} style={isNeeded && isTooEarly && styles.waiting}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ waiting: { opacity: 0.5, pointerEvents: 'box-only' } });
