/*
 * Draws a gift as a narrow card with its picture, a one-line name and its price, and gives the
 * whole record back when pressed. The fields come from a loose record, so they pass through
 * asRecord and asText before use.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';

/**
 * The card keeps no state; the host decides what a press does.
 */
interface NewGiftItemHorizontalProps {
  listItem: LooseRecord;
  onClick: (listItem: LooseRecord) => void;
}

/** A small gift card. */
export const NewGiftItemHorizontal = ({ listItem, onClick }: NewGiftItemHorizontalProps) => {
  // The old price is struck through beside the current one if both listPrice and percentSaved are
  // set. The Boolean around that test matters: a bare 0 would be rendered outside a Text, which
  // React Native does not allow.
  const { price, listPrice, percentSaved } = asRecord(listItem.price);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onClick(listItem)} style={styles.card}>
      <Image source={asText(asRecord(listItem.productImage).path)} style={styles.picture} />
      <Text numberOfLines={1} style={textStyle.sBlackMedium}>
        {asText(listItem.productName)}
      </Text>
      <View style={giftStyle.priceContainer}>
        <Text style={textStyle.sBlackBold}>{priceText(price, ' ')}</Text>
        {Boolean(listPrice && percentSaved) && (
          <Text style={[textStyle.sGrey5, styles.struck]}>{priceText(listPrice, ' ')}</Text>
        )}
      </View>
    </TouchableOpacity>
  );
};

/**
 * The picture fills the card's width of 130 and is square, so it is 130 high too.
 */
const styles = StyleSheet.create({
  card: { width: 130, margin: 6 },
  picture: { width: '100%', aspectRatio: 1, marginBottom: 6, backgroundColor: Color.GREY_1, borderRadius: 8 },
  struck: { marginLeft: 6, textDecorationLine: 'line-through' },
});
