/*
 * Shows the current title as a button between a person icon and an arrow, and reports a press
 * without holding state. The icons are hidden from screen readers, which get "Title, Mrs." for the
 * title "Mrs.".
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Color } from '@/theme/color';
import { commonStyle } from '@/theme/commonStyle';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface TitleButtonProps {
  /** "Mrs." */
  title: string;
  /** Opens the sheet with the `DaSalutationIdView`. */
  onPress: () => void;
}

/** Stands before the field for a person's name. */
export const TitleButton = ({ title, onPress }: TitleButtonProps) => (
  <Pressable
    role="button"
    aria-label={`Title, ${title}`}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <MaterialIcons aria-hidden name="person-outline" size={20} color={Color.LIGHT_BLACK} />
    <Text style={textStyle.lPrimaryBlack}>{title}</Text>
    <MaterialIcons aria-hidden name="expand-more" size={20} color={Color.LIGHT_BLACK} />
  </Pressable>
);

/**
 * Later entries win: row may override customtextinput, and the margin, padding and gap written
 * last override both.
 */
const styles = StyleSheet.create({
  button: { ...commonStyle.customtextinput, ...row, margin: 0, paddingHorizontal: 8, columnGap: 4 },
  pressed: { opacity: 0.5 },
});
