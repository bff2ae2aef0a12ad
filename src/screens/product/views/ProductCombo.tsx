/*
 * Lists the components of a combo from the store, each with picture, name and price, as rows to
 * press. A press opens the 'comboPart' sheet with the part and its place in the list, while
 * 'combo' is not closed here. Parts come as loose records, so their values are read through
 * `asText`, `asList` and `asRecord` instead of being used directly.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { PriceRecord } from '@/base/product';
import { asList, asRecord, asText, type LooseRecord } from '@/base/records';
import { Picture } from '@/components/gifts/Picture';
import { StruckPrice } from '@/components/gifts/StruckPrice';
import { DialogTitle } from '@/components/sheets/DialogTitle';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { getDiscount, getListPriceCondition, priceText } from '@/utils/prices';
import { usePdp } from '../pdpContext';

/**
 * `String` is the app's table of texts here and hides the built-in of the same name in this
 * module.
 */
const { percent_off } = String;

const Part = ({ part }: { part: LooseRecord }) => {
  const imageDomain = useAppSelector(({ pdp }) => pdp.productDetailsMain?.imageDomain ?? '');
  // Only the first picture is used. Domain and path are joined as they are, with no slash added,
  // and without a path the domain is left off too, so that no address of a bare domain is asked
  // for.
  const picture = asText(asList(part.productImages)[0]);
  const price: PriceRecord = asRecord(part.productPrice);
  // The struck list price and the percentage appear together, and only if the price counts as
  // reduced. The selling price is shown either way.
  return (
    <>
      <Picture uri={picture && imageDomain + picture} style={styles.picture} />
      <View style={styles.about}>
        <Text style={textStyle.mPrimaryBlackMedium}>{asText(part.productName)}</Text>
        <View style={styles.prices}>
          <Text style={textStyle.mPrimaryBlackBold}>{priceText(price.price, ' ')}</Text>
          {getListPriceCondition(price) && (
            <>
              <StruckPrice price={priceText(price.listPrice)} style={textStyle.sGrey5} />
              <Text style={textStyle.sGreenMedium}>{`${getDiscount(price)} ${percent_off}`}</Text>
            </>
          )}
        </View>
      </View>
    </>
  );
};

/** The parts of a combo, each of which is sold alone too. */
export const ProductCombo = () => {
  const { sheets } = usePdp();
  const parts = useAppSelector(({ pdp }) => pdp.productComboComponents);
  // `index` is the position in `productComboComponents`, so the list must be drawn unsorted and
  // unfiltered for it to point at the right part. The product id is the React key and has to be
  // unique within the combo.
  return (
    <View style={pdpStyles.offersTCView}>
      <DialogTitle
        title="Modify Your Order"
        titleStyle={textStyle.xlBlackBold}
        onClose={() => sheets.close('combo')}
      />
      {parts.map((part, index) => (
        <Pressable
          key={asText(part.productId)}
          role="button"
          onPress={() => sheets.open('comboPart', { part, index })}
          style={({ pressed }) => [pdpStyles.comboDialogCell, styles.part, pressed && styles.pressed]}
        >
          <Part part={part} />
        </Pressable>
      ))}
    </View>
  );
};

/**
 * Each row has its line on top, which also parts the first one from the title. The grey behind the
 * picture fills its square until the picture is there.
 */
const styles = StyleSheet.create({
  part: { borderTopWidth: 1, borderTopColor: Color.GREY_2 },
  pressed: { backgroundColor: Color.GREY_1 },
  picture: { ...square(60), borderRadius: 8, backgroundColor: Color.GREY_1 },
  about: { flex: 1, gap: 4, marginStart: 12 },
  prices: { ...row, gap: 8 },
});
