import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { PayLaterProvider } from './payLater';

interface BNPLOptionCellProps {
  provider: PayLaterProvider;
  onPress: () => void;
}

export const BNPLOptionCell = ({ provider: { appName, icon }, onPress }: BNPLOptionCellProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Image source={icon || null} contentFit="cover" style={square(32)} />
    <Text numberOfLines={1} style={[textStyle.mPrimaryBlackMedium, styles.name]}>
      {appName}
    </Text>
    <Ionicons aria-hidden name="chevron-forward" size={20} color={Color.GREY_5} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { ...row, gap: 12, minHeight: 60, paddingHorizontal: 16 },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  name: { flex: 1 },
});
