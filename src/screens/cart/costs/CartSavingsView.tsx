/*
 * Shows a strip with the amount saved on an order, over a background image that fills it. The
 * amount comes with the price summary and is rounded down to whole rupees for the text; without a
 * saving nothing is rendered.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { Amount } from '@/base/product';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { rupees } from './amounts';

interface CartSavingsViewProps {
  priceSummary?: { orderSavedAmount?: Amount };
}

/** What the shopper saves, above the button that leads on. */
export const CartSavingsView = ({ priceSummary }: CartSavingsViewProps) => {
  const saved = priceSummary?.orderSavedAmount;
  // A missing summary gives undefined, which becomes NaN here and hides the strip just as 0 does.
  if (!Number(saved)) return null;
  return (
    <View style={styles.strip}>
      <Image source={icons.cartSavingsBg} contentFit="fill" style={StyleSheet.absoluteFill} />
      <Image source={icons.savings} style={square(18)} />
      <Text style={[textStyle.sPrimaryBlackMedium, styles.text]}>
        {`You are saving ${rupees(saved)} on this order`}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { ...row, ...centred, columnGap: 8, minHeight: 36, paddingHorizontal: 16 },
  text: { color: Color.GREEN_OFFER },
});
