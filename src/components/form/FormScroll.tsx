import { createContext, type ReactNode, useRef, useState } from 'react';
import { Platform, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AboveKeyboard } from '@/platform/aboveKeyboard';

/** What can be scrolled to: a view or a text box. */
interface Measurable {
  measureLayout: View['measureLayout'];
}

/** Brings a field of the form into view. Sheets have none: they scroll by themselves. */
export const RevealContext = createContext<(field: Measurable) => void>(() => undefined);

/**
 * Keeps a view where it is on the screen while others above it open or close: `const release = hold(view)` before they
 * do, and `release()` when they have.
 */
export const HoldContext = createContext<(view: View) => () => void>(() => () => undefined);

/** Room above a field that was scrolled to: for its label, and to see what stands before it. */
const ROOM_ABOVE = 80;

interface FormScrollProps {
  children: ReactNode;
  /** Stays below the fields, such as the button that sends them. */
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The page of a form: it scrolls, and keeps the field that is typed into above the keyboard. */
export const FormScroll = ({ children, footer, style }: FormScrollProps) => {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const offset = useRef(0);
  const [reveal] = useState(() => (field: Measurable) => {
    if (!content.current) return;
    field.measureLayout(content.current, (_, top) =>
      scroller.current?.scrollTo({ y: Math.max(0, top - ROOM_ABOVE), animated: true }),
    );
  });
  const [hold] = useState(() => (view: View) => {
    const topOf = () => view.getBoundingClientRect().y - (content.current?.getBoundingClientRect().y ?? 0);
    const above = topOf() - offset.current;
    return () => scroller.current?.scrollTo({ y: Math.max(0, topOf() - above), animated: false });
  });

  return (
    <RevealContext value={reveal}>
      {/* An iPhone's scroll view makes room by itself. */}
      <AboveKeyboard enabled={Platform.OS === 'android'} style={styles.page}>
        <ScrollView
          ref={scroller}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="interactive"
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.y;
          }}
          style={styles.page}
        >
          <View ref={content} style={[styles.fields, style]}>
            <HoldContext value={hold}>{children}</HoldContext>
          </View>
        </ScrollView>
        {footer}
      </AboveKeyboard>
    </RevealContext>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  fields: { gap: 20, padding: 16 },
});
