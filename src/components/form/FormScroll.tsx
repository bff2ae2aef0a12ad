import { createContext, type ReactNode, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

/** What can be scrolled to: a view or a text box. */
interface Measurable {
  measureLayout: View['measureLayout'];
}

/** Brings a field of the form into view. Sheets have none: they scroll by themselves. */
export const RevealContext = createContext<(field: Measurable) => void>(() => undefined);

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
  const [reveal] = useState(() => (field: Measurable) => {
    if (!content.current) return;
    field.measureLayout(content.current, (_, top) =>
      scroller.current?.scrollTo({ y: Math.max(0, top - ROOM_ABOVE), animated: true }),
    );
  });

  return (
    <RevealContext value={reveal}>
      {/* An iPhone's scroll view makes room by itself. */}
      <KeyboardAvoidingView enabled={Platform.OS === 'android'} behavior="padding" style={styles.page}>
        <ScrollView
          ref={scroller}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="interactive"
          style={styles.page}
        >
          <View ref={content} style={[styles.fields, style]}>
            {children}
          </View>
        </ScrollView>
        {footer}
      </KeyboardAvoidingView>
    </RevealContext>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  fields: { gap: 20, padding: 16 },
});
