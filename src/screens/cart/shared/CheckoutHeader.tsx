import { StyleSheet, Text, View } from 'react-native';
import { rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface CheckoutHeaderProps {
  /** Route of the screen that shows it. */
  formScreen: string;
}

const STEPS = [
  ['CartScreen', 'Cart'],
  ['DeliveryAddress', 'Delivery Details'],
  ['PaymentPage', 'Payment'],
];

/** The three steps of the checkout, and where the shopper stands. */
export const CheckoutHeader = ({ formScreen }: CheckoutHeaderProps) => (
  <View style={styles.steps}>
    {STEPS.map(([route, name]) => (
      <Text key={route} style={route === formScreen ? textStyle.sPrimaryBlackMedium : textStyle.sGrey5}>
        {name}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  steps: { ...rowApart, alignSelf: 'center', width: '75%', paddingVertical: 12 },
});
