/*
 * Shows the second-level variants as a wrapping group of chips, of which the one with the store's
 * variant key is marked. A press passes the key of its chip to the page's variants and changes
 * nothing here. Names that tell of egg also get a small picture.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { usePdp } from '../pdpContext';
import { capitalized } from '../variants';

/**
 * Keys must be in lower case, because the lookup lowers the name first: "Eggless" finds the veg
 * icon, while a key written with a capital would never be found.
 */
const marks = new Map([
  ['with egg', icons.nonVeg],
  ['eggless', icons.veg],
]);

/** The variants of the second level, such as with egg or without. */
export const SecondLevelVariant = () => {
  const { variants } = usePdp();
  const options = useAppSelector(({ pdp }) => pdp.productSubVariants);
  const chosen = useAppSelector(({ pdp }) => pdp.variantKey);
  return (
    <View role="radiogroup" aria-label="Kind" style={styles.chips}>
      {options.map(({ featureName, variantKey }) => {
        const isChosen = variantKey === chosen;
        // The whole name has to match. Any other name gives undefined, and its chip is drawn with
        // text alone.
        const mark = marks.get(featureName.toLowerCase());
        return (
          <Pressable
            key={variantKey}
            role="radio"
            aria-checked={isChosen}
            onPress={() => variants.onSecondVarientPress(variantKey)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            {mark && <Image source={mark} style={square(18)} />}
            <Text
              numberOfLines={1}
              style={[isChosen ? textStyle.sPrimaryGreenDarkMedium : textStyle.sPrimaryBlack, styles.text]}
            >
              {capitalized(featureName)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
};

/**
 * The group grows by 2 and the flavour button of ThirdLevelVariant by 1, so in a shared row the
 * chips take twice as much of the spare width. A radius of 22 on a height of 44 rounds the ends
 * fully.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', flexGrow: 2, gap: 8 },
  chip: {
    ...row,
    ...outline(Color.GREY_3),
    justifyContent: 'center',
    flexGrow: 1,
    columnGap: 6,
    height: 44,
    paddingHorizontal: 8,
    borderRadius: 22,
    backgroundColor: Color.WHITE,
  },
  chosen: { borderColor: Color.PRIMARY_GREEN_DARK, backgroundColor: Color.VLR_LIGHT_GREEN },
  text: { flexShrink: 1 },
});
