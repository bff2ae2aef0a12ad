/*
 * Thanks the shopper once feedback has been accepted. It holds no state: the two props alone
 * decide whether a ticket line and a button to retry the payment are added.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

interface FeedbackThanksProps {
  /** "" without a ticket. */
  ticketId: string;
  /** Given when an order still waits for its payment. */
  onRetryPayment?: () => void;
}

/**
 * The status role lets screen readers announce the thanks when they replace the fields. A ticketId
 * of "4711" gives the line "Ticket Id: 4711", while "" leaves the line out and keeps the rest.
 */
export const FeedbackThanks = ({ ticketId, onRetryPayment }: FeedbackThanksProps) => (
  <View role="status" style={styles.box}>
    <MaterialIcons aria-hidden name="check-circle" size={30} color={Color.P_GREEN} />
    <Text style={textStyle.xxxlBlackMedium}>{String.Thank_You}</Text>
    <Text style={textStyle.lLightBlack}>{String.Your_Valuable_Feedback_Submitted}</Text>
    {ticketId !== '' && <Text style={textStyle.lLightGreenMedium}>{`Ticket Id: ${ticketId}`}</Text>}
    {onRetryPayment && (
      <ButtonVLR
        look="main"
        title={String.retryPaymentBtn}
        onPress={onRetryPayment}
        showIcon
        fontSize={18}
        style={styles.retry}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  retry: { width: '90%', marginTop: 12 },
});
