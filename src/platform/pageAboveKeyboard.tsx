import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AboveKeyboard } from './aboveKeyboard';
import { webViewUserAgent } from './webViewUserAgent';

/** The system's web view of Android whose pages make room for the keyboard by themselves. */
const FIRST_WITH_ROOM = 139;

/** Keeps a web page above the keyboard where it does not see to that itself. */
export const PageAboveKeyboard = ({ children }: { children: ReactNode }) => {
  const [isOld, setOld] = useState(false);
  useEffect(() => {
    webViewUserAgent().then(
      // An iPhone's names no Chrome.
      (agent) => setOld(Number(/Chrome\/(\d+)/.exec(agent)?.[1]) < FIRST_WITH_ROOM),
      () => undefined,
    );
  }, []);
  return (
    <AboveKeyboard enabled={isOld} style={styles.whole}>
      {children}
    </AboveKeyboard>
  );
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
