import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { animatedStrip } from '@/components/buttons/animatedUtils';
import { ButtonPage } from '@/components/buttons/ButtonPage';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Color } from '@/theme/color';
import { aboveBottomBar, row } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { amountDigits } from '../../../cart/costs/amounts';
import { CartSavingsView } from '../../../cart/costs/CartSavingsView';
import { useDelivery, useDeliveryCredit, useDeliveryState } from '../deliveryContext';

/** Milliseconds in which the light runs over the button. */
const PASS = 5500;

const ProceedToPay = () => {
  const { order } = useDelivery();
  const hasLight = useFeature(({ DaAnimationButton }) => DaAnimationButton);
  const [startValue] = useState(() => new Animated.Value(-200));
  useEffect(() => {
    if (!hasLight) return undefined;
    animatedStrip(startValue, 400, PASS);
    return () => startValue.stopAnimation();
  }, [hasLight, startValue]);
  return (
    <ButtonPage
      look="main"
      status="Proceed To Pay"
      handlePress={order.proceedToPay}
      showAnimation
      showAnimationStrip={hasLight}
      startValue={startValue}
      textstyle={styles.title}
    />
  );
};

/** What is to be paid, and the way on. */
export const PayBar = ({ onShowPrices }: { onShowPrices: () => void }) => {
  const priceSummary = useDeliveryState(({ cart }) => cart?.cartAmountDetails.priceSummary);
  const { totalAmount } = useDeliveryCredit();
  return (
    <View style={styles.whole}>
      <CartSavingsView priceSummary={priceSummary} />
      <View style={styles.bar}>
        <Pressable role="button" onPress={onShowPrices} style={styles.half}>
          <Text style={textStyle.lPrimaryBlackBold}>{`₹ ${amountDigits(totalAmount)}`}</Text>
          <View style={row}>
            <Text style={textStyle.sPrimaryGreenMedium}>{String.View_price_details}</Text>
            <MaterialIcons name="chevron-right" size={16} color={Color.PRIMARY_GREEN} />
          </View>
        </Pressable>
        <View style={styles.button}>
          <ProceedToPay />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { ...lifted(8), ...aboveBottomBar, backgroundColor: Color.WHITE },
  bar: { ...row, columnGap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  half: { flex: 1 },
  button: { flex: 1.4 },
  title: { fontSize: 16 },
});
