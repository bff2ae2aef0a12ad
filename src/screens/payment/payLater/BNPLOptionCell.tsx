/*
 * Draws one pay-later provider as a row to press, with its icon, its name and, at the end, an
 * arrow or a spinner. It keeps no state: the caller says whether it is busy and what a press does.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { PayLaterProvider } from './payLater';

interface BNPLOptionCellProps {
  provider: PayLaterProvider;
  /** The last tap still waits for what it has begun. */
  isBusy: boolean;
  onPress: () => void;
}

/**
 * A busy row still passes presses on, so the caller has to cope with a second one. An icon of ""
 * is turned into null, which gives the image no source.
 */
export const BNPLOptionCell = ({ provider: { appName, icon }, isBusy, onPress }: BNPLOptionCellProps) => (
  <Pressable
    role="button"
    aria-busy={isBusy}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Image source={icon || null} contentFit="cover" style={square(32)} />
    <Text numberOfLines={1} style={[textStyle.mPrimaryBlackMedium, styles.name]}>
      {appName}
    </Text>
    {isBusy ? (
      <ActivityIndicator size={20} color={Color.COLOR_PRIMARY} />
    ) : (
      <Ionicons aria-hidden name="chevron-forward" size={20} color={Color.GREY_5} />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { ...row, gap: 12, minHeight: 60, paddingHorizontal: 16 },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  name: { flex: 1 },
});
