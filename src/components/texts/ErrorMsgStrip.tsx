/*
 * Draws an icon and a message in a tinted strip, and passes the message to `useAnnouncement` as
 * well. The `type` decides the icon and the background together; the caller's styles come last and
 * win over both looks.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { icons } from '@/assets/icons';
import { Image, type ImageStyle } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useAnnouncement } from './useAnnouncement';

interface ErrorMsgStripProps {
  type?: 'info' | 'error';
  msg: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** One line that informs or warns, under a field or a form. */
export const ErrorMsgStrip = ({ type = 'error', msg, style, iconStyle }: ErrorMsgStripProps) => {
  // A missing `type` counts as an error, so only an explicit 'info' gets the calmer look.
  const isInfo = type === 'info';
  useAnnouncement(msg);
  return (
    <View role="alert" style={[styles.strip, isInfo && styles.info, style]}>
      <Image
        source={isInfo ? icons.infocircle : icons.warning}
        contentFit="contain"
        style={[styles.icon, iconStyle]}
      />
      <Text style={[textStyle.xsGrey6Medium, styles.text]}>{msg}</Text>
    </View>
  );
};

/**
 * `text` takes the width that the icon leaves, so a long message wraps inside the strip.
 */
const styles = StyleSheet.create({
  strip: { ...row, columnGap: 6, padding: 8, borderRadius: 4, backgroundColor: Color.WARNING_RED },
  info: { backgroundColor: Color.BLUE_BG },
  icon: square(16),
  text: { flex: 1 },
});
