import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { loginStyles } from '@/theme/loginStyles';
import { usePayment, usePaymentState } from '../paymentContext';
import { isCovered } from '../paymentState';
import { amountText } from './amountText';
import { ReadFirst } from './ReadFirst';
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
  const isInFront = useIsFocused();
  const bill = useBill();
  // Whoever turns store credit on knows what the button says then.
  const mayPlace = isCovered(useBill(true));
  const isPlacing = isCovered(bill);
  return (
    <ReadFirst takesMoney isOnShow={mayPlace && isInFront && !isPaying} isNeeded={isPlacing}>
      <PayBar
        title={isPlacing ? 'Place Order' : `Pay ${amountText(bill.total)}`}
        isBusy={isPaying}
        onPress={onPressButton}
      />
    </ReadFirst>
  );
};
