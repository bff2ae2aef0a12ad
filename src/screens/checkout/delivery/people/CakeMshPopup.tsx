/*
 * Shows a field with a counter and a button that hands over the text. The component holds the text
 * itself; typing is first made plain, then tested, and only then stored and told to the caller.
 * Saving is left to the caller, and nothing here closes the editor.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { useFocus } from '@/components/fields/useFocus';
import { readTyped } from '@/components/form/fieldKinds';
import { AppConstant } from '@/config/constants';
import { TextBox } from '@/platform/textBox';
import { Color } from '@/theme/color';
import { outline, row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface CakeMshPopupProps {
  /** What stands there when the editor opens. */
  msg?: string;
  /**
   * Called on the button only, and with an empty text too, which is how a message can be removed.
   */
  saveCakeMSg: (text: string, index?: number) => void;
  /** Told each text that stands there, saved or not. */
  onChangeText?: (text: string) => void;
  /** Handed back. */
  index?: number;
  /**
   * Also the name of the field for screen readers.
   */
  placeHolder?: string;
  /**
   * Limits the field and is the second number of the counter.
   */
  maxLength?: number;
  /** The counter stands beside the field instead of under it. */
  isLengthOnSameLine?: boolean;
}

/** Takes the message for a cake, in letters that can be written on one. */
export const CakeMshPopup = ({
  msg = '',
  saveCakeMSg,
  onChangeText,
  index,
  placeHolder = 'Type your message',
  maxLength = 25,
  isLengthOnSameLine = false,
}: CakeMshPopupProps) => {
  const [hasFocus, focusHandlers] = useFocus({});
  // The given message counts only at the first rendering; a later change of it does not replace
  // what was typed.
  const [text, setText] = useState(msg);
  const type = (typed: string) => {
    // Has to come before the test, which would otherwise see the curly apostrophe that phones
    // write.
    const plain = readTyped(typed, 'message');
    // A refused text is dropped whole. As the field shows the stored text, "Amma" with an emoji
    // added goes back to "Amma", and the caller hears nothing.
    if (!AppConstant.INPUT_MESSAGE_REGEX.test(plain)) return;
    setText(plain);
    onChangeText?.(plain);
  };
  return (
    <View style={styles.whole}>
      <View style={isLengthOnSameLine ? styles.inOneLine : styles.underEachOther}>
        <TextBox
          {...focusHandlers}
          autoFocus
          autoCorrect={false}
          aria-label={placeHolder}
          placeholder={placeHolder}
          placeholderTextColor={Color.GREY_5}
          maxLength={maxLength}
          value={text}
          onChangeText={type}
          style={[
            textStyle.mPrimaryBlack,
            styles.field,
            hasFocus && styles.focused,
            isLengthOnSameLine && styles.besideCounter,
          ]}
        />
        <Text style={textStyle.sGrey5}>{`${text.length}/${maxLength}`}</Text>
      </View>
      <ButtonVLR look="main" title="Save Message" onPress={() => saveCakeMSg(text, index)} />
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { rowGap: 16, padding: 16, backgroundColor: Color.WHITE },
  inOneLine: { ...row, columnGap: 12 },
  underEachOther: { alignItems: 'flex-end', rowGap: 4 },
  field: {
    ...outline(Color.GREY_3),
    alignSelf: 'stretch',
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  focused: { borderColor: Color.VLR_GREEN_NEW },
  besideCounter: { flex: 1 },
});
