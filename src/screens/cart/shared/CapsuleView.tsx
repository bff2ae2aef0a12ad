import { StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface CapsuleViewProps {
  /** Of a part of an order. */
  status: string;
  /** Takes the place of the status. */
  refundStatus?: string;
  date?: string;
}

const GOING_WELL = [
  'Delivered',
  'Confirmed',
  'Gifting Partner Assigned',
  'Processing',
  'Dispatched',
  'Ready to be Shipped',
  'Shipped',
];

/** Where an order stands, and a date beside it. */
export const CapsuleView = ({ status, refundStatus, date }: CapsuleViewProps) => {
  const isFine = GOING_WELL.includes(status);
  const text = status === 'Shipped' ? status : refundStatus || status;
  return (
    <View style={[styles.whole, isFine && styles.fine]}>
      <Text style={[textStyle.mPrimaryBlackMedium, isFine ? styles.fineText : styles.text]}>{text}</Text>
      {date !== undefined && <Text style={textStyle.sPrimaryBlack}>{date}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { ...rowApart, height: 40, paddingHorizontal: 12, backgroundColor: Color.LIGHT_RED },
  fine: { backgroundColor: Color.LIGHT_GREEN_1 },
  text: { color: Color.RED_GRADIENT },
  fineText: { color: Color.GREEN_RATING },
});
