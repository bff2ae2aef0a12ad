import { View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { loginStyles } from '@/theme/loginStyles';
import { usePayment, usePaymentState } from '../paymentContext';
import { isCovered } from '../paymentState';
import { amountText } from './amountText';
import { useBill } from './useBill';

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
  const bill = useBill();
  return (
    <PayBar
      title={isCovered(bill) ? 'Place Order' : `Pay ${amountText(bill.total)}`}
      isBusy={isPaying}
      onPress={onPressButton}
    />
  );
};
