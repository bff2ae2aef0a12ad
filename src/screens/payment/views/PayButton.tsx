import { StyleSheet, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Color } from '@/theme/color';
import { usePayment, usePaymentState } from '../paymentContext';
import { isCovered } from '../paymentState';
import { amountText } from './amountText';
import { useBill } from './useBill';

/** Says what is paid, and pays it. */
export const PayButton = () => {
  const { onPressButton } = usePayment();
  const isPaying = usePaymentState(({ step }) => step !== undefined);
  const bill = useBill();
  return (
    <View style={styles.bar}>
      <ButtonVLR
        look="main"
        title={isCovered(bill) ? 'Place Order' : `Pay ${amountText(bill.total)}`}
        isBusy={isPaying}
        onPress={onPressButton}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { padding: 16, borderTopWidth: 1, borderColor: Color.GREY_2, backgroundColor: Color.WHITE },
});
