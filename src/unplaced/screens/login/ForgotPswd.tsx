/*
 * Puts the question whether to reset the password above two buttons, NO and YES. It neither resets
 * anything nor closes itself; both answers are left to the host's callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';

/**
 * Both answers are required, so the host has to handle a refusal as well.
 */
interface ForgotPswdProps {
  onPressNo: () => void;
  handleonOk: () => void;
}

/** Asks before a password is reset. */
export const ForgotPswd = ({ onPressNo, handleonOk }: ForgotPswdProps) => (
  <View style={styles.panel}>
    <Text style={[textStyle.lPrimaryBlack, styles.question]}>
      {'Are you sure you want to reset your \npassword?'}
    </Text>
    <View style={styles.answers}>
      <ButtonVLR look="second" title={String.NO} onPress={onPressNo} style={styles.answer} />
      <ButtonVLR look="main" title="YES" onPress={handleonOk} style={styles.answer} />
    </View>
  </View>
);

/**
 * Equal flex values are meant to share the row evenly between the two answers, with a gap of 12.
 */
const styles = StyleSheet.create({
  panel: { gap: 20, padding: 16 },
  question: { textAlign: 'center' },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1 },
});
