import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { animatedStrip } from '@/components/buttons/animatedUtils';
import { ButtonPage } from '@/components/buttons/ButtonPage';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Color } from '@/theme/color';
import { aboveBottomBar, row } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { AmountToPay } from '../../../cart/costs/AmountToPay';
import { CartSavingsView } from '../../../cart/costs/CartSavingsView';
import { useDelivery, useDeliveryCredit, useDeliveryState } from '../deliveryContext';

/** Milliseconds in which the light runs over the button. */
const PASS = 5500;
/** Where it starts: out of sight. */
const START = -200;

const ProceedToPay = () => {
  const { order } = useDelivery();
  const hasLight = useFeature(({ DaAnimationButton }) => DaAnimationButton);
  // In a browser each step of the light is drawn by the app, which has better things to do beneath another page.
  const isFocused = useIsFocused();
  const [startValue] = useState(() => new Animated.Value(START));
  useEffect(() => {
    if (!hasLight || !isFocused) return undefined;
    startValue.setValue(START);
    animatedStrip(startValue, 400, PASS);
    return () => startValue.stopAnimation();
  }, [hasLight, isFocused, startValue]);
  return (
    <ButtonPage
      look="main"
      status={String.Proceed_To_Pay}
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
        <AmountToPay total={totalAmount} onShowPrices={onShowPrices} />
        <View style={styles.button}>
          <ProceedToPay />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { ...lifted(8), ...aboveBottomBar, backgroundColor: Color.WHITE },
  bar: { ...row, columnGap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  button: { flex: 1.4 },
  title: { fontSize: 16 },
});
