import { StyleSheet } from 'react-native';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';

/** Says which banks cannot be paid with now: "HDFC Bank, Axis Bank". */
export const DownTimeNote = ({ banks }: { banks: string }) => (
  <ErrorMsgStrip
    msg={`${banks} Net banking payment facing downtime. Please try another payment made to complete the transaction.`}
    style={styles.note}
  />
);

const styles = StyleSheet.create({ note: { marginHorizontal: 16, marginBottom: 12 } });
