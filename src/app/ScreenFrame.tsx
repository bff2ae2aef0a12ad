import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { navigationRef } from '@/base/navigation';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

const leave = () => navigationRef.canGoBack() && navigationRef.goBack();

const BrokenScreen = ({ onRetry }: { onRetry: () => void }) => (
  <View role="alert" style={styles.page}>
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      Something went wrong here
    </Text>
    <Text style={textStyle.mGrey6}>What you have done so far is kept.</Text>
    <Pressable accessibilityRole="button" onPress={onRetry} style={styles.button}>
      <Text style={textStyle.mPrimaryGreenBold}>Try again</Text>
    </Pressable>
    <Pressable accessibilityRole="button" onPress={leave} style={styles.button}>
      <Text style={textStyle.mPrimaryGreenBold}>Back</Text>
    </Pressable>
  </View>
);

interface ScreenFrameProps {
  route: { name: string };
  children: ReactNode;
}

/** Stands around every screen: one that breaks takes no other with it. */
export const ScreenFrame = ({ route, children }: ScreenFrameProps) => (
  <ErrorBoundary name={route.name} instead={(retry) => <BrokenScreen onRetry={retry} />}>
    {children}
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, backgroundColor: Color.WHITE },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
});
