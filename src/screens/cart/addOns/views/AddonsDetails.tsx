/*
 * Shows one add-on in full, with a quantity that is local to the sheet until the button is
 * pressed. Confirming hands that number to the model, which updates the store, and then closes the
 * sheet; closing it in another way leaves the store as it was.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { AddOn } from '@/base/product';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Picture } from '@/components/gifts/Picture';
import { HtmlText } from '@/components/texts/HtmlText';
import { Color } from '@/theme/color';
import { rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { QuantityView } from '../../views/QuantityView';
import { useAddOns } from '../addOnsContext';
import { AddOnPrice } from './AddOnPrice';

/** An add-on in a sheet. What is chosen here holds once it is confirmed. */
export const AddonsDetails = ({ addOn }: { addOn: AddOn }) => {
  const step = useAddOns();
  // An add-on not chosen yet has 0 and starts at 1, so confirming straight away takes one. The
  // initial value is read on mount only; a later change of addOn does not alter it.
  const [quantity, setQuantity] = useState(addOn.quantity || 1);
  const { productName = '', path = '', priceDetails, addonInfo = '' } = addOn;
  // The number replaces the old one: with 2 chosen before and 3 here, the store ends at 3 and not
  // 5.
  const confirm = () => {
    step.setQuantity(addOn, quantity);
    step.sheets.close('details');
  };
  return (
    <View style={styles.whole}>
      <Picture uri={path} style={styles.picture} />
      <View>
        <Text role="heading" style={textStyle.lPrimaryBlackBold}>
          {productName}
        </Text>
        <AddOnPrice price={priceDetails} />
        <HtmlText html={addonInfo} />
      </View>
      <View style={styles.foot}>
        <QuantityView name={productName} quantity={quantity} onChange={setQuantity} />
        <ButtonVLR
          look="main"
          title={quantity > 1 ? 'Add Gifts' : 'Add Gift'}
          onPress={confirm}
          style={styles.button}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { rowGap: 16, padding: 16, backgroundColor: Color.WHITE },
  picture: { alignSelf: 'center', width: '100%', maxWidth: 320, aspectRatio: 1, borderRadius: 12 },
  foot: { ...rowApart, columnGap: 16 },
  button: { flex: 1 },
});
