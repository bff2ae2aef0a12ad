/*
 * Draws one tile of the grid, whose picture opens the details sheet and whose quantity control
 * calls the model. The tile holds no quantity of its own: a tap changes the list in the store, and
 * the new number comes back in through item.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AddOn } from '@/base/product';
import { Picture } from '@/components/gifts/Picture';
import { Color } from '@/theme/color';
import { outline } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { AddedQuantity } from '../../views/AddedQuantity';
import { useAddOns } from '../addOnsContext';
import { AddOnPrice } from './AddOnPrice';

/** An add-on to take one of, or more. */
export const AddOnItem = ({ item }: { item: AddOn }) => {
  const step = useAddOns();
  const { productName = '', path = '', priceDetails, quantity } = item;
  return (
    <View style={styles.tile}>
      <Pressable
        role="button"
        aria-label={`About ${productName}`}
        onPress={() => step.sheets.open('details', item)}
        style={styles.wide}
      >
        <Picture uri={path} style={styles.picture} />
      </Pressable>
      <Text numberOfLines={1} style={[textStyle.mPrimaryBlackMedium, styles.name]}>
        {productName}
      </Text>
      <AddOnPrice price={priceDetails} />
      <AddedQuantity
        name={productName}
        quantity={quantity}
        onAdd={() => step.add(item)}
        onChange={(next) => step.setQuantity(item, next)}
      />
    </View>
  );
};

/**
 * The tile centres its children, so the pressable has to stretch itself to get the full width; the
 * picture then takes its height from that width through the ratio of 1.
 */
const styles = StyleSheet.create({
  // One that stands alone in its row is no wider than the others.
  tile: { flex: 1, alignItems: 'center', maxWidth: '48%' },
  wide: { alignSelf: 'stretch' },
  picture: { ...outline(Color.GREY_2), aspectRatio: 1, borderRadius: 12 },
  name: { marginTop: 8 },
});
