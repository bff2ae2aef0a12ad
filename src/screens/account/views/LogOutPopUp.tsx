/*
 * Asks before logging out: one button closes the sheet, the other calls logOut from the account
 * context.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';
import { useAccount } from '../accountContext';

export const LogOutPopUp = () => {
  const { sheets, logOut } = useAccount();
  // The name 'logOut' has to be the one under which AccountSheets shows this view and Footer opens
  // it, or Cancel would leave it open. The other button does not close the sheet itself; what
  // follows is up to logOut.
  return (
    <View style={[commonComponentStyle.feedBackContainter, styles.box]}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.question]}>
        {String.Are_You_Sure_You_Want_To_Log_Out}
      </Text>
      <View style={styles.answers}>
        <ButtonVLR
          look="second"
          title="Cancel"
          onPress={() => sheets.close('logOut')}
          style={styles.answer}
        />
        <ButtonVLR look="main" title="Yes, Log Out" onPress={logOut} style={styles.answer} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { gap: 24, paddingTop: 24 },
  question: { textAlign: 'center' },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1 },
});
