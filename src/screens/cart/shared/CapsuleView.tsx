import { StyleSheet, Text, View } from 'react-native';
import { rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { orderStatus } from '@/utils/orderStatuses';

interface CapsuleViewProps {
  /** Of a part of an order. */
  status: string;
  /** Takes the place of nearly every status. */
  refundStatus?: string;
  date?: string;
}

/** Where an order stands, and a date beside it. */
export const CapsuleView = ({ status, refundStatus, date }: CapsuleViewProps) => {
  const { tint, text, isAboveRefund } = orderStatus(status).capsule;
  return (
    <View style={[styles.whole, { backgroundColor: tint }]}>
      <Text style={[textStyle.mPrimaryBlackMedium, { color: text }]}>
        {isAboveRefund ? status : refundStatus || status}
      </Text>
      {date !== undefined && <Text style={textStyle.sPrimaryBlack}>{date}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { ...rowApart, height: 40, paddingHorizontal: 12 },
});
