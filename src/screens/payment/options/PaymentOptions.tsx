import type { ComponentType } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { PaymentOptionRow } from '@/base/routes/payment';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { String } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';
import { CreditCardScreen } from '../cards/CreditCardScreen';
import { usePayment, usePaymentState } from '../paymentContext';
import { UPIOption } from '../upi/UPIOption';
import { WalletOptions } from '../wallets/WalletOptions';
import { BankOptions } from './BankOptions';
import { PaymentOptionsHeader } from './PaymentOptionsHeader';

/** What opens beneath an option, by its name. An option without a panel has a screen of its own. */
const PANELS: Record<string, ComponentType<{ row: PaymentOptionRow }>> = {
  UPI: UPIOption,
  'Credit/Debit Card': CreditCardScreen,
  'Net Banking': BankOptions,
  Wallet: WalletOptions,
};

/** The ways to pay; at most one is open. */
export const PaymentOptions = () => {
  const { onOptionSelection } = usePayment();
  const rows = usePaymentState(({ paymentList }) => paymentList) ?? [];
  const selected = usePaymentState(({ selectedOptionName }) => selectedOptionName);
  return (
    <View>
      <PaymentOptionsHeader />
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.heading]}>
        {String.paymentOption}
      </Text>
      {rows.map((row) => {
        const isOpen = row.paymentOption === selected;
        const Panel = PANELS[row.paymentOption];
        return (
          <View key={row.paymentOption}>
            <Pressable
              role="button"
              aria-expanded={isOpen}
              onPress={() => onOptionSelection(row)}
              style={styles.option}
            >
              <Text style={textStyle.mPrimaryBlackMedium}>{row.paymentOption}</Text>
            </Pressable>
            {isOpen && Panel && (
              <ErrorBoundary name={row.paymentOption}>
                <Panel row={row} />
              </ErrorBoundary>
            )}
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { padding: 16 },
  option: { minHeight: 56, justifyContent: 'center', paddingHorizontal: 16 },
});
