/*
 * Draws the messages of a ticket under one heading, in the order in which the list gives them.
 * Each becomes a line on who wrote and by which way, with a dot and a line beside the time, the
 * text and the pictures. It keeps no state and loads nothing: whatever is shown comes from the
 * list passed in.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { TicketMessage } from '@/base/routes/ordersAndAccount';
import { Picture } from '@/components/gifts/Picture';
import { Color } from '@/theme/color';
import { square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { YYYY_MM_DD } from '@/utils/dateFormats';
import { writeTicketTime } from './ticketTime';

const Communication = ({ message }: { message: TicketMessage }) => {
  // The default stands in for a missing list of attachments, so its length can be read below. The
  // row of pictures is left out when there are none. `path` is both the source of a picture and
  // its key, so it has to differ within a message.
  const { from_type, commSourceValue, createdAt, comMsg, attachments = [] } = message;
  return (
    <View>
      <Text style={textStyle.mPrimaryBlackBold}>{`${from_type} Via ${commSourceValue}`}</Text>
      <View style={styles.entry}>
        <View aria-hidden style={styles.timeline}>
          <View style={styles.dot} />
          <View style={styles.line} />
        </View>
        <View style={styles.texts}>
          <Text style={textStyle.sGrey5}>{writeTicketTime(createdAt, YYYY_MM_DD)}</Text>
          <Text selectable style={[textStyle.mGrey6, styles.message]}>
            {comMsg}
          </Text>
          {attachments.length > 0 && (
            <ScrollView horizontal contentContainerStyle={styles.pictures}>
              {attachments.map(({ path }) => (
                <Picture key={path} uri={path} style={styles.picture} />
              ))}
            </ScrollView>
          )}
        </View>
      </View>
    </View>
  );
};

/** What was written on a ticket, from both sides. */
export const RaiseQueryCommunications = ({ communicationList }: { communicationList: TicketMessage[] }) => (
  <View style={styles.section}>
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      Communications History
    </Text>
    {communicationList.map((message, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: messages have no ids, and their order stays
      <Communication key={index} message={message} />
    ))}
  </View>
);

/**
 * The row stretches its children to one height, and `line` takes what the dot leaves of it, so the
 * timeline grows with the message. A radius of 5 on a square of 10 makes the dot round.
 */
const styles = StyleSheet.create({
  section: { gap: 12, padding: 16, backgroundColor: Color.WHITE },
  entry: { flexDirection: 'row', gap: 12 },
  timeline: { alignItems: 'center', width: 10, paddingTop: 8 },
  dot: { ...square(10), borderRadius: 5, backgroundColor: Color.VLR_GREEN_NEW },
  line: { flex: 1, width: 2, backgroundColor: Color.GREY_3 },
  texts: { flex: 1, gap: 4, paddingTop: 4, paddingBottom: 8 },
  message: { lineHeight: 20 },
  pictures: { gap: 8, paddingTop: 4 },
  picture: { ...square(60), borderRadius: 6 },
});
