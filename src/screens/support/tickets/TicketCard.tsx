/*
 * Shows one ticket as a card that is a single button, with its number, subject, day of creation
 * and status. What a press does is left to the onPress that the card is given.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { SupportTicket } from '@/base/routes/ordersAndAccount';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { outline, rowApart, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { YYYY_MM_DD } from '@/utils/dateFormats';
import { writeTicketTime } from './ticketTime';

/**
 * Only the exact text 'open' gets the open colours; another status, 'Open' included, keeps the
 * default badge. The upper case is for display and plays no part in that comparison.
 */
const TicketStatus = ({ status }: { status: string }) => (
  <View style={[styles.status, status === 'open' && styles.open]}>
    <Text style={status === 'open' ? textStyle.xsBlackMedium : textStyle.xsWhiteSemiBold}>
      {status.toUpperCase()}
    </Text>
  </View>
);

/**
 * The day is the one in UTC: a ticket made at 01:07 on 5 March at +05:30 shows 4 March. The line
 * for the suborder is left out when its number is empty.
 */
export const TicketCard = ({ ticket, onPress }: { ticket: SupportTicket; onPress: () => void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    <Image source={icons.raiseQueryLogo} contentFit="contain" style={square(40)} />
    <View style={styles.texts}>
      <Text style={textStyle.mPrimaryBlackBold}>{`Reference Id : ${ticket.seqId}`}</Text>
      <Text style={textStyle.mGrey6}>{`Subject : ${ticket.subject}`}</Text>
      {ticket.sub_order_no !== '' && (
        <Text style={textStyle.sGrey5}>{`SubOrderId : ${ticket.sub_order_no}`}</Text>
      )}
      <View style={styles.last}>
        <Text style={textStyle.sGrey5}>
          {`Created On : ${writeTicketTime(ticket.created_at, YYYY_MM_DD)}`}
        </Text>
        <TicketStatus status={ticket.status} />
      </View>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    ...outline(Color.GREY_3),
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Color.WHITE,
  },
  pressed: { backgroundColor: Color.VLR_Light_Background },
  texts: { flex: 1, gap: 4 },
  last: { ...rowApart, flexWrap: 'wrap', gap: 8 },
  status: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4, backgroundColor: Color.P_GREEN },
  open: { backgroundColor: Color.STAR_YELLOW },
});
