/*
 * Wraps its children in a scroller inside a layer and, on iOS, brings the focused field into sight
 * when the keyboard comes up. While the sheet is open, keyboard events switch scrolling on and
 * off, and each showing also scrolls to the field, using the scroller's last measured height. On
 * other platforms scrolling is on from the start and no listener is set.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Keyboard,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import { Layer } from '@/components/sheets/Layer';
import { Color } from '@/theme/color';
import { topCorners } from '@/theme/shapes';

interface AnimatedBottomPopUpProps {
  /** 1 opens the sheet, 0 closes it. */
  toValue: number;
  /** The content is short: less has to stay in sight below the field that is typed in. */
  height?: boolean;
  closePopUp?: () => void;
  extraStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const isIOS = Platform.OS === 'ios';

/** A sheet for something to type. On iOS it stands still but for the time in which the keyboard is up. */
export const AnimatedBottomPopUp = ({
  toValue,
  height = false,
  closePopUp,
  extraStyle,
  children,
}: AnimatedBottomPopUpProps) => {
  const isOpen = toValue === 1;
  const [toScroll, setToScroll] = useState(!isIOS);
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const visibleHeight = useRef(0);

  // Leaves 200 (or 150) between the field and the lower edge of the view: top 300, height 50 and a
  // view of 400 give 300 + 50 + 200 - 400 = 150; a negative result becomes 0. As an effect event
  // it reads the current `height` without making the effect run again.
  const showField = useEffectEvent(() => {
    const below = height ? 150 : 200;
    if (!content.current) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_, top, __, fieldHeight) =>
      scroller.current?.scrollTo({ y: Math.max(top + fieldHeight + below - visibleHeight.current, 0) }),
    );
  });
  useEffect(() => {
    if (!isIOS || !isOpen) return;
    // The keyboard may be up already, and then no event would tell of it.
    setToScroll(Keyboard.isVisible());
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => {
        setToScroll(true);
        showField();
      }),
      Keyboard.addListener('keyboardDidHide', () => setToScroll(false)),
    ];
    // Runs on closing as well as on unmounting, so listeners do not pile up from one opening to
    // the next.
    return () => {
      for (const listener of listeners) listener.remove();
      setToScroll(false);
    };
  }, [isOpen]);

  return (
    <Layer isVisible={isOpen} onClose={closePopUp} duration={500} isBackdropFading>
      <View style={[styles.sheet, extraStyle]}>
        <ScrollView
          ref={scroller}
          scrollEnabled={toScroll}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="always"
          keyboardDismissMode="interactive"
          onLayout={({ nativeEvent }) => {
            visibleHeight.current = nativeEvent.layout.height;
          }}
          style={styles.scroller}
        >
          <View ref={content}>{children}</View>
        </ScrollView>
      </View>
    </Layer>
  );
};

const styles = StyleSheet.create({
  sheet: { ...topCorners(4), flexShrink: 1, minHeight: 80, overflow: 'hidden', backgroundColor: Color.WHITE },
  scroller: { flexGrow: 0, flexShrink: 1 },
});
