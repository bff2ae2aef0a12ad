/*
 * Shows the savings and, in a row below them, the amount to pay beside the button that starts the
 * payment. The figures come from the delivery state and useDeliveryCredit, the press goes to
 * proceedToPay of the order, and showing the prices is left to the parent through onShowPrices.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonPage } from '@/components/buttons/ButtonPage';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Color } from '@/theme/color';
import { aboveBottomBar, row } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { AmountToPay } from '../../../cart/costs/AmountToPay';
import { CartSavingsView } from '../../../cart/costs/CartSavingsView';
import { useDelivery, useDeliveryCredit, useDeliveryState } from '../deliveryContext';

const ProceedToPay = () => {
  const { order } = useDelivery();
  // The feature switch decides only about the strip of light on the button; showAnimation is set
  // either way.
  const hasLight = useFeature(({ DaAnimationButton }) => DaAnimationButton);
  return (
    <ButtonPage
      look="main"
      status={String.Proceed_To_Pay}
      handlePress={order.proceedToPay}
      showAnimation
      showAnimationStrip={hasLight}
      textstyle={styles.title}
    />
  );
};

/** What is to be paid, and the way on. */
export const PayBar = ({ onShowPrices }: { onShowPrices: () => void }) => {
  // Undefined until there is a cart, and handed on to CartSavingsView like that.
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

/**
 * The white background stands after the spreads, so it wins over any background they might bring.
 */
const styles = StyleSheet.create({
  whole: { ...lifted(8), ...aboveBottomBar, backgroundColor: Color.WHITE },
  bar: { ...row, columnGap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  button: { flex: 1.4 },
  title: { fontSize: 16 },
});
