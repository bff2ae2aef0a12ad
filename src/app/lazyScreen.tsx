/*
 * Turns a loader into a component that shows a spinner until the code arrives, then the screen, or
 * a page with a retry button when loading fails. Each lazyScreen call makes one holder for the
 * code, shared by fetchAhead and all visits, so code that has arrived once is there at the first
 * render. Within a visit, the effect fetches only while there is neither a screen nor a failure.
 */
import { type FunctionComponent, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { logError } from '@/base/errorLog';
import { lateCode } from '@/components/lateComponent';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

interface LazyScreenProps {
  name: string;
  code: ReturnType<typeof lateCode<FunctionComponent>>;
}

const LazyScreen = ({ name, code }: LazyScreenProps) => {
  const [Screen, setScreen] = useState(code.loaded);
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    // A failure changes hasFailed and so runs this effect again; without the check it would fetch
    // once more unasked. Retrying clears the flag, and that same rerun then fetches.
    if (Screen || hasFailed) return;
    // The component is itself a function, and React would call a bare one as an updater, so it is
    // wrapped in another.
    code.fetch().then(
      (arrived) => setScreen(() => arrived),
      (error) => {
        logError(`load ${name}`, error);
        setFailed(true);
      },
    );
  }, [name, code, Screen, hasFailed]);

  if (Screen) return <Screen />;
  return hasFailed ? <LoadFailed onRetry={() => setFailed(false)} /> : <Waiting />;
};

/** A screen that the start does not wait for. */
export const lazyScreen = (name: string, load: () => Promise<FunctionComponent>) => {
  const code = lateCode(load);
  /** Without it the first visit begins with a blank page. A failure counts only when the screen is opened. */
  const fetchAhead = () => {
    // The empty catch keeps a failed fetch from becoming an unhandled rejection.
    code.fetch().catch(() => undefined);
  };
  // The result is still a plain component for a navigator, with fetchAhead attached to it.
  return Object.assign(() => <LazyScreen name={name} code={code} />, { fetchAhead });
};

const Waiting = () => (
  <View style={styles.page}>
    <ActivityIndicator accessibilityLabel="Loading" color={Color.PRIMARY_GREEN} size="large" />
  </View>
);

const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <Text style={textStyle.mGrey6}>This page did not arrive.</Text>
    <Pressable accessibilityRole="button" onPress={onRetry} style={styles.retry}>
      <Text style={textStyle.mPrimaryGreenBold}>Try again</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, backgroundColor: Color.WHITE },
  retry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
});
