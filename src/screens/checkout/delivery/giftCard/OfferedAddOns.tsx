/*
 * Offers add-ons in two sideways strips: capsules for the categories, and tiles for the add-ons on
 * show. The choice isn't kept here. A capsule hands its category to gifts.onPressCapsule, and the
 * strips draw whatever selectedFilter and filteredAddons the item then holds.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { DeliveryGroup } from '@/base/deliveryGroups';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { outline } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getFormattedAddonData } from '../addOns';
import { useDelivery } from '../deliveryContext';
import { CartAddOns } from './CartAddOns';

interface OfferedAddOnsProps {
  item: DeliveryGroup;
  cartIndex: number;
}

/** Small things that may go with a gift, all or those of one kind. */
export const OfferedAddOns = ({ item, cartIndex }: OfferedAddOnsProps) => {
  const { gifts } = useDelivery();
  // A tile's productIndex is its place in filteredAddons, not in addons. Gifts.updateQty looks the
  // add-on up in the same list, so sorting or filtering it here would change the wrong one.
  const { filteredAddons, selectedFilter, addOnsData, orderItemSeqId } = item;
  return (
    <View style={styles.whole}>
      <Text role="heading" style={[textStyle.mPrimaryBlackBold, styles.title]}>
        {String.MakeGift_Extra_Special}
      </Text>
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label="Categories"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.capsules}
      >
        {getFormattedAddonData(addOnsData).map(({ categoryName }) => {
          // The name of a category is its key, its label and the value compared with
          // selectedFilter, so names must differ within a gift. If none equals the filter, no
          // capsule is marked.
          const isChosen = categoryName === selectedFilter;
          return (
            <Pressable
              key={categoryName}
              role="radio"
              aria-checked={isChosen}
              hitSlop={6}
              onPress={() => gifts.onPressCapsule(categoryName, orderItemSeqId)}
              style={[styles.capsule, isChosen && styles.chosen]}
            >
              <Text style={isChosen ? textStyle.sPrimaryBlackMedium : textStyle.sGrey6}>{categoryName}</Text>
            </Pressable>
          );
        })}
      </ScrollView>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {filteredAddons.map((addOn, productIndex) => (
          <CartAddOns
            key={addOn.productId}
            product={addOn}
            cartIndex={cartIndex}
            productIndex={productIndex}
            updateQty={gifts.updateQty}
          />
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * The padding of 6 above and below the capsules equals their hitSlop, and the strip's margin of -6
 * takes it back. Change the three together, or the distance to title and tiles no longer matches
 * the rowGap of 12.
 */
const styles = StyleSheet.create({
  whole: { rowGap: 12, paddingVertical: 16, backgroundColor: Color.WHITE },
  title: { paddingHorizontal: 12 },
  // The strip clips what reaches beyond it: it has room for presses around the capsules.
  strip: { marginVertical: -6 },
  capsules: { columnGap: 8, paddingHorizontal: 12, paddingVertical: 6 },
  capsule: { ...outline(Color.DIVIDER), paddingHorizontal: 14, paddingVertical: 6, borderRadius: 16 },
  chosen: { borderColor: Color.PRIMARY_GREEN, backgroundColor: Color.GREY_2 },
  tiles: { columnGap: 12, paddingHorizontal: 12 },
});
