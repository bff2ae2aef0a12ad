import { memo, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { CustomToastMSg } from '@/components/toasts/CustomToastMSg';
import { AboveKeyboard } from '@/platform/aboveKeyboard';
import { backKey } from '@/platform/backKey';
import { OverPage } from '@/platform/overPage';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';

interface LayerProps {
  isVisible: boolean;
  /** The back key and Escape, and a tap beside the content. The layer closes by `isVisible` alone. */
  onClose?: () => void;
  /** For a tap beside the content that does something else than the back key. */
  onPressBackdrop?: () => void;
  /** Called when the layer has left the screen. */
  onDismissed?: () => void;
  position?: 'bottom' | 'centre';
  motion?: 'slide' | 'fade';
  /** Milliseconds on the way in; the way out is a little shorter. */
  duration?: number;
  /** The backdrop comes and goes with the content, not at once. */
  isBackdropFading?: boolean;
  backdropColor?: string;
  /** What a screen reader calls the layer. */
  label?: string;
  children: ReactNode;
}

const ignorePress = () => undefined;

interface ContentProps {
  isLeaving: boolean;
  children: ReactNode;
}

/** Stays as it is on the way out: by then the page has often forgotten what it was about. */
const Content = memo(
  ({ children }: ContentProps) => children,
  (_, { isLeaving }) => isLeaving,
);

/** What lies over the page: every sheet, dialog and blocking loader is drawn in one. */
export const Layer = ({
  isVisible,
  onClose = ignorePress,
  onPressBackdrop = onClose,
  onDismissed = ignorePress,
  position = 'bottom',
  motion = 'slide',
  duration = 280,
  isBackdropFading = motion === 'fade',
  backdropColor = Color.TRANS_BLACK,
  label,
  children,
}: LayerProps) => {
  // It stays until its way out is over.
  const [isDrawn, setDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setDrawn(true);

  const isClosable = onClose !== ignorePress;
  useEffect(() => (isVisible && isClosable ? backKey.coverPage() : undefined), [isVisible, isClosable]);

  const [progress] = useState(() => new Animated.Value(0));
  const leave = useEffectEvent(() => {
    setDrawn(false);
    onDismissed();
  });

  useEffect(() => {
    if (!isDrawn) return;
    const move = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? duration : duration * 0.7,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({ finished }) => {
      if (finished && !isVisible) leave();
    });
    return () => move.stop();
  }, [isVisible, isDrawn, duration, progress]);

  if (!isDrawn) return null;

  const contentMotion =
    motion === 'fade'
      ? { opacity: progress }
      : {
          transform: [
            { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [appWindow.height, 0] }) },
          ],
        };
  const backdropOpacity = isBackdropFading ? progress : Number(isVisible);

  return (
    <OverPage label={label} onRequestClose={isVisible ? onClose : ignorePress}>
      <AboveKeyboard
        // On Android the layer is a window of its own, which takes the keyboard from the page.
        keyboardStays={Platform.OS === 'ios'}
        pointerEvents={isVisible ? 'auto' : 'none'}
        style={[styles.whole, styles[position]]}
      >
        <Animated.View
          testID="backdrop"
          onStartShouldSetResponder={() => true}
          onResponderRelease={onPressBackdrop}
          style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor, opacity: backdropOpacity }]}
        />
        <Animated.View
          // In a browser the focus starts here, not on the first control.
          tabIndex={-1}
          pointerEvents="box-none"
          style={[styles.content, contentMotion]}
        >
          <Content isLeaving={!isVisible}>{children}</Content>
        </Animated.View>
      </AboveKeyboard>
      <CustomToastMSg />
    </OverPage>
  );
};

const styles = StyleSheet.create({
  whole: { flex: 1 },
  bottom: { justifyContent: 'flex-end', alignItems: 'center' },
  centre: { justifyContent: 'center', alignItems: 'center' },
  // On a wide browser window as wide as the page.
  content: {
    width: '100%',
    maxWidth: appWindow.width,
    maxHeight: '100%',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
