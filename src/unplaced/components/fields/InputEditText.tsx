/*
 * Draws a text field between two optional glyphs, with a third glyph that appears while `error` is
 * set. It holds no state: text, error and editability come in as props and typing leaves through
 * `onChangeText`, so the caller must pass the new text back as `value`. Props the component does
 * not name reach the `TextInput` in one spread, placed first so that the settings written after it
 * win.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Color } from '@/theme/color';
import { commonStyle } from '@/theme/commonStyle';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

type GlyphName = ComponentProps<typeof MaterialIcons>['name'];

interface InputEditTextProps
  extends Pick<
    TextInputProps,
    | 'onChangeText'
    | 'keyboardType'
    | 'returnKeyType'
    | 'maxLength'
    | 'autoCapitalize'
    | 'multiline'
    | 'textAlignVertical'
    | 'onFocus'
    | 'onBlur'
  > {
  /**
   * Left out, it becomes an empty text, so the field stays controlled and keeps no typing of its
   * own.
   */
  value?: string;
  placeHolder?: string;
  fontSize?: number;
  style?: StyleProp<TextStyle>;
  leftIcon?: GlyphName | 'none';
  leftIconColor?: string;
  leftIconStyle?: StyleProp<ViewStyle>;
  onPressLeftIcon?: () => void;
  rightIcon?: GlyphName | 'none';
  rightIconColor?: string;
  rightIconStyle?: StyleProp<ViewStyle>;
  onPressRightIcon?: () => void;
  error?: boolean;
  errorIcon?: GlyphName;
  errorIconColor?: string;
  /**
   * Replaces the red border instead of adding to it; `extraStyle` comes after either and can
   * override both.
   */
  errorStyle?: StyleProp<ViewStyle>;
  extraStyle?: StyleProp<ViewStyle>;
  isEditable?: boolean;
}

interface SideGlyphProps {
  name: GlyphName | 'none';
  color: string;
  style: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/**
 * For 'none' this gives false, which React draws as nothing. With the default style a glyph
 * measures 20 + 2 × 10 = 40, and `hitSlop` adds 4 on each side, so 48 can be touched. A caller's
 * icon style replaces that padding, and the area shrinks with it.
 */
const SideGlyph = ({ name, color, style, onPress }: SideGlyphProps) =>
  name !== 'none' && (
    <Pressable role="button" aria-label={name} hitSlop={4} onPress={onPress} style={style}>
      <MaterialIcons name={name} size={20} color={color} />
    </Pressable>
  );

/** A plain text field in a row with glyphs. */
export const InputEditText = ({
  value = '',
  placeHolder = '',
  fontSize = 16,
  style,
  leftIcon = 'none',
  leftIconColor = Color.BLACK,
  leftIconStyle,
  onPressLeftIcon,
  rightIcon = 'none',
  rightIconColor = Color.BLACK,
  rightIconStyle,
  onPressRightIcon,
  error = false,
  errorIcon = 'error',
  errorIconColor = Color.ERROR_RED,
  errorStyle,
  extraStyle,
  isEditable = true,
  ...field
}: InputEditTextProps) => (
  <View style={[styles.row, error && (errorStyle ?? styles.error), extraStyle]}>
    <SideGlyph
      name={leftIcon}
      color={leftIconColor}
      style={leftIconStyle ?? styles.glyph}
      onPress={onPressLeftIcon}
    />
    <TextInput
      {...field}
      value={value}
      placeholder={placeHolder}
      aria-label={placeHolder}
      placeholderTextColor={error ? Color.ERROR_RED : Color.LIGHT_BLACK}
      selectionColor={Color.C_GRAY}
      editable={isEditable}
      style={[styles.text, textStyle.lBlack, { fontSize }, style]}
    />
    {error && <MaterialIcons name={errorIcon} size={20} color={errorIconColor} />}
    <SideGlyph
      name={rightIcon}
      color={rightIconColor}
      style={rightIconStyle ?? styles.glyph}
      onPress={onPressRightIcon}
    />
  </View>
);

/**
 * `minWidth: 0` lets a long text shrink instead of pushing the glyphs out of the row.
 */
const styles = StyleSheet.create({
  row: { ...row, minHeight: commonStyle.customtextinput.height },
  error: { borderWidth: 1, borderColor: Color.ERROR_RED },
  glyph: { padding: 10 },
  text: { flex: 1, minWidth: 0, padding: 10 },
});
