/*
 * Draws the ways to pay as one column out of the shared payment state. The saved cards and ids
 * come first, then a cell for each row of the list, then the header a second time for what arrived
 * late. The two headers differ only in isLate, which decides between them who shows a saved item.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/components/texts/Divider';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { usePaymentState } from '../paymentContext';
import { PaymentOptionCell } from './PaymentOptionCell';
import { PaymentOptionsHeader } from './PaymentOptionsHeader';

/** The ways to pay; at most one is open. */
export const PaymentOptions = () => {
  // Without a list there are no rows, but both headers are still mounted and decide for
  // themselves.
  const rows = usePaymentState(({ paymentList }) => paymentList) ?? [];
  // With the feature off, the filter drops the row named 'UPI' alone; the others keep their order.
  const hasUpi = useFeature(({ enableUPIPaymentOption }) => enableUPIPaymentOption);
  return (
    <View>
      <ErrorBoundary name="PaymentOptionsHeader">
        <PaymentOptionsHeader />
      </ErrorBoundary>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.heading]}>
        {String.paymentOption}
      </Text>
      {rows
        .filter(({ paymentOption }) => hasUpi || paymentOption !== 'UPI')
        .map((row) => (
          <View key={row.paymentOption}>
            <PaymentOptionCell item={row} />
            <Divider style={styles.rule} />
          </View>
        ))}
      <ErrorBoundary name="PaymentOptionsHeader">
        <PaymentOptionsHeader isLate />
      </ErrorBoundary>
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { padding: 16, paddingBottom: 4 },
  rule: { backgroundColor: Color.GREY_2 },
});
