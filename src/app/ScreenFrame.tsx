/*
 * Wraps a screen in page navigation and an error boundary, and shows a page with "Try again" and
 * "Back" when drawing it fails. The boundary hands over its retry function, which the first button
 * calls; the second goes through the shared navigation ref.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { navigationRef } from '@/base/navigation';
import { PageNavigation } from '@/components/PageNavigation';
import { useAnnouncement } from '@/components/texts/useAnnouncement';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { PageFocus } from '@/platform/pageFocus';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

/**
 * Does nothing where there is no page to go back to.
 */
const leave = () => navigationRef.canGoBack() && navigationRef.goBack();

/**
 * Shared by the heading and the announcement, so that both say the same.
 */
const TITLE = 'Something went wrong here';

const BrokenScreen = ({ onRetry }: { onRetry: () => void }) => {
  useAnnouncement(TITLE);
  return (
    <View role="alert" style={styles.page}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {TITLE}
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
};

/**
 * Asks for no more than a name, so routes of the tabs and of the stack both fit.
 */
interface ScreenFrameProps {
  route: { name: string };
  children: ReactNode;
}

/** Stands around every screen and tab: one that breaks takes no other with it. */
export const ScreenFrame = ({ route, children }: ScreenFrameProps) => {
  // The boundary lies inside PageNavigation, which therefore stays in place when the screen fails.
  // "main" keeps a boundary too, for errors of the tab navigator itself that the frames within it
  // cannot catch.
  const safe = (
    <PageNavigation>
      <ErrorBoundary name={route.name} instead={(retry) => <BrokenScreen onRetry={retry} />}>
        {children}
      </ErrorBoundary>
    </PageNavigation>
  );
  // The tabs have frames of their own.
  return route.name === 'main' ? safe : <PageFocus>{safe}</PageFocus>;
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, backgroundColor: Color.WHITE },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
});
