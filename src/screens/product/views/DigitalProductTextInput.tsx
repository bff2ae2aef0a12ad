/*
 * Lets the shopper type one personal text, with a counter, an error line and a save button. The
 * caller owns the text: each change is passed through `readTyped` and handed up, and comes back as
 * `personalisedMessage`. Saving is only signalled, so the caller decides what is stored and when
 * the error shows.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import type { PersonalizedOption } from '@/base/product';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { TextError } from '@/components/fields/TextError';
import { useFocus } from '@/components/fields/useFocus';
import { readTyped } from '@/components/form/fieldKinds';
import { TextBox } from '@/platform/textBox';
import { Color } from '@/theme/color';
import { outline } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/** Letters of a field that names no limit. */
const USUAL_LENGTH = 25;

interface DigitalProductTextInputProps {
  personalizedDetails: PersonalizedOption;
  /** Where it stands: the sheet of the product page opens to type at once. */
  screenName: 'PDP' | 'Order Details';
  /**
   * Must follow `onChangeText`, or the box falls back to the old text.
   */
  personalisedMessage: string;
  onChangeText: (text: string) => void;
  onPressSaveBtn: () => void;
  /** The text is still to be saved. */
  isError: boolean;
}

/** Takes the text for one field of a gift, such as the message on a cake. */
export const DigitalProductTextInput = ({
  personalizedDetails: { fieldName, label = '', required, maxSize },
  screenName,
  personalisedMessage,
  onChangeText,
  onPressSaveBtn,
  isError,
}: DigitalProductTextInputProps) => {
  const isOnProductPage = screenName === 'PDP';
  // False in one case only: a cake message on the product page whose `maxSize` is missing, zero or
  // not a number. The box is then left out, and the counter of an empty text reads 0/0.
  const takesText = !isOnProductPage || fieldName !== 'msgOnCake' || Number(maxSize) > 0;
  // A `maxSize` of '40' gives 40. A missing one or '0' gives 25, which also holds for a cake
  // message under 'Order Details'.
  const limit = takesText ? Number(maxSize) || USUAL_LENGTH : 0;
  const name = `${required === 'Y' ? '*' : ''}${label}`;

  const [hasFocus, focusHandlers] = useFocus({});
  const box = useRef<TextInput>(null);
  useEffect(() => {
    if (!isOnProductPage) return undefined;
    // The focus waits 100 ms after mounting, and the cleanup drops it if the view goes sooner.
    // `box.current` is null when no box is drawn, hence the `?.`.
    const opening = setTimeout(() => box.current?.focus(), 100);
    return () => clearTimeout(opening);
  }, [isOnProductPage]);

  return (
    <View style={styles.content}>
      {takesText && (
        <TextBox
          {...focusHandlers}
          ref={box}
          multiline
          autoCorrect={false}
          aria-label={label}
          placeholder={name}
          placeholderTextColor={Color.GREY_5}
          maxLength={limit}
          value={personalisedMessage}
          onChangeText={(text) => onChangeText(readTyped(text, 'message'))}
          style={[textStyle.mPrimaryBlack, styles.box, hasFocus && styles.focused]}
        />
      )}
      <Text style={[textStyle.sGrey5, styles.counter]}>{`${personalisedMessage.length}/${limit}`}</Text>
      {isError && <TextError label=" * This is required." />}
      <ButtonVLR look="main" title="Save Message" onPress={onPressSaveBtn} style={styles.button} />
    </View>
  );
};

const styles = StyleSheet.create({
  content: { padding: 16, backgroundColor: Color.WHITE },
  box: {
    ...outline(Color.GREY_3),
    minHeight: 96,
    padding: 12,
    borderRadius: 8,
    textAlignVertical: 'top',
  },
  focused: { borderColor: Color.VLR_GREEN_NEW },
  counter: { marginTop: 4, textAlign: 'right' },
  button: { marginTop: 16 },
});
