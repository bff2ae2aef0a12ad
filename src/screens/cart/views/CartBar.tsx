import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { aboveBottomBar, row } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { useCart, useCartState, useCredit } from '../cartContext';
import { amountDigits } from '../costs/amounts';
import { CartSavingsView } from '../costs/CartSavingsView';

/** What is to be paid, and the way on. */
export const CartBar = ({ onShowPrices }: { onShowPrices: () => void }) => {
  const { onClickContinue } = useCart();
  const prices = useCartState(({ cart }) => cart?.cartPrice);
  const { totalAmount } = useCredit();
  return (
    <View style={styles.whole}>
      <CartSavingsView priceSummary={prices} />
      <View style={styles.bar}>
        <Pressable role="button" onPress={onShowPrices} style={styles.half}>
          <Text style={textStyle.lPrimaryBlackBold}>{`₹ ${amountDigits(totalAmount)}`}</Text>
          <View style={row}>
            <Text style={textStyle.sPrimaryGreenMedium}>{String.View_price_details}</Text>
            <MaterialIcons name="chevron-right" size={16} color={Color.PRIMARY_GREEN} />
          </View>
        </Pressable>
        <ButtonVLR look="main" title={String.Proceed} onPress={onClickContinue} style={styles.half} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { ...lifted(8), ...aboveBottomBar, backgroundColor: Color.WHITE },
  bar: { ...row, columnGap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  half: { flex: 1 },
});
