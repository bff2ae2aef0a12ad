import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface ChoiceRowProps {
  /** One of several, or a box to tick. */
  kind?: 'radio' | 'checkbox';
  text: string;
  isChosen: boolean;
  onPress: () => void;
  disabled?: boolean;
  /** Of the mark while it is off. */
  markColor?: string;
  /** Of the text while it is not chosen. */
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

const GLYPHS = {
  radio: ['radio-button-off', 'radio-button-on'],
  checkbox: ['square-outline', 'checkbox'],
} as const;

/** A row to choose with a tap: its mark and its text. Several radio rows stand in a view with the role "radiogroup". */
export const ChoiceRow = ({
  kind = 'radio',
  text,
  isChosen,
  onPress,
  disabled = false,
  markColor = Color.GREY_8,
  textStyle: plainText = textStyle.mGrey5,
  style,
}: ChoiceRowProps) => (
  <Pressable
    role={kind}
    aria-checked={isChosen}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed, disabled && styles.disabled, style]}
  >
    <Ionicons
      aria-hidden
      name={GLYPHS[kind][isChosen ? 1 : 0]}
      size={20}
      color={isChosen ? Color.VLR_GREEN_NEW : markColor}
    />
    <Text style={[isChosen ? textStyle.mPrimaryGreenDarkMedium : plainText, styles.text]}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { ...row, columnGap: 12, minHeight: 48, paddingHorizontal: 16 },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  disabled: { opacity: 0.4 },
  text: { flexShrink: 1 },
});
