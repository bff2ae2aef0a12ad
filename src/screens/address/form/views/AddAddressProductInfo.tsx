/*
 * Shows the picture, the name on one line and the price of the first product in the list; with an
 * empty list it shows nothing.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { DAProductDetail } from '@/base/deliveryGroups';
import { Image } from '@/platform/image';
import { addressStyle } from '@/theme/addressStyle';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';

/** The gift that the address is for. */
export const AddAddressProductInfo = ({ productInfo: [gift] }: { productInfo: DAProductDetail[] }) =>
  gift && (
    <View style={[addressStyle.productInfoContainer, styles.row]}>
      <Image source={gift.productImage} contentFit="cover" style={addressStyle.productImageDimen} />
      <View style={addressStyle.productInfoStyle}>
        <Text numberOfLines={1} style={textStyle.sPrimaryBlack}>
          {gift.productName}
        </Text>
        <Text style={textStyle.mPrimaryBlackBold}>{priceText(gift.productPrice)}</Text>
      </View>
    </View>
  );

/**
 * This style stands after the shared container style, so its margins win. The -16 has to match the
 * inset of the surrounding form.
 */
const styles = StyleSheet.create({
  // From edge to edge of the form, and close to the header.
  row: { marginHorizontal: -16, marginTop: -16 },
});
