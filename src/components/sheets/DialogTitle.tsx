/*
 * Draws a heading with a close button beside it, shared by the lists and the add-on sheet. The
 * button only calls back; hiding the sheet is up to the caller.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Color } from '@/theme/color';
import { dialogStyle } from '@/theme/dialogStyle';
import { centred, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface DialogTitleProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Still wired to the button when another cross is passed, since only the drawing is replaced.
   */
  onClose: () => void;
  /** Drawn in place of the ordinary cross. */
  cross?: ReactNode;
}

/** The top line of a sheet or dialog, with the cross that closes it. */
export const DialogTitle = ({
  title,
  titleStyle = textStyle.xlBlackMedium,
  onClose,
  cross = <MaterialIcons aria-hidden name="clear" size={24} color={Color.BLACK} />,
}: DialogTitleProps) => (
  <View style={dialogStyle.sortHeaderContainer}>
    <Text role="heading" style={[titleStyle, dialogStyle.sortHeaderTitle]}>
      {title}
    </Text>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close"
      onPress={onClose}
      style={({ pressed }) => [styles.close, pressed && styles.pressed]}
    >
      {cross}
    </Pressable>
  </View>
);

/**
 * The tap area is 44 square, but the margins of -8 above and below let it add only 28 to the
 * line's height.
 */
const styles = StyleSheet.create({
  close: { ...square(44), ...centred, marginVertical: -8 },
  pressed: { opacity: 0.4 },
});
