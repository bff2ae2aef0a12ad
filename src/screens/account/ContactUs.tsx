/*
 * Draws the customer care block: a heading, a picture, a button to call, a button to chat and a
 * strip that invites a mail. It keeps no state and loads nothing itself: the page passes in the
 * callbacks and the address, and a tap runs the matching callback. Only the call button hangs on a
 * feature switch; chat and mail are drawn in every case.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { centred, outline, row, square } from '@/theme/layout';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';

/**
 * Every prop may be left out. A button whose callback is missing is still drawn, but a tap on it
 * does nothing.
 */
interface ContactUsProps {
  /** On the page of an order, which has a heading of its own; the name is spelt so. */
  fromOrderDertail?: boolean;
  callNumber?: () => void;
  /**
   * Behind the chat button. In `CustomerCare` it opens the chat, or a mail while there is no chat.
   */
  composeMail?: () => void;
  eMailRedirection?: () => void;
  /**
   * Only drawn as text; where the mail goes is settled by `eMailRedirection`, so the page has to
   * keep the two in step.
   */
  contactEmail?: string;
}

interface WayProps {
  title: string;
  /**
   * A picture bundled with the app, which React Native refers to by number; the address of a
   * remote picture does not fit here.
   */
  icon: number;
  /** How long one waits for an answer. */
  note: string;
  onPress?: () => void;
}

/**
 * One column of the row: the button and, outside its touch area, the note on the wait. Columns
 * share the width evenly through `flex: 1`.
 */
const Way = ({ title, icon, note, onPress }: WayProps) => (
  <View style={styles.way}>
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Image source={icon} contentFit="contain" style={square(22)} />
      <Text style={[textStyle.mPrimaryGreenBold, styles.title]}>{title}</Text>
    </Pressable>
    <Text style={[textStyle.xsGrey9Medium, styles.note]}>{note}</Text>
  </View>
);

/** The ways to reach customer care. What they do is up to the page, which has a `CustomerCare` for it. */
export const ContactUs = ({
  fromOrderDertail = false,
  callNumber,
  composeMail,
  eMailRedirection,
  contactEmail = '',
}: ContactUsProps) => {
  // When this is false the chat is the only column left, and `flex: 1` lets it fill the whole row.
  const mayCall = useFeature(({ showContactUs }) => showContactUs);
  return (
    <View style={[commonComponentStyle.feedBackContainter, styles.box]}>
      {!fromOrderDertail && (
        <>
          <Text role="heading" style={textStyle.lPrimaryBlackBold}>
            {String.contact_us}
          </Text>
          <Divider />
        </>
      )}
      <Image source={icons.contactUs} contentFit="contain" style={styles.picture} />
      <View style={styles.ways}>
        {mayCall && (
          <Way
            title={String.call_us}
            icon={icons.callUs}
            note={String.Average_wait_time_upto_10min}
            onPress={callNumber}
          />
        )}
        <Way
          title={String.chat_with_us}
          icon={icons.chatWithUs}
          note={String.Average_wait_less_than_1min}
          onPress={composeMail}
        />
      </View>
      <Pressable accessibilityRole="button" onPress={eMailRedirection} style={styles.mail}>
        <Image source={icons.pncFeedbackBgImage} contentFit="cover" style={StyleSheet.absoluteFill} />
        <Text style={textStyle.mPrimaryGreenBold}>{String.You_can_also_write_to_us}</Text>
        <Text style={[textStyle.mPrimaryGreenBold, styles.address]}>{contactEmail}</Text>
      </Pressable>
    </View>
  );
};

/**
 * In `mail` the background picture is laid over the full strip, so it has to be the first child to
 * stay behind the texts, and `overflow` cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  box: { gap: 16 },
  picture: { alignSelf: 'center', width: scaled(157), height: scaled(106) },
  ways: { ...row, alignItems: 'flex-start', gap: 12 },
  way: { flex: 1, gap: 8 },
  button: {
    ...row,
    ...outline(Color.VLR_GREEN_NEW),
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  pressed: { backgroundColor: Color.VLR_Light_Background },
  title: { flexShrink: 1 },
  note: {
    padding: 6,
    borderRadius: 3,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: Color.VLR_Light_Background,
  },
  mail: { ...centred, gap: 4, minHeight: 64, padding: 12, borderRadius: 8, overflow: 'hidden' },
  address: { color: Color.PRIMARY_GREEN_DARK },
});
