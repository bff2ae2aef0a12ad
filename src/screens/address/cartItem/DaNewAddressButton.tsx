/*
 * Draws the button that starts a new address: the icon and text sit in one `Pressable`, so a tap
 * on either calls `onClick`, and the caller decides what happens next.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text } from 'react-native';
import { String as Texts } from '@/config/texts';
import { addressStyle } from '@/theme/addressStyle';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

/**
 * The icon is `aria-hidden`, so a screen reader announces just the text. While not pressed, the
 * last style entry is `false`, which React Native skips.
 */
export const DaNewAddressButton = ({ onClick }: { onClick: () => void }) => (
  <Pressable
    role="button"
    onPress={onClick}
    style={({ pressed }) => [
      addressStyle.DaNewAddressContainer,
      addressStyle.subView,
      pressed && styles.pressed,
    ]}
  >
    <MaterialIcons aria-hidden name="add" size={20} color={Color.PRIMARY_GREEN} style={styles.plus} />
    <Text style={textStyle.mPrimaryBlackMedium}>{Texts.Add_New_Address}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  plus: { marginRight: 8 },
});
