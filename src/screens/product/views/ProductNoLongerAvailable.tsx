/*
 * Fills the page with a picture, a heading and one button when the gift cannot be bought any more.
 * It reads nothing from the store and decides nothing, so whoever renders it must already know
 * that the gift is gone. The button leaves through the page's hand-offs.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { centred } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { usePdp } from '../pdpContext';

/** Stands in place of a gift that is not sold any more. */
export const ProductNoLongerAvailable = () => {
  const { handOffs } = usePdp();
  return (
    <View style={styles.page}>
      <Image source={icons.productUnavailable} contentFit="contain" style={styles.picture} />
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {String.Products_is_no_longer_available}
      </Text>
      <ButtonVLR
        look="main"
        title={String.continue_shopping}
        onPress={handOffs.continueShopping}
        style={styles.button}
      />
    </View>
  );
};

/**
 * The button stretches by itself, whatever alignment the shared style gives to the children of the
 * page.
 */
const styles = StyleSheet.create({
  page: { ...centred, flex: 1, gap: 16, padding: 16 },
  picture: { width: 240, height: 180 },
  button: { alignSelf: 'stretch' },
});
