import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AddOn } from '@/base/product';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Picture } from '@/components/gifts/Picture';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { outline } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { QuantityView } from '../../views/QuantityView';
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
      >
        <Picture uri={path} style={styles.picture} />
      </Pressable>
      <Text numberOfLines={1} style={[textStyle.mPrimaryBlackMedium, styles.name]}>
        {productName}
      </Text>
      <AddOnPrice price={priceDetails} />
      {quantity === 0 ? (
        <ButtonVLR
          look="second"
          title={String.ADD}
          fontSize={14}
          onPress={() => step.add(item)}
          style={styles.add}
        />
      ) : (
        <QuantityView
          name={productName}
          quantity={quantity}
          onChange={(next) => step.setQuantity(item, next)}
          least={0}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // One that stands alone in its row is no wider than the others.
  tile: { flex: 1, alignItems: 'center', maxWidth: '48%' },
  picture: {
    ...outline(Color.GREY_2),
    alignSelf: 'stretch',
    width: '100%',
    aspectRatio: 1,
    borderRadius: 12,
  },
  name: { marginTop: 8 },
  add: { width: 106, minHeight: 34 },
});
