/*
 * Lists the facts of one ticket as rows of name and value. Texts go in as they stand, while both
 * times pass through writeTicketTime, which writes them in UTC down to the second. The two order
 * numbers get a row only when they are not empty, so a ticket without them ends with "Updated :".
 */
import { StyleSheet, Text, View } from 'react-native';
import type { SupportTicket } from '@/base/routes/ordersAndAccount';
import { Color } from '@/theme/color';
import { rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { YYYY_MM_DD_HH_MM_SS } from '@/utils/dateFormats';
import { writeTicketTime } from './ticketTime';

/**
 * The value may shrink and wrap, so a long one does not push the name off the row.
 */
const Row = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.row}>
    <Text style={textStyle.mGrey5}>{name}</Text>
    <Text selectable style={[textStyle.mPrimaryBlackMedium, styles.value]}>
      {value}
    </Text>
  </View>
);

/** Whose ticket it is, how far it is, and the order that it is about. */
export const RaiseQueryUserDetail = ({ ticket }: { ticket: SupportTicket }) => (
  <View style={styles.section}>
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      Additional Details
    </Text>
    <View>
      <Row name="Email :" value={ticket.customerEmailId} />
      <Row name="ReferenceNo :" value={ticket.seqId} />
      <Row name="Status :" value={ticket.status} />
      <Row name="Created :" value={writeTicketTime(ticket.created_at, YYYY_MM_DD_HH_MM_SS)} />
      <Row name="Updated :" value={writeTicketTime(ticket.last_modified_date, YYYY_MM_DD_HH_MM_SS)} />
      {ticket.order_no !== '' && <Row name="OrderId :" value={ticket.order_no} />}
      {ticket.sub_order_no !== '' && <Row name="SuborderId :" value={ticket.sub_order_no} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, padding: 16, backgroundColor: Color.WHITE },
  row: { ...rowApart, gap: 16, paddingVertical: 6 },
  value: { flexShrink: 1, textAlign: 'right' },
});
