/*
 * A controlled text field with a search icon and, once there is text, a button to clear it. The
 * text lives with the caller: typing goes out through `onChangeText` and shows only when it comes
 * back as `value`. The field itself remembers just whether it has the focus, for the colour of its
 * border.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type Ref, useState } from 'react';
import { Pressable, StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { keepFocus } from '@/platform/keepFocus';
import { TextBox } from '@/platform/textBox';
import { Color } from '@/theme/color';
import { gateStyles } from '@/theme/gateStyles';
import { centred, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/**
 * Callers can pass on only these properties of the text input. Others, such as `autoCorrect`, are
 * set below, after the spread.
 */
interface PlaceFieldProps
  extends Pick<
    TextInputProps,
    | 'placeholder'
    | 'keyboardType'
    | 'textContentType'
    | 'maxLength'
    | 'autoFocus'
    | 'editable'
    | 'selectTextOnFocus'
    | 'onFocus'
    | 'onBlur'
  > {
  ref?: Ref<TextInput>;
  /**
   * The clear button depends on this being non-empty, so it disappears as soon as the caller has
   * emptied the text.
   */
  value: string;
  onChangeText: (text: string) => void;
  /** The clear icon; without one the text is emptied as if it had been deleted. */
  onClear?: () => void;
  isWrong?: boolean;
}

/** A field to search a place in: a pincode, a city, a country. */
export const PlaceField = ({
  value,
  onChangeText,
  onClear = () => onChangeText(''),
  placeholder = '',
  isWrong = false,
  onFocus,
  onBlur,
  ...box
}: PlaceFieldProps) => {
  // Used for the border alone. In the style array `wrong` comes after `focused`, so a wrong entry
  // stays red while it is being edited.
  const [isFocused, setFocused] = useState(false);
  return (
    <View
      style={[
        gateStyles.pincodeCitySelect,
        styles.field,
        isFocused && styles.focused,
        isWrong && styles.wrong,
      ]}
    >
      <Image source={icons.searchIcon} tintColor={Color.GREY_5} style={square(20)} />
      <TextBox
        {...box}
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={Color.GREY_5}
        aria-label={placeholder.trim()}
        autoComplete="off"
        autoCorrect={false}
        onFocus={(event) => {
          // The field's own handler takes the only `onFocus` slot, so the caller's has to be
          // called from here or it would never run; `onBlur` works the same way.
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[textStyle.mPrimaryBlack, gateStyles.pincodeText]}
      />
      {value !== '' && (
        <View {...keepFocus}>
          <Pressable
            role="button"
            aria-label={String.clear}
            hitSlop={8}
            onPress={onClear}
            style={styles.clear}
          >
            <MaterialIcons aria-hidden name="close" size={18} color={Color.GREY_5} />
          </Pressable>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  field: { marginBottom: 0, borderColor: Color.SIMILAR_DIVIDER_D5 },
  focused: { borderColor: Color.VLR_GREEN_NEW },
  wrong: { borderColor: Color.ERROR_RED },
  clear: { ...centred, ...square(32), marginRight: -6 },
});
