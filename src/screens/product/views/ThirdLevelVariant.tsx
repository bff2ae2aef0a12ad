/*
 * Draws a button with the name of the chosen flavour, which it reads out of the store's variant
 * key. A press opens the flavour sheet; the button keeps no state, so its text follows the key.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text } from 'react-native';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { getFeatureNameFromKey } from '@/utils/variants';
import { usePdp } from '../pdpContext';
import { capitalized } from '../variants';

/** The chosen flavour, which opens the list of all. */
export const ThirdLevelVariant = () => {
  const { variants } = usePdp();
  // The selector returns the finished text, so a change elsewhere in the key that leaves the
  // flavour alone causes no new render.
  const flavour = useAppSelector(({ pdp }) =>
    capitalized(getFeatureNameFromKey(pdp.variantKey, AppConstant.F_VARIANT)),
  );
  return (
    <Pressable
      role="button"
      aria-label={`${String.flavour}: ${flavour}`}
      onPress={variants.openFlavours}
      style={[pdpStyles.flavourButton, styles.button]}
    >
      <Text numberOfLines={1} style={[textStyle.sPrimaryBlackMedium, styles.text]}>
        {flavour}
      </Text>
      <Ionicons aria-hidden name="chevron-down" size={16} color={Color.GREY_5} />
    </Pressable>
  );
};

/**
 * The basis of 110 is what counts when a row wraps: with less than that left, the button moves to
 * the next line, and there it grows.
 */
const styles = StyleSheet.create({
  // Below the others where they leave it too little room.
  button: { flexGrow: 1, flexShrink: 1, flexBasis: 110, columnGap: 4 },
  text: { flexShrink: 1 },
});
