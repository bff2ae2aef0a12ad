import { type FunctionComponent, lazy, Suspense, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { logError } from '@/base/errorLog';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

interface Retry {
  onRetry: () => void;
}

/**
 * The code of a screen, asked for when the screen is first opened. React's own `lazy` remembers a failed load for
 * ever; here the next read starts anew.
 */
const screenCode = (name: string, load: () => Promise<FunctionComponent>) => {
  const start = () =>
    lazy<FunctionComponent<Retry>>(() =>
      load().then(
        (Screen) => ({ default: Screen }),
        (error) => {
          logError(`load ${name}`, error);
          loaded = undefined;
          return { default: LoadFailed };
        },
      ),
    );
  let loaded: ReturnType<typeof start> | undefined;
  return () => {
    loaded ??= start();
    return loaded;
  };
};

const LazyScreen = ({ read }: { read: ReturnType<typeof screenCode> }) => {
  const [Screen, setScreen] = useState(read);
  return (
    <Suspense fallback={<Waiting />}>
      <Screen onRetry={() => setScreen(read())} />
    </Suspense>
  );
};

/** A screen that the start does not wait for. */
export const lazyScreen = (name: string, load: () => Promise<FunctionComponent>): FunctionComponent => {
  const read = screenCode(name, load);
  return () => <LazyScreen read={read} />;
};

const Waiting = () => (
  <View style={styles.page}>
    <ActivityIndicator accessibilityLabel="Loading" color={Color.PRIMARY_GREEN} size="large" />
  </View>
);

const LoadFailed = ({ onRetry }: Retry) => (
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
