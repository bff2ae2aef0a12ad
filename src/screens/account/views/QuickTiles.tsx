/*
 * Shows four shortcuts in two rows of two: orders, reminders, a mail to customer care and saved
 * addresses. The handlers all come from the account context, and the tiles keep no state of their
 * own.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useAccount } from '../accountContext';

/**
 * The tint recolours whatever is not transparent in the icon, so only its shape counts and not the
 * colours of the image.
 */
const Tile = ({ title, icon, onPress }: { title: string; icon: number; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
  >
    <View style={styles.icon}>
      <Image source={icon} tintColor={Color.PRIMARY_GREEN_DARK} contentFit="contain" style={square(22)} />
    </View>
    <Text style={[textStyle.mPrimaryBlackMedium, styles.title]}>{title}</Text>
  </Pressable>
);

export const QuickTiles = () => {
  const account = useAccount();
  // The chat tile calls care.composeMail, which AccountSheets also hands to the contact sheet, so
  // a change to that method shows in both places.
  return (
    <View style={styles.tiles}>
      <View style={styles.row}>
        <Tile title="My Orders" icon={icons.box} onPress={account.openOrders} />
        <Tile title="Reminders" icon={icons.notificationFavorite} onPress={account.openReminders} />
      </View>
      <View style={styles.row}>
        <Tile title={String.chat_with_us} icon={icons.messages} onPress={account.care.composeMail} />
        <Tile title={String.saved_address} icon={icons.location} onPress={account.openAddresses} />
      </View>
    </View>
  );
};

/**
 * Each tile has flex 1, so two in a row share the width equally. The row leaves alignItems at its
 * default, stretch: when a long title wraps and one tile grows beyond 64, its neighbour grows with
 * it.
 */
const styles = StyleSheet.create({
  tiles: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  tile: {
    ...row,
    flex: 1,
    gap: 10,
    minHeight: 64,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Color.WHITE,
  },
  pressed: { backgroundColor: Color.GREEN_2 },
  icon: { ...centred, ...square(38), borderRadius: 19, backgroundColor: Color.PRIMARY_GREY_BG },
  title: { flexShrink: 1 },
});
