/*
 * Shows the name, the price and the line on taxes, first from the preview that the list has handed
 * over and then from the loaded gift. The price of a loaded gift comes from the store, where it
 * can be missing for a while, and a grey block or a short note then takes its place. The tax line
 * opens the price sheet, but not before the gift is there.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { StruckPrice } from '@/components/gifts/StruckPrice';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { getDiscount, getListPriceCondition, priceText } from '@/utils/prices';
import { usePdp } from '../pdpContext';
import { surgeMessage } from '../surge';
import { ToolTipForPriceSurge } from './ToolTipForPriceSurge';
import { useShownGift } from './useShownGift';

/** Nobody knows the price while another day, place or variant is being looked up, nor when that has failed. */
const UnknownPrice = () => {
  // One failed lookup of the two is enough for the note; without a failure the grey block stands
  // for an answer still to come.
  const hasFailed = useAppSelector(({ pdp }) => Boolean(pdp.failedLoads.day || pdp.failedLoads.dates));
  return hasFailed ? (
    <Text style={textStyle.mGrey5}>The price did not arrive</Text>
  ) : (
    <View accessible aria-label="Loading" style={styles.unknown} />
  );
};

const Price = () => {
  const { gift, preview } = useShownGift();
  const known = useAppSelector(({ pdp }) => pdp.productPrice);
  const surge = useAppSelector(({ pdp }) => surgeMessage(pdp));
  // The gift decides, not whether a price is known. Once it is loaded, a missing store price shows
  // as unknown and does not fall back to the preview, whose figure may belong to another day or
  // variant.
  const price = gift ? known : preview?.price;
  // It governs both the struck list price and the percentage, so they come and go together. The
  // price may still be undefined here, and the helper has to bear that.
  const isReduced = getListPriceCondition(price);
  return (
    <View style={styles.price}>
      <Text style={textStyle.xxlBlackBold}>{priceText(price?.price, '  ')}</Text>
      {price?.price === undefined && <UnknownPrice />}
      {isReduced && <StruckPrice price={priceText(price?.listPrice)} style={textStyle.lGrey5} />}
      {gift && surge !== '' && <ToolTipForPriceSurge eventMsg={surge} />}
      {isReduced && (
        <Text style={textStyle.mGreenMedium}>{`${getDiscount(price)}${String.percent_off}`}</Text>
      )}
    </View>
  );
};

/** Name and price: at first those that the list has shown. */
export const ProductInfo = () => {
  const { sheets } = usePdp();
  const { gift, preview } = useShownGift();
  // The name needs no such care: the preview's name serves until the gift brings its own, and the
  // grey bar shows only when neither has one.
  const name = gift?.productName ?? preview?.name;
  return (
    <View style={pdpStyles.productDetailsStyle}>
      {name === undefined ? (
        <View accessible aria-label="Loading" style={[styles.unknown, styles.unknownName]} />
      ) : (
        <Text role="heading" numberOfLines={2} style={[textStyle.xlBlackBold, styles.name]}>
          {name}
        </Text>
      )}
      <Price />
      <Pressable
        role="button"
        disabled={!gift}
        hitSlop={6}
        onPress={() => sheets.open('price')}
        style={({ pressed }) => [pdpStyles.priceInfo, pressed && styles.pressed]}
      >
        <Text style={textStyle.sGrey5}>Price inclusive of all taxes</Text>
        <MaterialIcons aria-hidden name="keyboard-arrow-down" size={18} color={Color.GREY_5} />
      </Pressable>
    </View>
  );
};

/**
 * The bar for the name is laid over the general one and changes its width from 64 to 60%. Its
 * height of 20 with 2 above and below gives 24, one line of the name.
 */
const styles = StyleSheet.create({
  name: { minHeight: 24, lineHeight: 24 },
  // As high with the sign of a dear day as without it.
  price: { ...row, flexWrap: 'wrap', columnGap: 8, minHeight: 32, marginTop: 4 },
  unknown: { width: 64, height: 20, borderRadius: 4, backgroundColor: Color.GREY_2 },
  // As high as the name.
  unknownName: { width: '60%', marginVertical: 2 },
  pressed: { opacity: 0.6 },
});
