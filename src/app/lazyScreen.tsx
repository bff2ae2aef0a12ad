import { type FunctionComponent, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { logError } from '@/base/errorLog';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

/** The code of a screen, asked for when the screen is first opened; after a failure it can be asked for again. */
const screenCode = (name: string, load: () => Promise<FunctionComponent>) => {
  let loaded: FunctionComponent | undefined;
  const fetch = async (): Promise<FunctionComponent> => {
    loaded ??= await load();
    return loaded;
  };
  return {
    name,
    fetch,
    loaded: () => loaded,
    /** Without it the first visit begins with a blank page. A failure counts only when the screen is opened. */
    fetchAhead: () => {
      fetch().catch(() => undefined);
    },
  };
};

/** Not React's `lazy`: it draws what has arrived only once nothing else moves, and a page beneath may never rest. */
const LazyScreen = ({ code }: { code: ReturnType<typeof screenCode> }) => {
  const [Screen, setScreen] = useState(code.loaded);
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    if (Screen || hasFailed) return;
    code.fetch().then(
      (arrived) => setScreen(() => arrived),
      (error) => {
        logError(`load ${code.name}`, error);
        setFailed(true);
      },
    );
  }, [code, Screen, hasFailed]);

  if (Screen) return <Screen />;
  return hasFailed ? <LoadFailed onRetry={() => setFailed(false)} /> : <Waiting />;
};

/** A screen that the start does not wait for. */
export const lazyScreen = (name: string, load: () => Promise<FunctionComponent>) => {
  const code = screenCode(name, load);
  return Object.assign(() => <LazyScreen code={code} />, { fetchAhead: code.fetchAhead });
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
