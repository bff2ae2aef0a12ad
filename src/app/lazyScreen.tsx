import { type ComponentType, type FunctionComponent, lazy, Suspense, useState } from 'react';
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
  let loaded: ComponentType<Retry> | undefined;
  return {
    read: () => {
      loaded ??= start();
      return loaded;
    },
    /** Without it the first visit begins with a blank page. A failure counts only when the screen is opened. */
    fetchAhead: () => {
      if (loaded) return;
      load().then(
        (Screen) => {
          loaded ??= Screen;
        },
        () => undefined,
      );
    },
  };
};

const LazyScreen = ({ read }: Pick<ReturnType<typeof screenCode>, 'read'>) => {
  const [Screen, setScreen] = useState(read);
  return (
    <Suspense fallback={<Waiting />}>
      <Screen onRetry={() => setScreen(() => read())} />
    </Suspense>
  );
};

/** A screen that the start does not wait for. */
export const lazyScreen = (name: string, load: () => Promise<FunctionComponent>) => {
  const { read, fetchAhead } = screenCode(name, load);
  return Object.assign(() => <LazyScreen read={read} />, { fetchAhead });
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
