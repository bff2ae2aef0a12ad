/*
 * Draws a text box with a floating label over it and passes typed text to the caller, who holds
 * the value. `isFrom` picks the variant: it decides how `handleChangeText` is called, whether a
 * cake glyph is drawn, how far the text is inset and how the label moves. Focus is tracked by
 * useFocus, which is also given the caller's focus and blur handlers. Focus and value together
 * decide whether the label is raised.
 */
import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native';
import { Image, type ImageSource } from '@/platform/image';
import { TextBox } from '@/platform/textBox';
import { Color } from '@/theme/color';
import { Dimen } from '@/theme/dimen';
import { row, square } from '@/theme/layout';
import { filling } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import type { ErrorDescription } from './FieldError';
import { FieldGlyph } from './FieldGlyph';
import { FloatingLabel } from './FloatingLabel';
import { useFocus } from './useFocus';

/** The support forms have one setter a field; all others are told which field changed. */
type Changes<Name> =
  | { isFrom: 'contactUs'; name?: Name; handleChangeText: (text: string) => void }
  | {
      isFrom?: 'FeedBackFrom' | 'cartMessage';
      name: Name;
      handleChangeText: (name: Name, text: string) => void;
    };

/**
 * These reach the text box through `boxProps`. They are spread after the defaults for capitals and
 * completion, so a caller can override those two, but before value, correction and spelling, which
 * stay as set here. Focus and blur are not among them, as they come in as `handleFocus` and
 * `handleBlur`.
 */
type PassedOn =
  | 'autoCapitalize'
  | 'autoComplete'
  | 'editable'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'secureTextEntry'
  | 'submitBehavior'
  | 'textAlignVertical';

/**
 * Being a union, Changes ties the one-argument setter to 'contactUs' at compile time; the other
 * variants must also give a `name`.
 */
type FloatingLabelInputProps<Name> = Changes<Name> &
  Pick<TextInputProps, PassedOn> &
  ErrorDescription & {
    label: string;
    /** Held by the caller. A field that is given none counts as filled. */
    value?: string;
    isFocused?: boolean;
    /**
     * Adds a red star to the label and checks nothing.
     */
    isMandatory?: boolean;
    /** Label and text begin at the field's left edge. */
    isLeftSpace?: boolean;
    /**
     * Must be set for `pic` to be drawn; a picture alone does not show.
     */
    showImageOnInput?: boolean;
    pic?: ImageSource | number;
    handleFocus?: TextInputProps['onFocus'];
    handleBlur?: TextInputProps['onBlur'];
    inputRef?: Ref<TextInput>;
    /**
     * Has no effect in the 'contactUs' variant, which keeps its own grey.
     */
    selectionColor?: string;
    labelStyle?: StyleProp<TextStyle>;
    style?: StyleProp<TextStyle>;
  };

/** A text field without a frame of its own; its label crosses the top edge of the frame it fills. */
export const FloatingLabelInput = <Name = string>({
  label,
  value,
  name,
  isFrom,
  handleChangeText,
  isFocused = false,
  isMandatory = false,
  isLeftSpace = false,
  showImageOnInput = false,
  pic,
  handleFocus,
  handleBlur,
  inputRef,
  selectionColor = Color.C_GRAY,
  labelStyle,
  style,
  ...boxProps
}: FloatingLabelInputProps<Name>) => {
  const [hasFocus, focusHandlers] = useFocus({ onFocus: handleFocus, onBlur: handleBlur });
  // With value '' and no focus the label rests; a tap raises it, and leaving the field empty lets
  // it sink again, while a typed 'a' keeps it up. An undefined value is not '', so it raises the
  // label from the start.
  const isRaised = isFocused || hasFocus || value !== '';
  const isSupportForm = isFrom === 'contactUs';
  // Shared by text box and label so that their letters line up: at 10 the label starts at 6 and
  // its own padding of 4 brings the letters back to 10.
  const inset = isLeftSpace || isSupportForm ? 0 : 10;

  // `boxProps.autoComplete` holds just what the caller passed, not the "off" default, so a field
  // without it gets the content type 'none'.
  return (
    <View style={[styles.field, isSupportForm && styles.spaceAbove]}>
      {isFrom === 'cartMessage' && <FieldGlyph name="cake" size={Dimen.dimen_22} color={Color.ORANGE} />}
      {showImageOnInput && <Image source={pic} contentFit="contain" style={styles.picture} />}
      <View style={styles.room}>
        <TextBox
          autoCapitalize="none"
          autoComplete="off"
          {...boxProps}
          {...focusHandlers}
          ref={inputRef}
          accessibilityLabel={label.trim()}
          value={value}
          onChangeText={(text) =>
            isFrom === 'contactUs' ? handleChangeText(text) : handleChangeText(name, text)
          }
          autoCorrect={false}
          spellCheck={false}
          textContentType={boxProps.autoComplete ? undefined : 'none'}
          selectionColor={isSupportForm ? Color.C_GRAY : selectionColor}
          style={[
            textStyle.lBlack,
            styles.text,
            { paddingHorizontal: inset },
            boxProps.multiline && styles.lines,
            boxProps.editable === false && textStyle.lGrey5,
            style,
          ]}
        />
        <FloatingLabel
          label={label}
          isMandatory={isMandatory}
          isRaised={isRaised}
          isRisingSlowly={isSupportForm}
          restingAt={boxProps.multiline ? FIRST_LINE : undefined}
          inset={inset}
          style={[
            isRaised && styles.raisedLabel,
            (isSupportForm || isFrom === 'FeedBackFrom') && styles.clear,
            labelStyle,
          ]}
        />
      </View>
    </View>
  );
};

/** Middle of the first line in a field of many lines. */
const FIRST_LINE = 20;

/**
 * `lines` follows `text` in the style list and so replaces its vertical padding of 0. Its 10 above
 * the text goes with FIRST_LINE: if one changes, the resting label no longer sits on the first
 * line.
 */
const styles = StyleSheet.create({
  field: { ...row, ...filling, alignSelf: 'stretch', minHeight: 36 },
  spaceAbove: { marginTop: 7 },
  picture: square(16),
  room: { flex: 1, alignSelf: 'stretch' },
  text: { ...filling, paddingVertical: 0 },
  lines: { paddingVertical: 10, textAlignVertical: 'top' },
  raisedLabel: { fontSize: 12 },
  clear: { backgroundColor: Color.TRANSPARENT },
});
