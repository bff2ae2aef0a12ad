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
import { textStyle } from '@/theme/textStyle';
import { CODE_LENGTH, type CodeCheck } from './codeCheck';

const CELLS = Array.from({ length: CODE_LENGTH }, (_, index) => index);

interface OneTimeCodeFieldProps {
  code: CodeCheck;
  /** What is wrong with the code, in a line below. */
  error?: string;
  autoFocus?: boolean;
  editable?: boolean;
}

/** The field for a one-time code: one text box over a cell for each digit, so that phones can fill it in. */
export const OneTimeCodeField = ({ code, error, autoFocus, editable }: OneTimeCodeFieldProps) => {
  const value = useStore(code.store, ({ otpCode }) => otpCode);
  const fault = useStore(code.store, (state) => state.fault);
  const [hasFocus, focusHandlers] = useFocus({});
  const errorId = useId();
  const isWrong = fault !== undefined && fault !== 'lost';

  const change = (text: string) => {
    const digits = text.replace(/\D/g, '');
    // Who types on after a refusal begins a new code.
    const isNew = isWrong && value.length === CODE_LENGTH && digits.length === CODE_LENGTH + 1;
    const typed = isNew ? digits.slice(CODE_LENGTH) : digits.slice(0, CODE_LENGTH);
    const isFilledIn = typed.length === CODE_LENGTH && value.length < CODE_LENGTH - 1;
    if (isFilledIn) code.fillIn(typed);
    else code.type(typed);
  };

  return (
    <View>
      <View
        style={styles.cells}
        onStartShouldSetResponderCapture={() => {
          code.takeOver();
          return false;
        }}
      >
        {CELLS.map((cell) => (
          <View
            key={cell}
            aria-hidden
            style={[
              loginStyles.otpTextInput,
              styles.cell,
              hasFocus && cell === Math.min(value.length, CODE_LENGTH - 1) && styles.next,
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
  cell: { ...centred, borderColor: Color.GREY_4 },
  next: { borderColor: Color.PRIMARY_BLACK },
  wrong: { borderColor: Color.ERROR_RED },
  // Its text is drawn by the cells.
  box: { color: Color.TRANSPARENT, backgroundColor: Color.TRANSPARENT, fontSize: 16 },
  error: { marginTop: 12, textAlign: 'center' },
});
