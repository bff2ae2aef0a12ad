import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import type { ScreenNavigation } from '@/components/useScreen';
import { String } from '@/config/texts';
import { centred } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface EmptyCartProps {
  navigation: ScreenNavigation;
  /** "CartPnc": orders that wait for their payment follow. */
  fromScreen?: string;
}

/** Nothing is in the cart: leads back to the gifts. */
export const EmptyCart = ({ navigation }: EmptyCartProps) => (
  <View style={styles.whole}>
    <Image source={icons.emptyCart} contentFit="contain" style={styles.picture} />
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      {String.Your_cart_is_empty}
    </Text>
    <Text style={textStyle.sGrey5}>{String.Let_fill_it_up_shall_we}</Text>
    <ButtonVLR
      look="main"
      title="Continue Gifting"
      onPress={() => navigation.reset({ index: 0, routes: [{ name: 'main' }] })}
    />
  </View>
);

const styles = StyleSheet.create({
  whole: { ...centred, gap: 16, padding: 32 },
  picture: { width: 120, height: 120 },
});
