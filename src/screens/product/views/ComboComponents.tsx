/*
 * Draws a small round pencil button that opens the 'combo' sheet, and draws nothing unless the
 * store holds a combo that offers no choice of flavours.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';
import { icons } from '@/assets/icons';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { centred, square } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { usePdp } from '../pdpContext';

/** The pencil on the chosen size of a combo: its parts are also sold alone. */
export const ComboComponents = () => {
  const { sheets } = usePdp();
  // A combo starts at two parts: a list of one gives false, as an empty one does.
  const isCombo = useAppSelector(({ pdp }) => pdp.productComboComponents.length > 1);
  const hasFlavours = useAppSelector(({ pdp }) => pdp.productFlavourVariants.length > 1);
  // Three parts with one flavour show the pencil; three parts with two flavours do not.
  if (!isCombo || hasFlavours) return null;
  return (
    <Pressable
      role="button"
      aria-label="Modify Your Order"
      hitSlop={10}
      onPress={() => sheets.open('combo')}
      style={({ pressed }) => [styles.pencil, pressed && styles.pressed]}
    >
      <Image source={icons.edit} style={square(16)} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  pencil: { ...centred, ...square(28), ...lifted(2), borderRadius: 14, backgroundColor: Color.WHITE },
  pressed: { opacity: 0.6 },
});
