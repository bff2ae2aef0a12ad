/*
 * Lists the popular banks beneath the net banking option, with a button that leads to all of them.
 * The choice lives in the store of the net banking way, so a bank picked on the full screen is
 * marked here as well. Banks reported as down are named in a note below the list but can still be
 * pressed.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { asText } from '@/base/records';
import type { PaymentOptionRow } from '@/base/routes/payment';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { usePayment, usePaymentState } from '../paymentContext';
import { DownTimeNote } from './DownTimeNote';
import { ListItemWithIcon } from './ListItemWithIcon';

/** The banks that most people have, and the one that was chosen among all. */
const banksOf = ({ options }: PaymentOptionRow, chosen?: { code: string; name: string }) => {
  // A chosen bank that is not among the popular ones is added at the end; otherwise the mark would
  // have no row. With SBIN and HDFC popular, choosing CNRB gives three rows.
  const banks = (options ?? []) as PaymentOptionRow[];
  if (!chosen || banks.some(({ bankCode }) => bankCode === chosen.code)) return banks;
  return [...banks, { paymentOption: chosen.name, bankCode: chosen.code }];
};

/** Pays from a bank account. */
export const BankOptions = ({ row }: { row: PaymentOptionRow }) => {
  const { ways, screens } = usePayment();
  const netBanking = ways['Net Banking'];
  const chosen = useStore(netBanking.store, ({ bank }) => bank);
  const status = usePaymentState(({ banksStatus }) => banksStatus);
  const isOpening = usePaymentState(({ opening }) => opening === row.paymentOption);
  const banks = banksOf(row, chosen);
  // Only an exact 0 means down. A bank that the status does not mention is left out of the note.
  const down = banks.filter(({ bankCode = '' }) => status[bankCode] === 0);
  return (
    <>
      <View role="radiogroup">
        {banks.map((bank) => (
          <ListItemWithIcon
            key={bank.bankCode}
            title={bank.paymentOption}
            logo={asText(bank.newLogoUrl) || asText(bank.logoUrl)}
            logoStyle={styles.logo}
            selected={bank.bankCode === chosen?.code}
            onPress={() => netBanking.selectNetBankingOption(bank)}
          />
        ))}
      </View>
      <View style={styles.more}>
        <ButtonVLR
          look="second"
          title="View More Banks >"
          isBusy={isOpening}
          onPress={() => screens.open(row)}
        />
      </View>
      {down.length > 0 && <DownTimeNote banks={down.map(({ paymentOption }) => paymentOption).join(', ')} />}
    </>
  );
};

const styles = StyleSheet.create({
  logo: { width: 27 },
  more: { padding: 16 },
});
