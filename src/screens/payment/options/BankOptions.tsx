import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import type { PaymentOptionRow } from '@/base/routes/payment';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { usePayment } from '../paymentContext';

/** The banks that most people have. */
export const BankOptions = ({ row }: { row: PaymentOptionRow }) => {
  const { ways, screens } = usePayment();
  const netBanking = ways['Net Banking'];
  const chosen = useStore(netBanking.store, ({ bank }) => bank?.code);
  const banks = (row.options ?? []) as PaymentOptionRow[];
  return (
    <View role="radiogroup" style={styles.banks}>
      {banks.map((bank) => (
        <ChoiceRow
          key={bank.bankCode}
          text={bank.paymentOption}
          isChosen={bank.bankCode === chosen}
          onPress={() => netBanking.selectNetBankingOption(bank)}
        />
      ))}
      <ButtonVLR look="second" title="View More Banks >" onPress={() => screens.open(row)} />
    </View>
  );
};

const styles = StyleSheet.create({ banks: { gap: 4, paddingHorizontal: 16, paddingBottom: 16 } });
