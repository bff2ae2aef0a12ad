import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  memo,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
} from 'react';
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
  /** Called when the layer has left the screen, but not when another page covers it. */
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

/** Around all pages: true once nobody is to get on to them any more. */
export const PagesStopped = createContext(false);

/** Whether the page around is on show; what stands in none always is. */
const useIsPageInFront = (): boolean => {
  const page = useContext(NavigationContext);
  const isStopped = useContext(PagesStopped);
  const [follow] = useState(() => (tell: () => void) => {
    const endFocus = page?.addListener('focus', tell);
    const endBlur = page?.addListener('blur', tell);
    return () => {
      endFocus?.();
      endBlur?.();
    };
  });
  return useSyncExternalStore(follow, () => page?.isFocused() ?? true) && !isStopped;
};

/**
 * What lies over the page: every sheet, dialog and blocking loader is drawn in one. While another page is in front it waits;
 * only what the shopper cannot close, such as a loader, stays.
 */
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
  const isClosable = onClose !== ignorePress;
  const isPageInFront = useIsPageInFront();
  const isShown = isVisible && (isPageInFront || !isClosable);
  // It stays until its way out is over.
  const [isDrawn, setDrawn] = useState(isShown);
  if (isShown && !isDrawn) setDrawn(true);
  // It may also be closed while another page covers it.
  const [isOpen, setOpen] = useState(isVisible);
  if (isVisible && !isOpen) setOpen(true);

  useEffect(() => (isShown && isClosable ? backKey.coverPage() : undefined), [isShown, isClosable]);

  const [progress] = useState(() => new Animated.Value(0));
  const leave = useEffectEvent(() => {
    setDrawn(false);
    if (isVisible) return;
    setOpen(false);
    onDismissed();
  });

  useEffect(() => {
    if (!isDrawn) return;
    const move = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: isShown ? duration : duration * 0.7,
      easing: isShown ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({ finished }) => {
      if (finished && !isShown) leave();
    });
    return () => move.stop();
  }, [isShown, isDrawn, duration, progress]);

  const isClosedUnseen = isOpen && !isVisible && !isDrawn;
  useEffect(() => {
    if (isClosedUnseen) leave();
  }, [isClosedUnseen]);

  if (!isDrawn) return null;

  const contentMotion =
    motion === 'fade'
      ? { opacity: progress }
      : {
          transform: [
            { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [appWindow.height, 0] }) },
          ],
        };
  const backdropOpacity = isBackdropFading ? progress : Number(isShown);

  return (
    <OverPage label={label} onRequestClose={isShown ? onClose : ignorePress}>
      <AboveKeyboard
        // On Android the layer is a window of its own, which takes the keyboard from the page.
        keyboardStays={Platform.OS === 'ios'}
        pointerEvents={isShown ? 'auto' : 'none'}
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
          <Content isLeaving={!isShown}>{children}</Content>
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
