/*
 * A button in the shape of a tile, with an icon and a label, that passes each press to its caller.
 * It stands at the head of the address book's list and keeps no state of its own.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { icons } from '@/assets/icons';
import { String as Texts } from '@/config/texts';
import { Image } from '@/platform/image';
import { addressStyle } from '@/theme/addressStyle';
import { Color } from '@/theme/color';
import { centred, outline, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

export const AddNewAddress = ({ onClick }: { onClick: () => void }) => (
  <Pressable
    role="button"
    onPress={onClick}
    style={({ pressed }) => [addressStyle.addNewAddress, styles.tile, pressed && styles.pressed]}
  >
    <Image source={icons.addSquare} style={square(24)} />
    <Text style={textStyle.mPrimaryBlackBold}>{Texts.Add_Address.trim()}</Text>
  </Pressable>
);

/**
 * The shared pieces are spread first, so the keys below win over them. The tile in turn comes
 * after addNewAddress in the style list and overrides its bottom margin.
 */
const styles = StyleSheet.create({
  tile: {
    ...centred,
    ...outline(Color.GREEN_BORDER),
    flexDirection: 'row',
    columnGap: 8,
    marginBottom: 0,
    borderRadius: 12,
    backgroundColor: Color.VLR_Light_BG,
  },
  pressed: { opacity: 0.6 },
});
