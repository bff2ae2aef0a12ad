/*
 * Shows that loading failed and offers a retry, in one of two forms: a small block inside a page
 * that is otherwise there, or a full page with picture and hint. Both share the message and the
 * button. Trying again is left wholly to the caller, which must also take this view away.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { useAnnouncement } from '@/components/texts/useAnnouncement';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface LoadFailedProps {
  onRetry: () => void;
  /** What is missing on a page that is otherwise there: "The delivery days". */
  part?: string;
}

/** Fills the place of a page that could not be loaded, or stands in that of a part of it. */
export const LoadFailed = ({ onRetry, part }: LoadFailedProps) => {
  // An empty `part` counts as none, here and in the branch below. "The delivery days" gives "The
  // delivery days did not arrive".
  const message = part ? `${part} did not arrive` : 'This page did not arrive';
  // Stands above the branch because hooks must run in the same order on every draw. The `alert`
  // role below does the same for browsers.
  useAnnouncement(message);
  const retry = <ButtonVLR look="second" title={String.Try_Again} onPress={onRetry} style={styles.retry} />;
  if (part) {
    return (
      <View role="alert" style={styles.part}>
        <Text style={[textStyle.mGrey5, styles.text]}>{message}</Text>
        {retry}
      </View>
    );
  }
  return (
    <View role="alert" style={styles.page}>
      <Image source={icons.offline} contentFit="contain" style={styles.picture} />
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {message}
      </Text>
      <Text style={[textStyle.mGrey5, styles.hint]}>{String.Please_check_your_network}</Text>
      {retry}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { ...centred, flex: 1, padding: 24, backgroundColor: Color.WHITE },
  picture: { width: 200, height: 150, marginBottom: 16 },
  part: { alignItems: 'center', gap: 12, padding: 16 },
  text: { textAlign: 'center' },
  hint: { marginTop: 8, marginBottom: 24, textAlign: 'center' },
  retry: { minWidth: 160 },
});
