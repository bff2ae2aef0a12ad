/*
 * Shows the variants of a gift as a row of tiles that scrolls sideways and works as a radio group.
 * The store says which variants there are and which key is chosen; a press goes to the page
 * model's `variants`, and the mark moves only when the store's key changes. The chosen tile of a
 * combo also carries a pencil that opens its parts.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { VariantButton } from '@/base/product';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { centred, outline, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import { usePdp } from '../pdpContext';

/** Leads to the parts of a combo. A gift with flavours has its own way there. */
const EditCombo = () => {
  const { variants } = usePdp();
  // One flavour is no choice, so it counts like none: two parts with one flavour show the pencil,
  // two parts with two flavours do not.
  const isWanted = useAppSelector(
    ({ pdp }) => pdp.productComboComponents.length > 1 && pdp.productFlavourVariants.length <= 1,
  );
  if (!isWanted) return null;
  return (
    <Pressable
      role="button"
      aria-label="Edit combo"
      hitSlop={8}
      onPress={variants.openCombo}
      style={styles.edit}
    >
      <Image source={icons.edit} style={square(16)} />
    </Pressable>
  );
};

/**
 * A tile keeps no state; whether it is chosen is worked out by the list.
 */
interface TileProps {
  option: VariantButton;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The pencil is a sibling of the tile's Pressable, not a child, so pressing it opens the combo
 * without choosing the variant again. A variant without a picture passes its empty value on, as
 * the domain alone would be no address of a picture.
 */
const Tile = ({ option, isChosen, onPress }: TileProps) => (
  <View>
    <Pressable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.tile, isChosen && styles.chosen]}
    >
      <Image
        source={option.productImages && `${option.imageDomain}${option.productImages}`}
        contentFit="contain"
        style={styles.picture}
      />
      <Text
        numberOfLines={1}
        style={isChosen ? textStyle.sPrimaryGreenDarkMedium : textStyle.sPrimaryBlackMedium}
      >
        {option.featureName}
      </Text>
      <Text style={textStyle.mPrimaryBlackBold}>{priceText(option.productPrice?.price)}</Text>
    </Pressable>
    {isChosen && <EditCombo />}
  </View>
);

/** The variants of the first level, such as weights, as tiles. */
export const FirstLevelVariant = () => {
  const { variants } = usePdp();
  const options = useAppSelector(({ pdp }) => pdp.productVariants);
  // Compared with each option's `variantKey`, which therefore has to be unique: two options with
  // one key would both be checked. `position` counts from 0, and a press on the chosen tile is
  // passed on as well.
  const chosen = useAppSelector(({ pdp }) => pdp.variantKey);
  return (
    <View>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        Available Options
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View role="radiogroup" aria-label="Available Options" style={styles.tiles}>
          {options.map((option, position) => (
            <Tile
              key={option.variantKey}
              option={option}
              isChosen={option.variantKey === chosen}
              onPress={() => variants.onVariantSelect(option.variantKey, position)}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
};

/**
 * A tile of 100 less its padding of 3 on both sides leaves 94; the picture takes 92, which leaves
 * room for a border of 1 on each side.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingBottom: 12 },
  tiles: { flexDirection: 'row', columnGap: 8, paddingHorizontal: 16 },
  tile: {
    ...outline(Color.GREY_2),
    alignItems: 'center',
    rowGap: 4,
    width: 100,
    padding: 3,
    paddingBottom: 8,
    borderRadius: 10,
    backgroundColor: Color.WHITE,
  },
  chosen: { borderColor: Color.PRIMARY_GREEN_DARK, backgroundColor: Color.GREY_1 },
  picture: { ...square(92), borderRadius: 8 },
  edit: {
    ...centred,
    ...square(28),
    position: 'absolute',
    top: 6,
    right: 6,
    borderRadius: 14,
    backgroundColor: Color.WHITE,
  },
});
