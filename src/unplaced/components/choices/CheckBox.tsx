/*
 * Draws a pressable mark with a title beside it, as a radio button or a tick box. It keeps no
 * state: the caller passes checked, hears of a press through onPress, and must pass the new value
 * back for the mark to change.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/**
 * Taken from the icon component's own props, so a misspelt glyph name fails type checking.
 */
type GlyphName = ComponentProps<typeof Ionicons>['name'];

interface CheckBoxProps {
  title?: string;
  /**
   * Applied last in the style list, so it overrides the font size of the shared text style.
   */
  titleSize?: number;
  checked?: boolean;
  /**
   * Also decides the role told to screen readers: a name that starts with "radio", such as
   * radio-button-on, gives radio, and another name gives checkbox. uncheckedIcon has no say in
   * this.
   */
  checkedIcon?: GlyphName;
  uncheckedIcon?: GlyphName;
  checkedColor?: string;
  uncheckedColor?: string;
  iconSize?: number;
  /**
   * Receives the title, not the new checked state.
   */
  onPress?: (title: string) => void;
  style?: StyleProp<ViewStyle>;
  /** Names a mark without a title for screen readers. */
  accessibilityLabel?: string;
}

/** One choice of several; with other glyphs a box to tick. */
export const CheckBox = ({
  title = '',
  titleSize = 18,
  checked = false,
  checkedIcon = 'radio-button-on',
  uncheckedIcon = 'radio-button-off-sharp',
  checkedColor = Color.ORANGE,
  uncheckedColor = Color.BLACK,
  iconSize = 24,
  onPress,
  style,
  accessibilityLabel,
}: CheckBoxProps) => (
  <Pressable
    role={checkedIcon.startsWith('radio') ? 'radio' : 'checkbox'}
    aria-checked={checked}
    aria-label={accessibilityLabel}
    hitSlop={10}
    onPress={() => onPress?.(title)}
    style={[styles.row, style]}
  >
    <Ionicons
      name={checked ? checkedIcon : uncheckedIcon}
      size={iconSize}
      color={checked ? checkedColor : uncheckedColor}
    />
    <Text style={[textStyle.xlBlack, styles.title, { fontSize: titleSize }]}>{title}</Text>
  </Pressable>
);

/**
 * flexShrink lets a long title wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row,
  title: { flexShrink: 1, marginLeft: 8 },
});
