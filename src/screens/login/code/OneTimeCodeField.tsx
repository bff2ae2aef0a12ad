/*
 * Draws a cell for each digit and lays one transparent text box over the whole row: the box takes
 * the input, the cells show it. Each change of text is stripped to digits and handed to the
 * CodeCheck, either as plain typing or as a whole code that is confirmed at once. The store then
 * feeds the new value back to both box and cells, so the component keeps no copy of the code.
 */
import { useId } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { describeError, FieldError } from '@/components/fields/FieldError';
import { useFocus } from '@/components/fields/useFocus';
import { fieldKinds } from '@/components/form/fieldKinds';
import { TextBox } from '@/platform/textBox';
import { Color } from '@/theme/color';
import { centred, row } from '@/theme/layout';
import { loginStyles } from '@/theme/loginStyles';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import { CODE_LENGTH, type CodeCheck } from './codeCheck';

interface OneTimeCodeFieldProps {
  code: CodeCheck;
  /** What is wrong with the code, in a line below. */
  error?: string;
  autoFocus?: boolean;
  editable?: boolean;
  length?: number;
}

/** The field for a one-time code: one text box over a cell for each digit, so that phones can fill it in. */
export const OneTimeCodeField = ({
  code,
  error,
  autoFocus,
  editable,
  length = CODE_LENGTH,
}: OneTimeCodeFieldProps) => {
  const value = useStore(code.store, ({ otpCode }) => otpCode);
  const fault = useStore(code.store, (state) => state.fault);
  const [hasFocus, focusHandlers] = useFocus({});
  const errorId = useId();
  // A lost answer says nothing against the code, so it neither colours the cells nor makes the
  // next digit begin a new code.
  const isWrong = fault !== undefined && fault !== 'lost';
  const isLong = length > CODE_LENGTH;

  const change = (text: string) => {
    const digits = text.replace(/\D/g, '');
    // Who types on after a refusal begins a new code.
    const isNew = isWrong && value.length === length && digits.length === length + 1;
    // With "1234" refused, typing 5 gives "12345", and only "5" is kept. Without a refusal the
    // same text is cut back to "1234", which type() ignores as unchanged.
    const typed = isNew ? digits.slice(length) : digits.slice(0, length);
    // A jump of two digits or more to a full code counts as filled in: "12" to "1234" is confirmed
    // at once. "123" to "1234" may be the last key press, so it waits for the button.
    const isFilledIn = typed.length === length && value.length < length - 1;
    if (isFilledIn) code.fillIn(typed);
    else code.type(typed);
  };

  return (
    <View>
      <View
        style={[styles.cells, isLong && styles.close]}
        onStartShouldSetResponderCapture={() => {
          // Runs in the capture phase, before the text box gets the touch. Returning false leaves
          // the touch to the box, which would otherwise not be focused by it.
          code.takeOver();
          return false;
        }}
      >
        {Array.from({ length }, (_, cell) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
            key={cell}
            aria-hidden
            style={[
              loginStyles.otpTextInput,
              styles.cell,
              isLong && styles.narrow,
              hasFocus && cell === Math.min(value.length, length - 1) && styles.next,
              isWrong && styles.wrong,
            ]}
          >
            <Text style={textStyle.xxlBlackBold}>{value[cell]}</Text>
          </View>
        ))}
        <TextBox
          {...fieldKinds.oneTimeCode}
          {...focusHandlers}
          {...describeError(errorId, error)}
          accessibilityLabel="One-time code"
          value={value}
          onChangeText={change}
          onSubmitEditing={code.confirm}
          autoFocus={autoFocus}
          editable={editable}
          caretHidden
          returnKeyType="done"
          style={[StyleSheet.absoluteFill, styles.box]}
        />
      </View>
      <FieldError id={errorId} style={styles.error}>
        {error}
      </FieldError>
    </View>
  );
};

const styles = StyleSheet.create({
  cells: { ...row, alignSelf: 'center', gap: 16 },
  close: { gap: 8 },
  cell: { ...centred, borderColor: Color.GREY_4 },
  narrow: { width: scaled(46), height: scaled(54) },
  next: { borderColor: Color.PRIMARY_BLACK },
  wrong: { borderColor: Color.ERROR_RED },
  // Its text is drawn by the cells.
  box: { color: Color.TRANSPARENT, backgroundColor: Color.TRANSPARENT, fontSize: 16 },
  error: { marginTop: 12, textAlign: 'center' },
});
