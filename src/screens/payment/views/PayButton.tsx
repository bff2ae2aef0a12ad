import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { loginStyles } from '@/theme/loginStyles';
import { usePayment, usePaymentState } from '../paymentContext';
import { isCovered } from '../paymentState';
import { amountText } from './amountText';
import { useBill } from './useBill';
import { useReadingTime } from './useReadingTime';

interface PayBarProps {
  title: string;
  isBusy: boolean;
  onPress: () => void;
}

/** The button at the foot of each page that pays. */
export const PayBar = (button: PayBarProps) => (
  <View style={loginStyles.bottomButton}>
    <ButtonVLR look="main" {...button} />
  </View>
);

/** Says what is paid, and pays it. */
export const PayButton = () => {
  const { onPressButton } = usePayment();
  const isPaying = usePaymentState(({ step }) => step !== undefined);
  const isInFront = useIsFocused();
  const bill = useBill();
  // Whoever turns store credit on knows what the button says then.
  const mayPlace = isCovered(useBill(true));
  const { isTooEarly, hear } = useReadingTime(mayPlace && isInFront && !isPaying);
  const isPlacing = isCovered(bill);
  return (
    // One press places the order, so fingers have to wait. Keys and screen readers press what they have come to.
    <View onTouchStart={hear} onPointerDown={hear} style={isPlacing && isTooEarly && styles.waiting}>
      <PayBar
        title={isPlacing ? 'Place Order' : `Pay ${amountText(bill.total)}`}
        isBusy={isPaying}
        onPress={onPressButton}
      />
    </View>
  );
};

const styles = StyleSheet.create({ waiting: { pointerEvents: 'box-only' } });
